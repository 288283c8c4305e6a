/*
 * Puts Japanese words on printed cards. The constructor has CardTexts write the texts of all given
 * cards as JSON in memory and indexes the entries by card number. Of then looks a card up and
 * returns a changed copy, keeping the card's own words wherever the entry has none.
 */
using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tools.JoinCards;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>The cards with the Japanese words that the game shows for them.</summary>
sealed class JapaneseEdition
{
    readonly Dictionary<string, JsonElement> texts;

    public JapaneseEdition(string content, IEnumerable<PrintedCard> cards)
    {
        using var written = new MemoryStream();
        // The writer has to be disposed before the bytes are read, as it flushes its buffer to the
        // stream only then.
        using (var json = new Utf8JsonWriter(written))
            new CardTexts(cards.Select(card => JsonElement.Parse(card.Row)), content).Write(json, CardTranslator.Japanese);
        texts = JsonElement.Parse(written.ToArray()).GetProperty("cards").EnumerateArray().ToDictionary(entry => entry.GetProperty("number").GetString()!);
    }

    /// <summary>
    /// The card's number must be among the texts from the constructor, or the lookup throws. Skills
    /// and arts are matched with their lines by position, so both lists must have the same order
    /// and length.
    /// </summary>
    public PrintedCard Of(PrintedCard card)
    {
        var entry = texts[card.Definition.CardNumber!];
        return card with
        {
            Japanese = true,
            Title = Text(entry, "name") ?? card.Title,
            Ability = Text(entry, "ability_text") ?? card.Ability,
            Skills = [.. card.Skills.Zip(Lines(entry, "skills", card.Skills.Length), (skill, line) => new CardSkillText
            {
                Kind = skill.Kind,
                Name = Text(line, "name") ?? skill.Name,
                Cost = skill.Cost,
                Limit = skill.Limit switch { "1 per turn" => "ターン1回", "1 per game" => "対戦中1回", var other => other },
                Text = Text(line, "text") ?? skill.Text,
            })],
            // A title may still carry the damage that stands beside it anyway.
            Arts = [.. card.Arts.Zip(Lines(entry, "arts", card.Arts.Length), (art, line) =>
                art with { Name = (Text(line, "name") ?? art.Name).Split('　')[0], Text = Text(line, "text") ?? art.Text })],
        };
    }

    /// <summary>
    /// Without such a list it supplies count empty elements. Zip stops at the shorter side, so an
    /// empty sequence would drop the card's skills or arts.
    /// </summary>
    static IEnumerable<JsonElement> Lines(JsonElement entry, string kind, int count) =>
        entry.TryGetProperty(kind, out var lines) ? lines.EnumerateArray() : Enumerable.Repeat(default(JsonElement), count);

    /// <summary>The face of the cards has no wide forms of these signs.</summary>
    static string? Text(JsonElement from, string key) =>
        from.ValueKind == JsonValueKind.Object && from.TryGetProperty(key, out var text) ? text.GetString()?.Replace('～', '〜').Replace('［', '[').Replace('］', ']').Replace("＆", " & ") : null;
}
