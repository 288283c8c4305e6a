/*
 * Holds the frame and the state of a panel that edits the field during a match. Build makes the
 * fixed controls, and Show resets the side and any half-made choice before opening. The buttons
 * change tab, side, spot or replacing and then call Paint, which derives the whole list from these
 * fields. Edits end in Apply, which reports the result, refreshes the match and paints again.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

/// <summary>Edits the stage, the cheers on it and the archive of either side.</summary>
public sealed partial class QaFieldPanel : QaCardListPanel
{
    /// <summary>
    /// The distance from row to row. RowSize is 50 high, which leaves a gap of 2, and ListHeight
    /// shows exactly ten rows (10 * 52 = 520).
    /// </summary>
    const float RowHeight = 52;
    const float ListHeight = 520;

    /// <summary>
    /// Given to both the box and the list, so the two have to move together.
    /// </summary>
    static readonly Vector2 Origin = new(510, -110);
    static readonly Vector2 RowSize = new(824, 50);
    static readonly Vector2 ThumbSize = new(34, 46);

    static QaFieldPanel? instance;

    readonly Button[] tabs = new Button[3];
    readonly Button[] spots = new Button[3];

    Tab tab;
    bool theirSide = true;

    /// <summary>Where members from hand and deck go.</summary>
    QaFieldEdit.Spot spot = QaFieldEdit.Spot.Back;

    /// <summary>The position for which somebody new is being chosen.</summary>
    QaFieldEdit.Spot? replacing;

    Button mine = null!;
    Button theirs = null!;
    Button shuffle = null!;
    Label hint = null!;
    Label status = null!;

    /// <summary>
    /// The values index the tab buttons and their text keys, and Show tries the tabs in this order.
    /// </summary>
    public enum Tab
    {
        Stage = 0,
        Cheers = 1,
        Archive = 2,
    }

    /// <summary>
    /// Must cover the same toggles as IsEnabled, since Show relies on it to find a tab.
    /// </summary>
    public static bool AnyEnabled => QaTestingToggles.FieldEdit || QaTestingToggles.CheerEdit || QaTestingToggles.ArchiveEdit;

    /// <summary>
    /// Looked up anew on each use, and null while that side has no player.
    /// </summary>
    Player? Side => theirSide ? QaMatch.Theirs : QaMatch.Mine;

    public static QaFieldPanel Create() => Single(ref instance, 5150);

    /// <summary>
    /// Tab and spot survive closing the panel; side, replacement and status start afresh.
    /// </summary>
    public void Show()
    {
        // With every toggle off, First below would find no tab and throw.
        if (!AnyEnabled) return;
        (replacing, theirSide, status.Text) = (null, true, "");
        // The toggle of the tab last used may have been switched off since.
        if (!IsEnabled(tab)) tab = Enum.GetValues<Tab>().First(IsEnabled);
        Open();
    }

    /// <summary>
    /// Drops an unfinished replacement, so it doesn't wait in the closed panel.
    /// </summary>
    public override void Hide()
    {
        replacing = null;
        base.Hide();
    }

    /// <summary>
    /// The rows hold on to players and cards of the match, so the panel closes when the match ends.
    /// </summary>
    protected override void OnUpdate()
    {
        if (IsShowing && !QaMatch.Active) Hide();
    }

    protected override void Build()
    {
        var box = AddBox(Origin, new(900, 860), veil: 0.7f);
        string[] tabKeys = ["tester.field_tab_stage", "tester.field_tab_cheers", "tester.field_tab_archive"];
        string[] spotKeys = ["tester.field_spot_center", "tester.field_spot_collab", "tester.field_spot_back"];
        for (var i = 0; i < 3; i++)
        {
            // Copies for the lambdas, which would otherwise all see i at 3 after the loop. The
            // third tab ends at 28 + 284 * 2 + 276 = 872, level with the right edge of the list.
            var (opened, chosen) = ((Tab)i, (QaFieldEdit.Spot)i);
            tabs[i] = Push(box, $"Tab_{opened}", tabKeys[i], new(28 + 284 * i, -20), new(276, 48), QaUi.Neutral, () => OpenTab(opened), 21);
            spots[i] = Push(box, $"Btn_Spot{i}", spotKeys[i], new(448 + 146 * i, -82), new(138, 38), QaUi.Neutral, () =>
            {
                spot = chosen;
                Paint();
            }, 18);
        }
        mine = Push(box, "Btn_Mine", "tester.side_mine", new(28, -82), new(170, 38), QaUi.Neutral, () => ChooseSide(false), 19);
        theirs = Push(box, "Btn_Theirs", "tester.side_theirs", new(208, -82), new(170, 38), QaUi.Chosen, () => ChooseSide(true), 19);
        shuffle = Push(box, "Btn_Shuffle", "tester.field_shuffle", new(572, -82), new(300, 38), QaUi.Neutral, Shuffle, 18);
        hint = QaUi.Label(box, "Hint", "", 16, new(28, -128), new(844, 30), Color.White.WithAlpha(0.55f));
        AddList(box, Origin, new(28, -164), new(844, ListHeight));
        status = QaUi.Label(box, "Status", "", 17, new(28, -696), new(844, 44), QaUi.Notice);
        Push(box, "Btn_Back", "tester.back", new(28, -784), new(240, 52), QaUi.Neutral, () =>
        {
            Hide();
            QaToolsPanel.Create().Show();
        }, 21);
        Push(box, "Btn_Close", "tester.close", new(672, -784), new(200, 52), QaUi.Neutral, Hide, 21);
    }

    static bool IsEnabled(Tab tab) => tab switch
    {
        Tab.Stage => QaTestingToggles.FieldEdit,
        Tab.Cheers => QaTestingToggles.CheerEdit,
        _ => QaTestingToggles.ArchiveEdit,
    };

    /// <summary>
    /// Replacing has to go too, or a return to the Stage tab would open the candidates instead of
    /// the stage.
    /// </summary>
    void OpenTab(Tab opened)
    {
        (replacing, tab, status.Text) = (null, opened, "");
        Paint();
    }

    /// <summary>
    /// A replacement begun for one side makes no sense for the other, so it is dropped.
    /// </summary>
    void ChooseSide(bool their)
    {
        (replacing, theirSide) = (null, their);
        Paint();
    }

    /// <summary>
    /// Draws on the match's own random numbers. It needs no Paint, as the button shows on the
    /// Archive tab only, whose rows list no deck cards.
    /// </summary>
    void Shuffle()
    {
        if (QaMatch.State is not { } state) return;
        QaFieldEdit.ShuffleDecks(Side, state.Rng);
        status.Text = Loc.T("tester.field_shuffled");
        QaMatch.Refresh();
    }

    /// <summary>Shows what an edit has done, or why it has done nothing.</summary>
    void Apply(string? refusal)
    {
        // Null means the edit went through, which also wipes an older message.
        status.Text = refusal ?? "";
        QaMatch.Refresh();
        Paint();
    }
}
