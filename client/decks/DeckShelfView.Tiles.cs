using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

// The tiles. They are made anew only when something on them has changed; else they keep their pictures.
public sealed partial class DeckShelfView
{
    const float GapX = 56;
    const float GapY = 40;
    const float NameHeight = 40;
    const float ActionHeight = 46;
    const float CardAspect = 63 / 88f;

    static readonly Color Shade = new(0.01f, 0.01f, 0.04f, 0.92f);
    static readonly Color Ground = new(0.1f, 0.13f, 0.3f, 0.92f);
    static readonly Color Verdict = new(0.62f, 0.95f, 0.62f);
    static readonly Color Alarm = new(0.62f, 0.1f, 0.16f, 0.96f);

    readonly List<Node> tiles = [];
    List<Entry> drawnEntries = [];
    string drawnStamp = "";
    Vector2 drawnSize;

    /// <summary>The room on each side of a card, of which its words may take some.</summary>
    float beside;

    /// <summary>Makes the next drawing start anew.</summary>
    public void Invalidate() => drawnStamp = "";

    protected override void OnResized()
    {
        if (tiles.Count > 0) Draw();
    }

    void Draw()
    {
        if (Area is null) return;
        var shown = entries.Skip(Page * PerPage).Take(PerPage).ToList();
        var stamp = Stamp(shown);
        if (stamp == drawnStamp && Area.Rect.Size == drawnSize && tiles.Count > 0)
        {
            foreach (var (drawn, now) in drawnEntries.Zip(shown))
                (drawn.Chosen, drawn.Deleted, drawn.Actions, drawn.Deck) = (now.Chosen, now.Deleted, now.Actions, now.Deck);
            return;
        }

        foreach (var tile in tiles) tile.Destroy();
        tiles.Clear();
        if (EmptyText is not null) EmptyText.Node.Active = entries.Count == 0;
        var cell = (Area.Rect.Size - new Vector2(GapX * (Columns - 1), GapY * (Rows - 1))) / new Vector2(Columns, Rows);
        var room = cell.Y - NameHeight - (entries.Any(entry => entry.Actions is { Length: > 0 }) ? ActionHeight : 0);
        var width = MathF.Min(cell.X, room * CardAspect);
        var card = new Vector2(width, width / CardAspect);
        beside = (cell.X - width) / 2;
        var slot = 0;
        if (newDeck is not null) AddNewDeck(Place());
        foreach (var entry in shown) AddDeck(entry, Place());

        if (PageLabel is not null) (PageLabel.Node.Active, PageLabel.Text) = (PageCount > 1, $"{Page + 1} / {PageCount}");
        if (Previous is not null) Previous.Node.Active = Page > 0;
        if (Next is not null) Next.Node.Active = Page < PageCount - 1;
        (drawnStamp, drawnSize, drawnEntries) = (stamp, Area.Rect.Size, shown);

        Rect Place()
        {
            var (column, row) = (slot % Columns, slot++ / Columns);
            return new(new((cell.X - width) / 2 + (cell.X + GapX) * column, -(cell.Y + GapY) * row), card);
        }
    }

    /// <summary>All that can be seen of the page, each text with its length so that no two pages read alike.</summary>
    string Stamp(List<Entry> shown)
    {
        var parts = new List<object?> { Page, entries.Count, newDeck is not null, Loc.Current, entries.Any(entry => entry.Actions is { Length: > 0 }) };
        foreach (var entry in shown)
        {
            parts.AddRange([entry.Name, entry.Oshi?.Id, entry.Note, entry.Deleted is not null, entry.Deck?.OshiCardNumber]);
            parts.AddRange(entry.Actions?.Select(action => action.Label) ?? []);
            parts.AddRange(entry.Deck?.Cards ?? []);
        }
        return string.Concat(parts.Select(part => $"{part}" is var text ? $"{text.Length}:{text}" : ""));
    }

    void AddNewDeck(Rect place)
    {
        var (tile, picture) = AddTile("New", place, () => newDeck?.Invoke());
        CardArtBinding.Path(picture, CardArtLibrary.CardBackFile, thumbnail: true, priority: 1);
        AddLabel("Plus", tile, new(Vector2.Zero, place.Size), MathF.Round(place.Height * 0.34f), new(1, 1, 1, 0.92f)).Text = "+";
        AddName(tile, place.Size, Loc.T("screen.new_deck"), Gold);
    }

    void AddDeck(Entry entry, Rect place)
    {
        var (tile, picture) = AddTile(entry.Name, place, () => entry.Chosen?.Invoke());
        // What can only be looked at doesn't light up.
        if (tile.Get<Button>() is { } button) button.Interactable = button.ShowsState = entry.Chosen is not null;
        var missing = AddLabel("Missing", tile, new(Vector2.Zero, place.Size), 22, new(1, 1, 1, 0.6f));
        missing.Text = entry.Oshi?.CardNumber ?? "?";
        picture.Node.Add<CardSurface25D>(surface => surface.Setup(picture, null));
        CardArtBinding.WithFoil(picture, entry.Oshi, thumbnail: false, priority: 1, art => missing.Node.Active = art is null);
        AddName(tile, place.Size, entry.Name, Style.Paper);
        AddBand(tile, place.Size, entry);
        if (entry.Deleted is not null) AddDelete(tile, entry);
        if (entry.Actions is { Length: > 0 } actions) AddActions(tile, place.Size, entry, actions);
    }

    (Node Tile, Picture Picture) AddTile(string name, Rect place, Action click)
    {
        var glow = AddAt("Glow", Area!, new(place.Min + new Vector2(-40, 40), place.Size + new Vector2(80)));
        var light = glow.Add<Picture>(light => (light.Sprite, light.Type, light.Color, light.PointerTarget) = (MenuSkin.Glow, PictureType.Sliced, new(1, 0.9f, 0.66f, 0), false));
        var tile = AddAt("Tile_" + name, Area!, place);
        // A deck can be chosen while its picture is on the way, or missing.
        tile.Add<Picture>(ground => (ground.Sprite, ground.Type, ground.Color) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Ground));
        var picture = new Node("Art", tile).Stretch().Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false));
        tile.Add<Button>(button => (button.Target, button.Click) = (picture, click));
        tile.Add<MenuButtonFx>().Bind(light, tile);
        tiles.AddRange([glow, tile]);
        return (tile, picture);
    }

    /// <summary>It runs along the card's foot: above stand the oshi's life and her skills.</summary>
    static void AddBand(Node tile, Vector2 card, Entry entry)
    {
        var verdict = string.IsNullOrEmpty(entry.Note) && entry.Deck is { } deck
            ? CardStatusMarks.DeckLine?.Invoke(string.IsNullOrEmpty(deck.OshiCardNumber) ? deck.Cards : [.. deck.Cards, deck.OshiCardNumber])
            : null;
        var text = string.IsNullOrEmpty(entry.Note) ? verdict : entry.Note;
        if (string.IsNullOrEmpty(text)) return;
        var band = AddAt("Confirmed", tile, new(6, 32 - card.Y, card.X - 12, 26));
        band.Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (new(0.02f, 0.03f, 0.08f, 0.82f), false));
        var label = AddLabel("Text", band, new(4, 0, band.Width - 8, 26), 15, verdict is null ? Color.White : Verdict).Fit(10);
        label.Text = text;
    }

    void AddDelete(Node tile, Entry entry)
    {
        // Beside the card, whose corner tells how much life the oshi has.
        var badge = new Node("Delete", tile).Place(Anchor.TopRight, new(MathF.Min(46, beside), 0), new(40, 40));
        var frame = badge.Add<Picture>(picture => picture.Color = new(0.16f, 0.05f, 0.09f, 0.88f));
        MenuSkin.Frame(frame, 40);
        var sign = new Node("X", badge).Stretch().Write(26, color: new(1, 0.76f, 0.76f), bold: true);
        sign.Text = "×";
        badge.Add<Button>().Click = () =>
        {
            if (armed == entry)
            {
                armed = null;
                entry.Deleted?.Invoke();
                return;
            }
            armed = entry;
            (frame.Color, sign.Text, sign.FontSize) = (Alarm, "×?", 20);
        };
    }

    void AddActions(Node tile, Vector2 card, Entry entry, (string Label, Action? Run)[] actions)
    {
        const float Height = 40, Gap = 6, MostBeside = 56;
        var left = -MathF.Min(beside, MostBeside);
        var width = (card.X - 2 * left - Gap * (actions.Length - 1)) / actions.Length;
        for (var i = 0; i < actions.Length; i++)
        {
            var index = i;
            var action = AddAt("Action_" + actions[i].Label, tile, new(left + (width + Gap) * i, -card.Y - NameHeight, width, Height));
            var button = action.AddButton(out var caption, Style.Body, i == 0 ? null : Style.Panel);
            (caption.Text, caption.Color) = (actions[i].Label, Gold);
            caption.Node.Stretch(6, 2, 6, 2);
            button.Click = () => entry.Actions?.ElementAtOrDefault(index).Run?.Invoke();
        }
    }

    void AddName(Node tile, Vector2 card, string name, Color color)
    {
        var more = MathF.Max(14, beside);
        var label = AddLabel("Name", tile, new(-more, -4 - card.Y, card.X + 2 * more, 34), 24, color).Fit(13);
        label.Text = name;
    }

    static Label AddLabel(string name, Node parent, Rect place, float size, Color color)
    {
        var node = AddAt(name, parent, place);
        node.Add<Outline>(outline => (outline.Color, outline.Offset) = (Shade, new(2, -2)));
        return node.Write(size, color: color, bold: true);
    }

    /// <summary>A node whose place is measured from its parent's upper left corner.</summary>
    static Node AddAt(string name, Node parent, Rect place) => new Node(name, parent).Place(Anchor.TopLeft, place.Min, place.Size);
}
