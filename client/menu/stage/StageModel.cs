using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The home's stage in metres: screens, platform, lamps and crowd. It is seen from the front, so that +x lies on the left.</summary>
public sealed partial class StageModel
{
    const float CenterWidth = 6.9f;
    const float SideWidth = 5.4f;

    // At a sharper angle the lower screens' edges would cut into their titles.
    const float SideTurn = 10;

    static readonly Color Steel = new(0.06f, 0.06f, 0.14f);

    StageModel(Node hall)
    {
        Root = new("Stage", hall);
        // The beams fall behind the screens, which have to be read.
        AddLamps();
        AddRiser();
        // Their order is the one that the home's stage counts them in. The large one stands so far forward
        // that the camera, to see it, leaves room on both sides for the cards that hover there.
        Screens =
        [
            AddScreen("Screen_Left_Top", new(7.34f, 6.86f, -0.47f), -SideTurn),
            AddScreen("Screen_Left_Bottom", new(7.34f, 3.14f, -0.47f), -SideTurn),
            AddScreen("Screen_Right_Top", new(-7.34f, 6.86f, -0.47f), SideTurn),
            AddScreen("Screen_Right_Bottom", new(-7.34f, 3.14f, -0.47f), SideTurn),
            AddScreen("Screen_Center", new(0, 5.2f, 3.55f), 0),
        ];
        AddLogo();
        AddCrowd();
    }

    public Node Root { get; }
    public IReadOnlyList<Solid> Screens { get; }

    public static StageModel Build(Node hall) => new(hall);

    Solid AddScreen(string name, Vector3 place, float turn)
    {
        var (width, aspect) = name == "Screen_Center" ? (CenterWidth, 1.76f) : (SideWidth, 1.6f);
        var size = new Vector2(width, width / aspect);
        var screen = new Node(name, Root) { LocalPosition = place, Rotation = Rotation.Euler(0, 180 + turn, 0) };
        var light = name == "Screen_Center" ? Style.Gold : Style.Act;
        // Their middles lie behind the picture. A little softness keeps slanted edges from showing steps.
        AddFlat("Glow", screen, new(0, 0, 0.02f), size + new Vector2(0.72f), SoftShape.Rectangle(10, 16), light.WithAlpha(0.55f)).Get<Picture>()!.FillCenter = false;
        var display = new Node("Display", screen).Add<Solid>(solid => (solid.Mesh, solid.PointerTarget) = (Quad(size), false));
        AddFlat("Frame", screen, default, size + new Vector2(0.19f), SoftShape.Frame(13, 9, 1.5f), Steel).Get<Picture>()!.FillCenter = false;
        AddFlat("Rim", screen, default, size + new Vector2(0.22f), SoftShape.Frame(14, 3, 1.5f), Color.Lerp(light, Color.White, 0.35f)).Get<Picture>()!.FillCenter = false;
        return display;
    }

    void AddRiser()
    {
        const float Width = 5.9f, Top = 0.95f, Front = 4.2f;
        var riser = new Node("Stage_Riser_Platform", Root) { LocalPosition = new(0, Top - 0.35f, Front - 2.5f) };
        riser.Add<Solid>(solid => (solid.Mesh, solid.Color, solid.PointerTarget) = (Box(new(Width, 0.7f, 5)), new(0.11f, 0.09f, 0.27f), false));
        var halo = AddFlat("Halo", Root, new(0, Top, Front), new(Width + 0.5f, 0.5f), SoftShape.Rectangle(4, 14), Color.White.WithAlpha(0.5f));
        var neon = AddFlat("Stage_Front_Neon", Root, new(0, Top, Front), new(Width, 0.04f), null, Color.White);
        neon.Add<StageGlow>(glow => (glow.Core, glow.Halo) = (neon.Get<Picture>(), halo.Get<Picture>()));
    }

    /// <summary>They hang at the upper edge of the view, above the hovering cards.</summary>
    void AddLamps()
    {
        const int Count = 8;
        const float Height = 13, Depth = -2;
        AddFlat("Truss", Root, new(0, Height + 0.3f, Depth), new(30, 0.16f), null, Steel);
        for (var i = 0; i < Count; i++)
        {
            var lamp = new Node($"Spotlight_Fixture_{i}", Root) { LocalPosition = new(12.6f - i * 25.2f / (Count - 1), Height, Depth) };
            lamp.Add<Solid>(solid => (solid.Mesh, solid.Color, solid.PointerTarget) = (Box(new(0.3f, 0.46f, 0.3f)), new(0.16f, 0.18f, 0.3f), false));
        }
    }

    /// <summary>The game's name hangs over the large screen, whatever the player lets it show.</summary>
    void AddLogo()
    {
        if (Assets.Sprite("ui/home/logo.png") is not { } logo) return;
        var sign = AddFlat("Logo", Root, new(0, 8.8f, 3.6f), new(6.7f, 6.7f * logo.Height / logo.Width), logo, Color.White);
        sign.Rotation = Rotation.Euler(0, 180, 0);
    }

    /// <summary>A flat picture that faces the crowd.</summary>
    static Node AddFlat(string name, Node parent, Vector3 place, Vector2 size, Sprite? sprite, Color color)
    {
        // Soft shapes have borders of many units; a hundredth of them suits a hall in metres.
        var node = new Node(name, parent) { LocalPosition = place, Size = size * 100, Scale = new(0.01f) };
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color, picture.PointerTarget) = (sprite, PictureType.Sliced, color, false));
        return node;
    }

    static Mesh Quad(Vector2 size)
    {
        var (x, y) = (size.X / 2, size.Y / 2);
        return new("screen", [new(-x, -y, 0), new(-x, y, 0), new(x, y, 0), new(x, -y, 0)], [0, 1, 2, 0, 2, 3]) { Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)] };
    }

    /// <summary>The sides of a box that can be seen from the front: front, top and bottom, left and right.</summary>
    static Mesh Box(Vector3 size)
    {
        var h = size / 2;
        var places = new List<Vector3>();
        var triangles = new List<int>();
        AddSide(new(0, 0, 1), new(-1, 0, 0), Vector3.UnitY);
        AddSide(new(0, 1, 0), new(-1, 0, 0), -Vector3.UnitZ);
        AddSide(new(0, -1, 0), new(-1, 0, 0), Vector3.UnitZ);
        AddSide(new(1, 0, 0), new(0, 0, 1), Vector3.UnitY);
        AddSide(new(-1, 0, 0), new(0, 0, -1), Vector3.UnitY);
        return new("box", [.. places], [.. triangles]);

        void AddSide(Vector3 outward, Vector3 right, Vector3 up)
        {
            var first = places.Count;
            places.AddRange([(outward - right - up) * h, (outward - right + up) * h, (outward + right + up) * h, (outward + right - up) * h]);
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
    }
}
