using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>What others do for Lobrevan Brenquila.</summary>
static class Brenquila
{
    public static void Strengthen(GameState state, Player player, int bonus)
    {
        if (VeskamemChoice.PickOne(player.Stage.All(), Is, Prompts.OwnMember) is { } member)
            state.AddArtsBonusUntilEndOfTurn(member, bonus);
    }

    public static bool Is(VeskamemStack member) => CardNames.Is(member, "Lobrevan Brenquila");
}
