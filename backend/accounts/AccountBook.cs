using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>All accounts, each in a file of its own. Lock it to change one.</summary>
sealed class AccountBook
{
    const int Serials = 10_000;
    const int SessionsEach = 10;
    const int MatchesEach = 200;
    const int SessionDays = 180;

    readonly string folder;
    readonly Dictionary<int, Account> accounts = [];
    readonly Dictionary<string, Account> byTag = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, Account> bySession = [];

    public AccountBook(Settings settings)
    {
        HashRounds = settings.HashRounds;
        folder = Path.Combine(settings.Data, "accounts");
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.EnumerateFiles(folder, "*.json"))
            Index(Read(file));
    }

    public int HashRounds { get; }

    /// <summary>Lock the book while you read it.</summary>
    public IEnumerable<Account> All => accounts.Values;

    static DateOnly Today => DateOnly.FromDateTime(DateTime.UtcNow);

    public Account? ByTag(string? tag)
    {
        lock (this) return byTag.GetValueOrDefault((tag ?? "").Trim());
    }

    public Account? ById(int id)
    {
        lock (this) return accounts.GetValueOrDefault(id);
    }

    /// <summary>Who is signed in with this token.</summary>
    public Account? ByToken(string? token)
    {
        if (string.IsNullOrEmpty(token)) return null;
        var mark = Mark(token);
        lock (this)
        {
            if (!bySession.TryGetValue(mark, out var account)) return null;
            var place = account.Sessions.FindIndex(session => session.Token == mark);
            if (account.Sessions[place].Seen == Today) return account;
            if (account.Sessions[place].Seen.AddDays(SessionDays) < Today)
            {
                SignOut(token);
                return null;
            }
            account.Sessions[place] = new(mark, Today);
            Save(account);
            return account;
        }
    }

    /// <summary>A new account with a free number behind its name; none when all are taken.</summary>
    public Account? Create(string name, string password)
    {
        lock (this)
        {
            var free = Enumerable.Range(1, Serials - 1).Select(number => number.ToString("0000", CultureInfo.InvariantCulture))
                .Where(serial => !byTag.ContainsKey($"{name}#{serial}")).ToArray();
            if (free.Length == 0) return null;
            var id = accounts.Count == 0 ? 1 : accounts.Keys.Max() + 1;
            var account = new Account { Id = id, Name = name, Serial = free[RandomNumberGenerator.GetInt32(free.Length)], Password = password };
            Index(account);
            Save(account);
            return account;
        }
    }

    /// <summary>An account with which nobody can sign in, so that a bot can be found like a player.</summary>
    public Account BotNamed(string name)
    {
        lock (this) return accounts.Values.FirstOrDefault(account => account.Name == name && account.Password.Length == 0) ?? Create(name, password: "")!;
    }

    /// <summary>The token of a new session. The oldest of many ends.</summary>
    public string SignIn(Account account)
    {
        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        lock (this)
        {
            account.Sessions.Insert(0, new(Mark(token), Today));
            foreach (var old in account.Sessions.Skip(SessionsEach)) bySession.Remove(old.Token);
            account.Sessions = [.. account.Sessions.Take(SessionsEach)];
            bySession[Mark(token)] = account;
            Save(account);
        }
        return token;
    }

    public void SignOut(string token)
    {
        lock (this)
        {
            if (!bySession.Remove(Mark(token), out var account)) return;
            account.Sessions.RemoveAll(session => session.Token == Mark(token));
            Save(account);
        }
    }

    /// <summary>Adds a match to a player's history, once.</summary>
    public void AddMatch(Account account, ProfileStats.Record match)
    {
        lock (this)
        {
            if (!string.IsNullOrEmpty(match.localId) && account.Matches.Exists(known => known.localId == match.localId)) return;
            account.Matches.Insert(0, match);
            if (account.Matches.Count > MatchesEach) account.Matches.RemoveRange(MatchesEach, account.Matches.Count - MatchesEach);
            Save(account);
        }
    }

    public void Save(Account account)
    {
        lock (this)
            SafeFile.Write(Path.Combine(folder, account.Id.ToString(CultureInfo.InvariantCulture) + ".json"), JsonSerializer.SerializeToUtf8Bytes(account), ownerOnly: true);
    }

    /// <exception cref="IOException">Somebody has to look at it: without this account, others would take its number.</exception>
    static Account Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<Account>(File.ReadAllText(file)) ?? throw new JsonException("It is empty.");
        }
        catch (JsonException damage)
        {
            throw new IOException($"{file} holds no account: {damage.Message}", damage);
        }
    }

    void Index(Account account)
    {
        accounts[account.Id] = byTag[account.Tag] = account;
        foreach (var session in account.Sessions) bySession[session.Token] = account;
    }

    static string Mark(string token) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}
