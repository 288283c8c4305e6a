using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>As the collab she costs fewer lives when her player is behind.</summary>
public sealed class qSD09_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CoolDownPeriod(card, host)];

    sealed class CoolDownPeriod(CardInstance card, VeskamemStack host) : CardAbility(card, host), IDownedLifeModifier
    {
        public int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage)
        {
            var opponent = state.Opponent(Controller);
            return downed == Host && Controller.Stage.Collab == Host && state.TurnPlayer == opponent && Controller.Life.Count < opponent.Life.Count
                ? lifeDamage - 1
                : lifeDamage;
        }
    }
}
