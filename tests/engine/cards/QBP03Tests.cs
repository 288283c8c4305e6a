using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP03Tests : EngineTest
{
    [Theory]
    [InlineData(6, 4)]
    [InlineData(2, 2)]
    [InlineData(0, 0)]
    public void Up_to_four_Pel_varns_assemble(int inDeck, int attached)
    {
        var board = Board.With(center: "qBP03-009", oshi: "qBP03-001").WithDeck([.. Enumerable.Repeat("qBP03-105", inDeck)]).Use("Pel-varns, Assemble");

        Assert.Equal(attached, board.Center.Attached.Count);
    }

    [Theory]
    [InlineData("qBP03-011", 0)]
    [InlineData("qBP03-015", 100)]
    public void Nobody_snipes_a_Debut(string target, int damage)
    {
        var board = Board.With(center: "qBP03-016", oshi: "qBP03-002").Against(target, back: ["Ida"]).Use("Sniping");

        Assert.Equal(damage, board.RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    [InlineData(6, 1)]
    public void Two_62J_come_back_for_a_3_or_5(int die, int returned)
    {
        var board = Board.With(oshi: "qBP03-003").WithArchive("qBP03-107", "qBP03-107").Rolling(die).Use("Are 62J Making a Comeback?!");

        Assert.Equal(returned, board.You.Hand.Count);
    }

    [Fact]
    public void Strength_not_to_give_up_changes_the_hand()
    {
        var board = Board.With(center: "qBP03-025", oshi: "qBP03-003", hand: ["1", "2", "3"])
            .Answering(new[] { "3", "1" }, new[] { "1", "3" }).Use("The Strength to not Give Up");

        // The first card of the player's own order lies lowest.
        Assert.Equal(["1", "3"], board.You.Deck.Cards.Take(2).Select(card => card.Definition.Name));
        Assert.Equal(5, board.You.Hand.Count);
    }

    [Fact]
    public void Diabolical_Deeds_avenge_Julquinel_in_the_opponents_turn()
    {
        var board = Board.With(center: "qBP03-051", back: ["Ida"], oshi: "qBP03-005").Against("Eva", collab: "Ina");
        board.RivalCenter.Cheers(CardColor.Red, CardColor.Red, CardColor.Red);
        board.Rival.Stage.Collab!.Cheers(CardColor.Red);
        board.Suffer(100);

        Assert.Equal([1, 0], board.Rival.Stage.All().Select(member => member.Attached.Count));
        Assert.Equal((8, 3, true), (board.Rival.CheerDeck.Count, board.You.VeskaPower.Count, board.You.SpOshiSkillUsedThisGame));
    }

    [Fact]
    public void Deeds_that_were_declined_cost_nothing_and_can_follow_later()
    {
        var board = Board.With(center: "qBP03-051", back: ["qBP03-052", "Ida"], oshi: "qBP03-005").Answering("Ida", false);
        board.RivalCenter.Cheers(CardColor.Red);
        board.Suffer(100);

        Assert.Equal((5, false, 1), (board.You.VeskaPower.Count, board.You.SpOshiSkillUsedThisGame, board.RivalCenter.Attached.Count));

        board.Suffer(100, "qBP03-052");
        Assert.Empty(board.RivalCenter.Attached);
    }

    [Fact]
    public void Wow_saves_a_cheer_and_the_lowest_card_of_a_downed_yellow_member()
    {
        var board = Board.With(center: "qBP03-066", back: ["Ida"], oshi: "qBP03-006").WithCheers(CardColor.Yellow, CardColor.Green);
        board.Center.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP03-061")));
        board.Suffer(200);
        board.State.TurnPlayerIndex = 0;
        board.Use("Wow Wow Wow Wow");

        Assert.Contains(board.You.Stage.Back[0].Attached, cheer => cheer.Definition.Color == CardColor.Yellow);
        Assert.Equal("qBP03-061", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
    }

    [Theory]
    [InlineData("qBP03-073", true)]
    [InlineData("qBP03-064", false)]      // not of ID Gen 1
    public void The_ID_family_draws_once_one_of_them_was_downed(string downed, bool usable)
    {
        var board = Board.With(center: downed, back: ["Ida"], oshi: "qBP03-008").Suffer(200);
        board.State.TurnPlayerIndex = 0;

        Assert.Equal(usable, board.CanUse("marvu ID Family"));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]      // one is there already
    public void The_first_Pel_varns_is_called_and_no_second(bool present, int called)
    {
        var board = Board.With(center: "qBP03-009", back: ["qBP03-011"]).WithDeck("qBP03-105");
        if (present) board.WithAttached("qBP03-105", "qBP03-011");

        Assert.Equal(called, board.Perform("Are you there, Everyone?").Center.Attached.Count(Effects.IsFan));
    }

    [Theory]
    [InlineData("qBP03-009", "qBP03-013", 20)]
    [InlineData("qBP03-016", "qBP03-013", 0)]      // another name
    [InlineData("qBP03-013", null, 0)]             // no collab herself
    public void Space_Adventuwe_reaches_a_center_with_a_fan(string center, string? collab, int bonus) =>
        Assert.Equal(bonus, Board.With(center, collab).WithAttached("qBP03-105").ArtsBonus());

    [Theory]
    [InlineData("qBP03-014", "Good Work Today", "qBP03-105", 50)]
    [InlineData("qBP03-029", "Commemorative Photo with 62J", "qBP03-107", 30)]
    [InlineData("qBP03-030", "Elite Shrine Maiden", "qBP03-107", 20)]
    public void A_fan_adds_to_her_own_art_once(string center, string art, string fan, int bonus)
    {
        var board = Board.With(center).WithAttached(fan);

        Assert.Equal(bonus, board.ArtsBonus());
        board.Perform(art).ShouldAddDamage(bonus);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 40)]
    public void A_badass_needs_four_of_DuVARSK_behind_her(int behind, int bonus)
    {
        var board = Board.With(center: "qBP03-015", collab: "qBP03-046", back: [.. Enumerable.Repeat("qBP03-080", behind)]);

        Assert.Equal(bonus, board.ArtsBonus(art: "This is the Power of this Badass"));
        Assert.Equal(30, board.Suffer(50, "qBP03-046").You.Stage.Collab!.DamageTaken);
    }

    [Theory]
    [InlineData(20, 5, 10, 4)]
    [InlineData(20, 0, 10, 0)]
    [InlineData(0, 5, 0, 5)]
    public void Prepare_heals_for_a_cheer_of_the_cheer_deck_while_there_is_one(int damage, int cheers, int damageLeft, int cheersLeft)
    {
        var board = Board.With("Mia", back: ["qBP03-017"], oshi: "qBP03-002");
        board.Center.DamageTaken = damage;
        board.You.CheerDeck.Cards.RemoveRange(cheers, 5 - cheers);
        board.Collab("qBP03-017");

        Assert.Equal((damageLeft, cheersLeft), (board.Center.DamageTaken, board.You.CheerDeck.Count));
    }

    [Fact]
    public void Singing_is_fun_for_a_cheer_of_the_back()
    {
        var board = Board.With(center: "qBP03-016", back: ["Ida"]);
        board.You.Stage.Back[0].Cheers(CardColor.Red);
        board.Bloom("qBP03-019");

        Assert.Equal((30, 1), (board.RivalCenter.DamageTaken, board.You.Archive.Count));
    }

    [Fact]
    public void Two_shooters_in_the_back_are_supplied()
    {
        var board = Board.With(center: "qBP03-018", back: ["qBP03-016", "Ida", "qBP03-016", "qBP03-016"]);
        for (var i = 0; i < 3; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Green)));
        board.Bloom("qBP03-021");

        Assert.Equal([1, 0, 1, 0], board.You.Stage.Back.Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData("qBP03-106", 40, 1, 0)]      // Vusk goes to the archive instead
    [InlineData("qBP03-096", 50, 0, 1)]      // a rifle does not
    public void A_Vusk_leaves_in_place_of_a_cheer(string support, int special, int cheersLeft, int cheersArchived)
    {
        var board = Board.With(center: "qBP03-021", back: ["Ida"], oshi: "qBP03-002").WithAttached(support);
        board.You.Stage.Back[0].Cheers(CardColor.Red);
        board.Perform("God-Tier Aim");

        Assert.Equal(90 + special + (support == "qBP03-096" ? 10 : 0), board.RivalCenter.DamageTaken);
        Assert.Equal((cheersLeft, cheersArchived), (board.You.Stage.Back[0].Attached.Count, board.You.CheersArchivedFromStageThisTurn));
    }

    [Theory]
    [InlineData(new[] { CardColor.Red, CardColor.Green }, 0)]
    [InlineData(new[] { CardColor.Red, CardColor.Red }, 50)]
    public void Zervolde_likes_foreign_cheers(CardColor[] cheers, int bonus) =>
        Assert.Equal(bonus, Board.With(center: "qBP03-024").WithCheers(cheers).ArtsBonus());

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(3, 1, 10)]
    [InlineData(4, 0, 10)]
    public void Our_Rendezvous_pays_by_the_die(int die, int drawn, int damage)
    {
        var board = Board.With(back: ["qBP03-026"]).Rolling(die).Collab("qBP03-026");

        Assert.Equal((drawn, damage), (board.You.Hand.Count, board.RivalCenter.DamageTaken));
    }

    [Theory]
    [InlineData("qBP03-028", "Wastrova! (｀・ω・´)🌸", 1, 0, 0)]
    [InlineData("qBP03-028", "Wastrova! (｀・ω・´)🌸", 2, 20, 0)]
    [InlineData("qBP03-028", "Wastrova! (｀・ω・´)🌸", 5, 20, 20)]
    [InlineData("qBP03-034", "Red or Rouge", 2, 40, 0)]
    [InlineData("qBP03-034", "Red or Rouge", 5, 20, 20)]
    public void Dice_decide_whom_an_art_hits(string center, string art, int die, int more, int collab)
    {
        var board = Board.With(center).Against("Eva", collab: "Ina").Rolling(die).Perform(art);

        board.ShouldAddDamage(more);
        Assert.Equal(collab, board.Rival.Stage.Collab!.DamageTaken);
    }

    [Fact]
    public void A_Kelvanto_has_a_bad_die_rolled_again()
    {
        var board = Board.With(center: "qBP03-034").WithAttached("qBP03-108").Rolling(5, 2).Perform("Red or Rouge");

        board.ShouldAddDamage(40);
        Assert.DoesNotContain(board.Center.Attached, Effects.IsFan);
    }

    [Theory]
    [InlineData(3, 50)]
    [InlineData(4, 0)]
    public void An_Elite_Gamble_runs_once_a_turn(int die, int won)
    {
        var board = Board.With(center: "qBP03-030").WithAttached("qBP03-107").Rolling(die, 3);
        board.Happens(TurnEngine.PhaseStartedEvent(Phase.Main, board.You)).Happens(TurnEngine.PhaseStartedEvent(Phase.Main, board.You));

        board.Perform("Elite Shrine Maiden").ShouldAddDamage(20 + won);
    }

    [Theory]
    [InlineData(true, 30)]
    [InlineData(false, 10)]
    public void All_is_given_against_a_tool(bool armed, int damage)
    {
        var board = Board.With(center: "qBP03-031");
        if (armed) board.RivalCenter.Attach(Catalogue.Card("qBP03-096"));

        Assert.Equal(damage, board.Bloom("qBP03-033").RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData(3, 4)]
    [InlineData(1, 1)]       // one card alone is not taken
    public void A_challenger_trades_two_cards_for_three(int before, int after)
    {
        var board = Board.With(center: "qBP03-035", oshi: "plain", hand: [.. Enumerable.Range(1, before).Select(i => $"{i}")]);
        board.You.Oshi = board.You.Owns(new() { CardNumber = "her oshi", Name = "Purdessa Ulgravis" });

        Assert.Equal(after, board.Perform("challenger").You.Hand.Count);
    }

    [Fact]
    public void The_sisters_help_each_other()
    {
        Assert.Equal([CardColor.Red], Board.With(center: "qBP03-037").CostOf("I'm not Relquara, I'm Dekkorin").Take(1));
        Assert.Equal(30, Board.With(center: "qBP03-040", collab: "qBP03-039").ArtsBonus("qBP03-039"));
        Assert.Equal(0, Board.With(center: "qBP03-039", back: ["qBP03-040"]).ArtsBonus("qBP03-039"));
    }

    [Fact]
    public void A_shared_meal_costs_a_cheer_and_hurts_the_center()
    {
        var board = Board.With(center: "qBP03-043", back: ["qBP03-037"], oshi: "qBP03-004").Perform("Wanna eat together?");

        board.ShouldAddDamage(50);
        Assert.Single(board.You.Stage.Back[0].Attached);
    }

    [Fact]
    public void Planet_Stage_puts_the_others_under_the_deck_as_they_lay()
    {
        var board = Board.With(center: "qBP03-044").WithDeck("qBP03-044", "A", "B", "C").Bloom("qBP03-044");

        Assert.Equal("qBP03-044", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
        Assert.Equal(["A", "B", "C"], board.You.Deck.Cards.Take(3).Select(card => card.Definition.Name));
    }

    [Fact]
    public void Everyone_hurt_in_the_back_counts()
    {
        var board = Board.With(center: "qBP03-045").Against("Eva", back: ["Ida", "Ada", "Ina"]);
        board.Rival.Stage.Back[0].DamageTaken = board.Rival.Stage.Back[2].DamageTaken = 10;

        Assert.Equal(20, board.ArtsBonus());
        board.Perform("Full of energy!").ShouldAddDamage(20);
    }

    [Fact]
    public void Troublesome_princesses_get_a_cheer_in_the_centers_color()
    {
        var board = Board.With(center: "qBP03-047");
        var blue = board.You.CheerDeck.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Bloom("qBP03-049");

        Assert.Equal(blue, Assert.Single(board.Center.Attached));
    }

    [Fact]
    public void Names_count_once_for_the_handsome_one()
    {
        var board = Board.With(center: "qBP03-049", back: ["qBP03-080", "qBP03-081", "qBP03-046"]).Perform("Leave it to the Handsome One!");

        board.ShouldAddDamage(20);
    }

    [Fact]
    public void Julquinel_takes_a_tool_from_the_front()
    {
        var board = Board.With(center: "qBP03-052", oshi: "qBP03-005").Against("Eva", collab: "Ina", back: ["Ida"]);
        foreach (var member in board.Rival.Stage.All()) member.Attach(Catalogue.Card("qBP03-096"));
        board.Perform("So that's how it is, huh").ShouldAddDamage(10);

        Assert.Equal([0, 1, 1], board.Rival.Stage.All().Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData(2, 0, 1)]      // with the two that her art needs
    [InlineData(1, 3, 0)]
    public void A_huge_explosion_needs_four_purple_cheers(int more, int left, int lost)
    {
        var board = Board.With(center: "qBP03-054").WithCheers([.. Enumerable.Repeat(CardColor.Purple, more)]);
        board.RivalCenter.Cheers(CardColor.Red);
        board.Perform("I'm gonna make a huge explosion!");

        Assert.Equal(left, board.Center.Attached.Count(cheer => cheer.Definition.Color == CardColor.Purple));
        Assert.Equal(lost, board.Rival.Archive.Count);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 40)]
    [InlineData(5, 80)]
    public void Up_to_four_singers_break_stereotypes(int singers, int damage) =>
        Board.With(center: "qBP03-056", back: [.. Enumerable.Repeat("qBP03-051", singers)]).Perform("Break your ×××").ShouldAddDamage(damage);

    [Theory]
    [InlineData(6, 0)]
    [InlineData(7, 70)]
    public void High_spec_begins_at_seven_cheers(int cheers, int bonus)
    {
        var board = Board.With(center: "qBP03-060");
        board.RivalCenter.Cheers([.. Enumerable.Repeat(CardColor.Red, cheers)]);

        Assert.Equal(bonus, board.ArtsBonus());
        board.Perform("Self-Proclaimed 【high-spec】").ShouldAddDamage(bonus);
    }

    [Theory]
    [InlineData(2, 30)]
    [InlineData(6, 0)]
    public void Lost_lives_make_her_roar(int lives, int bonus)
    {
        var board = Board.With(center: "qBP03-064", oshi: "qBP03-006");
        while (board.You.Life.Count > lives) board.You.Life.TakeFromTop();
        while (board.You.Life.Count < lives) board.You.Life.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));

        board.Perform("BrRRAAAAAAAAH!!!!!!!!!!!!!!").ShouldAddDamage(bonus);
    }

    [Theory]
    [InlineData(Phase.Main, 0)]
    [InlineData(Phase.Performance, 50)]
    public void A_boxer_shields_her_center_in_the_main_step(Phase phase, int damage)
    {
        var board = Board.With(center: "qBP03-063", collab: "qBP03-065");
        board.State.CurrentPhase = phase;

        Assert.Equal(damage, board.Suffer(50).Center.DamageTaken);
    }

    [Theory]
    [InlineData("qBP03-015", 50, 1)]
    [InlineData("qBP03-013", 0, 2)]       // a 1st
    public void The_biggest_disaster_strikes_2nd_members(string target, int bonus, int cardsLeft)
    {
        var board = Board.With(center: "qBP03-066").Against(target, back: ["Ida"]);
        board.Center.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP03-064")));
        var attacker = board.Center;
        var hit = board.RivalCenter;
        board.Perform("The Biggest Disaster");

        Assert.Equal((120 + bonus, cardsLeft), (hit.DamageTaken, attacker.Cards.Count));
    }

    [Fact]
    public void A_young_Kelquara_joins_the_dance()
    {
        var board = Board.With(center: "qBP03-067").WithDeck("qBP03-068").Bloom("qBP03-070");

        Assert.Equal("qBP03-068", Assert.Single(board.You.Stage.Back).TopDefinition.CardNumber);
    }

    [Theory]
    [InlineData(3, 0, 0)]
    [InlineData(4, 100, 200)]        // with the two that her art needs; the collab keeps a hundred for the turn
    public void Night_fever_begins_at_six_cheers(int more, int bonus, int collab)
    {
        var board = Board.With(center: "qBP03-072", collab: "qBP03-063").WithCheers([.. Enumerable.Repeat(CardColor.Yellow, more - 1)]).Perform("Kelquara Night Fever!!");
        board.ShouldAddDamage(bonus);

        board.You.Stage.Center = new(board.You.Owns(Duel.Member(hp: 1000)));
        Assert.Equal(collab / 2, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Collab!));
    }

    [Theory]
    [InlineData(new[] { CardColor.Green, CardColor.Green }, 50)]
    [InlineData(new[] { CardColor.Green, CardColor.Blue }, 100)]
    public void A_squirrel_girl_wants_one_cheer_of_each_color(CardColor[] cheers, int bonus) =>
        Assert.Equal(bonus, Board.With(center: "qBP03-078").WithCheers(cheers).ArtsBonus());

    [Fact]
    public void Genmates_share_a_cheer()
    {
        var board = Board.With(center: "qBP03-075", back: ["Ida"]).WithCheers(CardColor.Red).Bloom("qBP03-077").Answering(true);
        board.State.TurnNumber += 2;
        board.Center.BloomedThisTurn = false;
        board.Bloom("qBP03-078");

        Assert.Equal([0, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void A_life_lost_in_the_opponents_performances_pays_a_cheer(int lost, int cheers)
    {
        // It is your turn, and the rival's Calderis who watches.
        var board = Board.With().Against("qBP03-083");
        board.Rival.Archive.Put(board.Rival.Owns(Duel.Cheer(CardColor.Red)));
        board.State.CurrentPhase = Phase.Performance;
        board.Happens(TurnEngine.PhaseStartedEvent(Phase.Performance, board.You));
        for (var i = 0; i < lost; i++) board.Rival.Life.TakeFromTop();
        board.State.CurrentPhase = Phase.End;
        board.Happens(TurnEngine.PhaseStartedEvent(Phase.End, board.You));

        Assert.Equal(cheers, board.RivalCenter.Attached.Count);
    }

    [Theory]
    [InlineData("qBP03-006", "qBP03-064", 1)]
    [InlineData("qBP03-006", "qBP03-063", 1)]
    [InlineData("qBP03-006", "qBP03-066", 0)]     // a 2nd
    [InlineData("qBP03-001", "qBP03-064", 0)]
    public void A_gorgeous_PC_finds_the_color_of_the_oshi(string oshi, string card, int found)
    {
        var board = Board.With(oshi: oshi).WithDeck(card).Play("qBP03-084");

        Assert.Equal((found, 4), (board.You.Hand.Count, board.You.VeskaPower.Count));
    }

    [Fact]
    public void A_super_PC_finds_two_members_of_different_age()
    {
        var board = Board.With().WithDeck("qBP03-063", "qBP03-062", "qBP03-061", "qBP03-066").Play("qBP03-085");

        Assert.Equal(["qBP03-061", "qBP03-063"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
        Assert.Equal(["qBP03-062", "qBP03-066"], board.You.Deck.Cards.Take(2).Select(card => card.Definition.CardNumber));
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(4, 1)]       // room for one
    public void A_dual_monitor_PC_fills_the_stage(int behind, int placed)
    {
        var board = Board.With(back: [.. Enumerable.Repeat("Ida", behind)]).WithDeck("qBP03-040", "qBP03-040", "qBP03-041").Play("qBP03-086");

        Assert.Equal(placed, board.You.Stage.All().Count(member => member.TopDefinition.CardNumber == "qBP03-040" && member.PlacedOnStageThisTurn));
    }

    [Fact]
    public void Totsumachi_fills_an_empty_collab_position()
    {
        var board = Board.With().Against("Eva", back: ["Ida"]);
        board.You.Life.TakeFromTop();
        board.Play("qBP03-088");

        Assert.Equal("Ida", board.Rival.Stage.Collab?.TopDefinition.Name);
        Assert.Empty(board.Rival.Stage.Back);
    }

    [Theory]
    [InlineData("qBP03-096", "qBP03-018", "One Shot, One Encore", 10 + 10)]
    [InlineData("qBP03-096", "qBP03-016", "Safety Off", 10)]          // a Debut
    [InlineData("qBP03-101", "qBP03-051", "Feedback Squeal", 10)]
    [InlineData("qBP03-110", "qBP03-060", "Self-Proclaimed 【high-spec】", -10)]
    public void What_is_attached_changes_an_art(string card, string center, string art, int bonus)
    {
        var board = Board.With(center).WithAttached(card).Perform(art);
        var printed = board.Center.TopDefinition.Arts.Single(known => EffectiveStats.SameArt(known.Name, art)).Damage;

        Assert.Equal(printed + bonus, board.RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData("qBP03-041", new[] { CardColor.Colorless, CardColor.Colorless })]
    [InlineData("qBP03-046", new[] { CardColor.Blue })]
    public void Virvanel_lets_the_sisters_pay_with_any_color(string center, CardColor[] cost)
    {
        var board = Board.With(center).WithAttached("qBP03-100");

        Assert.Equal(cost, board.CostOf(board.Center.TopDefinition.Arts[0].Name!));
        Assert.Equal(100, board.Hp());
    }

    [Fact]
    public void Jorvessin_comes_back_for_veska_Power()
    {
        var board = Board.With(center: "qBP03-061", back: ["Ida"]).WithAttached("qBP03-103").Suffer(100);

        Assert.Equal("qBP03-103", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
        Assert.Equal(4, board.You.VeskaPower.Count);
    }

    [Fact]
    public void A_Pel_varns_softens_one_blow()
    {
        var board = Board.With(center: "qBP03-011").WithAttached("qBP03-105").Suffer(50);
        Assert.Equal(20, board.Center.DamageTaken);

        Assert.Equal(70, board.Suffer(50).Center.DamageTaken);
    }

    [Fact]
    public void A_62J_pays_like_a_red_cheer_and_lets_the_opponent_draw()
    {
        var board = Board.With(center: "qBP03-025", back: ["Ida"]).WithAttached("qBP03-107");
        board.ArtsBonus();
        Assert.True(ArtsCostIsPaid(board));

        board.Suffer(100);
        Assert.Single(board.Rival.Hand.Cards);

        static bool ArtsCostIsPaid(Board board) =>
            VeskaTcg.Engine.Actions.ArtsCost.IsPaid(board.CostOf("Sand and Polish"), board.Center.Attached, board.Center);
    }

    [Theory]
    [InlineData("qBP03-109", "qBP03-037", "qBP03-040", CardColor.Blue, 1)]
    [InlineData("qBP03-109", "qBP03-040", "qBP03-037", CardColor.Blue, 0)]       // it goes to Relquara only
    [InlineData("qBP03-112", "qBP03-067", "qBP03-069", CardColor.Yellow, 2)]
    public void Fans_save_cheers_for_who_remains(string fan, string center, string back, CardColor color, int saved)
    {
        var board = Board.With(center, back: [back]).WithAttached(fan).WithCheers(color, color, color).Suffer(100);

        Assert.Equal(saved, board.You.Stage.Back[0].Attached.Count(cheer => cheer.Definition.Color == color));
    }

    [Fact]
    public void A_Helquara_rejoices_once_a_turn()
    {
        var board = Board.With(center: "qBP03-075").WithAttached("qBP03-113");
        for (var i = 0; i < 2; i++) board.Happens(new() { Type = GameEventType.CheerAttached, Veskamem = board.Center });

        board.Perform("Twig Wand").ShouldAddDamage(10);
    }

    [Fact]
    public void Rock_paper_scissors_is_played_before_the_art_hits()
    {
        var dealt = Enumerable.Range(0, 8).Select(seed =>
        {
            var board = Board.With("qBP03-071").Against("qBP06-046");
            board.State.Rng = new DiceRandom(seed);
            return board.Perform("Ulvarin Rock Paper Scissors").RivalCenter.DamageTaken;
        });

        Assert.Equal([40, 70], dealt.Distinct().Order());
    }

    [Fact]
    public void The_Dual_Monitor_PC_may_be_the_second_LIMITED_card()
    {
        var board = Board.With().WithDeck("qBP07-073");
        (board.You.LimitedAllowanceThisTurn, board.You.LimitedSupportsThisTurn) = (2, 1);

        Assert.Single(board.Play("qBP03-086").You.Stage.Back);
    }

    [Theory]
    [InlineData("qBP03-084", "qBP09-042", 1)]   // red
    [InlineData("qBP03-084", "qBP09-063", 1)]   // blue
    [InlineData("qBP03-084", "qBP09-075", 0)]
    [InlineData("qBP01-103", "qBP09-063", 1)]
    public void A_PC_finds_either_color_of_an_oshi_with_two(string pc, string member, int found) =>
        Assert.Equal(found, Board.With(oshi: "qBP03-004").WithDeck(member).Play(pc).You.Hand.Count);
}
