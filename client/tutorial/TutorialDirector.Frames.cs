/*
 * Keeps the guide in step with what is on the screen. OnLateUpdate looks for an open card dialog,
 * decides whether the guide must stand aside, rewrites the body text and frames the nodes that
 * PointedAt returns. Resolve turns a step's target into a node, TryLocalRect measures it within
 * framesLayer, and Frame and Place put a reused picture around it. It relies on the nodes made by
 * Build and on the step that Show left in showing.
 */
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Tutorial;

// Frames around whatever the player should look at or click.
public sealed partial class TutorialDirector
{
    const float FrameMargin = 9;
    /// <summary>
    /// Both must equal what VeskamemSelectionRole holds, or the switches below fall back to the
    /// step's ordinary text and targets.
    /// </summary>
    const string Donor = "cheer_donor";
    const string Recipient = "cheer_recipient";

    static readonly Color Green = new(0.35f, 1, 0.45f);

    readonly List<Picture> frames = [];

    protected override void OnLateUpdate()
    {
        var dialog = Scenes.FindAll<CardChooserView>().Find(static chooser => chooser.CardsOpen);
        // An open card choice never pushes the guide aside, since TextKey and PointedAt have
        // something to say about it.
        var aside = dialog is null && IsInTheWay;
        if (showing is not null)
        {
            // Set anew on each pass, because the hint changes while the player is choosing. On an
            // action step the dialog's question goes above it, as its own heading is hidden below.
            body.Text = (dialog is { } asking && showing.IsAction ? asking.AskedFor + "\n" : "") + Loc.T(TextKey(showing, dialog));
            panel.Active = !aside;
            dim.Active = !aside && !showing.IsAction;
        }

        // Where the guide stands, the question's own heading would lie beneath it.
        dialog?.ShowHeading(showing is null);

        // Counts only targets that could be measured, so the frames in use stay at the front of
        // the list. With three frames and one target, the other two are switched off; standing
        // aside switches off all.
        var used = 0;
        foreach (var node in aside ? [] : PointedAt(dialog))
            if (node.IsAlive() && TryLocalRect(node!, out var rect)) Place(Frame(used++), rect);
        foreach (var frame in frames.Skip(used)) frame.Node.Active = false;
    }

    /// <summary>The pause menu, and questions that the guide has nothing to say about, would lie beneath it.</summary>
    static bool IsInTheWay =>
        Scenes.Find<PauseMenuView>() is { Group.Interactable: true } || Scenes.Find<CardChooserView>() is { DialogGroup.Interactable: true };

    /// <summary>While the player chooses cards, or moves a cheer, the guide speaks of that.</summary>
    static string TextKey(TutorialStep step, CardChooserView? dialog)
    {
        // The order matters: once the choice is answered, the hint to confirm wins over those on
        // how to choose.
        if (dialog is not null && step.IsAction)
            return dialog.IsAnswered ? "tutorial.confirm" : dialog.OrderingCards ? "tutorial.order_cards" : dialog.ChoosingCheers ? "tutorial.choose_cards" : "tutorial.choose_card";
        return dialog is null ? TutorialRun.VeskamemSelectionRole switch
        {
            Donor when step.CardSourceRole is not null => "tutorial.choose_donor",
            Recipient when step.CardRecipientRole is not null => "tutorial.choose_recipient",
            _ => StepPrefix + step.Id,
        } : StepPrefix + step.Id;
    }

    /// <summary>The places on the screen that are framed now.</summary>
    public IEnumerable<Rect> Framed => frames.Where(static frame => frame.Node.IsActive).Select(static frame => frame.Node.ScreenRect());

    /// <summary>
    /// An open dialog comes before the step. While a cheer is moved, only the donor or the
    /// recipient is framed, provided the step names one. Nodes may be null here; the caller skips
    /// them.
    /// </summary>
    IEnumerable<Node?> PointedAt(CardChooserView? dialog)
    {
        if (dialog is not null) return dialog.TutorialTargets();
        if (showing is null) return [];
        var member = TutorialRun.VeskamemSelectionRole switch
        {
            Donor => showing.CardSourceRole,
            Recipient => showing.CardRecipientRole,
            _ => null,
        };
        return member is null ? showing.Targets.Select(Resolve) : [Resolve(TutorialTarget.Card(member))];
    }

    /// <summary>Where the target is on the screen now, if it is there.</summary>
    internal Node? Resolve(TutorialTarget target) => target.Kind switch
    {
        TutorialTarget.TargetKind.Slot => Scenes.Find<BoardView>()?.GetSlot(target.Side, target.Zone, target.Index)?.Rect,
        TutorialTarget.TargetKind.Card => script.Role(target.Role) is { } card
            ? Scenes.FindAll<CardView>().Find(view => view.Enabled && (view.Instance == card || view.Stack?.Cards.Contains(card) == true))?.Node
            : null,
        _ => Scenes.Find(target.Ui!) is { IsActive: true } node ? node : null,
    };

    /// <summary>
    /// Converts two opposite corners from screen to framesLayer. It fails without a canvas, when a
    /// corner cannot be converted, or when a side is 1 or less, as with 40 by 0.5.
    /// </summary>
    bool TryLocalRect(Node target, out Rect local)
    {
        local = default;
        var seen = target.ScreenRect();
        // A frame across her HP would hide the number that the lesson speaks of.
        if (target.Get<CardView>()?.CheerRow is { IsActive: true } tray) seen = seen.Including(tray.ScreenRect().Min).Including(tray.ScreenRect().Max);
        if (target.GetInParents<Canvas>() is null || !framesLayer.TryLocalPoint(seen.Min, out var min) || !framesLayer.TryLocalPoint(seen.Max, out var max)) return false;
        local = Rect.Between(min, max);
        return local is { Width: > 1, Height: > 1 };
    }

    /// <summary>
    /// Adds pictures until the index exists. They take no pointer, so a press reaches what is
    /// framed.
    /// </summary>
    Picture Frame(int index)
    {
        while (frames.Count <= index)
            frames.Add(new Node("Aura", framesLayer).Add<Picture>(frame => (frame.Sprite, frame.Type, frame.PointerTarget) = (SoftShape.Frame(18, 5.5f), PictureType.Sliced, false)));
        return frames[index];
    }

    static void Place(Picture frame, Rect around)
    {
        var (node, grown) = (frame.Node, around.Grown(FrameMargin));
        (node.Position, node.Size, node.Active) = (grown.Center, grown.Size, true);
        // The opacity swings between 0.30 and 1.00, since the sine adds or takes away up to 0.35.
        frame.Color = Green.WithAlpha(0.65f + 0.35f * MathF.Sin(5 * (float)Clock.RealTime));
    }
}
