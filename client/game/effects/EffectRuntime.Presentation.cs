using System.Collections.Concurrent;
using VeskaTcg.Engine.Core;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// What effects move, for the board to show.
public sealed partial class EffectRuntime
{
    readonly Lock presentationGate = new();
    readonly List<PresentationCheckpoint> presentationCheckpoints = [];

    /// <summary>Filled by whichever thread resolves; emptied, in order, by the board.</summary>
    public ConcurrentQueue<EffectPresentationBatch> Presentations { get; } = [];

    /// <summary>Tells about everything this thread does to piles, abilities and dice, until the handle is disposed.</summary>
    public static IDisposable ObserveDeckOperations(GameState state, Action<EffectPresentationBatch.DeckEvent> notify) =>
        new DeckObservation(state, notify);

    /// <summary>Every card's place. Members who went down meanwhile keep the damage that downed them, so that it can be seen.</summary>
    public static Dictionary<int, EffectPresentationBatch.Entry> CapturePresentation(
        GameState state, IReadOnlyList<(int TopCard, VeskamemStack Stack)> hosts)
    {
        var places = EffectPresentationBatch.Capture(state);
        foreach (var (topCard, stack) in hosts)
            if (places.GetValueOrDefault(topCard) is { Zone: "archive" } downed)
                places[topCard] = downed with { Damage = stack.DamageTaken, Downed = stack.IsDowned };
        return places;
    }

    /// <summary>Everything that the running effect has done so far becomes one step. Only while the effect waits for an answer.</summary>
    public void FlushPresentationCheckpoint()
    {
        if (explicitRun is { } run)
        {
            PublishStep(run.Step, null);
            return;
        }
        lock (presentationGate)
            if (presentationCheckpoints.Count > 0)
                PublishStep(presentationCheckpoints[^1], null);
    }

    static List<(int TopCard, VeskamemStack Stack)> HostsOf(GameState state) =>
        state.AllMembers().Select(stack => (stack.TopCard.InstanceId, stack)).ToList();

    void Register(PresentationCheckpoint checkpoint)
    {
        lock (presentationGate) presentationCheckpoints.Add(checkpoint);
    }

    void Publish(PresentationCheckpoint checkpoint, EffectPresentationBatch.DeckEvent operation)
    {
        lock (presentationGate)
        {
            if (presentationCheckpoints.Contains(checkpoint))
            {
                PublishStep(checkpoint, operation);
                return;
            }
        }
        // What follows a step-by-step effect belongs to it.
        if (explicitRun is { } run) PublishStep(run.Step, operation);
    }

    void Close(PresentationCheckpoint checkpoint)
    {
        lock (presentationGate)
        {
            PublishStep(checkpoint, null);
            presentationCheckpoints.Remove(checkpoint);
        }
    }

    void Drop(PresentationCheckpoint checkpoint)
    {
        lock (presentationGate) presentationCheckpoints.Remove(checkpoint);
    }

    /// <summary>Each step begins where the one before it has ended.</summary>
    void PublishStep(PresentationCheckpoint from, EffectPresentationBatch.DeckEvent? operation)
    {
        var after = CapturePresentation(from.State, from.Hosts);
        var gone = from.Before.Values.Where(place => !after.ContainsKey(place.Card.InstanceId)).ToList();
        // A member leaves the stage at once, but her cards arrive one by one. Those on their way still count as in her place.
        var leaving = gone.FindAll(place => place.Slot != "" && after.GetValueOrDefault(place.Host)?.Zone != "field");
        if (leaving.Count > 0 && operation is { CheckpointOnly: true }) return;
        foreach (var place in leaving) after[place.Card.InstanceId] = place;
        // The others close up once all her cards have left.
        if (leaving.Count > 0)
            foreach (var (id, place) in from.Before)
                if (place.Slot == "back" && after.GetValueOrDefault(id) is { Slot: "back" } now) after[id] = now with { BackIndex = place.BackIndex };
        // A card that an effect has taken off its pile, and still holds, comes from there when it is put somewhere.
        foreach (var place in gone)
            if (place.Zone is "deck" or "cheer" or "power") after[place.Card.InstanceId] = place with { Held = true };
        Presentations.Enqueue(new(from.Before, after, from.Source, from.Damage, from.SourceCardId, from.Ability, from.SkipDamageHost, operation));
        (from.Before, from.Hosts) = (after, HostsOf(from.State));
    }

    /// <summary>How far the board knows what an effect has done.</summary>
    sealed class PresentationCheckpoint(
        GameState state, string source, bool damage, int sourceCardId, string? ability, int skipDamageHost)
    {
        public GameState State { get; } = state;
        public Dictionary<int, EffectPresentationBatch.Entry> Before { get; set; } = EffectPresentationBatch.Capture(state);

        /// <summary>A card number, the name of an ability, or "effect", "arts", "oshi".</summary>
        public string Source { get; } = source;
        public bool Damage { get; } = damage;
        public int SourceCardId { get; } = sourceCardId;
        public string? Ability { get; } = ability;
        public int SkipDamageHost { get; } = skipDamageHost;
        public List<(int TopCard, VeskamemStack Stack)> Hosts { get; set; } = HostsOf(state);

        /// <summary>How many of the effect's operations the board has been told.</summary>
        public int PublishedOperations { get; set; }
    }
}
