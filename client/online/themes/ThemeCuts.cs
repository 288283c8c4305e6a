using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Pictures cut out of the themes' files, each once. Those of themes that have gone are let go with them.</summary>
sealed class ThemeCuts
{
    readonly Dictionary<(string Theme, string Asset), Sprite> made = [];
    int revision = -1;

    /// <param name="file">Where the picture is in the theme.</param>
    /// <param name="cut">Makes of the whole file what is shown.</param>
    public Sprite? Get(string theme, string file, Func<Sprite, Sprite> cut)
    {
        if (revision != ThemePacks.Revision)
        {
            made.Clear();
            revision = ThemePacks.Revision;
        }
        if (made.TryGetValue((theme, file), out var known) && !known.Texture.IsReleased) return known;
        return ThemePacks.Load(theme, file) is { } whole ? made[(theme, file)] = cut(whole) : null;
    }
}
