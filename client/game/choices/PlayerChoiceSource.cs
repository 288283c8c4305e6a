using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>Carries the questions of card effects from their thread to the main one.</summary>
public sealed partial class PlayerChoiceSource : IChoiceSource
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

    public CardInstance? PickOne(IReadOnlyList<CardInstance>? candidates, IReadOnlyList<CardInstance>? shown, string reason)
    {
        if (!Interactive || candidates is not { Count: > 0 }) return null;
        return Ask(CardRequest(candidates, shown, reason))?.Answer;
    }

    public IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance>? candidates, IReadOnlyList<CardInstance>? shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? accept, string reason)
    {
        // Cards of which none can be taken are shown all the same.
        if (!Interactive || candidates is null || candidates.Count == 0 && shown is not { Count: > 0 }) return null;
        var request = CardRequest(candidates, shown, reason);
        (request.Many, request.Min, request.Max, request.Accept) = (true, min, max, accept);
        return Ask(request)?.Answers;
    }

    public bool? Confirm(CardInstance? source, string question) =>
        Interactive ? Ask(new() { Source = source, Reason = question, Question = true })?.Yes : null;

    public int? PickNumber(CardInstance? source, int min, int max, string question) =>
        Interactive ? Ask(new() { Source = source, Reason = question, Number = true, Min = min, Max = max })?.Count : null;

    public Request? TakePending() => slot.Take();

    public void ClearPending(Request request) => slot.Withdraw(request);

    public void CancelPending() => slot.CancelAll();

    static Request CardRequest(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance>? shown, string reason) => new()
    {
        Candidates = [.. candidates],
        Shown = [.. shown ?? candidates],
        Reason = reason,
        Details = ChoiceMetadata.Capture(shown ?? candidates),
    };

    Request? Ask(Request request) => slot.Ask(request, TimeoutMs);
}
