namespace VeskaTcg.Engine.Core;

/// <summary>A skill or effect as printed on a card.</summary>
public sealed class CardSkillText
{
    public string? Kind { get; set; }
    public string? Name { get; set; }
    public string? Cost { get; set; }
    public string? Limit { get; set; }
    public string? Text { get; set; }
}
