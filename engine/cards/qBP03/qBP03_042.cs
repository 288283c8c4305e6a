using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Beside Dekkorin Ralbrino, splashes the center or the back.</summary>
public sealed class qBP03_042 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BelgrevisFloatingWithTheCurrent(card)];

    sealed class BelgrevisFloatingWithTheCurrent(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Stage.All().Any(member => CardNames.Is(member, "Dekkorin Ralbrino"));

        public override void Resolve(GameState state) =>
            SpecialDamage.Deal(state, Effects.CenterOrBack(Controller, state.Opponent(Controller)), 20, Source);
    }
}
