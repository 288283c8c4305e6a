using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Shows on the board what happens in the match, one thing after the other where they concern the same cards.</summary>
public sealed partial class SetupAnimator : Component
{
    readonly HashSet<Node> decorations = [];
    SoundSource? sound;

    public BoardPresenter? Presenter { get; set; }

    /// <summary>Above the board; cards fly in it.</summary>
    public Node? AnimationLayer { get; set; }
    public PresentationSequence Sequences { get; } = new();

    /// <summary>Two presentations with a key in common wait for each other.</summary>
    public static string? Key(CardInstance? card) => card is null ? null : $"card:{card.InstanceId}";

    public static string? Key(CardView? view) =>
        view is null ? null : view.PresentationKey ?? Key(view.Instance) ?? $"view:{view.Node.Id}";

    /// <summary>Shows one event. The caller waits for the routine; it begins when it is first resumed.</summary>
    public IEnumerator Sequence(
        string action, string renderer, CardInstance? card, string origin, string destination, Vector2 from, Vector2 to, int amount,
        PresentationVisibility visibility, Func<PresentationManifest.Style, IEnumerator?> render,
        IReadOnlyList<CardView?>? views = null, IEnumerable<string>? resources = null, string? source = null, int sourceCardId = 0)
    {
        var shown = visibility == PresentationVisibility.Hidden ? null : card;
        var style = PresentationManifest.Resolve(action, renderer, sourceCardId >= 1 ? sourceCardId : shown?.Definition.Id ?? 0, source);
        var occurrence = Sequences.Capture(
            action, source ?? action, card?.InstanceId ?? 0, origin, destination, amount, from, to, visibility);
        var keys = new[] { Key(card) }.Concat((views ?? []).Select(Key)).OfType<string>().Concat(resources ?? []);
        var stage = new Stage(this, views ?? []);
        return Sequences.Run(occurrence, keys, () => stage.Play(render, style), stage.Clear);
    }

    /// <summary>Shows several events side by side, and ends with the last of them.</summary>
    public IEnumerator Together(IReadOnlyList<IEnumerator> events)
    {
        foreach (var running in events.Select(StartRoutine).ToList()) yield return running;
    }

    /// <summary>Gives the board back to its presenter at once.</summary>
    public void CancelPresentation()
    {
        Sequences.CancelAll();
        foreach (var decoration in decorations)
            if (decoration.IsAlive()) decoration.Destroy();
        decorations.Clear();
        if (sound.IsAlive()) sound.Stop();
    }

    /// <summary>Notes something that only an animation needs, so that it goes when the animation is cancelled.</summary>
    public void TrackTemporary(Node? node)
    {
        if (node is not null) decorations.Add(node);
    }

    /// <summary>It has become a part of the board.</summary>
    public void KeepTemporary(Node? node)
    {
        if (node is not null) decorations.Remove(node);
    }

    public void ReleaseTemporary(Node? node)
    {
        KeepTemporary(node);
        if (node.IsAlive()) node.Destroy();
    }

    protected override void OnDisabled() => CancelPresentation();

    void PlaySound(PresentationManifest.Style style)
    {
        if (PresentationManifest.Sound(style) is not { } clip) return;
        sound ??= Node.Add<SoundSource>();
        sound.PlayOnce(clip);
    }

    /// <summary>A copy that has landed stands for its card until the board draws the card itself.</summary>
    void LeaveInPlace(Node copy, CardInstance? card)
    {
        if (Presenter is null || card is null || !copy.IsAlive())
        {
            ReleaseTemporary(copy);
            return;
        }
        KeepTemporary(copy);
        Presenter.StandIn(copy, card);
    }

    /// <summary>What one presentation takes out of the board's hands while it lasts.</summary>
    sealed class Stage(SetupAnimator animator, IReadOnlyList<CardView?> views)
    {
        readonly List<(CardView View, Pose Pose)> owned = [];
        IDisposable? renderHold;
        bool finished;

        public IEnumerator Play(Func<PresentationManifest.Style, IEnumerator?> render, PresentationManifest.Style style)
        {
            renderHold = animator.Presenter?.DeferRendering();
            foreach (var view in views)
            {
                if (!view.IsAlive()) continue;
                owned.Add((view, new(view.Node)));
                view.BeginPresentation();
            }
            animator.PlaySound(style);
            if (render(style) is { } routine) yield return routine;
            finished = true;
        }

        public void Clear()
        {
            foreach (var (view, pose) in owned)
            {
                if (!view.IsAlive()) continue;
                if (!finished)
                {
                    pose.Restore(view.Node);
                    view.SetGlow(null);
                }
                view.SetPresentationFlip(0);
                animator.Presenter?.InvalidatePose(view);
                view.EndPresentation();
            }
            owned.Clear();
            renderHold?.Dispose();
        }
    }

    /// <summary>Where a card was before an animation took it.</summary>
    sealed class Pose(Node card)
    {
        readonly Node? parent = card.Parent;
        readonly int index = card.Index;
        readonly (Vector2 Min, Vector2 Max, Vector2 Pivot) anchors = (card.AnchorMin, card.AnchorMax, card.Pivot);
        readonly (Vector2 Size, Vector2 Position, float Depth) place = (card.Size, card.Position, card.Depth);
        readonly (Vector3 Scale, Quaternion Rotation) shape = (card.Scale, card.Rotation);

        public void Restore(Node node)
        {
            if (parent is null || parent.IsAlive()) node.SetParent(parent);
            node.Index = index;
            (node.AnchorMin, node.AnchorMax, node.Pivot) = anchors;
            (node.Size, node.Position, node.Depth) = place;
            (node.Scale, node.Rotation) = shape;
        }
    }
}
