using VeskaTCG.Data;

namespace VeskaTCG.Qa;

/// <summary>The effects that were judged before this version was made.</summary>
public static class QaVerified
{
    public const string ResourceName = "qa_verified";

    static readonly HashSet<string> keys = [];
    static readonly Dictionary<string, QaVerdict> others = [];

    static QaVerified() => Parse(BuiltInAssets.Text(ResourceName), keys, others);

    public static int Count => keys.Count;

    /// <summary>A verdict other than that it works.</summary>
    public static QaVerdict? Known(string? key) => !string.IsNullOrEmpty(key) && others.TryGetValue(key, out var verdict) ? verdict : null;

    public static bool Contains(string? key) => !string.IsNullOrEmpty(key) && keys.Contains(key);

    /// <summary>Each line is the key of an effect that works, with its whole family, or a letter, a tab and a key.</summary>
    internal static void Parse(string? text, HashSet<string> verified, Dictionary<string, QaVerdict> judged)
    {
        foreach (var line in QaFamilyLinks.Lines(text))
        {
            QaVerdict? verdict = line is [var letter, '\t', _, ..]
                ? letter switch
                {
                    'x' => QaVerdict.Problem,
                    'p' => QaVerdict.Pending,
                    'd' => QaVerdict.Doubtful,
                    _ => null,
                }
                : null;
            if (verdict is { } known) judged[line[2..]] = known;
            else if (verified.Add(line)) verified.UnionWith(QaFamilyLinks.SiblingsOf(line));
        }
        verified.ExceptWith(judged.Keys);
    }
}
