using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Fetches files that anybody may have: themes and new versions of the game. No player's token ever goes along.</summary>
static class WebFile
{
    const int LongestText = 4 * 1024 * 1024;

    static readonly HttpClient Web = new(new SocketsHttpHandler { UseCookies = false }) { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestText };

    /// <summary>How long a download may bring nothing at all.</summary>
    internal static TimeSpan LongestSilence { get; set; } = TimeSpan.FromSeconds(20);

    /// <summary>A text; none when it can't be had in time.</summary>
    public static async Task<string?> Text(string address, double seconds)
    {
        if (!SafeAddress.Allows(address)) return null;
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(seconds));
        return await Reach(address, () => Web.GetStringAsync(address, patience.Token)).ConfigureAwait(false);
    }

    /// <summary>Writes a file to the disk; false when it doesn't arrive whole.</summary>
    /// <param name="bytes">Its size, where that is known beforehand; otherwise the server's word counts, if it gives one.</param>
    /// <param name="progress">Hears, on another thread, how much is there, and of how much where that is known.</param>
    /// <exception cref="IOException">The disk doesn't take it.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder doesn't take it.</exception>
    public static async Task<bool> Save(string address, string path, long? bytes, double seconds, Action<long, long?> progress, CancellationToken stop)
    {
        if (!SafeAddress.Allows(address)) return false;
        using var whole = CancellationTokenSource.CreateLinkedTokenSource(stop);
        whole.CancelAfter(TimeSpan.FromSeconds(seconds));
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(whole.Token);
        patience.CancelAfter(LongestSilence);
        using var target = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None);
        using var reply = await Reach(address, async () => (await Web.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, patience.Token).ConfigureAwait(false)).EnsureSuccessStatusCode()).ConfigureAwait(false);
        if (reply is null) return false;
        var size = bytes ?? reply.Content.Headers.ContentLength;
        using var source = await reply.Content.ReadAsStreamAsync(CancellationToken.None).ConfigureAwait(false);
        var block = new byte[81920];
        long done = 0;
        while (await Reach<int?>(address, async () => await source.ReadAsync(block, patience.Token).ConfigureAwait(false)).ConfigureAwait(false) is { } count)
        {
            patience.CancelAfter(LongestSilence);
            if (count == 0) return size is null || done == size;
            done += count;
            if (done > size) return false;
            target.Write(block.AsSpan(0, count));
            progress(done, size);
        }
        return false;
    }

    /// <summary>What the network gives, or nothing; a text in an alphabet that nobody knows is nothing too.</summary>
    static async Task<T?> Reach<T>(string address, Func<Task<T>> ask)
    {
        try
        {
            return await ask().ConfigureAwait(false);
        }
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException or IOException or InvalidOperationException)
        {
            Log.Info($"[WebFile] {address}: {failure.Message}");
            return default;
        }
    }
}
