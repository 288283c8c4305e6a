using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class PhonePanelsTests
{
    public PhonePanelsTests() => MobileUi.Force = true;

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(2400, 1080)]
    public void Log_and_clock_stand_at_the_edges_beside_the_cards(int width, int height)
    {
        GameFiles.Begin(new() { Screen = new(width, height) });
        var screen = new Node("Screen");
        screen.Add<Canvas>();
        var board = new Node("Board", screen);
        var fitter = board.Add<BoardFitter>();
        var (log, hud) = (GameLogView.Create(board).Node, PhaseHudView.Create(board).Node);
        App.Step();

        var safe = fitter.SafeAreaDesignRect;
        Assert.InRange(log.Position.X, safe.X, BoardLayout.LifeAreaRect.X - log.Width);
        Assert.Equal(600, log.Position.Y + log.Height / 2, 1f);
        Assert.Equal(safe.Max.X - 8, hud.Position.X + hud.Width, 1f);
        Assert.Equal(600, hud.Position.Y + hud.Height / 2, 1f);
    }
}
