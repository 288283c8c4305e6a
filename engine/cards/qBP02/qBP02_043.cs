using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Rolls for a magic card.</summary>
public sealed class qBP02_043 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ShowYouSomeMagic(card)];

    sealed class ShowYouSomeMagic(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) >= 4) Quiet.SearchDeck(state, Controller, card => Quiet.HasTag(card, "Magic"), Prompts.DeckCard);
        }
    }
}
