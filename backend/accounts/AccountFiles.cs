using System.Globalization;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using VeskaTcg.Backend.Storage;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>
/// Takes over the folder in which earlier services kept a file for each account. A file is moved away only when its account is
/// in the database, so a start that is cut short loses nothing, and a damaged file can be mended for the next one.
/// </summary>
static class AccountFiles
{
    const int AtOnce = 500;

    static readonly JsonSerializerOptions Strict = new() { RespectNullableAnnotations = true };

    public static void TakeOver(Settings settings, Database database)
    {
        var (folder, done) = (Path.Combine(settings.Data, "accounts"), Path.Combine(settings.Data, "accounts.old"));
        if (!Directory.Exists(folder)) return;
        var files = Directory.GetFiles(folder, "*.json");
        // Others still name a damaged account as their friend: no newcomer may get its number.
        var highest = files.Select(file => int.TryParse(Path.GetFileNameWithoutExtension(file), NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : 0).DefaultIfEmpty().Max();
        database.Write(db => db.Run($"UPDATE sqlite_sequence SET seq = max(seq, {highest}) WHERE name = 'accounts'")).GetAwaiter().GetResult();

        Log.Info($"Taking over {files.Length} account files; this may take a while.");
        Directory.CreateDirectory(done);
        var taken = files.Chunk(AtOnce).Sum(some => Task.WhenAll(some.Select(file => TakeOver(file, done, database))).GetAwaiter().GetResult().Count(ok => ok));
        if (taken > 0) Log.Info($"{taken} accounts were taken over into {Database.FileName}. Their files are in {done} now, and no longer needed.");
        if (!Directory.EnumerateFileSystemEntries(folder).Any()) Directory.Delete(folder);
    }

    static async Task<bool> TakeOver(string file, string done, Database database)
    {
        try
        {
            var account = JsonSerializer.Deserialize<AccountFile>(File.ReadAllBytes(file), Strict);
            if (account is not { IsWhole: true }) throw new JsonException("It holds no whole account.");
            await database.Write(db => Add(db, account));
            File.Move(file, Path.Combine(done, Path.GetFileName(file)), overwrite: true);
            return true;
        }
        catch (Exception failure) when (failure is JsonException or SqliteException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} was not taken over, and will be tried again at the next start: {failure.Message}");
            return false;
        }
    }

    static void Add(SqliteConnection db, AccountFile account)
    {
        var (id, tag) = (account.Id, Account.Fold($"{account.Name}#{account.Serial}"));
        if (db.Finds($"SELECT 1 FROM accounts WHERE id = {id} AND tag = {tag}")) return;
        db.Run($"""
            INSERT INTO accounts (id, name, serial, tag, password, oshi, avatar, frame, featured)
            VALUES ({id}, {account.Name}, {account.Serial}, {tag}, {account.Password}, {account.Oshi}, {account.Avatar}, {account.Frame}, {JsonSerializer.Serialize(account.Featured)})
            """);
        // The files have the latest first.
        foreach (var session in account.Sessions.Reverse()) db.Run($"INSERT INTO sessions (token, account, seen) VALUES ({session.Token}, {id}, {session.Seen})");
        foreach (var match in account.Matches.Reverse()) Histories.Add(db, id, match);
        foreach (var friend in account.Friends) db.Run($"INSERT OR IGNORE INTO friends (account, friend) VALUES ({id}, {friend})");
        foreach (var asker in account.Received) db.Run($"INSERT OR IGNORE INTO requests (asked, asker) VALUES ({id}, {asker})");
    }

    sealed class AccountFile
    {
        public required int Id { get; init; }
        public required string Name { get; init; }
        public required string Serial { get; init; }
        public required string Password { get; init; }
        public required Session[] Sessions { get; init; }
        public required string Oshi { get; init; }
        public required string Avatar { get; init; }
        public required string Frame { get; init; }
        public required ProfileStats.Record[] Matches { get; init; }
        public required string[] Featured { get; init; }
        public required int[] Friends { get; init; }
        public required int[] Received { get; init; }

        public bool IsWhole => Id > 0 && Serial.Length == 4 && Serial.All(char.IsAsciiDigit) && new object?[][] { Sessions, Matches, Featured }.All(list => !list.Contains(null));
    }

    sealed record Session(string Token, DateOnly Seen);
}
