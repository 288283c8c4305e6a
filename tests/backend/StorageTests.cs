/*
 * Runs the service as a separate process over a temporary folder and checks what the folder holds
 * after kills, backups, restores and upgrades. A test starts a ServiceProcess, talks to it through
 * its Wire and ends it by disposal; a second one on the same folder then shows what was kept.
 * ServiceProcess.Run covers the command line, whose output the tests search for phrases. A running
 * service holds the folder, so it has to be disposed before a restore or the next start. One test
 * uses the storage classes directly, through the service alias, to add a schema step.
 */
extern alias service;

using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using service::VeskaTcg.Backend.Storage;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>The data folder, under the service as a program of its own.</summary>
public sealed class StorageTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so no two tests share a folder.
    /// </summary>
    readonly string data = Directory.CreateTempSubdirectory("veska-storage-").FullName;

    public void Dispose() => Directory.Delete(data, recursive: true);

    [Fact]
    public async Task What_was_acknowledged_survives_a_kill_in_the_middle_of_writing()
    {
        var acknowledged = new ConcurrentBag<string>();
        // Without this option the writer that reports enough could itself run the code that waits
        // for it.
        var enough = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        var service = new ServiceProcess(data);
        AccountStore.Entry ann;
        Task writers;
        // Leaving this block kills the service while writers may still be waiting for answers,
        // which is the moment under test.
        using (service)
        {
            ann = await service.Wire.SignUp("Ann");
            writers = Task.WhenAll(Enumerable.Range(0, 8).Select(Write));
            // The writers are waited for too, so that the test can't hang if they all stop before
            // 80 matches.
            await Task.WhenAny(enough.Task, writers);
        }
        // Only when every writer has ended does the list stop growing, and an unexpected exception
        // of theirs comes out here.
        await writers;

        using var again = new ServiceProcess(data);
        // 80 is what ends the wait, and 200 is all that 8 writers with 25 matches each can send.
        Assert.InRange(acknowledged.Count, 80, 200);
        // This is checked in one direction only: a match may be stored although the kill swallowed
        // its answer, but an acknowledged one may not be missing.
        Assert.Empty(acknowledged.Except((await again.Wire.Matches(ann)).Select(match => match!.localId)));

        async Task Write(int writer)
        {
            try
            {
                for (var i = 0; i < 25; i++)
                {
                    var localId = $"{writer}.{i}";
                    if ((await service.Wire.Ask("match", new { token = ann.Token, match = new { localId } })).ok) acknowledged.Add(localId);
                    // Several writers can get past 80 at once, so a repeated report must do no
                    // harm.
                    if (acknowledged.Count >= 80) enough.TrySetResult();
                }
            }
            catch (Exception end) when (end is HttpRequestException or OperationCanceledException or ObjectDisposedException)
            {
                // Killed.
            }
        }
    }

    [Fact]
    public void A_second_service_stays_out_of_the_folder()
    {
        using var first = new ServiceProcess(data);
        // The constructor is what throws; Dispose is there to end a second service that did start.
        Assert.Contains("Another service is using", Assert.Throws<IOException>(() => new ServiceProcess(data).Dispose()).Message);
    }

    [Fact]
    public async Task A_copy_made_under_a_running_service_brings_everything_back_and_what_was_there_is_kept()
    {
        var copy = Path.Combine(data, "copies", "backup.db");
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        AccountStore.Entry ann, bob;
        using (var service = new ServiceProcess(data))
        {
            ann = await service.Wire.SignUp("Ann");
            // The number is that of the accounts: Ann alone here, since Bob signs up after the
            // copy.
            Assert.Contains(": 1\n", ServiceProcess.Run("--data", data, "--backup", copy));
            Assert.Contains("name another file", ServiceProcess.Run("--data", data, "--backup", Path.Combine(data, "accounts.db")));
            bob = await service.Wire.SignUp("Bob");
            Assert.Contains("Another service is using", ServiceProcess.Run("--data", data, "--restore", copy));
        }
        // It was killed, so the last changes are in the journal only.
        Assert.Contains(": 1\n", ServiceProcess.Run("--data", data, "--restore", copy));
        // Ann's session was in the copy and works again, while Bob's came later and is unknown.
        using (var service = new ServiceProcess(data))
            Assert.Equal((true, "no_session"), ((await service.Wire.Ask("me", new { token = ann.Token })).ok, (await service.Wire.Ask("me", new { token = bob.Token })).reason));

        // The restore has set the replaced database aside under this name. It must hold both
        // accounts, Bob's too, which shows that the journal was not lost.
        var before = Assert.Single(Directory.GetFiles(data, "accounts.until-*.db"));
        Assert.Contains(": 2\n", ServiceProcess.Run("--data", data, "--restore", before));
        using var again = new ServiceProcess(data);
        Assert.True((await again.Wire.Ask("me", new { token = bob.Token })).ok);
    }

    [Fact]
    public async Task The_next_version_of_the_service_takes_over_the_accounts_of_this_one_and_its_backups()
    {
        var copy = Path.Combine(data, "backup.db");
        using (var service = new ServiceProcess(data)) await service.Wire.SignUp("Ann");
        ServiceProcess.Run("--data", data, "--backup", copy);
        // The steps are static and shared by the whole test process, so they have to be put back
        // whatever happens.
        var present = Schema.Steps;
        try
        {
            Schema.Steps = [.. present, static db => db.Run($"ALTER TABLE accounts ADD COLUMN motto TEXT NOT NULL DEFAULT 'Hi!'")];
            // The second start finds nothing to do.
            Assert.Equal(["Ann: Hi!"], Mottos());
            // Running the added step again would fail, as the column exists by now.
            Assert.Equal(["Ann: Hi!"], Mottos());
            // The copy was made without the new column, so the added step has to run once more on
            // what it brings back.
            Assert.Contains(": 1\n", Backups.Restore(data, copy));
            Assert.Equal(["Ann: Hi!"], Mottos());
        }
        finally
        {
            Schema.Steps = present;
        }
        // Only the present steps are known again, but the folder has been through one more, so the
        // start must be refused.
        Assert.Contains("newer version", ServiceProcess.Run("--url", "http://127.0.0.1:0", "--data", data));

        List<string> Mottos()
        {
            // Closing the database after each reading makes every call a start of its own and
            // leaves the folder free for the restore.
            using var database = new Database(new() { Data = data });
            return database.Read(static db => db.Rows($"SELECT name || ': ' || motto FROM accounts WHERE password <> ''", static row => row.GetString(0)));
        }
    }

    [Fact]
    public async Task A_damaged_file_is_neither_served_nor_copied()
    {
        var accounts = Path.Combine(data, "accounts.db");
        using (var service = new ServiceProcess(data))
            for (var i = 0; i < 5; i++) await service.Wire.SignUp("Ann");
        ServiceProcess.Run("--data", data, "--backup", accounts + ".copy");
        var copy = File.ReadAllBytes(accounts + ".copy");
        // Bytes 8192 to 32767 are overwritten. The beginning stays intact, so the damage lies
        // further in than the file's header.
        copy.AsSpan(4096 * 2, 4096 * 6).Fill(0x55);
        File.WriteAllBytes(accounts + ".copy", copy);
        Assert.Contains("damaged", ServiceProcess.Run("--data", data, "--restore", accounts + ".copy"));
        // The refused restore must have left the folder usable; the constructor would throw if the
        // service didn't start.
        new ServiceProcess(data).Dispose();

        // Journals left by the killed service belong to the good file and must not be mixed with
        // the damaged one.
        foreach (var journal in Directory.GetFiles(data, "accounts.db-*")) File.Delete(journal);
        File.WriteAllBytes(accounts, copy);
        Assert.Contains("--restore", ServiceProcess.Run("--url", "http://127.0.0.1:0", "--data", data));
        Assert.Contains("damaged", ServiceProcess.Run("--data", data, "--backup", accounts + ".new"));
        // A failed backup leaves no file that could be taken for a good one.
        Assert.False(File.Exists(accounts + ".new"));
    }

    [Fact]
    public async Task A_folder_of_account_files_is_taken_over_and_a_damaged_one_when_it_is_mended()
    {
        var folder = Directory.CreateDirectory(Path.Combine(data, "accounts")).FullName;
        var ann = AccountFile(1, "Ánn", friends: "2, 7", received: "3");
        var eve = AccountFile(7, "Eve", friends: "1");
        File.WriteAllText(Path.Combine(folder, "1.json"), ann);
        File.WriteAllText(Path.Combine(folder, "2.json"), AccountFile(2, "Bob", friends: "1"));
        File.WriteAllText(Path.Combine(folder, "3.json"), AccountFile(3, "Cai"));
        // Differs from account 2 only in case and has the same serial, so both can't be taken
        // over.
        File.WriteAllText(Path.Combine(folder, "4.json"), AccountFile(4, "BOB"));
        // The first 100 characters are JSON that breaks off, as after an interrupted write.
        File.WriteAllText(Path.Combine(folder, "7.json"), eve[..100]);
        // The account file holds only the SHA-256 hash of this text; the client sends the text
        // itself.
        var token = new { token = "token of 1" };

        using (var service = new ServiceProcess(data))
        {
            // The small á shows that case is ignored beyond ASCII as well.
            var login = await service.Wire.Ask("login", new { name = "ánn#0042", password = Wire.Password });
            Assert.Equal((1, "Ánn", "AMRISEL"), (login.account!.id, login.account.name, login.profile!.oshi));
            var card = await service.Wire.Ask("card", new { token.token, tag = "Ánn#0042" });
            Assert.Equal(["z", "a"], card.featured!);
            Assert.Equal([("win", true, "Bob"), ("lose", false, "Computer")], card.matches!.Select(match => (match!.result, match.online, match.opponent)));
            var friends = await service.Wire.Ask("friends", token);
            // Ann's file names friends 2 and 7, but 7 could not be read yet, so Bob is the only
            // one.
            Assert.Equal(("Bob", "Cai"), (friends.friends!.Single()!.name, friends.received!.Single()!.name));
            // The next number is 8, not 5: the unread file 7 keeps its id, which Eve needs later.
            Assert.Equal(8, (await service.Wire.SignUp("New")).Id);
            await service.Wire.Ask("profile", new { token.token, oshi = "CHANGED" });
        }
        // Files that were taken over are gone; the duplicate name and the broken file stay for
        // somebody to mend.
        Assert.Equal(["4.json", "7.json"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());

        // Ann's file is there again, as after a start that was cut short.
        File.WriteAllText(Path.Combine(folder, "1.json"), ann);
        File.WriteAllText(Path.Combine(folder, "7.json"), eve);
        using var again = new ServiceProcess(data);
        Assert.Equal(["Bob", "Eve"], (await again.Wire.Ask("friends", token)).friends!.Select(friend => friend!.name).Order());
        // Ann's returned file neither undoes the later change nor adds its two matches a second
        // time.
        Assert.Equal(("CHANGED", 2), ((await again.Wire.Ask("me", token)).profile!.oshi, (await again.Wire.Ask("matches", token)).matches!.Count));
    }

    /// <summary>As the earlier service wrote it.</summary>
    static string AccountFile(int id, string name, string friends = "", string received = "") => $$"""
        {"Id":{{id}},"Name":{{JsonSerializer.Serialize(name)}},"Serial":"0042",
        "Password":"600000.SNWfhwhjbwt/OcfgNlsNN/KB8J6HDh1xOmkMkacSc/s=.CIyM3xTI147VdaCObMYxn8iumu8nJ4uCOzK7xnbCuCs=",
        "Sessions":[{"Token":"{{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes("token of " + id)))}}",
            "Seen":"{{DateTime.UtcNow.AddDays(-3).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)}}"}],
        "Oshi":"AMRISEL","Avatar":"qBP01-001","Frame":"none",
        "Matches":[{"localId":"","result":"win","online":true,"deck":"Stars","oshi":"","opponent":"Bob","opponentOshi":"","opponentDeck":"","turns":2,"date":"2026-01-02T03:04"},
            {"localId":"m1","result":"lose","online":false,"deck":"Stars","oshi":"","opponent":"Computer","opponentOshi":"","opponentDeck":"","turns":1,"date":"2026-01-01T03:04"}],
        "Featured":["z","a"],"Friends":[{{friends}}],"Received":[{{received}}],"Tag":"{{name}}#0042"}
        """;
}
