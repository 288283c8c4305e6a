using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Once per turn, a collab member of the color hits 20 harder this turn.</summary>
public class OshiCollabEnhanceOnce(CardInstance source, string skillName, CardColor color) : OshiSkillEffect(source, skillName, perGame: false)
{
    protected override bool CanHelp(GameState state) => Controller.Stage.Collab?.TopDefinition.Color == color;

    protected override void Apply(GameState state) => OshiCenterEnhance.Strengthen(state, Controller.Stage.Collab, color);
}
