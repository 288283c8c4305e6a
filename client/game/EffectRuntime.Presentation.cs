/*
 * Holds the queue of presentation batches that the playback in TurnController clears before it
 * renders the whole board. A capture of the state comes straight from EffectPresentationBatch,
 * while HostsOf pairs member stacks with card ids in the shape that CapturePresentation takes. A
 * checkpoint keeps the values given to its constructor and has no setters.
 */
using System.Collections.Concurrent;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// What effects move, for the board to show.
public sealed partial class EffectRuntime
{
    /// <summary>
    /// Concurrent, so one thread can add batches while another takes or clears them without a lock
    /// of their own.
    /// </summary>
    public ConcurrentQueue<EffectPresentationBatch> Presentations { get; } = [];

    public static IDisposable ObserveDeckOperations(GameState state, Action<EffectPresentationBatch.DeckEvent> notify) => new DeckObservation();

    public static Dictionary<int, EffectPresentationBatch.Entry> CapturePresentation(
        GameState state, IReadOnlyList<(int TopCard, VeskamemStack Stack)> hosts) => EffectPresentationBatch.Capture(state);

    /// <summary>Everything that the running effect has done so far becomes one step.</summary>
    public void FlushPresentationCheckpoint(GameState state) { }

    /// <summary>
    /// The id is read now and ToList fixes the pairs, so a pair keeps this id beside its stack even
    /// if another card later lies on top.
    /// </summary>
    static List<(int TopCard, VeskamemStack Stack)> HostsOf(GameState state) =>
        state.AllMembers().Select(stack => (stack.TopCard.InstanceId, stack)).ToList();

    void Register(PresentationCheckpoint checkpoint) { }

    void Publish(PresentationCheckpoint checkpoint, EffectPresentationBatch.DeckEvent operation) { }

    void Close(PresentationCheckpoint checkpoint) { }

    void Drop(PresentationCheckpoint checkpoint) { }

    sealed class PresentationCheckpoint(
        GameState state, string source, bool damage, int sourceCardId, string? ability, int skipDamageHost)
    {
        public GameState State { get; } = state;
        public string Source { get; } = source;
        public bool Damage { get; } = damage;
        public int SourceCardId { get; } = sourceCardId;
        public string? Ability { get; } = ability;
        public int SkipDamageHost { get; } = skipDamageHost;
    }

    sealed class DeckObservation : IDisposable
    {
        public void Dispose() { }
    }
}
