using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using Xunit;

// The engine keeps its observers and choice sources for the whole process: one test at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace VeskaTcg.Tests.Engine;

/// <summary>Base of every engine test: each starts, and leaves the next one, with nothing installed.</summary>
public abstract class EngineTest : IDisposable
{
    protected EngineTest() => Reset();

    public virtual void Dispose()
    {
        Reset();
        GC.SuppressFinalize(this);
    }

    static void Reset()
    {
        CardInstance.ResetInstanceIdCounter();
        CardEffectRegistry.Last = null;
        AbilityContext.DamageObserved = null;
        AbilityContext.Skipped = null;
        AbilityContext.Opened = null;
        AbilityContext.Closed = null;
        ZoneObservation.Placed = null;
        ZoneObservation.TopTaken = null;
        ZoneObservation.Shuffled = null;
        ZoneObservation.AbilityStarting = null;
        DiceRoll.OfferReroll = null;
        DiceRoll.Observer = null;
        CheckTimingEngine.AutomaticResolved = null;
        RulesResolution.BeforeLeavingPlay = null;
    }
}
