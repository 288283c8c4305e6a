using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.Menu;

/// <summary>Covers the whole screen with tiles, column by column, and uncovers it again.</summary>
public sealed class ScreenWipe : Component
{
    const int Columns = 16;
    const int Rows = 9;
    const float TotalSeconds = 1.5f;

    // Shares of a sweep: how far the starts of columns and rows lie apart, and how long one tile grows.
    const float SweepShare = 0.61f;
    const float RowShare = 0.06f;
    const float TileShare = 0.33f;

    const float Overlap = 1.34f;
    const float BackdropFrom = 0.72f;
    const string TileImage = "ui/wipe_tile.png";

    // One talent's theme brings tiles of its own.
    const string ThemeTile = "sekkorin/elkavin_tile_approved";

    internal static readonly Color TileColor = new(0.02f, 0.02f, 0.05f);

    Node[]? tiles;
    Picture? backdrop;

    /// <summary>The length of one sweep.</summary>
    public static float Duration => TotalSeconds / 2;

    public IEnumerator Cover(float seconds) => Sweep(true, seconds);

    public IEnumerator Uncover(float seconds) => Sweep(false, seconds);

    protected override void OnCreated()
    {
        Build();
        SetBlocking(false);
    }

    protected override void OnEnabled() => GameOptions.ImageQualityChanged += ApplyTileSkin;

    protected override void OnDisabled() => GameOptions.ImageQualityChanged -= ApplyTileSkin;

    protected override void OnResized() => ApplyTileSkin();

    IEnumerator Sweep(bool covering, float seconds)
    {
        Build();
        ApplyTileSkin();
        SetBlocking(true);
        var duration = seconds > 0 ? seconds : Duration;
        for (var t = 0f; t < duration;)
        {
            t += Clock.UnscaledDelta;
            Apply(t, covering, duration);
            yield return null;
        }
        Apply(duration, covering, duration);
        if (!covering) SetBlocking(false);
    }

    /// <summary>How the wipe looks so many seconds into a sweep.</summary>
    internal void Apply(float t, bool covering, float duration)
    {
        var progress = Math.Clamp(t / duration, 0, 1);
        backdrop!.Color = TileColor.WithAlpha(Math.Clamp(((covering ? progress : 1 - progress) - BackdropFrom) / (1 - BackdropFrom), 0, 1));
        for (var i = 0; i < tiles!.Length; i++)
        {
            var (row, column) = (i / Columns, i % Columns);
            var start = duration * (RowShare * row / (Rows - 1) + SweepShare * column / (Columns - 1));
            var grown = Math.Clamp((t - start) / (duration * TileShare), 0, 1);
            Scale(tiles[i], covering ? grown : 1 - grown);
        }
    }

    void Build()
    {
        if (tiles is not null) return;
        backdrop = Get<Picture>() ?? Node.Add<Picture>();
        backdrop.Color = Color.Clear;
        tiles = new Node[Columns * Rows];
        for (var i = 0; i < tiles.Length; i++)
        {
            tiles[i] = new($"Tile_{i % Columns}_{i / Columns}", Node);
            tiles[i].Add<Picture>(picture => picture.PointerTarget = false);
            Scale(tiles[i], 0);
        }
        ApplyTileSkin();
    }

    void ApplyTileSkin()
    {
        if (tiles is null) return;
        var theme = TalentThemeAssets.IsSekkorin ? TalentThemeAssets.Load(ThemeTile) : null;
        var sprite = theme ?? CardArtLibrary.GetByRelativePath(TileImage);
        var cell = Node.Rect.Size / new Vector2(Columns, Rows);
        var aspect = sprite is { Height: > 0 } ? sprite.Width / (float)sprite.Height : 1;
        // The tiles keep their picture's shape and still reach over their neighbours both ways.
        var height = MathF.Max(cell.Y * Overlap, cell.X * Overlap / aspect);
        for (var i = 0; i < tiles.Length; i++)
        {
            var place = new Vector2(i % Columns + 0.5f, i / Columns + 0.5f);
            tiles[i].Place(Anchor.Center, cell * place - Node.Rect.Size / 2, new(aspect * height, height));
            if (tiles[i].Get<Picture>() is { } picture) (picture.Sprite, picture.Color) = (sprite, theme is null ? TileColor : Color.White);
        }
    }

    void SetBlocking(bool on)
    {
        if (Get<Group>() is { } group) (group.BlocksPointer, group.Interactable) = (on, false);
    }

    // What has no size still costs a look at it in every frame.
    static void Scale(Node tile, float scale) => (tile.Scale, tile.Active) = (new(scale, scale, 1), scale > 0);
}
