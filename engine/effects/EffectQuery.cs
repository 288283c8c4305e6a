using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Which abilities are in play right now, in the order in which the game asks them.</summary>
public static class EffectQuery
{
    public static IEnumerable<IAbility> GetAllInPlayAbilities(GameState state, CardEffectRegistry registry) => InPlay<IAbility>(state, registry);

    public static IEnumerable<IContinuousAbility> GetContinuousAbilities(GameState state, CardEffectRegistry registry) => InPlay<IContinuousAbility>(state, registry);

    /// <summary>Those of one kind, made anew and all before any of them changes the match.</summary>
    public static List<T> InPlay<T>(GameState state, CardEffectRegistry registry) where T : class, IAbility
    {
        var found = new List<T>(capacity: 16);
        AddSide(state.Player1);
        AddSide(state.Player2);
        foreach (var (ability, turn) in state.ThisTurnTriggers)
            if (turn == state.TurnNumber) Add(ability);
        foreach (var ability in state.PersistentTriggers) Add(ability);
        return found;

        // The oshi, and each member's top card followed by what is attached to her.
        void AddSide(Player player)
        {
            if (player.Oshi is { } oshi) AddCard(oshi);
            foreach (var member in player.Stage.All())
            {
                AddCard(member.TopCard);
                foreach (var card in member.Attached) AddCard(card);
            }
        }

        void AddCard(CardInstance card)
        {
            foreach (var ability in registry.AbilitiesOf(card, state)) Add(ability);
        }

        void Add(IAbility ability)
        {
            if (ability is T wanted) found.Add(wanted);
        }
    }
}
