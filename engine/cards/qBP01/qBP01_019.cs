using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a young member with Promise.</summary>
public sealed class qBP01_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SingAndDance(card, host)];

    sealed class SingAndDance(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (BloomedFromDebut) Quiet.SearchDeck(state, Controller, card => Beginner.Is(card) && Quiet.HasTag(card, "Promise"), Prompts.DeckCard);
        }
    }
}
