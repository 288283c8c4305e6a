using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

// The crowd stands with its back to us: heads and shoulders against the light, right arms up.
public sealed partial class StageModel
{
    static readonly Color Silhouette = new(0.012f, 0.014f, 0.035f);

    static Sprite? body;

    void AddCrowd()
    {
        var person = 0;
        foreach (var (distance, count, step) in new[] { (6.6f, 19, 1.26f), (8.2f, 18, 1.16f) })
            for (var i = 0; i < count; i++)
            {
                // No two stand alike, and the same crowd comes every time.
                var shift = MathF.Sin(person * 12.9898f) * 0.22f;
                var height = MathF.Sin(person * 78.233f) * 0.12f;
                AddPerson(person++, new((i - (count - 1) / 2f) * step + shift, height + 0.1f + (distance - 6.6f) * 0.12f, distance));
            }
        // On high windows more of the crowd would be seen than there is.
        AddFlat("Pit", Root, new(0, -4.3f, 8.3f), new(34, 10), null, Silhouette);
    }

    void AddPerson(int index, Vector3 place)
    {
        var name = $"CrowdPerson_{index}";
        var person = new Node(name, Root) { LocalPosition = place };
        // A right arm is on our right: we see them from behind.
        var shoulder = new Vector3(-0.24f, 0.62f, 0);
        AddFlat(name + "_Arm_Right", person, shoulder + new Vector3(-0.03f, 0.25f, 0), new(0.13f, 0.56f), SoftShape.Rectangle(5, 1), Silhouette);
        _ = new Node(name + "_Hand_Right", person) { LocalPosition = shoulder + new Vector3(-0.03f, 0.45f, 0) };
        var stick = new Node(name + "_Lightstick", person) { LocalPosition = shoulder + new Vector3(-0.03f, 0.68f, 0) };
        var halo = AddFlat("Halo", stick, default, new(0.34f, 0.72f), SoftShape.Rectangle(3, 11), Color.White.WithAlpha(0.5f));
        var core = AddFlat("Core", stick, default, new(0.065f, 0.4f), SoftShape.Rectangle(2, 1), Color.White);
        stick.Add<StageGlow>(glow => (glow.Core, glow.Halo) = (core.Get<Picture>(), halo.Get<Picture>()));
        _ = new Node(name + "_Shoulders", person) { LocalPosition = new(0, 0.62f, 0) };
        AddFlat("Body", person, new(0, 0.25f, 0), new(0.9f, 1.5f), body ??= PaintBody(), Silhouette).Get<Picture>()!.Type = PictureType.Simple;
    }

    static Sprite PaintBody() => new(Texture.Paint(180, 300, canvas =>
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawOval(90, 44, 33, 40, paint);
        canvas.DrawRoundRect(new SKRect(74, 70, 106, 110), 8, 8, paint);
        canvas.DrawRoundRect(new SKRect(26, 98, 154, 340), 42, 42, paint);
    }, "stage crowd"));
}
