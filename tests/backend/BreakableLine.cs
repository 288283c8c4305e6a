using System.Net;
using System.Net.Sockets;

namespace VeskaTcg.Tests.Backend;

/// <summary>Stands between a game and the service, and can be cut like a network.</summary>
sealed class BreakableLine : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly int port;
    readonly List<TcpClient> open = [];

    public BreakableLine(string service)
    {
        port = new Uri(service).Port;
        listener.Start();
        _ = Accept();
    }

    public string Address => $"http://{listener.LocalEndpoint}";
    public int Connections { get; private set; }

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
        Cut();
    }

    async Task Accept()
    {
        try
        {
            while (true)
            {
                var game = await listener.AcceptTcpClientAsync();
                var service = new TcpClient();
                await service.ConnectAsync(IPAddress.Loopback, port);
                game.NoDelay = service.NoDelay = true;
                lock (open) open.AddRange([game, service]);
                Connections++;
                _ = Pass(game, service);
                _ = Pass(service, game);
            }
        }
        catch (Exception end) when (end is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    static async Task Pass(TcpClient from, TcpClient to)
    {
        try
        {
            await from.GetStream().CopyToAsync(to.GetStream());
        }
        catch (Exception end) when (end is IOException or SocketException or ObjectDisposedException or InvalidOperationException)
        {
            // Cut.
        }
        to.Close();
    }
}
