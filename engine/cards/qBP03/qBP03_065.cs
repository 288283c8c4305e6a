using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>As the collab, shields a center Melvarka Welquara in the opponent's main step; feeds GAMERS.</summary>
public sealed class qBP03_065 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Collab == host) yield return new BoxingStyle(card, host);
        yield return new HereYaGoEffect(card);
    }

    sealed class BoxingStyle(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;

        protected override bool Protects(VeskamemStack member) => member == Controller.Stage.Center && CardNames.Is(member, "Melvarka Welquara");

        protected override bool Applies(GameEvent evt, GameState state) => state.CurrentPhase == Phase.Main && state.TurnPlayer != Controller;
    }

    sealed class HereYaGoEffect(CardInstance card) : ArtsEffect(card, "Here ya go~")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "GAMERS"), Prompts.OwnMember));
    }
}
