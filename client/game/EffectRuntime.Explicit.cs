using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// Effects that take their questions one step at a time, on the main thread.
public sealed partial class EffectRuntime
{
    bool IsExplicitRunning => false;

    public Task<bool> StartExplicit(GameState state, IGameAction action, CardInstance source, string ability, Action? paid) =>
        Resolve(state, () =>
        {
            var done = playTiming.TryExecute(state, action);
            if (done) paid?.Invoke();
            return done;
        }, $"Fallo jugando {source.Definition.Name}", source.Definition.CardNumber ?? "", source.Definition.Id, ability);

    public void TickExplicit() { }

    public void CancelExplicit() { }
}
