using System.Collections;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// A tester who plays both sides sets both up.
public sealed partial class GameStartController
{
    bool manualPreparation;
    MulliganFlow? manualRivalFlow;
    PlacementFlow? manualRivalPlacement;

    IEnumerator RunManualRivalPreparation(bool chooseHand)
    {
        var (seat, ownFlow, ownPlacement, hidden) = (local, flow, placement, presenter.HideLocalHand);
        var rival = state.Opponent(local);
        local = rival;
        flow = manualRivalFlow ??= new(rival, state.Rng);
        placement = manualRivalPlacement ??= new(rival, null);
        try
        {
            Show(rival, hideHand: chooseHand);
            yield return chooseHand ? RunMulligan() : RunPlacement();
        }
        finally
        {
            (local, flow, placement) = (seat, ownFlow, ownPlacement);
            Show(seat, hidden);
        }

        void Show(Player player, bool hideHand)
        {
            presenter.HideLocalHand = hideHand;
            presenter.Bind(state, player);
            presenter.RenderAll();
        }
    }
}
