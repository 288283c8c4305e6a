/*
 * Tests the queue of tester reports and what goes into them: storage across restarts, the effect
 * of each answer from the service, the takeover of a queue file in another layout, and the
 * cleaning and grouping of errors. Judge is handed its answer ready-made, so no request is sent
 * for it. TesterDesk.Restart stands for a new start of the program and reads the queue from disk
 * again.
 */
using VeskaTCG.Data;
using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Qa;

public sealed class OutboxTests
{
    readonly TesterDesk desk = new();

    [Fact]
    public void Reports_outlive_the_program_in_their_order()
    {
        QaOutbox.Add(QaEffects.AllOf(CardCatalog.ByNumber("qSD01-006"))[0], QaVerdict.Ok, null);
        QaOutbox.AddBug("The timer stands still");
        // Blank text is refused and leaves no entry, hence the count of 2 below.
        Assert.False(QaOutbox.AddBug("  "));
        TesterDesk.Restart();
        Assert.Equal(2, QaOutbox.Count);
        Assert.Equal(QaReport.Effect, QaOutbox.Peek(null)!.Kind);
        Assert.Equal("The timer stands still", QaOutbox.Newest()!.Note);
    }

    /// <summary>
    /// The last value is the delay in seconds. A requested wait of 100000 is cut to one day, 86400,
    /// and without a request it is an hour. A receipt that names another report counts as a network
    /// failure.
    /// </summary>
    [Theory]
    [InlineData(200, """{"ok":true,"persisted":true,"reportId":"ID","receivedAt":"2026-12-26T09:00:00Z"}""", QaReport.Received, "", 0)]
    [InlineData(200, """{"ok":true,"persisted":true,"reportId":"another","receivedAt":"2026-12-26T09:00:00Z"}""", QaReport.Pending, "network", 2)]
    [InlineData(200, "<html>", QaReport.Pending, "network", 2)]
    [InlineData(0, "", QaReport.Pending, "network", 2)]
    [InlineData(401, "", QaReport.WaitingAuth, "no_session", 60)]
    [InlineData(403, """{"reason":"revoked_code"}""", QaReport.WaitingAuth, "revoked_code", 60)]
    [InlineData(429, """{"reason":"too_many","retry_after":100000}""", QaReport.Pending, "too_many", 86400)]
    [InlineData(429, "", QaReport.Pending, "too_many", 3600)]
    [InlineData(413, "", QaReport.Attention, "invalid_report", 0)]
    public void Every_answer_of_the_service_has_its_consequence(int status, string text, string state, string error, int delay)
    {
        QaOutbox.AddBug("The timer stands still");
        var report = QaOutbox.Peek(null)!;
        // The id is known only now, so it replaces ID in the answer; the key reportId is spared
        // because the search is case-sensitive.
        QaSender.Create().Judge(report, new(status == 200, text.Replace("ID", report.Id), null, status));

        var now = Assert.Single(QaOutbox.History);
        Assert.Equal((state, error), (now.State, now.LastError));
        Assert.Equal(delay, now.NextAttempt == 0 ? 0 : now.NextAttempt - new DateTimeOffset(VeskaTcg.Platform.Clock.UtcNow).ToUnixTimeSeconds(), 1.0);
        Assert.Equal(state == QaReport.Received ? 0 : 1, QaOutbox.Count);
        QaOutbox.CredentialsChanged();
        // Peek gives only a report that is due. New credentials release one that waits for them;
        // the others are received, set aside or still in their delay.
        Assert.Equal(state == QaReport.WaitingAuth, QaOutbox.Peek(null) is not null);
    }

    [Fact]
    public void The_queue_of_older_versions_is_taken_over_once()
    {
        File.WriteAllText(QaOutbox.Path, """{ "Items": [{ "kind": "bug", "note": "Old", "when": "2025-01-31T18:04:05Z" }] }""");
        for (var start = 0; start < 2; start++)
        {
            // Without its marker the takeover runs again on the second start; the report must
            // still be there just once.
            File.Delete(Path.Combine(QaOutbox.ArchivePath, "migration.json"));
            File.Delete(Path.Combine(QaOutbox.ArchivePath, "migration.json.bak"));
            TesterDesk.Restart();
            Assert.Equal("Old", Assert.Single(QaOutbox.History).Note);
        }
    }

    /// <summary>
    /// Only the folder right below the users' root is replaced, spaces in its name included. The
    /// home in ui/home is no such root and stays.
    /// </summary>
    [Theory]
    [InlineData("""Can't read C:\Users\someone\AppData\x.txt""", """Can't read C:\Users\<user>\AppData\x.txt""")]
    [InlineData("""C:\Users\Ana María\x.txt and /home/ana/x.txt""", """C:\Users\<user>\x.txt and /home/<user>/x.txt""")]
    [InlineData("at Draw() in /Users/ana/game.cs:line 3", "at Draw() in /Users/<user>/game.cs:line 3")]
    [InlineData("No room in /home/ana for ui/home/decks.jpg", "No room in /home/<user> for ui/home/decks.jpg")]
    [InlineData("Nothing at /opt/game", "Nothing at /opt/game")]
    public void Errors_are_sent_without_the_users_name(string text, string sent) => Assert.Equal(sent, QaErrorReporter.Clean(text, 100));

    [Fact]
    public void Crashes_are_the_same_when_they_come_from_the_same_place()
    {
        // Numbers in the message and the trace do not count, nor does the second line of the
        // trace.
        Assert.Equal(QaErrorReporter.Hash("Card 3 is missing", "at line 7\nmore"), QaErrorReporter.Hash("Card 12 is missing", "at line 8\nother"));
        Assert.Equal(Hash(Shuffle), Hash(Shuffle));
        // Both throw the same error, so only the method name in the trace tells them apart.
        Assert.NotEqual(Hash(Shuffle), Hash(Deal));
        // Some errors carry their exception in their text.
        var lead = new string('x', 300);
        // With no trace given, the difference lies behind 300 equal characters, so the hash must
        // not stop at the start of a long text.
        Assert.NotEqual(QaErrorReporter.Hash(lead + Record.Exception(Shuffle), null), QaErrorReporter.Hash(lead + Record.Exception(Deal), null));

        static string Hash(Action crash) => QaErrorReporter.Hash("A component failed", Record.Exception(crash)!.ToString());
        static void Shuffle() => _ = new List<int>()[0];
        static void Deal() => _ = new List<int>()[0];
    }
}
