using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Menu;

/// <summary>Shows on the home screen how far the players have come together on the way to the beta.</summary>
public sealed partial class CommunityProgressView : Component
{
    const double RefreshSeconds = 300;
    const float GrowthPerSecond = 0.35f;
    const float BelowButton = 12;
    const double LightSeconds = 1.8;

    /// <summary>The glint moves in every second frame where the processor draws.</summary>
    const int GlintFrames = 2;

    ScreenStack stack = null!;
    Group? options;
    Node metaButton = null!;
    Data? data;
    bool live;
    bool fetching;
    double nextFetch;
    float shownProgress;

    /// <summary>Adds the bar to the home screen, once, below the way to the tournament decks.</summary>
    public static void Install(ScreenStack? screens, Group? optionsGroup)
    {
        if (screens?.ScreenRect(MenuScreenId.Home) is not { } home || home.Get<CommunityProgressView>() is not null || home.Child("Btn_MetaDecks") is not { } button) return;
        home.Add<CommunityProgressView>(view => (view.stack, view.options, view.metaButton) = (screens, optionsGroup, button));
    }

    /// <summary>Whether a record agrees with itself.</summary>
    public static bool Valid(Data? value)
    {
        if (value is not { schema: 1, total: >= 1, confirmed: >= 0 } || value.confirmed > value.total || !float.IsFinite(value.percent)) return false;
        if (!DateTimeOffset.TryParse(value.updatedAt, CultureInfo.InvariantCulture, DateTimeStyles.None, out _)) return false;
        // Nothing is complete before every goal is.
        var expected = value.confirmed == value.total ? 100 : MathF.Min(MathF.Floor(value.confirmed * 1000f / value.total + 0.5f) / 10, 99.9f);
        return MathF.Abs(expected - value.percent) < 0.001f;
    }

    protected override void OnCreated()
    {
        Build();
        TrySet(BuiltInAssets.Text("Community/effect-progress"));
        RefreshLabels();
    }

    protected override void OnEnabled()
    {
        Loc.Changed += RefreshLabels;
        App.FocusChanged += FetchOnReturn;
    }

    protected override void OnDisabled()
    {
        Loc.Changed -= RefreshLabels;
        App.FocusChanged -= FetchOnReturn;
    }

    protected override void OnUpdate()
    {
        var isHome = stack is { Current: MenuScreenId.Home, IsTransitioning: false } && options is not { Alpha: >= 0.01f };
        var now = Clock.UnscaledTime;
        if (isHome && !fetching && now >= nextFetch && GateConfig.HasService) StartRoutine(Fetch());
        panel.Active = isHome;
        if (!panel.Active) return;
        PlaceBelowButton();
        shownProgress = Approach(shownProgress, (data?.percent ?? 0) / 100, GrowthPerSecond * Clock.UnscaledDelta);
        fill.AnchorMax = new(shownProgress, 1);
        if (!StagePace.IsTurnOf(0, GlintFrames)) return;
        var pulse = MathF.Sin(4 * (float)now);
        comet.Node.Scale = new(1 + 0.18f * pulse);
        comet.Color = comet.Color.WithAlpha(0.65f + 0.25f * pulse);
        light.Position = new((fill.Width + 60) * (float)(now / LightSeconds % 1) - 30, 0);
    }

    void FetchOnReturn(bool hasFocus)
    {
        if (hasFocus) nextFetch = 0;
    }

    IEnumerator Fetch()
    {
        (fetching, nextFetch) = (true, Clock.UnscaledTime + RefreshSeconds);
        try
        {
            yield return ServiceRequest.Get("/v1/public/progress", GateConfig.TimeoutSeconds, answer => live = answer.Succeeded && TrySet(answer.Text));
            RefreshLabels();
        }
        finally
        {
            fetching = false;
        }
    }

    internal bool TrySet(string? json)
    {
        try
        {
            if (json is null || JsonSerializer.Deserialize<Data>(json) is not { } news || !Valid(news)) return false;
            data = news;
            return true;
        }
        catch (JsonException damage)
        {
            Log.Warning("[Community] " + damage.Message);
            return false;
        }
    }

    void RefreshLabels()
    {
        var percent = data?.percent.ToString("0.0", CultureInfo.GetCultureInfo(Loc.Current switch { Lang.Es => "es-MX", Lang.Ja => "ja-JP", _ => "en-US" })) + "%";
        (caption.Text, caption.Font) = ($"{(data is null ? "—" : percent)} · {Loc.T(live ? "community.road" : "community.saved")}", Loc.CurrentFont());
        // Where the caption only says that the figure is an old one, a heading says what it counts.
        (goal.Text, goal.Font) = (live ? "" : Loc.T("community.road"), Loc.CurrentFont());
        (milestone.Text, milestone.Font) = (Loc.T("community.surprise"), Loc.CurrentFont());
        comet.Node.Active = data is { confirmed: > 0 };
    }

    void PlaceBelowButton()
    {
        var below = metaButton.ToWorld(new(metaButton.Rect.Center.X, metaButton.Rect.Y, 0));
        var place = Node.FromWorld(below);
        panel.Position = new Vector2(place.X, place.Y - BelowButton) - Node.Rect.Center;
    }

    static float Approach(float value, float target, float step) =>
        MathF.Abs(target - value) <= step ? target : value + MathF.Sign(target - value) * step;

    /// <summary>How far the players have come.</summary>
    public sealed class Data
    {
        public int schema { get; set; }
        public int confirmed { get; set; }
        public int total { get; set; }
        public float percent { get; set; }
        public string? updatedAt { get; set; }
    }
}
