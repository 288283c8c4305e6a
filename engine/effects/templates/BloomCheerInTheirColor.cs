using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On bloom, a member with the tag receives a cheer in the color of any member with the tag.</summary>
public class BloomCheerInTheirColor(CardInstance source, string tag) : BloomEffect(source)
{
    public override void Resolve(GameState state)
    {
        var colors = Controller.Stage.All().Where(HasTag).Select(member => member.TopDefinition.Color).OfType<CardColor>().ToHashSet();
        Effects.SendCheerFromDeck(
            state, Controller, card => card.Definition.Color is { } color && colors.Contains(color), () => Effects.ChooseOwn(Controller, HasTag));
    }

    bool HasTag(VeskamemStack member) => Effects.HasTag(member, tag);
}
