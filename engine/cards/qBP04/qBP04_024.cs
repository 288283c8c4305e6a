using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Nothing hurts her in the opponent's main phase, and her arts may earn an archived cheer.</summary>
public sealed class qBP04_024 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CalmAndCollected(card, host), new ReminiscingApplause(card)];

    sealed class CalmAndCollected(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;
        protected override bool Applies(GameEvent evt, GameState state) =>
            Controller.Stage.Center == Host && state.TurnPlayer != Controller && state.CurrentPhase == Phase.Main;
    }

    sealed class ReminiscingApplause(CardInstance card) : ArtsEffect(card, "Reminiscing Applause")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Quiet.Attach(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard), Controller.Archive, self);
    }
}
