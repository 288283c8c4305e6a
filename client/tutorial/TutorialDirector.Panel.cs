/*
 * Fills the panel for one step and turns presses into state. Show stores the step in showing,
 * which OnLateUpdate reads, sets texts and buttons, then calls LayOut; HidePanel clears it again.
 * Next and the finale buttons raise nextPressed, the latter after storing Choice.
 */
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Tutorial;

// What the guide says, and its buttons.
public sealed partial class TutorialDirector
{
    const string StepPrefix = "tutorial.";
    const string ChapterPrefix = "tutorial.ch.";

    TutorialStep? showing;

    /// <summary>One more press leaves the tutorial.</summary>
    bool exitArmed;

    public void Show(TutorialStep step)
    {
        (showing, exitArmed) = (step, false);
        dim.Active = !step.IsAction;
        panel.Active = true;
        // Hidden labels are included, so the finale buttons have the right font when they appear.
        foreach (var label in panel.GetAllInChildren<Label>(includeInactive: true)) label.Font = Loc.CurrentFont();
        title.Text = Loc.T(ChapterPrefix + step.Chapter);
        body.Text = Loc.T(StepPrefix + step.Id);
        // The cursor counts from 0: the first of 12 steps shows "1 / 12".
        counter.Text = $"{cursor + 1} / {script.Steps.Count}";
        (nextLabel.Text, exitLabel.Text) = (Loc.T("tutorial.next"), Loc.T("tutorial.exit"));
        foreach (var (label, key) in finaleLabels) label.Text = Loc.T(key);

        picture.Sprite = string.IsNullOrEmpty(step.Image) ? null : CardArtLibrary.GetWithCards($"ui/tutorial/{step.Image}.jpg");
        nextButton.Node.Active = step is { IsAction: false, Finale: false };
        finaleRow.Active = step.Finale;
        // Before the match there is nothing to leave yet.
        exitButton.Node.Active = !step.Finale && Scenes.Find<BoardView>() is not null;
        LayOut(step, withPicture: picture.Sprite is not null);
    }

    void HidePanel()
    {
        showing = null;
        panel.Active = dim.Active = false;
        foreach (var frame in frames) frame.Node.Active = false;
    }

    void PressNext() => nextPressed = true;

    void PressExit()
    {
        // The first press only arms and changes the label; the second quits. Show disarms, so a
        // press on one step does not count on the next.
        if (exitArmed) TutorialRun.Quit();
        exitArmed = true;
        if (exitLabel.IsAlive()) exitLabel.Text = Loc.T("tutorial.exit_confirm");
    }

    void Finish(TutorialRun.Ending choice)
    {
        TutorialRun.Choice = choice;
        nextPressed = true;
    }

    void OpenZoom()
    {
        if (picture.Sprite is null) return;
        zoomImage.Sprite = picture.Sprite;
        zoom.Active = true;
        zoom.SetAsLastChild();
    }
}
