using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Calls a 1st with Justice in the first turn of who went second.</summary>
public sealed class qSD13_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MultiplyingPranks(card, host)];

    sealed class MultiplyingPranks(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            if (!Controller.Stage.HasRoomFor(1)) return;
            var friend = CardChoice.PickOne(Controller.Deck.Cards, IsJusticeFirst, Prompts.DeckCard);
            if (friend is null || !Controller.Deck.Remove(friend)) return;
            Controller.Stage.Back.Add(VeskamemStack.Create(friend, faceUp: true));
            Quiet.Shuffle(Controller.Deck, state);
        }

        static bool IsJusticeFirst(CardInstance card) => Effects.IsFirst(card) && Quiet.HasTag(card, "Justice");
    }
}
