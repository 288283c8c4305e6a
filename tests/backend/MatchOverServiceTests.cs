using VeskaTcg.Tests.Client;
using VeskaTcg.Tests.Client.Online;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

public sealed class MatchOverServiceTests
{
    [Fact]
    public void Two_players_meet_in_a_room_and_play_over_a_line_that_breaks_twice()
    {
        using var service = new RunningService();
        var (ann, bob) = (service.SignUp("Ann"), service.SignUp("Bob"));
        using var line = new BreakableLine(service.Address);

        var cuts = 0;
        var played = new OnlineMatch();
        played.PlayInRoom(line.Address, ($"Ann|{ann.Token}", $"Bob|{bob.Token}"), seed: 3, ("qSD09", "qSD10"), turn =>
        {
            if (turn < 4 + 4 * cuts || cuts == 2) return;
            line.Cut();
            cuts++;
        });
        Assert.Equal(2, cuts);

        var results = new[] { ann, bob }.Select(player =>
        {
            List<ProfileStats.Record?> matches = [];
            Frames.Until(() => (matches = RunningService.Ask<AccountClient.Reply>(done => AccountClient.ListMatches(player.Token, done)).matches!).Count > 0);
            return matches.Single()!;
        }).ToList();
        Assert.Equal(["lose", "win"], results.Select(match => match.result).Order());
        Assert.Equal([("Bob", "qSD09"), ("Ann", "qSD10")], results.Select(match => (match.opponent, match.deck)));
        Assert.Equal(results[0].result, played.ResultAtHost(results[0]));
    }

    [Fact]
    public void A_match_under_which_the_service_restarts_has_no_winner()
    {
        using var service = new RunningService();
        var (ann, bob) = (service.SignUp("Ann"), service.SignUp("Bob"));

        var restarted = false;
        new OnlineMatch { EndsWithoutWinner = true }.PlayInRoom(service.Address, ($"Ann|{ann.Token}", $"Bob|{bob.Token}"), seed: 3, ("qSD09", "qSD10"), turn =>
        {
            if (turn < 2 || restarted) return;
            service.Restart();
            restarted = true;
        });
        Assert.All([ann, bob], player => Assert.Empty(RunningService.Ask<AccountClient.Reply>(done => AccountClient.ListMatches(player.Token, done)).matches!));
    }
}
