using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;

namespace VeskaTCG.Menu;

/// <summary>Dresses a deck: its playmat, its sleeves, and those of its cheers. A choice goes into the deck at once.</summary>
public sealed partial class CosmeticsPanel : Component
{
    static CosmeticsPanel? instance;

    // Where the player was in each list, for as long as the program runs.
    readonly Dictionary<string, float> positions = [];
    readonly Dictionary<string, string> queries = [];
    readonly Stack<Action> tilePictures = [];
    bool sleeves;
    bool cheerSleeves;
    SavedDeck? deck;
    Action? changed;

    string PositionKey => $"{deck?.Id}:{(cheerSleeves ? "cheer-sleeves" : sleeves ? "sleeves" : "playmats")}";

    /// <summary>Opens the panel for a deck; the action is told of every choice.</summary>
    public static void Open(SavedDeck? deck, Action? changed = null)
    {
        if (deck is null) return;
        if (!instance.IsAlive())
        {
            instance = new Node(nameof(CosmeticsPanel)).Add<CosmeticsPanel>();
            instance.Build();
        }
        instance.RememberPosition();
        (instance.deck, instance.changed, instance.sleeves, instance.cheerSleeves) = (deck, changed, false, false);
        instance.Node.Active = true;
        instance.Enter();
    }

    public void Close()
    {
        RememberPosition();
        Node.Active = false;
    }

    public void ShowTab(bool showSleeves, bool showCheer)
    {
        if (showSleeves == sleeves && showCheer == cheerSleeves) return;
        RememberPosition();
        (sleeves, cheerSleeves) = (showSleeves, showCheer);
        Enter();
    }

    /// <summary>Shows the list as the player left it.</summary>
    void Enter()
    {
        search.SetQuietly(queries.GetValueOrDefault(PositionKey, ""));
        Fill();
        listScroll.VerticalPosition = positions.GetValueOrDefault(PositionKey, 1);
    }

    void RememberPosition()
    {
        if (deck is null) return;
        positions[PositionKey] = listScroll.VerticalPosition;
        queries[PositionKey] = search.Text;
    }

    void Fill()
    {
        if (deck is null) return;
        var position = listScroll.VerticalPosition;
        ShowHeading();
        grid.DestroyChildren();
        if (!sleeves) FillPlaymats(deck);
        else if (cheerSleeves) FillCheerSleeves(deck);
        else FillSleeves(Sleeves.Normalize(deck.Sleeve), standardId: "", CardArtLibrary.CardBackFile);
        // From the last to the first: what was asked for last arrives first, and the first tiles are the ones in view.
        while (tilePictures.TryPop(out var load)) load();
        Layout.Update();
        listScroll.VerticalPosition = position;
    }

    void FillPlaymats(SavedDeck deck)
    {
        var own = Playmats.ForOshi(CardCatalog.ByNumber(deck.OshiCardNumber));
        AddPlaymat(own is null ? Loc.T("cosmetics.auto_none") : Loc.T("cosmetics.auto", own.Title), own, string.IsNullOrEmpty(deck.Playmat), null);
        foreach (var playmat in Playmats.All.Where(playmat => Matches(playmat.Title, playmat.Name, playmat.Id)))
            AddPlaymat(playmat.Title, playmat, deck.Playmat == playmat.Id, playmat.Id);

        void AddPlaymat(string label, Playmats.Entry? playmat, bool selected, string? id) =>
            AddGalleryTile(label, selected, playmat?.Path, playmat?.Thumb, () => Choose(() => deck.Playmat = id));
    }

    void FillCheerSleeves(SavedDeck deck)
    {
        var chosen = Sleeves.NormalizeCheer(deck.CheerSleeve);
        var main = Sleeves.Find(Sleeves.Normalize(deck.Sleeve))?.ImagePath ?? CardArtLibrary.CheerBackFile;
        AddGalleryTile(Loc.T("cosmetics.sleeve_same_main"), chosen == "", main, main, () => SelectSleeve(""));
        FillSleeves(chosen, Sleeves.StandardCheer, CardArtLibrary.CheerBackFile);
    }

    void FillSleeves(string chosen, string standardId, string standardBack)
    {
        AddGalleryTile(Loc.T("cosmetics.sleeve_default"), chosen == standardId, standardBack, standardBack, () => SelectSleeve(standardId));
        foreach (var sleeve in Sleeves.All.Where(sleeve => Matches(sleeve.Name, sleeve.Id, sleeve.Artist)))
            AddGalleryTile($"{sleeve.Name}\n{sleeve.Artist}", chosen == sleeve.Id, sleeve.ImagePath, sleeve.ImagePath, () => SelectSleeve(sleeve.Id));
    }

    void SelectSleeve(string id) => Choose(() =>
    {
        if (cheerSleeves) deck!.CheerSleeve = Sleeves.NormalizeCheer(id);
        else deck!.Sleeve = Sleeves.Normalize(id);
    });

    void Choose(Action choice)
    {
        choice();
        changed?.Invoke();
        Fill();
    }

    bool Matches(params string[] words)
    {
        var wanted = search.Text.Trim();
        return words.Any(word => word.Contains(wanted, StringComparison.OrdinalIgnoreCase));
    }
}
