using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Client.Play;

// Keeps or redraws the opening hand, and places the first members.
sealed partial class ScriptedPlayer
{
    void PrepareMatch()
    {
        var placement = start.Placement;
        if (start.Flow.State == MulliganState.AwaitingChoice) ChooseHand();
        else if (placement.Step == PlacementStep.Center && ToPlace(placement.CanPlaceCenter) is { } center) Place(center, ZoneId.Center, 0);
        else if (placement.Step == PlacementStep.Back && ToPlace(placement.CanPlaceBack) is { } back) Place(back, ZoneId.Back, start.LocalPlayer.Stage.Back.Count);
    }

    void ChooseHand()
    {
        if (start.Flow.CanKeep) scene.Mulligan.Keep();
        else scene.Mulligan.Redraw();
    }

    CardInstance? ToPlace(Func<CardInstance?, bool> fits) => start.Hand.FirstOrDefault(fits);

    void Place(CardInstance card, ZoneId zone, int index)
    {
        if (Slot(ZoneId.Hand, 0).Node.GetAllInChildren<VeskaTCG.View.CardView>().FirstOrDefault(view => view.Instance == card) is { } view)
            scene.Presenter.TryDropFromHand(view, Slot(zone, index));
    }
}
