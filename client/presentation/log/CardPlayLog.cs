using System.Collections.Concurrent;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Tells whoever listens which cards are played.</summary>
public static class CardPlayLog
{
    static readonly ConcurrentQueue<(CardDefinition Card, string Ability, Player? Owner)> Later = [];

    /// <summary>Called on the main thread. Any thread may add and remove listeners.</summary>
    public static event Action<CardPlay>? Played;

    /// <summary>Whether a player is the one at this device.</summary>
    public static Func<Player, bool>? IsMine { get; set; }

    public static void Raise(CardDefinition? card, CardPlayKind kind, string? detail = null, CardDefinition? partner = null, bool byOpponent = false)
    {
        if (card is not null) Played?.Invoke(new(card, kind, detail, partner, byOpponent));
    }

    /// <summary>An ability triggered, on whatever thread; the listeners hear of it at the next <see cref="Pump"/>.</summary>
    public static void RaiseTriggered(CardDefinition? card, string abilityClass, Player? owner)
    {
        if (card is not null && Played is not null) Later.Enqueue((card, abilityClass, owner));
    }

    /// <summary>A new match begins: what the last one still had to tell concerns nobody.</summary>
    public static void Begin(Func<Player, bool> isMine)
    {
        Later.Clear();
        IsMine = isMine;
    }

    public static void Pump()
    {
        while (Later.TryDequeue(out var play))
            Raise(play.Card, CardPlayKind.Triggered, play.Ability, byOpponent: play.Owner is not null && IsMine?.Invoke(play.Owner) == false);
    }
}
