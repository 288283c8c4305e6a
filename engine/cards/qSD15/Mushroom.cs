using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>What Ulbresca Odvarsa goes picking.</summary>
static class Mushroom
{
    public static bool IsEvent(CardDefinition card) => card.SupportSubtype == SupportSubtype.Event && Effects.HasTag(card, "Mushroom");
}
