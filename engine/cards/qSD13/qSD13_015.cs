using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Exchanges a cheer with the cheer deck, and hits harder between two colors.</summary>
public sealed class qSD13_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HarmonyOfJustice(card, host), new HaveSomeCoffeeBonus(card, host)];

    sealed class HarmonyOfJustice(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Count.Cheers(Controller) == 0 || !May("return 1 cheer from your stage to the bottom of the cheer deck")) return;
            var donors = Controller.Stage.All().Where(member => member.Attached.Exists(Effects.IsCheer));
            if (VeskamemChoice.PickFor(Controller, donors, null, "Elige de qué veskamem devolver una Cheer") is not { } donor) return;
            var returned = CardChoice.PickOne(donor.Attached.Where(Effects.IsCheer).ToList(), null, "Elige la Cheer que devolverás");
            if (returned is null || !donor.Attached.Remove(returned)) return;
            returned.FaceUp = false;
            Controller.CheerDeck.PlaceOnBottom(returned);
            using (ChoiceMetadata.Scope("cheer_deck", "attached")) Receive(state);
            Quiet.Shuffle(Controller.CheerDeck, state);
        }

        void Receive(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (CardChoice.PickOne(cheers.Cards, Effects.IsCheer, "Revela una Cheer del Cheer Deck") is not { } cheer) return;
            CardChoice.Reveal([cheer]);
            var recipient = VeskamemChoice.PickFor(Controller, Controller.Stage.All(), null, "Elige a quién asignar la Cheer");
            if (recipient is not null && cheers.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, recipient);
        }
    }

    sealed class HaveSomeCoffeeBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Have Some Coffee!")
    {
        protected override int Amount => 20;

        protected override bool Applies(GameState state) =>
            Controller.Stage is { Center: { } center, Collab: { } collab } && Quiet.HasTag(center, "Justice") && Quiet.HasTag(collab, "Justice")
            && FirstCheerColor(center) is { } one && FirstCheerColor(collab) is { } other && one != other;

        static CardColor? FirstCheerColor(VeskamemStack member) => member.Attached.Find(Effects.IsCheer)?.Definition.Color;
    }
}
