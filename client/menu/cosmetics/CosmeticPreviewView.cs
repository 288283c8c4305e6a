using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Menu;

/// <summary>Shows a picture as large as the screen allows, to be looked at closely.</summary>
public sealed partial class CosmeticPreviewView : Component
{
    const float Nearest = 4;
    const float Step = 0.25f;
    const float ScrollStep = 0.15f;

    static CosmeticPreviewView? instance;

    float zoom = 1;
    Vector2 fit;
    Rect lastSafe;
    Vector2 lastScreen;

    public static void Open(string name, string? path)
    {
        if (!instance.IsAlive())
        {
            instance = new Node("CosmeticPreview").Add<CosmeticPreviewView>();
            instance.Build();
        }
        instance.Show(name, path);
    }

    public void Close()
    {
        CardArtBinding.Clear(art);
        Node.Active = false;
    }

    /// <summary>The size at which a picture is just seen whole.</summary>
    internal static Vector2 Fit(Vector2 image, Vector2 area) =>
        image.X <= 0 || image.Y <= 0 || area.X <= 0 || area.Y <= 0 ? default : image * MathF.Min(area.X / image.X, area.Y / image.Y);

    /// <summary>Keeps a picture's edges from coming into the view.</summary>
    internal static Vector2 ClampPan(Vector2 offset, Vector2 content, Vector2 area)
    {
        var limit = Vector2.Max(default, (content - area) / 2);
        return Vector2.Clamp(offset, -limit, limit);
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    protected override void OnUpdate()
    {
        if (lastSafe == App.Screen.SafeArea && lastScreen == App.Screen.Size) return;
        ApplySafeArea();
        ResetView();
    }

    protected override void OnScroll(PointerEvent pointer) => SetZoom(zoom + ScrollStep * pointer.Scroll.Y);

    protected override void OnDrag(PointerEvent pointer)
    {
        if (art.Sprite is null || zoom <= 1 || !viewport.TryLocalPoint(pointer.Position, out var now) || !viewport.TryLocalPoint(pointer.Position - pointer.Delta, out var before)) return;
        picture.Position = ClampPan(picture.Position + now - before, picture.Size, viewport.Rect.Size);
    }

    void Show(string name, string? path)
    {
        Node.Active = true;
        (title.Text, title.Font) = (name, Loc.CurrentFont());
        credits.Show(ArtworkCredits.ForImage(path));
        Say("cosmetics.loading");
        zoom = 1;
        ApplySafeArea();
        RefreshControls(false);
        CardArtBinding.Path(art, path, thumbnail: false, priority: 3, sprite =>
        {
            if (!Node.Active) return;
            Say(sprite is null ? "cosmetics.image_missing" : "cosmetics.zoom_hint");
            ResetView();
        });
    }

    void ResetView()
    {
        zoom = 1;
        picture.Position = default;
        fit = art.Sprite is { } sprite ? Fit(new(sprite.Width, sprite.Height), viewport.Rect.Size) : default;
        ApplyZoom();
    }

    void SetZoom(float value)
    {
        if (art.Sprite is null) return;
        zoom = Math.Clamp(value, 1, Nearest);
        ApplyZoom();
    }

    void ApplyZoom()
    {
        picture.Size = zoom * fit;
        picture.Position = ClampPan(picture.Position, picture.Size, viewport.Rect.Size);
        zoomText.Text = $"{MathF.Round(zoom * 100)}%";
        RefreshControls(art.Sprite is not null);
    }

    void RefreshControls(bool loaded)
    {
        zoomIn.Interactable = loaded && zoom < Nearest;
        zoomOut.Interactable = loaded && zoom > 1;
        reset.Interactable = loaded;
    }

    void ApplySafeArea()
    {
        (lastSafe, lastScreen) = (App.Screen.SafeArea, App.Screen.Size);
        var screen = Vector2.Max(lastScreen, Vector2.One);
        (safe.AnchorMin, safe.AnchorMax, safe.OffsetMin, safe.OffsetMax) = (lastSafe.Min / screen, lastSafe.Max / screen, default, default);
        Layout.Update();
    }

    void Say(string key) => (status.Text, status.Font) = (Loc.T(key), Loc.CurrentFont());
}
