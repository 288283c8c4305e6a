using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Looks for a young friend with Justice.</summary>
public sealed class qBP06_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Tervolde(card)];

    sealed class Tervolde(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, Fits, Prompts.DeckCard);

        static bool Fits(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.First } && Quiet.HasTag(card, "Justice");
    }
}
