using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>HP+20; Pivrenta Yolsmund draws when she collabs.</summary>
public sealed class qBP02_089 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new VormessaHpBonus(card, host), new VormessaDrawOnCollab(card, host)];

    sealed class VormessaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class VormessaDrawOnCollab(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Pivrenta Yolsmund");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
