using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Arts+10; Melvarka Welquara takes a yellow cheer from the archive when she collabs.</summary>
public sealed class qBP03_102 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SembrisaBonus(card, host), new SembrisaMelvarkaWelquaraCollab(card, host)];

    sealed class SembrisaBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class SembrisaMelvarkaWelquaraCollab(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Melvarka Welquara");

        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage) return;
            Quiet.Attach(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsYellowCheer, Prompts.ArchiveCard), Controller.Archive, Host);
        }
    }
}
