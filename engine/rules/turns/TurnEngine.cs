/*
 * Drives a turn by running its phases in order and stopping as soon as the match is over. Each
 * phase first stores itself in the state and announces its start through the check timing, which
 * can itself end the match; only the reset phase does its work before announcing. The main and
 * performance phases do little more than announce, since actions go through PlayTiming, which
 * shares the same check timing. The end phase passes the turn on, so a caller need not do it.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>Runs a turn through its six phases without asking anybody; whoever plays acts between them through <see cref="PlayTiming"/>.</summary>
public sealed class TurnEngine
{
    readonly CheckTimingEngine checkTiming;

    public TurnEngine(CardEffectRegistry registry)
    {
        checkTiming = new CheckTimingEngine(registry);
        PlayTiming = new PlayTimingEngine(checkTiming);
    }

    public PlayTimingEngine PlayTiming { get; }

    /// <summary>The match's first turn has no reset and no performance.</summary>
    public void PlayTurn(GameState state)
    {
        // Only turn 1 is shortened; turn 2 already runs all six phases.
        var first = state.TurnNumber == 1;
        Action<GameState>[] phases = first
            ? [RunDrawPhase, RunCheerPhase, RunMainPhase, RunEndPhase]
            : [RunResetPhase, RunDrawPhase, RunCheerPhase, RunMainPhase, RunPerformancePhase, RunEndPhase];
        foreach (var run in phases)
        {
            if (state.IsOver) return;
            run(state);
        }
    }

    public void RunResetPhase(GameState state)
    {
        state.CurrentPhase = Phase.Reset;
        var player = state.TurnPlayer;
        foreach (var stack in player.Stage.All())
        {
            // The flag costs one reset: she stays as she is now, and the next reset treats her
            // normally again.
            if (stack.SkipNextReset) stack.SkipNextReset = false;
            else if (StandsUp(player, stack, state.TurnNumber)) stack.Resting = false;
        }
        player.ResetPerTurnFlags();
        if (player.Stage.Collab is { } collab)
        {
            // This replaces whatever Resting held before, so the rule for returning members has
            // the last word over the loop above.
            collab.Resting = RestsAfterCollabReturn(player, collab);
            player.Stage.Collab = null;
            player.Stage.Back.Add(collab);
        }
        Announce(state);
    }

    /// <summary>Having to draw from an empty deck loses the match; drawing the last card does not.</summary>
    public void RunDrawPhase(GameState state)
    {
        state.CurrentPhase = Phase.Draw;
        Announce(state);
        // Going on after the match was decided could overwrite its result with a loss for an empty
        // deck.
        if (state.IsOver) return;
        if (state.TurnPlayer.Deck.TakeFromTop() is { } card)
        {
            state.TurnPlayer.Hand.PlaceOnTop(card);
            // No event goes with the draw, but the checks still have to run on the changed state.
            checkTiming.Run(state, null);
        }
        else state.Result = state.TurnPlayer == state.Player1 ? GameResult.Player2Wins : GameResult.Player1Wins;
    }

    public void RunCheerPhase(GameState state)
    {
        state.CurrentPhase = Phase.Cheer;
        Announce(state);
        if (state.IsOver) return;
        var cheer = state.TurnPlayer.CheerDeck.TakeFromTop();
        // An empty cheer deck, unlike an empty deck in the draw phase, does not lose the match.
        if (cheer is not null) state.TurnPlayer.Stage.All().FirstOrDefault()?.Attached.Add(cheer);
        checkTiming.Run(state, null);
    }

    public void RunMainPhase(GameState state)
    {
        state.CurrentPhase = Phase.Main;
        Announce(state);
    }

    public void RunPerformancePhase(GameState state)
    {
        state.CurrentPhase = Phase.Performance;
        state.TurnPlayer.ResetPerformancePhaseFlags();
        Announce(state);
    }

    public void RunEndPhase(GameState state)
    {
        state.CurrentPhase = Phase.End;
        Announce(state);
        if (state.IsOver) return;
        RecenterIfEmpty(state.TurnPlayer);
        RecenterIfEmpty(state.NonTurnPlayer);
        checkTiming.Run(state, null);
        // Passing the turn comes last, because the steps above still read the player whose turn is
        // ending.
        if (!state.IsOver) AdvanceTurn(state);
    }

    /// <summary>Effects can keep a member resting, and one oshi winds her members up herself.</summary>
    public static bool StandsUp(Player player, VeskamemStack member, int turnNumber) =>
        member.RestingLockedUntilTurn < turnNumber
        && !(player.Oshi?.Definition.CardNumber == "qBP08-002" && CardNames.Is(member, "Elbrisca Castrolen"));

    /// <summary>Whether a member who comes back from the collab position rests.</summary>
    public static bool RestsAfterCollabReturn(Player player, VeskamemStack stack)
    {
        var card = stack.TopDefinition;
        if (card.CardNumber == "qBP09-020" || player.NoRestInResetNames.Any(name => CardNames.Is(card, name))) return false;
        // Resting is the normal case; this card stays standing only while the named member holds
        // the center.
        return card.CardNumber != "qBP03-039" || !CardNames.Is(player.Stage.Center?.TopDefinition, "Relquara Ralbrino");
    }

    public static GameEvent PhaseStartedEvent(Phase phase, Player turnPlayer) =>
        new() { Type = GameEventType.PhaseStarted, ActingPlayer = turnPlayer, Phase = phase };

    /// <summary>An empty center is filled from the back, with a standing member if there is one.</summary>
    public static void RecenterIfEmpty(Player player)
    {
        var stage = player.Stage;
        if (stage.Center is not null || stage.Back.Count == 0) return;
        // With a back row of resting, standing, standing, the second moves up; if all rest, the
        // first does and keeps resting.
        stage.Center = stage.Back.Find(stack => !stack.Resting) ?? stage.Back[0];
        stage.Back.Remove(stage.Center);
    }

    /// <summary>The turn passes, unless its player has an extra one.</summary>
    public static void AdvanceTurn(GameState state)
    {
        // Clearing the index makes the extra turn happen once; the turn number rises either way.
        if (state.ExtraTurnPlayerIndex == state.TurnPlayerIndex)
        {
            state.ExtraTurnPlayerIndex = null;
            state.PutOffNextTurn();
        }
        else state.TurnPlayerIndex = 1 - state.TurnPlayerIndex;
        state.TurnNumber++;
        state.DiceRollsAtTurnStart = state.Rng is DiceRandom dice ? dice.Rolls : 0;
        foreach (var member in state.AllMembers()) member.AllowedExtraArtsDifferentlyNamed = false;
    }

    /// <summary>
    /// The event takes its phase from the state, so CurrentPhase must be set before this call.
    /// </summary>
    void Announce(GameState state) => checkTiming.Run(state, [PhaseStartedEvent(state.CurrentPhase, state.TurnPlayer)]);
}
