using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class CardAbility
{
    /// <summary>Some cards ask only what was used in a turn, so that next to them even a skill or support without effect does something.</summary>
    protected bool IsCounted => Controller.Hand.Cards.Concat(Controller.Stage.All().SelectMany(member => member.Attached.Prepend(member.TopCard)))
        .Any(card => card != Source && card.Definition.Skills.Select(skill => skill.Text).Concat(card.Definition.Arts.Select(art => art.Text))
            .Append(card.Definition.AbilityText).OfType<string>().Any(CountsThis));

    bool CountsThis(string text) =>
        Uses().IsMatch(text)
        && text.Contains("Oshi Skill", StringComparison.Ordinal) == (Source.Definition.CardType == CardType.OshiVeskamem)
        && (Source.Definition.IsLimited || !text.Contains("LIMITED", StringComparison.Ordinal))
        && (Source.Definition.SupportSubtype == SupportSubtype.Event || !text.Contains("event", StringComparison.Ordinal));

    /// <summary>No support that is asked for by its name is ever without effect.</summary>
    [GeneratedRegex(@"you (have )?used?\b(?! a Baton Pass| 〈)")]
    private static partial Regex Uses();
}
