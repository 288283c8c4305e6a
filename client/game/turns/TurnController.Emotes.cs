using System.Collections;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The players' badges on the board, and the short sounds they send each other.
public sealed partial class TurnController
{
    const double EmoteCooldown = 2;

    double nextEmoteAt;
    bool rivalMuted;
    bool botReplying;
    BoardProfileView? myProfile;
    BoardProfileView? rivalProfile;

    /// <summary>Both players hear it. Another one has to wait for a moment.</summary>
    public void SendEmote(int index)
    {
        if (Clock.UnscaledTime < nextEmoteAt) return;
        nextEmoteAt = Clock.UnscaledTime + EmoteCooldown;
        Sfx.PlayEmote(index);
        link?.Send(new() { Kind = IntentKind.Emote, Number = index });
        if (QueueBots.Active && !botReplying) StartRoutine(BotEmoteReply(index));
        myProfile?.ShowPopup(false);
    }

    /// <summary>What the other player sends while muted is never heard.</summary>
    public void ToggleMute() => rivalMuted = !rivalMuted;

    void BuildBoardProfiles()
    {
        if (badgeLayer is not { } board) return;
        var account = AccountStore.Current;
        var me = account is null ? null : new AccountStore.Entry { Id = account.Id, Name = account.Name, Oshi = account.Oshi, Avatar = account.Avatar, Frame = account.Frame };
        var look = LookOf(me, GameStartController.LocalDeck) with { Name = string.IsNullOrEmpty(account?.Name) ? NameOf(local) : account.Name };
        myProfile = BoardProfileView.Build(board, BoardLayout.ProfileCircleCorner, rival: false, look, [.. Sfx.Emotes.Select(static emote => emote.Label)], SendEmote, null, null, null);

        var rival = (Online ? MatchSession.RivalProfile : null) ?? QueueBots.Profile(QueueBots.Current) ?? Computer(PlayerNames.Shown(state.Opponent(local).Name), GameStartController.RivalDeck);
        var tag = Online ? MatchSession.RivalTag : QueueBots.Tag;
        var known = !string.IsNullOrEmpty(tag);
        rivalProfile = BoardProfileView.Build(board, BoardLayout.RivalProfileCircleCorner, rival: true, LookOf(rival, GameStartController.RivalDeck), null, null, ToggleMute,
            known && !string.IsNullOrEmpty(account?.Token) ? AskToBeFriends : null,
            known ? () => ProfileCardPanel.OpenFor(tag, rival) : null);

        void AskToBeFriends(Action<bool> done) => StartRoutine(AccountClient.FriendRequest(account!.Token, tag!, reply =>
        {
            GameLogView.Log(FriendsPanel.Describe(reply, tag!));
            done(reply.ok || reply.reason == "already_sent");
        }));

        static AccountStore.Entry Computer(string name, SavedDeck? deck) =>
            new() { Name = name, Oshi = deck?.Oshi?.Name, Avatar = ProfileLook.AvatarId(deck?.ArtOf(deck.OshiCardNumber)) };

        static ProfileLook.Look LookOf(AccountStore.Entry? player, SavedDeck? deck) => ProfileLook.For(player, deck is null ? [] : [deck], []);
    }

    void ReceiveEmotes()
    {
        while (link is not null && link.TryReceiveEmote(out var index))
            if (!rivalMuted) Sfx.PlayEmote(index);
    }

    /// <summary>Somebody from the queue answers in time, but never with the same.</summary>
    IEnumerator BotEmoteReply(int heard)
    {
        botReplying = true;
        yield return Wait.RealSeconds(QueueBots.EmoteReplySeconds);
        botReplying = false;
        if (state.IsOver || !QueueBots.Active || rivalMuted) yield break;
        var count = Sfx.Emotes.Length;
        Sfx.PlayEmote(count < 2 ? 0 : (heard + 1 + Random.Shared.Next(count - 1)) % count);
    }
}
