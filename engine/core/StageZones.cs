namespace VeskaTcg.Engine.Core;

/// <summary>One player's stage: center, collab and the back members.</summary>
public sealed class StageZones
{
    public VeskamemStack? Center { get; set; }
    public VeskamemStack? Collab { get; set; }
    public List<VeskamemStack> Back { get; } = [];
    public int StageLimit { get; set; } = 6;

    public int Count => (Center is null ? 0 : 1) + (Collab is null ? 0 : 1) + Back.Count;

    public StageMembers All() => new(this);

    /// <summary>Center and collab, as far as somebody stands there.</summary>
    public IEnumerable<VeskamemStack> Front()
    {
        if (Center is not null) yield return Center;
        if (Collab is not null) yield return Collab;
    }

    /// <summary>The member whose pile holds the card, at any height.</summary>
    public VeskamemStack? HostOf(CardInstance card)
    {
        foreach (var stack in All())
            foreach (var held in stack.Cards)
                if (held == card) return stack;
        return null;
    }

    /// <summary>The member to whom the card is attached.</summary>
    public VeskamemStack? HolderOf(CardInstance card)
    {
        foreach (var stack in All())
            foreach (var attached in stack.Attached)
                if (attached == card) return stack;
        return null;
    }

    public bool HasRoomFor(int additional) => StageLimit >= Count + additional;
}
