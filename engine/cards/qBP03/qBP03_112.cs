using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Saves two yellow cheers for another Ulvarin Kelquara.</summary>
public sealed class qBP03_112 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Ulvarin Kelquara");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LidronelsDownedReattach(card, host)];

    sealed class LidronelsDownedReattach(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SendArchivedCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => member != Host && CardNames.Is(member, "Ulvarin Kelquara"), Prompts.OwnMember),
            Effects.IsYellowCheer, optional: true, count: 2);
    }
}
