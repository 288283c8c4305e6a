using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Once per turn, a center of the color hits 20 harder this turn.</summary>
public class OshiCenterEnhanceOnce(CardInstance source, string skillName, CardColor color) : OshiSkillEffect(source, skillName, perGame: false)
{
    protected override bool CanHelp(GameState state) => Controller.Stage.Center?.TopDefinition.Color == color;

    protected override void Apply(GameState state) => OshiCenterEnhance.Strengthen(state, Controller.Stage.Center, color);
}
