using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>A spotlight: its cone is seen in the hall's haze, along its node's own z.</summary>
public sealed class StageLight : Component
{
    const float FullIntensity = 3.2f;
    const float Density = 0.36f;

    // Further away the haze is too thin to be worth drawing.
    const float SeenShare = 0.45f;

    static Sprite? haze;

    Picture? beam;

    /// <summary>From where it is looked at.</summary>
    public StageCamera? Camera { get; set; }

    public float Range { get; set; } = 10;

    /// <summary>The full angle within which it is bright, in degrees.</summary>
    public float InnerAngle { get; set; } = 21;

    public float Intensity { get; set; } = 1;

    public Color Color
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    } = Color.White;

    protected override void OnEnabled()
    {
        beam ??= new Node("Beam", Node).Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (Haze(), false));
        beam.Node.Active = true;
        Paint();
    }

    protected override void OnDisabled() => beam?.Node.Active = false;

    protected override void OnLateUpdate()
    {
        if (beam is null || Camera is null) return;
        // The flat picture of the cone turns about the cone's axis until it faces the camera.
        var place = StageCamera.InHall(Node, Camera.World);
        if (!Matrix4x4.Invert(place, out var inverse)) return;
        var eye = Vector3.Transform(Camera.Position, inverse);
        var across = Vector3.Cross(Vector3.UnitZ, eye);
        if (across.LengthSquared() < 1e-6f) return;
        across = Vector3.Normalize(across);
        var away = Vector3.Cross(across, Vector3.UnitZ);
        var node = beam.Node;
        node.Rotation = Quaternion.CreateFromRotationMatrix(new(across.X, across.Y, across.Z, 0, 0, 0, 1, 0, away.X, away.Y, away.Z, 0, 0, 0, 0, 1));
        var seen = Range * SeenShare;
        node.Size = new(2 * seen * MathF.Tan(float.DegreesToRadians(InnerAngle / 2)), seen);
        node.LocalPosition = new(0, 0, seen / 2);
        Paint();
    }

    void Paint() => beam?.Color = Color.WithAlpha(Density * Intensity / FullIntensity);

    /// <summary>A cone from its tip at the lower edge, fading along its way and towards its sides.</summary>
    static Sprite Haze()
    {
        const int Width = 192, Height = 384;
        return haze ??= new(Texture.Paint(Width, Height, canvas =>
        {
            using var fade = SKShader.CreateLinearGradient(new(0, Height), new(0, 0), [SKColors.White, new(255, 255, 255, 100), SKColors.Transparent], [0, 0.55f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = fade, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) };
            using var cone = new SKPathBuilder();
            cone.MoveTo(Width / 2f - 7, Height);
            cone.LineTo(Width / 2f + 7, Height);
            cone.LineTo(Width * 0.88f, 0);
            cone.LineTo(Width * 0.12f, 0);
            cone.Close();
            using var path = cone.Detach();
            canvas.DrawPath(path, paint);
        }, "stage haze"));
    }
}
