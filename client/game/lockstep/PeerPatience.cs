using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Game;

/// <summary>
/// How long this device still waits for the other one. Whoever takes longer than their own clocks allow has left.
/// That is the other device's silence, which this one can only know while its own line works.
/// </summary>
/// <param name="onTheirClock">The seconds that the other player is given to decide.</param>
public sealed class PeerPatience(double onTheirClock)
{
    /// <summary>For a line that breaks and is mended, and for what the other device has to show first. It's also far more than it takes to notice that one's own line is dead.</summary>
    public const double SlackSeconds = 120;

    double left = onTheirClock + SlackSeconds;

    /// <summary>The other device has stopped waiting for this one. No state has such a fingerprint, so it's noticed wherever the match stands.</summary>
    public static bool IsOver(PlayerIntent said) => said is { Kind: IntentKind.Hash, Number: < 0 };

    /// <summary>The other player is given more time.</summary>
    public void Allow(double seconds) => left += seconds;

    /// <summary>Spends this frame on waiting. None as long as that makes sense.</summary>
    public LinkEnding? Wait(IMatchLink link)
    {
        if (link.IsMending) left = Math.Max(left, SlackSeconds);
        else left -= Clock.UnscaledDelta;
        if (LinkEnding.Of(link) is { } ending) return ending;
        if (left >= 0) return null;
        // Whoever only was slow finds out as well, and doesn't take it for a flight when this player goes.
        link.Send(new() { Kind = IntentKind.Hash, Number = -1 });
        return LinkEnding.PeerSilent;
    }
}
