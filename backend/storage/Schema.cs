using System.Globalization;
using Microsoft.Data.Sqlite;

namespace VeskaTcg.Backend.Storage;

/// <summary>The tables of the database.</summary>
static class Schema
{
    /// <summary>
    /// One for each version of the tables, from the one before it. Whoever changes them adds a step: those that are there
    /// have already been taken by every service that runs.
    /// </summary>
    internal static IReadOnlyList<Action<SqliteConnection>> Steps { get; set; } = [Create];

    /// <summary>Makes them in an empty file, and brings those of an earlier service up to date.</summary>
    /// <exception cref="IOException">A later service has changed them.</exception>
    public static void Prepare(SqliteConnection db)
    {
        var version = VersionOf(db);
        if (version < Steps.Count) Upgrade(db, version);
    }

    /// <summary>Reads all of it, which takes a second for every few million matches.</summary>
    /// <exception cref="IOException">This is no whole database that this service can read.</exception>
    public static void Check(SqliteConnection db)
    {
        if (VersionOf(db) == 0) throw new IOException("It holds no accounts.");
        if (db.Rows($"PRAGMA quick_check(1)", static row => row.GetString(0)) is not ["ok"] and var damage)
            throw new IOException($"It is damaged ({damage.FirstOrDefault()}). Put a backup in its place with --restore.");
    }

    /// <summary>How many steps it has taken.</summary>
    static int VersionOf(SqliteConnection db) =>
        db.Number($"PRAGMA user_version") is var version && version <= Steps.Count ? version : throw new IOException("It was written by a newer version of the service.");

    static void Upgrade(SqliteConnection db, int version)
    {
        using var transaction = db.BeginTransaction();
        foreach (var step in Steps.Skip(version)) step(db);
        using var remember = db.CreateCommand();
        // The one statement that takes no parameter.
        remember.CommandText = string.Create(CultureInfo.InvariantCulture, $"PRAGMA user_version = {Steps.Count}");
        remember.ExecuteNonQuery();
        transaction.Commit();
    }

    static void Create(SqliteConnection db) =>
        db.Run($"""
            CREATE TABLE accounts (
                id INTEGER PRIMARY KEY AUTOINCREMENT,
                name TEXT NOT NULL, serial TEXT NOT NULL,
                tag TEXT NOT NULL UNIQUE, -- NAME#serial, in capitals
                password TEXT NOT NULL, -- its hash; empty for a bot
                oshi TEXT NOT NULL DEFAULT '', avatar TEXT NOT NULL DEFAULT '', frame TEXT NOT NULL DEFAULT '',
                featured TEXT NOT NULL DEFAULT '[]' -- deck codes, as JSON
            ) STRICT;
            INSERT INTO sqlite_sequence VALUES ('accounts', 0);

            CREATE TABLE sessions (
                id INTEGER PRIMARY KEY,
                token TEXT NOT NULL UNIQUE, -- only its fingerprint
                account INTEGER NOT NULL,
                seen TEXT NOT NULL -- the day of the last visit
            ) STRICT;
            CREATE INDEX sessions_of ON sessions (account);

            CREATE TABLE matches (
                account INTEGER NOT NULL,
                number INTEGER NOT NULL, -- counts up for each account
                online INTEGER NOT NULL, local_id TEXT NOT NULL, result TEXT NOT NULL, turns INTEGER NOT NULL, date TEXT NOT NULL,
                deck TEXT NOT NULL, oshi TEXT NOT NULL, opponent TEXT NOT NULL, opponent_deck TEXT NOT NULL, opponent_oshi TEXT NOT NULL,
                PRIMARY KEY (account, number)
            ) STRICT, WITHOUT ROWID;

            -- One row for each of the two.
            CREATE TABLE friends (account INTEGER NOT NULL, friend INTEGER NOT NULL, PRIMARY KEY (account, friend)) STRICT, WITHOUT ROWID;

            -- Who wants to be a friend and has no answer yet.
            CREATE TABLE requests (asked INTEGER NOT NULL, asker INTEGER NOT NULL, PRIMARY KEY (asked, asker)) STRICT, WITHOUT ROWID;
            CREATE INDEX requests_of ON requests (asker);
            """);
}
