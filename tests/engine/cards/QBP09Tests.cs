using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP09Tests : EngineTest
{
    [Theory]
    [InlineData("qBP09-012", 2)]     // a 1st calls a 1st
    [InlineData("Ida", 1)]           // a Debut finds none
    public void Backup_comes_on_the_level_of_the_suspect(string suspect, int members)
    {
        var board = Board.With(oshi: "qBP09-001").Against(suspect).WithDeck("qBP09-011").Use("Call for Backup");

        Assert.Equal(members, board.You.Stage.Count);
    }

    [Fact]
    public void A_driver_and_a_helmet_take_off_the_baton_pass_only_what_they_print()
    {
        var board = Board.With("qBP08-053", back: ["qBP09-015"]);
        Effects.HoldCenter(board.State, board.You, 3);
        board.Answering("qBP08-053", "qBP08-053").Bloom("qBP09-019", "qBP09-015").Play("qBP09-096");

        Assert.Equal(board.Center.TopDefinition.BatonPassCost.Count, BatonPassAction.ExtraCost(board.Center, board.State).Count);
    }

    [Theory]
    [InlineData(5, 50)]
    [InlineData(7, 170)]
    public void Thunder_grows_with_the_power_paid(int paid, int bonus)
    {
        var board = Board.With("qBP09-015", oshi: "qBP09-002").Answering(paid);
        while (board.You.VeskaPower.Count < 7) board.You.VeskaPower.Put(board.You.Owns(Duel.Member()));
        board.Use("Full Charge Thunder");

        Assert.Equal(bonus, board.State.GetArtsBonusUntilEndOfTurn(board.Center));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    public void Yambrosa_eats_more_with_three_bowls(int bowls, int cheers)
    {
        var board = Board.With("qBP09-025", oshi: "qBP09-003").WithArchive([.. Enumerable.Repeat("qBP05-075", bowls)]);
        for (var i = 0; i < 3; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.White)));
        board.Use("Eat, Train, Repeat");

        Assert.Equal(cheers, board.Center.Attached.Count);
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(3, 100, 1)]
    public void Two_arms_break_the_mold(int arms, int damage, int left)
    {
        var board = Board.With("qBP09-038", back: ["Ida", "Uma"], oshi: "qBP09-004").Against("qBP09-014");
        string[] holders = ["qBP09-038", "Ida", "Uma"];
        for (var i = 0; i < arms; i++) board.WithAttached("qBP09-106", holders[i]);
        Assert.Equal(arms > 1, board.CanUse("Break the Mold"));
        if (arms > 1) board.Use("Break the Mold");

        Assert.Equal((damage, left), (board.RivalCenter.DamageTaken, board.You.Stage.All().Sum(member => member.Attached.Count)));
    }

    [Theory]
    [InlineData(2, 2, 4)]
    [InlineData(0, 0, 5)]
    public void After_the_show_she_draws_for_every_art(int arts, int drawn, int power)
    {
        var board = Board.With("qBP09-051", oshi: "qBP09-005");
        board.You.ArtsUsedThisTurn = arts;
        board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End });

        Assert.Equal((drawn, power), (board.You.Hand.Count, board.You.VeskaPower.Count));
    }

    [Fact]
    public void Reset_Hands_leaves_only_cheers_in_the_archives()
    {
        var board = Board.With("qBP09-070", oshi: "qBP09-006", hand: ["1", "2"]).WithArchive("3", "qBP09-090");
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));
        board.Use("Reset Hands");

        Assert.Equal((7, 1, 7), (board.You.Hand.Count, board.You.Archive.Count, board.Rival.Hand.Count));
        Assert.ThrowsAny<Exception>(() => board.Use("Reset Hands"));
    }

    [Theory]
    [InlineData(40, 30)]
    [InlineData(39, 0)]
    public void An_officer_off_duty_strikes_back_once_a_turn(int damage, int answer)
    {
        var board = Board.With("qBP09-008", back: ["Ida"]).Suffer(damage);
        Assert.Equal(answer, board.RivalCenter.DamageTaken);
        board.Center.DamageTaken = 0;

        Assert.Equal(answer, board.Suffer(damage).RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData(5, 4, 3)]     // the nine lives that are left when the downed member has cost one
    [InlineData(5, 5, 4)]
    public void Two_dice_may_cost_a_life(int first, int second, int lives)
    {
        var board = Board.With("qBP09-023", oshi: "qBP07-002").Against(back: ["Ida", "Uma"]).Weakened(10).Rolling(first, second);
        board.Perform("Midnight Tea, Two Cups");

        Assert.Equal(lives, board.Rival.Life.Count);
    }

    [Fact]
    public void A_fantastic_driver_brings_a_friend_home_and_her_cheers_too()
    {
        var board = Board.With("qBP09-037", back: ["qBP09-065"]).Against(back: ["Ida"]).Weakened(10).Answering(true);
        board.You.Stage.Back[0].Cheers(CardColor.Purple);
        board.Perform("Every Gear at Once");

        Assert.Equal((1, 1, 6), (board.You.Stage.Count, board.You.Hand.Count, board.You.CheerDeck.Count));
    }

    [Theory]
    [InlineData(6, 100)]
    [InlineData(1, -100)]
    [InlineData(3, 0)]
    public void An_avalanche_of_champagne_is_a_matter_of_luck(int die, int bonus) =>
        Board.With("qBP09-083").WithCheers(CardColor.Blue, CardColor.Blue).Rolling(die).Perform("Avalanche of Champagne").ShouldAddDamage(bonus);

    [Theory]
    [InlineData(199, 0)]
    [InlineData(200, 200)]
    public void A_bowl_of_the_champion_asks_for_a_full_stomach(int hp, int bonus)
    {
        var board = Board.With("qBP09-031", oshi: "qBP09-003");
        board.Center.DamageTaken = board.Center.EffectiveHp - hp;

        board.Perform("Bowl of the Champion").ShouldAddDamage(bonus);
    }

    [Fact]
    public void An_inspired_center_performs_each_of_her_arts_once_until_the_turn_ends()
    {
        var inspired = 0;
        AbilityContext.Opened += (source, _) => inspired += source?.Definition.CardNumber == "qBP09-005" ? 1 : 0;
        var board = Board.With("qBP09-057", collab: "qBP09-054", oshi: "qBP09-005").Perform("Your Pick").Perform("Top Student").Perform("Encore for the Damned");
        Assert.Equal((3, 1), (board.You.ArtsUsedThisTurn, inspired));
        Assert.ThrowsAny<Exception>(() => board.Perform("Top Student"));
        Assert.ThrowsAny<Exception>(() => board.Perform("Your Pick"));

        TurnEngine.AdvanceTurn(board.State);
        (board.State.TurnPlayerIndex, board.You.Oshi) = (0, board.You.Owns(Catalogue.Card("qBP03-005")));
        board.You.ResetPerformancePhaseFlags();
        board.Perform("Top Student");
        Assert.ThrowsAny<Exception>(() => board.Perform("Encore for the Damned"));
    }

    [Fact]
    public void An_art_that_was_performed_is_also_known_without_its_damage()
    {
        var member = Board.With("qSD01-011").Perform("Destiny Song　100+").Center;
        member.AllowedExtraArtsDifferentlyNamed = true;

        Assert.Equal((false, true), (member.MayPerform("Destiny Song"), member.MayPerform("Second Verse")));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 50)]
    public void The_third_art_of_a_turn_is_an_encore_for_the_damned(int before, int damage)
    {
        var board = Board.With("qBP09-057").Against(back: ["Ida"]).Answering("Ida");
        board.You.ArtsUsedThisTurn = before;
        board.Perform("Encore for the Damned");

        Assert.Equal(damage, board.Rival.Stage.Back[0].DamageTaken);
    }

    [Fact]
    public void A_twin_finds_no_place_on_a_full_stage()
    {
        var board = Board.With("qBP09-045", back: ["1", "2", "3", "4", "5"]).WithArchive("qBP07-036").Perform("Two-Faced Finale");

        Assert.Equal((6, 1), (board.You.Stage.Count, board.You.Archive.Count));
    }

    [Theory]
    [InlineData(1, 10)]
    [InlineData(2, 40)]
    public void A_spritz_is_stronger_after_two_others(int others, int damage)
    {
        var board = Board.With(oshi: "qBP09-007").WithArchive([.. Enumerable.Repeat("qBP09-095", others)]).Play("qBP09-095");

        Assert.Equal(damage, board.RivalCenter.DamageTaken);
        Assert.ThrowsAny<Exception>(() => board.Play("qBP09-095"));
    }

    [Fact]
    public void Danse_Macabre_draws_when_her_oshi_blooms_her_from_the_archive()
    {
        var board = Board.With("qBP02-051", oshi: "qBP02-006").WithArchive("qBP09-072").Use("Zombie Tactics");

        Assert.Equal(("qBP09-072", 2), (board.Center.TopDefinition.CardNumber, board.You.Hand.Count));
    }

    [Fact]
    public void The_twin_comes_from_the_archive_face_up()
    {
        var twin = Catalogue.Cards.Values.First(card => card is { Name: "Maldorin Olbrisca", BloomLevel: BloomLevel.Debut });
        var board = Board.With("qBP09-045").WithArchive(twin.CardNumber!);
        board.You.Archive.Cards[0].FaceUp = false;

        Assert.True(board.Perform("Two-Faced Finale").You.Stage.Back.Single().TopCard.FaceUp);
    }
}
