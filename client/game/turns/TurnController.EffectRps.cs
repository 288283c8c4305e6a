using System.Collections;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Rock-paper-scissors that a card makes the players play.
public sealed partial class TurnController
{
    IEnumerator ChooseEffectRps(PlayerChoiceSource.Request request)
    {
        var chooser = ChooserOf(request);
        // The time that the other player thinks is not the turn player's.
        using var wait = chooser != state.TurnPlayer ? playerHud?.BeginRefundableWait() : null;
        if (Online && chooser != local)
        {
            yield return lockstep.ReceiveAnswer(request);
            yield break;
        }
        if (chooser != local || cardChooser is null)
        {
            PlayerChoiceSource.AnswerNumber(request, null);
            yield break;
        }
        yield return cardChooser.AskNumber(request.Source, 0, 2, request.Reason);
        PlayerChoiceSource.AnswerNumber(request, DecisionEnded(chooser) ? null : cardChooser.Number);
        lockstep.SendAnswer(request);
    }

    IEnumerator PresentEffectRpsResult(PlayerChoiceSource.Request request)
    {
        var chooser = ChooserOf(request);
        var game = request.Details.Rps!;
        var isMine = request.Source?.Owner == local;
        if (cardChooser is not null) yield return cardChooser.ShowRpsResult(request.Source, game, isMine);
        if (!request.Expired && !DecisionEnded(chooser))
            GameLogView.Log(Loc.T("rps.effect_log", CardText.Name(request.Source?.Definition), game.Round,
                NameOf(isMine ? local : state.Opponent(local)), SignText(game.LeftSign), NameOf(isMine ? state.Opponent(local) : local), SignText(game.RightSign)));
        if (Online && chooser != local)
        {
            yield return lockstep.ReceiveAnswer(request);
            yield break;
        }
        PlayerChoiceSource.AnswerQuestion(request, true);
        lockstep.SendAnswer(request);
    }

    static string SignText(int sign) => sign switch
    {
        0 => Loc.T("rps.rock"),
        1 => Loc.T("rps.paper"),
        _ => Loc.T("rps.scissors"),
    };
}
