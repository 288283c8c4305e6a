using System.Net;
using System.Net.Sockets;
using System.Runtime.CompilerServices;

namespace VeskaTcg.Tests.Backend;

/// <summary>Stands between a game and the service, and can fail like a network.</summary>
sealed class BreakableLine : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly int port;
    readonly List<TcpClient> open = [];
    volatile Silence silence;

    public BreakableLine(string service)
    {
        port = new Uri(service).Port;
        listener.Start();
        _ = Accept();
    }

    public string Address => $"http://{listener.LocalEndpoint}";
    public int Connections { get; private set; }

    /// <summary>What is wrong with the line from now on, also for new connections.</summary>
    public Silence Silence
    {
        get => silence;
        set
        {
            silence = value;
            if (value == Silence.Cut) Cut();
        }
    }

    /// <summary>How long everything takes each way.</summary>
    public TimeSpan Delay { get; set; }

    public void Cut()
    {
        lock (open)
        {
            foreach (var end in open) end.Close();
            open.Clear();
        }
    }

    public void Dispose()
    {
        listener.Dispose();
        Silence = Silence.Cut;
    }

    async Task Accept()
    {
        try
        {
            while (true)
            {
                var game = await listener.AcceptTcpClientAsync();
                Connections++;
                if (Silence == Silence.Cut)
                {
                    game.Close();
                    continue;
                }
                var service = new TcpClient();
                await service.ConnectAsync(IPAddress.Loopback, port);
                game.NoDelay = service.NoDelay = true;
                lock (open) open.AddRange([game, service]);
                var dead = new StrongBox<bool>();
                _ = Pass(game, service, dead, Silence.Unheard);
                _ = Pass(service, game, dead, Silence.Deaf);
            }
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    async Task Pass(TcpClient from, TcpClient to, StrongBox<bool> dead, Silence oneWay)
    {
        var (buffer, lost) = (new byte[16 * 1024], false);
        for (var count = 1; count > 0;)
        {
            count = await Try(async () => await from.GetStream().ReadAsync(buffer));
            if (Delay > TimeSpan.Zero) await Task.Delay(Delay);
            while (Silence == Silence.Late) await Task.Delay(5);
            // After a gap nothing gets through any more, not even that the other end has given up.
            dead.Value |= Silence == Silence.Swallowed;
            lost |= Silence == oneWay;
            if (dead.Value || lost) continue;
            if (count > 0) count = await Try(async () =>
            {
                await to.GetStream().WriteAsync(buffer.AsMemory(0, count));
                return count;
            });
            if (count == 0) to.Close();
        }
    }

    /// <returns>0 when the connection has ended.</returns>
    static async Task<int> Try(Func<Task<int>> step)
    {
        try
        {
            return await step();
        }
        catch (Exception end) when (end is IOException or SocketException or ObjectDisposedException or InvalidOperationException)
        {
            return 0;
        }
    }
}
