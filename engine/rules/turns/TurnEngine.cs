using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>Runs a turn through its six phases without asking anybody.</summary>
public sealed class TurnEngine
{
    public TurnEngine(CardEffectRegistry registry) => PlayTiming = new PlayTimingEngine(new CheckTimingEngine(registry));

    public PlayTimingEngine PlayTiming { get; }

    public void PlayTurn(GameState state) => throw new NotImplementedException();
    public void RunResetPhase(GameState state) => throw new NotImplementedException();
    public void RunDrawPhase(GameState state) => throw new NotImplementedException();
    public void RunCheerPhase(GameState state) => throw new NotImplementedException();
    public void RunMainPhase(GameState state) => throw new NotImplementedException();
    public void RunPerformancePhase(GameState state) => throw new NotImplementedException();
    public void RunEndPhase(GameState state) => throw new NotImplementedException();

    public static bool RestsAfterCollabReturn(Player player, VeskamemStack stack) => throw new NotImplementedException();
    public static GameEvent PhaseStartedEvent(Phase phase, Player turnPlayer) =>
        new() { Type = GameEventType.PhaseStarted, ActingPlayer = turnPlayer, Phase = phase };
    public static void RecenterIfEmpty(Player player) => throw new NotImplementedException();
    public static void AdvanceTurn(GameState state) => throw new NotImplementedException();
}
