using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Returns four of herself to the deck for a support, and draws as many cards as there are assistants.</summary>
public sealed class qEB01_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ItsTimeForMySwimsuitRevealAssistants(card), new NowYouCantSeeAnyoneButYedrimar(card)];

    sealed class ItsTimeForMySwimsuitRevealAssistants(CardInstance card) : BloomEffect(card)
    {
        const int Most = 4;

        public override void Resolve(GameState state)
        {
            if (ReturnToDeck() < Most) return;
            var (stage, archive) = (Controller.Stage, Controller.Archive);
            var support = CardChoice.PickOptional(
                archive.Cards, card => YedrimarLabo.IsSupport(card) && stage.All().Any(member => Takes(member, card)), "Puedes pegar 1 support #YEDRIMAR LABO del archive");
            if (support is null) return;
            Quiet.Attach(support, archive, VeskamemChoice.PickFor(Controller, stage.All(), member => Takes(member, support), "Elige a que Lobrevan Brenquila"));
        }

        int ReturnToDeck()
        {
            IReadOnlyList<CardInstance> returned;
            using (ChoiceMetadata.Scope("archive", "deck_bottom", ordered: true))
                returned = CardChoice.PickMany(
                    Controller.Archive.Cards, 0, Most, card => Effects.IsMember(card) && IsBrenquila(card.Definition),
                    "Puedes devolver hasta 4 Lobrevan Brenquila al fondo del mazo");
            foreach (var card in returned)
            {
                Controller.Archive.Remove(card);
                card.FaceUp = false;
                Controller.Deck.PlaceOnBottom(card);
            }
            return returned.Count;
        }

        static bool Takes(VeskamemStack member, CardInstance support) =>
            IsBrenquila(member.TopDefinition) && Effects.CanAttach(member, support.Definition);

        static bool IsBrenquila(CardDefinition card) => CardNames.Is(card, "Lobrevan Brenquila");
    }

    sealed class NowYouCantSeeAnyoneButYedrimar(CardInstance card) : ArtsEffect(card, "Now You Can't See Anyone but Yedrimar!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.Draw(Controller, YedrimarLabo.Assistants(Controller) - Controller.Hand.Count);
    }
}
