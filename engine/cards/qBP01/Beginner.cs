using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>A Debut or 1st member who is no Buzz.</summary>
static class Beginner
{
    public static bool Is(CardInstance card) =>
        card.Definition is { CardType: CardType.Veskamem, IsBuzz: false, BloomLevel: BloomLevel.Debut or BloomLevel.First };
}
