using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>
/// Draws a theme's picture for a part of the screens: corners and centrepiece keep their shape, and only what lies
/// between them stretches.
/// </summary>
public sealed class SectionThemeMesh : Triangles
{
    static readonly float[] Cuts = [0, 0.22f, 0.45f, 0.55f, 0.78f, 1];

    Picture? image;
    (Sprite? Sprite, Color Color) shown;

    protected override Texture? Texture => image?.Sprite?.Texture;

    /// <summary>The five stretches of one side, as six points along it.</summary>
    internal static float[] Split(float start, float length, float native)
    {
        var band = MathF.Max(0, (length - 0.44f * native - 0.1f * native) / 2);
        var middle = start + 0.22f * native + band;
        return [start, start + 0.22f * native, middle, middle + 0.1f * native, start + length - 0.22f * native, start + length];
    }

    protected override void OnCreated()
    {
        image = Get<Picture>();
        PointerTarget = false;
    }

    // The picture itself stays for its place and its pointer, and for whoever asks what is shown.
    protected override void OnEnabled() => image?.Material = Material.Nothing;

    protected override void OnDisabled()
    {
        if (image?.Material == Material.Nothing) image.Material = null;
    }

    protected override void OnLateUpdate()
    {
        if (!image.IsAlive()) return;
        Tint = image.Tint;
        if (shown == (image.Sprite, image.Color)) return;
        shown = (image.Sprite, image.Color);
        MarkDirty();
    }

    protected override void Build(TriangleList shape)
    {
        if (image?.Sprite is not { } sprite || SectionThemeAssets.NameOf(sprite) is not { } asset) return;
        var room = Node.Rect;
        var native = new Vector2(sprite.Width, sprite.Height);
        native *= ScaleFor(asset, room.Size / native);
        var (across, up) = (Split(room.X, room.Width, native.X), Split(room.Y, room.Height, native.Y));
        var uv = sprite.OuterUv;
        for (var row = 0; row < Cuts.Length - 1; row++)
            for (var column = 0; column < Cuts.Length - 1; column++)
                shape.AddQuad(Rect.Between(new(across[column], up[row]), new(across[column + 1], up[row + 1])),
                    new(Along(uv.X, uv.Z, column), Along(uv.Y, uv.W, row), Along(uv.X, uv.Z, column + 1), Along(uv.Y, uv.W, row + 1)), image.Color);

        static float Along(float from, float to, int cut) => Math.Clamp(from + (to - from) * Cuts[cut], 0, 1);
    }

    static float ScaleFor(string asset, Vector2 ratio)
    {
        if (asset == "card_frame") return ratio.X;
        var whole = MathF.Min(ratio.X, ratio.Y);
        return asset.StartsWith("button_", StringComparison.Ordinal) || asset == "input_search" ? whole : 0.6f * whole;
    }
}
