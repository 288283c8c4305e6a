/*
 * Chooses and loads the marker picture for an oshi. A card's name and id, or a talent alone, go
 * with the current language through ResourceFor, which searches the catalogue for a path; Load
 * turns that path into a sprite. Whatever can't be resolved falls back to the generic picture.
 * Catalogue and sprites are static and kept once read.
 */
using System.Text.Json;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>The picture that lies on an oshi while her SP skill can still be used.</summary>
public static class SpOshiMarkers
{
    public const string Root = "UI/SpOshiMarkers/";
    public const string GenericResource = "UI/sp_oshi_used";

    /// <summary>A marker's width, as a multiple of its height.</summary>
    public const float Aspect = 2.7916667f;

    static readonly Dictionary<string, Sprite?> sprites = new(StringComparer.Ordinal);
    static IReadOnlyList<Entry?>? entries;

    public static bool Available(bool hasSp, bool used, bool faceUp) => hasSp && !used && faceUp;

    public static Sprite? ForCard(CardDefinition? card) => card is null ? Load(GenericResource) : For(card.Name, card.Id);

    public static Sprite? ForTalent(string? talent) => For(talent, 0);

    public static string ResourceFor(string? talent, IReadOnlyList<Entry?>? catalogue) => ResourceFor(talent, 0, false, catalogue);

    /// <summary>The one entry that fits best; where two fit equally well and disagree, the picture for everyone.</summary>
    public static string ResourceFor(string? talent, int cardId, bool japanese, IReadOnlyList<Entry?>? catalogue)
    {
        // With no catalogue or no name there is nothing to match.
        if (catalogue is not { Count: > 0 } || string.IsNullOrWhiteSpace(talent)) return GenericResource;
        string? best = null;
        var bestIsSpecific = false;
        foreach (var entry in catalogue)
        {
            if (entry is null || !string.Equals(entry.Talent?.Trim(), talent.Trim(), StringComparison.OrdinalIgnoreCase)) continue;
            var specific = entry.CardIds is { Length: > 0 };
            // An entry that lists card ids counts only for those cards, and outranks one without
            // ids. Once a specific entry is held, general ones are passed over.
            if (specific ? !entry.CardIds!.Contains(cardId) : bestIsSpecific) continue;
            var path = (japanese ? entry.ResourceJa : entry.ResourceEn) ?? entry.Resource;
            // A matching entry without a source, or with a path that leaves Root, ends the search
            // at once, even if an earlier entry was good.
            if (string.IsNullOrEmpty(entry.Source) || string.IsNullOrEmpty(path) || !path.StartsWith(Root, StringComparison.Ordinal) || path.Contains("..") || path.Contains(':'))
                return GenericResource;
            if (best is not null && specific == bestIsSpecific && best != path) return GenericResource;
            (best, bestIsSpecific) = (path, specific);
        }
        return best ?? GenericResource;
    }

    /// <summary>
    /// The language is asked for on each call, so a change takes effect without reading the
    /// catalogue again.
    /// </summary>
    static Sprite? For(string? talent, int cardId) => Load(ResourceFor(talent, cardId, Loc.Current == Lang.Ja, entries ??= ReadCatalogue()));

    static Sprite? Load(string path)
    {
        if (sprites.TryGetValue(path, out var known)) return known;
        // A missing picture is remembered under its own path too, as the generic sprite or null.
        // The test for the generic path ends the recursion.
        return sprites[path] = BuiltInAssets.Sprite(path) ?? (path == GenericResource ? null : Load(GenericResource));
    }

    static Entry?[] ReadCatalogue()
    {
        try
        {
            // A missing or unreadable catalogue becomes an empty list, which entries then keeps,
            // so the read isn't tried again.
            return BuiltInAssets.List(Root + "catalog") is { } text ? JsonSerializer.Deserialize<Catalogue>(text)?.Entries ?? [] : [];
        }
        catch (JsonException mistake)
        {
            Log.Warning($"The catalogue of SP markers can't be read: {mistake.Message}");
            return [];
        }
    }

    public sealed record Entry(string? Talent, string? Resource, string? ResourceEn, string? ResourceJa, string? Source, int[]? CardIds);

    sealed record Catalogue(Entry?[]? Entries);
}
