using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Equips a Dormatha Labrunek from the deck in the first turn of who went second.</summary>
public sealed class qBP06_035 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Kawayo(card)];

    sealed class Kawayo(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            var deck = Controller.Deck;
            if (CardChoice.PickOne(deck.Cards, card => IsAttachment(card.Definition) && Takers(card).Any(), Prompts.DeckCard) is { } found)
            {
                CardChoice.Reveal([found]);
                if (Quiet.Attach(found, deck, VeskamemChoice.PickFor(Controller, Takers(found), null, Prompts.OwnMember))) found.FaceUp = true;
            }
            Effects.Shuffle(deck.Cards, state.Rng);
        }

        IEnumerable<VeskamemStack> Takers(CardInstance card) =>
            Controller.Stage.All().Where(member => CardNames.Is(member, "Dormatha Labrunek") && Effects.CanAttach(member, card.Definition));

        static bool IsAttachment(CardDefinition card) =>
            card is { CardType: CardType.Support, SupportSubtype: SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan };
    }
}
