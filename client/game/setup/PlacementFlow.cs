using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>One seat's first members, placed face down: a center, and whoever fits in the back.</summary>
/// <param name="player">Whose stage it is.</param>
/// <param name="mulligan">What the computer still has to pay for its redraws.</param>
public sealed class PlacementFlow(Player player, MulliganFlow? mulligan)
{
    public const int MaxBack = 5;

    bool finished;

    /// <summary>What the stage still lacks, whoever has put the members there: testers can too.</summary>
    public PlacementStep Step =>
        finished ? PlacementStep.Done
        : player.Stage.Center is null ? PlacementStep.Center
        : HasBackCandidates ? PlacementStep.Back : PlacementStep.Done;

    public bool HasBackCandidates => HasRoomInBack && player.Hand.Cards.Exists(IsDebutOrSpot);

    bool HasRoomInBack => player.Stage.Back.Count < MaxBack && player.Stage.HasRoomFor(1);

    public static bool IsDebut(CardInstance? card) => card?.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };

    public static bool IsDebutOrSpot(CardInstance? card) => IsDebut(card) || card?.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Spot };

    public bool CanPlaceCenter(CardInstance? card) =>
        Step == PlacementStep.Center && IsDebut(card) && player.Hand.Cards.Contains(card!);

    public bool PlaceCenter(CardInstance? card)
    {
        if (!CanPlaceCenter(card)) return false;
        player.Stage.Center = TakeFromHand(card!);
        return true;
    }

    public bool CanPlaceBack(CardInstance? card) =>
        Step == PlacementStep.Back && HasRoomInBack && IsDebutOrSpot(card) && player.Hand.Cards.Contains(card!);

    public bool PlaceBack(CardInstance? card)
    {
        if (!CanPlaceBack(card)) return false;
        player.Stage.Back.Add(TakeFromHand(card!));
        return true;
    }

    public void FinishBack()
    {
        if (Step == PlacementStep.Back) finished = true;
    }

    /// <summary>The computer places as many members as it can.</summary>
    public void AutoResolve()
    {
        _ = player.Hand.Cards.ToList().Exists(PlaceCenter);
        mulligan?.ApplyDefaultPenalty();
        foreach (var card in player.Hand.Cards.ToList()) PlaceBack(card);
        finished = true;
    }

    VeskamemStack TakeFromHand(CardInstance card)
    {
        player.Hand.Remove(card);
        return VeskamemStack.Create(card, faceUp: false);
    }
}
