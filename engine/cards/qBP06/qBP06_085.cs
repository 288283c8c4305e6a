using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds a Debut and a Buzz member of one name, and merch for them.</summary>
public sealed class qBP06_085 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new FavoritePc(card);

    sealed class FavoritePc(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state)
        {
            var deck = Controller.Deck;
            using var scope = ChoiceMetadata.Scope("deck", "hand", validatePartialSelection: true);
            var found = CardChoice.PickMany(
                deck.Cards.Where(card => Fits(card.Definition)).ToList(), 0, 3, null, "Elige Debut/Buzz del mismo nombre y/o un Support #Buzz Merch", GoTogether);
            CardChoice.Reveal(found);
            foreach (var card in found) Quiet.Move(card, deck, Controller.Hand);
            Quiet.Shuffle(deck, state);
        }

        static bool Fits(CardDefinition card) => card.CardType switch
        {
            CardType.Support => Effects.HasTag(card, "Buzz Merch"),
            CardType.Veskamem => card.IsBuzz || card.BloomLevel == BloomLevel.Debut,
            _ => false,
        };

        static bool GoTogether(IReadOnlyList<CardInstance> cards)
        {
            var members = cards.Where(Effects.IsMember).Select(card => card.Definition).ToList();
            if (cards.Count - members.Count > 1) return false;
            return members switch
            {
                [] or [_] => true,
                [var one, var other] => one.IsBuzz != other.IsBuzz && IsDebut(one) != IsDebut(other) && CardNames.ShareName(one, other),
                _ => false,
            };
        }

        static bool IsDebut(CardDefinition card) => card.BloomLevel == BloomLevel.Debut;
    }
}
