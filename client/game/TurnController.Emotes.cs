using System.Collections;
using VeskaTCG.Online;
using VeskaTCG.View;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

// The players' badges on the board, and the short sounds they send each other.
public sealed partial class TurnController
{
    const double EmoteCooldown = 2;

    double nextEmoteAt;
    bool rivalMuted;
    bool botReplying;

    /// <summary>Both players hear it. Another one has to wait for a moment.</summary>
    public void SendEmote(int index)
    {
        if (Clock.UnscaledTime < nextEmoteAt) return;
        nextEmoteAt = Clock.UnscaledTime + EmoteCooldown;
        Sfx.PlayEmote(index);
        link?.Send(new() { Kind = IntentKind.Emote, Number = index });
        if (QueueBots.Active && !botReplying) StartRoutine(BotEmoteReply(index));
    }

    /// <summary>What the other player sends while muted is never heard.</summary>
    public void ToggleMute() => rivalMuted = !rivalMuted;

    void BuildBoardProfiles() { }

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
