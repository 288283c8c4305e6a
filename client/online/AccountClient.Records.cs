/*
 * Holds what is exchanged with the account service: one Body serves all questions and one Reply
 * all answers, with small records nested in them. The methods that ask set just the fields their
 * question needs, and Post adds code, machine and version before sending. ToEntry and LookOf turn
 * what comes back into account entries.
 */
namespace VeskaTCG.Online;

// What travels; the names are the service's own, which compiles this file as well.
public static partial class AccountClient
{
    /// <summary>A question. What it doesn't need goes out empty.</summary>
    public sealed class Body
    {
        /// <summary>
        /// Register sends the bare name here, Login the whole tag.
        /// </summary>
        public string name { get; set; } = "";
        public string password { get; set; } = "";
        public string code { get; set; } = "";
        public string machine { get; set; } = "";
        public string version { get; set; } = "";
        /// <summary>
        /// Callers may hand over null; the setter turns it into empty text, so null never goes out.
        /// The other nullable texts below do the same.
        /// </summary>
        public string? token { get; set => field = value ?? ""; } = "";
        public string? oshi { get; set => field = value ?? ""; } = "";
        public string? avatar { get; set => field = value ?? ""; } = "";
        public string? frame { get; set => field = value ?? ""; } = "";
        public ProfileStats.Record match { get; set; } = new();
        public string[] featured { get; set; } = [];
        public string tag { get; set; } = "";
        public bool accept { get; set; }
        public string room { get; set; } = "";
        public string? botTicket { get; set => field = value ?? ""; } = "";
    }

    /// <summary>An answer. Most of it is empty, depending on the question.</summary>
    public sealed class Reply
    {
        /// <summary>
        /// Stays false in the reply that Post makes up when no answer can be read, as that one sets
        /// only the reason.
        /// </summary>
        public bool ok { get; set; }

        /// <summary>Why not.</summary>
        public string? reason { get; set; }

        /// <summary>The tester's code had an account already.</summary>
        public bool existing { get; set; }
        public string? token { get; set; }
        /// <summary>
        /// Without it ToEntry returns null, whatever else the reply holds.
        /// </summary>
        public AccountInfo? account { get; set; }
        public ProfileInfo? profile { get; set; }
        /// <summary>
        /// The list as well as each entry may be null, so readers have to check both.
        /// </summary>
        public List<ProfileStats.Record?>? matches { get; set; }
        public List<string?>? featured { get; set; }
        public List<FriendInfo?>? friends { get; set; }

        /// <summary>Who wants to be a friend.</summary>
        public List<FriendInfo?>? received { get; set; }
        public List<FriendInfo?>? sent { get; set; }
        public string? state { get; set; }

        /// <summary>Seconds.</summary>
        public int retry_after { get; set; }
        public List<InviteInfo?>? invites { get; set; }
    }

    public sealed class AccountInfo
    {
        public int id { get; set; }
        public string? name { get; set; }
        public string? serial { get; set; }
    }

    /// <summary>
    /// Empty texts in here become null through Blank when an entry is made of them.
    /// </summary>
    public sealed class ProfileInfo
    {
        public string? oshi { get; set; }
        public string? avatar { get; set; }
        public string? frame { get; set; }
    }

    public sealed class FriendInfo
    {
        public string? name { get; set; }
        public string? serial { get; set; }
        public ProfileInfo? profile { get; set; }

        /// <summary>
        /// Name "Mika" and serial "0042" give "Mika#0042"; a null part simply leaves its side
        /// empty.
        /// </summary>
        internal string Tag => $"{name}#{serial}";
    }

    /// <summary>Somebody waits in a room.</summary>
    public sealed class InviteInfo
    {
        public string? room { get; set; }
        public string? name { get; set; }
        public string? serial { get; set; }
        public ProfileInfo? profile { get; set; }

        internal string Tag => $"{name}#{serial}";
    }
}
