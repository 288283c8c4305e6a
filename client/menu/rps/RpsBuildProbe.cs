/*
 * Runs a check of the loading screen from the command line. Run puts the probe on a kept node, and
 * its Check routine forces the screen into view, changes the theme twice, prepares a round and
 * inspects the picture of every sign. Success leaves a screenshot and a verdict and quits; any
 * problem it finds goes through Fail, which quits with code 1.
 */
using System.Collections;
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

/// <summary>Looks whether a finished program shows all five signs before a match, writes down what it saw, and ends.</summary>
public sealed class RpsBuildProbe : Component
{
    /// <summary>The switch that starts it; the file for the verdict follows.</summary>
    public const string Flag = "-probar-rps";

    /// <summary>
    /// Three buttons to pick from and the icons of the two hands.
    /// </summary>
    const int Signs = 5;
    const int Width = 1280;
    const int Height = 720;

    /// <summary>
    /// These names have to follow BuiltInSigns, and those below SkinSigns; a renamed picture fails
    /// the check otherwise.
    /// </summary>
    static readonly string[] Usual = ["hand_rock", "hand_paper", "hand_scissors"];
    static readonly string[] Talents = ["rps_rock_simple", "rps_paper_simple", "rps_scissors_approved"];

    string output = "";

    /// <summary>A start hook, after the first scene.</summary>
    public static void Run() => Run(Environment.GetCommandLineArgs());

    internal static void Run(string[] words)
    {
        var place = Array.IndexOf(words, Flag);
        // A switch without a file after it is ignored: in a list of two words with the switch at
        // 1, 1 + 1 reaches the length.
        if (place < 0 || place + 1 >= words.Length) return;
        var node = new Node(nameof(RpsBuildProbe));
        Scenes.Keep(node);
        node.Add<RpsBuildProbe>(probe => probe.output = words[place + 1]);
    }

    protected override void OnStarted() => StartRoutine(Check());

    IEnumerator Check()
    {
        yield return null;
        if (Scenes.FindAll<LoadingScreenView>(includeInactive: true).FirstOrDefault() is not { } view)
        {
            Fail("Loading scene view missing");
            yield break;
        }
        SelectedTalentTheme.Set("Selgravis Nuvarel");
        // A node shows only if all its parents are active. Waking the view can also apply a look
        // under the first theme, before PrepareRound applies the second.
        for (var node = view.Node; node is not null; node = node.Parent) node.Active = true;
        yield return null;
        SelectedTalentTheme.Set("Krosivel Tesk'avel");
        view.PrepareRound("Who goes first", "Pick your hand before time runs out");
        view.SetCountdown(10, 10);
        yield return null;

        // The same condition by which ApplyTalentSkin decides, so the probe expects the look that
        // the view should be wearing.
        var talent = TalentThemeAssets.IsSekkorin && TalentThemeAssets.Available;
        var images = view.Node.GetAllInChildren<Picture>(includeInactive: true).Where(view.OwnsSignGraphic).ToList();
        foreach (var image in images)
        {
            var name = Path.GetFileNameWithoutExtension(image.Sprite?.Name);
            // A picture without a sprite has no name, is in neither list and therefore fails.
            var valid = (talent ? Talents : Usual).Contains(name) && image.PreserveAspect && (!talent || image.Get<RpsHoverAura>() is not null);
            Log.Info($"[RPS probe] {image.Node.Name} = {name ?? "MISSING"} valid={valid}");
            if (valid) continue;
            Fail("Invalid symbol: " + image.Node.Name);
            yield break;
        }
        // The loop judges just the pictures it finds; a missing one, or an empty list, shows up
        // only in the count.
        if (images.Count != Signs)
        {
            Fail($"Expected five symbols, found {images.Count}");
            yield break;
        }

        ShowAlone(view.Node);
        yield return null;
        // The screenshot goes next to the verdict: out.txt gets out.txt.png.
        using (var seen = Renderer.Capture())
        using (var picture = seen.Cut(new(Vector2.Zero, App.Screen.Size), Width, Height))
            File.WriteAllBytes(output + ".png", picture.ToPng());
        File.WriteAllText(output, "OK: five compiled RPS sprites survive theme changes; mode=" + (talent ? "downloaded Sekkorin with auras" : "base without a downloaded theme"));
        Log.Info("[RPS probe] RESULTADO: OK");
        App.Quit();
    }

    /// <summary>Takes away whatever could lie over the screen.</summary>
    static void ShowAlone(Node screen)
    {
        // Climbs to the topmost node and switches off the siblings on every level, so that only
        // the screen's own branch is left.
        var root = screen;
        for (; root.Parent is { } parent; root = parent)
        {
            if (root.Get<Group>() is { } group) group.Alpha = 1;
            foreach (var other in parent.Children)
                if (other != root) other.Active = false;
        }
        // Canvases in other trees aren't reached by the climb.
        foreach (var canvas in Scenes.FindAll<Canvas>())
            if (canvas.IsRoot && canvas.Node != root) canvas.Node.Active = false;
    }

    /// <summary>
    /// Doesn't stop the routine, so callers have to leave it themselves right afterwards.
    /// </summary>
    void Fail(string problem)
    {
        File.WriteAllText(output, "FAIL: " + problem);
        Log.Error("[RPS probe] " + problem);
        App.Quit(1);
    }
}
