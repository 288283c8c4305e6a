using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Tutorial;

namespace VeskaTCG.View;

/// <summary>Tells the player what to do now, and lets the next-phase button go on or call off.</summary>
public sealed partial class SetupPromptView : Component
{
    const int HintPriority = 10;

    bool requestedContinue;
    bool resolving;
    bool cancellation;
    (string Text, bool Hurry) timeLeft = ("", false);

    /// <summary>Whose line is being mended, for as long as that takes. In the log it is soon out of sight.</summary>
    string trouble = "";

    /// <summary>The player goes on, or calls off.</summary>
    public event Action? ContinueClicked;

    /// <summary>Owns the button.</summary>
    public PhaseHudView? Hud
    {
        get;
        set
        {
            if (field is not null) field.NextPhaseClicked -= Press;
            field = value;
            if (field is not null) field.NextPhaseClicked += Press;
            ApplyButton();
        }
    }

    /// <summary>What the player was last asked to do.</summary>
    public string Text
    {
        get;
        private set
        {
            field = value;
            ShowLine();
        }
    } = "";

    /// <summary>What clicks in the wrong place are answered with.</summary>
    public string? Pending { get; private set; }

    /// <summary>Whether the button does something now.</summary>
    public bool CanContinue => requestedContinue && (!resolving || cancellation);

    public void Show(string text, bool withContinue)
    {
        // The lines below a question are help for the moment.
        GameLogView.Prompt(text.Split('\n')[0]);
        Echo(text, withContinue);
    }

    /// <summary>Shows what the game log has said already.</summary>
    public void Echo(string text, bool withContinue = false)
    {
        ClearPending();
        Text = text;
        Hud?.SetNextCaption(Loc.T("board.next_phase"));
        (cancellation, requestedContinue) = (false, withContinue);
        ApplyButton();
    }

    /// <summary>Takes an answered question off the panel, unless something else stands there by now. What follows may take a while.</summary>
    public void Answered(string question)
    {
        if (Text == question) Echo("");
    }

    /// <summary>Offers to call off what the player has begun.</summary>
    public void ShowCancel(string text)
    {
        Show(text, withContinue: true);
        cancellation = true;
        ApplyButton();
        SetPending(text);
        Hud?.SetNextCaption(Loc.T("common.cancel"));
    }

    public void SetPending(string text)
    {
        Pending = text;
        PendingActionView.Show(this, text, HintPriority);
    }

    public void ClearPending()
    {
        Pending = null;
        PendingActionView.Hide(this);
    }

    public void Hide()
    {
        ClearPending();
        CountDown("", hurry: false);
        cancellation = requestedContinue = false;
        ApplyButton();
    }

    /// <summary>Says below the prompt how much time is left for it.</summary>
    public void CountDown(string time, bool hurry)
    {
        if ((time, hurry) == timeLeft) return;
        timeLeft = (time, hurry);
        ShowLine();
    }

    /// <summary>While an effect resolves, the player can call off but not go on.</summary>
    public void SetResolving(bool on)
    {
        resolving = on;
        ApplyButton();
    }

    /// <summary>What a click on the button does.</summary>
    public void Press()
    {
        if (!CanContinue || !TutorialRun.Allows(TutorialActKind.NextPhase, null, null, null)) return;
        ContinueClicked?.Invoke();
        TutorialRun.Did(TutorialActKind.NextPhase, null, null, null);
    }

    protected override void OnCreated() => Hide();

    protected override void OnUpdate()
    {
        var now = MatchHistory.IsPlaying && MatchSession.Link?.Interruption is { } key ? Loc.T(key) : "";
        if (now == trouble) return;
        trouble = now;
        ShowLine();
    }

    protected override void OnDestroyed()
    {
        PendingActionView.Hide(this);
        Hud = null;
    }

    void ApplyButton() => Hud?.SetNextEnabled(CanContinue);
}
