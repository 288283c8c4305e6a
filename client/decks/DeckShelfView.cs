using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>Decks as cards on a shelf, eight on a page.</summary>
public sealed partial class DeckShelfView : Component
{
    const int Columns = 4;
    const int Rows = 2;
    const int Slots = Columns * Rows;

    /// <summary>The one colour of the shelves' words and of what can be added to them.</summary>
    public static readonly Color Gold = new(0.93f, 0.8f, 0.45f);

    List<Entry> entries = [];
    Action? newDeck;
    Entry? armed;

    // What the scene supplies; built here unless it does.
    public Node? Area { get; set; }
    public Button? Previous { get; set; }
    public Button? Next { get; set; }
    public Label? PageLabel { get; set; }
    public Label? EmptyText { get; set; }

    /// <summary>Counted from 0.</summary>
    public int Page { get; private set; }

    public int PerPage => newDeck is null ? Slots : Slots - 1;

    public int PageCount => entries.Count > PerPage ? (entries.Count + PerPage - 1) / PerPage : 1;

    /// <summary>Fills the shelf. With an action for a new deck, its first place on each page is for that.</summary>
    public void Show(IEnumerable<Entry>? decks, Action? onNewDeck, bool keepPage)
    {
        if (armed is not null) Invalidate();
        (entries, newDeck, armed) = ([.. decks ?? []], onNewDeck, null);
        Page = keepPage ? Math.Clamp(Page, 0, PageCount - 1) : 0;
        Draw();
    }

    /// <summary>Turns to the page with this deck, if it is on the shelf.</summary>
    public void TurnTo(string? deckId)
    {
        var place = deckId is null ? -1 : entries.FindIndex(entry => entry.Deck?.Id == deckId);
        if (place >= 0) Turn(place / PerPage - Page);
    }

    public void NextPage() => Turn(1);

    public void PrevPage() => Turn(-1);

    protected override void OnCreated()
    {
        if (Area is null) Build();
        CardStatusMarks.Changed += Invalidate;
    }

    protected override void OnDestroyed() => CardStatusMarks.Changed -= Invalidate;

    void Turn(int pages)
    {
        var page = Math.Clamp(Page + pages, 0, PageCount - 1);
        if (page == Page) return;
        (Page, armed) = (page, null);
        Draw();
    }

    void Build()
    {
        Area = new Node("Area", Node).Stretch(left: 96, bottom: 64, right: 96);
        Previous = Arrow("PrevPage", "◀", Anchor.Left, PrevPage);
        Next = Arrow("NextPage", "▶", Anchor.Right, NextPage);
        PageLabel = new Node("PageLabel", Node).Place(Anchor.Bottom, Vector2.Zero, new(200, 40)).Write(Style.Lead, bold: true);
        EmptyText = new Node("Empty", Node).Stretch().Write(Style.Lead, color: Style.Muted);
        EmptyText.Node.Add<LocText>().SetKey("shelf.empty");
    }

    Button Arrow(string name, string sign, Vector2 side, Action turn)
    {
        var button = new Node(name, Node).Place(side, Vector2.Zero, new(72)).AddButton(out var caption, Style.Title);
        (caption.Text, button.Click) = (sign, turn);
        return button;
    }

    /// <summary>One deck on the shelf.</summary>
    public sealed class Entry
    {
        public string Name { get; set; } = "";

        /// <summary>The card whose picture stands for the deck.</summary>
        public CardDefinition? Oshi { get; set; }
        public Action? Chosen { get; set; }

        /// <summary>What deleting does, after a second click to be sure; none leaves the deck without that button.</summary>
        public Action? Deleted { get; set; }
        public (string Label, Action? Run)[]? Actions { get; set; }
        public SavedDeck? Deck { get; set; }

        /// <summary>A line across the picture.</summary>
        public string? Note { get; set; }
    }
}
