using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>A button that turns a large card over.</summary>
public sealed class CardPreviewFlip : Component
{
    const float DegreesPerSecond = 500;

    CardSurface25D? surface;
    Button? button;
    Label? caption;
    bool reversed;
    bool showing;
    float angle;
    int generation;
    IDisposable? lease;
    Func<Sprite?>? liveBack;

    /// <summary>True when the back is wanted, false when the front is there again.</summary>
    public event Action<bool>? ReversedChanged;

    public bool IsFront => !reversed && angle == 0;

    /// <summary>Builds the button, hidden until there is a back to show.</summary>
    public void Setup(CardSurface25D target, Node parent, Vector2 anchor)
    {
        if (button is not null) return;
        surface = target;
        var node = new Node("FlipCard", parent) { AnchorMin = anchor, AnchorMax = anchor, Size = new(290, 64) };
        button = node.AddButton(out caption, 22, new(0.16f, 0.2f, 0.44f));
        button.Click += Toggle;
        RefreshLanguage();
        node.Active = false;
    }

    /// <summary>Puts a deck's sleeve on the back.</summary>
    public void ShowSleeve(string? sleeveId, bool cheerBack)
    {
        Begin();
        var fallback = cheerBack ? CardArtLibrary.CheerBack : CardArtLibrary.CardBack;
        surface?.SetReverseArtwork(fallback);
        if (Sleeves.Find(sleeveId) is not { } sleeve) return;
        var ticket = generation;
        lease = ArtCache.Request(sleeve.ImagePath, small: false, 3, sprite =>
        {
            if (this.IsAlive() && showing && generation == ticket) surface?.SetReverseArtwork(sprite ?? fallback);
        });
    }

    /// <summary>Puts on the back what the card on the board has there at any moment.</summary>
    public void ShowLive(Func<Sprite?>? readBack)
    {
        Begin();
        liveBack = readBack;
        surface?.SetReverseArtwork(readBack?.Invoke());
    }

    public void Clear()
    {
        showing = false;
        generation++;
        lease?.Dispose();
        lease = null;
        liveBack = null;
        ResetFace();
        if (surface.IsAlive()) surface.SetReverseArtwork(null);
        if (button.IsAlive()) button.Node.Active = false;
    }

    /// <summary>Shows the front again at once.</summary>
    public void ResetFace()
    {
        (reversed, angle) = (false, 0);
        if (surface.IsAlive()) surface.SetFlip(0);
        RefreshLanguage();
        ReversedChanged?.Invoke(false);
    }

    public void Toggle()
    {
        if (!showing) return;
        reversed = !reversed;
        RefreshLanguage();
        // On the way back to the front, the end of the turn says so.
        if (reversed || angle == 0) ReversedChanged?.Invoke(reversed);
    }

    protected override void OnUpdate()
    {
        if (!showing || !surface.IsAlive()) return;
        if (liveBack is not null) surface.SetReverseArtwork(liveBack());
        var before = angle;
        var target = reversed ? 180 : 0;
        var step = DegreesPerSecond * Clock.UnscaledDelta;
        angle = Math.Abs(target - angle) <= step ? target : angle + MathF.CopySign(step, target - angle);
        surface.SetFlip(180 * Motion.Smooth(angle / 180));
        if (before > 0 && angle == 0) ReversedChanged?.Invoke(false);
    }

    protected override void OnEnabled() => Loc.Changed += RefreshLanguage;

    protected override void OnDisabled()
    {
        Loc.Changed -= RefreshLanguage;
        Clear();
    }

    void Begin()
    {
        Clear();
        showing = true;
        if (button is null) return;
        button.Node.Active = true;
        ButtonSelectionFeedback.SetAvailable(button, true);
    }

    void RefreshLanguage()
    {
        if (!caption.IsAlive()) return;
        caption.Font = Loc.CurrentFont();
        caption.Text = Loc.T(reversed ? "card.preview_front" : "card.preview_back");
    }
}
