using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Game;

namespace VeskaTCG.Qa;

// Keeps or redraws the opening hand, and places the first members.
partial class ScriptedPlayer
{
    void PrepareMatch()
    {
        var placement = start.Placement;
        if (start.Flow.State == MulliganState.AwaitingChoice) ChooseHand();
        else if (placement.Step == PlacementStep.Center && ToPlace(placement.CanPlaceCenter) is { } center) hand.Drop(center, hand.Slot(ZoneId.Center));
        else if (placement.Step == PlacementStep.Back && ToPlace(placement.CanPlaceBack) is { } back) hand.Drop(back, hand.Slot(ZoneId.Back, start.LocalPlayer.Stage.Back.Count));
    }

    void ChooseHand()
    {
        if (start.Flow.CanKeep) scene.Mulligan.Keep();
        else scene.Mulligan.Redraw();
    }

    CardInstance? ToPlace(Func<CardInstance?, bool> fits) => start.Hand.FirstOrDefault(fits);
}
