using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>Lays a side's life cards over each other, each a little lower than the one before.</summary>
public sealed class LifeStack : Component
{
    /// <summary>The number of cards that the area must have room for.</summary>
    public int Capacity
    {
        get;
        set
        {
            field = value;
            Relayout();
        }
    }

    public void Relayout()
    {
        var count = 0;
        foreach (var child in Node.Children)
            if (child.IsAlive()) count++;
        if (count == 0) return;
        var room = Math.Max(count, Capacity);
        var step = room < 2 ? 0 : MathF.Min(BoardLayout.LifeFanStep, (Node.Height - BoardLayout.LandscapeH) / (room - 1));
        var turn = Get<CardSlot>() is { Owner: PlayerSide.Opponent } ? 90 : -90;
        var place = 0;
        foreach (var card in Node.Children)
        {
            if (!card.IsAlive()) continue;
            (card.AnchorMin, card.AnchorMax, card.Pivot) = (Anchor.TopLeft, Anchor.TopLeft, Anchor.Center);
            card.Size = new(BoardLayout.CardW, BoardLayout.CardH);
            card.Position = new(BoardLayout.LandscapeW / 2, -BoardLayout.LandscapeH / 2 - step * place++);
            card.Rotation = Rotation.Z(turn);
        }
    }

    protected override void OnEnabled() => Relayout();
}
