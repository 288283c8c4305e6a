using Microsoft.Data.Sqlite;
using VeskaTcg.Backend.Storage;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>The matches of all players. Those that were played online are counted apart, so that practice pushes none of them out.</summary>
sealed class Histories(Database database)
{
    public const int KeptOfEachKind = 200;

    /// <summary>The latest first.</summary>
    public List<ProfileStats.Record> Of(Account player, int ofEachKind) => database.Read(db => db.Rows($"""
        SELECT * FROM (SELECT *, row_number() OVER (PARTITION BY online ORDER BY number DESC) AS place FROM matches WHERE account = {player.Id})
        WHERE place <= {ofEachKind} ORDER BY number DESC
        """, Read));

    public Task Add(Account player, ProfileStats.Record match) => database.Write(db => Add(db, player.Id, match));

    /// <summary>For a room, which can't wait for the disk.</summary>
    public void AddLater(Account player, ProfileStats.Record match) => database.WriteLater($"A match of {player.Tag}", db => Add(db, player.Id, match));

    /// <summary>A match that a device tells twice is added once.</summary>
    public static void Add(SqliteConnection db, int player, ProfileStats.Record match)
    {
        if (!string.IsNullOrEmpty(match.localId) && db.Finds($"SELECT 1 FROM matches WHERE account = {player} AND local_id = {match.localId}")) return;
        db.Run($"""
            INSERT INTO matches (account, number, online, local_id, result, turns, date, deck, oshi, opponent, opponent_deck, opponent_oshi)
            SELECT {player}, ifnull(max(number), 0) + 1, {match.online}, {match.localId ?? ""}, {match.result ?? ""}, {match.turns}, {match.date ?? ""},
                {match.deck ?? ""}, {match.oshi ?? ""}, {match.opponent ?? ""}, {match.opponentDeck ?? ""}, {match.opponentOshi ?? ""}
            FROM matches WHERE account = {player};
            DELETE FROM matches WHERE account = {player} AND number IN
                (SELECT number FROM matches WHERE account = {player} AND online = {match.online} ORDER BY number DESC LIMIT -1 OFFSET {KeptOfEachKind})
            """);
    }

    static ProfileStats.Record Read(SqliteDataReader row) => new()
    {
        localId = (string)row["local_id"],
        result = (string)row["result"],
        online = (long)row["online"] != 0,
        deck = (string)row["deck"],
        oshi = (string)row["oshi"],
        opponent = (string)row["opponent"],
        opponentOshi = (string)row["opponent_oshi"],
        opponentDeck = (string)row["opponent_deck"],
        turns = (int)(long)row["turns"],
        date = (string)row["date"],
    };
}
