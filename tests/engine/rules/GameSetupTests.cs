/*
 * Checks the way from two submitted decks to a board ready for the first turn. DeckValidation is
 * tried alone on small deck lists, then GameSetup is driven through its steps: both decks, both
 * mulligan decisions, both initial placements. A step ends when both players have answered.
 * Submissions return null when accepted and a message when refused, and a refusal leaves the
 * player free to try again. The catalogue and the Cards helper supply the decks for all the tests.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;

namespace VeskaTcg.Tests.Engine.Rules;

public class GameSetupTests : EngineTest
{
    /// <summary>
    /// Decks refer to cards by these keys. The texts of "many" and "rare" lift the limit of four
    /// copies, whatever the letter case, so fifty of one card make a legal deck. They differ in
    /// level: "many" can start as center and "rare" can't.
    /// </summary>
    readonly Dictionary<string, CardDefinition> catalogue = new()
    {
        ["oshi"] = new() { CardNumber = "oshi", CardType = CardType.OshiVeskamem, Life = 5 },
        ["debut"] = Duel.Member(),
        ["many"] = new() { CardType = CardType.Veskamem, BloomLevel = BloomLevel.Debut, AbilityText = "Put ANY number of this veskamem into the deck" },
        ["rare"] = new() { CardType = CardType.Veskamem, BloomLevel = BloomLevel.First, AbilityText = "any number of this veskamem" },
        ["support"] = Duel.Support(),
        ["cheer"] = Duel.Cheer(CardColor.Red),
    };

    /// <summary>
    /// Turns "many*48 what*1" into 49 entries in the written order; "cheer*0" gives none. Each part
    /// needs a star and a number, or the parsing throws.
    /// </summary>
    static string[] Cards(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries).SelectMany(part => Enumerable.Repeat(part.Split('*')[0], int.Parse(part.Split('*')[1]))).ToArray();

    /// <summary>
    /// Rows with two faults fix the order of the checks. A deck of 49 is named before the empty
    /// cheer deck, and of an unknown and a forbidden card the earlier one is named. With debut*4
    /// support*5 debut*1 both cards exceed four copies, but the fifth support comes before the
    /// fifth debut.
    /// </summary>
    [Theory]
    [InlineData("oshi", "many*50", "cheer*20", null)]
    [InlineData("who", "many*50", "cheer*20", "Unknown card_number for Oshi: who")]
    [InlineData("debut", "many*50", "cheer*20", "debut is not an Oshi veskamem card.")]
    [InlineData("oshi", "many*49", "cheer*0", "Deck must contain exactly 50 cards (has 49).")]
    [InlineData("oshi", "many*48 what*1 cheer*1", "cheer*20", "Unknown card_number in deck: what")]
    [InlineData("oshi", "many*48 cheer*1 what*1", "cheer*20", "cheer (Cheer) cannot be included in the deck.")]
    [InlineData("oshi", "many*40 debut*4 support*5 debut*1", "cheer*20", "Deck has more than 4 copies of support.")]
    [InlineData("oshi", "many*50", "cheer*0", "Cheer deck must contain exactly 20 cards (has 0).")]
    [InlineData("oshi", "many*50", "cheer*19 who*1", "Unknown card_number in cheer deck: who")]
    [InlineData("oshi", "many*50", "cheer*19 support*1", "support (Support) cannot be included in the cheer deck.")]
    public void A_deck_is_legal_or_its_first_fault_is_named(string oshi, string deck, string cheers, string? problem) =>
        Assert.Equal(problem, DeckValidation.Validate(oshi, Cards(deck), Cards(cheers), catalogue));

    [Fact]
    public void Two_players_get_from_their_decks_to_the_first_turn()
    {
        Player ana = new() { Name = "Ana" }, ben = new() { Name = "Ben" };
        var random = new DiceRandom(7);
        var setup = new GameSetup(new GameState { Player1 = ana, Player2 = ben, Rng = random });
        string? Submit(Player player) => setup.SubmitDeck(player, "oshi", Cards("many*50"), Cards("cheer*20"), catalogue);

        Assert.Null(Submit(ben));
        Assert.Equal("Deck already submitted.", Submit(ben));
        // Ben has submitted, so setup waits for Ana alone; the order of submission is free.
        Assert.Equal([ana], setup.PendingPlayers);
        Assert.Null(Submit(ana));
        Assert.Equal((50 - 7, 7), (ben.Deck.Count, ben.Hand.Count));
        // Shuffling n cards takes n - 1 random calls: 49 for the deck and 19 for the cheer deck,
        // for two players, and one further call, 137 in all. Another use of the random source
        // during this step would break the count.
        Assert.Equal(2 * (49 + 19) + 1, random.Calls);

        Assert.Equal("Initial placement is not being accepted right now.", setup.SubmitInitialPlacement(ana, 1, []));
        Assert.Null(setup.SubmitMulligan(ana, redraw: true));
        Assert.Equal("Mulligan decision already submitted.", setup.SubmitMulligan(ana, redraw: true));
        Assert.Null(setup.SubmitMulligan(ben, redraw: false));

        // Taken after the mulligans, since a redraw changes which cards are in hand.
        int[] hand = [.. ana.Hand.Cards.Select(card => card.InstanceId)];
        // hand[1..] holds six cards, one more than the back may take.
        Assert.Equal("At most 5 veskamem may be placed in the back position.", setup.SubmitInitialPlacement(ana, hand[0], hand[1..]));
        Assert.Equal("Center card must be a Debut veskamem in hand.", setup.SubmitInitialPlacement(ana, ben.Hand.Cards[0].InstanceId, []));
        Assert.Equal($"Card {hand[0]} can be placed only once.", setup.SubmitInitialPlacement(ana, hand[0], [hand[1], hand[0]]));
        // The refused placements moved nothing, not even the cards that were valid in themselves.
        Assert.Equal(7, ana.Hand.Count);
        Assert.Null(setup.SubmitInitialPlacement(ana, hand[0], [hand[1], hand[2]]));
        // Ana's members stay face down until Ben has placed his, so he can't react to them.
        Assert.False(ana.Stage.Center!.TopCard.FaceUp);
        Assert.Null(setup.SubmitInitialPlacement(ben, ben.Hand.Cards[0].InstanceId, []));

        Assert.Equal(SetupStep.Complete, setup.CurrentStep);
        Assert.True(ana.Stage.Center.TopCard.FaceUp);
        // The oshi's life of 5 comes out of the cheer deck, 20 - 5 = 15. One center and two back
        // members leave 7 - 3 = 4 in hand.
        Assert.Equal((5, 15, 3, 4), (ana.Life.Count, ana.CheerDeck.Count, ana.Stage.Count, ana.Hand.Count));
        Assert.All(ana.Life.Cards, card => Assert.False(card.FaceUp));
    }

    [Fact]
    public void Who_never_draws_a_Debut_member_loses_after_six_redraws()
    {
        Player ana = new() { Name = "Ana" }, ben = new() { Name = "Ben" };
        var setup = new GameSetup(new GameState { Player1 = ana, Player2 = ben, Rng = new DiceRandom(7) });
        // All fifty cards are First level, so no redraw can help and the result doesn't depend on
        // the shuffle.
        setup.SubmitDeck(ana, "oshi", Cards("rare*50"), Cards("cheer*20"), catalogue);
        setup.SubmitDeck(ben, "oshi", Cards("many*50"), Cards("cheer*20"), catalogue);
        setup.SubmitMulligan(ana, redraw: false);
        setup.SubmitMulligan(ben, redraw: false);

        // Both declined the mulligan, so the six are forced redraws. Ana is Player1, so her
        // failure gives Player2 the win.
        Assert.Equal((SetupStep.Failed, GameResult.Player2Wins, 6), (setup.CurrentStep, setup.State.Result, ana.RedrawCount));
        Assert.Equal("Ana failed to draw a Debut veskamem after 6 redraws.", setup.FailureReason);
        Assert.Empty(setup.PendingPlayers);
    }
}
