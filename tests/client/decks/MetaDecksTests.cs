/*
 * Checks how MetaDecks fetches, judges and keeps its tournament data. Download is replaced by a
 * delegate that counts its calls in asked and returns whatever answer holds, and Changed is
 * counted in told. Refresh is a routine, so it is started on a component and stepped through, with
 * the game clock moved on first when the five-minute pause has to be over. Data builds a valid set
 * that single tests spoil, serialise or give another date.
 */
using System.Collections;
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTcg.Tests.Client.Decks;

public sealed class MetaDecksTests
{
    readonly GameFiles files = new();
    string answer = "";
    int asked;
    int told;

    public MetaDecksTests()
    {
        MetaDecks.Reload();
        // The task is already completed when it is returned, so the routine needs just a few steps
        // and no real waiting.
        MetaDecks.Download = _ =>
        {
            asked++;
            return Task.FromResult(answer);
        };
        MetaDecks.Changed += Count;
    }

    [Fact]
    public void Newer_data_is_taken_once_and_outlives_the_program()
    {
        files.Write("meta_decks.json", JsonSerializer.SerializeToUtf8Bytes(Data("2025-12-01")));
        answer = JsonSerializer.Serialize(Data("2025-12-24T10:00:00+02:00"));
        Refresh();
        Refresh();
        // Both refreshes ask the service, but the second answer is no newer than the first, so
        // Changed is raised once.
        Assert.Equal((2, 1, false), (asked, told, MetaDecks.LastRefreshFailed));

        MetaDecks.Reload();
        Assert.Equal(("2025-12-24T10:00:00+02:00", 3, 1), (MetaDecks.CheckedAt, MetaDecks.Events.Count, MetaDecks.Oshis.Count));

        // A later edition of the game brings newer data than was fetched.
        files.Write("meta_decks.json", JsonSerializer.SerializeToUtf8Bytes(Data("2025-12-30")));
        // The newer date wins between the data that came with the game and the data fetched
        // earlier: the 30th beats the 24th.
        MetaDecks.Reload();
        Assert.Equal("2025-12-30", MetaDecks.CheckedAt);
    }

    [Fact]
    public void The_service_is_asked_once_in_five_minutes()
    {
        Refresh();
        Assert.True(MetaDecks.LastRefreshFailed);
        // No time has passed since the first try, so this one does not reach the service. A failed
        // try starts the pause too.
        Run(MetaDecks.Refresh());
        Assert.Equal(1, asked);
    }

    /// <summary>
    /// Each entry breaks the data of Data() in one place, and its text names the fault when the
    /// check fails. For example, 9 + 10 cheers make 19 where 20 are needed.
    /// </summary>
    public static TheoryData<string, Action<MetaDecks.Data>> Faults => new()
    {
        { "schema", data => data.schema = 1 },
        { "two tournaments", data => data.events!.RemoveAt(0) },
        { "the same tournament twice", data => data.events![1]!.id = "e0" },
        { "no lists", data => data.oshis = null },
        { "no date", data => data.checkedAt = "soon" },
        { "from tomorrow", data => data.checkedAt = "2026-01-02" },
        { "a wrong count", data => data.oshis![0]!.decks = 2 },
        { "another format", data => data.oshis![0]!.recipes![0]!.format = "JP" },
        { "another oshi", data => data.oshis![0]!.recipes![0]!.oshi![0]!.number = "x" },
        { "19 cheers", data => data.oshis![0]!.recipes![0]!.cheers![0]!.count = 9 },
        { "a row of nothing", data => data.oshis![0]!.recipes![0]!.main!.Add(null) },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void Data_with_any_fault_is_left_alone(string fault, Action<MetaDecks.Data> spoil)
    {
        var data = Data("2025-12-24");
        // The data has to be valid before it is spoilt, or the refusal below would prove nothing
        // about this fault.
        Assert.True(MetaDecks.Valid(data));
        spoil(data);
        Assert.False(MetaDecks.Valid(data), fault);
    }

    /// <summary>
    /// One win in eight is 12.5 and becomes 12; seven in eight is 87.5 and becomes 88. With no
    /// matches there is no share, which is told by -1.
    /// </summary>
    [Theory]
    [InlineData(1, 7, 12)]
    [InlineData(7, 1, 88)]
    [InlineData(0, 0, -1)]
    public void A_share_of_wins_is_rounded_to_the_even_number(int wins, int losses, int percent) =>
        Assert.Equal(percent, new MetaDecks.OshiGroup { matchResultsAvailable = true, matchWins = wins, matchLosses = losses }.WinPercent);

    /// <summary>
    /// A set that passes Valid: three tournaments with different ids, and one oshi whose deck count
    /// matches its one recipe, with 49 + 1 main cards and 10 + 10 cheers.
    /// </summary>
    static MetaDecks.Data Data(string checkedAt) => new()
    {
        schema = 2,
        checkedAt = checkedAt,
        events = [.. Enumerable.Range(0, 3).Select(i => new MetaDecks.Tournament { id = $"e{i}", format = "EN" })],
        oshis =
        [
            new()
            {
                oshi = "qSD01-001", format = "EN", decks = 1,
                recipes = [new() { eventId = "e0", format = "EN", oshi = Rows(("qSD01-001", 1)), main = Rows(("a", 49), ("b", 1)), cheers = Rows(("c", 10), ("d", 10)) }],
            },
        ],
    };

    static List<DeckSiteCard?> Rows(params (string Number, int Count)[] rows) => [.. rows.Select(row => new DeckSiteCard { number = row.Number, count = row.Count })];

    static void Refresh()
    {
        // Waits 301 seconds, just past the 300 within which the service is not asked again.
        App.Step(301);
        Run(MetaDecks.Refresh());
    }

    static void Run(IEnumerator routine)
    {
        new Node("Screen").Add<Runner>().StartRoutine(routine);
        App.Step();
        App.Step();
    }

    void Count() => told++;

    sealed class Runner : Component;
}
