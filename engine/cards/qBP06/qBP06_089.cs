using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends a cheer to a painter, and brings another one back.</summary>
public sealed class qBP06_089 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new DrawingStream(card);

    sealed class DrawingStream(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.Archive.Cards.Exists(IsPainter) || (Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(Paints));

        public override void Resolve(GameState state)
        {
            if (Controller.Stage.All().Any(Paints)) Effects.SendCheerFromDeck(state, Controller, null, () => Effects.ChooseOwn(Controller, Paints));
            else Effects.Shuffle(Controller.CheerDeck.Cards, state.Rng);
            using var scope = ChoiceMetadata.Scope("archive", "hand");
            Quiet.Move(
                CardChoice.PickOne(Controller.Archive.Cards, IsPainter, Prompts.ArchiveCard),
                Controller.Archive, Controller.Hand);
        }

        static bool IsPainter(CardInstance card) => Effects.IsMember(card) && Effects.HasTag(card, "Painting");

        static bool Paints(VeskamemStack member) => Effects.HasTag(member, "Painting");
    }
}
