using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Once per turn, a member of the color hits 20 harder this turn.</summary>
public class OshiColorEnhance(CardInstance source, string skillName, CardColor color) : OshiSkillEffect(source, skillName, perGame: false)
{
    protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(HasColor);

    protected override void Apply(GameState state)
    {
        var member = VeskamemChoice.PickOne(Controller.Stage.All(), HasColor, Prompts.OwnMember);
        if (member is not null) state.AddArtsBonusUntilEndOfTurn(member, 20);
    }

    bool HasColor(VeskamemStack member) => member.TopDefinition.Color == color;
}
