using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Tells whoever listens which cards are played.</summary>
public static class CardPlayLog
{
    /// <summary>Whether a player is the one at this device.</summary>
    public static Func<Player, bool>? IsMine { get; set; }

    public static void Raise(CardDefinition? card, CardPlayKind kind, string? detail = null, CardDefinition? partner = null, bool byOpponent = false) { }

    public static void RaiseTriggered(CardDefinition? card, string abilityClass, Player? owner) { }

    public static void Pump() { }
}
