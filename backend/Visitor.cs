using VeskaTcg.Backend.Accounts;

namespace VeskaTcg.Backend;

/// <summary>Somebody who may play online.</summary>
/// <param name="Key">The same whenever this player comes back.</param>
/// <param name="Account">None for a tester without one.</param>
/// <param name="Version">Of the game; two different ones can't play the same match.</param>
sealed record Visitor(string Key, Account? Account, string Version)
{
    public static Visitor With(Account account, string? version) => new(KeyOf(account), account, version ?? "");

    public static Visitor Tester(string? code, string? machine, string? version) => new($"tester {TesterCodes.Fold(code)} {machine}", null, version ?? "");

    public static string KeyOf(Account account) => "account " + account.Id;
}
