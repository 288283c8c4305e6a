/*
 * Ties one picture element to one lease in the art cache. Show records what is wanted and Load
 * asks for it; the callback fills the element, binds the finish and surface components and tells
 * the caller. A change of language or quality runs Load again, and disabling ends the lease but
 * keeps the wish, so that enabling loads it afresh. Each Release raises generation, which makes
 * answers to earlier requests count for nothing.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Data;

/// <summary>Keeps a picture element filled with a card's art, or with any picture by its path.</summary>
public sealed class CardArtBinding : Component
{
    const int CriticalPriority = 2;

    Picture? image;
    CardDefinition? definition;
    string? path;
    bool small;
    int priority;
    int generation;
    ArtCache.Lease? lease;
    Action<Sprite?>? ready;
    Sprite? loadedSprite;

    /// <summary>Whether a picture is still on its way that a screen should not be shown without.</summary>
    public bool CriticalPending => priority >= CriticalPriority && IsActive && lease is not null && ArtCache.IsPending(Wanted, small);

    /// <summary>
    /// Worked out at each use, since the same card can have another path after a change of
    /// language.
    /// </summary>
    string? Wanted => definition is null ? path : CardArtLibrary.PathFor(definition);

    /// <summary>Shows a card's art. The callback hears of every picture that arrives, and of none when there is none.</summary>
    public static void Bind(Picture? image, CardDefinition? card, bool thumbnail, int priority, Action<Sprite?>? ready = null) =>
        On(image)?.Show(card, null, thumbnail, priority, ready);

    /// <summary>The same with the card's finish, unless the element already has one.</summary>
    public static void WithFoil(Picture? image, CardDefinition? card, bool thumbnail, int priority, Action<Sprite?>? ready = null)
    {
        if (!image.IsAlive()) return;
        if (image.Get<CardImageFinish>() is null && image.Get<CardSurface25D>() is null) image.Node.Add<CardImageFinish>();
        Bind(image, card, thumbnail, priority, ready);
    }

    public static void Path(Picture? image, string? path, bool thumbnail, int priority, Action<Sprite?>? ready = null) =>
        On(image)?.Show(null, path, thumbnail, priority, ready);

    /// <summary>Shows nothing and forgets what was shown.</summary>
    public static void Clear(Picture? image)
    {
        if (!image.IsAlive()) return;
        if (image.Get<CardArtBinding>() is { } binding)
        {
            binding.Release();
            (binding.definition, binding.path, binding.ready, binding.loadedSprite) = (null, null, null, null);
        }
        (image.Sprite, image.Enabled) = (null, false);
        image.Get<CardImageFinish>()?.Bind(null);
        image.Get<CardSurface25D>()?.Bind(null, hidden: false);
    }

    public static bool CriticalPendingIn(Node? root) =>
        root.IsAlive() && root.GetAllInChildren<CardArtBinding>().Any(binding => binding.CriticalPending);

    static CardArtBinding? On(Picture? image)
    {
        if (!image.IsAlive()) return null;
        var binding = image.Node.GetOrAdd<CardArtBinding>();
        binding.image ??= image;
        return binding;
    }

    void Show(CardDefinition? card, string? file, bool thumbnail, int urgency, Action<Sprite?>? callback)
    {
        // The same wish with a live lease needs no new request. A load still under way calls the
        // new callback, because it reads the ready field only when it answers.
        if (definition == card && path == file && small == thumbnail && lease is not null)
        {
            ready = callback;
            RestoreLoaded();
            return;
        }
        (definition, path, small, priority, ready) = (card, file, thumbnail, urgency, callback);
        Load(preserveCurrentWhileReloading: false);
    }

    void Load() => Load(preserveCurrentWhileReloading: false);

    void Load(bool preserveCurrentWhileReloading)
    {
        if (!this.IsAlive()) return;
        Release();
        // Read after Release, which raises the number; taken before, it would never match and the
        // answers would be dropped.
        var ticket = generation;
        // When preserving, the old picture stays up until the new one comes; its lease is gone,
        // but the element still shows it, so trimming leaves it.
        if (!preserveCurrentWhileReloading)
        {
            loadedSprite = null;
            Fill(null);
        }
        BindFinish();
        BindSurface();
        // An inactive element asks for nothing; OnEnabled loads later, as lease is still null.
        if (!IsActive) return;
        lease = ArtCache.Request(Wanted, small, priority, sprite =>
        {
            // A failed load arrives here as null, hides the element and reaches ready too. The
            // lease stays, so a later try that succeeds calls this again.
            if (!this.IsAlive() || generation != ticket) return;
            loadedSprite = sprite;
            Fill(sprite);
            BindFinish();
            ready?.Invoke(sprite);
            BindSurface();
        });
    }

    void OnImageQualityChanged()
    {
        if (IsActive && Wanted is not null) Load(preserveCurrentWhileReloading: true);
    }

    void RestoreLoaded()
    {
        Fill(loadedSprite);
        BindFinish();
        BindSurface();
        if (loadedSprite is not null) ready?.Invoke(loadedSprite);
    }

    void Fill(Sprite? sprite)
    {
        if (image.IsAlive()) (image.Sprite, image.Enabled) = (sprite, sprite is not null);
    }

    void BindFinish() => Get<CardImageFinish>()?.Bind(definition);

    void BindSurface() => Get<CardSurface25D>()?.Bind(definition, hidden: false);

    void Release()
    {
        generation++;
        lease?.Dispose();
        lease = null;
    }

    protected override void OnCreated() => image ??= Get<Picture>();

    protected override void OnEnabled()
    {
        Loc.Changed += Load;
        GameOptions.ImageQualityChanged += OnImageQualityChanged;
        // Nothing is loaded before the first Show or after Clear, when there is neither card nor
        // path.
        if (image is not null && (definition ?? (object?)path) is not null && lease is null) Load();
    }

    protected override void OnDisabled()
    {
        Loc.Changed -= Load;
        GameOptions.ImageQualityChanged -= OnImageQualityChanged;
        // The pin ends and the element lets go of the texture, so the cache may free it; card and
        // path stay for OnEnabled.
        Release();
        loadedSprite = null;
        Fill(null);
    }
}
