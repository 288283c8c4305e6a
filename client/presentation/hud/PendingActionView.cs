using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Tutorial;

namespace VeskaTCG.View;

/// <summary>Says for a moment, over everything else, what the match waits for.</summary>
public sealed class PendingActionView : Component
{
    /// <summary>Seconds that an instruction stays on the screen.</summary>
    public const float Duration = 1;

    const int Order = 3200;

    /// <summary>Where the tutorial's guide is above it and what the guide points at is not below it.</summary>
    const float BelowTheGuide = 276;

    /// <summary>Owns what is said only once.</summary>
    static readonly object Passing = new();

    static readonly Dictionary<object, Entry> entries = [];
    static PendingActionView? instance;
    static int order;

    object? visibleOwner;
    float remaining;
    Label label = null!;
    Node plate = null!;

    /// <summary>What stands on the screen now; empty when nothing does.</summary>
    public static string Shown => instance.IsAlive() ? instance.label.Text : "";

    /// <summary>Keeps an instruction for as long as its owner lives, and shows the most pressing one.</summary>
    /// <param name="height">How far above the middle of the screen it appears, where something else stands in the middle.</param>
    public static void Show(object? owner, string? text, int priority, float height = 0)
    {
        if (owner is null) return;
        if (string.IsNullOrWhiteSpace(text))
        {
            Hide(owner);
            return;
        }
        if (!instance.IsAlive()) instance = Create();
        // What stands below an instruction explains it, where there is room and time to read.
        entries[owner] = new(text.Split('\n')[0], priority, ++order, height);
        Flash();
    }

    public static void Hide(object? owner)
    {
        if (owner is null) return;
        entries.Remove(owner);
        if (instance.IsAlive() && instance.visibleOwner == owner) instance.Clear();
    }

    /// <summary>Shows the most pressing instruction again; false when there is none.</summary>
    public static bool Flash()
    {
        if (!instance.IsAlive()) return false;
        var live = entries.Where(entry => IsLive(entry.Key)).ToList();
        if (live.Count == 0) return false;
        var (owner, best) = live.MaxBy(entry => (entry.Value.Priority, entry.Value.Order));
        instance.Write(owner, best.Text, best.Height);
        return true;
    }

    /// <summary>Says something once, for as long as it takes to read, such as why a card can't be played.</summary>
    public static void Tell(string? text)
    {
        const float SecondsPerLetter = 0.045f;
        if (string.IsNullOrWhiteSpace(text)) return;
        if (!instance.IsAlive()) instance = Create();
        instance.Write(Passing, text);
        instance.remaining = Math.Max(Duration, text.Length * SecondsPerLetter);
    }

    static bool IsLive(object owner) => owner switch
    {
        Component component => component.IsActive,
        Node node => node.IsAlive(),
        _ => true,
    };

    static PendingActionView Create()
    {
        entries.Clear();
        var root = new Node("PendingAction");
        root.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (Order, CanvasFit.Whole));
        return root.Add<PendingActionView>();
    }

    protected override void OnCreated()
    {
        var place = new Node("Instruction", Node) { Size = new(1100, 160) };
        plate = new Node("Plate", place);
        plate.Surface(Style.Night.WithAlpha(0.94f), corner: 24);
        foreach (var picture in plate.GetAllInChildren<Picture>(includeInactive: true)) picture.PointerTarget = false;
        plate.Active = false;
        var text = new Node("Text", place).Stretch();
        label = text.Write(30, color: new(1, 0.88f, 0.12f)).Fit(22);
        label.RichText = false;
        text.Add<Outline>(outline => (outline.Color, outline.Offset) = (Color.Black.WithAlpha(0.95f), new(2, -2)));
    }

    protected override void OnLateUpdate()
    {
        foreach (var owner in entries.Keys.Where(owner => !IsLive(owner)).ToList()) Hide(owner);
        if (visibleOwner is null) return;
        remaining -= Math.Max(0, Clock.UnscaledDelta);
        // Whoever is being told how the game goes has nothing to do yet.
        if (remaining <= 0 || TutorialRun.IsExplaining || visibleOwner != Passing && !entries.ContainsKey(visibleOwner)) Clear();
    }

    protected override void OnDestroyed()
    {
        if (instance != this) return;
        instance = null;
        entries.Clear();
    }

    void Write(object owner, string text, float height = 0)
    {
        plate.Parent!.Position = new(0, height == 0 && TutorialRun.IsAsking ? BelowTheGuide : height);
        (visibleOwner, remaining) = (owner, Duration);
        (label.Font, label.Text) = (Loc.CurrentFont(), GameLogCardMarkup.Plain(text));
        plate.Size = new(Math.Min(label.PreferredWidth, label.Node.Width) + 72, label.PreferredHeight + 32);
        plate.Active = true;
    }

    void Clear()
    {
        (visibleOwner, remaining, label.Text) = (null, 0, "");
        plate.Active = false;
    }

    sealed record Entry(string Text, int Priority, int Order, float Height);
}
