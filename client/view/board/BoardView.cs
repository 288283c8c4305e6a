using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>The board's slots, found by side, zone and place.</summary>
public sealed class BoardView : Component
{
    readonly Dictionary<int, CardSlot> slots = [];

    public static int Key(PlayerSide side, ZoneId zone, int index) => (int)side * 65536 + (int)zone * 256 + (index & 255);

    public void Rebuild()
    {
        slots.Clear();
        foreach (var slot in Node.GetAllInChildren<CardSlot>(includeInactive: true))
            slots[Key(slot.Owner, slot.Zone, slot.Index)] = slot;
    }

    public CardSlot? GetSlot(PlayerSide side, ZoneId zone, int index)
    {
        if (slots.Count == 0) Rebuild();
        return slots.GetValueOrDefault(Key(side, zone, index));
    }

    protected override void OnCreated() => Rebuild();

    /// <summary>The middle of a place on the board; the board's own middle when there is no such place.</summary>
    public Vector2 CenterOf(PlayerSide side, ZoneId zone, int index) =>
        GetSlot(side, zone, index) is { } slot ? slot.Rect.Position + slot.Rect.Size / 2 : new(960, 540);
}
