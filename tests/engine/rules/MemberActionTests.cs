/*
 * Checks the rules for moving members: entering the stage, blooming, collab and baton pass.
 * Actions are run through duel.Plays.TryExecute, whose result tells whether the move was legal,
 * and the board is then compared with that result. Where the board need not change, CanExecute,
 * BloomRules or BatonPassAction.ExtraCost is asked directly. Several tests undo part of a finished
 * move, so that a second refusal has a single possible reason.
 */
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Core.BloomLevel;
using static VeskaTcg.Engine.Core.CardColor;

namespace VeskaTcg.Tests.Engine.Rules;

public class MemberActionTests : EngineTest
{
    readonly Duel duel = new();

    /// <summary>
    /// Changes with the stage: after a bloom or a baton pass it gives the new state, so a test that
    /// needs the former center must keep it in a variable.
    /// </summary>
    VeskamemStack Center => duel.Ana.Stage.Center!;

    [Theory]
    [InlineData(Debut, 0, true)]
    [InlineData(Spot, 0, true)]
    [InlineData(First, 0, false)]
    [InlineData(Debut, 5, false)]   // the stage is full
    public void A_Debut_or_Spot_member_enters_a_stage_with_room(BloomLevel level, int others, bool enters)
    {
        for (var i = 0; i < others; i++) duel.Ana.Adds(Duel.Member());
        var card = duel.Ana.Holds(Duel.Member(level: level));

        Assert.Equal(enters, duel.Plays.TryExecute(duel.State, new PlayVeskamemAction { Actor = duel.Ana, Card = card }));
        // A newcomer goes to the end of Back. In the full-stage row a last member exists anyway,
        // so the placed-this-turn flag and the empty hand are what tell success from refusal.
        Assert.Equal(enters, duel.Ana.Stage.Back.LastOrDefault() is { PlacedOnStageThisTurn: true } && duel.Ana.Hand.Count == 0);
    }

    /// <summary>
    /// A bloom goes to the same level or one higher, but never to Debut and never from Spot. Name,
    /// damage and turn default to values that allow it, so a row that sets one of them tests that
    /// rule alone.
    /// </summary>
    [Theory]
    [InlineData(Debut, First, true)]
    [InlineData(First, First, true)]
    [InlineData(First, Second, true)]
    [InlineData(Second, Second, true)]
    [InlineData(Debut, Second, false)]
    [InlineData(Second, First, false)]
    [InlineData(Debut, Debut, false)]
    [InlineData(Spot, First, false)]
    [InlineData(Debut, First, false, "Other")]
    [InlineData(Debut, First, false, "Mia", 100)]   // she would be downed at once
    [InlineData(Debut, First, false, "Mia", 0, 1)]  // nobody blooms on the first turn
    public void A_member_blooms_with_the_next_card_of_her_name(BloomLevel from, BloomLevel to, bool blooms, string name = "Mia", int damage = 90, int turn = 3)
    {
        (Center.TopDefinition.BloomLevel, Center.DamageTaken, duel.State.TurnNumber) = (from, damage, turn);
        // The old card could bear 100 damage with its 200 HP. The refusal therefore has to come
        // from the HP of the new card, which survives 90 but not 100.
        Center.TopDefinition.Hp = 200;
        var card = duel.Ana.Holds(Duel.Member(name, level: to));
        var bloom = new BloomAction { Actor = duel.Ana, Target = Center, BloomCard = card };

        Assert.Equal(blooms, duel.Plays.TryExecute(duel.State, bloom));
        Assert.Equal(blooms, Center.TopCard == card);
        if (!blooms) return;
        // The card goes back to the hand so that the refusal comes from the once-a-turn rule and
        // not from a missing card.
        duel.Ana.Hand.PlaceOnTop(card);
        Assert.False(bloom.CanExecute(duel.State), "once a turn");
        Assert.True(BloomRules.CanBloomWith(duel.Ana, Center, Duel.Member(level: to), again: true), "an effect may bloom her again");
    }

    [Fact]
    public void A_close_match_lets_one_Debut_member_skip_a_level()
    {
        Center.TopDefinition.CardNumber = "qBP01-045";
        Center.TopDefinition.Name = "DOLu";
        Assert.True(BloomRules.CanBloomWith(duel.Ana, Center, Duel.Member("DOLu", level: Second), again: false));
        // Name, number and levels stay the same; three life cards for Ana are enough to end the
        // exception.
        for (var i = 0; i < 3; i++) duel.Ana.Life.Put(duel.Ana.Owns(Duel.Cheer(Red)));
        Assert.False(BloomRules.CanBloomWith(duel.Ana, Center, Duel.Member("DOLu", level: Second), again: false));
    }

    [Fact]
    public void A_standing_back_member_collabs_once_a_turn_and_turns_a_card_into_power()
    {
        var (first, second) = (duel.Ana.Adds(Duel.Member()), duel.Ana.Adds(Duel.Member()));
        var top = duel.Ana.Deck.Put(duel.Ana.Owns(Duel.Member()));
        // First stands nearer the front of Back but rests, so she is refused while second may go.
        first.Resting = true;

        Assert.False(duel.Plays.TryExecute(duel.State, new CollabAction { Actor = duel.Ana, Target = first }));
        Assert.True(duel.Plays.TryExecute(duel.State, new CollabAction { Actor = duel.Ana, Target = second }));

        Assert.Same(second, duel.Ana.Stage.Collab);
        Assert.Equal([top], duel.Ana.VeskaPower.Cards);
        (duel.Ana.Stage.Collab, first.Resting) = (null, false);
        // The collab position is empty and first stands again, so what still refuses her is the
        // collab already made this turn.
        Assert.False(new CollabAction { Actor = duel.Ana, Target = first }.CanExecute(duel.State));
    }

    /// <summary>
    /// The cost is one Red and one of any color. Order doesn't matter, but the count must match:
    /// two Blue lack the Red, one card is too few and three are too many.
    /// </summary>
    [Theory]
    [InlineData(new[] { Red, Blue }, true)]
    [InlineData(new[] { Blue, Red }, true)]
    [InlineData(new[] { Blue, Blue }, false)]
    [InlineData(new[] { Red }, false)]
    [InlineData(new[] { Red, Red, Red }, false)]
    public void A_baton_pass_costs_exactly_its_cheers(CardColor[] paid, bool passes)
    {
        var (old, next) = (Center, duel.Ana.Adds(Duel.Member()));
        // With another member behind next, the last assertion can tell that the old center goes to
        // the end of Back and doesn't just take the place of next.
        duel.Ana.Adds(Duel.Member());
        old.TopDefinition.BatonPassCost = [Red, Colorless];
        old.Cheers(paid);
        // A copy is needed, because the cheers leave Attached while the cost is paid.
        var pass = new BatonPassAction { Actor = duel.Ana, BackTarget = next, CheersToArchive = old.Attached.ToArray(), Registry = duel.Registry };

        Assert.Equal(passes, duel.Plays.TryExecute(duel.State, pass));

        Assert.Same(passes ? next : old, Center);
        Assert.Equal(passes ? paid.Length : 0, duel.Ana.Archive.Count);
        // Cheers paid as a cost reach the archive but don't count as archived from the stage.
        Assert.Equal(0, duel.Ana.CheersArchivedFromStageThisTurn);
        Assert.Equal(passes, duel.Ana.Stage.Back[^1] == old);
    }

    [Fact]
    public void A_baton_pass_takes_no_cheer_twice_and_none_of_another_member()
    {
        var next = duel.Ana.Adds(Duel.Member());
        Center.TopDefinition.BatonPassCost = [Red, Colorless];
        Center.Cheers(Red);
        next.Cheers(Red);
        // Only asks whether the pass is legal, so the same cheers can be offered again and again.
        bool Passes(params CardInstance[] cheers) =>
            new BatonPassAction { Actor = duel.Ana, BackTarget = next, CheersToArchive = cheers }.CanExecute(duel.State);

        Assert.False(Passes(Center.Attached[0], Center.Attached[0]));
        Assert.False(Passes(Center.Attached[0], next.Attached[0]));
        // One neutral symbol less leaves just the Red to pay, so a single Red cheer is now enough.
        Center.TopCard.Always("cost_reduction_neutral", 1);
        Assert.True(Passes(Center.Attached[0]));
    }

    [Fact]
    public void Effects_make_a_baton_pass_dearer_or_cheaper()
    {
        int Cost() => BatonPassAction.ExtraCost(Center, duel.State).Count;
        Center.TopDefinition.BatonPassCost = [Colorless];
        duel.Ben.Stage.Center!.TopDefinition.Name = "Nudrenka";
        // The fan hangs on the opponent's center and still makes Ana's pass dearer.
        duel.Ben.Stage.Center.Attach(Duel.Support(SupportSubtype.Fan, number: "qBP08-104"));
        Assert.Equal(2, Cost());
        (Center.BatonPassExtraColorlessUntilTurn, Center.BatonPassExtraColorlessCount) = (3, 2);
        // 2 + 2 = 4. The extra lasts until turn 3, which is the current one.
        Assert.Equal(4, Cost());
        duel.State.AddBatonPassReductionUntilEndOfTurn(Center, 3);
        // 4 - 3 = 1; the reduction is taken from the total, extras included.
        Assert.Equal(1, Cost());
        Center.BatonPassExtraColorlessCount = -5;
        // A negative extra lowers the cost: 2 - 5 - 3 = -6, which is held at 0.
        Assert.Equal(0, Cost());
    }
}
