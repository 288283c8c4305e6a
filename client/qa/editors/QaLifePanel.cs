/*
 * Changes life and veska Power by moving real cards, since both are piles whose count is the
 * value. The Rows table drives everything: Build makes a label and two buttons for each entry, and
 * Paint fills in the counts. The buttons go through Change, which runs Take or Give, shows the
 * message and refreshes the match. While the panel is open, OnUpdate repaints it on each update,
 * so changes made by the match itself show up too.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

/// <summary>Gives and takes life and veska Power, on both sides.</summary>
public sealed class QaLifePanel : QaPanel
{
    /// <summary>
    /// Side is a function because the players belong to the current match, while this table
    /// outlives it. Name goes into the node names and IsLife picks the pile.
    /// </summary>
    static readonly Row[] Rows =
    [
        new("Mine", "tester.life_mine", static () => QaMatch.Mine, IsLife: true),
        new("Theirs", "tester.life_theirs", static () => QaMatch.Theirs, IsLife: true),
        new("MinePower", "tester.power_mine", static () => QaMatch.Mine, IsLife: false),
        new("TheirsPower", "tester.power_theirs", static () => QaMatch.Theirs, IsLife: false),
    ];

    static QaLifePanel? instance;

    /// <summary>
    /// Runs parallel to Rows: the same index means the same entry.
    /// </summary>
    readonly Label[] counts = new Label[Rows.Length];
    Label status = null!;

    public static QaLifePanel Create() => Single(ref instance, 5150);

    public void Show()
    {
        status.Text = "";
        Open();
    }

    protected override void Build()
    {
        var box = AddBox(new(650, -300), new(620, 480), veil: 0.7f);
        Text(box, "Title", "tester.life_title", 28, new(28, -18), new(560, 40), QaUi.Gold, bold: true);
        for (var i = 0; i < Rows.Length; i++)
        {
            // Four rows start at -86, -156, -226 and -296. The last buttons end at -348, just
            // above the status line at -362, so a fifth row needs a new layout.
            var (row, y) = (Rows[i], -86 - 70 * i);
            counts[i] = QaUi.Label(box, "Label_" + row.Name, "", 22, new(28, y - 8), new(380, 36));
            QaUi.Push(box, "Btn_Minus_" + row.Name, "-", new(424, y), new(76, 52), QaUi.Bad, () => Change(row, Take), 30);
            QaUi.Push(box, "Btn_Plus_" + row.Name, "+", new(516, y), new(76, 52), QaUi.Good, () => Change(row, Give), 30);
        }
        status = QaUi.Label(box, "Status", "", 16, new(28, -362), new(564, 44), QaUi.Notice);
        Push(box, "Btn_Close", "tester.close", new(392, -404), new(200, 52), QaUi.Neutral, Hide, 22);
    }

    /// <summary>
    /// A side without a player shows 0.
    /// </summary>
    protected override void Paint()
    {
        for (var i = 0; i < Rows.Length; i++)
            counts[i].Text = Loc.T(Rows[i].Key, Rows[i].Side() is { } side ? (Rows[i].IsLife ? side.Life : side.VeskaPower).Count : 0);
    }

    protected override void OnUpdate()
    {
        if (!IsShowing) return;
        if (QaMatch.Active) Paint();
        else Hide();
    }

    /// <summary>
    /// Take and Give return a text key, or null when there is nothing to say; the key is translated
    /// here.
    /// </summary>
    void Change(Row row, Func<Player, bool, string?> change)
    {
        if (!QaMatch.Active || row.Side() is not { } side) return;
        status.Text = change(side, row.IsLife) is { } key ? Loc.T(key) : "";
        QaMatch.Refresh();
        Paint();
    }

    /// <summary>Nobody loses at once: the match looks at that with the next action.</summary>
    static string? Take(Player side, bool isLife)
    {
        // An empty pile ends the edit before any card has moved.
        if ((isLife ? side.Life : side.VeskaPower).TakeFromTop() is not { } card) return isLife ? "tester.life_empty" : "tester.power_empty";
        QaFieldEdit.ReturnToDeck(side, card);
        // Here the text is a notice, not a refusal. With one life left, the card is taken and
        // life_zero appears; the next click finds the pile empty and gives life_empty.
        return isLife && side.Life.Count == 0 ? "tester.life_zero" : null;
    }

    /// <summary>
    /// Life is fed from the cheer deck and veska Power from the main deck, so each can run out
    /// separately.
    /// </summary>
    static string? Give(Player side, bool isLife)
    {
        if ((isLife ? side.CheerDeck : side.Deck).TakeFromTop() is not { } card) return isLife ? "tester.life_no_cheer" : "tester.power_no_deck";
        // Cards in these piles lie face down, whatever way they lay in the deck.
        card.FaceUp = false;
        (isLife ? side.Life : side.VeskaPower).PlaceOnTop(card);
        return null;
    }

    sealed record Row(string Name, string Key, Func<Player?> Side, bool IsLife);
}
