using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The first members are dragged from the hand to their places.
public sealed partial class GameStartController
{
    int placementFlights;
    bool placementAuraActive;
    Func<bool>? previousPlayableGate;
    Func<CardInstance, bool>? previousPlayableCard;

    bool CanShowPlacementAura =>
        placementAuraActive && state is { IsOver: false } && placementFlights == 0 && presenter.HandDragEnabled
        && (placement.Step == PlacementStep.Center || placement.Step == PlacementStep.Back && flow.PendingBottomCount == 0);

    bool TryPlaceFromHand(CardView view, CardSlot? slot)
    {
        if (view.Instance is not { } card || slot is not { Owner: PlayerSide.Player } || placementFlights > 0) return false;
        var (zone, act) = placement.Step == PlacementStep.Center
            ? (ZoneId.Center, TutorialActKind.PlaceCenter)
            : (ZoneId.Back, TutorialActKind.PlaceBack);
        if (slot.Zone != zone || !TutorialRun.Allows(act, card, null, null)) return false;
        var placed = zone == ZoneId.Center ? placement.PlaceCenter(card) : flow.PendingBottomCount == 0 && placement.PlaceBack(card);
        if (!placed) return false;
        TutorialRun.Did(act, card, null, null);
        StartRoutine(LandPlacement(view, slot));
        return true;
    }

    /// <summary>The card is placed already; this only shows it.</summary>
    IEnumerator LandPlacement(CardView view, CardSlot target)
    {
        placementFlights++;
        var hold = presenter.DeferRendering();
        try
        {
            if (presenter.DragLayer is { } layer)
                yield return setupAnimator.AnimateCardTo(view,
                    BoardPresenter.OnLayer(layer, view.Node, view.Node.Rect.Center), BoardPresenter.OnLayer(layer, target.Rect, target.Rect.Rect.Center),
                    target.Rect.Rect.Size, restingAtEnd: false);
        }
        finally
        {
            placementFlights--;
            presenter.RenderAll();
            hold.Dispose();
        }
    }

    /// <summary>The board marks exactly the cards that may be placed now.</summary>
    void BeginPlacementAura()
    {
        (previousPlayableGate, previousPlayableCard) = (presenter.PlayableHandEnabled, presenter.IsHandCardPlayable);
        placementAuraActive = true;
        presenter.PlayableHandEnabled = () => CanShowPlacementAura;
        presenter.IsHandCardPlayable = IsPlacementCardPlayable;
    }

    void EndPlacementAura()
    {
        if (!placementAuraActive) return;
        placementAuraActive = false;
        (presenter.PlayableHandEnabled, presenter.IsHandCardPlayable) = (previousPlayableGate, previousPlayableCard);
    }

    bool IsPlacementCardPlayable(CardInstance card) => CanShowPlacementAura && (placement.Step == PlacementStep.Center
        ? placement.CanPlaceCenter(card) && TutorialRun.Allows(TutorialActKind.PlaceCenter, card, null, null)
        : placement.CanPlaceBack(card) && TutorialRun.Allows(TutorialActKind.PlaceBack, card, null, null));
}
