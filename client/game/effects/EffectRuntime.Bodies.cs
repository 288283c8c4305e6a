using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.View;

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
        if (publish) Register(checkpoint);
        var task = Threaded ? Task.Run(Committed) : WebReplay.Start(state, Committed, Reopening());
        if (Threaded) EffectWorker.Watch(task);
        runningTasks.Add(task);
        return task;

        T Committed()
        {
            var operations = 0;
            try
            {
                T result;
                using (ObserveDeckOperations(state, Publishing))
                    result = body();
                if (publish) Close(checkpoint);
                return result;
            }
            catch (Exception failure) when (!WebReplay.IsSuspend(failure))
            {
                if (publish) Drop(checkpoint);
                throw;
            }

            // An effect that runs again does again what the board has been told.
            void Publishing(EffectPresentationBatch.DeckEvent operation)
            {
                if (operations++ < checkpoint.PublishedOperations) return;
                checkpoint.PublishedOperations++;
                Publish(checkpoint, operation);
            }
        }
    }

    /// <summary>Each attempt at an effect finds the questions as open as the first did.</summary>
    Action Reopening()
    {
        var (cards, members) = (Choices.Interactive, Veskamems.Interactive);
        return () => (Choices.Interactive, Veskamems.Interactive) = (cards, members);
    }

    /// <summary>An effect that asks the players, and that fails without taking the match with it.</summary>
    Task<bool> Resolve(
        GameState state, Func<bool> body, string failureText, string source, int sourceCardId = 0, string? ability = null, int skipDamageHost = 0)
    {
        OpenChoices();
        return RunBody(state, Guarded, source, animateDamage: true, sourceCardId, ability, skipDamageHost, publish: true);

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
            catch (Exception failure) when (!WebReplay.IsSuspend(failure))
            {
                Log.Error($"[EffectRuntime] {failureText}: {failure}");
                return false;
            }
            finally
            {
                // While the players decide, the match stands as the effect has left it.
                if (!WebReplay.IsLeaving)
                {
                    CloseChoices();
                    RefreshBuffs(state);
                }
            }
        }
    }

    /// <summary>Events that are dealt with at once, on this thread; questions take their default answers.</summary>
    public void Raise(GameState? state, params IReadOnlyList<GameEvent> events)
    {
        if (state is null) return;
        var checkpoint = new PresentationCheckpoint(state, "rules", damage: true, sourceCardId: 0, ability: null, skipDamageHost: 0);
        try
        {
            using (ObserveDeckOperations(state, operation => PublishStep(checkpoint, operation)))
                checkTiming.Run(state, events);
        }
        catch (Exception failure)
        {
            Log.Error($"[EffectRuntime] Fallo resolviendo un efecto: {failure}");
        }
        finally
        {
            RefreshBuffs(state);
            PublishStep(checkpoint, null);
        }
    }
}
