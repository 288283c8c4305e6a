using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws for her Plimsaro, and searches 7 cards at the price of the others.</summary>
public sealed class qBP05_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new LegendOfGolsmund(card), new SuccessfulExperience(card)];

    sealed class LegendOfGolsmund(CardInstance card) : OshiSkillEffect(card, "Legend of Golsmund", perGame: false)
    {
        int Missing => Math.Min(4, Effects.AttachedNamed(Controller, "Plimsaro") - Controller.Hand.Count);

        protected override bool CanHelp(GameState state) => Missing > 0;

        protected override void Apply(GameState state) => Effects.Draw(Controller, Missing);
    }

    sealed class SuccessfulExperience(CardInstance card) : OshiSkillEffect(card, "Successful Experience!!!", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 7);
            TakeOne(looked, card => CardNames.Is(card, "Jervisca Golsmund"));
            TakeOne(looked, card => card.Definition.SupportSubtype == SupportSubtype.Staff);
            foreach (var card in looked) EffectOperations.Place(card, Controller.Deck, Controller.Archive);
        }

        void TakeOne(List<CardInstance> looked, Func<CardInstance, bool> fits)
        {
            if (CardChoice.PickLooked(looked, fits) is { } card && looked.Remove(card)) Controller.Hand.PlaceOnTop(card);
        }
    }
}
