/*
 * Runs the setup as a sequence of steps that CurrentStep guards: both decks, both mulligan
 * decisions, forced redraws, both placements, then life and reveal. Each Submit method refuses
 * calls outside its own step and records the player in a set; the second player's entry triggers
 * the move to the next step. Forced redraws need no input, so they run inside the second mulligan
 * call and end in either placement or failure. Shuffles and the choice of the first player draw on
 * State.Rng, so the order of those calls decides what a given generator state produces.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Network.Setup;

/// <summary>Leads two players from their deck lists to the first turn. Every refusal is a message and changes nothing.</summary>
public sealed class GameSetup(GameState state)
{
    const int OpeningHand = 7;
    const int MostBackMembers = 5;
    const int MostForcedRedraws = 6;

    readonly HashSet<Player> decksSubmitted = [];
    readonly HashSet<Player> mulligansSubmitted = [];
    readonly HashSet<Player> placementsSubmitted = [];

    public GameState State { get; } = state;
    /// <summary>
    /// Starts at AwaitingDecks only because that is the enum's first value, so reordering SetupStep
    /// would change where a setup begins.
    /// </summary>
    public SetupStep CurrentStep { get; private set; }
    public string? FailureReason { get; private set; }

    /// <summary>Who still has to decide in this step.</summary>
    public IReadOnlyList<Player> PendingPlayers => CurrentStep switch
    {
        SetupStep.AwaitingDecks => Missing(decksSubmitted),
        SetupStep.AwaitingMulligan => Missing(mulligansSubmitted),
        SetupStep.AwaitingInitialPlacement => Missing(placementsSubmitted),
        _ => [],
    };

    Player[] AllPlayers => [State.Player1, State.Player2];

    public string? SubmitDeck(
        Player player, string oshiCardNumber, IReadOnlyList<string> deckCardNumbers, IReadOnlyList<string> cheerDeckCardNumbers,
        IReadOnlyDictionary<string, CardDefinition> catalogue)
    {
        if (CurrentStep != SetupStep.AwaitingDecks) return "Decks are not being accepted right now.";
        if (decksSubmitted.Contains(player)) return "Deck already submitted.";
        // Validation precedes the first change to the player, so a refused deck can be corrected
        // and submitted again.
        if (DeckValidation.Validate(oshiCardNumber, deckCardNumbers, cheerDeckCardNumbers, catalogue) is { } problem) return problem;

        player.Oshi = Create(oshiCardNumber);
        foreach (var number in deckCardNumbers) player.Deck.PlaceOnTop(Create(number));
        foreach (var number in cheerDeckCardNumbers) player.CheerDeck.PlaceOnTop(Create(number));
        decksSubmitted.Add(player);
        if (decksSubmitted.Count == 2) AdvancePastDecks();
        return null;

        CardInstance Create(string number) => new() { Definition = catalogue[number], Owner = player };
    }

    public string? SubmitMulligan(Player player, bool redraw)
    {
        if (CurrentStep != SetupStep.AwaitingMulligan) return "Mulligan decisions are not being accepted right now.";
        // Add both records the decision and reports a repeat: it returns false when the player is
        // already in the set.
        if (!mulligansSubmitted.Add(player)) return "Mulligan decision already submitted.";
        // A redraw by choice leaves RedrawCount alone, so it uses up none of the forced ones.
        if (redraw) Redraw(player);
        if (mulligansSubmitted.Count == 2) ResolveForcedRedraws();
        return null;
    }

    public string? SubmitInitialPlacement(Player player, int centerCardId, IReadOnlyList<int> backCardIds)
    {
        if (CurrentStep != SetupStep.AwaitingInitialPlacement) return "Initial placement is not being accepted right now.";
        if (placementsSubmitted.Contains(player)) return "Initial placement already submitted.";
        if (backCardIds.Count > MostBackMembers) return $"At most {MostBackMembers} veskamem may be placed in the back position.";
        if (FindInHand(player, centerCardId) is not { } center || !HasDebutVeskamem(center)) return "Center card must be a Debut veskamem in hand.";
        // The center goes in first for two reasons: the duplicate check then also refuses her id
        // among the back members, and Skip(1) below yields just the back. The hand stays untouched
        // until every id has passed.
        var placed = new List<CardInstance> { center };
        foreach (var id in backCardIds)
        {
            if (FindInHand(player, id) is not { Definition: { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.Spot } } card)
                return $"Card {id} is not a Debut or Spot veskamem in hand.";
            if (placed.Contains(card)) return $"Card {id} can be placed only once.";
            placed.Add(card);
        }

        player.Hand.Cards.RemoveAll(placed.Contains);
        // Members lie face down until FinishSetup, so the first player to place does not reveal
        // them to the second.
        player.Stage.Center = VeskamemStack.Create(center, faceUp: false);
        player.Stage.Back.AddRange(placed.Skip(1).Select(card => VeskamemStack.Create(card, faceUp: false)));
        placementsSubmitted.Add(player);
        if (placementsSubmitted.Count == 2) FinishSetup();
        return null;
    }

    void AdvancePastDecks()
    {
        foreach (var player in AllPlayers)
        {
            Shuffle(player.Deck);
            Shuffle(player.CheerDeck);
        }
        State.FirstPlayerIndex = State.TurnPlayerIndex = State.Rng.Next(2);
        State.TurnNumber = 1;
        foreach (var player in AllPlayers) DrawN(player, OpeningHand);
        CurrentStep = SetupStep.AwaitingMulligan;
    }

    /// <summary>A hand without a Debut member is drawn anew; who never gets one loses.</summary>
    void ResolveForcedRedraws()
    {
        CurrentStep = SetupStep.ResolvingForcedRedraw;
        bool redrew;
        // Repeats while anyone redrew, because the new hand may lack a Debut member too. Counts 0
        // to 5 allow another redraw; a hand still without one at count 6 loses. The turn player is
        // checked first, so if both are at 6 without a Debut member, the turn player is the one
        // who loses.
        do
        {
            redrew = false;
            foreach (var player in new[] { State.TurnPlayer, State.NonTurnPlayer })
            {
                if (player.Hand.Cards.Exists(HasDebutVeskamem)) continue;
                if (player.RedrawCount >= MostForcedRedraws)
                {
                    CurrentStep = SetupStep.Failed;
                    FailureReason = $"{player.Name} failed to draw a Debut veskamem after {MostForcedRedraws} redraws.";
                    State.Result = player == State.Player1 ? GameResult.Player2Wins : GameResult.Player1Wins;
                    return;
                }
                Redraw(player);
                player.RedrawCount++;
                redrew = true;
            }
        }
        while (redrew);
        CurrentStep = SetupStep.AwaitingInitialPlacement;
    }

    void FinishSetup()
    {
        foreach (var player in AllPlayers)
        {
            // The test for remaining life stands before TakeFromTop, since the other order would
            // take one cheer too many and drop it. With Life 5, the top five of twenty cheers move
            // and fifteen stay; a missing Life value moves none.
            for (var life = player.Oshi.Definition.Life ?? 0; life > 0 && player.CheerDeck.TakeFromTop() is { } card; life--)
            {
                card.FaceUp = false;
                player.Life.PlaceOnTop(card);
            }
        }
        foreach (var card in AllPlayers.SelectMany(player => player.Stage.All()).SelectMany(stack => stack.Cards)) card.FaceUp = true;
        foreach (var player in AllPlayers) RevealedPreReleaseEffect.InitializeOshi(player);
        CurrentStep = SetupStep.Complete;
    }

    void Redraw(Player player)
    {
        // The old hand goes back before the shuffle, so the same cards can be drawn again. The
        // hand is cleared only after the loop, as a list must not change while it is enumerated.
        foreach (var card in player.Hand.Cards) player.Deck.PlaceOnTop(card);
        player.Hand.Cards.Clear();
        Shuffle(player.Deck);
        DrawN(player, OpeningHand);
    }

    void Shuffle(Zone<CardInstance> zone) => Effects.Shuffle(zone.Cards, State.Rng);

    Player[] Missing(HashSet<Player> submitted) => AllPlayers.Where(player => !submitted.Contains(player)).ToArray();

    static void DrawN(Player player, int count)
    {
        // Stops early on an empty deck, leaving a smaller hand without an error. Testing count
        // first keeps a surplus card from being taken and lost.
        for (; count > 0 && player.Deck.TakeFromTop() is { } card; count--) player.Hand.PlaceOnTop(card);
    }

    static bool HasDebutVeskamem(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };

    static CardInstance? FindInHand(Player player, int id) => player.Hand.Cards.Find(card => card.InstanceId == id);
}
