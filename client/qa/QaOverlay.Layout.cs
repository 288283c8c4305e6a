using VeskaTcg.Platform;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

// The panel at the lower right.
public sealed partial class QaOverlay
{
    const float PanelWidth = 620;
    const float AskHeight = 330;
    const float NoteHeight = 470;
    const float AnswerTop = 252;
    const float EffectTop = 104;

    Node panel = null!;
    Group group = null!;
    Label tag = null!;
    Label title = null!;
    Label subtitle = null!;
    Label effectText = null!;
    Node effectBox = null!;
    Node askRow = null!;
    Node noteBox = null!;
    TextField noteField = null!;

    protected override void Build()
    {
        panel = QaUi.Box(Layer, "Panel", default, new(PanelWidth, AskHeight), QaUi.Panel, outlined: true).Place(Anchor.BottomRight, new(-230, 120), new(PanelWidth, AskHeight));
        group = panel.Add<Group>();
        tag = Text(panel, "Tag", "qa.tag", 16, new(20, -14), new(580, 22), Color.White.WithAlpha(0.4f));
        title = QaUi.Label(panel, "Title", "", 26, new(20, -38), new(580, 34), QaUi.Gold, bold: true).Fit(14);
        subtitle = QaUi.Label(panel, "Subtitle", "", 20, new(20, -74), new(580, 28), Color.White.WithAlpha(0.85f)).Fit(13);
        effectBox = QaUi.Box(panel, "EffectBg", new(20, -EffectTop), new(580, 132), Color.White.WithAlpha(0.06f), takesClicks: false);
        effectText = QaUi.Label(effectBox, "EffectText", "", 19, new(12, -10), new(556, 112), Color.White.WithAlpha(0.9f)).Fit(13);
        effectText.VerticalOverflow = VerticalOverflow.Truncate;

        askRow = QaUi.NewRect(panel, "Ask", new(20, -AnswerTop), new(580, 60));
        (string Name, string Key, Color Fill, Action Click)[] answers =
        [
            ("Btn_Yes", "qa.yes", QaUi.Good, () => Give(QaVerdict.Ok)),
            ("Btn_No", "qa.no", QaUi.Bad, AnswerNo),
            ("Btn_Later", "qa.later", QaUi.Neutral, AnswerLater),
            ("Btn_Doubtful", "qa.doubtful", QaUi.Doubt, () => Give(QaVerdict.Doubtful)),
        ];
        for (var i = 0; i < answers.Length; i++) Push(askRow, answers[i].Name, answers[i].Key, new(147.5f * i, 0), new(137.5f, 58), answers[i].Fill, answers[i].Click, 19);

        noteBox = QaUi.NewRect(panel, "Note", new(20, -AnswerTop), new(580, 200));
        noteField = QaUi.InputBox(noteBox, "", default, new(580, 130), multiline: true);
        WrittenText.Watch(noteField, onScreen: false);
        Track((Label)noteField.Placeholder!, "qa.what_fails");
        Push(noteBox, "Btn_Accept", "qa.accept", new(380, -140), new(200, 52), QaUi.Good, AcceptNote, 21);
        Push(noteBox, "Btn_Back", "common.back", new(0, -140), new(200, 52), QaUi.Neutral, BackFromNote, 21);
        SetVisible(false);
        BuildChips();
        Open();
    }

    protected override void Paint() => PaintChips();

    void SetVisible(bool on) => (group.Alpha, group.BlocksPointer, group.Interactable) = (on ? 1 : 0, on, on);

    void ShowNote(bool on)
    {
        noteField.SetQuietly("");
        // The report of a fault speaks of no effect.
        (askRow.Active, noteBox.Active, effectBox.Active) = (!on, on, effectText.Text != "");
        tag.Node.Active = effectBox.Active;
        var spared = effectBox.Active ? 0 : AnswerTop - EffectTop;
        panel.Height = (on ? NoteHeight : AskHeight) - spared;
        noteBox.Position = new(noteBox.Position.X, spared - AnswerTop);
        if (on) noteField.Focus();
    }
}
