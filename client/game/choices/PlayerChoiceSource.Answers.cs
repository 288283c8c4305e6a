/*
 * Completes the questions that card effects ask. The four answer methods translate their answer
 * into cards, a kind, a number and a text for the replay, and Accept submits it, then records and
 * stores it. PublishExplicit goes the other way: it turns the pending decision of a step-by-step
 * effect into a request and leaves it in the slot for the main thread.
 */
using System.Globalization;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The main thread's side: each question gets one answer, which the replay keeps.
public sealed partial class PlayerChoiceSource
{
    /// <summary>
    /// One card goes in as a list of one, so single and multiple choices share the same path; null
    /// stays null and asks for the default.
    /// </summary>
    public static void Answer(Request? request, CardInstance? chosen) => Accept(request,
        chosen is null ? null : [chosen], DecisionKind.Cards, 0, Ids(chosen is null ? null : [chosen]), answered => answered.Answer = chosen);

    /// <summary>
    /// The stored answer is a copy, so later changes to the caller's list do not reach it.
    /// </summary>
    public static void AnswerMany(Request? request, IReadOnlyList<CardInstance>? chosen) => Accept(request,
        chosen, DecisionKind.Cards, 0, Ids(chosen), answered => answered.Answers = chosen is null ? null : [.. chosen]);

    /// <summary>
    /// The submitted number is 1 for yes and 0 for both no and null; Yes and the replay text keep
    /// those two apart.
    /// </summary>
    public static void AnswerQuestion(Request? request, bool? yes) => Accept(request,
        null, DecisionKind.YesNo, yes == true ? 1 : 0, $"yes={yes}", answered => answered.Yes = yes);

    /// <summary>
    /// Null submits the request's maximum, yet Count stays null: with Max 3, the number is 3 and
    /// the text "count=". The request may be null here, as Accept checks it only later.
    /// </summary>
    public static void AnswerNumber(Request? request, int? number) => Accept(request,
        null, DecisionKind.Number, number ?? request?.Max ?? 0, string.Create(CultureInfo.InvariantCulture, $"count={number}"), answered => answered.Count = number);

    /// <summary>Whether the question still takes an answer, and this one fits.</summary>
    public static bool SubmitExplicit(Request request, IReadOnlyList<CardInstance>? cards, DecisionKind kind, int number)
    {
        // An expired or finished request refuses every further answer.
        if (request.Expired || request.IsDone) return false;
        // Without a submit function, as for an effect whose thread waits, the answer passes;
        // otherwise that function decides.
        return request.ExplicitSubmit is not { } submit || submit(new()
        {
            Id = request.DecisionId ?? "",
            Seat = request.DecisionSeat,
            Kind = kind,
            // No list at all asks for the default answer; an empty one chooses nothing.
            Cards = cards?.Select(card => card.InstanceId).ToList()!,
            Number = number,
        });
    }

    /// <summary>Puts the question at which a step-by-step effect stands. Nobody waits for the answer; the request hands it on.</summary>
    public Request PublishExplicit(ExplicitEffectSession program, GameState state)
    {
        // Call this only while the session stands at a decision; otherwise it throws.
        var decision = program.Pending ?? throw new InvalidOperationException("No pending decision");
        // Seat 0 is Player1, and any other value means Player2.
        var chooser = decision.Seat == 0 ? state.Player1 : state.Player2;
        var request = new Request
        {
            Candidates = decision.Candidates.ConvertAll(id => program.Cards[id]),
            Shown = decision.Shown.ConvertAll(id => program.Cards[id]),
            Reason = decision.Reason,
            Many = true,
            Min = decision.Min,
            Max = decision.Max,
            Source = program.Source,
            Chooser = chooser,
            DecisionId = decision.Id,
            DecisionSeat = decision.Seat,
            Reveal = decision.Reveal,
            Details = new()
            {
                Origin = decision.Origin,
                Destination = decision.Destination,
                Ordered = decision.Ordered,
                SourceName = program.Source.Definition.Name ?? "",
                SourceInstance = program.Source.InstanceId,
                Decider = chooser.Name ?? "",
            },
        };
        // Post does not wait and replaces a request that nobody has taken yet.
        slot.Post(request);
        return request;
    }

    static void Accept(
        Request? request, IReadOnlyList<CardInstance>? cards, DecisionKind kind, int number, string told, Action<Request> store)
    {
        // A refused answer leaves the request open, so another can still be given.
        if (request is null || !SubmitExplicit(request, cards, kind, number)) return;
        request.Complete(() =>
        {
            // Recorded before it is stored; cards 12 and 7 end the line with "12,7".
            MatchReplayRecorder.Action($"choice:{request.DecisionId}:{request.Reason}:{told}");
            store(request);
        });
    }

    /// <summary>
    /// "default" for no list and an empty text for an empty list keep the two apart in the replay.
    /// </summary>
    static string Ids(IReadOnlyList<CardInstance>? cards) =>
        cards is null ? "default" : string.Join(',', cards.Select(card => card.InstanceId));
}
