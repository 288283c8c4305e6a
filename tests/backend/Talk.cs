using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>What tests do with a bare line to the service.</summary>
static class Talk
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    public static Task<LineSocket> Sit(this Wire wire, AccountStore.Entry player, string room, string role, int resume = 0) =>
        wire.Open($"/v1/room/connect?room={room}&role={role}&token={player.Token}&resume={resume}");

    /// <summary>The player's only match, as soon as it is in the history.</summary>
    public static async Task<ProfileStats.Record> Stored(this Wire wire, AccountStore.Entry player)
    {
        for (var i = 0; i < 500 && await wire.Matches(player) is []; i++) await Task.Delay(20);
        return Assert.Single(await wire.Matches(player))!;
    }

    public static async Task Say(this LineSocket socket, params IEnumerable<string> lines)
    {
        foreach (var line in lines) await socket.Write(line, default);
    }

    /// <summary>The next line that begins in one of these ways.</summary>
    public static async Task<string> Hear(this LineSocket socket, params string[] beginnings)
    {
        using var limit = new CancellationTokenSource(Patience);
        while (await socket.Read(limit.Token) is { } line)
            if (beginnings.Any(beginning => line.StartsWith(beginning, StringComparison.Ordinal))) return line;
        throw new IOException($"The service has hung up before it said {string.Join(" or ", beginnings)}");
    }

    /// <summary>What the service says to a line that has just been opened to a room where somebody waits.</summary>
    public static async Task<string> Greeting(this Task<LineSocket> opening)
    {
        using var socket = await opening;
        return await socket.Hear("@peer_here", "@error");
    }
}
