namespace VeskaTcg.Engine.Core;

/// <summary>An art as printed on a member: its name, the cheers it needs and its damage.</summary>
public sealed class CardArtText
{
    public string? Name { get; set; }
    public IReadOnlyList<CardColor> CostSymbols { get; set; } = [];
    public int? Damage { get; set; }
    public string? Text { get; set; }
}
