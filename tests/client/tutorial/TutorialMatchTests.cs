using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Tutorial;

/// <summary>The lesson, from the menus to its end.</summary>
public sealed class TutorialMatchTests
{
    public TutorialMatchTests()
    {
        Loc.Use(Lang.En, remember: true);
        (MenuReturn.Target, MenuReturn.Message) = (MenuReturn.Screen.Home, null);
        MenuScenes.AddAll();
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
    }

    [Theory]
    [InlineData(Lang.En, 1920, 1080, TutorialRun.Ending.Repeat, MenuScreenId.TutorialEntry)]
    [InlineData(Lang.Es, 1280, 1024, TutorialRun.Ending.VsAi, MenuScreenId.AiOpponent)]
    [InlineData(Lang.Ja, 2400, 1080, TutorialRun.Ending.Menu, MenuScreenId.Home)]
    public void Whoever_does_what_the_guide_says_wins_in_ninety_steps(Lang language, int width, int height, TutorialRun.Ending ending, MenuScreenId next)
    {
        App.Screen.Resize(width, height);
        Loc.Use(language, remember: true);
        var pupil = new Pupil();
        var (steps, questions) = (new List<string>(), new HashSet<string>());
        pupil.Reads = dialog =>
        {
            questions.Add(dialog.AskedFor);
            Assert.Empty(Covered(pupil.Shown("Guide"), dialog.Node, Scenes.Find("PendingAction")));
            if (pupil.Shown("Guide") is { } guide) Assert.Contains(dialog.AskedFor, guide.Find("Body")!.Get<Label>()!.Text);
        };
        pupil.Study(step =>
        {
            steps.Add(step.Id);
            Assert.DoesNotContain(Scenes.Find<TutorialDirector>()!.Framed, frame => pupil.Shown("Guide")!.ContainsScreenPoint(frame.Center));
        });
        Assert.Equal(new TutorialScript().Steps.Select(step => step.Id), steps);
        Assert.InRange(questions.Count, 5, 20);

        pupil.Choose(ending);
        Assert.Equal((false, next), (TutorialRun.Active, Scenes.Find<ScreenStack>()!.Current));
        Assert.Empty(MatchHistory.All);
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_first_tries_everything_else_still_finishes_every_step(bool backwards)
    {
        new Pupil { Meddles = true, Backwards = backwards }.Study();
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void Meanwhile_nothing_else_can_be_done()
    {
        var pupil = new Pupil();
        pupil.Study(upTo: "setup.center");
        var board = Scenes.Find<BoardScene>()!;
        var (twin, center) = (TutorialRun.Script!.Role("C"), board.Presenter.BoardView!.GetSlot(PlayerSide.Player, ZoneId.Center, 0)!);
        Pupil.Drag(center.Rect.Parent!.GetAllInChildren<CardView>().Single(view => view.Instance == twin).Node, center.Rect);
        for (var i = 0; i < 60; i++) App.Step();
        Assert.Null(board.Presenter.LocalPlayer!.Stage.Center);
        Assert.Equal(34, pupil.Step);
    }

    [Fact]
    public void The_frame_around_the_target_leaves_her_HP_to_be_read()
    {
        new Pupil().Study(upTo: "t3.attack");
        var rival = Scenes.Find<BoardScene>()!.Presenter.GetCardViewAt(PlayerSide.Opponent, ZoneId.Center, 0)!;
        var (frames, tray) = (Scenes.Find<TutorialDirector>()!.Framed.ToList(), rival.CheerRow!.ScreenRect());
        Assert.Contains(frames, frame => frame.Contains(tray.Min) && frame.Contains(tray.Max));
    }

    [Fact]
    public void In_a_wide_window_the_guide_lies_on_nothing_that_it_points_at()
    {
        App.Screen.Resize(2560, 1080);
        var pupil = new Pupil();
        pupil.Study(upTo: "setup.trim");
        Assert.DoesNotContain(Scenes.Find<TutorialDirector>()!.Framed, pupil.Shown("Guide")!.ScreenRect().Overlaps);
    }

    [Fact]
    public void The_second_press_on_exit_leaves_for_the_home_screen()
    {
        var pupil = new Pupil();
        pupil.Study(upTo: "intro.win");
        Press();
        Assert.Equal(Loc.T("tutorial.exit_confirm"), pupil.Shown("Exit")!.GetInChildren<Label>()!.Text);
        Press();
        Assert.Equal((false, MenuSceneNames.Main), (TutorialRun.Active, Scenes.Current));

        void Press()
        {
            Input.Click(pupil.Shown("Exit")!);
            for (var i = 0; i < 5; i++) App.Step();
        }
    }

    /// <summary>The words of these that the guide lies on.</summary>
    static IEnumerable<string> Covered(Node? guide, params Node?[] said) => guide is null ? [] : said.OfType<Node>()
        .SelectMany(static part => part.GetAllInChildren<Label>())
        .Where(label => label.IsActive && label.Glyphs.Any(glyph => guide.ContainsScreenPoint(label.Node.ToScreenPoint(glyph.Box.Center))))
        .Select(static label => label.Text);
}
