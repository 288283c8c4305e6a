using VeskaTcg.Backend.Accounts;

namespace VeskaTcg.Backend;

/// <summary>Somebody who may play online.</summary>
/// <param name="Key">The same whenever this player comes back.</param>
/// <param name="Account">None for a tester without one.</param>
/// <param name="Version">Of the game; two different ones can't play the same match.</param>
/// <param name="Session">The mark of the sign-in that the player came with; none for a tester.</param>
sealed record Visitor(string Key, Account? Account, string Version, string? Session = null)
{
    public static Visitor With(Account account, string token, string? version) => new(KeyOf(account), account, version ?? "", AccountBook.Mark(token));

    public static Visitor Tester(string? code, string? machine, string? version) => new($"tester {TesterCodes.Fold(code)} {machine}", null, version ?? "");

    public static string KeyOf(Account account) => "account " + account.Id;
}
