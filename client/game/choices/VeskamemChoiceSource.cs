using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.View;

namespace VeskaTCG.Game;

/// <summary>Carries the question which member is meant from an effect's thread to the main one.</summary>
public sealed class VeskamemChoiceSource : IVeskamemChoiceSource
{
    readonly RequestSlot<Request> slot = new();

    /// <summary>Whether anybody is asked; otherwise every question takes its default answer.</summary>
    public bool Interactive
    {
        get => slot.IsOpen;
        set => slot.IsOpen = value;
    }

    /// <summary>How long an effect waits for an answer; less than 0: for ever.</summary>
    public int TimeoutMs { get; set; } = 120_000;
    public bool IsInteractive => Interactive;

    public VeskamemStack? PickOne(IReadOnlyList<VeskamemStack>? candidates, string reason)
    {
        if (!Interactive || candidates is not { Count: > 0 }) return null;
        var chooser = VeskamemChoice.CurrentChooser ?? AbilityContext.CurrentSource?.Owner;
        var request = new Request
        {
            Candidates = [.. candidates],
            Reason = reason,
            Details = ChoiceMetadata.Capture(candidates.Select(stack => stack.TopCard).ToList(), chooser?.Name),
            Chooser = chooser,
        };
        return slot.Ask(request, TimeoutMs)?.Answer;
    }

    public Request? TakePending() => slot.Take();

    public static void Answer(Request? request, VeskamemStack? chosen) => request?.Complete(() =>
    {
        MatchReplayRecorder.Action($"veskamem:{request.Reason}:{chosen?.TopCard.InstanceId.ToString() ?? "default"}");
        request.Answer = chosen;
    });

    public void CancelPending() => slot.CancelAll();

    /// <summary>One question, and in time its answer.</summary>
    public sealed class Request : EffectRequest
    {
        public List<VeskamemStack> Candidates { get; init; } = [];
        public string Reason { get; init; } = "";
        public ChoiceMetadata Details { get; init; } = new();
        public Player? Chooser { get; init; }
        public VeskamemStack? Answer { get; internal set; }
    }
}
