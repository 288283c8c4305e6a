using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Archives a card of the deck, and hits harder for many archived members with Myth.</summary>
public sealed class qBP02_059 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SoulVoice(card), new FeaturingMythBonus(card, host)];

    sealed class SoulVoice(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Quiet.Move(CardChoice.PickOne(Controller.Deck.Cards, null, "Elige la carta que archivas"), Controller.Deck, Controller.Archive);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }

    sealed class FeaturingMythBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Featuring Myth")
    {
        protected override int Amount => Myth.Archived(Controller) switch
        {
            >= 8 => 80,
            >= 4 => 40,
            _ => 0,
        };
    }
}
