/*
 * Redraws the field panel's list whenever the panel's state changes. Paint clears the list, tints
 * the tab, spot and side buttons, and picks a list method by tab, or the candidates list while a
 * front position is being replaced. These methods fill rows from the top down and return how many
 * they used, which Paint needs to fit the scroll area. A click on an edit row runs a QaFieldEdit
 * call and hands its result to Apply, which paints again, so rows live only until the next Paint.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

public sealed partial class QaFieldPanel
{
    /// <summary>
    /// The index sets the column of the plus button: 400 + 58 * i puts the last one, i = 5, at 690
    /// to 742, just before the minus button at 756. A seventh colour would overlap it.
    /// </summary>
    static readonly (CardColor Color, Color Tint)[] Cheers =
    [
        (CardColor.White, new(0.92f, 0.92f, 0.92f, 0.95f)),
        (CardColor.Green, new(0.2f, 0.62f, 0.32f, 0.95f)),
        (CardColor.Red, new(0.78f, 0.2f, 0.24f, 0.95f)),
        (CardColor.Blue, new(0.2f, 0.42f, 0.82f, 0.95f)),
        (CardColor.Purple, new(0.56f, 0.3f, 0.74f, 0.95f)),
        (CardColor.Yellow, new(0.95f, 0.8f, 0.2f, 0.95f)),
    ];

    /// <summary>
    /// Marks the rows whose click takes a member off the stage; other rows fall back on their
    /// stripe.
    /// </summary>
    static readonly Color Leave = new(0.42f, 0.14f, 0.18f, 0.55f);

    protected override void Paint()
    {
        ClearList();
        // The loop index doubles as the value of Tab and of Spot, so the button arrays must keep
        // the order of both enums.
        for (var i = 0; i < 3; i++)
        {
            (tabs[i].Node.Active, spots[i].Node.Active) = (IsEnabled((Tab)i), tab == Tab.Stage);
            QaUi.Fill(tabs[i], tab == (Tab)i ? QaUi.Chosen : QaUi.Neutral);
            QaUi.Fill(spots[i], spot == (QaFieldEdit.Spot)i ? QaUi.Chosen : QaUi.Neutral);
        }
        QaUi.Fill(mine, theirSide ? QaUi.Neutral : QaUi.Chosen);
        QaUi.Fill(theirs, theirSide ? QaUi.Chosen : QaUi.Neutral);
        // Shuffle lies in the same strip as the spot buttons. They don't collide because those
        // show on the Stage tab only and this one on the Archive tab only.
        shuffle.Node.Active = tab == Tab.Archive;

        // Without a player this stays 0, and the list is fitted as empty below the hint.
        var rows = 0;
        if (Side is not { } side) hint.Text = Loc.T("tester.no_match");
        else
            rows = tab switch
            {
                Tab.Cheers => ListCheers(side),
                Tab.Archive => ListArchive(side),
                _ => replacing is { } front ? ListCandidates(side, front) : ListStage(side),
            };
        QaUi.Fit(List, rows, RowHeight, ListHeight);
    }

    /// <summary>
    /// Two buttons for changing a front position come first, then the members on stage, which a
    /// click removes, then those that can be placed.
    /// </summary>
    int ListStage(Player side)
    {
        hint.Text = Loc.T("tester.field_hint_stage");
        var rows = 0;
        // Setting replacing before Paint is what turns the same tab into the list of candidates.
        foreach (var (front, key) in new[] { (QaFieldEdit.Spot.Center, "tester.field_change_center"), (QaFieldEdit.Spot.Collab, "tester.field_change_collab") })
            AddButton($"ChangeFront_{front}", Loc.T(key), rows++, QaUi.Chosen, () =>
            {
                (replacing, status.Text) = (front, "");
                Paint();
            });
        foreach (var member in side.Stage.All().ToList())
            Add(member.TopDefinition, $"✖ {PositionOf(side, member)}", rows++, () => Apply(QaFieldEdit.Remove(side, member)), Leave);
        // The lambda reads the field spot at the click, not while the row is being made.
        return ListMembers(side, rows, card => Apply(QaFieldEdit.Place(side, card, spot)));
    }

    /// <summary>
    /// Offers everyone who could take the front position: other members on stage, then those in
    /// hand and deck. The first row leads back to the stage list.
    /// </summary>
    int ListCandidates(Player side, QaFieldEdit.Spot front)
    {
        hint.Text = Loc.T("tester.field_change_pick", Loc.T(front == QaFieldEdit.Spot.Collab ? "tester.field_spot_collab" : "tester.field_spot_center"));
        var rows = 0;
        AddButton("CancelFrontChange", Loc.T("tester.field_change_cancel"), rows++, QaUi.Neutral, () =>
        {
            replacing = null;
            Paint();
        });
        // Null when the position is empty; then nobody is left out below.
        var current = front == QaFieldEdit.Spot.Center ? side.Stage.Center : side.Stage.Collab;
        // A stack without cards is passed over because its row would have no top card to hand to
        // Change.
        foreach (var member in side.Stage.All().Where(member => member != current && member.Cards.Count > 0))
            Add(member.TopDefinition, $"↔ Stage / {PositionOf(side, member)}", rows++, () => Change(member.TopCard));
        return ListMembers(side, rows, Change);

        // A refusal leaves replacing set, so the candidates stay on screen with the reason. It
        // must be cleared before Apply, which paints at once.
        void Change(CardInstance card)
        {
            var refusal = QaFieldEdit.ReplaceFront(side, card, front);
            if (refusal is null) replacing = null;
            Apply(refusal);
        }
    }

    /// <summary>The members in the hand, then those in the deck from its top.</summary>
    int ListMembers(Player side, int rows, Action<CardInstance> click)
    {
        // The top of the deck is the end of its list, hence the reversal. Row numbers run on from
        // those the caller has used.
        foreach (var (cards, key) in new[] { (side.Hand.Cards, "tester.field_from_hand"), (side.Deck.Cards.AsEnumerable().Reverse(), "tester.field_from_deck") })
            foreach (var card in cards.Where(static card => card.Definition.CardType == CardType.Veskamem))
                Add(card.Definition, $"+ {Loc.T(key)}", rows++, () => click(card));
        return rows;
    }

    /// <summary>
    /// One row for each stack on stage. These rows are laid out by hand because each holds several
    /// buttons, where Add gives a row one click.
    /// </summary>
    int ListCheers(Player side)
    {
        hint.Text = Loc.T("tester.field_hint_cheers");
        var row = 0;
        foreach (var member in side.Stage.All())
        {
            // Offsets grow downwards as negative numbers: row 2 starts at -104.
            var y = -RowHeight * row;
            var count = Loc.T("tester.field_cheers", member.Attached.Count(QaFieldEdit.IsCheer));
            var name = QaUi.Label(List, $"Veskamem{row}", $"{PositionOf(side, member)}  {member.TopDefinition.Name}  <color=#EDC96B>{count}</color>", 17, new(52, y - 12), new(340, 30)).Fit(11);
            name.PointerTarget = true;
            PreviewOver(name.Node, member.TopDefinition);
            AddThumb(List, member.TopDefinition, new(8, y - 3), ThumbSize);
            for (var i = 0; i < Cheers.Length; i++)
            {
                // Copied inside the loop because the click comes later: a lambda that read i
                // itself would find it at 6, past the end of Cheers.
                var (color, tint) = Cheers[i];
                var add = QaUi.Push(List, $"Add{row}_{i}", "+", new(400 + 58 * i, y - 4), new(52, 44), tint, () => Apply(QaFieldEdit.AttachCheer(side, member, color, allowMissing: true)), 24);
                // The two light tints need a dark sign to be readable.
                if (color is CardColor.White or CardColor.Yellow) QaUi.LabelOf(add).Color = new(0.1f, 0.1f, 0.15f);
            }
            QaUi.Push(List, $"Remove{row}", "−", new(756, y - 4), new(52, 44), QaUi.Neutral, () => Apply(QaFieldEdit.DetachCheer(side, member)), 26);
            row++;
        }
        return row;
    }

    /// <summary>
    /// Goes through the archive from the end of its list; the label tells whether a card returns to
    /// the cheer deck or the main deck.
    /// </summary>
    int ListArchive(Player side)
    {
        hint.Text = Loc.T("tester.field_hint_archive");
        var rows = 0;
        foreach (var card in side.Archive.Cards.AsEnumerable().Reverse())
            Add(card.Definition, $"↩ {Loc.T(QaFieldEdit.IsCheer(card) ? "tester.field_to_cheer_deck" : "tester.field_to_deck")}", rows++, () => Apply(QaFieldEdit.ReturnFromArchive(side, card)));
        return rows;
    }

    /// <summary>
    /// The row number yields the node's name, its offset and, without a fill, its stripe, so it
    /// must be unique within one Paint.
    /// </summary>
    void Add(CardDefinition card, string what, int row, Action click, Color? fill = null) =>
        AddRow($"Row{row}", card, $"{what}  {Describe(card, chosen: false)}", -RowHeight * row, RowSize, fill ?? Stripe(row), ThumbSize, click);

    void AddButton(string name, string text, int row, Color fill, Action click) => QaUi.Push(List, name, text, new(0, -RowHeight * row), RowSize, fill, click, 19);

    /// <summary>
    /// Compares with the two front positions; a stack that is neither counts as Back.
    /// </summary>
    static string PositionOf(Player side, VeskamemStack member) => member == side.Stage.Center ? "Center" : member == side.Stage.Collab ? "Collab" : "Back";
}
