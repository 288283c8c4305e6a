using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Where a voice could speak when an art is declared.</summary>
public static class ArtsVoice
{
    public static Action<CardDefinition, string?>? Play { get; set; }

    public static void Declare(CardDefinition? card, string? artName)
    {
        if (card is not null) Play?.Invoke(card, artName);
    }
}
