using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Trades a cheer of the stage for the next one of the cheer deck.</summary>
public sealed class qBP08_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TradeYouAStar(card), new TenderFracture(card)];

    sealed class TradeYouAStar(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var cheers = Controller.Stage.All().SelectMany(member => member.Attached).Where(Effects.IsCheer).ToList();
            if (CardChoice.PickOptional(cheers, null, "Puedes devolver un Cheer al fondo del Cheer Deck") is not { } returned) return;
            if (Controller.Stage.HolderOf(returned)?.Attached.Remove(returned) != true) return;
            returned.FaceUp = false;
            Controller.CheerDeck.PlaceOnBottom(returned);
            Effects.SendTopCheerTo(state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "ELuV"), "Elige tu ELuV"));
        }
    }

    sealed class TenderFracture(CardInstance card) : ArtsEffect(card, "Tender Fracture")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(Effects.IsPurpleCheer))
                SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
        }
    }
}
