using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>Hits the opposing center, harder in the first turn of who went second.</summary>
public sealed class qSD08_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WannaWatchTheFireworks(card, host)];

    sealed class WannaWatchTheFireworks(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, state.IsFirstTurnOfSecondPlayer(Controller) ? 20 : 10, Source);
    }
}
