/*
 * Lists sleeve pictures from a tab-separated text, read at the first use of All and kept from then
 * on, even when the reading failed and left it empty.
 */
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Pictures of sleeves that exist outside the game.</summary>
public static class SleevePreviews
{
    static List<Entry>? all;

    public static IReadOnlyList<Entry> All => all ?? Read();

    static List<Entry> Read()
    {
        all = [];
        try
        {
            // Parse is lazy and runs inside AddRange, so its exceptions also end in the catch
            // below.
            if (CardArtLibrary.Resolve("ui/cosmetics/sleeve-previews.txt") is { } index) all.AddRange(Parse(StreamingFiles.ReadAllLines(index)));
        }
        catch (Exception error)
        {
            Log.Warning("[SleevePreviews] " + error.Message);
        }
        return all;
    }

    /// <summary>Only pictures below "Accessories/" are taken, whatever the list says.</summary>
    internal static IEnumerable<Entry> Parse(IEnumerable<string> lines)
    {
        var seen = new HashSet<string>();
        foreach (var line in lines)
        {
            if (string.IsNullOrWhiteSpace(line) || line.StartsWith('#') || line.Split('\t') is not [var id, var name, var image]) continue;
            // The id is taken before the name is checked: a line with a blank name still shuts out
            // later lines with that id.
            if (!seen.Add(id) || string.IsNullOrWhiteSpace(name)) continue;
            // Turned first, so that "Accessories\a.png" passes the prefix test below.
            var path = image.Replace('\\', '/');
            if (path.StartsWith("Accessories/", StringComparison.Ordinal) && !path.Contains("..") && !path.Contains(':')) yield return new(id, name, path);
        }
    }

    public sealed record Entry(string Id, string Name, string ImagePath);
}
