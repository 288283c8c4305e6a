using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Leaves a cheer behind, and as a center with six cheers carries the collab along.</summary>
public sealed class qBP03_072 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
    [
        new WereGonnaKeepOnGoing(card, host), new KelquaraNightFeverBonusSelf(card, host),
        new KelquaraNightFeverBonusCollab(card, host), new KelquaraNightFeverEffect(card, host),
    ];

    static bool ConditionMet(Player controller, VeskamemStack host) => controller.Stage.Center == host && host.Attached.Count(Effects.IsCheer) >= 6;

    sealed class WereGonnaKeepOnGoing(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemDowned)
    {
        public override void Resolve(GameState state) => Quiet.SendArchivedCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Ulvarin Kelquara"), Prompts.OwnMember), Effects.IsCheer,
            optional: true);
    }

    sealed class KelquaraNightFeverBonusSelf(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 100;

        protected override bool Applies(GameState state) => ConditionMet(Controller, Host);
    }

    sealed class KelquaraNightFeverBonusCollab(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 100;

        protected override bool Applies(GameState state) => ConditionMet(Controller, Host);

        protected override bool Reaches(VeskamemStack member) => member == Controller.Stage.Collab;
    }

    sealed class KelquaraNightFeverEffect(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Kelquara Night Fever!!　80+", 100)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => ConditionMet(Controller, host);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (ConditionMet(Controller, host) && Controller.Stage.Collab is { } collab) state.AddArtsBonusUntilEndOfTurn(collab, 100);
        }
    }
}
