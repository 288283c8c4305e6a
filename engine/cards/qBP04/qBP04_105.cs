using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Brings Lobrevan Brenquila a cheer of another member.</summary>
public sealed class qBP04_105 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Lobrevan Brenquila");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ReattachCheerOnAttach(card, host)];

    sealed class ReattachCheerOnAttach(CardInstance card, VeskamemStack host) : OnAttached(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage) Effects.ReattachCheers(Controller, Host, 1);
        }
    }
}
