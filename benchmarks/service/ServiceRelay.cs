using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using VeskaTcg.Engine.Network;
using VeskaTcg.Tests.Backend;
using VeskaTCG.Online;

namespace VeskaTcg.Bench;

/// <summary>The 99th percentile of a line's way through one of 200 busy rooms, while 40 others guess passwords from ever new addresses.</summary>
[Figure("service.relay99", "ms")]
sealed class ServiceRelay : ServiceBenchmark
{
    const int Rooms = 200;
    const int LinesEach = 40;
    const int Guessers = 40;
    const int MostGuessesEach = 500;

    static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(100);
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    public override int WarmUp => 0;
    public override int Samples => 3;

    protected override async Task<double> MeasureService()
    {
        File.WriteAllText(Path.Combine(Data, "testers.txt"), "BENCH");
        using var service = new ServiceProcess(Data);
        using var limit = new CancellationTokenSource(Patience);
        List<LineSocket> seats = [];
        for (var number = 0; number < Rooms; number++)
        {
            var room = await service.Wire.CreateRoom(new { code = "BENCH", machine = "host" + number });
            foreach (var role in new[] { "host", "guest" }) seats.Add(await service.Wire.Open($"/v1/room/connect?room={room}&role={role}&code=BENCH&machine={role}{number}"));
        }

        ConcurrentBag<double> ways = [];
        var playing = Task.WhenAll(seats.SelectMany(seat => new[] { Speak(seat, limit.Token), Listen(seat, ways, limit.Token) }));
        var guessing = Task.WhenAll(Enumerable.Range(0, Guessers).Select(guesser => Guess(service.Wire, guesser, playing)));
        await playing;
        if ((await guessing).Sum() == 0) throw new InvalidOperationException("No password was checked meanwhile");
        seats.ForEach(seat => seat.Dispose());
        return ways.Order().ElementAt(ways.Count * 99 / 100);
    }

    static async Task Speak(LineSocket seat, CancellationToken stop)
    {
        await Task.Delay(Pause * Random.Shared.NextDouble(), stop);
        for (var number = 1; number <= LinesEach; number++)
        {
            var line = new PlayerIntent { Kind = IntentKind.Hash, Text = Stopwatch.GetTimestamp().ToString("D64", CultureInfo.InvariantCulture) };
            await seat.Write($"{number}|{line.Encode()}", stop);
            await Task.Delay(Pause, stop);
        }
    }

    static async Task Listen(LineSocket seat, ConcurrentBag<double> ways, CancellationToken stop)
    {
        for (var heard = 0; heard < LinesEach;)
        {
            var line = await seat.Read(stop) ?? throw new IOException("The service has hung up");
            if (line.StartsWith('@')) continue;
            var sent = long.Parse(PlayerIntent.Decode(line.Split('|', 2)[1])!.Text!, CultureInfo.InvariantCulture);
            ways.Add(Stopwatch.GetElapsedTime(sent).TotalMilliseconds);
            heard++;
        }
    }

    /// <returns>How many guesses the service has worked through.</returns>
    static async Task<int> Guess(Wire wire, int guesser, Task playing)
    {
        var wrong = 0;
        for (var guess = 0; guess < MostGuessesEach && !playing.IsCompleted; guess++)
        {
            var reply = await wire.Ask("login", new { name = $"Player{guesser}#{guess:0000}", password = "a guess" }, from: $"10.{guesser}.{guess / 256}.{guess % 256}");
            if (reply.reason == "bad_login") wrong++;
            else await Task.Delay(Pause / 10);
        }
        return wrong;
    }
}
