using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Bench;

/// <summary>The same while a card is dragged over the board.</summary>
[Figure("board.fps.drag", "fps")]
sealed class BoardDragRate : BoardRate
{
    public BoardDragRate()
    {
        Input.Press(new(960, 70));
        Frame();
    }

    protected override void Act(float progress) =>
        Input.Move(new Vector2(960, 540) + 300 * new Vector2(MathF.Cos(progress * MathF.Tau), MathF.Sin(progress * MathF.Tau)));
}
