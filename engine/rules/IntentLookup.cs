using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Network;

/// <summary>Turns the numbers of an intent back into this device's own cards and members.</summary>
public static class IntentLookup
{
    public static CardInstance? Card(GameState state, int instanceId) =>
        instanceId < 1 ? null : Among(CardsOf(state.Player1).Concat(CardsOf(state.Player2)).Concat(state.ResolutionZone.Cards), instanceId);

    public static VeskamemStack? Veskamem(GameState state, int bottomId) =>
        bottomId <= 0 ? null : Among(state.Player1.Stage.All().Concat(state.Player2.Stage.All()), bottomId);

    public static CardInstance? Among(IEnumerable<CardInstance> candidates, int instanceId) =>
        candidates.FirstOrDefault(card => card.InstanceId == instanceId);

    public static VeskamemStack? Among(IEnumerable<VeskamemStack> candidates, int bottomId) =>
        candidates.FirstOrDefault(stack => PlayerIntent.VeskamemId(stack) == bottomId);

    static IEnumerable<CardInstance> CardsOf(Player player)
    {
        if (player.Oshi is not null) yield return player.Oshi;
        foreach (var zone in (Zone<CardInstance>[])[player.Hand, player.Deck, player.CheerDeck, player.Life, player.Archive, player.VeskaPower])
            foreach (var card in zone.Cards) yield return card;
        foreach (var stack in player.Stage.All())
        {
            foreach (var card in stack.Cards) yield return card;
            foreach (var card in stack.Attached) yield return card;
        }
    }
}
