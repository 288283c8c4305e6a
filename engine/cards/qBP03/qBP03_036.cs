using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Sends up to four of her name from the deck to the archive.</summary>
public sealed class qBP03_036 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HappyTime(card)];

    sealed class HappyTime(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var chosen = CardChoice.PickMany(
                Controller.Deck.Cards, 0, 4, card => CardNames.Is(card, "Agmorra Morlevan"), "Puedes revelar hasta 4 cartas del mazo");
            foreach (var card in chosen) Quiet.Move(card, Controller.Deck, Controller.Archive);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
