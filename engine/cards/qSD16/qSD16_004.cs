using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>Is joined by 62J in the first turn of who went second.</summary>
public sealed class qSD16_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IMGoingSecond(card)];

    sealed class IMGoingSecond(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state)
        {
            var deck = Controller.Deck;
            if (Quiet.Take(deck, card => CardNames.Is(card, "62J"), "Elige un 62J de tu mazo") is { } fan)
            {
                fan.FaceUp = true;
                if (Effects.HostOf(Source, state) is { } host) host.Attached.Add(fan);
                else Controller.Hand.PlaceOnTop(fan);
            }
            Effects.Shuffle(deck.Cards, state.Rng);
        }
    }
}
