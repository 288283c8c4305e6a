/*
 * Drives the replay viewer through its buttons and reads its labels back. The constructor records
 * seven frames: the opening one, then damage 10 and 20 in each of turns 1 to 3. Tests call Open
 * first, then Click, and let playback time pass only with App.Step. Title is the main witness,
 * since it shows turn, position, perspective and speed, and import errors too.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class ReplayViewTests
{
    readonly MatchTable table = new();
    readonly MatchReplay replay;
    readonly Node screen = new("Screen");

    public ReplayViewTests()
    {
        var recorder = new MatchReplayRecorder(table.State, "", null);
        for (var turn = 1; turn <= 3; turn++)
            foreach (var damage in new[] { 10, 20 })
            {
                (table.State.TurnNumber, table.Local.Stage.Center!.DamageTaken) = (turn, damage);
                MatchReplayRecorder.Log($"línea {turn}" + new string('\n', 8));
                // Ten seconds lie between captures, far beyond the three seconds to which playback
                // shortens a pause.
                App.Step(10);
                recorder.Capture("Main");
            }
        recorder.Stop();
        replay = recorder.Document;
        screen.Add<Canvas>();
    }

    string Title => screen.Find("Title")!.Get<Label>()!.Text;

    [Fact]
    public void Buttons_lead_through_the_match()
    {
        Open();
        Assert.Contains("· 1/7 · Espectador · 1×", Title);
        // Traced over the frames: 2 is in turn 1, turn 2 starts at 4, going back a turn lands on
        // 3, the last frame of turn 1, and one step back is 2. Speed runs 1, 2, 4, 0.5; the last
        // is formatted here so that its decimal sign follows the current culture.
        foreach (var (button, expected) in new[]
        {
            ("▶", "2/7"), ("Turno ▶", "4/7"), ("◀ Turno", "3/7"), ("◀", "2/7"), ("Velocidad", "2×"), ("Velocidad", "4×"), ("Velocidad", string.Format(null, "{0:0.#}×", 0.5)),
            ("Perspectiva", "· Jugador ·"), ("Perspectiva", "· Rival ·"), ("Perspectiva", "Espectador"),
        })
        {
            Click(button);
            Assert.Contains(expected, Title);
        }
        Assert.Contains("línea 1", screen.Find("LogContent")!.Get<Label>()!.Text);
    }

    [Fact]
    public void Moments_that_lie_far_apart_are_three_seconds_apart()
    {
        Open();
        Click("▶ / Pausa");
        // 2.9 seconds are short of the shortened pause, 3.1 are past it. The ten steps after that
        // are more than the five frames left, so playback must stay at 7/7.
        App.Step(2.9);
        Assert.Contains("1/7", Title);
        App.Step(0.2);
        Assert.Contains("2/7", Title);
        for (var i = 0; i < 10; i++) App.Step(3.1);
        Assert.Equal(0, screen.Find("Log")!.Get<ScrollView>()!.VerticalPosition);
        Assert.Contains("7/7", Title);
    }

    [Theory]
    [InlineData(Lang.Es, "Repetición · Turno 3 · Reset Phase · 7/7 · Espectador · 1×", "Center · Daño 20 · +", "Rival", "Mazo · ")]
    [InlineData(Lang.En, "Replay · Turn 3 · Reset Phase · 7/7 · Spectator · 1×", "Center · Damage 20 · +", "Opponent", "Deck · ")]
    [InlineData(Lang.Ja, "リプレイ・ターン3・Reset Phase・7/7・観戦・1×", "センター ダメージ20 +", "相手", "デッキ · ")]
    public void Whoever_watches_reads_their_own_language(Lang language, string title, string stats, string rival, string zone)
    {
        Loc.Use(language, remember: false);
        Open();
        for (var i = 0; i < 6; i++) Click("▶");
        var texts = screen.GetAllInChildren<Label>().Select(label => label.Text).ToList();
        Assert.Equal(title, Title);
        Assert.Contains(rival, texts);
        foreach (var beginning in new[] { stats, zone }) Assert.Contains(texts, text => text.StartsWith(beginning, StringComparison.Ordinal));
    }

    [Fact]
    public void A_line_that_devices_wrote_stays_small_however_the_log_is_cut()
    {
        // 205 characters, 12 lines a frame, 7 frames: 17,220 characters before any markup, more
        // than the 15,000 allowed, so the log has to be cut. No line that survives may lose its
        // size tag at the cut.
        var line = "send:" + new string('7', 200);
        foreach (var frame in replay.Frames) frame.Actions.AddRange(Enumerable.Repeat(line, 12));
        var log = ReplayLog.Until(replay, replay.Frames[^1]);
        Assert.InRange(log.Length, 12_000, 15_000);
        Assert.All(log.Split('\n').Where(shown => shown.Contains("777")), shown => Assert.StartsWith("<size=12>", shown));
    }

    [Fact]
    public void A_shared_copy_shows_only_what_a_spectator_saw()
    {
        Open();
        Click("Compartir");
        Click("Importar");
        App.Step();
        // In an imported copy the button has no other seat to switch to, so the title still says
        // Espectador.
        Click("Perspectiva");
        Assert.Contains("Espectador", Title);
        var log = screen.Find("LogContent")!.Get<Label>()!.Text;
        Assert.EndsWith("Vista de espectador. El registro privado no se incluye.", log);
        Assert.DoesNotContain("línea", log);
    }

    [Fact]
    public void A_clipboard_without_a_replay_leaves_the_viewer_open()
    {
        Open();
        App.Clipboard.Text = "hola";
        Click("Importar");
        Assert.Equal("Formato de repetición no válido.", Title);
    }

    [Fact]
    public void A_card_can_be_read_and_a_hidden_one_cannot()
    {
        Open();
        // The buttons are listed before the first click, so a click that changes the tree cannot
        // disturb the walk.
        foreach (var card in screen.FindPrefix("Board")!.GetAllInChildren<Button>().ToList()) card.Click!();
        Assert.All(screen.GetAllInChildren<Label>().Where(label => label.Node.Name == "Text"), text => Assert.True(text.Node.IsAlive()));
        Assert.Equal(4, screen.Child("MatchReplay")!.Children.Count(child => child.Name == "ReplayInspect"));
    }

    void Open()
    {
        MatchReplayView.Open(screen, replay);
        App.Step(0);
    }

    void Click(string button)
    {
        screen.Find(button)!.Get<Button>()!.Click!();
        // A step of zero lets the view react without moving the playback clock.
        App.Step(0);
    }
}
