using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Takes stacked cards back for damage.</summary>
public sealed class qSD13_017 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new JusticeJustLikeThat(card);

    sealed class JusticeJustLikeThat(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "All veskamem on your stage have #Justice.";

        public override bool CanPay(GameState state) => Controller.Stage.Count > 0 && Controller.Stage.All().All(member => Quiet.HasTag(member, "Justice"));

        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(HasStacked);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickFor(Controller, Controller.Stage.All(), HasStacked, Prompts.OwnMember) is not { } member) return;
            var stacked = member.Cards.SkipLast(1).ToList();
            var taken = CardChoice.PickMany(stacked, 1, Math.Min(2, stacked.Count), null, "Elige 1 o 2 veskamem apilados para devolver a la mano");
            foreach (var card in taken)
            {
                member.Cards.Remove(card);
                Controller.Hand.PlaceOnTop(card);
            }
            state.AddArtsBonusUntilEndOfTurn(member, 20 * taken.Count);
        }

        static bool HasStacked(VeskamemStack member) => member.Cards.Count > 1;
    }
}
