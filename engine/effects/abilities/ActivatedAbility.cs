using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An ability that its player uses; free and always usable unless it says otherwise.</summary>
public abstract partial class ActivatedAbility(CardInstance source, VeskamemStack? host = null) : CardAbility(source, host), IActivatedAbility
{
    public virtual string? Condition => null;

    /// <summary>Only tests, and never asks.</summary>
    public virtual bool CanPay(GameState state) => CanHelp(state) || IsCounted;

    public virtual void PayCost(GameState state) { }

    public abstract void Resolve(GameState state);

    /// <summary>False when everybody can see that nothing would come of it. What nobody can see yet, in a deck or on a die, may always help.</summary>
    protected virtual bool CanHelp(GameState state) => true;

    /// <summary>Some cards ask only what was used in a turn, so that next to them even a skill or support without effect does something.</summary>
    bool IsCounted => Controller.Hand.Cards.Concat(Controller.Stage.All().SelectMany(member => member.Attached.Prepend(member.TopCard)))
        .Any(card => card != Source && card.Definition.Skills.Select(skill => skill.Text).Concat(card.Definition.Arts.Select(art => art.Text))
            .Append(card.Definition.AbilityText).OfType<string>().Any(CountsThis));

    bool CountsThis(string text) =>
        Use().IsMatch(text)
        && text.Contains("Oshi Skill", StringComparison.Ordinal) == (Source.Definition.CardType == CardType.OshiVeskamem)
        && (Source.Definition.IsLimited || !text.Contains("LIMITED", StringComparison.Ordinal))
        && (Source.Definition.SupportSubtype == SupportSubtype.Event || !text.Contains("event", StringComparison.Ordinal));

    /// <summary>No support that is asked for by its name is ever without effect.</summary>
    [GeneratedRegex(@"you (have )?used?\b(?! a Baton Pass| 〈)")]
    private static partial Regex Use();
}
