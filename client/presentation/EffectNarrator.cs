using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Tells in the game log what card effects do.</summary>
public static class EffectNarrator
{
    /// <summary>Lines written so far; an effect that adds none is described by its caller.</summary>
    public static int Emitted { get; private set; }

    public static void Install(CardEffectRegistry registry, Player localPlayer) { }

    public static void Uninstall() { }

    public static void NoteTopDraw(CardInstance card) { }
}
