using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTCG.Game;

/// <summary>Lets the cards' effects happen: each runs beside the game, asks the players, and tells the board what moved.</summary>
public sealed partial class EffectRuntime
{
    readonly CheckTimingEngine checkTiming;
    readonly PlayTimingEngine playTiming;
    readonly List<Task> runningTasks = [];

    /// <summary>Takes over the questions of all card effects; one match at a time has them.</summary>
    public EffectRuntime()
    {
        Registry = CardEffectRegistry.BuildFromAssemblies(typeof(CardEffectRegistry).Assembly);
        checkTiming = new(Registry);
        playTiming = new(checkTiming);
        CardChoice.Source = Choices;
        VeskamemChoice.Source = Veskamems;
        DiceRoll.Observer = Dice;
        CheckTimingEngine.AutomaticResolved = static ability =>
            CardPlayLog.RaiseTriggered(ability.Source?.Definition, ability.GetType().Name, ability.Source?.Owner);
    }

    /// <summary>Effects run on the calling thread on every machine, as in a web browser.</summary>
    public static bool ForceInline { get; set; }

    /// <summary>Effects run on a thread of their own, where they can wait for an answer.</summary>
    public static bool Threaded => !ForceInline && !StreamingFiles.OnWeb;

    public CardEffectRegistry Registry { get; }
    public PlayerChoiceSource Choices { get; } = new();
    public VeskamemChoiceSource Veskamems { get; } = new();
    public DiceRollSource Dice { get; } = new();

    /// <summary>Cards that can take their questions one step at a time do so.</summary>
    public bool ExplicitPilots { get; set; } = true;

    public int CustomEffectCount => Registry.CustomEffectCount;

    public bool IsWorking
    {
        get
        {
            runningTasks.RemoveAll(static task => task.IsCompleted);
            return IsExplicitRunning || runningTasks.Count > 0;
        }
    }

    /// <summary>Ends everything that waits for an answer. An effect that waits for nothing runs on to its end.</summary>
    public void CancelPending(GameState? state)
    {
        CancelExplicit();
        Choices.CancelPending();
        Veskamems.CancelPending();
        Dice.CancelPending();
        // Nobody else will end what an effect that never comes back has begun to show.
        if (!WebReplay.Cancel(state)) return;
        lock (presentationGate) presentationCheckpoints.Clear();
    }

    void OpenChoices()
    {
        Choices.Interactive = Veskamems.Interactive = true;
        // An effect on the main thread would wait for itself.
        Dice.Interactive = Threaded;
    }

    void CloseChoices() => Choices.Interactive = Veskamems.Interactive = Dice.Interactive = false;
}
