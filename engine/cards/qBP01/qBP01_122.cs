using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Leaves a cheer to the next Lembrino Narvesca.</summary>
public sealed class qBP01_122 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Lembrino Narvesca");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OrelkinarKnightsGift(card, host)];

    sealed class OrelkinarKnightsGift(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(
            Controller.Stage.All(), member => member != Host && CardNames.Is(member, "Lembrino Narvesca"), "Elige a tu Lembrino Narvesca"));
    }
}
