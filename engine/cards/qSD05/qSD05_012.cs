using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Hits the opposing center or a back member.</summary>
public sealed class qSD05_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Boom(card, host)];

    sealed class Boom(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            SpecialDamage.Deal(state, Effects.CenterOrBack(Controller, state.Opponent(Controller)), 10, Source);
    }
}
