using System.Globalization;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class CardAbility
{
    /// <summary>Some cards ask what was used, what lies in the archive or how few cards are in hand. Next to them even a skill or support without effect does something.</summary>
    protected bool IsCounted => Controller.Hand.Cards.Concat(Controller.Stage.All().SelectMany(member => member.Attached.Prepend(member.TopCard))).Append(Controller.Oshi)
        .Any(card => card != Source && card.Definition.Skills.Select(skill => skill.Text).Concat(card.Definition.Arts.Select(art => art.Text))
            .Append(card.Definition.AbilityText).OfType<string>().Any(CountsThis));

    bool CountsThis(string text) => Source.Definition.CardType == CardType.OshiVeskamem
        ? AsksForSkills().IsMatch(text)
        : AsksForSupports().Matches(text).Any(IsOpen)
            && (Source.Definition.IsLimited || !text.Contains("LIMITED", StringComparison.Ordinal))
            && (Source.Definition.SupportSubtype == SupportSubtype.Event || !text.Contains("event", StringComparison.Ordinal));

    /// <summary>Who asks for a small hand has no use for a smaller one.</summary>
    bool IsOpen(Match question) =>
        !question.Groups["few"].Success || Controller.Hand.Count > int.Parse(question.Groups["few"].ValueSpan, CultureInfo.InvariantCulture);

    /// <summary>The veska Power that is paid for a skill goes to the archive, and has no cheers.</summary>
    [GeneratedRegex(@"you (have )?used? [^.]*Oshi Skill|(?<!cheer( is)?) in your archive")]
    private static partial Regex AsksForSkills();

    /// <summary>No support that is asked for by its name is ever without effect.</summary>
    [GeneratedRegex(
        @"(?<!art )you (have )?used?\b(?! a Baton Pass| 〈| [^.]*Oshi Skill)|die you rolled|(card|event)s?( with #[^.]+)?( is| are)? in your archive"
        + @"|(?<!then )draw until you have|1 or 2 cards in hand|less cards in hand than|(?<few>\d) or less cards in hand", RegexOptions.IgnoreCase)]
    private static partial Regex AsksForSupports();
}
