using System.Collections;
using System.Globalization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTCG.Localization;
using VeskaTCG.Online;

namespace VeskaTCG.Game;

// What an effect asks one player, the other device has to know as well.
sealed partial class Lockstep
{
    /// <summary>Names the question for both devices; empty where the order of the answers tells enough.</summary>
    static string NameOf(PlayerChoiceSource.Request request) => request.DecisionId is not { } id ? ""
        : string.Create(CultureInfo.InvariantCulture, $"{MatchSession.DecisionCapability}|{request.DecisionSeat}|{id}");

    public void SendAnswer(PlayerChoiceSource.Request request)
    {
        if (!Online) return;
        var cards = request.Many ? request.Answers : request.Answer is { } single ? [single] : null;
        var (kind, number, none) = request switch
        {
            { Number: true } => (IntentKind.AnswerNumber, request.Count ?? 0, request.Count is null),
            { Question: true } => (IntentKind.AnswerYesNo, request.Yes == true ? 1 : 0, request.Yes is null),
            _ => (IntentKind.AnswerCards, 0, cards is null),
        };
        SendIntent(new PlayerIntent
        {
            Kind = kind,
            Ids = kind == IntentKind.AnswerCards ? [.. cards?.Select(card => card.InstanceId) ?? []] : [],
            Number = number,
            Null = none,
            Text = NameOf(request),
        });
    }

    public IEnumerator ReceiveAnswer(PlayerChoiceSource.Request request)
    {
        AllowPeerAnswer();
        PlayerIntent? answer;
        do
        {
            answer = null;
            yield return Expect(intent => answer = intent,
                request.Number ? IntentKind.AnswerNumber : request.Question ? IntentKind.AnswerYesNo : IntentKind.AnswerCards);
        }
        // An answer to a question that was withdrawn meanwhile.
        while (answer is not null && request.DecisionId is not null && answer.Text != NameOf(request));

        var given = answer is { Null: false } ? answer : null;
        if (request.Number) PlayerChoiceSource.AnswerNumber(request, given?.Number);
        else if (request.Question) PlayerChoiceSource.AnswerQuestion(request, given is null ? null : given.Number == 1);
        else if (request.Many)
        {
            PlayerChoiceSource.AnswerMany(request, CardsOf(given, request));
            if (request.DecisionId is null || request.IsDone || end.Aborted) yield break;
            Desync("Invalid explicit decision response");
            PlayerChoiceSource.AnswerMany(request, null);
        }
        else PlayerChoiceSource.Answer(request, CardsOf(given, request)?.FirstOrDefault());
    }

    /// <summary>The cards that were chosen, all of which must have been offered.</summary>
    List<CardInstance>? CardsOf(PlayerIntent? answer, PlayerChoiceSource.Request request)
    {
        if (answer is null) return null;
        var cards = new List<CardInstance>();
        foreach (var id in request.Many ? answer.Ids : answer.Ids.Take(1))
        {
            if (IntentLookup.Among(request.Candidates, id) is not { } card)
            {
                Desync(Loc.T("net.desync_card", id));
                return null;
            }
            cards.Add(card);
        }
        return cards;
    }

    public IEnumerator ReceiveVeskamemAnswer(VeskamemChoiceSource.Request request)
    {
        VeskamemStack? chosen = null;
        yield return ReceiveMember(request.Candidates, member => chosen = member);
        // An effect that is on its way must find somebody, even though the match has ended.
        if (chosen is null && end.Aborted) chosen = request.Candidates.FirstOrDefault();
        VeskamemChoiceSource.Answer(request, chosen);
    }

    public IEnumerator ReceiveLifeTarget(Player owner, Action<VeskamemStack> chosen) => ReceiveMember([.. owner.Stage.All()], chosen);

    public IEnumerator ReceiveMember(IReadOnlyList<VeskamemStack> candidates, Action<VeskamemStack> chosen, IntentKind kind = IntentKind.AnswerVeskamem)
    {
        AllowPeerAnswer();
        PlayerIntent? answer = null;
        yield return Expect(intent => answer = intent, kind);
        if (answer is null) yield break;
        var id = answer.Ids.FirstOrDefault();
        if (IntentLookup.Among(candidates, id) is { } member) chosen(member);
        else Desync(Loc.T("net.desync_card", id));
    }
}
