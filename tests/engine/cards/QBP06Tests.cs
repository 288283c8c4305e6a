using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP06Tests : EngineTest
{
    [Theory]
    [InlineData("Ida", new[] { "Ida" })]
    [InlineData(null, new string[0])]
    public void BIG_CAT_looks_for_the_name_of_the_collab(string? collab, string[] found) =>
        Assert.Equal(found, Names(Board.With("qBP06-009", collab, oshi: "qBP06-001").WithDeck("Ida", "Ada").Use("BIG CAT Means...").You.Hand));

    [Theory]
    [InlineData("qBP06-015", 5, 3)]
    [InlineData("qBP06-015", 6, 4)]      // too much of the deck is left
    [InlineData("qBP06-022", 5, 4)]      // no KELVIRAN
    public void Jastenor_takes_a_life_more_when_the_deck_runs_out(string winner, int deck, int lives)
    {
        var board = Board.With(winner, oshi: "qBP06-002").Against("Eva", back: ["Ida"]).Weakened(10);
        board.You.Deck.Cards.RemoveRange(0, board.You.Deck.Count - deck);

        Assert.Equal(lives, board.Perform(board.Center.TopDefinition.Arts[0].Name!).Rival.Life.Count);
    }

    [Theory]
    [InlineData(new[] { "qBP06-026" }, true)]
    [InlineData(new[] { "qBP06-026", "qBP06-027" }, true)]
    [InlineData(new[] { "qBP06-024", "qBP06-027" }, false)]
    public void Action_needs_a_Buzz_member_or_who_grew_out_of_one(string[] pile, bool usable)
    {
        var board = Board.With(pile[0], oshi: "qBP06-003");
        foreach (var card in pile.Skip(1)) board.Center.Cards.Add(board.You.Owns(Catalogue.Card(card)));

        Assert.Equal(usable, board.CanUse("Start by Taking Action If You're Lost!"));
    }

    [Fact]
    public void An_oni_burns_cheers_and_strikes_with_the_red_ones()
    {
        var board = Board.With(oshi: "qBP06-004").WithArchivedCheers(CardColor.Red, CardColor.White).Answering(2).Use("Oni Inferno");
        Assert.Equal((2, 3), (board.You.Hand.Count, board.You.CheerDeck.Count));

        Assert.Equal(60, board.Use("Two Blades Strike as One! Oni Cleave").RivalCenter.DamageTaken);
    }

    [Fact]
    public void Chaos_empties_the_hand_and_fills_it_again()
    {
        var board = Board.With(oshi: "qBP06-005", hand: ["A", "B", "C"]).Rolling(2);
        Assert.False(board.CanUse("Embodiment of Chaos"));
        Assert.Equal(["C"], Names(board.Use("TORMESSA TO THE FUN ZONE").You.Hand));

        Assert.Equal(4, board.Rolling(4).Use("Embodiment of Chaos").You.Hand.Count);
    }

    [Fact]
    public void The_twin_moons_send_cheers_off_the_bottom()
    {
        var board = Board.With("qBP06-048", oshi: "qBP06-006").WithCheers([.. Enumerable.Repeat(CardColor.Red, 5)]);
        Assert.False(board.CanUse("Chorus of the Twin Moons"));
        board.RivalCenter.Cheers(CardColor.Red);
        board.You.CheerDeck.Cards.Insert(0, board.You.Owns(Duel.Cheer(CardColor.White)));

        Assert.Equal(CardColor.White, board.Answering(1).Use("Chorus of the Twin Moons").Center.Attached[^1].Definition.Color);
    }

    [Theory]
    [InlineData("qBP06-050", "2 Sides of The Moon", 20)]
    [InlineData("qBP06-051", "Friendship", 0)]      // no special damage
    public void The_full_moon_answers_special_damage(string center, string art, int dealt)
    {
        var board = Board.With(center, oshi: "qBP06-006").Against("Eva", "Ada", ["Ida"]).Perform(art);
        board.ShouldAddDamage(dealt);

        Assert.Equal(dealt, board.Rival.Stage.Collab!.DamageTaken);
    }

    [Fact]
    public void Onthorva_calls_the_Talbrino_and_comes_back_herself()
    {
        var board = Board.With("qBP06-061", back: ["qBP06-062"], oshi: "qBP06-007").WithArchive("qBP03-110", "qBP03-110");
        board.Use("Prepare to Be Dazzled by My \"High-Spec\"");
        Assert.Equal(2, board.Center.Attached.Count);

        Assert.Equal(["Onthorva"], Names(board.Suffer(200).You.Hand));
    }

    [Theory]
    [InlineData(4, 0, 1)]
    [InlineData(5, 1, 1)]
    [InlineData(6, 1, 0)]
    public void A_festival_rolls_against_5_lives(int die, int drawn, int power)
    {
        var board = Board.With(oshi: "qBP06-008").Rolling(die).Use("Festival Wasshoi!!!");

        Assert.Equal((drawn, 4 + power), (board.You.Hand.Count, board.You.VeskaPower.Count));
    }

    [Fact]
    public void Velkadine_may_use_a_second_LIMITED_support()
    {
        var board = Board.With("qBP06-072", oshi: "qBP06-008").Play("qBP06-086");
        Assert.ThrowsAny<Exception>(() => board.Play("qBP06-094"));

        Assert.Equal(20, Bonus(board.Use("I Absolutely Want to Win!").Play("qBP06-094")));
    }

    [Theory]
    [InlineData("qBP06-009", "Ida", "Ida", 30, 20)]
    [InlineData("Ida", "qBP06-009", "qBP06-009", 30, 30)]
    [InlineData("qBP06-009", "Ida", "qBP06-009", 30, 30)]
    [InlineData("qBP06-039", "Ida", "Ida", 30, 0)]
    [InlineData("qBP06-039", null, "qBP06-039", 30, 30)]
    public void Centers_protect(string center, string? collab, string hit, int damage, int taken)
    {
        var board = Board.With(center, collab).Suffer(damage, hit);

        Assert.Equal(taken, board.You.Stage.All().First(member => Board.Is(member.TopCard, hit)).DamageTaken);
    }

    [Theory]
    [InlineData("qBP06-016", "Oshi", "qBP06-018", "Dastrova Jastenor")]
    [InlineData("qBP06-016", "Oshi", "qBP06-017", null)]      // no collab effect
    [InlineData("qBP06-023", "Oshi", "qBP06-026", "Zervolde Drumvase")]
    [InlineData("qBP06-023", "Oshi", "qBP06-025", null)]      // no Buzz
    [InlineData("qBP06-062", "Oshi", "qBP03-110", "Talbrino")]
    [InlineData("qBP06-073", "qBP06-008", "qBP06-094", "Workout")]
    [InlineData("qBP06-073", "qBP06-008", "qBP06-092", null)]      // not LIMITED
    public void First_collabs_of_who_went_second_find_cards(string member, string oshi, string card, string? found)
    {
        Board Collab(int turn) => Board.With(back: [member], oshi: oshi).WithDeck(card, "Top").InTurn(turn).Collab(member);

        Assert.Equal(found is null ? [] : [found], Names(Collab(2).You.Hand));
        Assert.Empty(Collab(4).You.Hand.Cards);
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(4, 2)]
    public void The_best_team_grows_by_a_Debut(int turn, int members) =>
        Assert.Equal(members, Board.With(back: ["qBP06-010"]).InTurn(turn).Collab("qBP06-010").You.Stage.Count);

    [Fact]
    public void Labrunek_takes_a_blade_along_that_she_can_hold()
    {
        var board = Board.With("qBP06-034", back: ["qBP06-035"]).WithAttached("qBP06-098").WithDeck("qBP06-098", "Top").InTurn(2).Collab("qBP06-035");

        Assert.Equal("Demon Blade Asura", Assert.Single(board.You.Stage.Collab!.Attached).Definition.Name);
    }

    [Fact]
    public void An_atelier_colors_the_painter_beside_her()
    {
        var board = Board.With("qBP06-014", "qBP06-012", ["qBP06-014"], hand: ["A"]).Answering("Plain", "A").Perform("Colorful Rinascimento");

        Assert.Equal(50, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Collab!));
        Assert.Equal(2, board.CostOf("LA FINE", "qBP06-012").Count);
        Assert.Equal(["Plain"], Names(board.You.Hand));
        Assert.Contains("A", Names(board.You.VeskaPower));
        board.State.TurnNumber++;
        Assert.Equal(3, board.CostOf("LA FINE", "qBP06-012").Count);
    }

    [Fact]
    public void A_leader_leaves_a_card_for_each_name_of_her_group()
    {
        var board = Board.With("qBP06-020", back: ["qBP06-017", "qBP06-018", "qSD10-002", "Ida"]).Suffer(300);

        Assert.Equal((2, 6), (board.You.Hand.Count, board.You.Deck.Count));
    }

    [Theory]
    [InlineData("qBP06-020", "Resonance Roar", 3, 60)]
    [InlineData("qBP06-039", "Dormatha Dance -Oborozuki-", 2, 80)]
    public void Arts_burn_as_much_as_you_like(string center, string art, int burnt, int bonus)
    {
        var board = Board.With(center, oshi: "qBP06-004").Answering(burnt).Perform(art);
        board.ShouldAddDamage(bonus);

        Assert.Equal(burnt, board.You.Archive.Count);
    }

    [Theory]
    [InlineData("qBP06-025", "qBP06-022", "qBP06-022", 20)]
    [InlineData("qBP06-025", "qBP06-022", "qBP06-025", 0)]      // only the others
    [InlineData("Mia", "qBP06-025", "qBP06-025", 0)]
    [InlineData("qBP06-022", "qBP06-025", "qBP06-022", 0)]      // from the back
    public void An_anniversary_is_celebrated_at_the_front(string center, string back, string member, int bonus) =>
        Assert.Equal(bonus, Board.With(center, back: [back]).ArtsBonus(member));

    [Theory]
    [InlineData(5, 1)]
    [InlineData(4, 0)]
    public void A_full_hand_cheers_the_collab_up(int hand, int cheers) =>
        Assert.Equal(cheers, Board.With("qBP06-026", back: ["Ida"], hand: [.. Enumerable.Repeat("A", hand)]).Collab("Ida").You.Stage.Collab!.Attached.Count);

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Feelings_let_who_bloomed_this_turn_bloom_again(bool bloomed, int more)
    {
        var board = Board.With("qBP06-027", back: ["qBP06-024"], hand: ["qBP06-025"], oshi: "qBP06-003").Against("Eva", back: ["Ida"]).Weakened(10);
        board.You.Stage.Back[0].BloomedThisTurn = bloomed;

        Assert.Equal(1 + more, board.Perform("Taking a Step Together").You.Stage.Back[0].Cards.Count);
    }

    [Fact]
    public void Pel_varns_turn_into_cheers_for_every_Tulvanta()
    {
        var board = Board.With("qBP06-029", back: ["qBP06-028"], oshi: "qBP03-001");
        for (var i = 0; i < 3; i++) board.WithAttached("qBP03-105");
        board.Answering(2).Bloom("qBP06-031");

        Assert.Equal([2, 1], board.You.Stage.All().Select(member => member.Attached.Count));
        Assert.Equal(0, board.ArtsBonus(art: "Always Together"));
        Assert.Equal(50, board.WithAttached("qBP03-105").ArtsBonus(art: "Always Together"));
    }

    [Theory]
    [InlineData("qBP04-094", 2)]
    [InlineData("qBP06-092", 0)]      // no mushroom
    [InlineData(null, 0)]
    public void Black_feathers_follow_a_mushroom_event(string? support, int drawn)
    {
        var board = Board.With("qSD15-002", oshi: "qBP04-002");
        if (support is not null) board.Play(support);
        var before = board.You.Hand.Count;

        Assert.Equal(before + drawn, board.Bloom("qBP06-033").You.Hand.Count);
    }

    [Theory]
    [InlineData(true, 30, 4)]
    [InlineData(false, 0, 5)]
    public void A_burnt_cheer_strikes_the_front(bool paid, int damage, int cheers)
    {
        var board = Board.With("qBP06-037").Answering(paid).Perform("Hope You'll Be Full of Energy Forever...");
        board.ShouldAddDamage(damage);

        Assert.Equal(cheers, board.You.CheerDeck.Count);
    }

    [Theory]
    [InlineData(7, 50)]
    [InlineData(2, 20)]
    public void Chaos_is_reloaded_with_up_to_5_members(int archived, int bonus)
    {
        var board = Board.With("qBP06-045").WithArchive([.. Enumerable.Repeat("Ida", archived)]).WithArchivedCheers(CardColor.Red).Perform("Chaos Reloaded");
        board.ShouldAddDamage(bonus);

        Assert.Equal(10 + bonus / 10, board.You.Deck.Count);
    }

    [Theory]
    [InlineData(true, "qBP06-044", "Wheel of Fortune", 40)]
    [InlineData(false, "qBP06-044", "Wheel of Fortune", 0)]
    [InlineData(true, "qBP06-045", "SS", 100)]
    [InlineData(false, "qBP06-045", "SS", 0)]
    public void Arts_unfold_after_the_SP_skill(bool used, string center, string art, int bonus)
    {
        var board = Board.With(center, oshi: "qBP06-005").Rolling(4);
        board.You.SpOshiSkillUsedThisGame = used;

        board.Perform(board.Center.TopDefinition.Arts.Last(printed => printed.Name!.Contains(art, StringComparison.Ordinal)).Name!).ShouldAddDamage(bonus);
    }

    [Theory]
    [InlineData(true, 60)]
    [InlineData(false, 0)]
    public void A_new_moon_doubles_all_damage_of_the_target(bool used, int more)
    {
        var board = Board.With("qBP06-052");
        board.RivalCenter.DamageTaken = 30;

        board.Answering(used).Perform("Waning Moon").ShouldAddDamage(more);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    [InlineData(0, 0)]
    public void Cabrinth_acts_with_her_Gardemir(int fans, int drawn)
    {
        var board = Board.With("qBP04-045");
        for (var i = 0; i < fans; i++) board.WithAttached("qBP04-106");
        board.Bloom("qBP06-054");

        Assert.Equal((drawn, fans > 0 ? 20 : 0), (board.You.Hand.Count, board.RivalCenter.DamageTaken));
        // Every Gardemir is worth 10 on its own.
        Assert.Equal((10 + 10) * fans, board.ArtsBonus(art: "A wholesome birthday and the future beyond"));
    }

    [Fact]
    public void A_dog_returns_the_opponents_cheers_to_keep_one()
    {
        var board = Board.With(back: ["qBP06-055"], oshi: "qBP02-005").WithArchivedCheers(CardColor.Purple);
        for (var i = 0; i < 4; i++) board.Rival.Archive.Put(board.Rival.Owns(Duel.Cheer(CardColor.Red)));
        board.Collab("qBP06-055");

        Assert.Equal((3, 1), (board.RivalCenter.Attached.Count, board.You.Stage.Collab!.Attached.Count));
    }

    [Fact]
    public void Magic_counts_members_and_draws_for_an_event()
    {
        var board = Board.With("qBP06-055").WithDeck("Ida", "qBP06-092", "Ada", "qBP06-098").Perform("Magic Created by the Pair");
        board.ShouldAddDamage(40);

        Assert.Equal((4, 2), (board.You.Archive.Count, board.You.Hand.Count));
    }

    [Theory]
    [InlineData("qBP06-060", 1)]
    [InlineData("Ida", 0)]
    public void A_sleepover_needs_3_members_with_EN(string third, int cheers)
    {
        var board = Board.With("qBP01-059", back: ["qBP06-057", third]);
        board.Center.Cards[0] = board.You.Owns(Duel.Member("Wurdessa Tarvessa"));
        board.You.CheerDeck.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));

        Assert.Equal(cheers, board.Bloom("qBP06-059").Center.Attached.Count);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(3, false)]      // an older loss
    public void Irreplaceable_days_are_cheaper_after_a_loss(int downedOn, bool cheaper)
    {
        var board = Board.With("qBP06-065");
        board.You.LastDownedOnOpponentTurn = downedOn;

        Assert.Equal(cheaper ? 2 : 3, board.CostOf("Irreplaceable Days").Count);
    }

    [Theory]
    [InlineData("qBP06-061", 1)]
    [InlineData("qBP06-057", 0)]      // no Gen 0
    public void Dreams_connect_with_a_collab_of_Gen_0(string collab, int archived)
    {
        var board = Board.With("qBP06-066", collab).WithDeck("X");
        board.Happens(new() { Type = GameEventType.ArtsPerformed, Veskamem = board.You.Stage.Collab });

        Assert.Equal(archived, board.You.Archive.Count);
    }

    [Fact]
    public void All_copies_of_Welquara_find_one_Fingers_a_turn()
    {
        var board = Board.With("qBP06-067", back: ["qBP06-067"]).WithDeck("qBP06-099", "qBP06-099").Bloom("qBP06-068");
        board.Bloom("qBP06-068", "qBP06-067");

        Assert.Equal(["Fingers"], Names(board.You.Hand));
    }

    [Fact]
    public void A_viking_lays_her_Fingers_down_for_a_cheap_art()
    {
        var board = Board.With("qBP06-070", oshi: "qBP03-006").WithAttached("qBP06-099").UseOnStage("qBP06-070");

        Assert.Equal(("Fingers", 3), (board.You.Deck.Cards[0].Definition.Name, board.CostOf("Ragnarok WowWowAxe").Count));
        Assert.ThrowsAny<Exception>(() => board.WithAttached("qBP06-099").UseOnStage("qBP06-070"));
    }

    [Theory]
    [InlineData(true, 40)]
    [InlineData(false, 0)]
    public void Infinite_Stamina_sharpens_the_axe(bool used, int bonus)
    {
        var board = Board.With("qBP06-070", oshi: "qBP03-006");
        if (used) board.State.IncrementUsage(board.You.Oshi, "oshi_skill:Infinite Stamina:turn:5");

        board.Perform("Ragnarok WowWowAxe").ShouldAddDamage(bonus);
    }

    [Fact]
    public void Odd_dice_bring_a_storm()
    {
        Board.With("qBP06-071").Rolling(1, 2, 3).Perform("Together with Kravmo+").ShouldAddDamage(40);

        var board = Board.With("qBP06-071").Against("Eva", "Ada").Rolling(1, 2, 4, 5, 6).Perform("See Me, Hear Me, Everyone!");
        board.ShouldAddDamage(60);
        Assert.Equal((60, 2), (board.Rival.Stage.Collab!.DamageTaken, board.You.Hand.Count));
    }

    [Theory]
    [InlineData("qBP06-011", false, 0)]
    [InlineData("qBP06-011", true, 30)]
    [InlineData("qBP06-009", false, 30)]      // a Debut hits her
    public void Velkadine_shrugs_arts_of_1st_members_off(string attacker, bool special, int taken) =>
        Assert.Equal(taken, Board.With("qBP06-072").Against(attacker).Suffer(30, special: special).Center.DamageTaken);

    [Fact]
    public void Velkadine_counts_the_LIMITED_supports_that_she_saw()
    {
        var board = Board.With("qBP06-076").Play("qBP06-094").Bloom("qBP06-077");
        board.You.LimitedAllowanceThisTurn = 2;
        var before = Bonus(board);

        // Only the second one: she was not there yet for the first.
        board.Play("qBP06-086").Perform("Never Give Up!! Zaldomir Spirits").ShouldAddDamage(before + 30);
    }

    [Theory]
    [InlineData(true, new[] { "Zaldomir Velkadine" })]
    [InlineData(false, new string[0])]
    public void Earth_and_Terra_trade_a_cheer_for_a_Debut_of_the_oshi(bool pays, string[] found)
    {
        var board = Board.With("Mia", back: ["qBP06-078"], oshi: "qBP06-008").WithDeck("qBP06-077", "qBP06-072", "Top");
        board.You.Stage.Back[0].Cheers(CardColor.Yellow);
        board.Answering(pays ? "Cheer" : "", "qBP06-072").Collab("qBP06-078");

        Assert.Equal(found, Names(board.You.Hand));
    }

    [Theory]
    [InlineData(3, 4)]
    [InlineData(4, 2)]
    public void A_verdict_doubles_the_cheers_in_a_tight_spot(int life, int cheers)
    {
        var board = Board.With("qBP06-081");
        while (board.You.Life.Count > life) board.You.Life.TakeFromTop();
        var paid = board.Center.TopDefinition.Arts[0].CostSymbols.Count;

        Assert.Equal(paid * (cheers / 2), board.Perform("GUILTY or INNOCENT").Center.Attached.Count);
    }

    [Theory]
    [InlineData("qBP06-082", 0)]
    [InlineData("Ida", 30)]
    public void Sleepless_nights_protect_who_holds_a_weapon(string collab, int taken) =>
        Assert.Equal(taken, Board.With("Mia", collab, oshi: "qBP04-007").WithAttached("qBP04-099").Suffer(30).Center.DamageTaken);

    [Theory]
    [InlineData("qBP06-083", "Oshi", "Mia", 4)]
    [InlineData("qBP06-083", "qBP04-006", "Mia", 3)]
    [InlineData("qBP06-083", "qBP04-006", "Ulvarin Kelquara", 1)]
    public void Varvonel_and_Kelquara_need_fewer_cheers_together(string collab, string oshi, string center, int cost)
    {
        var board = Board.With("Mia", collab, oshi: oshi);
        board.You.Stage.Center = new(board.You.Owns(Duel.Member(center, level: BloomLevel.Second)));

        Assert.Equal(cost, board.CostOf("I Am Varvonel & Kelquara! Yeah!!", collab).Count);
    }

    [Theory]
    [InlineData(new[] { "qBP06-022", "qBP06-026", "qBP06-097" }, true)]
    [InlineData(new[] { "qBP06-022", "qBP06-023" }, false)]      // two Debuts
    [InlineData(new[] { "qBP06-009", "qBP06-026" }, false)]      // two names
    public void A_favorite_PC_finds_what_goes_together(string[] wanted, bool together)
    {
        var board = Board.With().WithDeck("qBP06-097", "qBP06-009", "qBP06-026", "qBP06-023", "qBP06-022").Answering((object)wanted).Play("qBP06-085");

        Assert.Equal(together, wanted.Order().SequenceEqual(board.You.Hand.Cards.Select(card => card.Definition.CardNumber!).Order()));
    }

    [Fact]
    public void A_pranked_member_sleeps_through_her_next_reset()
    {
        var board = Board.With().Against("Eva", "Ada");
        board.You.Life.TakeFromTop();
        board.You.LastDownedOnOpponentTurn = 4;
        // The second LIMITED support of a turn that allows two.
        (board.You.LimitedSupportsThisTurn, board.You.LimitedAllowanceThisTurn) = (1, 2);
        board.Answering("Ada").Play("qBP06-088");
        Assert.Null(board.Rival.Stage.Collab);

        var sleeper = Assert.Single(board.Rival.Stage.Back);
        Assert.Equal((true, 6), (sleeper.Resting, sleeper.RestingLockedUntilTurn));
    }

    [Theory]
    [InlineData(4, 3)]
    [InlineData(5, 2)]
    public void A_bloom_stage_lets_a_member_bloom_twice(int life, int cards)
    {
        var board = Board.With("qBP06-022", hand: ["qBP06-027"]);
        while (board.You.Life.Count > life) board.You.Life.TakeFromTop();

        Assert.Equal(cards, board.Bloom("qBP06-025").Play("qBP06-090").Center.Cards.Count);
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 4)]      // a cheer is left
    public void Korvandel_takes_a_life_more_without_cheers(int cheers, int lives)
    {
        var board = Board.With("qBP06-050").Against("Eva", back: ["Ida"]).Weakened(10);
        while (board.You.CheerDeck.Count > cheers) board.You.CheerDeck.TakeFromTop();

        Assert.Equal(lives, board.Play("qBP06-095").Perform("2 Sides of The Moon").Rival.Life.Count);
    }

    [Theory]
    [InlineData("qBP06-026", Phase.Main, 250, 0)]
    [InlineData("qBP06-026", Phase.Performance, 250, 30)]
    [InlineData("qBP06-024", Phase.Main, 150, 30)]      // no Buzz
    public void A_jacket_suits_Buzz_members(string center, Phase phase, int hp, int taken)
    {
        var board = Board.With(center).WithAttached("qBP06-097");
        board.State.CurrentPhase = phase;

        Assert.Equal((hp, taken), (board.Hp(), board.Suffer(30, special: true).Center.DamageTaken));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void The_last_life_drags_somebody_into_the_fight(int life, bool dragged)
    {
        var board = Board.With(back: ["qBP06-034"]).Against(back: ["Ida"]).WithAttached("qBP06-098", "qBP06-034");
        while (board.You.Life.Count > life) board.You.Life.TakeFromTop();

        Assert.Equal(dragged, board.Collab("qBP06-034").Rival.Stage.Collab is not null);
    }

    [Fact]
    public void Fingers_bring_Welquara_back() =>
        Assert.Equal(["Melvarka Welquara"], Names(Board.With("qBP06-067").WithArchive("Ida", "qBP06-068").Play("qBP06-099").You.Hand));

    [Theory]
    [InlineData("qBP06-011", "qBP06-001", 150)]
    [InlineData("qBP06-011", "Oshi", 130)]
    [InlineData("qBP06-009", "qBP06-001", 80)]      // a Debut
    public void Wenkuvel_suits_a_grown_Ortanvel(string center, string oshi, int hp) =>
        Assert.Equal(hp, Board.With(center, oshi: oshi).WithAttached("qBP06-100").Hp());

    [Fact]
    public void Walbresa_sends_one_blue_cheer_a_turn()
    {
        var board = Board.With("qBP06-050", back: ["Ida"]).Against("Eva", back: ["Ada"]).WithAttached("qBP06-101").WithArchivedCheers(CardColor.Blue, CardColor.Blue);
        board.Perform("2 Sides of The Moon");
        SpecialDamage.Deal(board.State, board.RivalCenter, 10, board.Center.TopCard);
        board.Happens(new() { Type = GameEventType.PhaseStarted });

        Assert.Single(board.You.Stage.Back[0].Attached);
    }

    [Theory]
    [InlineData("qBP06-075", CardColor.Yellow, true)]
    [InlineData("qBP06-075", CardColor.White, false)]
    [InlineData("Ida", CardColor.Yellow, false)]
    public void Zalbresa_saves_a_yellow_cheer(string heir, CardColor color, bool saved)
    {
        var board = Board.With("qBP06-072", back: [heir]).WithAttached("qBP06-102").WithCheers(color).Suffer(200);

        Assert.Equal(saved, board.You.Stage.All().Any(member => member.Attached.Exists(cheer => cheer.Definition.Color == color)));
    }

    [Fact]
    public void Adralune_calls_a_cheer_for_the_other_Varvonel() =>
        Assert.Equal(4, Board.With("qBP06-078", back: ["qBP06-079"]).WithAttached("qBP06-104").Suffer(200).You.CheerDeck.Count);

    [Theory]
    [InlineData("qBP06-075", 20)]
    [InlineData("qBP06-071", 0)]      // no Gen 1
    public void Wendoril_turns_a_die_into_a_4(string center, int bonus)
    {
        var board = Board.With(center).WithAttached("qBP06-103").WithAttached("qBP06-103").Rolling(1, 1, 2, 2, 2);
        var art = board.Center.TopDefinition.Arts[0].Name!;
        board.Perform(art);

        Assert.Equal(bonus > 0 ? 2 : 0, board.You.Archive.Count);
    }

    [Theory]
    [InlineData(true, 20)]
    [InlineData(false, 0)]
    public void Everlasting_Bonds_has_the_gifts_bonus(bool spUsed, int bonus)
    {
        var board = Board.With("qBP06-046", oshi: "qBP01-005");
        board.You.SpOshiSkillUsedThisGame = spUsed;
        board.Perform("Everlasting Bonds").ShouldAddDamage(bonus);
    }

    static int Bonus(Board board) => board.State.GetArtsBonusUntilEndOfTurn(board.Center);

    static IEnumerable<string> Names(Zone<CardInstance> zone) => zone.Cards.Select(card => card.Definition.Name!);
}
