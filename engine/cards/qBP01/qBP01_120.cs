using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arts+10; Purdessa Ulgravis draws after her arts in the center.</summary>
public sealed class qBP01_120 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new RestrovaBonus(card, host), new RestrovaUlgravisDraw(card, host)];

    sealed class RestrovaBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class RestrovaUlgravisDraw(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Purdessa Ulgravis") && Controller.Stage.Center == Host;

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
