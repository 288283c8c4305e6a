using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Once per game, search the deck for a member of the color.</summary>
public class OshiSearchColorVeskamem(CardInstance source, string skillName, CardColor color) : OshiSkillEffect(source, skillName, perGame: true)
{
    protected override void Apply(GameState state) =>
        Effects.SearchDeckToHand(state, Controller, card =>
            card.Definition.CardType == CardType.Veskamem && card.Definition.Color == color);
}
