using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Embrasil Cabrinth and her Gardemir, who get along well.</summary>
static class GardemirPair
{
    public static bool Is(VeskamemStack member) => CardNames.Is(member, "Embrasil Cabrinth") && member.Attached.Exists(card => CardNames.Is(card, "Gardemir"));

    public static bool IsOnStage(Player player) => player.Stage.All().Any(Is);
}
