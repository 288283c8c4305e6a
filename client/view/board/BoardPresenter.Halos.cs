using VeskaTcg.Platform;
using VeskaTCG.Tutorial;

namespace VeskaTCG.View;

// The light around what the player can use now.
public sealed partial class BoardPresenter
{
    const double HaloSeconds = 0.15;

    bool refreshAfterPresentation;
    bool refreshPlayableAfterPresentation;
    bool playableHandEnabled;
    double nextTutorialHaloRefresh;
    double nextStageHaloRefresh;

    protected override void OnLateUpdate()
    {
        if (refreshAfterPresentation) RenderAll();
        var enabled = PlayableHandEnabled?.Invoke() ?? false;
        var now = Clock.UnscaledTime;
        if (refreshPlayableAfterPresentation || enabled != playableHandEnabled
            || enabled && TutorialRun.Active && now >= nextTutorialHaloRefresh)
        {
            RefreshPlayableHand();
            refreshPlayableAfterPresentation = false;
            nextTutorialHaloRefresh = now + HaloSeconds;
        }
        foreach (var view in localHandViews)
            if (view.IsAlive() && view.IsPresentationBusy) view.SetPlayable(false);
        if (now < nextStageHaloRefresh) return;
        nextStageHaloRefresh = now + HaloSeconds;
        foreach (var entry in entries.Values)
        {
            if (!entry.View.IsAlive()) continue;
            if (entry.Stack is { } stack)
                entry.View.SetPlayable(!entry.View.IsPresentationBusy && entry.View.CanInspect && IsStageActionAvailable?.Invoke(stack) == true);
            else if (entry.View.Instance is { } card && card == LocalPlayer?.Oshi)
                entry.View.SetPlayable(IsOshiSkillAvailable?.Invoke() == true);
        }
    }

    void RefreshPlayableHand()
    {
        playableHandEnabled = PlayableHandEnabled?.Invoke() ?? false;
        foreach (var view in localHandViews)
            if (view.IsAlive())
                view.SetPlayable(playableHandEnabled && !view.IsPresentationBusy && view.CanInspect
                    && view.Instance is { } card && IsHandCardPlayable?.Invoke(card) == true);
    }

    void OnPresentationEnded()
    {
        refreshPlayableAfterPresentation = true;
        foreach (var entry in entries.Values)
            if (entry.Deferred && entry.View.IsAlive() && !entry.View.IsPresentationBusy)
                refreshAfterPresentation = true;
    }
}
