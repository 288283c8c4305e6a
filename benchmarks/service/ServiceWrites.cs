using System.Diagnostics;
using VeskaTcg.Tests.Backend;
using VeskaTCG.Online;

namespace VeskaTcg.Bench;

/// <summary>How many matches the service stores and acknowledges in a second, told by 32 games at once.</summary>
[Figure("service.writes", "/s")]
sealed class ServiceWrites : ServiceBenchmark
{
    const int Players = 8;
    const int Games = 32;
    const int WritesEach = 100;

    readonly ServiceProcess service;
    AccountStore.Entry[]? players;

    public ServiceWrites() => service = new(Data);

    public override void Dispose()
    {
        service.Dispose();
        base.Dispose();
    }

    protected override async Task<double> MeasureService()
    {
        players ??= await Task.WhenAll(Enumerable.Range(0, Players).Select(number => service.Wire.SignUp("Player" + number)));
        var start = Stopwatch.GetTimestamp();
        await Task.WhenAll(Enumerable.Range(0, Games).Select(game => Write(players[game % Players])));
        return Games * WritesEach / Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    async Task Write(AccountStore.Entry player)
    {
        for (var i = 0; i < WritesEach; i++)
        {
            var match = new ProfileStats.Record { localId = Guid.NewGuid().ToString("N"), result = "win", deck = "Stars", oshi = "qSD01-001", turns = 12 };
            var reply = await service.Wire.Ask("match", new { token = player.Token, match });
            if (!reply.ok) throw new InvalidOperationException("The service has refused a match: " + reply.reason);
        }
    }
}
