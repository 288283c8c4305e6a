using System.Net.WebSockets;
using System.Threading.Channels;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Rooms;

/// <summary>One line to a player's game. It writes by itself, so that nobody has to wait for a slow one.</summary>
sealed class Connection(LineSocket socket)
{
    // All that the other seat may say, in the lobby and in the match, and a little more.
    const long MostWaiting = 3 * Room.MostCharacters;

    /// <summary>Counts the game's silence when everything has been said to it. Whoever missed that hears it over her next line.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    readonly Channel<string> lines = Channel.CreateUnbounded<string>(new() { SingleReader = true });
    readonly CancellationTokenSource ended = new();
    long waiting;

    public CancellationToken Ended => ended.Token;

    public void Send(string line)
    {
        if (Interlocked.Add(ref waiting, line.Length) > MostWaiting) _ = ended.CancelAsync();
        else lines.Writer.TryWrite(line);
    }

    /// <summary>Closes it as soon as everything is said, and soon in any case: a game that doesn't listen can't hold on to it.</summary>
    public void End()
    {
        if (lines.Writer.TryComplete()) ended.CancelAfter(Patience);
    }

    public async Task WriteAll()
    {
        try
        {
            await foreach (var line in lines.Reader.ReadAllAsync(ended.Token))
            {
                await socket.Write(line, ended.Token);
                Interlocked.Add(ref waiting, -line.Length);
            }
            await socket.Close(Patience);
        }
        catch (Exception failure) when (failure is WebSocketException or OperationCanceledException or IOException or ObjectDisposedException)
        {
            await ended.CancelAsync();
        }
    }
}
