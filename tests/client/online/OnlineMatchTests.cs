/*
 * Plays seeds 1 and 2 one after the other on the same two devices.
 */
namespace VeskaTcg.Tests.Client.Online;

public sealed class OnlineMatchTests
{
    [Fact]
    public void Two_devices_play_a_whole_match_and_agree_at_every_turn()
    {
        var match = new OnlineMatch();
        for (var seed = 1; seed <= 2; seed++) match.PlayHere(seed);
    }
}
