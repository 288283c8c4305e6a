using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Once per game, brings a member of the color back to the hand.</summary>
public class OshiMemberFromArchive(CardInstance source, string skillName, CardColor color, string prompt = Prompts.ArchiveCard)
    : OshiSkillEffect(source, skillName, perGame: true)
{
    protected override void Apply(GameState state) =>
        Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Fits, prompt), Controller.Archive, Controller.Hand);

    bool Fits(CardInstance card) => Effects.IsMember(card) && card.Definition.Color == color;
}
