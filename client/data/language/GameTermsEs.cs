/*
 * Runs a Spanish text through an ordered table of patterns, each of which swaps the spellings it
 * matches for one fixed term.
 */
using System.Text.RegularExpressions;

namespace VeskaTCG.Data;

/// <summary>Gives the game's terms one spelling in Spanish texts.</summary>
public static class GameTermsEs
{
    /// <summary>
    /// Without CultureInvariant a Turkish machine would not pair "I" with "i", and "LIFE" would
    /// slip past the Life row.
    /// </summary>
    const RegexOptions Options = RegexOptions.IgnoreCase | RegexOptions.CultureInvariant;

    // Each row works on what the rows above it have written.
    static readonly (Regex Pattern, string Term)[] Rows = new[]
    {
        (@"\bcheer deck\b", "Cheer Deck"),
        (@"\b(?:mazo|baraja) de (?:alegr[ií]a|porristas|[aá]nimos|cheers?)\b", "Cheer Deck"),
        (@"\bveska\s*powergr[aá]ficos\b", "veska Power"),
        (@"\b(?:poder veskagr[aá]fico|veskapower|veska power)\b", "veska Power"),
        (@"\b(?:alegr[ií]as?|porristas|cheers?)\b", "Cheer"),
        (@"\bcolaboras\b", "haces Collab"),
        (@"\bcolaborar\b", "hacer Collab"),
        (@"\b(?:colaboraci[oó]n|colaboraciones|colaborativos?|collab)\b", "Collab"),
        (@"\b(?:efecto de regalo|gift)\b", "Gift"),
        (@"\bflorece (?=(?:otra vez )?\d)", "Haz Bloom con "),
        (@"\bflorece\b", "hace Bloom"),
        (@"\bflorezca\b", "haga Bloom"),
        (@"\bfloreci[oó]\b", "hizo Bloom"),
        (@"\bflorecer\b", "hacer Bloom"),
        (@"\bflorecid[oa]\b", "hecho Bloom"),
        (@"\b(?:florecimiento|bloom)\b", "Bloom"),
        (@"\b(haya|ha|han|hubiera|hab[ií]a|hab[ií]an|haber) Bloom\b", "$1 hecho Bloom"),
        (@"\b(?:escenario|stage)\b", "Stage"),
        (@"\b(?:vidas?|life)\b", "Life"),
    }.Select(row => (new Regex(row.Item1, Options), row.Item2)).ToArray();

    public static string Normalize(string text)
    {
        if (string.IsNullOrEmpty(text)) return text;
        // Order counts: "ha bloom" first becomes "ha Bloom", and only then does the later row make
        // it "ha hecho Bloom". Likewise "florece 2" must meet the row for numbers before the plain
        // one, or it would end as "hace Bloom 2".
        foreach (var (pattern, term) in Rows) text = pattern.Replace(text, term);
        return text;
    }
}
