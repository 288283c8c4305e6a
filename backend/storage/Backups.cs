using System.Globalization;
using Microsoft.Data.Sqlite;

namespace VeskaTcg.Backend.Storage;

/// <summary>Copies of all accounts: made also while the service runs, and put back while it doesn't.</summary>
static class Backups
{
    /// <summary>Leaves a whole copy in one file, or none, and says so.</summary>
    /// <exception cref="IOException">There is nothing to copy, or no place for the copy.</exception>
    public static string Make(string data, string file)
    {
        var (accounts, copy) = (Path.GetFullPath(Path.Combine(data, Database.FileName)), Path.GetFullPath(file));
        if (!File.Exists(accounts)) throw new IOException($"There is no {accounts}; name the service's folder with --data.");
        if (copy == accounts) throw new IOException($"{accounts} is what is to be copied; name another file.");
        return $"Accounts copied to {copy}: {Copy(accounts, copy)}";
    }

    /// <summary>Puts a copy in the place of the accounts, which are kept beside it.</summary>
    /// <exception cref="IOException">It is no whole copy, or a service is running.</exception>
    public static string Restore(string data, string file)
    {
        if (!File.Exists(file)) throw new IOException($"There is no {Path.GetFullPath(file)}.");
        var accounts = Path.Combine(Directory.CreateDirectory(data).FullName, Database.FileName);
        using var folderLock = Database.Claim(data);
        var until = string.Create(CultureInfo.InvariantCulture, $"accounts.until-{DateTime.UtcNow:yyyyMMdd-HHmmss}");
        // Two in one second must not meet.
        var previous = Enumerable.Range(1, int.MaxValue).Select(number => Path.Combine(data, number == 1 ? $"{until}.db" : $"{until}-{number}.db"))
            .First(static path => !File.Exists(path));
        var next = accounts + ".next";
        var count = Copy(file, next);
        // The journal belongs to the old file, and would be read into the new one.
        foreach (var part in new[] { "-wal", "-shm", "" })
            if (File.Exists(accounts + part)) File.Move(accounts + part, previous + part);
        File.Move(next, accounts);
        return $"Accounts put back into {accounts}: {count}" + (File.Exists(previous) ? $"\nThose of before are in {Path.GetFullPath(previous)}" : "");
    }

    /// <returns>How many accounts it holds.</returns>
    static int Copy(string from, string to)
    {
        var part = to + ".part";
        try
        {
            File.Delete(part);
            Database.CreateForOwner(part);
            int count;
            using (var source = Open(from, SqliteOpenMode.ReadWrite))
            using (var target = Open(part, SqliteOpenMode.ReadWrite))
            {
                source.BackupDatabase(target);
                Schema.Check(target);
                count = target.Number($"SELECT count(*) FROM accounts WHERE password <> ''");
                // One file, without a journal beside it.
                target.Run($"PRAGMA journal_mode = DELETE");
            }
            File.Move(part, to, overwrite: true);
            return count;
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            throw new IOException($"{from} can't be copied to {to}: {failure.Message}", failure);
        }
        finally
        {
            File.Delete(part);
        }
    }

    static SqliteConnection Open(string path, SqliteOpenMode mode)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false }.ToString());
        connection.Open();
        return connection;
    }
}
