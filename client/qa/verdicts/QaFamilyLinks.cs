using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Qa;

/// <summary>Effects on different cards that do the same: whoever has seen one work has seen them all.</summary>
public static class QaFamilyLinks
{
    public const string ResourceName = "qa_families";

    /// <summary>For each effect its whole family.</summary>
    public static Dictionary<string, string[]> Map { get; } = Load();

    /// <summary>Each line is a family, its keys parted by tabs.</summary>
    public static void Parse(string? text, Dictionary<string, string[]> into)
    {
        foreach (var line in Lines(text))
            if (line.Split('\t') is { Length: > 1 } family)
                foreach (var key in family) into[key] = family;
    }

    public static IEnumerable<string> SiblingsOf(string? key) =>
        !string.IsNullOrEmpty(key) && Map.TryGetValue(key, out var family) ? family.Where(other => other != key) : [];

    public static QaEffect? EffectOf(string key) =>
        key.IndexOf('|') is > 0 and var end && CardCatalog.ByNumber(key[..end]) is { } card ? QaEffects.AllOf(card).Find(effect => effect.Key == key) : null;

    /// <summary>Says the same of all in the family whom nobody has judged yet, and returns how many they are.</summary>
    public static int ApproveSiblings(QaEffect? approved)
    {
        var count = 0;
        foreach (var key in SiblingsOf(approved?.Key))
        {
            if (QaFeedback.Find(key) is not null || QaVerified.Known(key) is not null || EffectOf(key) is not { } sibling) continue;
            var origin = "familia: " + approved!.CardNumber;
            if (!QaOutbox.Add(sibling, QaVerdict.Ok, origin)) continue;
            QaFeedback.Record(sibling, QaVerdict.Ok, null, origin);
            count++;
        }
        if (count > 0) Log.Info($"[QA] {approved!.Key}: {count} hermana(s) marcada(s) como correctas.");
        return count;
    }

    /// <summary>The lines of a shipped list that say something.</summary>
    internal static IEnumerable<string> Lines(string? text) =>
        (text ?? "").Split('\n').Select(static line => line.Trim('\r', ' ')).Where(static line => line.Length > 0 && line[0] != '#');

    static Dictionary<string, string[]> Load()
    {
        var map = new Dictionary<string, string[]>();
        Parse(BuiltInAssets.Text(ResourceName), map);
        return map;
    }
}
