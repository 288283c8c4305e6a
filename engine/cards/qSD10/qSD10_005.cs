using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Returns three members with KELVIRAN for a cheer, and cheers Dulmorat Ostrevin on.</summary>
public sealed class qSD10_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DjAndDriver(card, host), new HereWeGo(card)];

    sealed class DjAndDriver(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var returned = 0;
            foreach (var card in CardChoice.PickMany(Controller.Archive.Cards, 0, 3, IsKelviran, "Puedes elegir hasta 3 cartas del archive"))
            {
                if (!Controller.Archive.Remove(card)) continue;
                Controller.Deck.PlaceOnBottom(card);
                returned++;
            }
            if (returned == 3 && Controller.CheerDeck.Count > 0 && May("send the top card of your cheer deck to your veskamem"))
                Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember));
        }

        static bool IsKelviran(CardInstance card) => Effects.IsMember(card) && Quiet.HasTag(card, "KELVIRAN");
    }

    sealed class HereWeGo(CardInstance card) : ArtsEffect(card, "Here We Go!!!!　20+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!Controller.Stage.All().Any(member => member.BloomedThisTurn)) return;
            var driver = VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Dulmorat Ostrevin"), Prompts.OwnMember);
            if (driver is not null) state.AddArtsBonusUntilEndOfTurn(driver, 20);
        }
    }
}
