using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Looks for a home with a Buzz member of her generation.</summary>
public sealed class qBP07_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AdoptMe(card)];

    sealed class AdoptMe(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            if (CardChoice.PickOne(Controller.Deck.Cards, IsSister, "Revela un Buzz #ID Gen 3") is { } sister)
            {
                CardChoice.Announce([sister], [sister]);
                EffectOperations.Move(sister, Controller.Deck, Controller.Hand, faceUp: true);
            }
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }

        static bool IsSister(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, IsBuzz: true } && Quiet.HasTag(card, "ID Gen 3");
    }
}
