using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>A player's name plate: the avatar, the name, whose fan the player is, and the frame around it all.</summary>
public sealed class ProfileBoxView
{
    public const float Width = 560;
    public const float Height = 210;

    const float Corner = 18;
    const float Edge = 0.02f;
    const float BackBottom = 0.045f;
    const float BackTop = 0.955f;
    const float AvatarX = 11.2f;
    const float AvatarWidth = 210;
    const float ArtWidth = 342.02554f;
    const float ArtHeight = 477.74997f;
    const float ArtRise = 38.22f;
    const float TextX = 286;
    const float TextEnd = 434;
    const float RoomForSymbol = 40;
    const float SymbolGap = 6;
    const float SymbolRise = 0.12f;
    const float NameHeight = 48;
    const float NameSize = 34;
    const float NameMinSize = 13;
    const float FanSize = 24;

    static readonly Color Gold = new(0.96f, 0.84f, 0.5f);

    // The art melts into the plate at both sides: 64 of its 342 units each, counted from where the plate cuts it off.
    static readonly Material SoftSides = new(new("soft sides", """
        uniform shader _MainTex;
        half4 main(float2 uv) {
            float side = min(uv.x - 0.193, 0.807 - uv.x) / 0.187;
            return _MainTex.eval(uv) * half(clamp(side, 0.0, 1.0));
        }
        """));

    Outline outline = null!;
    Picture frame = null!;
    Picture avatar = null!;
    Picture symbol = null!;
    Label name = null!;
    Label fans = null!;

    ProfileBoxView(Node root, Button button) => (Root, Button) = (root, button);

    public Node Root { get; }

    /// <summary>Covers the whole plate; what it does is up to whoever shows the plate.</summary>
    public Button Button { get; }

    /// <param name="anchor">The point of the parent, and of the plate, that the position is measured between.</param>
    public static ProfileBoxView Build(Node parent, Vector2 anchor, Vector2 position, float scale)
    {
        var root = new Node("ProfileBox", parent).Place(anchor, position, new(Width, Height));
        root.Scale = new(scale, scale, 1);
        var target = root.Add<Picture>(picture => picture.Color = Color.Clear);
        var view = new ProfileBoxView(root, root.Add<Button>(button => button.Target = target));
        view.Fill(new Node("Clip", root).Stretch());
        return view;
    }

    /// <summary>Shows a player.</summary>
    /// <param name="noAccount">Says so in place of the name.</param>
    public void Paint(ProfileLook.Look? look, bool noAccount)
    {
        if (look is null) return;
        outline.Enabled = true;
        CardArtBinding.Path(frame, look.Frame?.Path, thumbnail: false, priority: 2, loaded => outline.Enabled = loaded is null);
        CardArtBinding.Bind(avatar, look.Avatar, thumbnail: false, priority: 1);
        symbol.Sprite = look.SymbolPath is { } path && CardArtLibrary.Resolve(path) is not null ? CardArtLibrary.GetByRelativePath(path) : null;
        symbol.Node.Active = symbol.Sprite is not null;
        ShowName(noAccount ? Loc.T("account.chip_none") : look.Name ?? "");
        fans.Node.Active = look.OshiName is not null;
        (fans.Font, fans.Text) = (Loc.CurrentFont(), look.OshiName is null ? "" : look.Fandom ?? Loc.T("profile.fan", CardText.Name(look.Oshi)));
    }

    /// <summary>The name shrinks until it fits; the symbol follows its last letter.</summary>
    void ShowName(string text)
    {
        var room = TextEnd - TextX - (symbol.Node.Active ? RoomForSymbol : 0);
        name.Node.Size = new(room, NameHeight);
        (name.Font, name.Text, name.FontSize) = (Loc.CurrentFont(), text, NameSize);
        while (name.FontSize > NameMinSize && name.PreferredWidth > room) name.FontSize--;
        var side = name.FontSize;
        (symbol.Node.Position, symbol.Node.Size) = (new(TextX + MathF.Min(name.PreferredWidth, room) + SymbolGap, SymbolRise * side), new(side, side));
    }

    void Fill(Node clip)
    {
        clip.Add<Clip>(edge => edge.Corner = Corner);
        var backing = new Node("Backing", clip) { AnchorMin = new(Edge, BackBottom), AnchorMax = new(1 - Edge, BackTop), Size = default };
        backing.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (SoftShape.Rectangle(Corner), PictureType.Sliced, new(0.04f, 0.05f, 0.14f, 0.9f), false));
        outline = backing.Add<Outline>(edge => (edge.Color, edge.Offset) = (new(0.93f, 0.8f, 0.45f, 0.85f), new(2, -2)));

        var window = new Node("Avatar", clip) { AnchorMin = new(0, BackBottom), AnchorMax = new(0, BackTop), Pivot = Anchor.Left, Position = new(AvatarX, 0), Size = new(AvatarWidth, 0) };
        window.Add<Clip>();
        avatar = new Node("Art", window).Place(Anchor.Top, new(0, ArtRise), new(ArtWidth, ArtHeight))
            .Add<Picture>(picture => (picture.Material, picture.PointerTarget, picture.Enabled) = (SoftSides, false, false));

        name = Line(clip, "Name", new(TextX, 0), NameHeight, NameSize, TextAlignment.LowerLeft, Color.White);
        name.Bold = true;
        symbol = new Node("Symbol", clip) { AnchorMin = Anchor.Left, AnchorMax = Anchor.Left, Pivot = Anchor.BottomLeft, Size = new(NameSize, NameSize), Active = false }
            .Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false));
        fans = Line(clip, "Fan", new(TextX, -40), 38, FanSize, TextAlignment.UpperLeft, Gold).Fit(NameMinSize);
        // In katakana, a talent's name can be so long that the last words need a third line.
        fans.VerticalOverflow = VerticalOverflow.Overflow;
        frame = new Node("Frame", clip).Stretch().Add<Picture>(picture => (picture.PointerTarget, picture.Enabled) = (false, false));
    }

    static Label Line(Node clip, string name, Vector2 corner, float height, float size, TextAlignment alignment, Color color)
    {
        var line = new Node(name, clip) { AnchorMin = Anchor.Left, AnchorMax = Anchor.Left, Pivot = Anchor.BottomLeft, Position = corner, Size = new(TextEnd - TextX, height) };
        var label = line.Write(size, alignment, color);
        (label.RichText, label.VerticalOverflow) = (false, VerticalOverflow.Truncate);
        line.Add<Outline>(edge => (edge.Color, edge.Offset) = (Color.Black.WithAlpha(0.85f), new(1.5f, -1.5f)));
        return label;
    }
}
