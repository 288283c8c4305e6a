using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>Draws when she is downed, and hits harder in the center for a lucky die.</summary>
public sealed class qSD16_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ComeLayOnZormendaSLapPillow(card, host), new LetYourselfMeltAtZormendasEarCleaningSkills(card, host)];

    sealed class ComeLayOnZormendaSLapPillow(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }

    sealed class LetYourselfMeltAtZormendasEarCleaningSkills(CardInstance card, VeskamemStack host)
        : ArtsEffect(card, "Let Yourself Melt at Zormenda's Ear-Cleaning Skills")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            Controller.Stage.Center == host && LuckyDie.Rolls(state, Controller) ? damageSoFar + 10 : damageSoFar;
    }
}
