using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Spends a cheer to invite somebody new.</summary>
public sealed class qBP05_063 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LazingAtHome(card, host)];

    sealed class LazingAtHome(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage || !PaysCheer(Host, Effects.IsCheer, "archive 1 cheer from this veskamem")) return;
            var present = Controller.Stage.All().Select(member => member.TopDefinition.Name).ToHashSet();
            Quiet.SearchDeck(state, Controller, card => Effects.IsDebut(card) && !present.Contains(card.Definition.Name), Prompts.DeckCard);
        }
    }
}
