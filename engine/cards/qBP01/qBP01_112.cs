using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls to hit a back member.</summary>
public sealed class qBP01_112 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new ExcitingPrankTime(card);

    sealed class ExcitingPrankTime(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Back.Count > 0;

        public override void Resolve(GameState state)
        {
            if (Quiet.Die(state) >= 4)
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingMember), 20, Source);
        }
    }
}
