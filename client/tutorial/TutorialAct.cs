using VeskaTcg.Engine.Core;

namespace VeskaTCG.Tutorial;

/// <summary>One thing that the player does, or wants to do, in the tutorial match.</summary>
/// <param name="Kind">What it is.</param>
/// <param name="Card">The card that is played, placed, bloomed or attached.</param>
/// <param name="Stack">The member it is done to, or who does it.</param>
/// <param name="Name">The skill or the art; for a picked member what she is picked for.</param>
public readonly record struct TutorialAct(TutorialActKind Kind, CardInstance? Card, VeskamemStack? Stack, string? Name)
{
    public static TutorialAct Of(TutorialActKind kind, CardInstance? card, VeskamemStack? stack, string? name) => new(kind, card, stack, name);

    /// <summary>Whether the member is, or has grown out of, this card.</summary>
    public bool StackHas(CardInstance? card) => card is not null && Stack is not null && Stack.Cards.Contains(card);
}
