/*
 * Checks how CardChoice, VeskamemChoice and ChoiceMetadata put a question to a player and what
 * they make of the reply. A test lays out Ana's zones in its Duel and then, if somebody is to
 * reply, constructs an Answers, which installs itself as the static source of both choice classes.
 * The replies wait in a queue, so they must be listed in the order in which the questions will
 * come. Without an Answers the choice classes fall back on fixed defaults. InsideAbility wraps
 * calls whose outcome depends on a card effect being under way.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class CardChoiceTests : EngineTest
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so zones filled in one case are
    /// not seen in the next.
    /// </summary>
    readonly Duel duel = new();

    Player Ana => duel.Ana;
    List<CardInstance> Deck => Ana.Deck.Cards;

    /// <summary>
    /// No Answers is constructed here. PickOptional then takes the first card rather than none, and
    /// PickMany goes up to its maximum of three rather than stopping at the minimum of one.
    /// </summary>
    [Fact]
    public void Without_anyone_to_ask_every_question_has_its_fixed_answer()
    {
        Deal(5);

        Assert.Same(Deck[0], CardChoice.PickOne(Deck));
        Assert.Same(Deck[0], CardChoice.PickOptional(Deck));
        Assert.Equal(Deck[..3], CardChoice.PickMany(Deck, 1, 3));
        Assert.False(CardChoice.Confirm(null, "?", defaultAnswer: false));
    }

    /// <summary>
    /// The rows fit a fallback to max that does not drop below zero: 9 lies outside 1 to 6 and
    /// gives 6, the inverted range 3 to 1 gives 1, and 0 to -1 gives 0.
    /// </summary>
    [Theory]
    [InlineData(1, 6, 4, 4)]
    [InlineData(1, 6, 9, 6)]      // a default outside the range does not count
    [InlineData(2, 2, null, 2)]
    [InlineData(3, 1, null, 1)]
    [InlineData(0, -1, null, 0)]
    public void A_number_that_nobody_gives(int min, int max, int? defaultChoice, int expected) =>
        Assert.Equal(expected, CardChoice.PickCount(null, min, max, "?", defaultChoice));

    [Fact]
    public void A_search_of_the_deck_may_find_nothing()
    {
        Deal(3);
        // An empty list can only be the reply to a PickMany question, because Answers casts each
        // reply to the type asked for and a list is no CardInstance. The filtered search thus
        // reaches the player as a selection that may stay empty.
        _ = new Answers(new List<CardInstance>());

        // Deal names its cards "A", so all three match the filter. The null therefore comes from
        // the player's reply and not from a lack of candidates.
        Assert.Null(InsideAbility(() => CardChoice.PickOne(Deck, card => card.Definition.Name == "A")));
    }

    /// <summary>
    /// With a maximum of two, pairs come before smaller selections. twins[0] with twins[1] share
    /// the name "A" and are refused, so the next pair, twins[0] with twins[2], wins even though min
    /// is 0.
    /// </summary>
    [Fact]
    public void The_first_largest_selection_that_goes_together_is_taken_by_default()
    {
        var twins = new[] { "A", "A", "B" }.Select(name => Ana.Owns(Duel.Member(name))).ToList();

        var chosen = CardChoice.PickMany(
            twins, 0, 2, accept: cards => cards.Select(card => card.Definition.Name).Distinct().Count() == cards.Count);

        Assert.Equal([twins[0], twins[2]], chosen);
    }

    [Fact]
    public void What_was_not_offered_is_no_answer()
    {
        Deal(4);
        var stranger = duel.Ben.Owns(Duel.Member());
        var offered = Deck[..3];
        // One reply for each of the seven questions below, in order. The two pairs have a
        // permitted size but fail for other reasons: one names Deck[0] twice, the other contains a
        // card that was not offered.
        _ = new Answers(stranger, stranger, new[] { Deck[0], Deck[0] }, new[] { Deck[0], stranger }, new[] { stranger }, duel.Ben.Stage.Center, duel.Ben.Stage.Center);

        Assert.Same(Deck[0], CardChoice.PickOne(offered));
        Assert.Same(Deck[0], CardChoice.PickFrom(offered, "?"));
        Assert.Equal(Deck[..2], CardChoice.PickMany(offered, 1, 2));
        Assert.Equal(Deck[..2], CardChoice.PickMany(offered, 1, 2));
        // A look has no default to fall back on: where PickOne would take Deck[0], a reply that
        // was not offered means that nothing is taken.
        Assert.Null(CardChoice.PickLooked(offered, card => true));
        Ana.Adds(Duel.Member());
        Assert.Same(Ana.Stage.Center, VeskamemChoice.PickOne(Ana.Stage.All()));
        // The same wrong reply that gave the center above gives null here, so a caller that passes
        // forceChoice has to handle null.
        Assert.Null(VeskamemChoice.PickOne(Ana.Stage.All(), forceChoice: true));
    }

    /// <summary>
    /// The one card in hand is returned without a question, which also leaves the prepared reply in
    /// the queue. The one card in the archive is put to the player, and that question uses the
    /// reply up.
    /// </summary>
    [Fact]
    public void A_single_card_is_asked_for_only_in_an_archive()
    {
        var hand = Ana.Holds(Duel.Member());
        var archived = Ana.Archive.Put(Ana.Owns(Duel.Member()));
        var answers = new Answers(archived);

        Assert.Same(hand, InsideAbility(() => CardChoice.PickOne(Ana.Hand.Cards)));
        Assert.Empty(answers.Questions);
        Assert.Same(archived, InsideAbility(() => CardChoice.PickOne(Ana.Archive.Cards)));
        Assert.Single(answers.Questions);
    }

    /// <summary>
    /// The filter admits the two cards at index 0 and 1. Twelve cards are still shown in full, but
    /// from the thirteenth on the player sees just those two.
    /// </summary>
    [Theory]
    [InlineData(12, 12)]
    [InlineData(13, 2)]
    public void A_long_pile_shows_only_what_may_be_taken(int cards, int shown)
    {
        Deal(cards);
        var answers = new Answers(Deck[0]);

        CardChoice.PickOne(Deck, card => Deck.IndexOf(card) < 2);

        Assert.Equal(shown, answers.Shown.Count);
    }

    [Fact]
    public void Cheers_of_two_members_are_picked_by_member_first()
    {
        var center = Ana.Stage.Center!;
        var back = Ana.Adds(Duel.Member());
        center.Cheers(CardColor.Red);
        back.Cheers(CardColor.Blue, CardColor.Green);
        var cheers = Ana.Stage.All().SelectMany(stack => stack.Attached).ToList();
        // Three questions for one cheer: whether to take one at all, which member gives it, and
        // which of her cheers. The first and the last carry the caller's reason, the middle one
        // has a text and a role of its own.
        var answers = new Answers(true, back, back.Attached[1]);

        var chosen = CardChoice.PickOptional(cheers, null, "Archive a cheer");

        Assert.Same(back.Attached[1], chosen);
        Assert.Equal(["Archive a cheer", "Elige de qué veskamem tomar la Cheer", "Archive a cheer"], answers.Questions);
        Assert.Equal("cheer_donor", answers.Descriptions[1].SelectionRole);
        // A refusal at the first question ends the pick, so no member or cheer has to be prepared.
        _ = new Answers(false);
        Assert.Null(CardChoice.PickOptional(cheers));
    }

    [Fact]
    public void Cheers_that_must_go_together_are_offered_only_while_the_selection_can_be_completed()
    {
        var center = Ana.Stage.Center!;
        var back = Ana.Adds(Duel.Member());
        center.Cheers(CardColor.Red, CardColor.Green);
        back.Cheers(CardColor.Red);
        var cheers = Ana.Stage.All().SelectMany(stack => stack.Attached).ToList();
        _ = new Answers(center, center.Attached[1], center, center.Attached[0]);

        // Two red ones: the green cheer of the center is never on offer, so naming it breaks off the pick.
        var chosen = CardChoice.PickMany(cheers, 2, 2, accept: cards => cards.All(card => card.Definition.Color == CardColor.Red));

        // Empty although min is 2 and a red pair exists. A wrong reply in this member-by-member
        // pick does not bring in the default, so callers can receive fewer cards than they asked
        // for.
        Assert.Empty(chosen);
    }

    [Fact]
    public void An_incomplete_order_leaves_the_cards_as_they_were()
    {
        Deal(3);
        // The first order names two of the three cards and is dropped as a whole instead of being
        // completed. The second names each card once and is followed.
        var answers = new Answers(new[] { Deck[2], Deck[0] }, new[] { Deck[2], Deck[0], Deck[1] });

        Assert.Equal(Deck, CardChoice.OrderForDeck(Deck));
        Assert.Equal([Deck[2], Deck[0], Deck[1]], CardChoice.OrderForDeck(Deck, top: true));
        Assert.True(answers.Descriptions[0].Ordered);
        Assert.Equal("deck_top", answers.Descriptions[1].Destination);
    }

    /// <summary>
    /// Both values of optional expect the same result: the player is told where the card comes from
    /// and where it goes, and the given card has left the hand.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_gives_up_a_hand_card_for_the_deck_is_told_so(bool optional)
    {
        var (kept, given) = (Ana.Holds(Duel.Member("A")), Ana.Holds(Duel.Member("B")));
        var answers = new Answers(given);

        Assert.Same(given, Quiet.TakeForDeckBottom(Ana, optional: optional));
        Assert.Equal(("hand", "deck_bottom"), (answers.Descriptions[0].Origin, answers.Descriptions[0].Destination));
        Assert.Equal([kept], Ana.Hand.Cards);
    }

    [Fact]
    public void Looked_at_cards_are_shown_even_when_none_may_be_taken_and_chosen_ones_only_once()
    {
        Deal(3);
        var looks = new List<(int Looked, int Chosen)>();
        // The observer gets one call per look or reveal that brings something new. Deck[1] is
        // already reported as chosen by the second look, so revealing it alone adds nothing, and
        // revealing it with Deck[2] reports one card.
        CardChoice.LookObserver = (looked, chosen) => looks.Add((looked.Count, chosen.Count));
        var answers = new Answers(new List<CardInstance>(), Deck[1]);

        Assert.Null(CardChoice.PickLooked(Deck, card => false));
        Assert.Equal(3, answers.Shown.Count);
        Assert.Same(Deck[1], CardChoice.PickLooked(Deck));
        CardChoice.Reveal([Deck[1]]);
        CardChoice.Reveal([Deck[1], Deck[2]]);

        Assert.Equal([(3, 0), (3, 1), (1, 1)], looks);
    }

    [Fact]
    public void A_question_is_put_to_the_player_it_was_handed_to_and_afterwards_to_the_cards_owner_again()
    {
        // The queue is empty, so both questions get null. The test reads who was asked, not what
        // was answered.
        var answers = new Answers();

        InsideAbility(() =>
        {
            // Disposing the scope hands the questions back to Ana, who owns the oshi that
            // InsideAbility entered as the source.
            using (CardChoice.AskedOf(duel.Ben)) CardChoice.Confirm(null, "?");
            return CardChoice.Confirm(null, "?");
        });

        Assert.Equal(["Ben", "Ana"], answers.Descriptions.Select(description => description.Decider));
    }

    [Fact]
    public void A_question_says_where_its_cards_lie()
    {
        Deal(1);
        var hand = Ana.Holds(Duel.Member());
        Ana.Adds(Duel.Member());
        var second = Ana.Adds(Duel.Member("Host"));
        var tool = second.Attach(Duel.Support(SupportSubtype.Tool));

        Assert.Equal("hand", ChoiceMetadata.Capture([hand]).Origin);
        // Cards from different zones have no common origin, so the text is empty instead of naming
        // one of them.
        Assert.Equal("", ChoiceMetadata.Capture([hand, Deck[0]]).Origin);
        // Positions count from 1, and the host is the second member added to the back.
        Assert.Equal("Back 2", ChoiceMetadata.Capture([tool]).AttachmentOrigins[tool.InstanceId].Position);
        second.TopCard.FaceUp = false;
        Assert.Empty(ChoiceMetadata.Capture([tool]).AttachmentOrigins);
        using (ChoiceMetadata.Scope("deck", "hand"))
        {
            // The inner scope replaces the outer one as a whole: its origin is empty, neither the
            // outer "deck" nor the hand where the card lies. Disposing it brings "deck" back.
            using (ChoiceMetadata.RpsScope(new() { Round = 2 })) Assert.Equal(("", 2), (ChoiceMetadata.Capture([hand]).Origin, ChoiceMetadata.Capture().Rps!.Round));
            Assert.Equal("deck", ChoiceMetadata.Capture([hand]).Origin);
        }
        Assert.Null(ChoiceMetadata.Current);
    }

    /// <summary>
    /// Gives Ana cards that share the name "A", so tests tell them apart by reference or by index.
    /// </summary>
    void Deal(int count)
    {
        for (var i = 0; i < count; i++) Ana.Deck.Put(Ana.Owns(Duel.Member("A")));
    }

    /// <summary>
    /// Runs the question as part of an ability of Ana's oshi. The finally block restores the
    /// previous context even when the call throws, so that later questions are not taken for part
    /// of this ability.
    /// </summary>
    T InsideAbility<T>(Func<T> ask)
    {
        var previous = AbilityContext.Enter(Ana.Oshi, duel.State, "Test");
        try { return ask(); }
        finally { AbilityContext.Exit(previous); }
    }
}
