/*
 * Stretches an arrow from a fixed origin to the pointer while it is shown. Show sets the origin,
 * and each update turns the pointer into layer coordinates for DrawTo, which lays shaft, head and
 * both glows along one line and spaces chevrons on the shaft. The parts can be supplied
 * beforehand; otherwise OnCreated builds them. Positions count from the layer's lower-left corner.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The arrow from an attacker to the pointer.</summary>
public sealed class TargetArrowView : Component
{
    const float Thickness = 26;
    const float HeadLength = 54;
    const float HeadWidth = 62;
    const float GlowPad = 10;
    const float ChevronStep = 46;

    static readonly Color Light = new(1, 0.3f, 0.12f, 0.75f);

    Vector2 origin;

    // What the scene supplies; built here unless it does.
    public Node? Layer { get; set; }
    public Node? Shaft { get; set; }
    public Node? Head { get; set; }
    public Node? ShaftGlow { get; set; }
    public Node? HeadGlow { get; set; }

    public bool IsShown { get; private set; }

    /// <summary>Builds the arrow on a board layer of 1920 by 1080.</summary>
    public static TargetArrowView Create(Node layer) => new Node("TargetArrow", layer).Stretch().Add<TargetArrowView>();

    /// <param name="from">In the layer's coordinates, from its lower-left corner.</param>
    public void Show(Vector2 from)
    {
        (origin, IsShown) = (from, true);
        SetVisible(true);
        // Drawn at once, so that the arrow doesn't appear where it last pointed.
        DrawTo(from);
    }

    public void Hide()
    {
        IsShown = false;
        SetVisible(false);
    }

    protected override void OnCreated()
    {
        // Only the shaft is tested: whoever supplies it must supply the layer and other parts too,
        // as Build is then skipped.
        if (Shaft is null) Build();
        Hide();
    }

    protected override void OnUpdate()
    {
        if (!IsShown) return;
        var tip = origin;
        // The local point counts from the pivot; adding size times pivot moves it to the
        // lower-left corner. With a central pivot on 1920 by 1080, (0, 0) becomes (960, 540). If
        // no point is found, the tip stays at the origin.
        if (Layer is not null && Layer.TryLocalPoint(Pointer.Position, out var local)) tip = local + Layer.Rect.Size * Layer.Pivot;
        DrawTo(tip);
    }

    internal void DrawTo(Vector2 tip)
    {
        var way = tip - origin;
        // The shaft ends where the head begins: a pointer 254 away leaves 200 for the shaft.
        // Closer than 54 this is negative, hence the limits below.
        var length = way.Length() - HeadLength;
        var rotation = Rotation.Z(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        Lay(Shaft, origin, new(Math.Max(length, 1), Thickness), rotation);
        Lay(ShaftGlow, origin, new(Math.Max(length, 1), Thickness + 2 * GlowPad), rotation);
        LayChevrons(length);
        // Normalizing a zero vector would give NaN, and Show draws with the tip on the origin.
        var direction = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(way);
        var head = origin + direction * Math.Max(length, 0);
        Lay(Head, head, new(HeadLength, HeadWidth), rotation);
        Lay(HeadGlow, head, new(HeadLength + GlowPad, HeadWidth + 2 * GlowPad), rotation);
    }

    static void Lay(Node? part, Vector2 position, Vector2 size, Quaternion rotation)
    {
        if (part is not null) (part.Position, part.Size, part.Rotation) = (position, size, rotation);
    }

    void SetVisible(bool on)
    {
        foreach (var part in new[] { ShaftGlow, HeadGlow, Shaft, Head })
            if (part is not null) part.Active = on;
    }

    void Build()
    {
        Layer ??= Node;
        ShaftGlow = Part("ShaftGlow", ArrowPaint.ShaftGlow, Light);
        HeadGlow = Part("HeadGlow", ArrowPaint.HeadGlow, Light);
        Shaft = Part("Shaft", ArrowPaint.Shaft, Color.White);
        Head = Part("Head", ArrowPaint.Head, Color.White);
    }

    Node Part(string name, Sprite sprite, Color color)
    {
        // Anchored to the lower-left corner and held by its left end, a part turns about its start
        // and grows away from it.
        var part = new Node(name, Node) { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Anchor.Left };
        part.Add<Picture>(picture => (picture.Sprite, picture.Color, picture.PointerTarget) = (sprite, color, false));
        return part;
    }

    /// <summary>Marks run along the shaft, and shrink with it towards the attacker.</summary>
    void LayChevrons(float length)
    {
        if (Shaft is null) return;
        // A shaft of 200 carries four. Chevrons are made when first needed, then hidden and shown
        // again as the length changes.
        var count = (int)(Math.Max(length, 0) / ChevronStep);
        while (Shaft.Children.Count < count)
            new Node("Chevron", Shaft) { AnchorMin = Anchor.Right, AnchorMax = Anchor.Right, Position = new(-ChevronStep * (Shaft.Children.Count + 0.5f), 0), Size = new(Thickness) }
                .Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (ArrowPaint.Chevron, false));
        for (var i = 0; i < Shaft.Children.Count; i++)
        {
            var chevron = Shaft.Children[i];
            chevron.Active = i < count;
            // Scale follows the distance from the shaft's front: 100 back on a shaft of 200 lies
            // halfway between 1 and Tail. Any visible chevron implies a length of at least 46, so
            // this never divides by zero.
            if (i < count) chevron.Scale = new(float.Lerp(1, ArrowPaint.Tail, -chevron.Position.X / length));
        }
    }
}
