/*
 * Plays a seeded match to its end with the computer opponent switched off, so both seats fall to
 * the tester. PlayUntil keeps checking its condition, which on the way also hides the deck panel
 * whenever it shows, and each new turn notes which player is local.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Qa;

/// <summary>One person plays a whole match from both seats.</summary>
public sealed class BothSidesTests
{
    readonly TesterDesk desk = new("qa.disableAi");

    [Fact]
    public void Each_turn_is_played_from_its_own_seat_until_the_match_is_over()
    {
        var match = new WholeMatch(seed: 3, "qSD01", "qSD02");
        var seats = new HashSet<Player>();
        match.PlayUntil(() =>
        {
            // The opening hands are chosen first, both of them.
            if (QaDeckPanel.Create() is { IsShowing: true } panel) panel.Hide();
            return match.Scene.Result.IsShowing;
        }, onNewTurn: () => seats.Add(match.Scene.Presenter.LocalPlayer!));
        // Two distinct players prove that the seat changed; at the end the view is back with
        // Player1.
        Assert.Equal(2, seats.Count);
        Assert.Same(match.State.Player1, match.Scene.Presenter.LocalPlayer);
        Assert.NotEqual(GameResult.Ongoing, match.State.Result);
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }
}
