using VeskaTcg.Backend.Rooms;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>Answers what a player asks about accounts, friends and invitations.</summary>
sealed class AccountActions(AccountBook accounts, RoomHall rooms)
{
    const int LongestName = 16;
    const int ShortestPassword = 8;
    const int LongestPassword = 64;
    const int LongestText = 120;
    const int LongestDeckCode = 3000;
    const int MostFeatured = 5;
    const int MostRequests = 50;
    const int ShownMatches = 50;
    const int GuessesAtOneAccount = 100;

    readonly RateLimits limits = new();
    readonly RateLimits accountLimits = new(GuessesAtOneAccount);

    public AccountClient.Reply Answer(string action, AccountClient.Body question, string address)
    {
        if (action == "register") return Register(question, address);
        if (action == "login") return Login(question, address);
        if (accounts.ByToken(question.token) is not { } me) return No("no_session");
        if (action == "room_invite") return InviteToRoom(me, question);
        // Nothing here takes long, and two questions may touch the same player.
        lock (accounts)
            return action switch
            {
                "logout" => Do(() => accounts.SignOut(question.token!)),
                "me" => new() { ok = true, profile = me.Profile },
                "profile" => Do(() => (me.Oshi, me.Avatar, me.Frame) = (Cut(question.oshi), Cut(question.avatar), Cut(question.frame)), me),
                "match" => SaveMatch(me, question),
                "matches" => new() { ok = true, matches = [.. me.Matches] },
                "featured" => Do(() => me.Featured = [.. question.featured.Where(code => code is { Length: > 0 and <= LongestDeckCode }).Take(MostFeatured)], me),
                "friends" => new()
                {
                    ok = true,
                    friends = Friends(me.Friends),
                    received = Friends(me.Received),
                    sent = [.. accounts.All.Where(other => other.Received.Contains(me.Id)).Select(other => other.AsFriend)],
                },
                "room_invites" => new() { ok = true, invites = [.. rooms.InvitesFor(me.Id).Select(Invite)] },
                "card" or "friend_request" or "friend_answer" or "friend_remove" or "room_invite_answer" =>
                    accounts.ByTag(question.tag) is { } other ? AboutPlayer(action, me, other, question) : No("not_found"),
                _ => No("unknown_action"),
            };
    }

    AccountClient.Reply AboutPlayer(string action, Account me, Account other, AccountClient.Body question) => action switch
    {
        "card" => new()
        {
            ok = true,
            account = InfoOf(other),
            profile = other.Profile,
            matches = [.. other.Matches.Take(ShownMatches)],
            featured = [.. other.Featured],
        },
        "friend_request" => AskForFriendship(me, other),
        "friend_answer" => AnswerFriendship(me, other, question.accept),
        "friend_remove" => Do(() =>
        {
            me.Friends.Remove(other.Id);
            other.Friends.Remove(me.Id);
            // Also takes back a question that has no answer yet.
            other.Received.Remove(me.Id);
        }, me, other),
        _ => Do(() => rooms.ForgetInvite(from: other.Id, to: me.Id)),
    };

    /// <summary>A room asks for the accounts when its match ends; so nobody may hold them while asking for a room.</summary>
    AccountClient.Reply InviteToRoom(Account me, AccountClient.Body question)
    {
        int? friend;
        lock (accounts) friend = accounts.ByTag(question.tag) is { } other && me.Friends.Contains(other.Id) ? other.Id : null;
        return friend is { } invited && rooms.Invite(question.room, me.Id, invited) ? new() { ok = true } : No("not_found");
    }

    AccountClient.Reply Register(AccountClient.Body question, string address)
    {
        var name = question.name.Trim();
        if (name.Length is 0 or > LongestName || !name.All(static c => char.IsLetterOrDigit(c) || c is ' ' or '_' or '-' or '.')) return No("bad_name");
        if (question.password.Length is < ShortestPassword or > LongestPassword) return No("bad_password");
        if (!limits.Take("register " + address)) return TooMany(limits.RetryAfter("register " + address));
        return accounts.Create(name, PasswordHash.Of(question.password, accounts.HashRounds)) is { } made ? SignedIn(made) : No("name_full");
    }

    AccountClient.Reply Login(AccountClient.Body question, string address)
    {
        var tag = question.name.Trim();
        if (!tag.Contains('#')) return No("need_tag");
        // Many may guess at one account together; but nobody alone shall keep its owner out.
        var (place, target) = ("login " + address, Cut(tag.ToUpperInvariant()));
        // Counted before the slow part: a thousand guesses at once are a thousand guesses.
        if (!limits.Take(place)) return TooMany(limits.RetryAfter(place));
        if (!accountLimits.Take(target))
        {
            limits.Forgive(place);
            return TooMany(accountLimits.RetryAfter(target));
        }
        var account = accounts.ByTag(tag);
        if (question.password.Length > LongestPassword || !PasswordHash.Matches(question.password, account?.Password, accounts.HashRounds)) return No("bad_login");
        limits.Forgive(place);
        accountLimits.Forgive(target);
        return SignedIn(account!);
    }

    AccountClient.Reply SignedIn(Account account) =>
        new() { ok = true, token = accounts.SignIn(account), account = InfoOf(account), profile = account.Profile };

    /// <summary>Matches in rooms are known already; any other is the player's own affair, unless a ticket says who played.</summary>
    AccountClient.Reply SaveMatch(Account me, AccountClient.Body question)
    {
        var match = question.match;
        if (match.online != rooms.TakeTicket(question.botTicket, me.Id)) return No("bad_ticket");
        accounts.AddMatch(me, new()
        {
            localId = Cut(match.localId),
            result = Cut(match.result),
            online = match.online,
            deck = Cut(match.deck),
            oshi = Cut(match.oshi),
            opponent = Cut(match.opponent),
            opponentOshi = Cut(match.opponentOshi),
            opponentDeck = Cut(match.opponentDeck),
            turns = Math.Clamp(match.turns, 0, 1000),
            date = Cut(match.date),
        });
        return new() { ok = true };
    }

    AccountClient.Reply AskForFriendship(Account me, Account other)
    {
        if (me == other) return No("self");
        if (me.Friends.Contains(other.Id)) return No("already_friends");
        if (other.Received.Contains(me.Id)) return No("already_sent");
        if (me.Received.Contains(other.Id)) return AnswerFriendship(me, other, accept: true);
        if (other.Received.Count >= MostRequests || !limits.Take("friend " + me.Id)) return No("too_many_pending");
        return Do(() => other.Received.Add(me.Id), other);
    }

    AccountClient.Reply AnswerFriendship(Account me, Account other, bool accept)
    {
        if (!me.Received.Remove(other.Id)) return No("not_found");
        if (accept)
        {
            me.Friends.Add(other.Id);
            other.Friends.Add(me.Id);
        }
        var reply = Do(() => { }, me, other);
        reply.state = accept ? "friends" : "";
        return reply;
    }

    AccountClient.Reply Do(Action change, params Account[] changed)
    {
        change();
        foreach (var account in changed) accounts.Save(account);
        return new() { ok = true };
    }

    List<AccountClient.FriendInfo?> Friends(IEnumerable<int> ids) => [.. ids.Select(accounts.ById).OfType<Account>().Select(friend => friend.AsFriend)];

    AccountClient.InviteInfo? Invite((string Room, int From) invite) => accounts.ById(invite.From) is { } from
        ? new() { room = invite.Room, name = from.Name, serial = from.Serial, profile = from.Profile }
        : null;

    static AccountClient.AccountInfo InfoOf(Account account) => new() { id = account.Id, name = account.Name, serial = account.Serial };

    static AccountClient.Reply No(string reason) => new() { reason = reason };

    static AccountClient.Reply TooMany(int seconds) => new() { reason = "too_many_attempts", retry_after = seconds };

    static string Cut(string? text) => text is null ? "" : text.Length > LongestText ? text[..LongestText] : text;
}
