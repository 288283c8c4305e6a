namespace VeskaTCG.Online;

/// <summary>The accounts that the player has signed in with here.</summary>
public static class AccountStore
{
    /// <summary>Who is signed in; none as long as there is no way to sign in.</summary>
    public static Entry? Current => null;

    /// <summary>An account, or just how a player looks to others.</summary>
    public sealed class Entry
    {
        public int Id { get; set; }
        public string? Name { get; set; }
        public string? Serial { get; set; }
        public string? Token { get; set; }
        public string? Oshi { get; set; }
        public string? Avatar { get; set; }
        public string? Frame { get; set; }

        /// <summary>How players find each other.</summary>
        public string Tag => $"{Name}#{Serial}";
    }
}
