namespace VeskaTcg.Tests.Client.Online;

public sealed class OnlineMatchTests
{
    [Fact]
    public void Two_devices_play_whole_matches_and_agree_at_every_move()
    {
        var match = new OnlineMatch();
        match.PlayHere(seed: 1, "qSD01|qSD02");
        match.PlayHere(seed: 3, "qSD09|qSD10");
    }
}
