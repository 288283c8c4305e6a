using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Something that happened in the match, for the abilities that react to it.</summary>
public sealed class GameEvent
{
    public GameEventType Type { get; set; }
    public Player? ActingPlayer { get; set; }
    public VeskamemStack? Veskamem { get; set; }
    public CardInstance? Card { get; set; }
    public Zone<CardInstance>? FromZone { get; set; }
    public int? Amount { get; set; }
    public VeskamemStack? Source { get; set; }
    public string? SkillOrArtName { get; set; }
    public bool IsSpecialDamage { get; set; }
    public bool WasCenter { get; set; }
    public IReadOnlyList<CardInstance>? MovedCards { get; set; }
    public IReadOnlyList<CardInstance>? ArchivedCheers { get; set; }
    public Phase? Phase { get; set; }
    public bool FromStage { get; set; }

    /// <summary>The same event with another amount; everything else that it says stays true.</summary>
    public GameEvent WithAmount(int? amount)
    {
        var changed = (GameEvent)MemberwiseClone();
        changed.Amount = amount;
        return changed;
    }

    /// <summary>The same event, happening to another member.</summary>
    public GameEvent To(VeskamemStack member)
    {
        var changed = (GameEvent)MemberwiseClone();
        changed.Veskamem = member;
        return changed;
    }
}
