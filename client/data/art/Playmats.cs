/*
 * Reads the mats from a tab-separated index at first use and keeps the list until Reset drops it.
 * For picks the mat of a deck, by way of Find and ForOshi. Both search All, which calls Read when
 * no list is held.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Online;

namespace VeskaTCG.Data;

/// <summary>The mats that a deck can lie on.</summary>
public static class Playmats
{
    static List<Entry>? all;

    public static IReadOnlyList<Entry> All => all ?? Read();

    public static Entry? Find(string? id) => string.IsNullOrEmpty(id) ? null : All.FirstOrDefault(entry => entry.Id == id);

    /// <summary>The mat that bears the name of the oshi.</summary>
    public static Entry? ForOshi(CardDefinition? oshi) => oshi is null ? null : Find(ProfileLook.Slug(oshi.Name));

    /// <summary>
    /// A mat id that is empty or not in the list falls through to the mat of the deck's oshi; null
    /// is left when neither is found.
    /// </summary>
    public static Entry? For(SavedDeck? deck) =>
        deck is null ? null : Find(deck.Playmat) ?? ForOshi(CardCatalog.ByNumber(deck.OshiCardNumber));

    internal static void Reset() => all = null;

    static List<Entry> Read()
    {
        // Set before reading, so a missing or unreadable index leaves a list that counts as read
        // until Reset.
        all = [];
        try
        {
            if (CardArtLibrary.Resolve("ui/playmats/playmats.txt") is not { } index) return all;
            foreach (var line in StreamingFiles.ReadAllLines(index))
                if (line.Split('\t') is [{ Length: > 0 } id, var name, ..]) all.Add(new(id.Trim(), name.Trim()));
        }
        catch (Exception error)
        {
            Log.Warning("[Playmats] No se pudo leer el indice: " + error.Message);
        }
        return all;
    }

    public sealed record Entry(string Id, string Name)
    {
        /// <summary>The talent's name in the player's language.</summary>
        public string Title => CardText.Title(Name);

        public string Path => $"ui/playmats/{Id}.jpg";
        public string Thumb => $"ui/playmats/thumbs/{Id}.jpg";
    }
}
