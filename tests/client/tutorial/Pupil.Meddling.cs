using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Tutorial;

// A pupil who tries everything else first.
sealed partial class Pupil
{
    /// <summary>Whether she tries all that the screen offers before she listens.</summary>
    public bool Meddles { get; init; }

    /// <summary>She begins with the last of anything, so that of two offers each gets its turn.</summary>
    public bool Backwards { get; init; }

    static bool IsBusy => !EffectWorker.StateIsReadable || IsAsked || Board.Presenter.IsSelecting || Scenes.Find<TurnController>() is { State: not null, IsResolvingAction: true };

    List<T> InHerOrder<T>(IEnumerable<T> things) => [.. Backwards ? things.Reverse() : things];

    /// <summary>Ends when all has been tried, or when something happened to be what the step wants.</summary>
    void Meddle()
    {
        foreach (var attempt in Attempts())
        {
            if (Step != seen) return;
            attempt();
            App.Step();
            if (Step == seen && Lesson.IsAction && Scenes.Find<BoardScene>() is not null)
                Wait(() => Step != seen || !IsBusy, () => $"{Lesson.Id} is stuck", act: TakeAnyOffer);
        }
    }

    IEnumerable<Action> Attempts()
    {
        var isAction = Lesson.IsAction;
        foreach (var name in InHerOrder(["Btn_TheyStart", "Mulligan_Redraw", "Btn_NextPhase"]))
            yield return () => Click(Scenes.Find(name));
        if (Scenes.Find<BoardScene>() is not { Presenter.LocalPlayer: not null }) yield break;
        var places = InHerOrder(Board.Board.GetAllInChildren<CardSlot>().Where(static slot => slot is { Owner: PlayerSide.Player, Zone: ZoneId.Center or ZoneId.Collab or ZoneId.Back }));
        for (var i = 0; i < OwnCards().Count; i++)
        {
            var card = OwnCards()[i];
            // While there is something to read, the guide lies over the board: one place is as good as all.
            foreach (var place in isAction ? places : places[..1]) yield return () => Drag(card.IsAlive() ? card : null, place.Rect);
            for (var row = 0; row == 0 || row < Board.Menu.Options.Count; row++) yield return () => TakeRow(card, row);
        }
    }

    List<Node> OwnCards() => InHerOrder(Board.Board.GetAllInChildren<CardView>()
        .Where(static view => view.Node.GetInParents<CardSlot>() is { Owner: PlayerSide.Player, Zone: ZoneId.Hand or ZoneId.Oshi or ZoneId.Center or ZoneId.Collab or ZoneId.Back })
        .Select(static view => view.Node).Append(Floating()).OfType<Node>());

    static void TakeRow(Node card, int row)
    {
        if (!card.IsAlive()) return;
        Click(card);
        App.Step();
        if (!Board.Menu.IsOpen) return;
        Click(Board.Menu.Panel!.GetAllInChildren<Button>().ElementAtOrDefault(row)?.Node);
        App.Step();
        Board.Menu.Close();
        Scenes.Find<PileViewerView>()?.Hide();
    }

    void TakeAnyOffer()
    {
        if (!EffectWorker.StateIsReadable) return;
        if (IsAsked) Answer(Board.Chooser);
        else if (Board.Presenter.IsSelecting)
            foreach (var member in InHerOrder(Board.Board.GetAllInChildren<CardView>().Where(static view => view.Stack is not null)))
            {
                if (Board.Presenter.IsSelecting && member.IsAlive()) Click(member.Node);
                App.Step();
            }
    }
}
