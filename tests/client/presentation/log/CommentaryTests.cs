using System.Collections.Concurrent;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

/// <summary>The game log of whole matches, and what of it their replays keep.</summary>
public sealed class CommentaryTests
{
    readonly ConcurrentQueue<string> lines = [];

    public CommentaryTests()
    {
        GameFiles.BeginWithAllCards();
        GameLogView.Written += lines.Enqueue;
    }

    [Fact]
    public void A_turn_is_announced_once_and_a_plain_move_has_no_afterword()
    {
        Play(Lang.En, 2, "qSD01", "qSD03");

        Assert.Equal(lines.Count(line => line.StartsWith("Opponent - Reset")), lines.Count(line => line.Contains(Loc.T("board.opponent_turn"))));
        Assert.Equal(lines.Count(line => line.StartsWith("You - Main")), lines.Count(line => line.Contains(Loc.T("board.main"))));
        Assert.DoesNotContain(lines, line => line.EndsWith("· nothing changed") || line.EndsWith("· no effect") || line.Contains("[qSD"));
        Assert.DoesNotContain(lines, line => line.Contains("<color") && (line.Contains("damage") || line.Contains("downed")));
    }

    [Fact]
    public void In_Japanese_skills_and_arts_have_their_Japanese_names()
    {
        var state = Play(Lang.Ja, 3, "qSD04", "qSD05").State;
        var english = new[] { state.Player1, state.Player2 }.SelectMany(player => player.Archive.Cards.Append(player.Oshi))
            .SelectMany(card => card.Definition.Skills.Select(skill => skill.Name).Concat(card.Definition.Arts.Select(art => art.Name)))
            .OfType<string>().Where(name => CardText.Title(name) != name).Concat(["Arts", "Support", "Performance"]).ToList();

        Assert.True(english.Count > 5);
        Assert.DoesNotContain(lines, line => english.Exists(line.Contains));
    }

    [Theory]
    [InlineData(false, "Ganas tú")]
    [InlineData(true, "Abandonaste la partida")]
    public void The_replay_says_how_the_match_ended(bool surrenders, string last)
    {
        Loc.Use(Lang.Es, remember: false);
        MenuScenes.AddAll();
        var match = new WholeMatch(2, "qSD09", "qSD10") { Recorded = true };
        match.PlayUntil(() => match.State is { TurnNumber: 3, CurrentPhase: Phase.Main });
        if (surrenders)
        {
            var menu = Scenes.Find<PauseMenuView>()!;
            menu.AbandonMatch();
            menu.AbandonMatch();
        }
        else
        {
            match.State.Player2.Life.Cards.Clear();
            match.Play();
        }

        var entry = MatchHistory.All[0];
        Assert.Equal(last, entry.Log[^1]);
        Assert.Equal(last, MatchReplayRecorder.Read(entry.ReplayFile).Frames[^1].Log[^1]);
    }

    static WholeMatch Play(Lang language, int seed, string set, string rivalSet)
    {
        Loc.Use(language, remember: false);
        var match = new WholeMatch(seed, set, rivalSet);
        match.Play();
        return match;
    }
}
