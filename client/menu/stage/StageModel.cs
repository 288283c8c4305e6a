using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The home's stage in metres: screens, platform, lamps and crowd. It is seen from the front, so that +x lies on the left.</summary>
public sealed partial class StageModel
{
    const float CenterWidth = 10;
    const float SideWidth = 6.2f;

    static readonly Color Steel = new(0.05f, 0.06f, 0.11f);

    StageModel(Node hall)
    {
        Root = new("Stage", hall);
        AddRiser();
        var center = AddScreen("Screen_Center", new(0, 4.95f, 0), 0);
        AddName();
        // The beams fall before the large screen and behind those at the sides, which have to be read.
        AddLamps();
        // Their order is the one that the home's stage counts them in.
        Screens =
        [
            AddScreen("Screen_Left_Top", new(8.2f, 6.98f, 1), -18),
            AddScreen("Screen_Left_Bottom", new(8.2f, 2.92f, 1), -18),
            AddScreen("Screen_Right_Top", new(-8.2f, 6.98f, 1), 18),
            AddScreen("Screen_Right_Bottom", new(-8.2f, 2.92f, 1), 18),
            center,
        ];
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
        // Their middles lie behind the picture.
        AddFlat("Glow", screen, new(0, 0, 0.06f), size + new Vector2(1.5f), SoftShape.Rectangle(20, 60), new(0.35f, 0.5f, 1, 0.28f)).Get<Picture>()!.FillCenter = false;
        AddFlat("Frame", screen, new(0, 0, 0.03f), size + new Vector2(0.22f), SoftShape.Rectangle(14), Steel).Get<Picture>()!.FillCenter = false;
        return new Node("Display", screen).Add<Solid>(solid => (solid.Mesh, solid.PointerTarget) = (Quad(size), false));
    }

    void AddRiser()
    {
        var floor = AddFlat("Stage_Floor", Root, new(0, 0, 6), new(8, 4), SoftShape.Rectangle(10, 60), new(0.02f, 0.025f, 0.05f, 0.9f));
        (floor.Rotation, floor.Scale) = (Rotation.Euler(90, 0, 0), new(0.05f));
        var riser = new Node("Stage_Riser_Platform", Root) { LocalPosition = new(0, 0.35f, 2.2f) };
        riser.Add<Solid>(solid => (solid.Mesh, solid.Color, solid.PointerTarget) = (Box(new(13.6f, 0.7f, 3.4f)), new(0.13f, 0.14f, 0.26f), false));
        var neon = AddFlat("Stage_Front_Neon", Root, new(0, 0.66f, 3.93f), new(13.6f, 0.07f), null, Color.White);
        var halo = AddFlat("Halo", Root, new(0, 0.66f, 3.92f), new(14.6f, 0.9f), SoftShape.Rectangle(6, 30), Color.White.WithAlpha(0.4f));
        neon.Add<StageGlow>(glow => (glow.Core, glow.Halo) = (neon.Get<Picture>(), halo.Get<Picture>()));
    }

    void AddLamps()
    {
        const int Count = 8;
        AddFlat("Truss", Root, new(0, 9.75f, 1.6f), new(26, 0.16f), null, Steel);
        AddFlat("Truss_Upper", Root, new(0, 10.2f, 1.6f), new(26, 0.1f), null, Steel);
        for (var i = 0; i < Count; i++)
        {
            var lamp = new Node($"Spotlight_Fixture_{i}", Root) { LocalPosition = new(10.4f - i * 20.8f / (Count - 1), 9.5f, 1.6f) };
            lamp.Add<Solid>(solid => (solid.Mesh, solid.Color, solid.PointerTarget) = (Box(new(0.3f, 0.46f, 0.3f)), new(0.16f, 0.18f, 0.3f), false));
        }
    }

    /// <summary>The game's name, in lights before the large screen.</summary>
    void AddName()
    {
        var name = new Node("Name", Root) { LocalPosition = new(2, 5, 0.25f), Size = new(560, 400), Scale = new(0.01f), Rotation = Rotation.Euler(0, 180, 0) };
        name.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (Style.Night.WithAlpha(0.6f), new(5, -6)));
        name.Add<Label>(label => (label.Text, label.FontSize, label.Bold, label.Alignment, label.PointerTarget) = ("Veska<size=100>\nTCG</size>", 168, true, TextAlignment.MiddleCenter, false));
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
