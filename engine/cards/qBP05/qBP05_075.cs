using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Feeds a member, who then passes the baton more easily.</summary>
public sealed class qBP05_075 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new BeefBowlEffect(card);

    sealed class BeefBowlEffect(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.ChooseOwn(Controller, null) is not { } member) return;
            state.AddBatonPassReductionUntilEndOfTurn(member, 2);
            Effects.Heal(state, Controller, member, 20);
        }
    }
}
