using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP05Tests : EngineTest
{
    [Theory]
    [InlineData("qBP05-008", 5, 0)]
    [InlineData("qBP05-012", 5, 2)]     // a 2nd is mourned with 2 cards
    [InlineData("qBP05-019", 4, 0)]     // not Gen 3
    public void Super_bad_costs_a_life_less(string downed, int lives, int drawn)
    {
        var board = Board.With(downed, back: ["Ida"], oshi: "qBP05-001").Suffer(300);

        Assert.Equal((lives, drawn), (board.You.Life.Count, board.You.Hand.Count));
    }

    [Fact]
    public void A_victory_finds_a_knight()
    {
        var board = Board.With(center: "qBP05-008", oshi: "qBP05-001").Against("Eva", back: ["Ida"]).WithDeck("qBP05-066").Weakened(10).Perform("One More Push-Up");

        Assert.Equal("qBP05-066", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
    }

    [Fact]
    public void Pembrosi_saves_the_cheer_but_not_the_member()
    {
        var board = Board.With(center: "qBP05-021", back: ["Ida", "qBP05-022"], oshi: "qBP05-002").WithCheers(CardColor.Green).Suffer(30);

        Assert.Equal([0, 0, 1], board.You.Stage.All().Select(member => member.Attached.Count));
        Assert.Equal(30, board.Center.DamageTaken);
    }

    [Fact]
    public void Kekuatan_Gremolik_takes_what_the_deck_has()
    {
        var board = Board.With(back: ["Ida"], oshi: "qBP05-002").WithDeck("qBP05-023").WithCheers(CardColor.Red);
        board.You.Stage.Back[0].Cheers(CardColor.Blue);
        board.Use("Kekuatan Gremolik");

        Assert.Equal(0, Count.Cheers(board.You));
        Assert.Equal("qBP05-023", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(6, 5)]     // 4 at the most
    [InlineData(1, 1)]
    public void Golsmund_draws_up_to_her_Plimsaro(int followers, int hand)
    {
        var board = Board.With(oshi: "qBP05-003", hand: ["1"]);
        for (var i = 0; i < followers; i++) board.WithAttached("qBP01-126");

        Assert.Equal(hand, board.Use("Legend of Golsmund").You.Hand.Count);
    }

    [Fact]
    public void A_successful_experience_archives_the_rest()
    {
        var board = Board.With(oshi: "qBP05-003");
        board.You.Deck.Cards.Clear();
        board.WithDeck("1", "qBP05-079", "2", "qBP05-030", "3").Use("Successful Experience!!!");

        Assert.Equal(["qBP05-030", "qBP05-079"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
        Assert.Equal(["3", "2", "1"], board.You.Archive.Cards.TakeLast(3).Select(card => card.Definition.Name));
    }

    [Fact]
    public void Yum_Yum_pulls_a_wounded_member_to_the_front()
    {
        var board = Board.With(center: "qBP05-041", oshi: "qBP05-004").Against("Eva", back: ["Ina", "Asa"]).Weakened(990, "Ina").Use("Yum, Yum!");

        Assert.Equal(["Ina", "Asa", "Eva"], board.Rival.Stage.All().Select(member => member.TopDefinition.Name));
        Assert.Equal(3, board.You.Hand.Count);
    }

    [Fact]
    public void Cooking_with_Hulvadra_brings_the_food_back()
    {
        var board = Board.With(center: "qBP05-054", back: ["Ida"], oshi: "qBP05-005").WithArchive("qBP05-075", "qBP05-080", "qBP05-076").Use("Cooking with Hulvadra");

        Assert.Equal(["qBP05-075", "qBP05-076"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
        Assert.Equal([40, 0], board.You.Stage.All().Select(board.State.GetArtsBonusUntilEndOfTurn));
    }

    [Theory]
    [InlineData("qBP05-059", "The One and Only", 1)]
    [InlineData("qBP05-062", "Thanks, Everyone", 3)]
    public void The_moon_is_nearer_for_Borvintel(string member, string art, int cost) =>
        Assert.Equal(cost, Board.With(member, oshi: "qBP05-006").Use("Shoot for the Moon").CostOf(art).Count);

    [Fact]
    public void Comfort_comes_from_the_back()
    {
        var board = Board.With(collab: "qBP05-063", back: ["qBP05-065", "Ida"], oshi: "qBP05-007").Use("I Want to Be Your Source of Comfort");

        Assert.Equal(["Mia", "qBP05-065", "Ida", "qBP05-063"], board.You.Stage.All().Select(member => NameOf(member.TopCard)));
    }

    [Fact]
    public void The_party_starts_with_the_cheers_of_the_center()
    {
        var board = Board.With(center: "qBP05-063", back: ["Ida"], oshi: "qBP05-007").WithCheers(CardColor.Yellow);
        board.You.Stage.Back[0].Cheers(CardColor.Red, CardColor.Red);
        board.Use("Let's Get This Party Started!");

        Assert.Equal([30, 30], board.You.Stage.All().Select(board.State.GetArtsBonusUntilEndOfTurn));
    }

    [Theory]
    [InlineData("qBP05-009", null, 30)]
    [InlineData("qBP05-011", null, 50)]             // a 1st
    [InlineData("qBP05-019", null, 50)]             // not Gen 3
    [InlineData("qBP05-009", "qBP05-008", 50)]      // herself
    public void Muscles_shield_a_young_center(string center, string? hit, int damage)
    {
        var board = Board.With(center, collab: "qBP05-008").Suffer(50, hit);

        Assert.Equal(damage, board.You.Stage.All().Sum(member => member.DamageTaken));
    }

    [Theory]
    [InlineData("qBP05-010", "The Power to Survive", 1, 30)]
    [InlineData("qBP05-010", "The Power to Survive", 0, 0)]
    [InlineData("qBP05-056", "With Love", 1, 20)]
    [InlineData("qBP05-056", "With Love", 3, 40)]
    public void Food_strengthens(string member, string art, int meals, int bonus)
    {
        var board = Board.With(member);
        for (var i = 0; i < meals; i++) board.Play("qBP05-075");

        Assert.Equal(bonus, board.ArtsBonus(art: art));

        board.State.TurnNumber++;
        Assert.Equal(0, board.ArtsBonus(art: art));
    }

    [Fact]
    public void Two_meals_make_For_Real_cheaper_also_for_a_late_guest()
    {
        var board = Board.With().Play("qBP05-075").Play("qBP05-076");
        board.You.Stage.Center = new(board.You.Owns(Catalogue.Card("qBP05-054")));

        Assert.Equal(2, board.CostOf("For Real?").Count);
    }

    [Theory]
    [InlineData("qBP05-011", "Yambrosa Is Pleased", 30)]
    [InlineData("qBP05-066", "Pure as Snow and Ice", 30)]
    [InlineData("qBP05-012", "Way of the Order", 0)]
    [InlineData("qBP05-012", "Merciful Strike", 30)]
    public void Arts_grow_with_Gen_3(string center, string art, int bonus) =>
        Assert.Equal(bonus, Board.With(center, collab: "qBP05-015", back: ["qBP05-009", "qBP05-066", "qBP05-019"]).ArtsBonus(art: art));

    [Theory]
    [InlineData(3, 4, 1)]     // an odd total
    [InlineData(3, 5, 2)]
    public void The_strongest_goddess_rolls_for_the_cards_under_her(int first, int second, int drawn)
    {
        var board = Board.With(center: "qBP05-016").Rolling(first, second);
        board.Center.Cards.InsertRange(0, [board.You.Owns(Catalogue.Card("qBP05-014")), board.You.Owns(Catalogue.Card("qBP05-015"))]);
        board.Perform("Worship Quenna Endriveth, Lastrimo!").ShouldAddDamage(10 * (first + second));

        Assert.Equal(drawn, board.You.Hand.Count);
    }

    [Fact]
    public void Nom_Nom_is_cheaper_behind_many_Pel_varns()
    {
        var board = Board.With(center: "qBP05-012", collab: "qBP05-017").WithAttached("qBP03-105").WithAttached("qBP03-105");

        Assert.Equal([CardColor.White, CardColor.Colorless], board.CostOf("Nom-Nom", "qBP05-017"));
    }

    [Fact]
    public void A_walk_with_Gremolik_heals_for_a_cheer()
    {
        var board = Board.With(center: "qBP05-021", back: ["qBP05-019"]);
        board.You.Stage.Back[0].Cheers(CardColor.Green);
        board.Center.DamageTaken = 50;
        board.Answering(true, "qBP05-021").Collab("qBP05-019");

        Assert.Equal((20, 1), (board.Center.DamageTaken, board.You.Archive.Count));
    }

    [Theory]
    [InlineData(5, 20)]
    [InlineData(6, 40)]
    public void The_relation_garden_grows_by_threes(int cheers, int bonus)
    {
        var board = Board.With(center: "qBP05-023", back: ["Ida"], oshi: "qBP05-002");
        board.You.Stage.Back[0].Cheers([.. Enumerable.Repeat(CardColor.Red, cheers)]);

        Assert.Equal(bonus, board.ArtsBonus(art: "Relation Garden"));
    }

    [Fact]
    public void An_alien_princess_profits_when_somebody_is_downed()
    {
        var board = Board.With(back: ["qBP05-023"]).Against("qSD02-002", back: ["Ida"]);
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Green)));
        board.RivalCenter.DamageTaken = 500;
        board.Play("qBP05-075");

        Assert.Single(board.You.Stage.Back[0].Attached);
    }

    [Theory]
    [InlineData(true, 1, 1)]
    [InlineData(false, 0, 0)]
    public void A_tool_buys_a_card(bool pays, int archived, int found)
    {
        var board = Board.With(center: "qBP05-025").WithAttached("qBP01-114").Answering(pays, "Plain").Bloom("qBP05-027");

        Assert.Equal((archived, found), (board.You.Archive.Count, board.You.Hand.Count));
    }

    [Theory]
    [InlineData(9, 10)]
    [InlineData(8, 0)]
    public void Cherry_blossoms_fall_into_the_archive(int archived, int bonus)
    {
        var board = Board.With(center: "qBP05-033").WithArchive([.. Enumerable.Repeat("Old", archived)]).Rolling(1);
        board.Perform("Such Wonderful Cherry Blossoms!").ShouldAddDamage(bonus);

        Assert.Equal(archived + 1, board.You.Archive.Count);
    }

    [Fact]
    public void The_waiting_Plimsaro_return_for_hand_cards()
    {
        var board = Board.With(center: "qBP05-032", hand: ["1", "2", "3"]).WithArchive("qBP01-126", "qBP01-126").Bloom("qBP05-034");

        Assert.Equal(["3", "Plimsaro", "Plimsaro"], board.You.Hand.Cards.Select(card => card.Definition.Name));
        Assert.Equal(["1", "2"], board.You.Archive.Cards.Select(card => card.Definition.Name));
    }

    [Theory]
    [InlineData(1, false, 0, 1)]
    [InlineData(2, false, 50, 0)]
    [InlineData(2, true, 50, 1)]
    [InlineData(0, true, 0, 1)]
    public void Faldremo_takes_two_cards_and_62J_returns_one(int hand, bool with62J, int special, int left)
    {
        var board = Board.With(center: "qBP05-035", hand: [.. Enumerable.Repeat("Old", hand)]);
        if (with62J) board.WithAttached("qBP03-107");
        board.Perform("Faldremo");

        Assert.Equal((80 + special, left), (board.RivalCenter.DamageTaken, board.You.Hand.Count));
    }

    [Theory]
    [InlineData("qBP05-035", 1)]
    [InlineData("Ida", 0)]       // she stands in the back
    public void Practice_ends_in_front(string center, int found)
    {
        var board = Board.With(center, back: ["qBP05-035", "Ada"]).WithDeck("qBP05-079");
        board.Suffer(300, "qBP05-035");

        Assert.Equal(found, board.You.Hand.Count);
    }

    [Theory]
    [InlineData(new[] { CardColor.Red, CardColor.Red }, 1)]
    [InlineData(new[] { CardColor.Red, CardColor.Blue }, 2)]
    public void A_boost_needs_red_and_blue(CardColor[] cheers, int gained)
    {
        var board = Board.With(center: "qBP05-037").WithCheers(cheers);
        for (var i = 0; i < 3; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.White)));
        board.Perform("Non-Limit Boost");

        Assert.Equal(3 - gained, board.You.Archive.Count);
    }

    [Fact]
    public void Double_trouble_begins_in_the_collab()
    {
        var board = Board.With(collab: "qBP05-038", back: ["qBP05-038"], oshi: "qBP05-006").Use("Liebestraume");
        Assert.Equal(70, board.ArtsBonus("qBP05-038"));

        board.You.Stage.Back.Add(new(board.You.Owns(Catalogue.Card("qBP05-034"))));
        Assert.Equal(120, board.ArtsBonus("qBP05-038"));

        var stage = board.You.Stage;
        (stage.Collab, stage.Back[0]) = (stage.Back[0], stage.Collab!);
        Assert.Equal(50, board.ArtsBonus("qBP05-038"));
    }

    [Theory]
    [InlineData("qBP05-034", 0)]
    [InlineData("qBP05-032", 70)]
    [InlineData("qBP05-031", 0)]
    public void Changing_course_hits_a_bloomed_collab(string collab, int bonus) =>
        Board.With(center: "qBP05-039").Against("Eva", collab: collab)
            .Perform("Changing Course Is Always an Option", collab == "qBP05-034" ? "Eva" : collab).ShouldAddDamage(bonus);

    [Theory]
    [InlineData(3, 3)]
    [InlineData(4, 2)]
    public void Business_friends_bloom_again_in_danger(int lives, int cards)
    {
        var board = Board.With(center: "qBP05-040", back: ["qBP05-040"], hand: ["qBP05-012", "qBP05-035"]);
        while (board.You.Life.Count > lives) board.You.Life.TakeFromTop();
        board.Bloom("qBP05-037").Collab("qBP05-040");

        Assert.Equal(cards, board.Center.Cards.Count);
    }

    [Fact]
    public void Elmiren_strikes_front_and_back_for_a_blue_cheer()
    {
        var board = Board.With(center: "qBP05-043").Against("Eva", back: ["Ida"]).WithCheers(CardColor.Blue).Perform("Can't We Keep Playing?");

        Assert.Equal([30 + 10, 10], board.Rival.Stage.All().Select(member => member.DamageTaken));
    }

    [Theory]
    [InlineData(70, 0)]
    [InlineData(80, 1)]
    public void Streaks_of_rain_bring_a_blue_cheer(int damage, int cheers)
    {
        var board = Board.With(center: "qBP05-049").Against("Eva", back: ["Ina", "Asa"]);
        board.Rival.Stage.Back[0].DamageTaken = 30;
        board.Rival.Stage.Back[1].DamageTaken = damage - 30;
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Perform("Tracing Streaks of Rain");

        Assert.Equal(1 - cheers, board.You.Archive.Count);
    }

    [Fact]
    public void An_oshi_skill_excites_Relquara()
    {
        var board = Board.With(center: "qBP05-050", oshi: "qBP05-006").Use("Liebestraume");

        Assert.Single(board.Center.Attached);
        Assert.Equal((30, 0), (board.ArtsBonus(art: "Keyboard Crusher"), board.ArtsBonus(art: "Another")));
    }

    [Theory]
    [InlineData("qBP05-051", new[] { "8", "7", "6", "1", "2", "3", "4", "5" })]
    [InlineData("qBP05-080", new[] { "6", "5", "4", "3", "2", "1" })]     // after two drawn cards
    public void Looked_at_cards_go_under_the_deck_in_reverse(string card, string[] deck)
    {
        var board = Board.With(center: "qBP05-046");
        board.You.Deck.Cards.Clear();
        board.WithDeck("1", "2", "3", "4", "5", "6", "7", "8");
        if (card == "qBP05-080") board.Play(card);
        else board.Bloom(card);

        Assert.Equal(deck, board.You.Deck.Cards.Select(other => other.Definition.Name));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(10, 0)]
    public void An_unhurt_sleepyhead_earns_a_cheer_a_turn(int damage, int cheers)
    {
        var board = Board.With(center: "qBP05-055");
        board.Center.DamageTaken = damage;
        for (var i = 0; i < 2; i++) board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End, ActingPlayer = board.Rival });

        Assert.Equal(cheers, board.Center.Attached.Count);
    }

    [Fact]
    public void Her_staff_answers_the_cards_that_Borvintel_archives()
    {
        var board = Board.With(center: "qBP05-061", hand: ["1", "2", "3", "4"]).WithAttached("qBP05-083").Perform("Unleashed Charm");

        Assert.Equal((60, 120 + 10 + 20), (board.State.GetArtsBonusUntilEndOfTurn(board.Center), board.RivalCenter.DamageTaken));
    }

    [Fact]
    public void A_canvas_takes_two_names_from_the_bottom()
    {
        var board = Board.With(back: ["qBP05-064"]).InTurn(2);
        board.You.Deck.Cards.Clear();
        board.WithDeck("qBP05-032", "qBP05-008", "qBP05-009", "qBP05-041", "qBP05-014", "1").Collab("qBP05-064");

        Assert.Equal(["qBP05-008", "qBP05-041"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
    }

    [Theory]
    [InlineData(3, 10)]
    [InlineData(4, 30)]
    public void A_lucky_stone_softens_one_blow_a_turn(int die, int damage)
    {
        var board = Board.With(collab: "qBP05-065").Rolling(die).Suffer(50);
        Assert.Equal(damage, board.Center.DamageTaken);

        Assert.Equal(damage + 50, board.Suffer(50).Center.DamageTaken);
    }

    [Theory]
    [InlineData(4, 0, 1)]
    [InlineData(5, 60, 1)]     // as many as her lives
    [InlineData(6, 60, 0)]
    public void Smiles_depend_on_the_lives(int die, int bonus, int drawn)
    {
        var board = Board.With(center: "qBP05-067").Rolling(die).Perform("Putting Smiles on Every Face");
        board.ShouldAddDamage(bonus);

        Assert.Equal(drawn, board.You.Hand.Count);
    }

    [Fact]
    public void A_colorful_stream_calls_a_namesake_back()
    {
        var board = Board.With(center: "qBP05-067", back: ["qBP05-057"]).WithArchive("qBP05-060", "qBP05-061", "qBP05-065")
            .Answering(false, new[] { "Cheer", "Cheer" }, "qBP05-060").Perform("Putting Smiles on Every Face");

        Assert.Equal(2, board.You.Stage.Back[0].Attached.Count);
        Assert.Equal("qBP05-060", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
    }

    [Theory]
    [InlineData("qBP05-069", 0)]
    [InlineData("Ida", 40)]
    public void A_brilliant_smile_is_safe_in_the_back(string member, int damage)
    {
        var board = Board.With(back: [member]).Suffer(40, member, special: true);

        Assert.Equal(damage, board.You.Stage.Back[0].DamageTaken);
    }

    [Fact]
    public void A_cafe_gives_every_member_one_mascot()
    {
        var board = Board.With(center: "qBP05-070", back: ["Ida"]).WithArchive("qBP02-089", "qBP02-090", "qBP02-091", "qBP01-114").Perform("Welcome to Yolsmund's Café");

        Assert.Equal([1, 1], board.You.Stage.All().Select(member => member.Attached.Count(Effects.IsMascot)));
        Assert.Equal(2, board.You.Archive.Count);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 100)]
    public void A_king_wants_four_things(int things, int bonus)
    {
        var board = Board.With(center: "qBP05-070", back: ["Ida"], oshi: "qBP05-007").WithCheers(CardColor.Red);
        for (var i = 0; i < things; i++) board.WithAttached(i == 0 ? "qBP01-114" : "qBP01-126", "Ida");

        Assert.Equal(bonus, board.ArtsBonus(art: "King and Café Manager"));
    }

    [Fact]
    public void A_cold_day_picks_one_of_three_cheers_and_turns_the_others_over()
    {
        var board = Board.With(back: ["qBP05-073"]);
        board.You.CheerDeck.Cards.Clear();
        CardColor[] colors = [CardColor.Red, CardColor.Green, CardColor.Blue, CardColor.Yellow];
        foreach (var color in colors) board.You.CheerDeck.Put(board.You.Owns(Duel.Cheer(color)));
        board.Collab("qBP05-073");

        Assert.Equal(CardColor.Yellow, Assert.Single(board.You.Stage.Collab!.Attached).Definition.Color);
        Assert.Equal([CardColor.Blue, CardColor.Green, CardColor.Red], board.You.CheerDeck.Cards.Select(cheer => cheer.Definition.Color!.Value));
        Assert.Single(board.You.Hand.Cards);
    }

    [Fact]
    public void So_many_friends_come_from_the_bottom_of_the_deck()
    {
        var board = Board.With(center: "qBP05-062");
        board.You.Deck.Cards.Clear();
        board.WithDeck("qBP05-057", "qBP03-053", "qBP05-060", "qBP05-059", "qBP05-060").Bloom("qBP05-062");

        Assert.Equal(["qBP05-060", "qBP05-059"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
    }

    [Theory]
    [InlineData("qBP05-041", 1)]
    [InlineData("Ida", 0)]       // no GAMERS, no question
    public void Falling_for_Elmiren_sends_a_cheer_to_a_friend(string friend, int cheers)
    {
        var board = Board.With(center: "qBP05-045", back: [friend]);
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Perform("Why Not Try Falling for Me?").ShouldAddDamage(20);

        Assert.Equal(cheers, board.You.Stage.Back[0].Attached.Count);
    }

    [Theory]
    [InlineData("3", new[] { "1", "2", "3" })]
    [InlineData("", new[] { "3", "1", "2" })]
    public void The_top_card_stays_or_goes(string marked, string[] deck)
    {
        var board = Board.With(back: ["qBP05-068"]).WithAttached("qBP02-089", "qBP05-068");
        board.You.Deck.Cards.Clear();
        // The collab itself pays with the top card.
        board.WithDeck("1", "2", "3", "Power").Answering(marked).Collab("qBP05-068");

        Assert.Equal(deck, board.You.Deck.Cards.Select(card => card.Definition.Name));
    }

    [Theory]
    [InlineData(0, 2, 0)]
    [InlineData(4, 1, 1)]      // there is room for one only, who costs no card
    [InlineData(5, 0, 1)]
    public void A_friendly_PC_calls_two(int friends, int placed, int hand)
    {
        var board = Board.With(back: [.. Enumerable.Repeat("Ida", friends)], hand: ["1"]).WithDeck("qBP05-025", "qBP05-040", "qBP05-041").Play("qBP05-074");

        Assert.Equal((friends + placed, hand), (board.You.Stage.Back.Count, board.You.Hand.Count));
        if (hand == 0) Assert.False(board.You.Deck.Cards[0].FaceUp);
    }

    [Theory]
    [InlineData(4, 4, 1)]
    [InlineData(4, 5, 0)]      // as many lives as the rival
    [InlineData(2, 4, 0)]      // long ago
    public void DIYZormenda_helps_the_weaker_side(int downedInTurn, int lives, int cheers)
    {
        var board = Board.With();
        board.You.LastDownedOnOpponentTurn = downedInTurn;
        while (board.You.Life.Count > lives) board.You.Life.TakeFromTop();
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));
        board.Play("qBP05-079");

        Assert.Equal((2, cheers), (board.You.Hand.Count, board.Center.Attached.Count));
    }

    [Theory]
    [InlineData("qBP05-081", "qBP05-010", 30)]
    [InlineData("qBP05-081", "qBP05-009", 10)]
    [InlineData("qBP05-082", "qBP05-026", 10)]
    [InlineData("qBP05-084", "qBP05-072", 20)]      // beside Lidronels
    [InlineData("qBP05-084", "qBP05-073", 10)]
    public void Tools_know_their_masters(string tool, string member, int bonus)
    {
        var board = Board.With(member, back: ["Ida"]).WithAttached(tool).WithAttached("qBP03-112", "Ida").WithCheers(CardColor.Red, CardColor.Red, CardColor.Red);

        Assert.Equal(bonus, board.ArtsBonus(art: "Any"));
    }

    [Fact]
    public void Avilkor_makes_the_opponent_pay()
    {
        var board = Board.With(center: "qBP05-037", back: ["Ida"]).Against("Eva", hand: ["1", "2"]).WithAttached("qBP05-085");
        Assert.Equal(140, board.Hp());
        board.Suffer(140);

        Assert.Equal("1", Assert.Single(board.Rival.Archive.Cards).Definition.Name);
    }

    [Fact]
    public void Rarvessa_draws_once_a_turn()
    {
        var board = Board.With(center: "qBP05-049").WithAttached("qBP05-086").Against("Eva", back: ["qSD02-002", "qSD02-002"]);
        foreach (var member in board.Rival.Stage.Back) member.DamageTaken = 500;
        board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.Performance });

        Assert.Single(board.You.Hand.Cards);
    }

    [Theory]
    [InlineData("qBP05-057", 1)]
    [InlineData("Ida", 0)]
    public void Oskerling_hands_one_cheer_on_to_a_singer(string heir, int cheers)
    {
        var board = Board.With(center: "qBP05-059", back: [heir]).WithAttached("qBP05-087").WithCheers(CardColor.Red, CardColor.Blue).Suffer(200);

        // The lost life is another cheer for whoever is left.
        Assert.Equal(cheers + 1, board.You.Stage.Back[0].Attached.Count);
    }

    [Fact]
    public void The_backpack_strengthens_its_own_art_and_the_collab()
    {
        var board = Board.With("qBP05-072", "Ida").WithCheers(CardColor.Yellow, CardColor.Yellow, CardColor.Yellow, CardColor.Yellow);
        board.Perform("A Different Colored Backpack from Yours").ShouldAddDamage(50);
        Assert.Equal(50, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Collab!));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Each_Oskerling_hands_on_a_cheer_as_long_as_there_is_one(int cheers)
    {
        var board = Board.With(back: ["qBP09-075"]).WithAttached("qBP05-087").WithAttached("qBP05-087")
            .WithCheers([.. Enumerable.Repeat(CardColor.Blue, cheers)]).Answering().Suffer(1000);

        Assert.Equal(cheers, board.You.Stage.All().Single().Attached.Count(Effects.IsBlueCheer));
        Assert.Equal(cheers, board.Questions.Count);
    }

    static string NameOf(CardInstance card) => card.Definition.CardNumber is ['q', ..] number ? number : card.Definition.Name!;
}
