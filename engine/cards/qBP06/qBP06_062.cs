using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds 2 Talbrino in the first turn of who went second.</summary>
public sealed class qBP06_062 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ComePlayWithDobrevan(card)];

    sealed class ComePlayWithDobrevan(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            var deck = Controller.Deck;
            var fans = deck.Cards.Where(card => CardNames.Is(card, "Talbrino")).Take(2).ToList();
            using (ChoiceMetadata.Scope("deck", "hand")) CardChoice.Reveal(fans);
            foreach (var fan in fans) Quiet.Move(fan, deck, Controller.Hand);
            Quiet.Shuffle(deck, state);
        }
    }
}
