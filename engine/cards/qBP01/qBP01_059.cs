using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Trades a hand card for a 1st member.</summary>
public sealed class qBP01_059 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new UlgravissParty(card)];

    sealed class UlgravissParty(CardInstance card) : ArtsEffect(card, "Ulgravis’s Party")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysHandCard()) Quiet.SearchDeck(state, Controller, IsFirst, Prompts.DeckCard);
        }

        static bool IsFirst(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.First, IsBuzz: false };
    }
}
