using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Hits any member, and trades a support for a friend with Advent.</summary>
public sealed class qSD12_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Elementary(card), new AStudyInAdvent(card, host)];

    sealed class Elementary(CardInstance card) : ArtsSpecialDamageToAny(card, "Elementary", 20);

    sealed class AStudyInAdvent(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (PaysHandCard("archive 1 support card from your hand", Effects.IsSupport)) Quiet.SearchDeck(state, Controller, IsFriend, Prompts.DeckCard);
        }

        static bool IsFriend(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.First } && Quiet.HasTag(card, "Advent");
    }
}
