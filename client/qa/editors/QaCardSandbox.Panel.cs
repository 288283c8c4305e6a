using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

// The list of a pile, or of the members who could get a cheer.
public sealed partial class QaCardSandbox
{
    const float RowHeight = 104;
    const float TargetHeight = 70;
    const float ListHeight = 780;

    static readonly Vector2 Origin = new(460, -100);

    Player owner = null!;
    IReadOnlyList<CardInstance> pile = [];
    string heading = "";
    Label title = null!;

    /// <summary>The cheer for which a member is being chosen.</summary>
    CardInstance? cheerToAttach;

    public static QaCardSandbox Create() => Single(ref instance, 5200);

    /// <param name="player">Whose cards these are.</param>
    /// <param name="cards">A pile of the match shows what is in it at any time.</param>
    /// <param name="text">What they are called.</param>
    /// <param name="cheer">Asks at once who gets this cheer.</param>
    public void Show(Player player, IReadOnlyList<CardInstance> cards, string text, CardInstance? cheer = null)
    {
        (owner, pile, heading, cheerToAttach) = (player, cards, text, cheer);
        Open();
    }

    protected override void Build()
    {
        var box = AddBox(Origin, new(1000, 880), veil: 0.8f);
        title = QaUi.Label(box, "Title", "", 25, new(22, -16), new(750, 40));
        Push(box, "Close", "tester.sandbox_close", new(820, -15), new(155, 40), QaUi.Neutral, Hide, 20);
        AddList(box, Origin, new(20, -70), new(960, ListHeight));
    }

    protected override void Paint()
    {
        ClearList();
        title.Text = $"{owner.Name} — {heading}";
        if (cheerToAttach is { } cheer) ListTargets(cheer);
        else ListCards();
    }

    protected override void OnUpdate()
    {
        if (IsShowing && (!IsAllowed || !QaMatch.Has(owner))) Hide();
    }

    void ListCards()
    {
        List<CardInstance> cards = [.. pile];
        for (var i = 0; i < cards.Count; i++)
        {
            var card = cards[i];
            var row = QaUi.NewRect(List, "Card", new(0, -RowHeight * i), new(940, 100));
            PreviewOver(AddThumb(row, card.Definition, default, new(65, 92)).Node, card.Definition);
            QaUi.Label(row, "Name", $"{CardText.Name(card.Definition)}\n{card.Definition.CardNumber}", 19, new(78, -8), new(280, 85));
            if (!IsOshi(card.Definition)) AddWays(row, card);
        }
        QaUi.Fit(List, cards.Count, RowHeight, ListHeight);
    }

    void AddWays(Node row, CardInstance card)
    {
        var isCheer = QaFieldEdit.IsCheer(card);
        (string Name, string Key, Action Go)[] ways =
        [
            isCheer ? ("To_veskamem", "tester.cheer_to_veskamem", () => AskForTarget(card)) : ("To_hand", "tester.card_to_hand", () => Send(Destination.Hand)),
            ("To_deck", isCheer ? "tester.card_to_cheer_deck" : "tester.card_to_deck", () => Send(Destination.Deck)),
            ("To_archive", "tester.card_to_archive", () => Send(Destination.Archive)),
        ];
        for (var i = 0; i < ways.Length; i++)
            QaUi.Push(row, ways[i].Name, Loc.T(ways[i].Key), new(365 + 188 * i, -26), new(180, 42), QaUi.Neutral, ways[i].Go, 16);

        void Send(Destination destination)
        {
            if (Move(card, destination)) Paint();
        }
    }

    void AskForTarget(CardInstance cheer)
    {
        cheerToAttach = cheer;
        Paint();
    }

    void ListTargets(CardInstance cheer)
    {
        QaUi.Label(List, "Question", Loc.T("tester.cheer_pick_veskamem"), 22, new(0, -8), new(920, 44));
        var members = owner.Stage.All().Where(static member => member.Cards.Count > 0).ToList();
        if (members.Count == 0) QaUi.Label(List, "Nobody", Loc.T("tester.cheer_no_veskamem"), 20, new(0, -65), new(920, 70));
        for (var i = 0; i < members.Count; i++)
        {
            var member = members[i];
            var text = $"{QaDamagePanel.SpotOf(member)} — {CardText.Name(member.TopDefinition)} ({member.TopDefinition.CardNumber})";
            QaUi.Push(List, $"Target_{i}", text, new(0, -64 - TargetHeight * i), new(920, 60), QaUi.Neutral, () =>
            {
                if (!AttachCheer(cheer, member)) return;
                cheerToAttach = null;
                Paint();
            }, 20);
        }
        QaUi.Fit(List, members.Count + 1, TargetHeight, ListHeight);
    }
}
