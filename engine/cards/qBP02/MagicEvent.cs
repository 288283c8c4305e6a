using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Explosion Magic and Magic Dresser: a player uses one of them per turn.</summary>
static class MagicEvent
{
    // Counted on the oshi, so that all copies of both cards share it.
    public static bool WasUsed(Player player, GameState state) => player.Oshi is { } oshi && state.GetUsageCount(oshi, Key(state)) > 0;

    public static void Use(Player player, GameState state)
    {
        if (player.Oshi is { } oshi) state.IncrementUsage(oshi, Key(state));
    }

    static string Key(GameState state) => CardAbility.PerTurnKey("magic_event_used_this_turn", state);
}
