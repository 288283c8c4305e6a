using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Finds a 2nd Celvanti Fastrova, and returns members to the deck.</summary>
public sealed class qEB01_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ThisSongIsForYou(card), new YouKnowYoureMoreSpecialThanAnyoneElseRight(card)];

    sealed class ThisSongIsForYou(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.SearchDeckToHand(state, Controller, card =>
                Effects.IsSecond(card) && CardNames.Is(card, "Celvanti Fastrova"));
    }

    sealed class YouKnowYoureMoreSpecialThanAnyoneElseRight(CardInstance card) : ArtsEffect(card, "You Know You're More Special Than Anyone Else, Right?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var (archive, deck) = (Controller.Archive, Controller.Deck);
            foreach (var member in CardChoice.PickMany(archive.Cards, 1, 3, Effects.IsMember, "Elige de 1 a 3 veskamem del archive"))
            {
                member.FaceUp = false;
                Quiet.Move(member, archive, deck);
            }
            Effects.Shuffle(deck.Cards, state.Rng);
            Effects.Draw(Controller, 1);
        }
    }
}
