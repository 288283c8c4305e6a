using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Decks;

/// <summary>A list of cards to scroll through. However long it is, only what can be seen is there.</summary>
public sealed partial class CardGridView : Component
{
    public const float TileW = 132;
    public const float TileH = 186;
    public const float Gap = 12;

    const int SpareRows = 2;

    readonly List<Tile> tiles = [];
    List<CardDefinition> items = [];
    int columns = 1;
    int firstRow = -1;
    int visibleTileCount;

    // What the screen supplies.
    public ScrollView? Scroll { get; set; }
    public Node? Viewport { get; set; }
    public Node? Content { get; set; }
    public Label? EmptyText { get; set; }

    public Action<CardDefinition>? CardClicked { get; set; }
    public Action<CardDefinition>? CardRightClicked { get; set; }

    /// <summary>The number on a card's badge; 0 shows none.</summary>
    public Func<CardDefinition, int>? CountOf { get; set; }

    /// <summary>The printing whose picture is shown in place of the card's own.</summary>
    public Func<CardDefinition, CardDefinition?>? DisplayOf { get; set; }

    public bool ShowReleaseBadges { get; set; }

    public int Count => items.Count;

    int FittingColumns => Math.Max(1, (int)((Viewport!.Width + Gap) / (TileW + Gap)));

    int TilesInView(int inColumns) => inColumns * ((int)MathF.Ceiling(Viewport!.Height / (TileH + Gap)) + SpareRows);

    public void SetItems(IReadOnlyList<CardDefinition>? cards, bool resetScroll)
    {
        items = [.. cards ?? []];
        if (EmptyText is not null)
        {
            EmptyText.Node.Active = items.Count == 0;
            (EmptyText.Text, EmptyText.Font) = (Loc.T("builder.no_matches"), Loc.CurrentFont());
        }
        Arrange();
        if (resetScroll && Scroll is not null) Scroll.VerticalPosition = 1;
        Refresh(force: true);
    }

    /// <summary>Moves the tiles to the rows that can be seen now.</summary>
    public void Refresh(bool force)
    {
        if (Viewport is null || Content is null || tiles.Count == 0) return;
        var row = Math.Max(0, (int)MathF.Floor((Content.Position.Y - Gap) / (TileH + Gap)));
        if (!force && row == firstRow) return;
        firstRow = row;
        var first = row * columns;
        for (var k = 0; k < tiles.Count; k++)
        {
            // The tiles go round: those that stay in view keep their card, and only the rows that come take a new one.
            var tile = tiles[k < visibleTileCount ? (first + k) % visibleTileCount : k];
            var shown = k < visibleTileCount && first + k < items.Count;
            tile.Node.Active = shown;
            if (!shown)
            {
                tile.Bound = null;
                continue;
            }
            var (line, column) = Math.DivRem(first + k, columns);
            tile.Node.Position = new(column * (TileW + Gap) + Gap, -line * (TileH + Gap) - Gap);
            Bind(tile, items[first + k]);
        }
        ArtCache.Prefetch(items.Skip(first + visibleTileCount).Take(SpareRows * columns).Select(Displayed), small: true);
    }

    /// <summary>Fetches every picture again, after the player has chosen another printing.</summary>
    public void RefreshArt()
    {
        foreach (var tile in tiles) tile.Bound = null;
        Refresh(force: true);
    }

    public void RefreshCounts()
    {
        foreach (var tile in tiles) ApplyCount(tile);
    }

    /// <summary>Makes tiles ahead of time, two in a frame, while the player is still elsewhere.</summary>
    public IEnumerator PreparePool()
    {
        yield return null;
        if (Viewport is null || Content is null) yield break;
        for (var wanted = TilesInView(FittingColumns); tiles.Count < wanted && items.Count == 0;)
        {
            AddTile().Node.Active = false;
            if (tiles.Count % 2 == 0) yield return null;
        }
    }

    protected override void OnCreated()
    {
        if (Content is not null)
            (Content.AnchorMin, Content.AnchorMax, Content.Pivot, Content.Position) = (Anchor.TopLeft, Anchor.TopRight, Anchor.Top, default);
        if (Scroll is not null) Scroll.Moved += () => Refresh(force: false);
    }

    protected override void OnResized()
    {
        if (items.Count == 0) return;
        Arrange();
        Refresh(force: true);
    }

    void Arrange()
    {
        if (Viewport is null || Content is null) return;
        columns = FittingColumns;
        Content.Size = new(0, (items.Count + columns - 1) / columns * (TileH + Gap) + Gap);
        visibleTileCount = Math.Min(items.Count, TilesInView(columns));
        while (tiles.Count < visibleTileCount) AddTile();
        firstRow = -1;
    }

    CardDefinition Displayed(CardDefinition card) => DisplayOf?.Invoke(card) ?? card;
}
