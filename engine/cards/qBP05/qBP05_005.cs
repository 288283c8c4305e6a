using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds food, and brings it back to strengthen everybody who cooks.</summary>
public sealed class qBP05_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new BeSmittenByHulvadra(card), new CookingWithHulvadra(card)];

    sealed class BeSmittenByHulvadra(CardInstance card) : OshiSkillEffect(card, "Be Smitten by Hulvadra!", perGame: false)
    {
        protected override void Apply(GameState state) =>
            Quiet.SearchDeck(state, Controller, card => Effects.IsEvent(card) && Quiet.HasTag(card, "Food"), Prompts.DeckCard);
    }

    sealed class CookingWithHulvadra(CardInstance card) : OshiSkillEffect(card, "Cooking with Hulvadra", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            var food = CardChoice.PickMany(
                Controller.Archive.Cards, 1, 4, card => Effects.IsEvent(card) && Effects.HasTag(card, "Food"), "Elige de 1 a 4 eventos #Food para devolver a la mano");
            foreach (var card in food) Quiet.Move(card, Controller.Archive, Controller.Hand);
            Effects.Strengthen(state, Controller.Stage.All().Where(member => Quiet.HasTag(member, "Cooking")), 40);
        }
    }
}
