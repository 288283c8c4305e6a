using System.Diagnostics.CodeAnalysis;
using System.Text;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Localization;

namespace VeskaTCG.Data;

/// <summary>What a card says, in the player's language.</summary>
public static class CardText
{
    public static string Name(CardDefinition? card)
    {
        if (card is null) return "";
        if (Loc.Current == Lang.Ja && CardTextJa.Name(card) is { Length: > 0 } japanese) return japanese;
        return CardAliases.NamesOf(card).FirstOrDefault(name => !name.Any(IsJapanese)) ?? card.Name ?? "";
    }

    /// <summary>A name, skill or art that a line speaks of, as its card shows it.</summary>
    [return: NotNullIfNotNull(nameof(printed))]
    public static string? Title(string? printed) =>
        string.IsNullOrEmpty(printed) ? printed
        : Loc.Current == Lang.Ja ? CardTextJa.Title(WithoutDamage(printed))
        : FallbackEn(WithoutDamage(printed));

    /// <summary>How often an oshi skill may be used.</summary>
    public static string Limit(string printed) => printed switch
    {
        "1 per turn" => Loc.T("card.per_turn"),
        "1 per game" => Loc.T("card.per_game"),
        _ => printed,
    };

    public static void Skill(CardDefinition card, int index, ref string? name, ref string? text)
    {
        CardTextJa.Skill(card, index, ref name, ref text);
        CardTextEs.Skill(card, index, ref name, ref text);
        FinishWestern(ref name, ref text);
    }

    public static void Art(CardDefinition card, int index, int total, ref string? name, ref string? text)
    {
        CardTextJa.Art(card, index, total, ref name, ref text);
        CardTextEs.Art(card, index, total, ref name, ref text);
        FinishWestern(ref name, ref text);
    }

    /// <summary>The text of a support or a cheer, and a member's extra box.</summary>
    public static void Ability(CardDefinition card, ref string? text)
    {
        CardTextJa.Ability(card, ref text);
        CardTextEs.Ability(card, ref text);
    }

    /// <summary>Everything that a player can read on the card, for the search.</summary>
    public static string AllShown(CardDefinition? card)
    {
        if (card is null) return "";
        var shown = new StringBuilder();
        void Line(string? line) => shown.Append(line).Append('\n');
        Line(Name(card));
        var ability = card.AbilityText;
        Ability(card, ref ability);
        Line(ability);
        for (var i = 0; i < card.Skills.Count; i++)
        {
            var (name, text) = (card.Skills[i].Name, card.Skills[i].Text);
            Skill(card, i, ref name, ref text);
            Line(name);
            Line(text);
        }
        for (var i = 0; i < card.Arts.Count; i++)
        {
            var (name, text) = (card.Arts[i].Name, card.Arts[i].Text);
            Art(card, i, card.Arts.Count, ref name, ref text);
            Line(name);
            Line(text);
        }
        return shown.ToString();
    }

    /// <summary>The rules know some arts by a name that ends in the damage: "Destiny Song　100+".</summary>
    internal static string WithoutDamage(string art) => art.Split('\u3000')[0];

    static bool IsJapanese(char c) => c is >= '\u3040' and <= '\u30ff' or >= '\u4e00' and <= '\u9fff';

    static void FinishWestern(ref string? name, ref string? text)
    {
        if (Loc.Current == Lang.Ja) return;
        name = FallbackEn(name);
        text = CardAliases.CleanJapaneseMentions(text);
    }

    [return: NotNullIfNotNull(nameof(name))]
    static string? FallbackEn(string? name) => EnglishSkillNames.Of(name);
}
