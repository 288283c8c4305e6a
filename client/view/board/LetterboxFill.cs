using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>Fills what a fitted screen leaves free of the window with a dark blur of the screen's own background.</summary>
public sealed class LetterboxFill : Component
{
    const double CheckSeconds = 1;
    const float LeastAlpha = 0.5f;
    const int LeastWidth = 256;
    const float LeastCover = 0.95f;

    static readonly Color Tint = new(0.45f, 0.45f, 0.5f);

    static LetterboxFill? instance;

    double nextCheck;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (instance.IsAlive()) return;
        var node = new Node(nameof(LetterboxFill));
        Scenes.Keep(node);
        instance = node.Add<LetterboxFill>();
    }

    public static void ApplyAll()
    {
        foreach (var fitter in Scenes.FindAll<BoardFitter>()) Apply(fitter);
    }

    protected override void OnEnabled() => Scenes.Loaded += CheckSoon;

    protected override void OnDisabled() => Scenes.Loaded -= CheckSoon;

    protected override void OnLateUpdate()
    {
        if (Clock.UnscaledTime < nextCheck) return;
        nextCheck = Clock.UnscaledTime + CheckSeconds;
        ApplyAll();
    }

    void CheckSoon(string scene) => nextCheck = 0;

    static void Apply(BoardFitter fitter)
    {
        if (fitter.Node.Parent is not { } parent) return;
        var source = BackgroundOf(fitter);
        var fill = parent.Child(nameof(LetterboxFill));
        if (fill is null)
        {
            if (source is null) return;
            fill = new Node(nameof(LetterboxFill), parent).Stretch();
            fill.Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (Tint, false));
            fill.Add<LetterboxBlur>();
        }
        if (fitter.Node.Index < fill.Index) fill.Index = fitter.Node.Index;
        var picture = fill.Get<Picture>()!;
        var blur = fill.Get<LetterboxBlur>()!;
        picture.Enabled = source is not null;
        if (source is not null && (blur.Source != source || picture.Sprite is null)) picture.Sprite = new(blur.Blur(source));
    }

    /// <summary>The first picture that covers the whole screen.</summary>
    static Texture? BackgroundOf(BoardFitter fitter)
    {
        var least = fitter.Node.ScreenRect().Size * LeastCover;
        foreach (var picture in fitter.Node.GetAllInChildren<Picture>())
        {
            // What is cut in nine is a frame, not a picture of something.
            if (!picture.IsActive || picture.Type == PictureType.Sliced || picture.Color.A < LeastAlpha || picture.Sprite?.Texture is not { IsReleased: false, Width: >= LeastWidth } texture) continue;
            var seen = picture.Node.ScreenRect().Size;
            if (seen.X >= least.X && seen.Y >= least.Y) return texture;
        }
        return null;
    }
}
