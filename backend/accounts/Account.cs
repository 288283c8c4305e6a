using Microsoft.Data.Sqlite;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>A player, as the service knew them when it was asked.</summary>
/// <param name="Password">See <see cref="Passwords"/>; empty where nobody can sign in.</param>
sealed record Account(int Id, string Name, string Serial, string Password, AccountClient.ProfileInfo Profile)
{
    public string Tag => $"{Name}#{Serial}";

    public AccountClient.AccountInfo Info => new() { id = Id, name = Name, serial = Serial };

    public AccountClient.FriendInfo AsFriend => new() { name = Name, serial = Serial, profile = Profile };

    /// <summary>From a row that has the columns of the accounts' table.</summary>
    public static Account Read(SqliteDataReader row) => new((int)(long)row["id"], (string)row["name"], (string)row["serial"], (string)row["password"],
        new() { oshi = (string)row["oshi"], avatar = (string)row["avatar"], frame = (string)row["frame"] });

    /// <summary>Tags that differ only in their capitals are the same.</summary>
    public static string Fold(string tag) => tag.Trim().ToUpperInvariant();
}
