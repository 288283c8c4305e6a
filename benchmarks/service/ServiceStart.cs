using System.Diagnostics;
using VeskaTcg.Tests.Backend;

namespace VeskaTcg.Bench;

/// <summary>From the start of the service to its first answer about an account, with 100,000 accounts of 50 matches each.</summary>
[Figure("service.start", "ms")]
class ServiceStart(int accounts) : ServiceBenchmark(accounts)
{
    public ServiceStart() : this(ManyAccounts) { }

    protected override async Task<double> MeasureService()
    {
        var start = Stopwatch.GetTimestamp();
        using var service = new ServiceProcess(Data);
        await service.Wire.Ask("me", new { token = "unknown" });
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    [Figure("service.start.empty", "ms")]
    sealed class Empty() : ServiceStart(accounts: 0);
}
