using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine;

/// <summary>Base of every test that plays: whatever it installed for the whole process is gone before the next one.</summary>
public abstract class EngineTest : IDisposable
{
    protected EngineTest() => EffectRecord.Watch();

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        CardInstance.ResetInstanceIdCounter();
        CardEffectRegistry.Last = null;
        CardNames.ClearCache();
        CardChoice.Source = null;
        CardChoice.LookObserver = null;
        CardChoice.CurrentChooser = null;
        CardChoice.ForgetAnnounced();
        VeskamemChoice.Source = null;
        VeskamemChoice.CurrentChooser = null;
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
