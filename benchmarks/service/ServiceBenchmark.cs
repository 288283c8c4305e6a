using Microsoft.Data.Sqlite;
using VeskaTcg.Tests.Backend;

namespace VeskaTcg.Bench;

/// <summary>A figure of the real service, which runs on this machine with a data folder of its own.</summary>
abstract class ServiceBenchmark : Benchmark
{
    protected static int ManyAccounts => Briefly ? 100 : 100_000;

    const int MatchesEach = 50;

    protected ServiceBenchmark(int accounts = 0)
    {
        // The very first start makes the tables and draws the themes; the figures are those of every later one.
        using (var first = new ServiceProcess(Data)) first.Wire.Get("/themes/Android/catalog.json").GetAwaiter().GetResult();
        IsFilled = accounts > 0;
        if (IsFilled) Fill(accounts);
    }

    public override int WarmUp => 1;
    public override int Samples => 5;

    protected bool IsFilled { get; }
    protected string Data { get; } = Directory.CreateTempSubdirectory("veska-bench-").FullName;

    public sealed override double Measure() => Task.Run(MeasureService).GetAwaiter().GetResult();

    public override void Dispose() => Directory.Delete(Data, recursive: true);

    protected abstract Task<double> MeasureService();

    void Fill(int accounts)
    {
        using var db = new SqliteConnection($"Data Source={Path.Combine(Data, "accounts.db")};Pooling=false");
        db.Open();
        using var command = db.CreateCommand();
        command.CommandText = $"""
            PRAGMA journal_mode = OFF;
            CREATE TEMP TABLE numbers AS WITH RECURSIVE up(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM up WHERE n < {accounts}) SELECT n FROM up;
            CREATE TEMP TABLE few AS SELECT n FROM numbers LIMIT {MatchesEach};
            INSERT INTO accounts (id, name, serial, tag, password) SELECT n, 'Player' || n, '0001', 'PLAYER' || n || '#0001', hex(randomblob(48)) FROM numbers;
            INSERT INTO sessions (token, account, seen) SELECT hex(randomblob(32)), n, date() FROM numbers;
            INSERT INTO matches SELECT id, n, 1, '', 'win', 12, '2026-01-02T03:04', 'Stars', 'qSD01-001', 'Player1', 'Moons', 'qSD02-001' FROM accounts CROSS JOIN few;
            PRAGMA journal_mode = WAL;
            """;
        command.ExecuteNonQuery();
    }
}
