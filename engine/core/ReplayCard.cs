/*
 * Records one card as a viewer saw it, putting a default wherever the visible card holds null.
 */
namespace VeskaTcg.Engine.Core;

/// <summary>A card of a recorded view; hidden ones carry only their token.</summary>
public sealed class ReplayCard
{
    public string Token { get; set; } = "";
    public string Number { get; set; } = "";
    public string Name { get; set; } = "";
    public string Rarity { get; set; } = "";
    public string Color { get; set; } = "";
    public int Definition { get; set; }

    public static ReplayCard Capture(VisibleCard card) => new()
    {
        Token = card.Token,
        Number = card.CardNumber ?? "",
        Name = card.Name ?? "",
        Rarity = card.Rarity ?? "",
        Color = card.Color ?? "",
        Definition = card.DefinitionId ?? 0,
    };

    /// <summary>
    /// A shallow clone is enough, because each property is a number or a string, and strings cannot
    /// change.
    /// </summary>
    public ReplayCard Copy() => (ReplayCard)MemberwiseClone();
}
