using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP04Tests : EngineTest
{
    [Theory]
    [InlineData("qBP04-105", 80, 0)]
    [InlineData("qBP04-105", 130, 30)]
    [InlineData("qBP04-097", 80, 80)]      // equipment is no assistant
    public void Assistants_step_in_for_Brenquila(string attached, int damage, int taken) =>
        Assert.Equal(taken, Board.With("qBP04-011", oshi: "qBP04-001").WithAttached(attached).Suffer(damage).Center.DamageTaken);

    [Theory]
    [InlineData("qBP04-097", 30)]
    [InlineData("qBP04-105", 0)]
    public void Brenquila_experiments_with_equipment(string attached, int bonus) =>
        Assert.Equal(bonus, Strengthened(Board.With("qBP04-011", oshi: "qBP04-001").WithAttached(attached).Use("Brenquila Experimenting")));

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 4)]
    [InlineData(5, 6)]      // 4 of them, and 2 new cards
    public void Round_and_Round_draws_for_every_two_mushrooms(int mushrooms, int hand)
    {
        var board = Board.With(oshi: "qBP04-002").WithArchive([.. Enumerable.Repeat("qBP04-094", mushrooms)]);

        Assert.Equal(hand, board.Use("With the Extra Time, Round and Round").You.Hand.Count);
    }

    [Fact]
    public void A_genius_replaces_herself()
    {
        var board = Board.With("qBP04-033", back: ["Ida"], oshi: "qBP04-003").WithDeck("qBP04-091", "qBP04-036", "qBP04-035").Suffer(70);

        Assert.Equal(["Pantrelo Ozmorna", "Razizeri Zove"], Names(board.You.Hand));
    }

    [Theory]
    [InlineData("qBP04-008", 2)]      // 90 HP
    [InlineData("qBP04-011", 0)]
    public void Running_somebody_over_earns_cards(string hit, int drawn)
    {
        var board = Board.With("qBP04-043", oshi: "qBP04-004").Against(back: [hit]).Answering(hit).Use("Vroom, Bari Bari Bari Bari");

        Assert.Equal(drawn, board.You.Hand.Count);
    }

    [Fact]
    public void A_beloved_fan_returns() =>
        Assert.Equal(["Gardemir"], Names(
            Board.With("qBP04-044", back: ["Ida"], oshi: "qBP04-004").WithAttached("qBP04-101").WithAttached("qBP04-106").Suffer(200).You.Hand));

    [Fact]
    public void Of_two_who_leave_together_each_is_asked_about_her_own_fan()
    {
        var board = Board.With("qBP04-044", back: ["Ida", "Uma"], oshi: "qBP04-004").WithAttached("qBP02-099").WithAttached("qBP04-106", "Ida");
        foreach (var member in board.You.Stage.All().Take(2)) member.DamageTaken = 9999;
        board.State.TurnPlayerIndex = 1;
        board.RivalHappens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End });

        Assert.Equal(["Nerovant"], Names(board.You.Hand));
    }

    [Fact]
    public void The_leader_of_tarviK_works_and_reigns()
    {
        var fate = Board.With(back: ["qBP04-058"], oshi: "qBP04-005").Rolling(2, 2, 2).Use("Leader's Work").Collab("qBP04-058");
        Assert.Equal(30, fate.RivalCenter.DamageTaken);

        Assert.Empty(Board.With("qBP04-059", oshi: "qBP04-005").Use("We Are Secret Society tarviK").CostOf("Legend of My Supremacy"));
    }

    [Theory]
    [InlineData("qBP04-071", 3, true)]
    [InlineData("qBP04-071", 4, false)]
    [InlineData("Mia", 3, false)]
    public void Comedic_Reactions_need_a_tight_spot(string center, int life, bool usable)
    {
        var board = Board.With(center, oshi: "qBP04-006");
        while (board.You.Life.Count > life) board.You.Life.TakeFromTop();

        Assert.Equal(usable, Ability(board, board.You.Oshi).CanPay(board.State));
        if (usable) Assert.Equal(100, Strengthened(board.Use("Comedic Reactions")));
    }

    [Fact]
    public void A_ritual_arms_a_member_and_life_wins_by_it()
    {
        var board = Board.With("Mia", back: ["Ida", "Ada"], oshi: "qBP04-007").WithDeck("qBP04-099").Answering("qBP04-099", "Ida").Use("Mystical Ritual");
        Assert.Equal("Ancient Weapon", Assert.Single(board.You.Stage.Back[0].Attached).Definition.Name);

        board.WithAttached("qBP04-099", "Ada").WithAttached("qBP04-099").WithArchivedCheers(CardColor.Red, CardColor.Red);
        board.Use("Those Who Think about Life Win");

        // Two cheers for three who hold a weapon.
        Assert.Equal([2, 2, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData("qBP04-009", "Oh, You Poor Souls Lost within an Eternal Cycle", "qBP04-008", true)]
    [InlineData("qBP04-009", "Oh, You Poor Souls Lost within an Eternal Cycle", "qBP04-011", false)]      // no Debut
    [InlineData("qBP04-009", "Oh, You Poor Souls Lost within an Eternal Cycle", "qBP04-097", true)]
    [InlineData("qBP04-013", "Brenquila's Awakening", "qBP04-097", false)]      // she holds none herself
    public void Arts_find_cards(string center, string art, string card, bool found)
    {
        var board = Board.With(center).WithDeck(card, "1", "2").Perform(art);

        Assert.Equal(found ? [card] : [], board.You.Hand.Cards.Select(other => other.Definition.CardNumber));
        Assert.Equal(12 + (found ? 0 : 1), board.You.Deck.Count);
    }

    [Theory]
    [InlineData("qBP04-014", "My Precious One", new[] { "qBP04-026" }, 50)]
    [InlineData("qBP04-014", "My Precious One", new[] { "qBP04-015" }, 0)]
    [InlineData("qBP04-015", "The Race Queen", new[] { "qBP04-015", "qBP04-016" }, 20)]
    [InlineData("qBP04-015", "The Race Queen", new[] { "qBP04-015", "qBP04-015", "qBP04-015", "qBP04-015" }, 40)]
    [InlineData("qBP04-061", "BENTARI Soul", new[] { "qBP04-078", "qBP04-076", "qBP04-061" }, 40)]
    public void Arts_grow_with_the_stage(string center, string art, string[] back, int bonus) =>
        Assert.Equal(bonus, Board.With(center, back: back).ArtsBonus(art: art));

    [Theory]
    [InlineData("qBP04-065", "The Ore and the Miner", 20)]
    [InlineData("qBP04-066", "I Hope You'll Feel My Radiance!", 0)]      // hers are not the opponent's
    [InlineData("qBP04-072", "Sunshine Girl", 80)]
    [InlineData("qBP04-082", "Found a Favorite", 100)]
    [InlineData("qBP04-086", "Dazzling Power", 100)]
    public void Arts_grow_with_cheers(string center, string art, int bonus)
    {
        var board = Board.With(center).WithArchivedCheers([.. Enumerable.Repeat(CardColor.Red, 7)]).WithCheers([.. Enumerable.Repeat(CardColor.Red, 5)]);
        board.RivalCenter.Cheers([.. Enumerable.Repeat(CardColor.Red, 6)]);

        Assert.Equal(bonus, board.ArtsBonus(art: art));
    }

    [Fact]
    public void An_Art_Streamer_needs_a_painter_beside_her()
    {
        Assert.Equal(80, Board.With("qBP04-018", collab: "qBP04-019").ArtsBonus("qBP04-019", "Art Streamer"));
        Assert.Equal(0, Board.With("qBP04-019", collab: "qBP04-018").ArtsBonus(art: "Art Streamer"));
    }

    [Theory]
    [InlineData("qBP04-016", "Avenmor", "qSD13-015", 1, true)]
    [InlineData("qBP04-016", "Avenmor", "qBP04-017", 1, false)]
    [InlineData("qBP04-083", "Kon-Gildrova~", "qBP04-044", 4, true)]
    [InlineData("qBP04-083", "Kon-Gildrova~", "qBP04-044", 5, false)]      // the stage is full
    public void Arts_bring_somebody_along(string center, string art, string card, int before, bool joins)
    {
        var board = Board.With(center, back: [.. Enumerable.Repeat("Ida", before)]).WithDeck(card).Perform(art);

        Assert.Equal(before + (joins ? 1 : 0), board.You.Stage.Back.Count);
        Assert.Equal(joins, board.You.Stage.Back[^1] is { PlacedOnStageThisTurn: true } newcomer && newcomer.TopDefinition.CardNumber == card);
        Assert.Equal(joins ? 10 : 11, board.You.Deck.Count);
    }

    [Theory]
    [InlineData("qBP04-024", null, "qBP04-010", "qBP04-024", 0)]
    [InlineData("Mia", "qBP04-024", "qBP04-010", "qBP04-024", 30)]
    [InlineData("qBP04-068", null, "qBP04-010", "qBP04-068", 10)]
    [InlineData("qBP04-068", null, "qBP04-008", "qBP04-068", 30)]      // a Debut hits her
    [InlineData("qBP04-074", "Ida", "Eva", "Ida", 20)]
    [InlineData("Ida", "qBP04-074", "Eva", "Ida", 30)]
    [InlineData("qBP04-008", "qBP04-087", "Eva", "qBP04-008", 10)]
    [InlineData("qBP04-011", "qBP04-087", "Eva", "qBP04-011", 30)]
    public void Positions_protect(string center, string? collab, string attacker, string hit, int taken)
    {
        var board = Board.With(center, collab).Against(attacker).Suffer(30, hit);

        Assert.Equal(taken, board.You.Stage.All().First(member => Board.Is(member.TopCard, hit)).DamageTaken);
    }

    [Theory]
    [InlineData("qBP04-094", 10)]
    [InlineData("qBP04-091", 30)]      // no mushroom
    public void Knowledge_of_mushrooms_heals(string support, int left)
    {
        var board = Board.With("qBP04-020", back: ["qBP04-021", "qBP04-032"]).Play(support);
        board.Center.DamageTaken = 30;

        Assert.Equal(left, board.Answering("qBP04-020").Collab("qBP04-021").Center.DamageTaken);
    }

    [Theory]
    [InlineData("qBP04-041", 50)]
    [InlineData("qBP04-048", 0)]      // blue as she is
    public void A_Shining_Moon_likes_other_colors(string friend, int bonus)
    {
        var board = Board.With("qBP04-049", back: [friend]).Against("Eva", back: ["Ida"]).Perform("Shining Moon");
        board.ShouldAddDamage(bonus);

        Assert.Equal(20, board.Rival.Stage.Back[0].DamageTaken);
    }

    [Fact]
    public void Calm_and_Collected_ends_with_the_main_phase()
    {
        var board = Board.With("qBP04-024");
        board.State.CurrentPhase = Phase.Performance;

        Assert.Equal(30, board.Suffer(30).Center.DamageTaken);
    }

    [Theory]
    [InlineData("qBP04-002", 30, 1)]
    [InlineData("qBP04-003", 0, 0)]
    public void The_next_act_gets_a_cheer_each(string oshi, int bonus, int cheers)
    {
        var board = Board.With("qBP04-025", back: ["Ida", "Ada"], oshi: oshi).Answering(true, new[] { "Cheer", "Cheer" }, "Ada").Perform("Looks Like the Next Act Is Ready");
        board.ShouldAddDamage(bonus);

        Assert.Equal([cheers, cheers], board.You.Stage.Back.Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData("qBP02-001", 1)]
    [InlineData("qBP02-002", 0)]
    public void Sinthorva_thinks_of_Yolsmund(string oshi, int cheers)
    {
        var board = Board.With("qBP02-026", back: ["qBP02-008"], oshi: oshi);
        board.You.CheerDeck.Cards.Insert(0, board.You.Owns(Duel.Cheer(CardColor.White)));
        board.Bloom("qBP04-026");

        Assert.Equal(cheers, board.You.Stage.Back[0].Attached.Count(cheer => cheer.Definition.Color == CardColor.White));
    }

    [Theory]
    [InlineData("qBP04-061", 0, 1)]
    [InlineData("Ida", 1, 0)]
    public void Bentari_prefers_Azuldren(string other, int zantovel, int azuldren)
    {
        var board = Board.With("qBP02-018", back: ["qBP04-073", other]).Bloom("qBP04-027");

        Assert.Equal([zantovel, azuldren], board.You.Stage.Back.Select(member => member.Attached.Count));
    }

    [Fact]
    public void A_new_melody_moves_cheers_apart()
    {
        var board = Board.With("qBP04-028", back: ["Ida", "Ada"]).WithCheers(CardColor.Red, CardColor.Red, CardColor.Red)
            .Answering(new[] { "Cheer", "Cheer" }, "Ida", "Ada").Bloom("qBP04-030");

        Assert.Equal([1, 1, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Fact]
    public void Multilingual_sends_a_cheer_in_the_color_of_its_member()
    {
        var board = Board.With("qBP04-031", back: ["Ida", "qBP04-015"]);
        board.You.CheerDeck.Cards.Insert(0, board.You.Owns(Duel.Cheer(CardColor.White)));
        board.Perform("Multilingual");

        Assert.Equal(CardColor.White, Assert.Single(board.You.Stage.Back[1].Attached).Definition.Color);
    }

    [Fact]
    public void A_struggle_meal_saves_a_cheer_and_gives_strength()
    {
        var board = Board.With("qBP04-037").Against("Eva", collab: "Ida");
        var before = board.CostOf("Oh? Wanna Fight?").Count;
        board.Play("qBP04-091");

        Assert.Equal(before - 1, board.CostOf("Oh? Wanna Fight?").Count);
        Assert.False(Ability(board, board.You.Holds(Catalogue.Card("qBP04-091"))).CanPay(board.State));

        board.Answering("Ida").Perform("Oh? Wanna Fight?");

        Assert.Equal((60 + 50, 30), (board.RivalCenter.DamageTaken, board.Rival.Stage.Collab!.DamageTaken));
    }

    [Theory]
    [InlineData(3, null, "Eva")]
    [InlineData(4, null, "Ida")]
    [InlineData(6, "Ina", "Ina")]
    public void KPG_drags_a_member_into_an_empty_collab(int die, string? collab, string front)
    {
        var board = Board.With("qBP04-035").Against("Eva", collab, back: ["Ida"]).Rolling(die).Bloom("qBP04-037");

        Assert.Equal(front, board.Rival.Stage.Front().Last().TopDefinition.Name);
    }

    [Fact]
    public void Aurdell_costs_no_life()
    {
        var board = Board.With("qBP04-043").Against("Eva", back: ["Ida", "Ina"]).Weakened(10, "Ina").Answering("Ina").Perform("Aurdell");

        Assert.Equal((2, 5), (board.Rival.Stage.Count, board.Rival.Life.Count));
    }

    [Theory]
    [InlineData("qBP04-043", 0, 1)]
    [InlineData("Ida", 1, 0)]      // Gardemir keeps her company already
    public void Snow_Flower_finds_the_first_Gardemir(string center, int before, int found)
    {
        // The collab itself takes the top card.
        var board = Board.With(center, back: ["qBP04-044"]).WithDeck("qBP04-106", "Top");
        if (before > 0) board.WithAttached("qBP04-106", "qBP04-044");
        board.Answering(center, "qBP04-106").Collab("qBP04-044");

        Assert.Equal(11 - found, board.You.Deck.Count);
        Assert.Equal(before + found, Effects.AttachedNamed(board.You, "Gardemir"));
    }

    [Theory]
    [InlineData("qBP04-043", 20)]
    [InlineData("Ida", 0)]      // Gardemir belongs to somebody else
    public void A_Fleur_takes_two(string center, int damage) =>
        Assert.Equal(damage, Board.With(center, back: ["qBP04-047"]).WithAttached("qBP04-106").Collab("qBP04-047").RivalCenter.DamageTaken);

    [Fact]
    public void A_blessed_day_costs_a_cheer_and_reaches_the_back()
    {
        var board = Board.With("qBP04-048").Against("Eva", collab: "Ina", back: ["Ida"]).Answering(true, "Cheer", "Ida").Perform("May Today Be a Blessed Day");

        Assert.Equal((30, 1), (board.Rival.Stage.Back[0].DamageTaken, board.You.Archive.Count));
    }

    [Theory]
    [InlineData("qBP04-050", 20)]
    [InlineData("qBP04-058", 0)]      // no EN
    public void A_bookmark_looks_into_the_veska_Power(string top, int damage)
    {
        var board = Board.With("qBP04-053");
        var power = board.You.VeskaPower;
        power.Put(board.You.Owns(Catalogue.Card(top)));
        board.Perform("Bookmark of a Memory");

        Assert.Equal(90 + damage, board.RivalCenter.DamageTaken);
        Assert.Equal((6, top), (power.Count, power.Cards[0].Definition.CardNumber));
    }

    [Fact]
    public void Who_kneels_makes_the_Star_of_Eden_shine()
    {
        var board = Board.With(back: ["qBP04-055"]).Against("Eva", back: ["Ida"]).Rolling(3).Collab("qBP04-055");

        Assert.Equal(10, board.ArtsBonus("qBP04-055", "We Who Rule the Star of Eden!"));
    }

    [Theory]
    [InlineData(5, 1, 10)]
    [InlineData(4, 0, 11)]
    public void TarviK_assembles_in_the_hand_or_on_the_deck(int die, int hand, int deck)
    {
        var board = Board.With("qBP04-054").WithArchive("qBP04-045", "qBP04-058").Rolling(die).Bloom("qBP04-057");

        Assert.Equal((hand, deck), (board.You.Hand.Count, board.You.Deck.Count));
        Assert.Equal("qBP04-058", (hand > 0 ? board.You.Hand : board.You.Deck).Cards[^1].Definition.CardNumber);
    }

    [Fact]
    public void Every_die_of_the_turn_adds_to_her_supremacy()
    {
        var board = Board.With("qBP04-057", hand: ["Old"]).Rolling(1, 2, 3).Bloom("qBP04-059");
        Assert.Equal((2, 1), (board.You.Hand.Count, board.You.Archive.Count));

        Assert.Equal(80 + 30, board.Perform("Legend of My Supremacy").RivalCenter.DamageTaken);
    }

    [Fact]
    public void A_reversed_cheer_hurts_center_and_collab()
    {
        var board = Board.With("qBP02-044").Against("Eva", collab: "Ida");
        var lowest = board.Rival.Archive.Put(board.Rival.Owns(Duel.Cheer(CardColor.Green)));
        board.Rival.Archive.Put(board.Rival.Owns(Duel.Cheer(CardColor.Red)));
        board.Bloom("qBP04-060");
        Assert.Same(lowest, Assert.Single(board.RivalCenter.Attached));

        board.RivalCenter.Cheers(CardColor.Red);
        board.Perform("Game Streaming");

        Assert.Equal((70 + 20, 20), (board.RivalCenter.DamageTaken, board.Rival.Stage.Collab!.DamageTaken));
    }

    [Theory]
    [InlineData("qBP04-062", 30)]      // she has Myth herself
    [InlineData("Mia", 0)]
    public void Eternal_Rest_reaches_the_center(string center, int bonus)
    {
        var scythe = Catalogue.Cards.Values.First(card => card.Name == "Arkenvo Poscavel's Scythe");
        var board = Board.With(center, collab: "qBP04-062");
        board.You.Stage.Collab!.Attach(scythe);

        Assert.Equal(bonus, board.ArtsBonus(art: "One Final Drink"));
        Assert.Equal(0, Board.With(center).ArtsBonus(art: "One Final Drink"));
    }

    [Fact]
    public void One_Final_Drink_empties_one_of_two()
    {
        var board = Board.With("qBP04-062").WithDeck("1", "2").Answering("1").Perform("One Final Drink");

        Assert.Equal(["1"], Names(board.You.Archive));
        Assert.Equal("2", board.You.Deck.Cards[^1].Definition.Name);
    }

    [Fact]
    public void An_unmatched_brilliance_burns_red()
    {
        var board = Board.With("qBP04-063", back: ["Ida"]).WithCheers(CardColor.Blue, CardColor.Red).Bloom("qBP04-065");

        Assert.Equal(2, board.You.Hand.Count);
        Assert.Equal(CardColor.Red, Assert.Single(board.You.Archive.Cards).Definition.Color);
    }

    [Fact]
    public void The_Jewel_of_Emotions_changes_the_hand_once_a_turn()
    {
        var board = Board.With("qBP04-065", hand: ["1", "2"]).WithDeck("A", "B").Bloom("qBP04-066");
        Assert.Equal(["B", "A"], Names(board.You.Hand));
        Assert.Equal(["1", "2"], Names(board.You.Archive));

        board.Happens(new() { Type = GameEventType.VeskamemBloomed, Veskamem = board.Center });

        Assert.Equal(["B", "A"], Names(board.You.Hand));
    }

    [Fact]
    public void Giving_it_her_all_ends_at_30() =>
        Assert.Equal(30, Strengthened(Board.With(back: ["qBP04-070"]).WithCheers([.. Enumerable.Repeat(CardColor.Red, 5)]).Collab("qBP04-070")));

    [Theory]
    [InlineData("qBP04-023", "qBP04-020", 1)]
    [InlineData("qBP04-023", "Ida", 0)]      // no DuVARSK
    [InlineData("qBP04-079", "Ida", 1)]
    [InlineData("qBP04-088", "Ida", 1)]
    public void The_downed_leave_a_cheer(string downed, string heir, int cheers)
    {
        var board = Board.With(downed, back: [heir]).WithCheers(CardColor.Green).Suffer(200);

        // One more is the lost life.
        Assert.Equal(cheers + 1, board.You.Stage.All().Single().Attached.Count);
    }

    [Fact]
    public void One_of_her_cards_leaves_the_garden()
    {
        var board = Board.With("qBP04-077", back: ["Ida"]).WithCheers(CardColor.Green);
        board.Center.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP04-073")));

        Assert.Equal("qBP04-077", Assert.Single(board.Answering("qBP04-077").Suffer(200).You.Hand.Cards).Definition.CardNumber);
    }

    [Theory]
    [InlineData("qBP04-078", null, "qBP04-099", 1)]
    [InlineData("qBP04-078", null, "qBP04-098", 2)]
    public void A_treasure_saves_a_yellow_cheer(string center, string? collab, string tool, int yellow) =>
        Assert.Equal(yellow, Board.With(center, collab).WithAttached(tool).CostOf("Awakening of the Bronze Guardian").Count(color => color == CardColor.Yellow));

    [Fact]
    public void Shopping_takes_a_die_for_every_name()
    {
        var board = Board.With("qBP04-080", back: ["qBP04-079", "qBP04-087", "Ida"]).Rolling(4, 3, 6).Bloom("qBP04-082");

        Assert.Equal((2, 1), (board.State.DiceRolledThisTurn, board.Center.Attached.Count));
    }

    [Fact]
    public void The_best_feeling_has_a_color_of_Gen_5()
    {
        var board = Board.With("qBP04-083", back: ["qBP04-043"]);
        board.You.CheerDeck.Cards.Insert(0, board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Bloom("qBP04-085");

        Assert.Equal(CardColor.Blue, Assert.Single(board.Center.Attached).Definition.Color);
    }

    [Theory]
    [InlineData(new[] { "qBP04-008", "qBP04-032" }, true)]      // the red one is the third
    [InlineData(new[] { "qBP04-087" }, false)]      // colorless
    public void A_Two_Tone_PC_wants_two_colors_and_finds_them(string[] back, bool playable)
    {
        var board = Board.With("qBP04-020", back: back).WithDeck("qBP04-011", "qBP04-022", "qBP04-035");

        Assert.Equal(playable, Ability(board, board.You.Holds(Catalogue.Card("qBP04-089"))).CanPay(board.State));
        if (playable) Assert.Equal(["Two-Tone PC", "Ulbresca Odvarsa", "Lobrevan Brenquila"], Names(board.Play("qBP04-089").You.Hand));
    }

    [Fact]
    public void A_Work_PC_finds_a_member_and_a_companion()
    {
        var board = Board.With().WithDeck("qBP04-094", "qBP04-011", "qBP04-097", "qBP04-012").Answering("qBP04-011", "qBP04-097").Play("qBP04-090");

        Assert.Equal(["qBP04-011", "qBP04-097"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
        Assert.Equal(["qBP04-094", "qBP04-012"], board.You.Deck.Cards.Take(2).Select(card => card.Definition.CardNumber));
    }

    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(3, 0, 10)]      // she had them before
    [InlineData(1, 2, 10)]
    public void A_Maitake_Dance_ends_well_with_three_cheers(int held, int moved, int bonus)
    {
        var board = Board.With("qBP04-020", back: ["Ida"]).WithCheers([.. Enumerable.Repeat(CardColor.Green, held)]);
        board.You.Stage.Back[0].Cheers([.. Enumerable.Repeat(CardColor.Red, moved)]);
        board.Play("qBP04-094");

        Assert.Equal((held + moved, bonus), (board.Center.Attached.Count, Strengthened(board)));
    }

    [Fact]
    public void A_test_tube_wakes_a_member_for_a_cheer()
    {
        var board = Board.With("qBP04-011", back: ["qBP04-008"]).WithAttached("qBP04-097").WithCheers(CardColor.White);
        board.You.Stage.Back[0].Resting = true;
        board.UseOnStage("qBP04-097");

        Assert.False(board.You.Stage.Back[0].Resting);
        Assert.Single(board.You.Archive.Cards, Effects.IsCheer);
    }

    [Theory]
    [InlineData("qBP04-097", "Mia", 10, 1000)]
    [InlineData("qBP04-098", "qBP04-039", 10, 80)]
    [InlineData("qBP04-098", "qBP04-041", 20, 130)]
    [InlineData("qBP04-099", "qBP04-076", 10, 130)]
    [InlineData("qBP04-099", "qBP04-074", 0, 70)]      // a Debut
    [InlineData("qBP04-100", "Mia", 0, 1020)]
    [InlineData("qBP04-101", "Mia", 10, 1000)]
    [InlineData("qBP04-101", "qBP04-047", 10, 150)]
    [InlineData("qBP04-104", "qBP04-070", 0, 150)]
    [InlineData("qBP04-106", "qBP04-047", 10, 130)]
    public void Companions_strengthen(string companion, string member, int arts, int hp)
    {
        var board = Board.With(member).WithAttached(companion);

        Assert.Equal((arts, hp), (board.ArtsBonus(), board.Hp()));
    }

    [Fact]
    public void A_duck_counts_the_cheers_of_both_sides()
    {
        var board = Board.With("qBP04-070").WithAttached("qBP04-104").WithCheers([.. Enumerable.Repeat(CardColor.Red, 6)]);
        board.RivalCenter.Cheers([.. Enumerable.Repeat(CardColor.Red, 4)]);

        Assert.Equal(20, board.ArtsBonus());
    }

    [Theory]
    [InlineData(new[] { "Old" }, "Old", new[] { "Ancient Weapon" })]
    [InlineData(new[] { "Old" }, "", new[] { "Old", "Ancient Weapon" })]
    [InlineData(new string[0], "", new string[0])]
    public void An_Ancient_Weapon_returns_to_a_hand_that_holds_cards(string[] hand, string archived, string[] after)
    {
        var board = Board.With("qBP04-074", back: ["Ida"], hand: hand).WithAttached("qBP04-099").Answering(archived).Suffer(200);

        Assert.Equal(after, Names(board.You.Hand));
    }

    [Theory]
    [InlineData("qBP04-045", 0)]
    [InlineData("qBP04-044", 50)]      // a Debut
    public void Kostivah_hides_the_back(string member, int taken)
    {
        var board = Board.With(back: [member]).WithAttached("qBP04-102", member).Suffer(50, member, special: true);

        Assert.Equal(taken, board.You.Stage.Back[0].DamageTaken);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void Rervolde_rolls_once_to_slip_away(int die, bool stays)
    {
        var board = Board.With(collab: "qBP04-088").WithAttached("qBP04-103", "qBP04-088").Rolling(die).UseOnStage("qBP04-103");
        var mascot = board.You.Stage.All().Last().Attached[0];

        Assert.Equal(stays, board.You.Stage.Collab is not null);
        Assert.False(Ability(board, mascot).CanPay(board.State));
    }

    [Fact]
    public void Assistants_bring_Brenquila_a_cheer()
    {
        var board = Board.With("qBP04-011", back: ["Ida"]);
        board.You.Stage.Back[0].Cheers(CardColor.Red);
        board.Play("qBP04-105");

        Assert.Single(board.Center.Attached, Effects.IsCheer);
    }

    [Fact]
    public void A_gift_strengthens_the_art_of_its_own_member()
    {
        Board.With("qBP04-031").Against("qSD01-003").Perform("Multilingual").ShouldAddDamage(30);
        Board.With("qBP04-031").Perform("Multilingual").ShouldAddDamage(0);
        var scythe = Catalogue.Cards.Values.First(card => card.Name == "Grom-vessa").CardNumber!;
        var board = Board.With("qBP04-062").WithAttached(scythe);
        var shown = board.ArtsBonus();
        Assert.True(shown >= 30);
        board.Perform("One Final Drink").ShouldAddDamage(shown);
    }

    static int Strengthened(Board board) => board.State.GetArtsBonusUntilEndOfTurn(board.Center);

    static IEnumerable<string?> Names(Zone<CardInstance> cards) => cards.Cards.Select(card => card.Definition.Name);

    /// <summary>The first ability that can be used.</summary>
    static IActivatedAbility Ability(Board board, CardInstance card) =>
        Catalogue.Effects().AbilitiesOf(card, board.State).OfType<IActivatedAbility>().First();
}
