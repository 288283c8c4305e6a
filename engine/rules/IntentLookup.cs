/*
 * Resolves an id from an intent by searching both players' cards, or both stages, and gives null
 * when nothing matches.
 */
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Network;

/// <summary>Turns the numbers of an intent back into this device's own cards and members.</summary>
public static class IntentLookup
{
    public static CardInstance? Card(GameState state, int instanceId) =>
        instanceId < 1 ? null : Among(state.Player1.AllCards().Concat(state.Player2.AllCards()).Concat(state.ResolutionZone.Cards), instanceId);

    /// <summary>
    /// A stack without cards has the id 0 in PlayerIntent.VeskamemId, so letting 0 through would
    /// match it; the guard turns 0 and negative numbers into null first.
    /// </summary>
    public static VeskamemStack? Veskamem(GameState state, int bottomId) =>
        bottomId <= 0 ? null : Among(state.Player1.Stage.All().Concat(state.Player2.Stage.All()), bottomId);

    public static CardInstance? Among(IEnumerable<CardInstance> candidates, int instanceId) =>
        candidates.FirstOrDefault(card => card.InstanceId == instanceId);

    public static VeskamemStack? Among(IEnumerable<VeskamemStack> candidates, int bottomId) =>
        candidates.FirstOrDefault(stack => PlayerIntent.VeskamemId(stack) == bottomId);
}
