using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The rules that apply by themselves: a downed member leaves, her owner loses life, a player without life or members loses.</summary>
public static class RulesResolution
{
    [ThreadStatic] static Action<GameState, VeskamemStack, GameEvent>? beforeLeavingPlay;

    /// <summary>Called while a downed member is still on the stage, so that her own abilities can trigger.</summary>
    public static Action<GameState, VeskamemStack, GameEvent>? BeforeLeavingPlay
    {
        get => beforeLeavingPlay;
        set => beforeLeavingPlay = value;
    }

    public static bool ResolveOnce(GameState state, List<GameEvent> emittedEvents) => throw new NotImplementedException();

    public static bool ResolveDownedVeskamem(GameState state, List<GameEvent> emittedEvents) => throw new NotImplementedException();

    public static bool ResolveLifeDamage(GameState state, List<GameEvent> emittedEvents) => throw new NotImplementedException();

    public static bool ResolveLossConditions(GameState state) => throw new NotImplementedException();

    public static IEnumerable<Player> OrderedPlayers(GameState state) => [state.TurnPlayer, state.NonTurnPlayer];

    public static int LifeDamageFor(GameState state, Player owner, VeskamemStack downed) => throw new NotImplementedException();

    public static int LifeDamageOnDown(CardDefinition? definition) => throw new NotImplementedException();

    public static void RemoveFromStage(Player player, VeskamemStack stack) => throw new NotImplementedException();
}
