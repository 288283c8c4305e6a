using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>As the collab she hits harder in the turn of an SP skill.</summary>
public sealed class qSD06_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BanquetOfMadness(card, host)];

    sealed class BanquetOfMadness(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Banquet of Madness　30+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) =>
            Controller.Stage.Collab == host && Controller.SpOshiSkillUsedOnTurn == state.TurnNumber ? 50 : 0;
    }
}
