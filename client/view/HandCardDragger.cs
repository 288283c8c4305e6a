using VeskaTCG.View;
using VeskaTcg.Platform;

namespace VeskaTCG.Interaction;

/// <summary>Lets the player drag a card onto the board.</summary>
public sealed class HandCardDragger : Component
{
    BoardPresenter? presenter;

    /// <summary>The card floats above the board and lies in no slot.</summary>
    public bool Floating { get; set; }

    public void Init(BoardPresenter owner) => presenter = owner;
}
