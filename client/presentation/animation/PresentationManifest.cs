using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>How each kind of event looks: how long it takes, how strongly things move, and how it sounds.</summary>
public static partial class PresentationManifest
{
    const string Resource = "CardPresentation/effects_manifest";

    static readonly HashSet<string> Warned = new(StringComparer.Ordinal);
    static readonly Dictionary<string, Sound?> Sounds = new(StringComparer.Ordinal);
    static Catalog? shipped;

    /// <summary>The style of an event that an ability of this card causes; the base style where none is made for it.</summary>
    public static Style Resolve(string action, string renderer, int cardId, string? ability) =>
        Resolve(shipped ??= Load(), action, renderer, cardId, ability);

    public static Style Resolve(Catalog catalog, string action, string renderer, int cardId, string? ability)
    {
        var links = (catalog.Links ?? []).Where(link => link!.CardId == cardId && link.Action == action).ToList();
        // What is said of one ability counts more than what is said of its card; of the latter, the last word counts.
        var linked = links.Find(link => !string.IsNullOrEmpty(link!.Ability) && link.Ability == ability)
            ?? links.FindLast(link => string.IsNullOrEmpty(link!.Ability));
        var profiles = catalog.Profiles ?? [];
        var profile = Array.Find(profiles, profile => linked is not null && profile!.Id == linked.Profile)
            ?? Array.Find(profiles, profile => profile!.Action == action);
        if (profile?.Renderer == renderer) return profile;
        if (profile is not null) Warn("Renderer incompatible with action; using base effect", profile.Id!);
        return new() { Id = "base", Action = action, Renderer = renderer };
    }

    /// <summary>The sound that begins with the event, if it has one.</summary>
    public static Sound? Sound(Style style)
    {
        if (string.IsNullOrEmpty(style.Sound)) return null;
        if (!Sounds.TryGetValue(style.Sound, out var sound)) Sounds[style.Sound] = sound = BuiltInAssets.Sound(style.Sound);
        if (sound is null) Warn("Sound asset unavailable; visual effect continues", style.Sound);
        return sound;
    }

    static Catalog Load()
    {
        if (BuiltInAssets.Text(Resource) is { } text && TryParse(text, out var catalog)) return catalog;
        Warn("Invalid/missing catalog; using base effects", "manifest");
        return new() { Version = 1, Profiles = [] };
    }

    static void Warn(string reason, string key)
    {
        if (Warned.Add(key)) Log.Warning($"[Presentation] {reason}: {key}");
    }
}
