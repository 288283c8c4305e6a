using Microsoft.Data.Sqlite;
using VeskaTcg.Backend.Storage;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>Who is whose friend, and who would like to be.</summary>
sealed class Friendships(Database database)
{
    const int MostRequests = 50;

    readonly RateLimits limits = new();

    public AccountClient.Reply Of(Account me) => new()
    {
        ok = true,
        friends = Players($"SELECT accounts.* FROM friends JOIN accounts ON id = friend WHERE account = {me.Id}"),
        received = Players($"SELECT accounts.* FROM requests JOIN accounts ON id = asker WHERE asked = {me.Id}"),
        sent = Players($"SELECT accounts.* FROM requests JOIN accounts ON id = asked WHERE asker = {me.Id}"),
    };

    public bool Joins(Account me, Account other) => database.Read(db => AreFriends(db, me, other));

    public async Task<AccountClient.Reply> Ask(Account me, Account other)
    {
        var asker = "friend " + me.Id;
        var mayAsk = limits.Take(asker);
        var reply = await database.Write(db =>
        {
            if (me.Id == other.Id) return new() { reason = "self" };
            if (AreFriends(db, me, other)) return new() { reason = "already_friends" };
            if (HasAsked(db, me, other)) return new() { reason = "already_sent" };
            if (HasAsked(db, other, me)) return Answer(db, me, other, accept: true);
            if (!mayAsk || db.Number($"SELECT count(*) FROM requests WHERE asked = {other.Id}") >= MostRequests) return new() { reason = "too_many_pending" };
            db.Run($"INSERT INTO requests (asked, asker) VALUES ({other.Id}, {me.Id})");
            return new AccountClient.Reply { ok = true };
        });
        // Only a request that somebody gets to see counts.
        if (mayAsk && reply is not { ok: true, state: null }) limits.Forgive(asker);
        return reply;
    }

    public Task<AccountClient.Reply> Answer(Account me, Account asker, bool accept) => database.Write(db => Answer(db, me, asker, accept));

    /// <summary>Also takes back a request that has no answer yet.</summary>
    public Task End(Account me, Account other) => database.Write(db => db.Run($"""
        DELETE FROM friends WHERE account = {me.Id} AND friend = {other.Id} OR account = {other.Id} AND friend = {me.Id};
        DELETE FROM requests WHERE asked = {other.Id} AND asker = {me.Id}
        """));

    static AccountClient.Reply Answer(SqliteConnection db, Account me, Account asker, bool accept)
    {
        if (db.Run($"DELETE FROM requests WHERE asked = {me.Id} AND asker = {asker.Id}") == 0) return new() { reason = "not_found" };
        if (accept) db.Run($"INSERT OR IGNORE INTO friends (account, friend) VALUES ({me.Id}, {asker.Id}), ({asker.Id}, {me.Id})");
        return new() { ok = true, state = accept ? "friends" : "" };
    }

    static bool AreFriends(SqliteConnection db, Account me, Account other) => db.Finds($"SELECT 1 FROM friends WHERE account = {me.Id} AND friend = {other.Id}");

    static bool HasAsked(SqliteConnection db, Account asker, Account asked) => db.Finds($"SELECT 1 FROM requests WHERE asked = {asked.Id} AND asker = {asker.Id}");

    List<AccountClient.FriendInfo?> Players(Sql question) => [.. database.Read(db => db.Rows(question, Account.Read)).Select(player => player.AsFriend)];
}
