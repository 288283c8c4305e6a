using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Shows the phase and whose turn it is, keeps the turn's clock, and carries the button that goes on.</summary>
public sealed partial class PhaseHudView : Component
{
    /// <summary>Each device also waits for the other one by its own times, so games in which they differ need different versions.</summary>
    public const float TurnSeconds = 300;

    const float WarnFrom = 30;

    static readonly Color Gold = new(0.93f, 0.8f, 0.45f);
    static readonly Color Warn = new(1, 0.45f, 0.4f);
    static readonly Color Theirs = new(1, 0.72f, 0.82f);

    float left = TurnSeconds;
    bool running;

    /// <summary>Unknown until the first turn.</summary>
    bool? myTurn;
    int turn;
    int refundWaits;
    int clockGeneration;
    float refundSeconds;

    Color Accent => myTurn == false ? Theirs : Gold;

    public event Action? NextPhaseClicked;

    /// <summary>The turn's time is over.</summary>
    public event Action? TimedOut;

    // What the scene supplies; built here unless it does.
    public Label? TurnText { get; set; }
    public Label? PhaseText { get; set; }
    public Label? TimerText { get; set; }
    public Button? NextPhase { get; set; }

    /// <summary>A phase as the player reads it.</summary>
    public static string LabelFor(Phase phase)
    {
        if ((int)phase < 0 || (int)phase >= BoardLayout.PhaseNames.Count) return phase.ToString();
        var name = BoardLayout.PhaseNames[(int)phase];
        var dot = name.IndexOf(". ", StringComparison.Ordinal);
        return dot < 0 ? name : name[(dot + 2)..];
    }

    public void Set(Phase phase, bool isMyTurn, int turnNumber)
    {
        (myTurn, turn) = (isMyTurn, turnNumber);
        if (PhaseText is not null) PhaseText.Text = LabelFor(phase);
        ShowWhatFollows(phase);
        PaintTurn();
    }

    public void BeginTurn()
    {
        (refundWaits, refundSeconds, left, running) = (0, 0, TurnSeconds, true);
        clockGeneration++;
        PaintClock();
    }

    public void StopClock()
    {
        running = false;
        PaintClock();
    }

    /// <summary>Until it is disposed, the other player decides: the time counts, but is given back.</summary>
    public IDisposable BeginRefundableWait()
    {
        var generation = clockGeneration;
        refundWaits++;
        return new RefundTicket(() => EndRefundableWait(generation));
    }

    public void SetNextEnabled(bool on)
    {
        if (NextPhase is null) return;
        NextPhase.Interactable = on;
        NextPhase.SetAccent(on);
        ButtonSelectionFeedback.SetAvailable(NextPhase, on);
        NextPhase.Node.GetOrAdd<PendingActionReminder>().BlockedButton = NextPhase;
        ShowWhatFollows();
    }

    public void SetNextCaption(string text)
    {
        if (NextPhase?.Node.GetInChildren<Label>(includeInactive: true) is { } caption) (caption.Text, caption.Font) = (text, Loc.CurrentFont());
        ShowWhatFollows();
    }

    public void RaiseNextPhase() => NextPhaseClicked?.Invoke();

    protected override void OnCreated()
    {
        if (TurnText is null) Build();
        SetNextEnabled(false);
        PaintClock();
        PaintTurn();
    }

    protected override void OnEnabled()
    {
        ButtonCaptionLayout.Fit(NextPhase);
        Loc.Changed += PaintTurn;
        FindViewport();
    }

    protected override void OnDisabled()
    {
        Loc.Changed -= PaintTurn;
        ForgetViewport();
    }

    protected override void OnUpdate()
    {
        if (!running) return;
        if (TestingRules.ClockStopped)
        {
            PaintClock();
            return;
        }
        left -= Clock.Delta;
        if (refundWaits > 0) refundSeconds += Clock.Delta;
        else if (left <= 0)
        {
            (left, running) = (0, false);
            PaintClock();
            TimedOut?.Invoke();
            return;
        }
        PaintClock();
    }

    /// <remarks>A wait that outlives its turn gives nothing back to the next one.</remarks>
    void EndRefundableWait(int generation)
    {
        if (generation != clockGeneration || --refundWaits > 0) return;
        left += refundSeconds;
        refundSeconds = 0;
        PaintClock();
    }

    void PaintClock()
    {
        if (TimerText is null) return;
        if (TestingRules.ClockStopped)
        {
            (TimerText.Text, TimerText.Color) = ("∞", Gold);
            return;
        }
        var seconds = (int)MathF.Ceiling(Math.Max(left, 0));
        // The setup has a countdown of its own.
        TimerText.Text = clockGeneration == 0 ? "" : FormattableString.Invariant($"{seconds / 60}:{seconds % 60:00}");
        TimerText.Color = running && left > WarnFrom ? Gold : Warn;
    }

    void PaintTurn()
    {
        if (TurnText is null) return;
        var whose = myTurn is { } mine ? Loc.T(mine ? "board.turn_yours" : "board.turn_theirs") : "";
        TurnText.Text = turn > 0 ? Loc.T("board.turn_line", turn, whose) : whose;
        TurnText.Font = Loc.CurrentFont();
        if (!TurnText.BestFit) TurnText.Fit(10);
        TurnText.Color = Accent;
    }

    sealed class RefundTicket(Action release) : IDisposable
    {
        Action? release = release;

        public void Dispose() => Interlocked.Exchange(ref release, null)?.Invoke();
    }
}
