/*
 * Fits the profile's widgets and cards to a theme's frames, and puts the plain layout back when
 * there is no theme. ApplyIllustratedInsets restores every recorded node, then walks the tree and
 * hands widgets to LayWidget and cards to LayCard, which sizes the art, lays shades and a frame
 * over it and leaves the captions to LayShowcase or LayMatch. Nodes that the profile already had
 * are moved through Move, which first records them in the shared layouts table. Paint purges that
 * table beforehand, so no destroyed node is restored.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// A theme's frames leave less room than the plain ones: captions move onto the cards, and texts away from the edges.
public sealed partial class ProfileTalentTheme
{
    const float CardInset = 12;

    void ApplyIllustratedInsets(bool themed)
    {
        foreach (var (node, usual) in layouts)
            (node.AnchorMin, node.AnchorMax, node.Pivot, node.Position, node.Size) = (usual.AnchorMin, usual.AnchorMax, usual.Pivot, usual.Position, usual.Size);
        // Listed before the loop, because LayCard adds overlays and reorders children while the
        // tree is being walked.
        foreach (var node in Descendants(Node).ToList())
        {
            if (themed && node.Name is "BioWidget" or "FriendsWidget" or "HistoryContainer") LayWidget(node);
            if (node.Name.StartsWith("Showcase_", StringComparison.Ordinal)) LayCard(node, node.Child("CardArt"), themed, showcase: true);
            else if (node.Name.StartsWith("Match_", StringComparison.Ordinal)) LayCard(node, node.Child("OppOshi"), themed, showcase: false);
        }
    }

    static IEnumerable<Node> Descendants(Node node) => node.Children.Where(static child => child.IsAlive()).SelectMany(static child => Descendants(child).Prepend(child));

    void LayWidget(Node widget)
    {
        var history = widget.Name == "HistoryContainer";
        var width = widget.Width - 2 * FreeThemeLayout.ProfileTextInset;
        if (widget.Child(history ? "HistTitle" : "Title") is { } title)
        {
            Move(title, Anchor.Top, new(0, history ? -64 : -74), new(width, 34));
            title.SetAsLastChild();
            if (title.Get<Label>() is { } text) (text.BestFit, text.MinSize, text.MaxSize) = (true, 12, text.FontSize);
        }
        if (widget.Child("Content") is { } content) Move(content, Anchor.Top, new(0, -118), new(width, 272));
    }

    void LayCard(Node card, Node? art, bool themed, bool showcase)
    {
        if (art is null) return;
        foreach (var name in new[] { "SekkorinCardFrame", "SekkorinTopShade", "SekkorinBottomShade" })
            if (card.Child(name) is { } overlay) overlay.Active = themed;
        if (!themed) return;

        // A card of 200 by 300 leaves 188 by 288 after the inset; width is the tighter limit, so
        // the art becomes about 158 by 221.
        var size = SectionThemeAssets.FitCard(card.Rect.Size - new Vector2(CardInset));
        Move(art, Anchor.Center, default, size);
        var frame = Overlay(card, "SekkorinCardFrame");
        SelectedTalentTheme.ShowFrame(frame, size);
        // The shade starts 4 below the art's upper edge. A match needs the taller one, as its four
        // lines reach 111 down.
        var shade = showcase ? 46 : 116;
        var top = Shade(card, "SekkorinTopShade", 0.76f, size.Y / 2 - shade / 2 - 4, new(size.X - CardInset, shade));
        var bottom = Shade(card, "SekkorinBottomShade", 0.8f, -size.Y / 2 + 34, new(size.X - CardInset, 60));
        // Art goes to the back, then come shades and frame. The captions are moved to the end
        // afterwards, or the frame would cover them.
        art.SetAsFirstChild();
        foreach (var layer in new[] { top, bottom, frame.Node }) layer.SetAsLastChild();
        if (showcase) LayShowcase(card, size);
        else LayMatch(card, size);
    }

    void LayShowcase(Node card, Vector2 size)
    {
        // The lower two lines are 26 high and centred 46 and 20 above the lower edge, so they meet
        // at 33 without overlapping.
        foreach (var (name, y) in new[] { ("HeaderTag", size.Y / 2 - 27), ("CardName", -size.Y / 2 + 46), ("FooterTag", -size.Y / 2 + 20) })
        {
            if (card.Child(name) is not { } line) continue;
            Move(line, Anchor.Center, new(0, y), new(size.X - 30, 26));
            line.SetAsLastChild();
            if (line.Get<Label>() is { } text) (text.Enabled, text.Alignment) = (true, TextAlignment.MiddleCenter);
        }
    }

    void LayMatch(Node card, Vector2 size)
    {
        foreach (var (name, down) in new[] { ("Badge", 24), ("Opponent", 56), ("Mode", 80), ("Date", 100) })
            Front(name, new(0, size.Y / 2 - down), new(size.X - 28, name == "Badge" ? 32 : 22));
        // With art 150 wide, each button is 60 wide and centred 33 from the middle, which leaves 6
        // between them and 12 at either side.
        var width = (size.X - 30) / 2;
        var aside = (width + 6) / 2;
        Front("BtnCopy", new(-aside, -size.Y / 2 + 30), new(width, 36));
        Front("BtnLog", new(aside, -size.Y / 2 + 30), new(width, 36));

        void Front(string name, Vector2 position, Vector2 extent)
        {
            if (card.Child(name) is not { } child) return;
            Move(child, Anchor.Center, position, extent);
            child.SetAsLastChild();
        }
    }

    void Move(Node node, Vector2 anchor, Vector2 position, Vector2 size)
    {
        // TryAdd keeps the first record, so a later move cannot replace the plain layout with a
        // themed one.
        layouts.TryAdd(node, new(node.Position, node.Size, node.AnchorMin, node.AnchorMax, node.Pivot));
        node.Place(anchor, position, size);
    }

    static Node Shade(Node card, string name, float darkness, float y, Vector2 size)
    {
        var shade = Overlay(card, name);
        shade.ShowSliced(SoftShape.Rectangle(Style.SmallCorner), 1, new(0.015f, 0.01f, 0.035f, darkness));
        return shade.Node.Place(Anchor.Center, new(0, y), size);
    }

    static Picture Overlay(Node parent, string name)
    {
        // Found again by name, so repainting does not pile up overlays; switched on because an
        // unthemed paint may have hidden it.
        var node = parent.Child(name) ?? new Node(name, parent);
        node.Active = true;
        var picture = node.GetOrAdd<Picture>();
        picture.PointerTarget = false;
        return picture;
    }
}
