using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Cheers and strengthens Ulvarin Kelquara and Carnolth Varvonel.</summary>
public sealed class qBP06_096 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new TwoOfUsFormSostemi(card);

    sealed class TwoOfUsFormSostemi(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => CardNames.Is(member, ["Ulvarin Kelquara", "Carnolth Varvonel"]));

        public override void Resolve(GameState state)
        {
            // Both are chosen before either receives anything.
            VeskamemStack?[] pair = [Choose("Ulvarin Kelquara"), Choose("Carnolth Varvonel")];
            foreach (var member in pair.OfType<VeskamemStack>())
            {
                Quiet.Attach(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard), Controller.Archive, member);
                state.AddArtsBonusUntilEndOfTurn(member, 20);
            }
        }

        VeskamemStack? Choose(string name) => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, name), Prompts.OwnMember);
    }
}
