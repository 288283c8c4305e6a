/*
 * Runs effects and records what they move, for the board to show. RunBody ties a body to a
 * checkpoint and runs it on a pool thread or, unless Threaded, at once; Resolve adds the players'
 * choices and turns failures into false. Raise instead works on the caller's thread and queues
 * pairs of snapshots itself.
 */
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

// Effects on a thread of their own, with a record of what they move.
public sealed partial class EffectRuntime
{
    /// <summary>Runs any change of the match as an effect whose moves the board shows.</summary>
    public Task RunBody(GameState state, Action body) => RunBody(state, () =>
    {
        body();
        return true;
    }, "effect", animateDamage: true, sourceCardId: 0, ability: null, skipDamageHost: 0, publish: true);

    public Task<T> RunBody<T>(
        GameState state, Func<T> body, string source, bool animateDamage, int sourceCardId, string? ability, int skipDamageHost, bool publish)
    {
        var checkpoint = new PresentationCheckpoint(state, source, animateDamage, sourceCardId, ability, skipDamageHost);
        // Registered before the task starts, so checkpoints stand in the order of the calls,
        // whichever thread gets going first.
        if (publish) Register(checkpoint);
        var task = Threaded ? Task.Run(Committed) : Inline(Committed);
        EffectWorker.Watch(task);
        runningTasks.Add(task);
        return task;

        T Committed()
        {
            try
            {
                T result;
                // Observation ends with the body, so no deck operation is published to a
                // checkpoint that is already closed.
                using (ObserveDeckOperations(state, operation => Publish(checkpoint, operation)))
                    result = body();
                if (publish) Close(checkpoint);
                return result;
            }
            catch
            {
                if (publish) Drop(checkpoint);
                throw;
            }
        }
    }

    /// <summary>
    /// Puts an exception into the task, as Task.Run would, so callers meet failures the same way in
    /// both modes.
    /// </summary>
    static Task<T> Inline<T>(Func<T> body)
    {
        try
        {
            return Task.FromResult(body());
        }
        catch (Exception failure)
        {
            return Task.FromException<T>(failure);
        }
    }

    /// <summary>An effect that asks the players, and that fails without taking the match with it.</summary>
    Task<bool> Resolve(
        GameState state, Func<bool> body, string failureText, string source, int sourceCardId = 0, string? ability = null, int skipDamageHost = 0)
    {
        OpenChoices();
        return RunBody(state, Guarded, source, animateDamage: true, sourceCardId, ability, skipDamageHost, publish: true);

        // Since failures come back as false, RunBody closes the checkpoint instead of dropping it,
        // and moves made before the failure are still presented.
        bool Guarded()
        {
            try
            {
                return body();
            }
            catch (OperationCanceledException)
            {
                Log.Info($"[EffectRuntime] {failureText}: cancelled with the match");
                return false;
            }
            catch (Exception failure)
            {
                Log.Error($"[EffectRuntime] {failureText}: {failure}");
                return false;
            }
            finally
            {
                CloseChoices();
                RefreshBuffs(state);
            }
        }
    }

    /// <summary>Events that are dealt with at once, on this thread; questions take their default answers.</summary>
    public void Raise(GameState? state, params IReadOnlyList<GameEvent> events)
    {
        if (state is null) return;
        var before = EffectPresentationBatch.Capture(state);
        // Taken once, before anything moves, and used for each later snapshot.
        var hosts = HostsOf(state);
        try
        {
            using (ObserveDeckOperations(state, Publish))
                checkTiming.Run(state, events);
        }
        catch (Exception failure)
        {
            Log.Error($"[EffectRuntime] Fallo resolviendo un efecto: {failure}");
        }
        finally
        {
            RefreshBuffs(state);
            // Covers whatever changed after the last deck operation, even when the run failed
            // midway.
            Publish(null);
        }

        void Publish(EffectPresentationBatch.DeckEvent? operation)
        {
            var after = CapturePresentation(state, hosts);
            Presentations.Enqueue(new(before, after, "rules", true, 0, null, 0, operation));
            // Each stretch begins where the last ended. Two deck operations thus give three
            // entries: start to first, first to second, second to end.
            before = after;
        }
    }
}
