using System.Net.WebSockets;
using System.Text;

namespace VeskaTCG.Online;

/// <summary>Lines of text over a WebSocket, one message each.</summary>
public sealed class LineSocket(WebSocket socket) : IDisposable
{
    /// <summary>The longest line that is read. A hello with a whole deck has a tenth of it.</summary>
    public const int LongestLine = 64 * 1024;

    readonly byte[] buffer = new byte[16 * 1024];
    readonly MemoryStream message = new();

    /// <summary>The next line; none when the other side has closed.</summary>
    /// <exception cref="InvalidDataException">It is longer than any line can be.</exception>
    public async Task<string?> Read(CancellationToken stop)
    {
        message.SetLength(0);
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer.AsMemory(), stop).ConfigureAwait(false);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            if (message.Length + part.Count > LongestLine) throw new InvalidDataException("The line is too long");
            message.Write(buffer, 0, part.Count);
            if (part.EndOfMessage) return Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
        }
    }

    /// <summary>Only one writer at a time.</summary>
    public async Task Write(string line, CancellationToken stop) =>
        await socket.SendAsync(Encoding.UTF8.GetBytes(line).AsMemory(), WebSocketMessageType.Text, endOfMessage: true, stop).ConfigureAwait(false);

    /// <summary>Until the other side has closed. A line that is dropped earlier may take the last words with it.</summary>
    public async Task UntilClosed(CancellationToken stop)
    {
        try
        {
            while (await Read(stop).ConfigureAwait(false) is not null) { }
        }
        catch (Exception failure) when (failure is WebSocketException or OperationCanceledException or IOException or InvalidDataException)
        {
            // Also a way to go.
        }
    }

    /// <summary>Says good-bye, if anybody still listens.</summary>
    public async Task Close(TimeSpan patience)
    {
        using var limit = new CancellationTokenSource(patience);
        try
        {
            if (socket.State is WebSocketState.Open or WebSocketState.CloseReceived)
                await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "bye", limit.Token).ConfigureAwait(false);
        }
        catch (Exception failure) when (failure is WebSocketException or OperationCanceledException or IOException or ObjectDisposedException)
        {
            // Gone is gone.
        }
    }

    public void Dispose()
    {
        socket.Dispose();
        message.Dispose();
    }
}
