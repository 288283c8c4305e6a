using System.Net.WebSockets;

namespace VeskaTCG.Online;

/// <summary>How long the game waits on its lines to the service. Beside each time stands whose silence it counts, and whether this device can know.</summary>
sealed record LinePatience
{
    public static LinePatience Current { get; set; } = new();

    /// <summary>The network's, with one attempt. It can't know, so it tries again; a slow line needs up to twelve seconds to get in.</summary>
    public TimeSpan Attempt { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>Nobody's: the network gets a moment before the next attempt.</summary>
    public TimeSpan RetryPause { get; init; } = TimeSpan.FromMilliseconds(1500);

    /// <summary>The service's. Whatever works answers a ping, so after little more than two of these times this device knows that its line is dead.</summary>
    public TimeSpan PingPeriod { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>The service's, after the last word. It hangs up at once, unless the word was lost; then it is said again.</summary>
    public TimeSpan LastAnswer { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>The same while the closing window waits for it, which leaves time to say the last word again.</summary>
    public TimeSpan LastAnswerAtTheEnd { get; init; } = TimeSpan.FromSeconds(3);

    /// <summary>This device's own, from when it knows that its line is broken. It costs its own player the match.</summary>
    public TimeSpan ReconnectWindow { get; init; } = TimeSpan.FromSeconds(60);

    /// <summary>What the window is measured with.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Opens a line, or fails in good time.</summary>
    public async Task Connect(ClientWebSocket client, string address, CancellationToken stop)
    {
        (client.Options.KeepAliveInterval, client.Options.KeepAliveTimeout) = (PingPeriod, PingPeriod);
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop);
        limit.CancelAfter(Attempt);
        await client.ConnectAsync(new(address), limit.Token).ConfigureAwait(false);
    }
}
