/*
 * Hands each call unchanged to the engine's CardNames and keeps nothing itself; ClearCache
 * therefore empties the engine's own cache, which other users of CardNames share.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Data;

/// <summary>The names that a card goes by.</summary>
public static class CardAliases
{
    public static IReadOnlyList<string> NamesOf(CardDefinition? card) => CardNames.NamesOf(card);

    public static string TranslateToEnglish(string? name) => CardNames.TranslateToEnglish(name);

    public static string CleanJapaneseMentions(string? text) => CardNames.CleanJapaneseMentions(text);

    public static bool ShareName(CardDefinition? a, CardDefinition? b) => CardNames.ShareName(a, b);

    public static void ClearCache() => CardNames.ClearCache();
}
