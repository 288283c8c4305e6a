using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// Which picture each element of the interface wears.
public sealed partial class SelectedTalentTheme
{
    internal const string CardFrame = "ThemeCardFrame";
    const string Arrow = "ThemeArrow";

    static readonly Color PlainSurface = new(0.05f, 0.045f, 0.09f);
    static readonly Color DeckSurface = new(0.025f, 0.04f, 0.09f);
    static readonly Color PlaceholderText = new(0.72f, 0.75f, 0.83f);

    static readonly HashSet<string> Panels = ["Window", "Box", "Detail", "Center", "List", "FilterModal", "SortModal", "GameLog", "PhaseHud"];
    static readonly HashSet<string> MainButtons = ["Btn_SearchMatch", "Btn_IStart", "Btn_TheyStart"];
    static readonly HashSet<string> Arrows = ["Btn_ArtPrev", "Btn_ArtNext", "PrevPage", "NextPage"];
    static readonly HashSet<string> Untouched = [CardFrame, Arrow, SectionThemeAssets.DeckListPanel, "Thumb", "Veil", "Dim", "FriendsPanel"];

    enum Kind
    {
        Panel,
        Button,
        Settings,
        Arrow,
        Deck,
        Main,
    }

    /// <summary>Panels of the common kit carry their picture on a child; for the theme they are one element.</summary>
    internal static Node PanelOf(Picture image) => image.Node is { Name: "Surface", Parent: { } panel } ? panel : image.Node;

    void Paint(Picture image, bool themed)
    {
        if (image.Node.Name == OshiBig) PaintOshi(image);
        else if (image.Node.Name == "Tile_New") PaintNewDeck(image, themed);
        else if (IsCardTile(image.Node)) Frame(image, themed);
        else PaintElement(image, themed);
    }

    /// <summary>The decks on a shelf, the card that begins a new one, and the deck on the hub.</summary>
    static bool IsCardTile(Node node) => node.Name.StartsWith("Tile_", StringComparison.Ordinal) || node.Name == "Btn_HubDeck";

    /// <summary>One talent has a card of her own for it, plus sign and all; the others frame the usual one.</summary>
    static void PaintNewDeck(Picture tile, bool themed)
    {
        var own = themed && TalentThemeAssets.IsSekkorin;
        tile.Node.Child("Plus")?.Active = !own;
        Frame(tile, themed);
        if (own) ChildImage(tile.Node, CardFrame).Sprite = TalentThemeAssets.For("button_new_deck", false, null);
    }

    /// <summary>What a theme has pictures for goes by names, and by what an element does.</summary>
    static bool MayBePainted(Picture image)
    {
        var node = image.Node;
        if (Untouched.Contains(node.Name) || node.Get<Toggle>() is not null || node.Name.StartsWith("Card25D_", StringComparison.Ordinal) || node.Get<RpsSelectionFeedback>() is not null || node.Get<RpsHoverAura>() is not null) return false;
        if (node.Name == "Playmat" && IsUnder<CosmeticsPanel>(node) || node.Name == "Card" && IsUnder<ProfileCardPanel>(node) || node.GetInParents<LoadingScreenView>()?.OwnsSignGraphic(image) == true) return false;
        return node.Get<Button>() is not null || node.Get<TextField>() is not null || IsPanel(PanelOf(image)) || IsCardTile(node);
    }

    void PaintElement(Picture image, bool themed)
    {
        var panel = PanelOf(image);
        var any = image.Node.Get<Button>();
        var button = any is { ShowsState: true, Target: { } target } && (target == image || target.Node.Name == Arrow);
        var input = image.Node.Get<TextField>() is not null;
        if (image.Node.Get<CardImageFinish>() is not null || !button && !input && !IsPanel(panel)) return;
        if (!originals.ContainsKey(image) && button && image.Color.A == 0 || panel.Name == "Art" && image is { PreserveAspect: true, Sprite: not null }) return;

        if (!originals.TryGetValue(image, out var usual)) originals[image] = usual = new(image.Sprite, image.Color, image.PixelsPerUnitMultiplier);
        if (SectionThemeAssets.DecorateDeckList(image)) return;
        MakeRoom(panel);
        var kind = KindOf(panel, button);
        var icon = kind is Kind.Settings or Kind.Arrow;
        var role = kind switch
        {
            Kind.Settings => "icon_settings",
            Kind.Arrow => "button_arrow",
            Kind.Deck => "CardFrame",
            Kind.Main => "button_main",
            Kind.Button => "BtnGlobal",
            _ => "Window",
        };
        var sprite = themed ? TalentThemeAssets.For(role, button && kind != Kind.Panel, image) : icon ? usual.Sprite : MenuSkin.Round ?? usual.Sprite;
        // The built-in theme has no picture for a line to write in or for a small panel: its panel's would lose corners and rim at that size.
        var small = input || themed && kind == Kind.Panel && !button && TalentThemeAssets.Pixels(sprite, image.Node.Rect.Size, button: false) > 2;
        if (small && TalentThemeAssets.Key == ThemePacks.BuiltinKey && !SectionThemeAssets.Owns(sprite)) (sprite, themed) = (usual.Sprite, false);
        (image.Sprite, image.Type, image.PreserveAspect) = (sprite, icon ? PictureType.Simple : PictureType.Sliced, icon);
        image.Get<Outline>()?.Enabled = !themed;
        image.PixelsPerUnitMultiplier = kind == Kind.Deck ? 5.5f : themed ? EdgesFor(sprite, image.Node, button && kind != Kind.Panel, kind == Kind.Main || panel.Name == "Btn_Friends") : usual.Pixels;
        // The plain look's rim would lie over the theme's own.
        (panel == image.Node ? image.Node : panel).Child("Rim")?.Active = !themed;
        SectionThemeAssets.Configure(image);
        // A field to write in lies deeper than the panel around it.
        image.Color = themed || icon ? Color.White : small ? usual.Color : Color.Lerp(PlainSurface, Accent, button ? 0.25f : 0.12f);

        switch (kind)
        {
            case Kind.Deck:
                // The light around it is white inside.
                (image.Sprite, image.Color) = (MenuSkin.Round, DeckSurface);
                Frame(image, themed);
                break;
            case Kind.Arrow:
                PaintArrow(image, themed);
                break;
        }
        if (input && themed && TalentThemeAssets.Key == ThemePacks.BuiltinKey && SectionThemeAssets.Owns(sprite)) PaintInput(image.Node.Get<TextField>()!, role, sprite);
        if (any is not null) PaintButton(any, role, sprite, themed);
    }

    static bool IsPanel(Node node) =>
        Panels.Contains(node.Name) || node.Name.EndsWith("Panel", StringComparison.Ordinal) || node.Name == "Menu" && IsUnder<PauseMenuView>(node)
        || node.Name == "Toast" && IsUnder<RoomInviteInbox>(node) || node.Name == "Strip" && IsUnder<NoticeOverlay>(node);

    static Kind KindOf(Node element, bool button) => element.Name switch
    {
        // With room for a word it is a button like any other.
        "Btn_Options" when element.Width < 2 * element.Height => Kind.Settings,
        var name when Arrows.Contains(name) || element.Parent?.Get<OptionStepper>() is not null => Kind.Arrow,
        var name when SectionThemeAssets.IsDeckButton(name) => Kind.Deck,
        // What goes on with the game stands out in every theme, while it can be used.
        var name when element.Get<Button>() is { Interactable: true } && (MainButtons.Contains(name) || button && element.Get<ButtonFace>() is { Accent: true }) => Kind.Main,
        // What is as high as a card is a tile, and has no ends to keep.
        _ => button && element.Height < ButtonFace.TileHeight ? Kind.Button : Kind.Panel,
    };

    void PaintArrow(Picture image, bool themed)
    {
        var name = image.Node.Name;
        var arrow = ChildImage(image.Node, Arrow);
        (arrow.Sprite, arrow.Type, arrow.PreserveAspect, arrow.Color) = (image.Sprite, PictureType.Simple, true, themed ? Color.White : Color.Clear);
        arrow.Node.Scale = new(name.Contains("Prev", StringComparison.Ordinal) ? -1 : 1, 1, 1);
        image.Color = themed ? Color.Clear : Color.White;
        // Whether it can be used shows on what is seen.
        image.Get<Button>()?.Target = themed ? arrow : image;
        foreach (var text in image.Node.GetAllInChildren<Label>(includeInactive: true)) text.Enabled = !themed;
    }

    static void PaintInput(TextField field, string role, Sprite? sprite)
    {
        field.Label?.Color = TalentThemeAssets.TextColor(role, false, sprite);
        field.Placeholder?.Color = PlaceholderText;
    }

    static void PaintButton(Button button, string role, Sprite? sprite, bool themed)
    {
        // A second line has to be read on the same picture; what a tile shows below its first has colours of its own.
        var texts = button.Node.GetAllInChildren<Label>(includeInactive: true);
        if (themed)
            foreach (var text in button.Get<ButtonFace>() is not null && role != "Window" && TalentThemeAssets.IsDownloaded ? texts : texts.Take(1))
                text.Color = TalentThemeAssets.TextColor(role, true, sprite);
        button.Colors = button.Colors with
        {
            Normal = Color.White,
            Highlighted = Color.Lerp(Color.White, Accent, 0.3f),
            Pressed = Accent,
            Selected = Color.Lerp(Color.White, Accent, 0.2f),
            Disabled = new(0.75f, 0.75f, 0.75f, 0.8f),
        };
    }

    /// <summary>How many times thinner a themed element's edges are than they were drawn.</summary>
    internal static float EdgesFor(Sprite? sprite, Node element, bool button, bool main = false)
    {
        var size = element.Rect.Size;
        if (sprite is not null && !TalentThemeAssets.IsSekkorin) return TalentThemeAssets.Pixels(sprite, size, button);
        if (sprite is not null && main) return TalentThemeAssets.Pixels(sprite, size, button: true);
        // On a small tile the corners shrink with it, and leave its caption free.
        if (!button) return MathF.Max(4.5f, (sprite?.Width ?? 0) / MathF.Max(1, size.X));
        return sprite is null ? 12 : MathF.Max(12, sprite.Border.X / MathF.Max(1, 0.18f * size.X));
    }

    /// <summary>Lays the theme's card frame over something that shows a card.</summary>
    static void Frame(Picture art, bool themed)
    {
        if (art.Node.Name == "Btn_HubDeck")
        {
            art.Get<DeckBoxView>()?.LayoutMultiplayerPreview();
            return;
        }
        var room = art.Node.Rect.Size;
        var size = room;
        if (art is { PreserveAspect: true, Sprite: { } shown })
        {
            var aspect = shown.Width / shown.Height;
            size.X = MathF.Min(size.X, size.Y * aspect);
            size.Y = size.X / aspect;
        }
        var frame = ChildImage(art.Node, CardFrame);
        frame.Node.Active = true;
        if (ShowFrame(frame, size) && themed && art.PreserveAspect) frame.Node.Position += (room - size) * (art.Node.Pivot - new Vector2(0.5f));
        frame.Color = themed ? Color.White : Accent;
        frame.Node.SetAsLastChild();
    }

    /// <summary>Lays a card frame around a card of this size; true when the theme has one whose window is known.</summary>
    internal static bool ShowFrame(Picture frame, Vector2 cardSize)
    {
        var sprite = TalentThemeAssets.For("CardFrame", false, null);
        var around = cardSize + new Vector2(8);
        frame.ShowSliced(sprite, sprite is null || TalentThemeAssets.IsSekkorin ? 5.5f : TalentThemeAssets.Pixels(sprite, around, false), Color.White);
        // It may have shown another theme's frame, which was drawn in another way.
        SectionThemeAssets.Configure(frame);
        frame.Enabled = sprite is not null;
        frame.Node.Place(Anchor.Center, default, around);
        return SectionThemeAssets.AlignCard(frame, cardSize);
    }

    internal static Picture ChildImage(Node parent, string name)
    {
        var picture = (parent.Child(name) ?? new Node(name, parent)).Stretch().GetOrAdd<Picture>();
        picture.PointerTarget = false;
        return picture;
    }
}
