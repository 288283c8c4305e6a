using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.Decks;

/// <summary>The player's decks.</summary>
public static partial class DeckStorage
{
    static readonly SavedFile<Wrapper> File = new(() => Path, nameof(DeckStorage), "files.decks");
    static Wrapper? store;

    /// <summary>The player has saved a deck, and the disk has refused it.</summary>
    static bool isRefused;

    public static string Path => System.IO.Path.Combine(App.Folders.Data, "decks.json");

    /// <summary>Where the decks are as they were before the last change.</summary>
    public static string BackupPath => new KeptFile(Path).BackupPath;

    public static IReadOnlyList<SavedDeck> All => Store.Decks;

    static Wrapper Store => store ?? Load();

    public static SavedDeck? ById(string? id) => Store.Decks.Find(deck => deck.Id == id);

    public static void EnsureLoaded() => _ = Store;

    public static void Reload() => Load();

    /// <summary>Keeps the deck itself, not a copy, in the place of the one with the same id. False when the disk refuses it; the end of the program tries again.</summary>
    public static bool Save(SavedDeck? deck)
    {
        if (deck is null) return false;
        var decks = Store.Decks;
        if (string.IsNullOrEmpty(deck.Id)) deck.Id = SavedDeck.NewId();
        var place = decks.FindIndex(other => other.Id == deck.Id);
        if (place < 0) decks.Add(deck);
        else decks[place] = deck;
        isRefused = !Flush();
        return !isRefused;
    }

    /// <summary>What to tell the player when the disk has refused a deck of this name.</summary>
    public static string Refusal(string? name) => File.IsUnreadable ? Loc.T("files.unreadable", Loc.T("files.decks")) : Loc.T("builder.not_written", name);

    /// <summary>False when the file can't be written. The deck stays then, as it would be back with the next start.</summary>
    public static bool Delete(string? id)
    {
        var before = Store.Decks.ToList();
        Store.Decks.RemoveAll(deck => deck.Id == id);
        if (Flush()) return true;
        Store.Decks = before;
        return false;
    }

    /// <summary>Whether a deck that the player has saved would be gone with the program, if it ended now.</summary>
    public static bool WouldLose() => isRefused && File.StillRefuses();

    /// <summary>Whether there is room for the deck: the web edition keeps only a few of the player's own.</summary>
    public static bool CanAdd(SavedDeck? deck)
    {
        if (!WebDemo.Active || deck is null) return true;
        if (!string.IsNullOrEmpty(deck.Id) && ById(deck.Id) is not null) return true;
        return All.Count(static other => !other.IsBuiltIn) < WebDemo.MaxSavedDecks;
    }

    static Wrapper Load()
    {
        store = File.Read() ?? new();
        store.Decks = store.Decks?.FindAll(static deck => deck is not null) ?? [];
        store.Decks.ForEach(FillGaps);
        if (FixCopyLimits(store.Decks) > 0) Flush();
        return store;
    }

    static bool Flush() => File.Write(Store);

    sealed class Wrapper
    {
        public List<SavedDeck> Decks { get; set; } = [];

        /// <summary>The last batch of built-in decks that was added.</summary>
        public int RecipesSeeded { get; set; }
    }
}
