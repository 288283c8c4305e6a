using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>A Debut member, whom Ulmestra Cerovin likes to invite.</summary>
static class Newcomer
{
    public static bool Is(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };
}
