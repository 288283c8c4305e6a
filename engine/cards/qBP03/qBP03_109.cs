using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Saves a blue cheer for Relquara Ralbrino when one of the sisters is downed.</summary>
public sealed class qBP03_109 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, ["Relquara Ralbrino", "Dekkorin Ralbrino"]);

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TormbrelsDownedSend(card, host)];

    sealed class TormbrelsDownedSend(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SendArchivedCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Relquara Ralbrino"), Prompts.OwnMember), Effects.IsBlueCheer,
            optional: true);
    }
}
