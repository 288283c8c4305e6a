using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>What strengthens Pantrelo Ozmorna.</summary>
static class StruggleMeal
{
    public static bool EatenThisTurn(Player player) => player.SupportsPlayedThisTurn.Exists(card => CardNames.Is(card, "Razizeri Zove"));
}
