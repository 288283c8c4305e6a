using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Settings;

/// <summary>Sound, screen, pictures and background: what the player sets takes effect at once.</summary>
public sealed partial class OptionsPanelView : Component
{
    List<(int Width, int Height)> sizes = [];

    // What the scene supplies; the panel goes without what is missing.
    public Slider? Volume { get; set; }
    public Label? VolumeValue { get; set; }
    public Slider? Music { get; set; }
    public Label? MusicValue { get; set; }
    public OptionStepper? Resolution { get; set; }
    public OptionStepper? Quality { get; set; }
    public OptionStepper? Window { get; set; }
    public OptionStepper? Fps { get; set; }
    public OptionStepper? Background { get; set; }
    public Toggle? VSync { get; set; }

    protected override void OnCreated()
    {
        sizes = GameOptions.Choices();
        BindShare(Volume, VolumeValue, GameOptions.Volume, value => GameOptions.Volume = value);
        BindShare(Music, MusicValue, GameOptions.MusicVolume, value => GameOptions.MusicVolume = value);
        Bind(Quality, QualityLabels(), GameOptions.ImageQuality, level => GameOptions.ImageQuality = level);
        BindWindow();
        Bind(Fps, FpsLabels(), Math.Max(0, Array.IndexOf(GameOptions.FpsChoices, GameOptions.FpsCap)), index => GameOptions.FpsCap = GameOptions.FpsChoices[index]);
        VSync?.SetQuietly(GameOptions.VSync);
        VSync?.Changed = on => GameOptions.VSync = on;
        Bind(Background, BackgroundLabels(), GameOptions.Background, index => GameOptions.Background = index);
        Loc.Changed += Relabel;
        AccountStore.Changed += RefreshSession;
    }

    protected override void OnDestroyed()
    {
        Loc.Changed -= Relabel;
        AccountStore.Changed -= RefreshSession;
    }

    static void BindShare(Slider? slider, Label? text, float share, Action<float> keep)
    {
        slider?.SetQuietly(share);
        Show(share);
        slider?.Changed = value =>
        {
            keep(value);
            Show(value);
        };

        void Show(float value) => text?.Text = $"{MathF.Round(value * 100)}%";
    }

    static void Bind(OptionStepper? stepper, IEnumerable<string> labels, int index, Action<int> keep)
    {
        if (stepper is null) return;
        stepper.SetOptions(labels, index);
        stepper.Changed += keep;
    }

    void BindWindow()
    {
        Bind(Window, ModeLabels(), (int)GameOptions.Mode, mode =>
        {
            GameOptions.Mode = (WindowMode)mode;
            ShowResolution();
        });
        if (Resolution is null) return;
        Resolution.Changed += index => GameOptions.Resolution = sizes[index];
        ShowResolution();
    }

    /// <summary>A window without borders is always as large as the desktop.</summary>
    void ShowResolution()
    {
        var desktop = GameOptions.FollowsDesktop(GameOptions.Mode);
        Resolution?.SetOptions(sizes.Select(size => $"{size.Width} x {size.Height}"), GameOptions.IndexOf(sizes, desktop ? GameOptions.Desktop() : GameOptions.Resolution));
        Resolution?.SetInteractable(!desktop);
    }

    void Relabel()
    {
        RefreshSession();
        Quality?.Relabel(QualityLabels());
        Window?.Relabel(ModeLabels());
        Fps?.Relabel(FpsLabels());
        Background?.Relabel(BackgroundLabels());
    }

    static string[] QualityLabels() =>
        [Loc.T("options.quality_lowest"), Loc.T("options.quality_good"), Loc.T("options.quality_high"), Loc.T("options.quality_maximum")];

    static string[] ModeLabels() => [Loc.T("options.mode_windowed"), Loc.T("options.mode_borderless"), Loc.T("options.mode_fullscreen")];

    static IEnumerable<string> FpsLabels() => GameOptions.FpsChoices.Select(cap => cap == 0 ? Loc.T("options.fps_unlimited") : $"{cap}");

    static IEnumerable<string> BackgroundLabels() => [Loc.T("options.bg_original"), .. Playmats.All.Select(playmat => playmat.Title)];
}
