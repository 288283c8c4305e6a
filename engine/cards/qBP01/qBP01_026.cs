using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a young member with ID Gen 3.</summary>
public sealed class qBP01_026 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ANewDestiny(card, host)];

    sealed class ANewDestiny(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => BloomedFromDebut;

        public override void Resolve(GameState state)
        {
            if (CardChoice.PickOne(Controller.Deck.Cards, card => Beginner.Is(card) && Quiet.HasTag(card, "ID Gen 3"), Prompts.DeckCard) is { } found)
            {
                CardChoice.Reveal([found]);
                Quiet.Move(found, Controller.Deck, Controller.Hand);
            }
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
