/*
 * Sets up the players, their piles and the local seat's opening steps, offline or between two
 * devices. BuildInitialState chooses the path; both paths create the state, set the local player,
 * take the decks, deal, and end in BeginSeat, which makes the local mulligan and placement flows
 * and shows the table. Offline, one generator serves deck building, shuffles and mulligans.
 * Online, both devices must create cards and draw random numbers in the same order, or their
 * matches differ.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// From two decks to a dealt match.
public sealed partial class GameStartController
{
    /// <summary>
    /// Keeps the two seats' mulligan seeds apart: seat 0 gets Seed * 31 + 7919, seat 1 gets Seed *
    /// 31 + 15838, wrapping on overflow.
    /// </summary>
    const int SeatStep = 7919;

    bool BuildInitialState()
    {
        manualPreparation = TestingRules.ManualOpponent;
        (aiMulligan, manualRivalFlow, manualRivalPlacement) = (null, null, null);
        CardCatalog.EnsureLoaded();
        if (!CardCatalog.IsLoaded) return false;
        return Online ? BuildOnlineState() : BuildOfflineState();
    }

    bool BuildOfflineState()
    {
        // The tutorial's seed comes first, then a seed that was set; zero means none, and the
        // clock's milliseconds, cut to 32 bits, take its place.
        var rng = new DiceRandom(TutorialRun.Active ? TutorialScript.Seed : seed != 0 ? seed : unchecked((int)(Clock.UtcNow.Ticks / TimeSpan.TicksPerMillisecond)));
        var opponent = new Player { Name = string.IsNullOrEmpty(MatchRequest.OpponentName) ? "Rival" : MatchRequest.OpponentName };
        state = new() { Player1 = new() { Name = Loc.T("net.default_name") }, Player2 = opponent, Rng = rng };
        local = state.Player1;
        TakeDecks(MatchRequest.PlayerDeck, MatchRequest.OpponentDeck, opponent);
        state.TurnPlayerIndex = state.FirstPlayerIndex = MatchRequest.PlayerStarts ? 0 : 1;
        if (!TutorialRun.Active) MatchHistory.Begin(LocalDeck, RivalDeck, MatchRequest.OpponentName, QueueBots.Active);
        // The request is emptied here, so names, decks and who starts have to be read above.
        MatchRequest.Clear();

        if (TutorialRun.Active && LocalDeck is not null && RivalDeck is not null)
        {
            // No shuffle here: the script relies on the order of the cards.
            DealInOrder(local, LocalDeck, TutorialScript.PlayerOrder);
            DealInOrder(opponent, RivalDeck, TutorialScript.RivalOrder);
        }
        else if (!Deal(local, rng, LocalDeck) || !Deal(opponent, rng, RivalDeck))
        {
            return false;
        }
        if (forceNoDebutStart) PushDebutsToBottom(local);
        if (!manualPreparation)
        {
            // The rival's mulligan is settled before its placement, which is given that flow. Both
            // come before the local flow gets the same generator, so moving them would change what
            // a seed deals.
            aiMulligan = new(opponent, rng);
            aiMulligan.AutoResolve();
            new PlacementFlow(opponent, aiMulligan).AutoResolve();
        }
        BeginSeat(rng);
        return true;
    }

    /// <summary>Both devices build the same match: the same seats, card ids and shuffles.</summary>
    bool BuildOnlineState()
    {
        // Card ids start afresh, so that cards created in the same order get the same ids on both
        // devices.
        CardInstance.ResetInstanceIdCounter();
        var rng = new DiceRandom(MatchSession.Seed);
        state = new() { Player1 = new() { Name = MatchSession.HostName }, Player2 = new() { Name = MatchSession.GuestName }, Rng = rng };
        var isHost = Link!.IsHost;
        local = isHost ? state.Player1 : state.Player2;
        var rival = state.Opponent(local);
        state.TurnPlayerIndex = state.FirstPlayerIndex = MatchSession.HostStarts ? 0 : 1;
        var (host, guest) = (MatchSession.HostDeck, MatchSession.GuestDeck);
        TakeDecks(isHost ? host : guest, isHost ? guest : host, rival);
        MatchHistory.Begin(LocalDeck, RivalDeck, rival.Name, online: true);
        // From the opening hand on, leaving is a defeat.
        Link.SendMeta(LocalDeck?.Name ?? "", LocalDeck?.OshiCardNumber ?? "");
        MatchRequest.Clear();
        // Unlike offline, a missing deck ends the setup: none is made up in its place.
        if (host is null || guest is null) return false;
        // The host is dealt first on both devices, whoever is local; dealing the local player
        // first would give different ids and shuffles.
        if (!Deal(state.Player1, rng, InCanonicalOrder(host)) || !Deal(state.Player2, rng, InCanonicalOrder(guest))) return false;
        // The host is seat 0, the guest seat 1. Each device builds both generators, so a seat
        // redraws alike on its own device and on the other.
        remoteFlow = new(rival, MulliganRng(isHost ? 1 : 0));
        remotePlacement = new(rival, null);
        BeginSeat(MulliganRng(isHost ? 0 : 1));
        return true;
    }

    void TakeDecks(SavedDeck? own, SavedDeck? other, Player opponent)
    {
        (LocalDeck, RivalDeck) = (own, other);
        // Needs the local player, so callers set it first.
        MatchSleeves.Configure(local, own?.Sleeve, opponent, other?.Sleeve, own?.CheerSleeve, other?.CheerSleeve);
    }

    void BeginSeat(SubtractiveRandom mulliganRng)
    {
        flow = new(local, mulliganRng);
        placement = new(local, null);
        presenter.HideLocalHand = true;
        presenter.Bind(state, local);
        presenter.RenderAll();
        ShowPlaymats();
    }

    bool Deal(Player player, DiceRandom rng, SavedDeck? deck)
    {
        deck ??= MakeUpDeck(rng);
        if (deck is null || !TryDealOshi(player, deck) || !TryStack(player, player.Deck, deck, deck.Cards)
            || !TryStack(player, player.CheerDeck, deck, deck.CheerCards)) return false;
        // The main deck is shuffled before the cheers from the same generator; swapping the two
        // changes both results.
        ShuffleInPlace(player.Deck.Cards, rng);
        ShuffleInPlace(player.CheerDeck.Cards, rng);
        return true;
    }

    SavedDeck? MakeUpDeck(DiceRandom rng)
    {
        if (DeckFactory.Build(setPrefix, rng) is { } made)
            return new() { OshiCardNumber = made.OshiCardNumber, Cards = [.. made.Cards], CheerCards = [.. made.CheerCards] };
        Log.Error("[GameStartController] No se pudo armar un mazo legal con el set " + setPrefix);
        return null;
    }

    /// <summary>The tutorial's cards lie in a fixed order, the first on top, and each may have a role to play.</summary>
    static void DealInOrder(Player player, SavedDeck deck, IReadOnlyList<(string CardNumber, string? Role)> order)
    {
        TryDealOshi(player, deck);
        // Each card goes on top of the last, so the order is walked backwards: A, B, C are placed
        // as C, B, A, and A ends on top.
        foreach (var (number, role) in order.Reverse())
            if (CreateCard(player, deck, number) is { } card)
            {
                player.Deck.PlaceOnTop(card);
                TutorialRun.Script?.Assign(role, card);
            }
        TryStack(player, player.CheerDeck, deck, deck.CheerCards);
    }

    static bool TryDealOshi(Player player, SavedDeck deck)
    {
        if (CreateCard(player, deck, deck.OshiCardNumber) is not { } oshi) return false;
        oshi.FaceUp = true;
        player.Oshi = oshi;
        return true;
    }

    static bool TryStack(Player player, Zone<CardInstance> pile, SavedDeck deck, List<string> numbers)
    {
        // The last number ends on top. An unknown number stops the stacking, and the cards placed
        // before it stay in the pile.
        foreach (var number in numbers)
        {
            if (CreateCard(player, deck, number) is not { } card) return false;
            pile.PlaceOnTop(card);
        }
        return true;
    }

    static CardInstance? CreateCard(Player player, SavedDeck deck, string? number)
    {
        if (deck.ArtOf(number) is { } definition) return new() { Definition = definition, Owner = player, FaceUp = false };
        Log.Error($"[GameStartController] The deck \"{deck.Name}\" holds a card that doesn't exist: {number}");
        return null;
    }

    /// <summary>The list runs from the bottom to the top.</summary>
    static void PushDebutsToBottom(Player player)
    {
        // False sorts before true, so debuts go to the bottom; the sort is stable, so each group
        // keeps its shuffled order. ToList must run before the pile is cleared, or there would be
        // nothing left to read.
        var reordered = player.Deck.Cards.OrderBy(card => !PlacementFlow.IsDebut(card)).ToList();
        player.Deck.Cards.Clear();
        player.Deck.Cards.AddRange(reordered);
    }

    /// <summary>However a player has ordered the deck, both devices number its cards alike.</summary>
    static SavedDeck InCanonicalOrder(SavedDeck deck)
    {
        // Sorts a clone, so the player's saved deck keeps its order; ordinal comparison gives the
        // same result whatever the device's language.
        var copy = deck.Clone();
        copy.Cards.Sort(StringComparer.Ordinal);
        copy.CheerCards.Sort(StringComparer.Ordinal);
        return copy;
    }

    /// <summary>Each seat redraws with a generator of its own, so that neither has to wait for the other.</summary>
    internal static SubtractiveRandom MulliganRng(int seat) => new(unchecked(seat * SeatStep + MatchSession.Seed * 31 + SeatStep));

    internal static void ShuffleInPlace<T>(List<T> cards, SubtractiveRandom rng)
    {
        // Fisher-Yates from the end: the chosen card swaps into the last open place, and may be
        // that card itself. Four cards take Next(4), Next(3) and Next(2); none or one takes no
        // number.
        for (var left = cards.Count; left > 1; left--)
        {
            var chosen = rng.Next(left);
            (cards[left - 1], cards[chosen]) = (cards[chosen], cards[left - 1]);
        }
    }
}
