using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Tutorial;
using VeskaTCG.View;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Tutorial;

/// <summary>The lesson, from the menus to its end.</summary>
public sealed class TutorialMatchTests : IDisposable
{
    readonly PlayerFiles player = new();

    public TutorialMatchTests()
    {
        MenuScenes.AddAll();
        Scenes.Add(BoardScene.Name, () => BoardScene.Build());
    }

    public void Dispose()
    {
        TutorialRun.End();
        player.Dispose();
    }

    [Theory]
    [InlineData(Lang.En, TutorialRun.Ending.Repeat, MenuScreenId.TutorialEntry)]
    [InlineData(Lang.Es, TutorialRun.Ending.VsAi, MenuScreenId.AiOpponent)]
    [InlineData(Lang.Ja, TutorialRun.Ending.Menu, MenuScreenId.Home)]
    public void Whoever_does_what_the_guide_says_wins_in_ninety_steps(Lang language, TutorialRun.Ending ending, MenuScreenId next)
    {
        Loc.Use(language, remember: true);
        var pupil = new Pupil();
        var steps = new List<string>();
        pupil.Study(step => steps.Add(step.Id));
        Assert.Equal(new TutorialScript().Steps.Select(step => step.Id), steps);

        pupil.Choose(ending);
        Assert.Equal((false, next), (TutorialRun.Active, Scenes.Find<ScreenStack>()!.Current));
        Assert.Empty(MatchHistory.All);
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }
}
