using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The other device's player chooses as well. Its decisions are replayed here by the same rules, so no card has to be sent.
public sealed partial class GameStartController
{
    MulliganFlow? remoteFlow;
    PlacementFlow? remotePlacement;

    /// <summary>The new hand is on its way, and may be one that loses. The other player has seen it already, and may be gone.</summary>
    bool redrawing;

    /// <summary>There is nobody any more for whom this player would choose.</summary>
    bool IsChoiceIdle => state.IsOver || Link is { } link && (link.PeerConceded || LinkEnding.Of(link) is not null);

    /// <summary>The center, the cards paid for redraws in the order chosen, and the back members.</summary>
    internal static PlayerIntent PlacementIntent(Player player, MulliganFlow flow) => new()
    {
        Kind = IntentKind.Placement,
        Ids =
        [
            PlayerIntent.VeskamemId(player.Stage.Center),
            .. flow.BottomCards.Select(card => card.InstanceId),
            .. player.Stage.Back.Select(PlayerIntent.VeskamemId),
        ],
        Number = flow.BottomCards.Count,
    };

    static void Send(PlayerIntent intent) => Link?.Send(intent);

    IEnumerator RunRemoteMulligan()
    {
        var remote = remoteFlow!;
        remote.DrawInitialHand();
        var patience = new PeerPatience(SetupSeconds);
        while (remote.State == MulliganState.AwaitingChoice && Online)
        {
            var received = new Received();
            yield return Receive(received, IntentKind.Mulligan, patience);
            if (received.Intent is not { } intent) yield break;
            // Each redraw is shown, so one that the rules don't allow would hold the match for as long as somebody likes.
            if (intent.Number != 0 && remote.CanRedraw)
            {
                if (remote.WillRevealOnRedraw)
                    yield return mulliganView.ShowRivalReveal([.. state.Opponent(local).Hand.Cards],
                        flow.State is MulliganState.NotStarted or MulliganState.AwaitingChoice, () => flow.State != MulliganState.AwaitingChoice);
                remote.Redraw();
            }
            else if (intent.Number == 0 && remote.CanKeep && intent.Ids.Length == 0)
            {
                remote.Keep();
            }
            else
            {
                Abort(Loc.T("setup.mulligan_invalid_bottom"));
                yield break;
            }
        }
        if (remote.State == MulliganState.Lost)
        {
            WinFor(local);
            mulliganView.SetStatus(Loc.T("net.they_lost_mulligan"));
        }
        presenter.RenderAll();
    }

    IEnumerator RunRemotePlacement()
    {
        promptView.Show(Loc.T("net.waiting_placement"), withContinue: false);
        var received = new Received();
        yield return Receive(received, IntentKind.Placement, new(SetupSeconds));
        if (received.Intent is not { } intent) yield break;
        if (Refusal(intent) is { } why)
        {
            Abort(why);
            yield break;
        }
        remotePlacement!.FinishBack();
        promptView.Echo("");
        presenter.RenderAll();
        if (setupAnimator.AnimationLayer is not { } layer) yield break;
        yield return setupAnimator.Together(OpponentStageViews(state.Opponent(local)).ConvertAll(placed => setupAnimator.AnimateCardTo(placed.View,
            SlotCenter(ZoneId.Hand, PlayerSide.Opponent), BoardPresenter.OnLayer(layer, placed.View.Node, placed.View.Node.Rect.Center),
            placed.View.Node.Rect.Size, restingAtEnd: false)));
        presenter.RenderAll();
    }

    /// <summary>Places what the other player has placed. Text: why it can't be.</summary>
    string? Refusal(PlayerIntent intent)
    {
        var (remote, stage, paid) = (remoteFlow!, remotePlacement!, intent.Number);
        if (!stage.PlaceCenter(IntentLookup.Card(state, intent.Ids[0]))) return Loc.T("net.desync_card", intent.Ids[0]);
        if (paid != remote.PendingBottomCount || intent.Ids.Length < 1 + paid) return Loc.T("setup.mulligan_invalid_bottom");
        var payment = new List<CardInstance>();
        foreach (var id in intent.Ids.AsSpan(1, paid))
        {
            if (IntentLookup.Among(state.Opponent(local).Hand.Cards, id) is not { } card) return Loc.T("net.desync_card", id);
            payment.Add(card);
        }
        if (!remote.ApplyBottom(payment)) return Loc.T("setup.mulligan_invalid_bottom");
        foreach (var id in intent.Ids.AsSpan(1 + paid))
            if (!stage.PlaceBack(IntentLookup.Card(state, id))) return Loc.T("net.desync_card", id);
        return null;
    }

    /// <summary>Waits for the other player's next decision. None when there will be none, or when it was another than expected.</summary>
    IEnumerator Receive(Received received, IntentKind expected, PeerPatience patience)
    {
        while (Link is { } link)
        {
            if (!link.TryReceive(out var intent))
            {
                if (!redrawing && patience.Wait(link) is { } ending)
                {
                    Stop(ending);
                    yield break;
                }
                yield return null;
                continue;
            }
            if (intent.Kind == expected && (expected != IntentKind.Placement || intent.Ids.Length > 0)) received.Intent = intent;
            else if (intent.Kind == IntentKind.Concede) RemoteGone();
            else if (PeerPatience.IsOver(intent)) Stop(new(Loc.T("net.seat_lost"), Won: null));
            else Abort(Loc.T("net.desync_kind", intent.Kind, expected));
            yield break;
        }
    }

    sealed class Received
    {
        public PlayerIntent? Intent { get; set; }
    }
}
