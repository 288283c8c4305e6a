using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Tutorial;

/// <summary>Plays the tutorial match with the mouse alone: reads what the guide says, does it, and looks at nothing else.</summary>
sealed partial class Pupil
{
    const int Patience = 3000;
    const double Frame = 0.1;

    readonly TutorialDirector guide;
    readonly HashSet<string> refused = [];
    int seen;

    /// <summary>Comes through the menus, as a new player does.</summary>
    public Pupil()
    {
        Scenes.Load(MenuSceneNames.Tutorial);
        // While the scene fades in, it takes no clicks.
        Wait(static () => TutorialRun.Active, act: static () => Click(Scenes.Find("Btn_StartTutorial")));
        guide = Scenes.Find<TutorialDirector>()!;
    }

    /// <summary>Looks at every question before she answers it.</summary>
    public Action<CardChooserView>? Reads { get; set; }

    /// <summary>The step on screen, as its counter numbers it; 0 when there is none.</summary>
    public int Step => Shown("Counter") is { } counter ? int.Parse(counter.Get<Label>()!.Text.Split('/')[0], System.Globalization.CultureInfo.InvariantCulture) : 0;

    TutorialStep Lesson => TutorialRun.Script!.Steps[Step - 1];

    static bool IsAsked => Scenes.Find<CardChooserView>() is { DialogGroup.Interactable: true };

    static BoardScene Board => Scenes.Find<BoardScene>()!;

    /// <summary>Goes on to the last step, or to this one; tells of every step when it has come up.</summary>
    public void Study(Action<TutorialStep>? look = null, string? upTo = null)
    {
        while (true)
        {
            Wait(() => Step == seen + 1, () => $"Step {seen + 1} never came", act: CloseResult);
            seen = Step;
            Wait(() => Lesson.Targets.Count == 0 || Frames.Count == Lesson.Targets.Count, () => $"{Lesson.Id} points at {Frames.Count} of {Lesson.Targets.Count} things");
            look?.Invoke(Lesson);
            var lesson = Lesson;
            if (lesson.Finale || lesson.Id == upTo) return;
            refused.Clear();
            if (Meddles) Meddle();
            Wait(() => Step != seen && !IsAsked, () => $"{lesson.Id} has no end", act: () =>
            {
                if (Meddles && lesson.IsAction && Scenes.Find<BoardScene>() is { Presenter.IsSelecting: true }) TakeAnyOffer();
                else if (lesson.IsAction) Do(lesson);
                else Click(Shown("Next"));
            });
        }
    }

    /// <summary>Chooses what to do after the last step.</summary>
    public void Choose(TutorialRun.Ending ending)
    {
        Click(Shown($"Finale_{ending}"));
        Wait(static () => Scenes.Current == MenuSceneNames.Main);
        for (var i = 0; i < 20; i++) App.Step(Frame);
    }

    List<Node> Frames => [.. guide.Node.GetAllInChildren<Picture>().Select(picture => picture.Node).Where(static node => node.Name == "Aura")];

    public Node? Shown(string name) => guide.IsAlive() && guide.Node.Find(name) is { IsActive: true } node ? node : null;

    void Do(TutorialStep step)
    {
        if (!EffectWorker.StateIsReadable) return;
        Assert.True(string.IsNullOrEmpty(Scenes.Find("Countdown")?.Get<Label>()?.Text), "Nobody counts the pupil down");
        if (IsAsked) Answer(Board.Chooser);
        else if (step.Targets[0].Ui is { } button) Click(button == "Loading_Pickers" ? Scenes.Find("Pick1") : Scenes.Find(button));
        else if (Board.Presenter.IsSelecting) Click(Frames.Find(IsSelectable) ?? Lit());
        else if (step.Id is "t1.cheer.do" or "t3.cheer.do") Drag(Floating(), Frames.FirstOrDefault());
        else if (step.Id == "t2.lifepick") Click(Frames.FirstOrDefault());
        else if (step.Id == "t3.oshi") Choose(Frames.FirstOrDefault(), CardText.Title("Replacement"));
        else if (step.Id == "t3.baton") Choose(Frames.FirstOrDefault(), Loc.T("card.baton_pass"));
        else if (step.Id == "t3.attack") Choose(Frames.FirstOrDefault(), CardText.Title(TutorialScript.FinalArtPrefix));
        else Drag(Frames.FirstOrDefault(), step.Targets.Count > 1 ? Frames.ElementAtOrDefault(1) : Free(step));
    }

    /// <summary>Where a card goes that the guide points at alone.</summary>
    static Node Free(TutorialStep step) => Board.Presenter.BoardView!.GetSlot(PlayerSide.Player, step.Id switch
    {
        "t3.gremolik" => ZoneId.Collab,
        "t1.support" or "t3.rostemi" => ZoneId.Center,
        _ => ZoneId.Back,
    }, step.Id is "t1.gremolik" or "t3.dolu" ? Board.Presenter.LocalPlayer!.Stage.Back.Count : 0)!.Rect;

    /// <summary>Refuses whatever can be refused, and changes its mind when asked again.</summary>
    void Answer(CardChooserView dialog)
    {
        Reads?.Invoke(dialog);
        if (dialog.YesButton is { IsActive: true } yes) Click(refused.Add("question") ? dialog.NoButton!.Node : yes.Node);
        else if (dialog.TutorialTargets().ToList() is { Count: > 0 } targets)
        {
            var next = InHerOrder(targets).Find(node => node.Get<CardView>()?.Instance is { } card && !dialog.PickedMany.Contains(card));
            var enough = dialog.PickedMany.Count == dialog.Question.Max || dialog.Question.Min == 0 && refused.Add("cards");
            Click(enough || next is null ? dialog.ConfirmButton!.Node : next);
        }
    }

    static Node? Floating() => Board.AnimationLayer.GetAllInChildren<CardView>()
        .Find(static view => view.Node.Get<VeskaTCG.Interaction.HandCardDragger>() is { Floating: true })?.Node;

    /// <summary>The member whom the board offers.</summary>
    static Node? Lit() => Board.Board.GetAllInChildren<CardView>().Find(static view => view.Stack is { } stack && Board.Presenter.Selectable.Contains(stack))?.Node;

    static bool IsSelectable(Node frame) =>
        Pointer.HitsAt(Middle(frame)).Select(static hit => hit.Node.GetInParents<CardView>()).FirstOrDefault(static view => view is not null)?.Stack is { } stack
        && Board.Presenter.Selectable.Contains(stack);

    static void CloseResult()
    {
        if (Scenes.Find<BoardScene>()?.Result is { IsShowing: true } result) Click(result.CloseButton?.Node);
    }

    static void Choose(Node? card, string entry)
    {
        if (!Board.Menu.IsOpen) Click(card);
        else Click(Board.Menu.Panel!.GetAllInChildren<Button>().Find(row => row.Interactable && row.Node.GetInChildren<Label>()!.Text.Contains(entry))?.Node);
    }

    static void Click(Node? node)
    {
        if (node is not null) Input.Click(node);
    }

    public static void Drag(Node? card, Node? onto)
    {
        if (card is null || onto is null) return;
        var (from, to) = (Middle(card), Middle(onto));
        Input.Press(from);
        App.Step();
        for (var i = 1; i <= 4; i++)
        {
            Input.Move(Vector2.Lerp(from, to, i / 4f));
            App.Step();
        }
        Input.Release(to);
    }

    static Vector2 Middle(Node node) => node.ToScreenPoint(node.Rect.Center);

    static void Wait(Func<bool> done, Func<string>? trouble = null, Action? act = null)
    {
        for (var i = 0; !done(); i++)
        {
            if (i > Patience) throw new TimeoutException((trouble?.Invoke() ?? "Nothing happens") + ". The log ends with: " + string.Join(" / ", GameLogView.Lines.TakeLast(5)));
            // Somebody reads, moves the hand, and waits to see what comes of it.
            if (i % 10 == 5) act?.Invoke();
            App.Step(EffectWorker.WaitForNews() ? Frame : 0);
        }
    }
}
