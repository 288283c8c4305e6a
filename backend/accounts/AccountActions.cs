using VeskaTcg.Backend.Rooms;
using VeskaTCG.Online;

namespace VeskaTcg.Backend.Accounts;

/// <summary>Answers what a player asks about accounts, friends and invitations.</summary>
sealed class AccountActions(Entrance entrance, AccountBook accounts, Histories histories, Friendships friends, RoomHall rooms)
{
    const int LongestDeckCode = 3000;
    const int MostFeatured = 5;
    const int ShownMatches = 50;

    public async Task<AccountClient.Reply> Answer(string action, AccountClient.Body question, string address)
    {
        if (action == "register") return await entrance.Register(question.name, question.password, address);
        if (action == "login") return await entrance.Login(question.name, question.password, address);
        if (accounts.ByToken(question.token) is not { } me) return No("no_session");
        return action switch
        {
            "logout" => await Done(accounts.SignOut(question.token!)),
            "me" => new() { ok = true, profile = me.Profile },
            "profile" => await Done(accounts.SetProfile(me, Kept.Text(question.oshi), Kept.Text(question.avatar), Kept.Text(question.frame))),
            "match" => await SaveMatch(me, question),
            "matches" => new() { ok = true, matches = [.. histories.Of(me, Histories.KeptOfEachKind)] },
            "featured" => await Done(accounts.SetFeatured(me, [.. question.featured.Where(code => code is { Length: > 0 and <= LongestDeckCode }).Take(MostFeatured)])),
            "friends" => friends.Of(me),
            "room_invites" => new() { ok = true, invites = [.. rooms.InvitesFor(me.Id).Select(Invite)] },
            "card" or "friend_request" or "friend_answer" or "friend_remove" or "room_invite" or "room_invite_answer" =>
                accounts.ByTag(question.tag) is { } other ? await AboutPlayer(action, me, other, question) : No("not_found"),
            _ => No("unknown_action"),
        };
    }

    async Task<AccountClient.Reply> AboutPlayer(string action, Account me, Account other, AccountClient.Body question) => action switch
    {
        "card" => new()
        {
            ok = true,
            account = other.Info,
            profile = other.Profile,
            matches = [.. histories.Of(other, ShownMatches)],
            featured = [.. accounts.Featured(other)],
        },
        "friend_request" => await friends.Ask(me, other),
        "friend_answer" => await friends.Answer(me, other, question.accept),
        "friend_remove" => await Done(friends.End(me, other)),
        "room_invite" => friends.Joins(me, other) && rooms.Invite(question.room, me, other.Id) ? new() { ok = true } : No("not_found"),
        _ => AnswerInvite(me, other),
    };

    AccountClient.Reply AnswerInvite(Account me, Account from)
    {
        rooms.ForgetInvite(from.Id, to: me.Id);
        return new() { ok = true };
    }

    /// <summary>Matches in rooms are known already; any other is the player's own affair, unless a ticket says who played.</summary>
    async Task<AccountClient.Reply> SaveMatch(Account me, AccountClient.Body question)
    {
        var match = question.match;
        if (match.online != rooms.TakeTicket(question.botTicket, me.Id)) return No("bad_ticket");
        return await Done(histories.Add(me, new()
        {
            localId = Kept.Text(match.localId),
            result = Kept.Text(match.result),
            online = match.online,
            deck = Kept.Text(match.deck),
            oshi = Kept.Text(match.oshi),
            opponent = Kept.Text(match.opponent),
            opponentOshi = Kept.Text(match.opponentOshi),
            opponentDeck = Kept.Text(match.opponentDeck),
            turns = Kept.Turns(match.turns),
            date = Kept.Text(match.date),
        }));
    }

    AccountClient.InviteInfo? Invite((string Room, int From) invite) => accounts.ById(invite.From) is { } from
        ? new() { room = invite.Room, name = from.Name, serial = from.Serial, profile = from.Profile }
        : null;

    static async Task<AccountClient.Reply> Done(Task change)
    {
        await change;
        return new() { ok = true };
    }

    static AccountClient.Reply No(string reason) => new() { reason = reason };
}
