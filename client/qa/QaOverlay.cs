using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

/// <summary>Lies over every screen: asks testers whether an effect worked, and takes reports of faults from everybody.</summary>
public sealed partial class QaOverlay : QaPanel
{
    static QaOverlay? instance;

    readonly LinkedList<QaEffect> pending = [];
    QaEffect? current;

    /// <summary>The panel holds the report of a fault, and no question.</summary>
    bool bugMode;

    /// <summary>A report that the player has put off.</summary>
    string draft = "";

    public static QaOverlay? Instance => instance.IsAlive() ? instance : null;

    public static QaOverlay Create() => Single(ref instance, 5000);

    /// <summary>An effect was seen. Asks about it unless that is known, or asked already.</summary>
    public void Report(QaEffect? effect)
    {
        if (effect is null || QaFeedback.Settled(effect.Key) || current?.Key == effect.Key || pending.Any(other => other.Key == effect.Key)) return;
        pending.AddLast(effect);
        // Whoever is writing about a fault is not interrupted.
        if (current is null && !bugMode) ShowNext();
    }

    /// <summary>Keeps a verdict and sends it. False when that failed; then it can be given again.</summary>
    public static bool Answer(QaEffect effect, QaVerdict verdict, string? note)
    {
        if (!QaOutbox.Add(effect, verdict, note))
        {
            Instance?.ShowStorageFailure();
            return false;
        }
        QaFeedback.Record(effect, verdict, note, null);
        if (verdict == QaVerdict.Ok) QaFamilyLinks.ApproveSiblings(effect);
        QaExport.Export(out _);
        return true;
    }

    void ShowNext()
    {
        bugMode = false;
        noteField.SetQuietly("");
        current = pending.First?.Value;
        if (current is not null) pending.RemoveFirst();
        SetVisible(current is not null);
        if (current is null) return;
        title.Text = $"{current.CardName}  <color=#8A8A8A>{current.CardNumber}</color>";
        subtitle.Text = $"<color=#EDC96B>[{current.Kind}]</color>{(string.IsNullOrEmpty(current.Name) ? "" : "  " + current.Name)}";
        effectText.Text = current.Text ?? "";
        ShowNote(false);
    }

    void Give(QaVerdict verdict, string? note = null)
    {
        if (current is not null && Answer(current, verdict, note)) ShowNext();
    }

    /// <summary>Says what is wrong before the answer counts.</summary>
    void AnswerNo()
    {
        if (current is not null) ShowNote(true);
    }

    void AnswerLater()
    {
        if (current is null) return;
        QaFeedback.Record(current, QaVerdict.Pending, null, null);
        ShowNext();
    }

    void AcceptNote()
    {
        if (!bugMode) Give(QaVerdict.Problem, noteField.Text);
        else if (QaOutbox.AddBug(noteField.Text))
        {
            draft = "";
            ShowNext();
        }
        else ShowStorageFailure();
    }

    void BackFromNote()
    {
        if (!bugMode)
        {
            ShowNote(false);
            return;
        }
        draft = noteField.Text;
        ShowNext();
    }

    void OpenBugReport()
    {
        // What has been written stays.
        if (bugMode || noteBox.Active && noteField.Text != "")
        {
            noteField.Focus();
            return;
        }
        if (current is not null) pending.AddFirst(current);
        (current, bugMode) = (null, true);
        (title.Text, subtitle.Text, effectText.Text) = (Loc.T("qa.bug_title"), Loc.T("qa.bug_hint"), "");
        SetVisible(true);
        ShowNote(true);
        noteField.SetQuietly(draft);
    }

    void ShowStorageFailure() => subtitle.Text = $"<color=#FFD84D>{Loc.T("qa.storage_failed")}</color>";
}
