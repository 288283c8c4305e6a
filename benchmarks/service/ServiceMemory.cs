using VeskaTcg.Tests.Backend;

namespace VeskaTcg.Bench;

/// <summary>What the service takes with 100,000 accounts of 50 matches each, when a newcomer has looked at a hundred of them.</summary>
[Figure("service.memory", "MB")]
class ServiceMemory(int accounts) : ServiceBenchmark(accounts)
{
    public ServiceMemory() : this(ManyAccounts) { }

    protected override async Task<double> MeasureService()
    {
        using var service = new ServiceProcess(Data);
        var me = await service.Wire.SignUp("Ann");
        for (var player = 1; player < ManyAccounts; player += ManyAccounts / 100)
        {
            var card = await service.Wire.Ask("card", new { token = me.Token, tag = $"Player{player}#0001" });
            if (card.ok != IsFilled) throw new InvalidOperationException("The service doesn't know the accounts that it was given");
        }
        return service.Memory / (1024.0 * 1024);
    }

    [Figure("service.memory.empty", "MB")]
    sealed class Empty() : ServiceMemory(accounts: 0);
}
