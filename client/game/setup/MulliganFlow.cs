using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>One seat's opening hand: drawn, redrawn and paid for.</summary>
/// <param name="player">Whose hand it is.</param>
/// <param name="rng">What shuffles the deck before each redraw.</param>
public sealed class MulliganFlow(Player player, SubtractiveRandom rng)
{
    public const int InitialHandSize = 7;

    // A deck without Debut members would be redrawn for ever.
    const int MostRedraws = 100;

    public MulliganState State { get; private set; }
    public int RedrawCount { get; private set; }

    /// <summary>Redraws of hands without a Debut member.</summary>
    public int ForcedRedrawCount { get; private set; }

    /// <summary>The hands that the opponent has seen, because they were not the first to be redrawn.</summary>
    public List<IReadOnlyList<CardInstance>> RevealedHands { get; } = [];
    public bool BottomApplied { get; private set; }
    public List<CardInstance> BottomCards { get; } = [];

    public bool HasDebut => HandHasDebut(player);

    /// <summary>How many cards of the hand go to the bottom of the deck once the center is placed; the first forced redraw is free.</summary>
    public int BottomCount => Math.Max(0, ForcedRedrawCount - 1);
    public int PendingBottomCount => BottomApplied ? 0 : BottomCount;
    public bool CanKeep => State == MulliganState.AwaitingChoice && HasDebut;
    public bool CanRedraw => State == MulliganState.AwaitingChoice && (RedrawCount == 0 || !HasDebut);
    public bool WillRevealOnRedraw => RedrawCount > 0;

    public static bool HandHasDebut(Player player) => player.Hand.Cards.Exists(PlacementFlow.IsDebut);

    public void Draw(int count)
    {
        for (; count > 0 && player.Deck.TakeFromTop() is { } card; count--)
        {
            card.FaceUp = true;
            player.Hand.PlaceOnTop(card);
        }
    }

    public void DrawInitialHand()
    {
        if (State != MulliganState.NotStarted) return;
        Draw(InitialHandSize);
        State = MulliganState.AwaitingChoice;
    }

    public void Keep()
    {
        if (CanKeep) State = MulliganState.Kept;
    }

    public void Redraw()
    {
        if (!CanRedraw) return;
        if (WillRevealOnRedraw) RevealedHands.Add([.. player.Hand.Cards]);
        if (!HasDebut) ForcedRedrawCount++;
        RedrawCount++;
        ReturnHandToDeck();
        Shuffle(player.Deck.Cards);
        Draw(InitialHandSize);
        if (HasDebut ? BottomCount >= player.Hand.Count : RedrawCount >= MostRedraws) State = MulliganState.Lost;
    }

    /// <summary>The computer keeps the first hand that it may keep.</summary>
    public void AutoResolve()
    {
        DrawInitialHand();
        while (State == MulliganState.AwaitingChoice && !HasDebut) Redraw();
        Keep();
    }

    public bool CanBottom(IReadOnlyList<CardInstance>? cards) =>
        State == MulliganState.Kept && player.Stage.Center is not null && cards is not null && !BottomApplied
        && cards.Count == BottomCount && cards.Distinct().Count() == cards.Count && cards.All(player.Hand.Cards.Contains);

    /// <summary>Pays for the redraws; the first card chosen ends lowest.</summary>
    public bool ApplyBottom(IReadOnlyList<CardInstance>? cards)
    {
        if (!CanBottom(cards)) return false;
        BottomCards.AddRange(cards!);
        foreach (var card in cards!.Reverse())
        {
            player.Hand.Remove(card);
            card.FaceUp = false;
            player.Deck.PlaceOnBottom(card);
        }
        return BottomApplied = true;
    }

    public void ApplyDefaultPenalty()
    {
        if (!BottomApplied) ApplyBottom(player.Hand.Cards.Take(BottomCount).ToList());
    }

    void ReturnHandToDeck()
    {
        foreach (var card in player.Hand.Cards)
        {
            card.FaceUp = false;
            player.Deck.PlaceOnTop(card);
        }
        player.Hand.Cards.Clear();
    }

    void Shuffle(List<CardInstance> cards) => GameStartController.ShuffleInPlace(cards, rng);
}
