/*
 * Checks the ready-made effects that card classes call: shuffling, searching, moving cheers,
 * paying costs, dealing damage, placing members and rock-paper-scissors. Each test sets up the two
 * stages of its Duel, prepares replies through Answers where the default choice will not do, runs
 * one effect and compares zones, queued events and the number of random draws. The draws matter
 * because devices can agree on a game only if they use the generator in the same way.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class EffectsTests : EngineTest
{
    readonly Duel duel = new();

    Player Ana => duel.Ana;
    VeskamemStack Center => Ana.Stage.Center!;
    GameState State => duel.State;

    /// <summary>
    /// Pins the exact order for one seed. Another algorithm, or another order of draws, would
    /// shuffle just as well but no longer match. Ten cards take nine draws, as the last one left
    /// has no choice of place.
    /// </summary>
    [Fact]
    public void A_shuffle_is_the_same_on_every_device()
    {
        var cards = Enumerable.Range(1, 10).Select(id => Ana.Owns(new() { Id = id })).ToList();
        var rng = new DiceRandom(12345);

        Effects.Shuffle(cards, rng);

        Assert.Equal([2, 8, 3, 9, 6, 5, 4, 7, 10, 1], cards.Select(card => card.Definition.Id));
        Assert.Equal(9, rng.Calls);
    }

    /// <summary>
    /// The loose match ignores case, spaces and the leading #. The exact one lets the question
    /// leave out the #, but not the card.
    /// </summary>
    [Theory]
    [InlineData("#ID Gen 1", "idgen1", true, false)]
    [InlineData("#EN", "EN", true, true)]
    [InlineData("EN", "#EN", true, false)]
    [InlineData("#Myth", "EN", false, false)]
    public void Tags_meet_loosely_or_letter_for_letter(string printed, string asked, bool loosely, bool exactly)
    {
        var card = new CardDefinition { Tags = [printed] };

        Assert.Equal((loosely, exactly), (Effects.HasTag(card, asked), Quiet.HasTag(card, asked)));
    }

    [Fact]
    public void Nothing_comes_from_or_goes_to_a_member_who_has_left()
    {
        var gone = Center;
        gone.Cheers(CardColor.Red);
        var archived = Ana.Archive.Put(Ana.Owns(Duel.Cheer(CardColor.Blue)));
        Ana.Stage.Center = null;

        // The member is still referenced but stands on no stage, so her cheer cannot be archived.
        Assert.False(Quiet.Archive(gone.Attached[0], gone));
        Assert.False(Quiet.Attach(archived, Ana.Archive, gone));
        // The refusal has to come before the card leaves the archive, otherwise the cheer would
        // end up nowhere.
        Assert.Equal([archived], Ana.Archive.Cards);
    }

    /// <summary>
    /// The reply is a list even for one card, because a search is asked as a selection that may be
    /// empty. The row that takes nothing is the one that shows the shuffle.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_search_shuffles_also_when_nothing_is_taken(bool takes, int inHand)
    {
        var wanted = Ana.Deck.Put(Ana.Owns(Duel.Member("A")));
        Ana.Deck.Put(Ana.Owns(Duel.Member("B")));
        _ = new Answers(new List<CardInstance>(takes ? [wanted] : []));

        InsideAbility(() => Effects.SearchDeckToHand(State, Ana, card => card.Definition.Name == "A"));

        Assert.Equal(inHand, Ana.Hand.Count);
        Assert.Equal(1 - inHand, ((DiceRandom)State.Rng).Calls);     // one draw shuffles two cards, none shuffles one
    }

    [Fact]
    public void Looking_at_the_top_takes_one_and_puts_the_rest_under_the_deck_in_the_chosen_order()
    {
        var cards = Enumerable.Range(0, 4).Select(_ => Ana.Deck.Put(Ana.Owns(Duel.Member()))).ToList();
        // The end of the list is the top of the deck, so the look covers cards[1] to cards[3] and
        // leaves cards[0] alone.
        _ = new Answers(cards[2], new[] { cards[1], cards[3] });

        Effects.LookTopTakeOneRestBottom(Ana, 3, null);

        Assert.Equal([cards[2]], Ana.Hand.Cards);
        // Index 0 is the bottom. The cards go under one after the other in the chosen order, so
        // cards[3], placed last, lies lowest.
        Assert.Equal([cards[3], cards[1], cards[0]], Ana.Deck.Cards);
    }

    /// <summary>
    /// The extra green counted just for the old place and is cleared by the move. Attaching a cheer
    /// during the setup queues nothing, so the single event belongs to the transfer.
    /// </summary>
    [Fact]
    public void A_transferred_cheer_forgets_what_it_counted_as_and_is_announced()
    {
        var cheer = Center.Attach(Duel.Cheer(CardColor.Red));
        cheer.AdditionalCheerColors.Add(CardColor.Green);
        var back = Ana.Adds(Duel.Member());

        Assert.True(Effects.TransferStageCheer(State, Center.TopCard, stack => stack == back));

        Assert.Equal([cheer], back.Attached);
        Assert.Empty(Center.Attached);
        Assert.Empty(cheer.AdditionalCheerColors);
        Assert.Equal(GameEventType.CheerAttached, Assert.Single(State.QueuedEvents).Type);
    }

    /// <summary>
    /// The center is Ana's only member. The filter would accept her, but a member cannot receive
    /// her own cheer, so the effect gives up before it asks anything.
    /// </summary>
    [Fact]
    public void Nothing_is_transferred_without_another_member_to_take_it()
    {
        Center.Cheers(CardColor.Red);
        var answers = new Answers();

        Assert.False(Effects.TransferStageCheer(State, Center.TopCard, stack => true));
        Assert.Equal(0, Effects.TransferStageCheers(State, Center.TopCard, stack => true, 2));
        Assert.Empty(answers.Questions);
    }

    [Fact]
    public void Cheers_of_two_members_go_together_to_a_third()
    {
        var donor = Ana.Adds(Duel.Member());
        var third = Ana.Adds(Duel.Member());
        Center.Cheers(CardColor.Red);
        donor.Cheers(CardColor.Blue);

        // At most five may move and two exist, so the return value is the number moved and not the
        // limit. The filter accepts everyone, yet third is the one member who gives nothing and
        // can therefore receive from both.
        Assert.Equal(2, Effects.TransferStageCheers(State, Center.TopCard, stack => true, 5, optional: false));

        Assert.Equal([CardColor.Red, CardColor.Blue], third.Attached.Select(card => card.Definition.Color!.Value));
    }

    /// <summary>
    /// With a limit of 1 one cheer moves and one stays; with a limit of 3 both move and the result
    /// is 2.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Cheers_gather_on_one_member(int max)
    {
        var donor = Ana.Adds(Duel.Member());
        donor.Cheers(CardColor.Blue, CardColor.Red);

        var moved = Effects.ReattachCheers(Ana, Center, max);

        Assert.Equal(Math.Min(max, 2), moved);
        Assert.Equal((moved, 2 - moved), (Center.Attached.Count, donor.Attached.Count));
    }

    [Theory]
    [InlineData(true, true, "cheer")]       // asked which of the two, answers: not the mascot
    [InlineData(false, true, "mascot")]
    [InlineData(true, false, "cheer")]
    [InlineData(false, false, null)]
    public void A_mascot_may_go_in_place_of_a_blue_cheer(bool hasCheer, bool hasMascot, string? archived)
    {
        var host = Ana.Adds(Duel.Member("Elmiren Taldomir"));
        // The cheer's definition is renamed so that the archived card can be recognised by name
        // below, as the mascot is.
        if (hasCheer) host.Attach(Duel.Cheer(CardColor.Blue)).Definition.Name = "cheer";
        if (hasMascot) host.Attach(Duel.Support(SupportSubtype.Mascot, "mascot", "qSD03-013"));
        // The first reply agrees to pay. The second is needed just when both cards are there, and
        // turns the mascot down.
        _ = new Answers(true, false);

        // With neither card the cost cannot be paid: the result is false despite the prepared yes,
        // and the archive stays empty.
        Assert.Equal(archived is not null, Effects.PayBlueCheerOrVelBiro(Ana, host, host.TopCard, "Pay?"));
        Assert.Equal(archived, Ana.Archive.Cards.SingleOrDefault()?.Definition.Name);
    }

    [Theory]
    [InlineData(0, 40, false)]      // survives
    [InlineData(70, 40, true)]      // downed by this hit: spared
    [InlineData(100, 40, false)]    // the art itself had downed her: she costs her life
    public void Only_a_member_downed_by_the_effect_costs_no_life(int damageBefore, int damage, bool spared)
    {
        var target = duel.Ben.Adds(Duel.Member());
        target.DamageTaken = damageBefore;

        // lifeSafe spares the member's life only if this hit takes her over the line: 70 + 40
        // passes 100, whereas 0 + 40 does not reach it and 100 was there before.
        Effects.SpecialDamageToChosen(State, Center.TopCard, [target], damage, 1, lifeSafe: true);

        // The damage is added in full in each row, even to a member who was already down.
        Assert.Equal(damageBefore + damage, target.DamageTaken);
        Assert.Equal(spared, target.NoLifeLossOnDown);
    }

    [Fact]
    public void Chosen_targets_are_never_offered_twice()
    {
        var targets = Enumerable.Range(0, 3).Select(_ => duel.Ben.Adds(Duel.Member())).ToList();
        // The second reply repeats a target that is no longer on offer, so the default takes the
        // first one left, targets[0], and targets[2] is not hit twice.
        _ = new Answers(targets[2], targets[2]);

        Effects.SpecialDamageToChosen(State, Center.TopCard, duel.Ben.Stage.Back, 10, 2, lifeSafe: false);

        Assert.Equal([10, 0, 10], targets.Select(target => target.DamageTaken));
    }

    [Fact]
    public void A_full_stage_takes_no_further_member()
    {
        // With the center already there, four more make five members, which leaves one free place.
        for (var i = 0; i < 4; i++) Ana.Adds(Duel.Member());

        Assert.True(Effects.PlaceOnStage(State, Ana, Ana.Owns(Duel.Member())));
        Assert.False(Effects.PlaceOnStage(State, Ana, Ana.Owns(Duel.Member())));
        Assert.True(Ana.Stage.Back[^1].PlacedOnStageThisTurn);
        // One event for two attempts: the refused member is not announced.
        Assert.Equal(GameEventType.VeskamemPlaced, Assert.Single(State.QueuedEvents).Type);
    }

    [Fact]
    public void Rock_paper_scissors_goes_on_until_signs_differ_and_always_draws_for_both()
    {
        // Each round uses three replies: Ana's sign, Ben's sign, and Ana's confirmation of the
        // result. The first round, 1 against 1, is a draw and is played again; the second, 0
        // against 2, goes to Ana.
        var answers = new Answers(1, 1, true, 0, 2, true);

        Assert.True(EffectRockPaperScissors.PlayUntilWinner(State, Ana.Oshi));

        // Two draws in each of two rounds, although both players chose their signs themselves. The
        // generator thus moves on by the same amount whether or not a sign is chosen by hand.
        Assert.Equal(4, ((DiceRandom)State.Rng).Calls);
        Assert.Equal(["Ana", "Ben", "Ana", "Ana", "Ben", "Ana"], answers.Descriptions.Select(description => description.Decider));
        // The sixth description belongs to the result of the second round and already carries both
        // signs and the winner.
        Assert.Equal((2, true, 0, 2), (answers.Descriptions[5].Rps!.Round, answers.Descriptions[5].Rps!.Result, answers.Descriptions[5].Rps!.LeftSign, answers.Descriptions[5].Rps!.RightSign));
    }

    /// <summary>
    /// Makes Ana's oshi the source of the effect. The previous context is restored in the finally
    /// block, so a failing effect does not leave its own behind.
    /// </summary>
    void InsideAbility(Action effect)
    {
        var previous = AbilityContext.Enter(Ana.Oshi, State, "Test");
        try { effect(); }
        finally { AbilityContext.Exit(previous); }
    }
}
