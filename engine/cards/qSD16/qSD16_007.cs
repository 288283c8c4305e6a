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
        : ArtsBonusIf(card, "Let Yourself Melt at Zormenda's Ear-Cleaning Skills", 10)
    {
        protected override bool Applies(GameState state, VeskamemStack target) => Controller.Stage.Center == host && LuckyDie.Rolls(state, Controller);
    }
}
