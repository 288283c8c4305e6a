using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls for a Buzz member.</summary>
public sealed class qBP01_096 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ThatIsAnAdventure(card)];

    sealed class ThatIsAnAdventure(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) % 2 != 0) return;
            var buzz = Controller.Deck.Cards.Where(card => card.Definition is { CardType: CardType.Veskamem, IsBuzz: true }).ToList();
            if (CardChoice.PickOptional(buzz, null, Prompts.DeckCard) is { } found)
            {
                CardChoice.Reveal([found]);
                Quiet.Move(found, Controller.Deck, Controller.Hand);
            }
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
