using System.Collections;
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.View;

/// <summary>Shows on the board what happens in the match, one thing after the other where they concern the same cards.</summary>
public sealed partial class SetupAnimator : Component
{
    public BoardPresenter? Presenter { get; set; }

    /// <summary>Above the board; cards fly in it.</summary>
    public Node? AnimationLayer { get; set; }
    public PresentationSequence Sequences { get; } = new();

    /// <summary>Two presentations with a key in common wait for each other.</summary>
    public static string? Key(CardInstance? card) => card is null ? null : $"card:{card.InstanceId}";

    public static string? Key(CardView? view) =>
        view is null ? null : view.PresentationKey ?? Key(view.Instance) ?? $"view:{view.GetHashCode()}";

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
        return Sequences.Run(occurrence, keys, () => stage.Play(render(style)), stage.Clear);
    }

    public void CancelPresentation() => Sequences.CancelAll();

    protected override void OnDisabled() => CancelPresentation();

    /// <summary>What one presentation takes out of the board's hands while it lasts.</summary>
    sealed class Stage(SetupAnimator animator, IReadOnlyList<CardView?> views)
    {
        readonly List<CardView> owned = [];
        IDisposable? renderHold;

        public IEnumerator? Play(IEnumerator? routine)
        {
            renderHold = animator.Presenter?.DeferRendering();
            foreach (var view in views)
            {
                if (!view.IsAlive()) continue;
                view!.BeginPresentation();
                owned.Add(view);
            }
            return routine;
        }

        public void Clear()
        {
            foreach (var view in owned)
                if (view.IsAlive()) view.EndPresentation();
            owned.Clear();
            renderHold?.Dispose();
        }
    }
}
