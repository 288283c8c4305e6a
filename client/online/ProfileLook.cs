using System.Text;
using VeskaTcg.Engine.Cards;

namespace VeskaTCG.Online;

/// <summary>How a player's profile looks.</summary>
public static class ProfileLook
{
    /// <summary>A name as pictures and playmats are filed under it: "Krosivel Tesk'avel" becomes "krosivel_teskavel".</summary>
    public static string Slug(string? name)
    {
        var slug = new StringBuilder();
        foreach (var c in CardNames.Clean(name).ToLowerInvariant())
        {
            if (char.IsLetterOrDigit(c)) slug.Append(c);
            else if (c is ' ' or '-' or '_' && slug.Length > 0 && slug[^1] != '_') slug.Append('_');
        }
        return slug.ToString().Trim('_');
    }
}
