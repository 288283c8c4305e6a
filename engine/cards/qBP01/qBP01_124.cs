using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Leaves an archived cheer to another member when DOLu is downed.</summary>
public sealed class qBP01_124 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "DOLu");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PioneersGift(card, host)];

    sealed class PioneersGift(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) =>
            Quiet.SendArchivedCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember), Effects.IsCheer);
    }
}
