namespace VeskaTcg.Engine.Core;

/// <summary>A card as one viewer sees it: a face, or only a token.</summary>
public sealed class VisibleCard
{
    public string Token { get; set; } = "";
    public int? DefinitionId { get; set; }
    public string? CardNumber { get; set; }
    public string? Name { get; set; }
    public string? Rarity { get; set; }
    public string? Color { get; set; }

    public bool Visible => DefinitionId.HasValue;
}
