using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Knows which picture belongs to a card, and where it lies.</summary>
public static class CardArtLibrary
{
    public const string CardBackFile = "cardback.jpg";
    public const string CheerBackFile = "cheerback.png";

    const string JapaneseFolder = "images_ja/";

    /// <summary>A folder of pictures outside the game, for whoever draws them; none as a rule.</summary>
    public static string SourceRoot { get; set; } = "";

    static string SourceRootJa => SourceRoot == "" ? "" : Path.Combine(SourceRoot, "images_ja");

    public static Sprite? CardBack => GetByRelativePath(CardBackFile);
    public static Sprite? CheerBack => GetByRelativePath(CheerBackFile) ?? CardBack;
    public static int CachedCount => ArtCache.Count(thumbnail: false);

    /// <summary>The file of a relative path, or of a picture of that name in the folder of card images.</summary>
    public static string? Resolve(string relativePath)
    {
        var path = relativePath.Replace('/', Path.DirectorySeparatorChar);
        var name = Path.GetFileName(path);
        return Candidates().FirstOrDefault(StreamingFiles.Exists);

        IEnumerable<string> Candidates()
        {
            yield return InContent(path);
            yield return InContent(Path.Combine("CardImages", name));
            yield return InContent(Path.Combine("CardImages", Path.ChangeExtension(name, ".jpg")));
            yield return InContent(Path.ChangeExtension(path, ".jpg"));
            if (SourceRoot == "") yield break;
            yield return Path.Combine(SourceRoot, path);
            if (path.StartsWith("images_ja", StringComparison.Ordinal)) yield return Path.Combine(SourceRootJa, name);
        }

        static string InContent(string name) => Path.Combine(App.Folders.Content, name);
    }

    public static string? PathFor(CardDefinition? card)
    {
        if (string.IsNullOrEmpty(card?.ImagePath)) return null;
        return (CardTextJa.Active ? JapanesePath(card) : null) ?? card.ImagePath;
    }

    public static string? JapanesePath(CardDefinition? card)
    {
        if (card is null) return null;
        var name = Path.GetFileName(card.ImagePath) ?? "";
        if (name.StartsWith("EN_", StringComparison.Ordinal)) name = name[3..];
        return Existing(name) ?? (CardCatalog.ByNumber(card.CardNumber)?.Id == card.Id ? Existing(CardTextJa.ImageFile(card)) : null);

        static string? Existing(string? file) => !string.IsNullOrEmpty(file) && Resolve(JapaneseFolder + file) is not null ? JapaneseFolder + file : null;
    }

    public static Sprite? Get(CardDefinition? card) => GetByRelativePath(PathFor(card));

    public static Sprite? GetByRelativePath(string? path) => ArtCache.Get(path, small: false);

    /// <summary>A picture on which cards can be seen: in Japanese, they are printed in Japanese there too.</summary>
    public static Sprite? GetWithCards(string? path) =>
        GetByRelativePath(CardTextJa.Active && !string.IsNullOrEmpty(path) && Resolve(JapaneseFolder + path) is not null ? JapaneseFolder + path : path);

    /// <summary>The path that a picture on the screen was loaded from.</summary>
    public static string? ArtworkPath(Sprite? sprite) => ArtCache.ArtworkPath(sprite);

    public static void ClearCache() => ArtCache.Clear(small: false);
}
