using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Hits the opposing center.</summary>
public sealed class qSD07_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BurninBurnin(card, host)];

    sealed class BurninBurnin(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) => SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10, Source);
    }
}
