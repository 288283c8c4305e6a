using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using VeskaTcg.Backend.Storage;

namespace VeskaTcg.Backend.Accounts;

/// <summary>All accounts, and the devices that are signed in to them.</summary>
sealed class AccountBook(Database database)
{
    const int Serials = 10_000;
    const int SessionsEach = 10;
    const int SessionDays = 180;

    static DateOnly Today => DateOnly.FromDateTime(DateTime.UtcNow);

    public Account? ByTag(string? tag) => One($"SELECT * FROM accounts WHERE tag = {Account.Fold(tag ?? "")}");

    public Account? ById(int id) => One($"SELECT * FROM accounts WHERE id = {id}");

    /// <summary>Who is signed in with this token.</summary>
    public Account? ByToken(string? token)
    {
        if (string.IsNullOrEmpty(token)) return null;
        var (mark, today) = (Mark(token), Today);
        var sessions = database.Read(db => db.Rows(
            $"SELECT accounts.*, seen FROM sessions JOIN accounts ON accounts.id = account WHERE token = {mark} AND seen >= {today.AddDays(-SessionDays)}",
            static row => (Account: Account.Read(row), Seen: row.GetFieldValue<DateOnly>(row.GetOrdinal("seen")))));
        if (sessions is not [var (account, seen)]) return null;
        if (seen < today) database.WriteLater("A visit", db => db.Run($"UPDATE sessions SET seen = {today} WHERE token = {mark}"));
        return account;
    }

    /// <summary>A new account with a free number behind its name; none when all are taken.</summary>
    public Task<Account?> Create(string name, string password) => database.Write(db => Add(db, name, password));

    /// <summary>An account with which nobody can sign in, so that a bot can be found like a player. None when players have taken all its numbers.</summary>
    public Task<Account?> BotNamed(string name) => database.Write(db =>
        Named(db, name).Find(account => account.Name == name && account.Password.Length == 0) ?? Add(db, name, password: ""));

    /// <summary>The token of a new session. The oldest of many ends.</summary>
    public async Task<string> SignIn(Account account)
    {
        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        await database.Write(db => db.Run($"""
            INSERT INTO sessions (token, account, seen) VALUES ({Mark(token)}, {account.Id}, {Today});
            DELETE FROM sessions WHERE id IN (SELECT id FROM sessions WHERE account = {account.Id} ORDER BY id DESC LIMIT -1 OFFSET {SessionsEach})
            """));
        return token;
    }

    public Task SignOut(string token) => database.Write(db => db.Run($"DELETE FROM sessions WHERE token = {Mark(token)}"));

    public Task SetProfile(Account account, string oshi, string avatar, string frame) =>
        database.Write(db => db.Run($"UPDATE accounts SET oshi = {oshi}, avatar = {avatar}, frame = {frame} WHERE id = {account.Id}"));

    /// <summary>The codes of the decks that a player shows to everybody.</summary>
    public List<string> Featured(Account account) =>
        database.Read(db => db.Rows($"SELECT value FROM accounts, json_each(featured) WHERE accounts.id = {account.Id} ORDER BY key", static row => row.GetString(0)));

    public Task SetFeatured(Account account, string[] codes) =>
        database.Write(db => db.Run($"UPDATE accounts SET featured = {JsonSerializer.Serialize(codes)} WHERE id = {account.Id}"));

    /// <summary>What stands for a token wherever the service keeps it.</summary>
    public static string Mark(string token) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)));

    Account? One(Sql question) => database.Read(db => db.Rows(question, Account.Read)).SingleOrDefault();

    static List<Account> Named(SqliteConnection db, string name) =>
        db.Rows($"SELECT * FROM accounts WHERE tag BETWEEN {Account.Fold(name + "#0000")} AND {Account.Fold(name + "#9999")}", Account.Read);

    static Account? Add(SqliteConnection db, string name, string password)
    {
        var taken = Named(db, name).Select(account => int.Parse(account.Serial, CultureInfo.InvariantCulture));
        var free = Enumerable.Range(1, Serials - 1).Except(taken).ToArray();
        if (free.Length == 0) return null;
        var serial = free[RandomNumberGenerator.GetInt32(free.Length)].ToString("0000", CultureInfo.InvariantCulture);
        return db.Rows($"INSERT INTO accounts (name, serial, tag, password) VALUES ({name}, {serial}, {Account.Fold($"{name}#{serial}")}, {password}) RETURNING *", Account.Read)[0];
    }
}
