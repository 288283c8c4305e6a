/*
 * Holds the printed data of one card as plain settable properties; CardInstance refers to it
 * through its Definition. The list properties start empty rather than null, so a card without such
 * entries can still be enumerated, while the nullable ones stay null until something is set.
 */
using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Engine.Core;

/// <summary>Everything that is printed on a card.</summary>
public sealed class CardDefinition
{
    public string? CardNumber { get; set; }
    public int Id { get; set; }
    public string? Name { get; set; }
    public CardColor? Color { get; set; }
    public IReadOnlyList<CardColor> Colors { get; set; } = [];
    public CardType CardType { get; set; }
    public SupportSubtype SupportSubtype { get; set; }
    public bool IsLimited { get; set; }
    public int? Life { get; set; }
    public string? Rarity { get; set; }
    public BloomLevel BloomLevel { get; set; }
    public bool IsBuzz { get; set; }
    public int? Hp { get; set; }
    public IReadOnlyList<CardColor> BatonPassCost { get; set; } = [];
    public IReadOnlyList<string> Tags { get; set; } = [];
    public IReadOnlyList<CardSkillText> Skills { get; set; } = [];
    public IReadOnlyList<CardArtText> Arts { get; set; } = [];
    public string? Illustrator { get; set; }
    public string? Expansion { get; set; }
    public string? ReleaseDate { get; set; }
    public string? ImagePath { get; set; }
    public string? AbilityText { get; set; }

    /// <summary>Kept by the registry that was asked last.</summary>
    internal CardEffectRegistry.Found? Effect { get; set; }

    /// <summary>
    /// One match is enough: a card whose Color is null still has a color that stands in Colors. A
    /// null Color by itself matches nothing.
    /// </summary>
    public bool HasColor(CardColor color) => Color == color || Colors.Contains(color);

    public override string ToString() => $"{CardNumber} {Name}";
}
