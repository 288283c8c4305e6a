using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>One place on the board that a card can lie in.</summary>
public sealed class CardSlot : Component
{
    public PlayerSide Owner { get; private set; }
    public ZoneId Zone { get; private set; }
    public int Index { get; private set; }

    public Node Rect => Node;

    public void Configure(PlayerSide owner, ZoneId zone, int index) => (Owner, Zone, Index) = (owner, zone, index);
}
