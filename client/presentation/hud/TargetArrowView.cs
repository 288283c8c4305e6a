using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The arrow from an attacker to the pointer.</summary>
public sealed class TargetArrowView : Component
{
    const float Thickness = 26;
    const float HeadLength = 54;
    const float HeadWidth = 62;
    const float GlowPad = 10;

    static readonly Color Body = new(1, 0.42f, 0.36f);
    static readonly Color Light = new(0.1f, 0.01f, 0.03f, 0.6f);
    static Sprite? triangle;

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
        DrawTo(from);
    }

    public void Hide()
    {
        IsShown = false;
        SetVisible(false);
    }

    protected override void OnCreated()
    {
        if (Shaft is null) Build();
        Hide();
    }

    protected override void OnUpdate()
    {
        if (!IsShown) return;
        var tip = origin;
        if (Layer is not null && Layer.TryLocalPoint(Pointer.Position, out var local)) tip = local + Layer.Rect.Size * Layer.Pivot;
        DrawTo(tip);
    }

    internal void DrawTo(Vector2 tip)
    {
        var way = tip - origin;
        var length = way.Length() - HeadLength;
        var rotation = Rotation.Z(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        Lay(Shaft, origin, new(Math.Max(length, 1), Thickness), rotation);
        Lay(ShaftGlow, origin, new(Math.Max(length, 1), Thickness + 2 * GlowPad), rotation);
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
        ShaftGlow = Part("ShaftGlow", SoftShape.Rectangle(10, 10), Light);
        HeadGlow = Part("HeadGlow", Triangle, Light);
        Shaft = Part("Shaft", SoftShape.Rectangle(6), Body);
        Head = Part("Head", Triangle, Body);
    }

    Node Part(string name, Sprite sprite, Color color)
    {
        var part = new Node(name, Node) { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Anchor.Left };
        part.Add<Picture>(picture =>
        {
            (picture.Sprite, picture.Color, picture.PointerTarget) = (sprite, color, false);
            picture.Type = sprite == Triangle ? PictureType.Simple : PictureType.Sliced;
        });
        return part;
    }

    static Sprite Triangle => triangle ??= new(Texture.Paint(108, 124, canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 10, Style = SKPaintStyle.StrokeAndFill };
        using var path = new SKPathBuilder();
        path.MoveTo(6, 6);
        path.LineTo(102, 62);
        path.LineTo(6, 118);
        path.Close();
        using var outline = path.Detach();
        canvas.DrawPath(outline, paint);
    }, "arrow head"));
}
