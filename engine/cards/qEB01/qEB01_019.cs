using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Finds a Debut and a support of YEDRIMAR LABO in the first turn of who went second.</summary>
public sealed class qEB01_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OhABeachTripOnOurNextDayOff(card)];

    sealed class OhABeachTripOnOurNextDayOff(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state)
        {
            var (deck, hand) = (Controller.Deck, Controller.Hand);
            Quiet.Move(CardChoice.PickOne(deck.Cards, Effects.IsDebut, "Elige un veskamem Debut de tu mazo"), deck, hand);
            Quiet.Move(CardChoice.PickOne(deck.Cards, YedrimarLabo.IsSupport, "Elige una support #YEDRIMAR LABO de tu mazo"), deck, hand);
            Effects.Shuffle(deck.Cards, state.Rng);
        }
    }
}
