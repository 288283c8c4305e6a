using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Tutorial;

/// <summary>Leads the player through the steps, and lets pass only what the present one asks for.</summary>
public sealed partial class TutorialDirector : Component
{
    /// <summary>How long a deed may be looked at before the next hint.</summary>
    const double PauseAfterAct = 0.35;

    TutorialScript script = null!;

    /// <summary>The next step to show.</summary>
    int cursor;

    /// <summary>The point that the match has just come to.</summary>
    string? reached;

    /// <summary>Steps are being shown, or are about to be.</summary>
    bool running;

    /// <summary>The step that waits for a deed.</summary>
    TutorialStep? expecting;
    bool nextPressed;

    /// <summary>Whether there is something to read first, and nothing to do yet.</summary>
    public bool IsExplaining => showing is { IsAction: false };

    /// <summary>Whether the guide stands at the upper edge of the screen and says what to do.</summary>
    public bool IsAsking => showing is { IsAction: true, Anchor: TutorialAnchor.Top };

    public void Init(TutorialScript tutorial)
    {
        script = tutorial;
        Build();
        HidePanel();
    }

    public IEnumerator At(string checkpoint)
    {
        while (running && this.IsAlive()) yield return null;
        if (cursor >= script.Steps.Count || script.Steps[cursor].Checkpoint != checkpoint) yield break;
        reached = checkpoint;
        yield return RunSteps();
    }

    public bool Allows(TutorialAct act) =>
        expecting is { Allow: { } allow } step
        && (act is { Kind: TutorialActKind.PickVeskamem, Name: "cheer_donor" } && step.CardSourceRole is { } donor ? act.StackHas(script.Role(donor)) : allow(act));

    public void Did(TutorialAct act)
    {
        if (expecting is not { } step || !(step.Complete ?? step.Allow!)(act)) return;
        expecting = null;
        cursor++;
        HidePanel();
        running = true;
        StartRoutine(GoOnAfterAct());
    }

    public IReadOnlyList<CardInstance> FilterCards(IReadOnlyList<CardInstance> candidates)
    {
        if (expecting is not { } step) return candidates;
        if (script.Role(step.ChoiceCardRole) is { } only && candidates.Contains(only)) return [only];
        if (step is { CardSourceRole: null, CardSelectionColor: null }) return candidates;
        var fitting = candidates.Where(card => step.CardSelectionColor is not { } color || card.Definition.Color == color);
        if (step.CardSourceRole is null) return [.. fitting];
        return script.Role(step.CardSourceRole) is { Owner: { } owner } giver
            ? [.. owner.Stage.All().Where(stack => stack.Cards.Contains(giver)).SelectMany(stack => fitting.Where(stack.Attached.Contains))]
            : [];
    }

    public int MinimumCards(int requested, int maximum) => Math.Min(maximum, Math.Max(requested, expecting?.MinimumCards ?? 0));

    IEnumerator GoOnAfterAct()
    {
        yield return Wait.Seconds(PauseAfterAct);
        while (TutorialRun.Idle?.Invoke() == false) yield return null;
        yield return RunSteps();
    }

    /// <summary>Shows what there is to read, up to the next thing to do or to a point that the match has yet to reach.</summary>
    IEnumerator RunSteps()
    {
        running = true;
        while (cursor < script.Steps.Count && script.Steps[cursor] is var step && (step.Checkpoint is null || step.Checkpoint == reached))
        {
            reached = null;
            if (step.IsAction)
            {
                expecting = step;
                Show(step);
                break;
            }
            Show(step);
            nextPressed = false;
            while (!nextPressed && this.IsAlive()) yield return null;
            if (!this.IsAlive()) yield break;
            cursor++;
        }
        if (expecting is null) HidePanel();
        running = false;
    }
}
