using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds the first Gardemir for an Embrasil Cabrinth.</summary>
public sealed class qBP04_044 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SnowFlower(card)];

    sealed class SnowFlower(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (GardemirPair.IsOnStage(Controller)) return;
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), candidate => CardNames.Is(candidate, "Embrasil Cabrinth"), Prompts.OwnMember);
            var gardemir = CardChoice.PickOne(Controller.Deck.Cards, card => CardNames.Is(card, "Gardemir"), Prompts.DeckCard);
            Quiet.Attach(gardemir, Controller.Deck, member);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
