using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The look of every button: a matte pill, in the accent when it is the way on, and faded when it can't be used.</summary>
public sealed class ButtonFace : Component
{
    /// <summary>What is as high as this is a tile, and has a panel's corners.</summary>
    public const float TileHeight = 140;

    const float Radius = 32;
    const float Faded = 0.6f;

    static readonly Sprite Pill = PaintPill();
    static readonly Sprite PillRim = SoftShape.Frame(Radius, 1.6f);

    Picture face = null!;
    Picture rim = null!;
    Button button = null!;
    Group? fade;
    bool lit;

    /// <summary>Whether it stands out as what to do next.</summary>
    public bool Accent { get; set; }

    internal static Button Create(Node node, Color color)
    {
        var face = node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (Pill, PictureType.Sliced, color));
        var rim = new Node("Rim", node).Stretch().Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.FillCenter, picture.Color, picture.PointerTarget) = (PillRim, PictureType.Sliced, false, Style.Rim, false));
        var button = node.Add<Button>();
        node.Add<ButtonFace>(look =>
        {
            (look.face, look.rim, look.button) = (face, rim, button);
            look.Accent = look.lit = color == Style.Act;
        });
        return button;
    }

    protected override void OnEnabled() => OnResized();

    protected override void OnResized()
    {
        var corner = Node.Height < TileHeight ? MathF.Min(Node.Width, Node.Height) / 2 : Style.Corner;
        rim.PixelsPerUnitMultiplier = (Radius + 0.5f) / MathF.Max(1, corner);
        // A theme's picture has edges of its own.
        if (face.Sprite == Pill) face.PixelsPerUnitMultiplier = rim.PixelsPerUnitMultiplier;
    }

    protected override void OnLateUpdate()
    {
        if (lit != (Accent && button.Interactable))
        {
            lit = !lit;
            face.Color = lit ? Style.Act : Style.Raised;
        }
        if (!button.Interactable) fade ??= Node.GetOrAdd<Group>();
        fade?.Alpha = button.Interactable ? 1 : Faded;
    }

    /// <summary>White, for the button gives it its colour, and a little darker towards its foot.</summary>
    static Sprite PaintPill()
    {
        const int Border = 2 * (int)Radius + 1;
        const int Side = 2 * Border + 2;
        var texture = Texture.Paint(Side, Side, canvas =>
        {
            using var shade = SKShader.CreateLinearGradient(default, new(0, Side), [SKColors.White, new SKColor(0xC4, 0xC4, 0xD8)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shade };
            canvas.DrawRoundRect(new SKRect(0, 0, Side, Side), 2 * Radius, 2 * Radius, paint);
        }, "button");
        return new(texture, new(0, 0, Side, Side), new(Border), 200);
    }
}
