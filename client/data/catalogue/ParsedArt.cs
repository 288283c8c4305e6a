using VeskaTcg.Engine.Core;

namespace VeskaTCG.Data;

/// <summary>An art as the match uses it: what it costs, what it does, and against which colour it does more.</summary>
public sealed class ParsedArt
{
    public string Name { get; internal set; } = "";
    public int Damage { get; internal set; }
    public List<CardColor> Cost { get; } = [];
    public CardColor? CriticalColor { get; internal set; }
    public int CriticalBonus { get; internal set; }
    public string? Text { get; internal set; }

    public bool HasCritical => CriticalColor.HasValue && CriticalBonus > 0;
}
