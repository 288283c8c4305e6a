using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>HP+20; Pivrenta Yolsmund calls a mascot back when she collabs.</summary>
public sealed class qBP02_091 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new GalvetriChunHpBonus(card, host), new GalvetriChunReturnMascotOnCollab(card, host)];

    sealed class GalvetriChunHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class GalvetriChunReturnMascotOnCollab(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Pivrenta Yolsmund");

        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsMascot, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
    }
}
