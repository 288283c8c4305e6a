using System.Globalization;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>Where players get an account and sign in to it; nobody may try very often.</summary>
sealed class Entrance(Settings settings, AccountBook accounts)
{
    const int LongestName = 16;
    const int ShortestPassword = 8;
    const int LongestPassword = 64;
    const int GuessesAtOneAccount = 100;
    const int LoginsFromOneAddress = 60;
    const int SecondsWhenBusy = 10;

    readonly Passwords passwords = new(settings);
    readonly RateLimits registrations = new();
    readonly RateLimits guessesFrom = new();
    readonly RateLimits guessesAt = new(GuessesAtOneAccount);
    readonly RateLimits logins = new(LoginsFromOneAddress);

    public async Task<AccountClient.Reply> Register(string name, string password, string address)
    {
        name = name.Trim();
        if (name.Length is 0 or > LongestName || !name.All(MayStandInName)) return new() { reason = "bad_name" };
        if (password.Length is < ShortestPassword or > LongestPassword) return new() { reason = "bad_password" };
        if (passwords.IsBusy) return TooMany(SecondsWhenBusy);
        if (!registrations.Take(address)) return TooMany(registrations.RetryAfter(address));
        return await accounts.Create(name, await passwords.HashOf(password)) is { } made ? await SignIn(made) : new() { reason = "name_full" };
    }

    public async Task<AccountClient.Reply> Login(string tag, string password, string address)
    {
        if (!tag.Contains('#')) return new() { reason = "need_tag" };
        if (passwords.IsBusy) return TooMany(SecondsWhenBusy);
        if (logins.RetryAfter(address) is > 0 and var seconds) return TooMany(seconds);
        // Counted before the slow part: a thousand guesses at once are a thousand guesses.
        if (!guessesFrom.Take(address)) return TooMany(guessesFrom.RetryAfter(address));
        // Many may guess at one account together; but nobody alone shall keep its owner out.
        var target = Kept.Text(Account.Fold(tag));
        if (!guessesAt.Take(target))
        {
            guessesFrom.Forgive(address);
            return TooMany(guessesAt.RetryAfter(target));
        }
        var account = accounts.ByTag(tag);
        if (password.Length > LongestPassword || !await passwords.Matches(password, account?.Password)) return new() { reason = "bad_login" };
        guessesFrom.Forgive(address);
        guessesAt.Forgive(target);
        logins.Count(address);
        return await SignIn(account!);
    }

    async Task<AccountClient.Reply> SignIn(Account account) =>
        new() { ok = true, token = await accounts.SignIn(account), account = account.Info, profile = account.Profile };

    /// <summary>Many a script writes its vowels as marks at the letters.</summary>
    static bool MayStandInName(char c) =>
        char.IsLetterOrDigit(c) || c is ' ' or '_' or '-' or '.' || char.GetUnicodeCategory(c) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    static AccountClient.Reply TooMany(int seconds) => new() { reason = "too_many_attempts", retry_after = seconds };
}
