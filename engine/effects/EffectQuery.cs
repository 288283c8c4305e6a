using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Which abilities are in play right now, in the order in which the game asks them.</summary>
public static class EffectQuery
{
    /// <remarks>The walk reads the stage as it goes: copy it into a list before changing anything.</remarks>
    public static IEnumerable<IAbility> GetAllInPlayAbilities(GameState state, CardEffectRegistry registry)
    {
        foreach (var card in CardsInPlay(state))
            foreach (var ability in registry.AbilitiesOf(card, state)) yield return ability;
        foreach (var (ability, turn) in state.ThisTurnTriggers.ToArray())
            if (turn == state.TurnNumber) yield return ability;
        foreach (var ability in state.PersistentTriggers.ToArray()) yield return ability;
    }

    public static IEnumerable<IContinuousAbility> GetContinuousAbilities(GameState state, CardEffectRegistry registry) =>
        GetAllInPlayAbilities(state, registry).OfType<IContinuousAbility>();

    /// <summary>The oshi, and each member's top card followed by what is attached to her.</summary>
    static IEnumerable<CardInstance> CardsInPlay(GameState state)
    {
        foreach (var player in new[] { state.Player1, state.Player2 })
        {
            if (player.Oshi is { } oshi) yield return oshi;
            foreach (var stack in player.Stage.All())
            {
                yield return stack.TopCard;
                foreach (var card in stack.Attached) yield return card;
            }
        }
    }
}
