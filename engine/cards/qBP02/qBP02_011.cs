using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds one of her characters.</summary>
public sealed class qBP02_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CantLookAway(card)];

    sealed class CantLookAway(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.SearchDeck(state, Controller, card => Quiet.HasTag(card, "Pivrenta's Character"), Prompts.DeckCard);
    }
}
