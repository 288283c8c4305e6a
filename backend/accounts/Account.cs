using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>A player, as the service keeps them.</summary>
sealed class Account
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string Serial { get; set; } = "";

    /// <summary>See <see cref="PasswordHash"/>; empty where nobody can sign in.</summary>
    public string Password { get; set; } = "";
    public List<Session> Sessions { get; set; } = [];
    public string Oshi { get; set; } = "";
    public string Avatar { get; set; } = "";
    public string Frame { get; set; } = "";

    /// <summary>The latest first.</summary>
    public List<ProfileStats.Record> Matches { get; set; } = [];
    public List<string> Featured { get; set; } = [];
    public HashSet<int> Friends { get; set; } = [];

    /// <summary>Who wants to be a friend and has no answer yet.</summary>
    public HashSet<int> Received { get; set; } = [];

    public string Tag => $"{Name}#{Serial}";

    public AccountClient.ProfileInfo Profile => new() { oshi = Oshi, avatar = Avatar, frame = Frame };

    public AccountClient.FriendInfo AsFriend => new() { name = Name, serial = Serial, profile = Profile };

    /// <summary>A device that is signed in.</summary>
    /// <param name="Token">Only its fingerprint: nobody who reads the file can use it.</param>
    /// <param name="Seen">The day of the last visit.</param>
    public sealed record Session(string Token, DateOnly Seen);
}
