/*
 * Plays single cards and oshi skills on a prepared board and compares the position afterwards with
 * the expected one. Board.With sets up one side and Against the other; cheers, archive and
 * attachments follow, and then one call such as Use, Perform, Play, Collab, Bloom or Suffer sets
 * the effect off. Limits are tested from both sides, with one case that just meets the condition
 * and one that just misses it. Several results are often compared as one tuple, so a failure shows
 * them together.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP08Tests : EngineTest
{
    [Fact]
    public void Elbrisca_stays_resting_until_she_is_wound_up()
    {
        var board = Board.With("qBP08-021", back: ["qBP08-022", "Ida"], oshi: "qBP08-002");
        foreach (var member in board.You.Stage.Back) member.Resting = true;
        board.Use("SPIN TO WIN!");

        // All lists the center first and then the back in order. The center was never put to rest,
        // the second member is woken and receives two cards, and Ida rests on with none.
        Assert.Equal([false, false, true], board.You.Stage.All().Select(member => member.Resting));
        Assert.Equal([0, 2, 0], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData("qBP08-055", 1, 1)]     // one red cheer does for both
    [InlineData("Ida", 1, 0)]
    public void A_red_cheer_counts_as_blue_on_a_hound(string holder, int returned, int sent)
    {
        var board = Board.With(holder, back: ["qBP08-055"], oshi: "qBP08-003").WithCheers(CardColor.Red).WithArchive("qBP08-056");
        // Kept in a variable so that this very card can be looked for later, apart from the red
        // cheer already on the stage.
        var cheer = board.You.Owns(Duel.Cheer(CardColor.Green));
        board.You.Archive.Put(cheer);
        board.Use("Dekkorin Will Protect Everyone's Smiles!");

        Assert.Equal((returned, sent), (board.You.Hand.Count, board.You.Stage.All().Sum(member => member.Attached.Count(card => card == cheer))));
    }

    [Theory]
    [InlineData(true, "qBP08-078")]
    [InlineData(false, "qBP08-077")]
    public void Tag_Out_is_offered_at_the_end_of_a_turn_in_which_she_sang(bool performed, string center)
    {
        var board = Board.With("qBP08-077", back: ["Ida", "qBP08-078"], oshi: "qBP08-007");
        // Set by hand in place of a real performance; the end phase event then finds it. A swap
        // costs one power, 5 to 4, and without a performance nothing is paid.
        board.Center.PerformedArtsThisTurn = performed;
        board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End });

        Assert.Equal(center, board.Center.TopDefinition.CardNumber);
        Assert.Equal(performed ? 4 : 5, board.You.VeskaPower.Count);
    }

    [Fact]
    public void Stay_a_Little_Longer_holds_the_opposing_center_through_their_turn()
    {
        var board = Board.With(oshi: "qBP08-004").Use("Stay a Little Longer");

        Assert.Equal((3, 6), (board.RivalCenter.BatonPassExtraColorlessCount, board.RivalCenter.BatonPassExtraColorlessUntilTurn));
    }

    [Theory]
    [InlineData(CardColor.Purple)]
    [InlineData(CardColor.White)]
    public void One_heart_beats_for_all_members(CardColor cheer)
    {
        var board = Board.With("qBP08-014", back: ["Ida"]).WithCheers(cheer).Perform("One Heart, Whole");
        // Counted on the board after the art, so that both expectations follow the cheers really
        // there. One purple cheer means 40 for the performer and 20 for the member in the back;
        // none means 0 for both.
        var purple = board.Center.Attached.Count(card => card.Definition.Color == CardColor.Purple);

        // The performer profits twice: from her art, and from what everybody gets.
        board.ShouldAddDamage(40 * purple);
        Assert.Equal(20 * purple, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Back[0]));
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(7, false)]
    public void A_promise_of_Myth_asks_for_eight_cards_and_happens_once_a_turn(int archived, bool returns)
    {
        var board = Board.With("qBP08-068", back: ["qBP08-068"]).WithArchive([.. Enumerable.Repeat("qBP08-041", archived)]);
        // Two blooms on two members could each trigger the effect. The hand must still hold only
        // one card, which shows the limit of once a turn.
        board.Bloom("qBP08-072").Bloom("qBP08-072", "qBP08-068");

        Assert.Equal(returns ? 1 : 0, board.You.Hand.Count);
    }

    [Theory]
    [InlineData("Ida", 0)]          // red, as her oshi is
    [InlineData("qBP08-021", 20)]   // green
    public void A_color_theory_hits_who_stands_out(string center, int damage)
    {
        var board = Board.With(back: ["qBP08-071"]).Against(center, oshi: "qBP08-005").Collab("qBP08-071");

        Assert.Equal(damage, board.RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(9, false)]
    public void A_light_burns_again_from_the_archive(int members, bool blooms)
    {
        // The blooming card is itself one of the members in the archive: nine Ash and this card
        // make ten, while eight and this card fall one short.
        var board = Board.With("qBP08-042").WithArchive([.. Enumerable.Repeat("Ash", members - 1), "qBP08-044"]);
        var error = Record.Exception(() => board.UseFromArchive("qBP08-044"));

        // A refusal must leave no trace: the stack stays at one card and the flag for the turn
        // stays unset.
        Assert.Equal((!blooms, blooms ? 2 : 1, blooms), (error is not null, board.Center.Cards.Count, board.You.BloomedFromArchiveThisTurn));
    }

    [Fact]
    public void A_phoenix_returns_to_the_hand_with_what_lay_under_her()
    {
        var board = Board.With("qBP08-041", back: ["Ida"]).Answering(true);
        // Goes in at the bottom, so two cards have to come back when she is downed and none may
        // stay in the archive.
        board.Center.Cards.Insert(0, board.You.Owns(Duel.Member()));
        board.Suffer(500);

        Assert.Equal((2, 0), (board.You.Hand.Count, board.You.Archive.Count));
    }

    [Theory]
    [InlineData(30, false, 20)]
    [InlineData(5, false, 0)]
    [InlineData(30, true, 30)]
    public void A_smile_takes_the_edge_off_arts_only(int damage, bool special, int taken)
    {
        // Arts damage is lowered by 10 and stops at zero: 30 becomes 20, and 5 becomes 0 rather
        // than a negative amount. Special damage of 30 goes through whole.
        var board = Board.With("qBP08-015").Suffer(damage, special: special);

        Assert.Equal(taken, board.Center.DamageTaken);
    }

    [Fact]
    public void A_roar_counts_the_lead_in_cheers()
    {
        var board = Board.With("qBP08-083").WithCheers(CardColor.Yellow, CardColor.Yellow).Against();
        board.RivalCenter.Cheers(CardColor.Red);
        board.Perform("Roar of the Honey Moon");

        // The opposing center holds one cheer, hence the minus one. A count of two against one
        // would add 20.
        board.ShouldAddDamage(20 * (board.Center.Attached.Count - 1));
    }

    [Fact]
    public void Jasmorel_costs_a_life_more()
    {
        var board = Board.With(back: ["Ida"]).WithAttached("qBP08-103", "Ida");
        // Pins her HP with the attachment first, so the 1050 damage that follows is just enough to
        // down her. Life then drops from 5 to 3, two for one member.
        Assert.Equal(1050, board.Hp("Ida"));
        board.Suffer(1050, "Ida");

        Assert.Equal(3, board.You.Life.Count);
    }

    [Theory]
    [InlineData("qBP08-109", CardColor.Red, 1)]
    [InlineData("qBP08-109", CardColor.White, 0)]
    [InlineData("qBP08-106", CardColor.White, 1)]
    public void A_loyal_fan_passes_a_cheer_on(string fan, CardColor cheer, int passed)
    {
        var board = Board.With("Mia", back: ["Ida"]).WithCheers(cheer).WithAttached(fan);
        // Taken before the damage, because a downed member no longer holds her cards. The cheer
        // was attached ahead of the fan and so sits at index 0.
        var first = board.Center.Attached[0];
        board.Suffer(1000);

        Assert.Equal(passed, board.You.Stage.Back[0].Attached.Count(card => card == first));
    }

    [Fact]
    public void Fireworks_indoors_cost_nobody_a_life()
    {
        var board = Board.With("qBP08-008", back: ["qBP08-009"]).Against("Eva", back: ["Ida"]).Weakened(40);
        // Life is brought down to 3 before the card is played, so a final 3 means that the downed
        // member cost nothing. Each side goes from two members to one.
        board.Center.DamageTaken = 50;
        while (board.You.Life.Count > 3) board.You.Life.TakeFromTop();
        board.Play("qBP08-095");

        Assert.Equal((3, 5), (board.You.Life.Count, board.Rival.Life.Count));
        Assert.Equal((1, 1), (board.You.Stage.Count, board.Rival.Stage.Count));
    }

    [Theory]
    [InlineData(7, true)]       // this card and six others
    [InlineData(8, false)]
    public void A_full_hand_leaves_no_room_for_legends(int cards, bool playable)
    {
        // The hand is filled with one card fewer than the case says, because the card being played
        // makes up the rest.
        var board = Board.With("qBP08-068", hand: [.. Enumerable.Repeat("Ida", cards - 1)]);

        Assert.Equal(playable, Record.Exception(() => board.Play("qBP08-100")) is null);
    }

    [Fact]
    public void Birds_without_a_cheer_are_sent_one()
    {
        // The only cheer waits in the archive. It must end up on the center, and the empty hand
        // shows that the card gave nothing else.
        var board = Board.With("qBP01-057").WithArchivedCheers(CardColor.Blue).Play("qBP08-099");

        Assert.Equal((1, 0), (board.Center.Attached.Count, board.You.Hand.Count));
    }
}
