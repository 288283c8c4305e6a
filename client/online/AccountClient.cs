using System.Collections;
using VeskaTCG.Decks;

namespace VeskaTCG.Online;

/// <summary>Asks the account service. Whoever asks gets exactly one reply, if only that there is none.</summary>
public static partial class AccountClient
{
    /// <summary>Counts the service's silence. The player reads that it can't be reached, and may ask again.</summary>
    const double DeckSiteSeconds = 20;

    /// <summary>The sign-in that the service has last refused: it was ended from elsewhere, or is too old.</summary>
    public static string? EndedToken { get; private set; }

    /// <param name="done">Gets the new account with its token.</param>
    public static IEnumerator Register(string name, string password, Action<Reply> done) => Post("register", new() { name = name, password = password }, done);

    /// <param name="tag">The name with its number.</param>
    public static IEnumerator Login(string tag, string password, Action<Reply> done) => Post("login", new() { name = tag, password = password }, done);

    public static IEnumerator Logout(string? token, Action<Reply> done) => Post("logout", new() { token = token }, done);

    public static IEnumerator Me(string? token, Action<Reply> done) => Post("me", new() { token = token }, done);

    public static IEnumerator SaveProfile(string? token, string? oshi, string? avatar, string? frame, Action<Reply> done) =>
        Post("profile", new() { token = token, oshi = oshi, avatar = avatar, frame = frame }, done);

    /// <param name="botTicket">Only of a match that the queue gave to a bot.</param>
    public static IEnumerator SaveMatch(string? token, ProfileStats.Record record, Action<Reply> done, string? botTicket = null) =>
        Post("match", new() { token = token, match = record, botTicket = botTicket }, done);

    public static IEnumerator ListMatches(string? token, Action<Reply> done) => Post("matches", new() { token = token }, done);

    /// <summary>Shows these decks, by their codes, on the player's card.</summary>
    public static IEnumerator SaveFeatured(string? token, IEnumerable<string> codes, Action<Reply> done) =>
        Post("featured", new() { token = token, featured = [.. codes] }, done);

    /// <summary>What everybody may know about a player.</summary>
    public static IEnumerator Card(string? token, string tag, Action<Reply> done) => Post("card", new() { token = token, tag = tag }, done);

    public static IEnumerator FriendRequest(string? token, string tag, Action<Reply> done) => Post("friend_request", new() { token = token, tag = tag }, done);

    public static IEnumerator FriendAnswer(string? token, string tag, bool accept, Action<Reply> done) =>
        Post("friend_answer", new() { token = token, tag = tag, accept = accept }, done);

    public static IEnumerator FriendRemove(string? token, string tag, Action<Reply> done) => Post("friend_remove", new() { token = token, tag = tag }, done);

    public static IEnumerator Friends(string? token, Action<Reply> done) => Post("friends", new() { token = token }, done);

    public static IEnumerator RoomInvite(string? token, string tag, string room, Action<Reply> done) =>
        Post("room_invite", new() { token = token, tag = tag, room = room }, done);

    public static IEnumerator RoomInvites(string? token, Action<Reply> done) => Post("room_invites", new() { token = token }, done);

    /// <param name="tag">Who has invited.</param>
    public static IEnumerator RoomInviteAnswer(string? token, string tag, Action<Reply> done) => Post("room_invite_answer", new() { token = token, tag = tag }, done);

    /// <summary>Fetches a published deck.</summary>
    public static IEnumerator DeckSite(string? token, string code, Action<DeckSiteImport.Reply> done) =>
        ServiceRequest.Post("/v1/decksite", new { token = token ?? "", code }, DeckSiteSeconds,
            answer => done(answer.Read<DeckSiteImport.Reply>() ?? new() { reason = ServiceRequest.Offline }));

    /// <summary>The account of a successful sign-in; none when the reply holds none.</summary>
    public static AccountStore.Entry? ToEntry(Reply? reply) => reply?.account is not { } account ? null : new()
    {
        Id = account.id,
        Name = account.name,
        Serial = account.serial,
        Token = reply.token,
        Oshi = Blank(reply.profile?.oshi),
        Avatar = Blank(reply.profile?.avatar),
        Frame = Blank(reply.profile?.frame),
    };

    /// <summary>Another player, as far as the service tells how they look.</summary>
    public static AccountStore.Entry LookOf(string? name, string? serial, ProfileInfo? profile) =>
        new() { Name = name, Serial = serial, Oshi = Blank(profile?.oshi), Avatar = Blank(profile?.avatar), Frame = Blank(profile?.frame) };

    /// <summary>What the service leaves empty is not set.</summary>
    public static string? Blank(string? text) => string.IsNullOrEmpty(text) ? null : text;

    static IEnumerator Post(string action, Body body, Action<Reply> done)
    {
        (body.code, body.machine, body.version) = (GateConfig.TesterCode, MachineId.Current, GateConfig.Version);
        return ServiceRequest.Post("/v1/account/" + action, body, GateConfig.TimeoutSeconds, answer =>
        {
            var reply = answer.Read<Reply>() ?? new() { reason = ServiceRequest.Offline };
            if (reply.reason == "no_session") EndedToken = body.token;
            done(reply);
        });
    }
}
