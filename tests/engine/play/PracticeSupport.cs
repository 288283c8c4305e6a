/*
 * Gives the practice item and event their effects: each nested class passes its card number and a
 * delegate to the base class, which wraps the delegate in an ability.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>Deals a little damage to the opposing center, or draws two cards.</summary>
abstract class PracticeSupport(string number, Action<GameState, Player> effect) : ICardEffect
{
    public string CardNumber => number;

    public IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        // Offered only from the owner's hand. The practice tool and fan have no such class, and
        // RandomMatch attaches supports without an activated ability to members.
        if (self.Owner.Hand.Cards.Contains(self)) yield return new Played(self, effect);
    }

    sealed class Played(CardInstance source, Action<GameState, Player> effect) : SupportAbility(source)
    {
        public override void Resolve(GameState state) => effect(state, Controller);
    }

    sealed class Tea() : PracticeSupport("practice-item", (state, player) => SpecialDamage.Deal(state, state.Opponent(player).Stage.Center, 20));

    sealed class Party() : PracticeSupport("practice-event", (_, player) => Effects.Draw(player, 2));
}
