/*
 * Checks single cards by playing them out on a small game position. A test lays out both sides
 * with Board, triggers one ability, art or event, and then compares hand, deck, archive, damage or
 * bonuses with what the card should leave behind. Choices and die rolls are queued with Answering
 * and Rolling ahead of the action, because the effect consumes them while it runs. Where a move
 * may be refused, Record.Exception turns the refusal into a value that can be compared. The tests
 * hold no fields, so a board lives for one case only.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP07Tests : EngineTest
{
    [Fact]
    public void Mama_for_Everyone_takes_three_of_six_cards_and_heals()
    {
        // The cast hands the array over as one answer, a pick of three cards. Without it the
        // string array would be spread into three separate answers.
        var board = Board.With(oshi: "qBP07-003").WithDeck("1", "2", "3", "4", "5", "6").Answering((object)new[] { "6", "2", "4" });
        board.Center.DamageTaken = 70;
        board.Use("みんなのママ");

        Assert.Equal(["6", "2", "4"], board.You.Hand.Cards.Select(card => card.Definition.Name));
        // The cards not picked (1, 3 and 5) must lie at the very end of the deck in exactly this
        // order. Damage falls from 70 to 20, so 50 is healed.
        Assert.Equal(["5", "3", "1"], board.You.Deck.Cards.TakeLast(3).Select(card => card.Definition.Name));
        Assert.Equal(20, board.Center.DamageTaken);
    }

    [Theory]
    [InlineData(true)]      // by the oshi
    [InlineData(false)]     // by a member
    public void A_double_that_goes_home_leaves_her_cheers_and_brings_cards(bool byOshi)
    {
        var board = Board.With("qBP07-037", back: ["qBP07-036", "qBP07-040"], oshi: "qBP07-004");
        // Held before the action, since index 0 means another member, or none, once she has left
        // the stage.
        var leaving = board.You.Stage.Back[0];
        leaving.Cheers(CardColor.Red);
        if (byOshi) board.Use("Strongest Idol Worldwide!");
        else board.Answering("qBP07-036").Collab("qBP07-040");

        Assert.DoesNotContain(leaving, board.You.Stage.All());
        // Cards are drawn as well, so her own card may end up in the hand instead of the deck.
        // Both places count as having gone home.
        Assert.Contains(leaving.TopCard, board.You.Deck.Cards.Concat(board.You.Hand.Cards));
        Assert.Contains(board.You.Archive.Cards, Effects.IsCheer);
        Assert.Equal((2, 1), (board.You.Hand.Count, board.You.MemberReturnedToDeckThisTurn));
    }

    [Theory]
    [InlineData("qBP07-056", 0)]
    [InlineData("qBP07-055", null)]
    public void Only_a_second_Nurdessa_opens_the_time_prison(string center, int? next)
    {
        var board = Board.With(center, oshi: "qBP07-005");
        var error = Record.Exception(() => board.Use("時間の典獄"));

        // A null next stands for a refused skill: an exception is expected and no extra turn is
        // recorded. With 0 the skill must succeed and name player 0.
        Assert.Equal((next is null, next), (error is not null, board.State.ExtraTurnPlayerIndex));
    }

    [Fact]
    public void What_lasts_through_the_opponents_next_turn_outlasts_the_time_prison()
    {
        var board = Board.With("qBP07-056", collab: "Ida", oshi: "qBP07-005").Play("qBP08-094").Use("時間の典獄");
        // The last turn of the bonus is worked out from the turn number before the extra turn is
        // taken, and it must still read 40 two advances later, when player 1 is finally on turn.
        board.State.AddArtsBonusUntilEndOfTurn(board.RivalCenter, 40, board.State.TurnNumber + 1);
        TurnEngine.AdvanceTurn(board.State);
        TurnEngine.AdvanceTurn(board.State);

        Assert.Equal((1, 40), (board.State.TurnPlayerIndex, board.State.GetArtsBonusUntilEndOfTurn(board.RivalCenter)));
        Assert.Equal(0, board.Suffer(150).Center.DamageTaken);
    }

    [Fact]
    public void Family_is_welcome_however_she_comes()
    {
        var board = Board.With("qBP07-024", back: ["qBP01-011"]).WithDeck("qBP07-106").Rolling(1).Bloom("qBP01-012", "qBP01-011");

        // Single throws unless exactly one card is attached, so a missing or doubled attachment
        // fails here too.
        Assert.Equal(("Lusvenna", 1), (board.Center.Attached.Single().Definition.Name, board.You.Hand.Count));
    }

    [Theory]
    [InlineData("qBP07-024", "Shrine Bell", "qBP07-092", 30)]
    [InlineData("qBP07-024", "Shrine Bell", "Mia", 0)]
    [InlineData("qBP07-028", "Great Blessing", "qBP07-092", 50)]
    public void Shrine_arts_look_at_the_top_card_and_archive_it(string center, string art, string top, int bonus)
    {
        // The planted top card decides the bonus. Mia earns 0 but must still be archived, which
        // the last archive entry shows.
        var board = Board.With(center).WithDeck(top).Perform(art);

        board.ShouldAddDamage(bonus);
        Assert.True(Board.Is(board.You.Archive.Cards[^1], top));
    }

    [Theory]
    [InlineData(1, 900, 100)]
    [InlineData(2, 900, 900)]
    [InlineData(1, 90, 90)]
    public void A_Little_Push_leaves_a_second_member_100_HP(int die, int before, int after)
    {
        var board = Board.With(back: ["qBP07-020"]).Against("qBP07-020").Rolling(die);
        // Damage is set backwards from her effective HP, so that she has exactly the wanted HP
        // left whatever her card prints.
        board.RivalCenter.DamageTaken = board.RivalCenter.EffectiveHp - before;
        board.Collab("qBP07-020");

        // Both sides are capped at 190. Results of 100 and 90 are compared exactly, while an
        // expected 900 only asks that 190 or more remain.
        Assert.Equal(Math.Min(after, 190), Math.Min(board.RivalCenter.RemainingHp, 190));
    }

    [Theory]
    [InlineData("Hurt", true)]
    [InlineData("Ida", false)]
    public void A_wrong_way_driver_sends_her_friend_after_damaged_back_members(string target, bool allowed)
    {
        var board = Board.With("qBP08-089", back: ["qBP07-086"]).Against(back: ["Ida", "Hurt"]).Weakened(990, "Hurt").Answering("qBP08-089").Collab("qBP07-086");

        Assert.Equal(allowed, Record.Exception(() => board.Perform("Neon Skid", target)) is null);
    }

    [Fact]
    public void Muscle_does_not_betray_a_fallen_center()
    {
        var board = Board.With("qBP09-026", collab: "qBP07-022");
        // Index 0 is the bottom of the stack, so this card lies under the center and the top card
        // stays the same. Both must reach the hand, bottom card first.
        board.Center.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP09-025")));
        board.Suffer(500);

        Assert.Equal(["qBP09-025", "qBP09-026"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
        Assert.DoesNotContain(board.You.Archive.Cards, Effects.IsMember);
    }

    [Fact]
    public void The_ruler_of_time_blooms_another_with_her_own_past()
    {
        // The answers are used in order: yes to the effect, the card to bloom with, then the
        // member who receives it.
        var board = Board.With("qBP07-056", back: ["qBP07-050"]).Answering(true, "qBP07-053", "qBP07-050");
        board.Center.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP07-053")));
        // The event is raised directly, which starts the effect without walking through the
        // earlier phases.
        board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.Performance });

        Assert.Equal(["qBP07-050", "qBP07-053"], board.You.Stage.Back[0].Cards.Select(card => card.Definition.CardNumber));
        Assert.Single(board.Center.Cards);
    }

    [Theory]
    [InlineData("qBP07-088", 0)]
    [InlineData("Ida", 50)]
    public void A_tiger_keeps_special_damage_from_her_friends_in_the_back(string hit, int damage)
    {
        var board = Board.With("qBP07-088", back: ["qBP07-088", "Ida"]);
        // Only the back is searched, because the center is the same card as the first target and
        // must not be picked by mistake.
        var member = board.You.Stage.Back.Find(member => Board.Is(member.TopCard, hit))!;
        // The damage has to come from the opponent in their own turn, so the turn is handed to
        // player 1 first.
        board.State.TurnPlayerIndex = 1;
        SpecialDamage.Deal(board.State, member, 50, board.RivalCenter.TopCard);

        Assert.Equal(damage, member.DamageTaken);
    }

    [Theory]
    [InlineData(6, 1, 10)]
    [InlineData(5, 0, 11)]
    public void A_doll_theater_goes_on_tour_unless_it_rolls_a_six(int die, int archived, int deck)
    {
        var board = Board.With(collab: "qBP07-015").Rolling(die).Play("qBP07-093");

        // A six leaves the played card in the archive and the deck at 10. With a five the archive
        // stays empty and the deck holds 11, the card having gone there. The bonus of 40 is due
        // either way.
        Assert.Equal((archived, deck), (board.You.Archive.Count, board.You.Deck.Count));
        Assert.Equal(40, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Collab!));
    }

    [Theory]
    [InlineData(30, 0)]
    [InlineData(500, 0)]       // she takes it along, once
    public void A_doll_that_her_owner_hurts_herself_with_lies_in_the_archive_once(int damage, int attached)
    {
        var board = Board.With("qBP07-015", back: ["Ida"], oshi: "qBP07-002").WithAttached("qBP07-108").Suffer(damage);

        // Fails on no copy as well as on two, so it catches a card that got lost and one that was
        // archived twice.
        Assert.Single(board.You.Archive.Cards, card => card.Definition.CardNumber == "qBP07-108");
        Assert.Equal(attached, board.You.Stage.All().Sum(member => member.Attached.Count(Effects.IsFan)));
    }

    [Theory]
    [InlineData("qBP07-013", true, 50)]
    [InlineData("qBP07-013", false, 20)]
    [InlineData("qBP07-010", true, 20)]
    [InlineData("Mia", true, 0)]
    public void A_thundercloud_hammer_is_made_for_a_second_Kelquara_in_the_center(string member, bool center, int bonus)
    {
        // Without the center flag the member moves to the back and Ida fills the center. The same
        // card then drops from 50 to 20, so 30 depends on the position.
        var board = Board.With(center ? member : "Ida", back: center ? null : [member]).WithAttached("qBP07-102", member);

        Assert.Equal(bonus, board.ArtsBonus(member));
    }

    [Theory]
    [InlineData("qBP05-001", "qBP05-008")]
    [InlineData("qBP01-006", "qBP01-065")]
    public void Tension_rises_once_with_a_skill_that_saves_a_life(string oshi, string downed)
    {
        var board = Board.With(downed, collab: "qBP07-045", oshi: oshi).Suffer(1000);

        // Life stays at the full 5. Power starts at 5, pays 2 for the skill and gains 1 back,
        // which leaves 4; a second gain would show as 5.
        Assert.Equal((5, 5 - 2 + 1), (board.You.Life.Count, board.You.VeskaPower.Count));
    }

    [Theory]
    [InlineData(4, 4)]
    [InlineData(3, 5)]
    public void Where_the_map_ends_a_life_ends(int spirits, int lives)
    {
        var board = Board.With("qBP07-069", oshi: "qBP07-006").WithArchive([.. Enumerable.Repeat("qBP07-100", spirits)]).Perform("Where the Map Ends");

        // Four spirits take a life, 5 to 4, and three take none. Power ends at 1 in both cases, so
        // only the life depends on the count.
        Assert.Equal((lives, 1), (board.Rival.Life.Count, board.You.VeskaPower.Count));
    }
}
