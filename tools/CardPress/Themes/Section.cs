using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>A theme's picture for one part of the screens, of this size there.</summary>
/// <param name="Sharpness">Pixels for each unit.</param>
/// <param name="Window">Where a card shows through, in units.</param>
sealed record Section(string Asset, float Width, float Height, float Sharpness, Action<Livery> Draw, SKRect Window = default)
{
    /// <summary>The game shows the corners and the middle of a panel's picture at this share of the panel, and stretches what lies between them.</summary>
    const float PanelShare = 0.6f;

    static readonly float[] Cuts = [0, 0.22f, 0.45f, 0.55f, 0.78f, 1];
    static readonly float[] Shown = [0, 0.22f * PanelShare, 0.5f - (0.05f * PanelShare), 0.5f + (0.05f * PanelShare), 1 - (0.22f * PanelShare), 1];

    public int PixelWidth => (int)MathF.Round(Width * Sharpness);

    public int PixelHeight => (int)MathF.Round(Height * Sharpness);

    /// <summary>Whether the game shows it as it is drawn; all others are panels.</summary>
    bool IsEven => Asset is "card_frame" or "input_search";

    /// <summary>Its line in the pack's list of sections.</summary>
    public object Entry => new
    {
        asset = Asset,
        width = Width,
        height = Height,
        cropX = 0,
        cropY = 0,
        cropWidth = PixelWidth,
        cropHeight = PixelHeight,
        apertureX = Window.Left * Sharpness,
        apertureY = Window.Top * Sharpness,
        apertureWidth = Window.Width * Sharpness,
        apertureHeight = Window.Height * Sharpness,
    };

    /// <param name="inside">What is painted on it. It keeps its shape only where the panel has this very shape.</param>
    public static Section Panel(string asset, float width, float height, float sharpness = 0.8f, Action<Livery>? inside = null) =>
        new(asset, width, height, sharpness, livery => livery.Panel(width, height, Shown[1] * MathF.Min(width, height), () => inside?.Invoke(livery)));

    /// <summary>Draws it squeezed wherever the game will stretch it.</summary>
    public void Print(SKCanvas canvas, Func<Easel, Livery> liveryOn)
    {
        using var recorder = new SKPictureRecorder();
        using (var easel = new Easel(recorder.BeginRecording(new SKRect(0, 0, Width, Height), useRTree: true)))
            Draw(liveryOn(easel));
        using var picture = recorder.EndRecording();
        var shown = IsEven ? Cuts : Shown;
        for (var row = 1; row < Cuts.Length; row++)
        {
            for (var column = 1; column < Cuts.Length; column++)
            {
                var (from, to) = (Cell(shown, Width, Height), Cell(Cuts, PixelWidth, PixelHeight));
                canvas.Save();
                canvas.ClipRect(to);
                canvas.Translate(to.Left, to.Top);
                canvas.Scale(to.Width / from.Width, to.Height / from.Height);
                canvas.Translate(-from.Left, -from.Top);
                canvas.DrawPicture(picture);
                canvas.Restore();

                SKRect Cell(float[] cuts, float width, float height) => new(cuts[column - 1] * width, cuts[row - 1] * height, cuts[column] * width, cuts[row] * height);
            }
        }
    }
}
