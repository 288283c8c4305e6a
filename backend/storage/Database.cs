using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;
using VeskaTcg.Platform;

namespace VeskaTcg.Backend.Storage;

/// <summary>The file that holds the accounts. Everybody reads at once; one thread writes, and answers when the change is on the disk.</summary>
sealed class Database : IDisposable
{
    public const string FileName = "accounts.db";

    const int MostAtOnce = 256;

    readonly FolderLock folderLock;
    readonly string source;
    readonly SqliteConnection connection;
    readonly BlockingCollection<Change> changes = [];
    readonly Thread writer;

    /// <exception cref="IOException">Another service uses the folder, or the file is no database of this service.</exception>
    public Database(Settings settings)
    {
        var path = Path.Combine(Directory.CreateDirectory(settings.Data).FullName, FileName);
        folderLock = Claim(settings.Data);
        source = new SqliteConnectionStringBuilder { DataSource = path }.ToString();
        connection = new(source);
        try
        {
            CreateForOwner(path);
            connection.Open();
            connection.Run($"PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
            Schema.Prepare(connection);
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            Close();
            throw Unusable(failure);
        }
        writer = new(WriteAll) { Name = "Database", IsBackground = true };
        writer.Start();
    }

    /// <exception cref="IOException">The file is damaged: it must not be served any longer.</exception>
    public void Check()
    {
        try
        {
            using var reader = new SqliteConnection(source);
            reader.Open();
            Schema.Check(reader);
        }
        catch (Exception failure) when (failure is SqliteException or IOException)
        {
            throw Unusable(failure);
        }
    }

    public T Read<T>(Func<SqliteConnection, T> question)
    {
        using var reader = new SqliteConnection(source);
        reader.Open();
        return question(reader);
    }

    /// <summary>Makes the change whole or not at all, after all that were asked for earlier.</summary>
    public async Task<T> Write<T>(Func<SqliteConnection, T> change)
    {
        T result = default!;
        await Write(db => { result = change(db); });
        return result;
    }

    /// <inheritdoc cref="Write{T}"/>
    public Task Write(Action<SqliteConnection> change)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        changes.Add(new(change, done));
        return done.Task;
    }

    /// <summary>For a change that nobody waits for; the log tells when it fails.</summary>
    public void WriteLater(string what, Action<SqliteConnection> change) => Write(change).ContinueWith(
        write => Log.Error($"{what} could not be stored", write.Exception), CancellationToken.None, TaskContinuationOptions.OnlyOnFaulted, TaskScheduler.Default);

    /// <summary>What waits to be written is written first.</summary>
    public void Dispose()
    {
        changes.CompleteAdding();
        writer.Join();
        Close();
    }

    IOException Unusable(Exception failure) => new($"{connection.DataSource} can't be used: {failure.Message}", failure);

    internal static FolderLock Claim(string folder) =>
        FolderLock.Take(folder) ?? throw new IOException($"Another service is using {Path.GetFullPath(folder)}. Stop it, or name another folder with --data.");

    /// <summary>SQLite gives its journal the rights of this file.</summary>
    internal static void CreateForOwner(string path)
    {
        if (OperatingSystem.IsWindows() || File.Exists(path)) return;
        File.Open(path, new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite }).Dispose();
    }

    void WriteAll()
    {
        foreach (var first in changes.GetConsumingEnumerable())
        {
            // Waiting for the disk is the slow part: all who came meanwhile wait for it together.
            List<Change> together = [first];
            while (together.Count < MostAtOnce && changes.TryTake(out var next)) together.Add(next);
            if (Commit(together) is null) continue;
            // One of them has failed, and shall not take the others along.
            foreach (var change in together)
                if (Commit([change]) is { } failure) change.Done.SetException(failure);
        }
    }

    /// <returns>Why nothing was written; none when all was.</returns>
    Exception? Commit(List<Change> together)
    {
        try
        {
            using var transaction = connection.BeginTransaction();
            foreach (var change in together) change.Make(connection);
            transaction.Commit();
        }
        catch (Exception failure)
        {
            return failure;
        }
        foreach (var change in together) change.Done.SetResult();
        return null;
    }

    void Close()
    {
        connection.Dispose();
        SqliteConnection.ClearPool(connection);
        folderLock.Dispose();
    }

    /// <param name="Make">May run twice, so it changes nothing but the database.</param>
    sealed record Change(Action<SqliteConnection> Make, TaskCompletionSource Done);
}
