using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Menu;

// Across from the player's deck one oshi after another drifts by.
public sealed partial class MultiplayerHub
{
    const double CycleSeconds = 4.5;
    const double FadeSeconds = 0.6;
    const float CardAspect = 1.3968253f;

    static readonly Color RoomArtShade = new(0.62f, 0.62f, 0.62f, 0.2f);

    /// <summary>Prepared while it can't be seen yet.</summary>
    Picture? staged;
    List<CardDefinition>? oshis;
    CardDefinition? pending;
    bool pendingReady;
    double nextSwap;
    double? fadeStart;
    int generation;
    Vector2 artHome;

    /// <summary>The picture of the oshi; its node's parent gives it its width.</summary>
    public Picture? VsArt { get; set; }

    void BeginCarousel()
    {
        if (VsArt is null) return;
        artHome = VsArt.Node.Position;
        (VsArt.PreserveAspect, VsArt.PointerTarget) = (false, false);
        staged = new Node("OshiArt_Preloaded", VsArt.Node.Parent) { Index = VsArt.Node.Index }.Place(Anchor.Center, artHome, VsArt.Node.Size)
            .Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (Color.White.WithAlpha(0), false));
        if (VsArt.Node.Parent?.Child("Shade") is { } shade)
        {
            if (shade.Get<Picture>() is { } picture) picture.Color = RoomArtShade;
            shade.SetAsLastChild();
        }
        Fit(VsArt);
        Fit(staged);
    }

    void EndCarousel()
    {
        if (staged.IsAlive()) CardArtBinding.Clear(staged);
    }

    void EnterCarousel()
    {
        if (VsArt is { Sprite: null } && RandomOshi() is { } oshi) ShowOshi(VsArt, oshi, null);
        nextSwap = Clock.UnscaledTime + CycleSeconds;
    }

    void TurnCarousel()
    {
        if (VsArt is null || staged is null) return;
        var t = Clock.UnscaledTime;
        foreach (var art in new[] { VsArt, staged })
        {
            art.Node.Position = artHome + new Vector2(8 * (float)Math.Sin(0.21 * t), 6 * (float)Math.Sin(0.17 * t + 1));
            art.Node.Scale = new(1 + 0.01f * (float)Math.Sin(0.13 * t));
        }
        if (pending is null && fadeStart is null && t >= nextSwap) Prepare(staged, t);
        if (pendingReady) fadeStart ??= t;
        if (fadeStart is { } start) Fade(staged, (float)Math.Clamp((t - start) / FadeSeconds, 0, 1), t);
    }

    void Prepare(Picture next, double now)
    {
        (pending, pendingReady) = (RandomOshi(), false);
        if (pending is null)
        {
            nextSwap = now + CycleSeconds;
            return;
        }
        next.Color = next.Color.WithAlpha(0);
        var asked = ++generation;
        ShowOshi(next, pending, art =>
        {
            // Only the latest question counts.
            if (asked != generation || pending is null) return;
            if (art is not null) pendingReady = true;
            else (pending, nextSwap) = (null, Clock.UnscaledTime + CycleSeconds);
        });
    }

    void Fade(Picture next, float share, double now)
    {
        VsArt!.Color = VsArt.Color.WithAlpha(1 - share);
        next.Color = next.Color.WithAlpha(share);
        if (share < 1) return;
        (VsArt, staged) = (next, VsArt);
        (pending, pendingReady, fadeStart, nextSwap) = (null, false, null, now + CycleSeconds);
    }

    CardDefinition? RandomOshi()
    {
        oshis ??= [.. CardCatalog.All.Where(static card => card.CardType == CardType.OshiVeskamem).DistinctBy(static card => card.CardNumber)];
        return oshis.Count > 0 ? oshis[Random.Shared.Next(oshis.Count)] : null;
    }

    static void ShowOshi(Picture image, CardDefinition oshi, Action<Sprite?>? ready) =>
        CardArtBinding.WithFoil(image, oshi, thumbnail: false, priority: 3, art =>
        {
            Fit(image);
            ready?.Invoke(art);
        });

    /// <summary>As wide as its room, and as high as that makes it.</summary>
    static void Fit(Picture image)
    {
        if (!image.IsAlive() || image.Node.Parent is not { Width: > 1 } clip) return;
        var aspect = image.Sprite is { Width: > 0 } sprite ? sprite.Height / sprite.Width : CardAspect;
        image.Node.Place(Anchor.Center, image.Node.Position, new(clip.Width, clip.Width * aspect));
        image.Node.Scale = Vector3.One;
    }
}
