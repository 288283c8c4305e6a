using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>HP+20; Pivrenta Yolsmund leaves a cheer behind.</summary>
public sealed class qBP02_090 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SalbresaHpBonus(card, host), new SalbresaReattachOnDown(card, host)];

    sealed class SalbresaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class SalbresaReattachOnDown(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemDowned)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Pivrenta Yolsmund");

        public override void Resolve(GameState state)
        {
            var heirs = Controller.Stage.All().Where(member => member != Host).ToList();
            if (heirs.Count == 0) return;
            var cheers = Host.Attached.Where(card => Effects.IsCheer(card) && Controller.Archive.Cards.Contains(card)).ToList();
            if (CardChoice.PickOne(cheers, null, "Elige el cheer que se recoloca") is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(heirs, null, Prompts.OwnMember));
        }
    }
}
