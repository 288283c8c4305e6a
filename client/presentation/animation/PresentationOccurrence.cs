using System.Numerics;

namespace VeskaTCG.View;

/// <summary>One thing that the board shows: a card drawn, a hit, a shuffle.</summary>
/// <param name="Id">Counts up from 1.</param>
/// <param name="Action">What happens, such as "draw".</param>
/// <param name="Source">The ability or art that caused it; the action when nothing did.</param>
/// <param name="Instance">The card's id; 0 without one.</param>
/// <param name="Origin">Where it begins, such as "deck".</param>
/// <param name="Destination">Where it ends, such as "hand".</param>
/// <param name="Amount">Cards, damage or healing.</param>
/// <param name="From">Its first point on the board.</param>
/// <param name="To">Its last point on the board.</param>
/// <param name="Visibility">Who may know the card.</param>
public sealed record PresentationOccurrence(
    long Id, string Action, string Source, int Instance, string Origin, string Destination, int Amount, Vector2 From, Vector2 To,
    PresentationVisibility Visibility)
{
    public long Order => Id;
}
