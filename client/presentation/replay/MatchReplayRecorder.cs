using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Records a match so that it can be watched again: a frame for each state in which it came to rest.</summary>
public sealed partial class MatchReplayRecorder
{
    const int MostFrames = 4096;

    static MatchReplayRecorder? current;

    readonly GameState state;
    readonly Func<bool>? canCapture;
    readonly InformationView[] views;
    readonly MatchReplay document;
    readonly ReplayPacker packer;
    readonly List<string> logs = [];
    readonly List<string> actions = [];
    readonly Lock gate = new();
    readonly double start = Clock.RealTime;
    string last = "";
    bool isSealed;

    /// <param name="state">The match, which is set up.</param>
    /// <param name="configuration">With what it was begun, as text.</param>
    /// <param name="canCapture">False while the match can't be looked at.</param>
    public MatchReplayRecorder(GameState state, string configuration, Func<bool>? canCapture)
    {
        (this.state, this.canCapture) = (state, canCapture);
        views = [new(state, ViewPerspective.Seat0), new(state, ViewPerspective.Seat1), new(state, ViewPerspective.Spectator)];
        document = new() { Catalog = CatalogHash, Created = Clock.UtcNow.ToString("O"), Configuration = configuration };
        packer = new(document);
        Current = this;
        Capture("Inicio");
    }

    /// <summary>The recording that runs, if any.</summary>
    public static MatchReplayRecorder? Current
    {
        get => Volatile.Read(ref current);
        set => Volatile.Write(ref current, value);
    }

    /// <summary>What is recorded so far, sealed.</summary>
    public MatchReplay Document
    {
        get
        {
            Seal();
            return document;
        }
    }

    /// <summary>Adds a line to the recording that runs, if any. Any thread may call it.</summary>
    public static void Action(string text) => Current?.Add(text, static recorder => recorder.actions);

    /// <summary>Adds a line of the game log to the recording that runs, if any. Any thread may call it.</summary>
    public static void Log(string text) => Current?.Add(text, static recorder => recorder.logs);

    public void Stop() => Interlocked.CompareExchange(ref current, null, this);

    /// <summary>Adds a frame if anything has changed.</summary>
    public void Capture(string label)
    {
        if (Current != this || !document.Complete || canCapture?.Invoke() == false) return;
        var description = StateHash.Describe(state);
        var hash = ReplayHash.Text(description);
        if (hash == last) return;
        if (document.Frames.Count >= MostFrames)
        {
            document.Complete = false;
            return;
        }
        var dice = state.Rng as DiceRandom;
        Append(new()
        {
            Turn = state.TurnNumber,
            Phase = (int)state.CurrentPhase,
            Seat = state.TurnPlayerIndex,
            Label = label,
            PrivateState = description,
            StateHash = hash,
            RandomCalls = dice?.Calls ?? 0,
            Views = [.. views.Select(view => WithPlaces(ReplayView.Capture(view.Snapshot())))],
        });
        document.Complete = dice is { TranscriptComplete: true };
    }

    /// <summary>Who won is said when nothing changes any more. Such lines get the last picture once more.</summary>
    void KeepLastLines()
    {
        lock (gate)
            if (logs.Count + actions.Count == 0) return;
        if (Current != this || document.Frames is not [.., var end] || document.Frames.Count >= MostFrames) return;
        Append(new()
        {
            Turn = end.Turn,
            Phase = end.Phase,
            Seat = end.Seat,
            Label = LastLabel,
            PrivateState = end.PrivateState,
            StateHash = end.StateHash,
            RandomCalls = end.RandomCalls,
            Views = end.Views,
        });
    }

    void Append(ReplayFrame frame)
    {
        frame.Index = document.Frames.Count;
        frame.Milliseconds = (int)Math.Min((Clock.RealTime - start) * 1000, int.MaxValue);
        lock (gate)
        {
            frame.Log.AddRange(logs);
            frame.Actions.AddRange(actions);
            logs.Clear();
            actions.Clear();
        }
        document.Frames.Add(frame);
        packer.Add(frame);
        (last, isSealed) = (frame.StateHash, false);
    }

    void Add(string text, Func<MatchReplayRecorder, List<string>> lines)
    {
        lock (gate) lines(this).Add(text);
    }

    /// <summary>Says of every member where she stands; the views list them in the order of the stage.</summary>
    ReplayView WithPlaces(ReplayView view)
    {
        foreach (var player in view.Players)
        {
            var stage = (player.Seat == 0 ? state.Player1 : state.Player2).Stage;
            foreach (var (stack, shown) in stage.All().Zip(player.Stacks))
                (shown.Zone, shown.Slot) = stack == stage.Center ? ("center", 0) : stack == stage.Collab ? ("collab", 0) : ("back", stage.Back.IndexOf(stack));
        }
        return view;
    }

    void Seal()
    {
        if (isSealed || document.Frames.Count == 0) return;
        packer.CatchUp();
        if (state.Rng is DiceRandom dice) document.Random = [.. dice.Transcript.Where(sample => sample.Call <= document.Frames[^1].RandomCalls)];
        document.Seal();
        isSealed = true;
    }
}
