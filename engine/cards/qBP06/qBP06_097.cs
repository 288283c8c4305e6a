using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>HP+30 for a Buzz member, whom the opponent's main phase cannot hurt.</summary>
public sealed class qBP06_097 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => host.TopDefinition.IsBuzz;

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CuteStadiumJacketHp(card, host), new CuteStadiumJacketGuard(card, host)];

    sealed class CuteStadiumJacketHp(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 30;
    }

    sealed class CuteStadiumJacketGuard(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;

        protected override bool Applies(GameEvent evt, GameState state)
        {
            var opponent = state.Opponent(Controller);
            return state.CurrentPhase == Phase.Main && state.TurnPlayer == opponent && evt.ActingPlayer == opponent;
        }
    }
}
