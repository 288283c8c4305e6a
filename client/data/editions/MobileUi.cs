using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>On phones, makes texts and buttons of every screen larger, and keeps buttons off each other.</summary>
public sealed partial class MobileUi : Component
{
    const float TextScale = 1.2f;
    const double ScanSeconds = 1;

    static MobileUi? instance;

    double nextScan;

    /// <summary>Shows the phone's layout on any machine.</summary>
    public static bool Force { get; set; }

    public static bool On => Force || StreamingFiles.OnAndroid;

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (!On || instance.IsAlive()) return;
        var node = new Node(nameof(MobileUi));
        Scenes.Keep(node);
        instance = node.Add<MobileUi>();
    }

    /// <summary>Enlarges whatever is new, or has been given another size since.</summary>
    public static void Scan()
    {
        foreach (var text in Scenes.FindAll<Label>(includeInactive: true)) GrowText(text);
        var buttons = Scenes.FindAll<Button>(includeInactive: true);
        foreach (var button in buttons)
        {
            GrowButton(button, buttons);
            // A row that can be clicked, or a name plate, has no caption in its middle.
            if (button.ShowsState && !HasOwnSize(button.Node)) FitButtonLabels(button);
        }
    }

    protected override void OnEnabled() => Scenes.Loaded += StartAnew;

    protected override void OnDisabled() => Scenes.Loaded -= StartAnew;

    protected override void OnLateUpdate()
    {
        if (Clock.UnscaledTime < nextScan) return;
        nextScan = Clock.UnscaledTime + ScanSeconds;
        Scan();
    }

    void StartAnew(string scene) => nextScan = 0;

    static bool IsBelow(Node node, params ReadOnlySpan<string> names)
    {
        for (var above = node; above is not null; above = above.Parent)
            if (names.Contains(above.Name)) return true;
        return false;
    }
}
