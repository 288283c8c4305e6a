using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP01Tests : EngineTest
{
    [Theory]
    [InlineData(980, 950)]     // too little HP left: she gains some
    [InlineData(0, 950)]
    public void Squish_Squish_leaves_50_HP(int before, int after)
    {
        var board = Board.With(oshi: "qBP01-001").Against("Eva");
        board.RivalCenter.DamageTaken = before;

        Assert.Equal(after, board.Use("Squish Squish").RivalCenter.DamageTaken);
    }

    [Fact]
    public void Guardian_of_Civilization_guards_Promise_only()
    {
        Assert.Equal(10, Board.With(center: "qBP01-016", oshi: "qBP01-002").Suffer(60).Center.DamageTaken);
        Assert.Equal(60, Board.With(center: "qBP01-022", oshi: "qBP01-002").Suffer(60).Center.DamageTaken);
    }

    [Fact]
    public void Survival_Power_arms_a_green_member()
    {
        var board = Board.With(back: ["qBP01-032"], oshi: "qBP01-003").WithDeck("qBP01-114").Answering("qBP01-114").Use("Survival Power");

        Assert.Equal("Stone Axe", Assert.Single(board.You.Stage.Back[0].Attached).Definition.Name);
    }

    [Fact]
    public void Lucky_Rabbit_makes_all_dice_of_the_turn_6() =>
        Board.With(center: "qBP01-043", oshi: "qBP01-004").Rolling(1, 2, 3).Use("Lucky Rabbit").Perform("Operation: Bunnify Humanity").ShouldAddDamage(180);

    [Fact]
    public void Little_Wild_Rabbits_save_the_green_cheers()
    {
        var board = Board.With(back: ["Ida"], oshi: "qBP01-004").WithCheers(CardColor.Green, CardColor.Red, CardColor.Green).Suffer(1000);

        // The third cheer is the lost life.
        Assert.Equal(2, board.You.Stage.Back[0].Attached.Count(cheer => cheer.Definition.Color == CardColor.Green));
        Assert.Single(board.You.Archive.Cards, Effects.IsCheer);
    }

    [Fact]
    public void The_commanding_officer_buys_the_cards_of_Hawk_Rave_back()
    {
        var board = Board.With(center: "qBP01-061", oshi: "qBP01-005", hand: ["1", "2", "3"]).Perform("Hawk Rave");

        Assert.Equal(80 + 60, board.RivalCenter.DamageTaken);
        Assert.Equal((3, 2, 3), (board.You.Hand.Count, board.You.VeskaPower.Count, board.You.Archive.Count));
    }

    [Fact]
    public void A_phoenix_rises_from_the_ashes_once()
    {
        var board = Board.With(center: "qBP01-065", back: ["Ida", "Ada"], oshi: "qBP01-006");
        var phoenix = board.Center.TopCard;
        board.Center.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP01-062")));
        board.Suffer(200);

        Assert.Equal((2, 5), (board.You.Hand.Count, board.You.Life.Count));

        board.You.Hand.Remove(phoenix);
        board.You.Stage.Center = new(phoenix);
        board.Suffer(200);

        Assert.Contains(phoenix, board.You.Archive.Cards);
    }

    [Fact]
    public void A_Comet_follows_the_Shooting_Star_into_the_back()
    {
        var board = Board.With(center: "qBP01-079", oshi: "qBP01-007").Against("Eva", back: ["Ida"]).Perform("Afterimage Pose");

        Assert.Equal((50, 50 + 50), (board.RivalCenter.DamageTaken, board.Rival.Stage.Back[0].DamageTaken));
    }

    [Fact]
    public void Rainmaking_deals_five_cheers_out_in_turn()
    {
        var board = Board.With(center: "qBP01-082", back: ["Ida", "qBP01-024"], oshi: "qBP01-008");
        for (var i = 0; i < 7; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Use("Rainmaking");

        Assert.Equal([3, 0, 2], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Fact]
    public void Rain_Shamanism_answers_a_burnt_cheer()
    {
        var board = Board.With(center: "qBP01-087", oshi: "qBP01-008").Against("Eva", back: ["Ida"]).Answering(true, "Cheer", true, "Ida").Perform("Rain Mantra");

        Assert.Equal(40, board.Rival.Stage.Back[0].DamageTaken);
    }

    [Fact]
    public void KonElvinoth_hits_no_collab()
    {
        var board = Board.With(center: "qBP01-009").Against("Eva", collab: "Ida");

        Assert.True(Allows(board, board.RivalCenter));
        Assert.False(Allows(board, board.Rival.Stage.Collab!));

        static bool Allows(Board board, VeskamemStack target) =>
            ArtsRules.IsValidTarget(board.State, Catalogue.Effects(), board.Center, "KonElvinoth~", board.Rival, target);
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void Idol_Nivrenta_finds_a_mascot_on_a_low_roll(int die, int mascots)
    {
        var board = Board.With(center: "qBP01-009").WithDeck("qBP01-116").Rolling(die).Bloom("qBP01-012");

        Assert.Equal(mascots, board.Center.Attached.Count);
    }

    [Fact]
    public void Angels_Work_costs_no_life()
    {
        var board = Board.With(center: "qBP01-009").Against("qBP01-010", back: ["Ida"]);
        board.RivalCenter.DamageTaken = 30;
        board.Bloom("qBP01-013");

        Assert.Equal((1, 5), (board.Rival.Stage.Count, board.Rival.Life.Count));
    }

    [Theory]
    [InlineData(950, 4)]
    [InlineData(960, 3)]     // 50 more than she had
    public void Wings_Darker_than_Black_take_a_second_life(int before, int lives)
    {
        var board = Board.With(center: "qBP01-014").Against("Eva", back: ["Ida"]);
        board.RivalCenter.DamageTaken = before;
        board.Perform("Wings Darker than Black");

        Assert.Equal(lives, board.Rival.Life.Count);
    }

    [Theory]
    [InlineData(1, 4, 160)]     // odd, then even
    [InlineData(2, 1, 80)]
    public void Not_gonna_stop_repeats_itself_on_an_odd_roll(int first, int second, int damage) =>
        Assert.Equal(damage, Board.With(center: "qBP01-023").Rolling(first, second).Perform("Not gonna stop").RivalCenter.DamageTaken);

    [Theory]
    [InlineData(1, 0, 50)]
    [InlineData(2, 50, 100)]
    public void V7_rolls_once_a_turn(int die, int first, int second)
    {
        var board = Board.With(collab: "qBP01-027").Rolling(die).Suffer(50, "qBP01-027");
        Assert.Equal(first, board.You.Stage.Collab!.DamageTaken);

        Assert.Equal(second, board.Suffer(50, "qBP01-027").You.Stage.Collab!.DamageTaken);
    }

    [Theory]
    [InlineData("qBP01-031", "Power of Promise", 20 + 60)]      // her axe, herself and two others with Promise
    [InlineData("qBP01-037", "Secret Shared Key", 20 + 50)]
    [InlineData("qBP01-055", "Relation Sky", 20)]               // nobody else has ID
    public void Arts_grow_with_the_stage(string center, string art, int bonus) =>
        Assert.Equal(bonus, Board.With(center, back: ["qBP01-015", "qBP01-072"]).WithAttached("qBP01-114").ArtsBonus(art: art));

    [Fact]
    public void A_bundle_of_cheers_ends_at_100()
    {
        var board = Board.With(collab: "qBP01-051");
        board.You.Stage.Collab!.Cheers([.. Enumerable.Repeat(CardColor.Green, 7)]);

        Assert.Equal(100, board.ArtsBonus("qBP01-051", "A Bundle of Cheers"));
    }

    [Fact]
    public void Garden_of_Hope_renews_the_veska_Power()
    {
        var board = Board.With(back: ["qBP01-031"]).Collab("qBP01-031");

        // The collab itself has made a sixth card of power.
        Assert.Equal((1, 6), (board.You.Hand.Count, board.You.VeskaPower.Count));
    }

    [Theory]
    [InlineData("qBP01-042", "It's Heweree", new[] { 4 }, 40)]
    [InlineData("qBP01-038", "Fobrevan~!", new[] { 4 }, 20)]
    [InlineData("qBP01-038", "Fobrevan~!", new[] { 3 }, 0)]
    [InlineData("qBP01-043", "Operation: Bunnify Humanity", new[] { 1, 2, 6 }, 90)]
    public void Dice_add_to_arts(string center, string art, int[] dice, int bonus) =>
        Board.With(center).Rolling(dice).Perform(art).ShouldAddDamage(bonus);

    [Fact]
    public void Pioneers_move_cheers_apart()
    {
        var board = Board.With(center: "qBP01-044", back: ["Ida", "Ada"]).WithCheers(CardColor.Red, CardColor.Green)
            .Answering(new[] { "Cheer", "Cheer" }, "Ida", "Ada").Bloom("qBP01-046");

        Assert.Equal([0, 1, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Fact]
    public void Zelkar_15_gives_every_member_one_cheer()
    {
        var board = Board.With(center: "qBP01-024", back: ["Ida", "qBP01-055"]);
        for (var i = 0; i < 4; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Collab("qBP01-055");

        Assert.Equal([1, 1, 0], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Fact]
    public void A_Majestic_Phoenix_calls_the_six_lowest_members_back()
    {
        var board = Board.With(center: "qBP01-067").WithArchive("1", "2", "qBP01-102", "3", "4", "5", "6", "7", "8").Perform("Majestic Phoenix");
        board.ShouldAddDamage(80);

        Assert.Equal(["Idol Microphone", "7", "8"], board.You.Archive.Cards.Select(card => card.Definition.Name));
    }

    [Theory]
    [InlineData("qBP01-126", true)]
    [InlineData("qBP01-122", false)]
    public void Codependency_needs_Plimsaro(string fan, bool usable)
    {
        var board = Board.With(center: "qBP01-070").WithAttached(fan);

        Assert.Equal(usable, ArtsRules.CanUse(board.State, Catalogue.Effects(), board.Center, "Codependency"));
    }

    [Fact]
    public void Chaos_Shuffle_changes_both_hands()
    {
        var board = Board.With(back: ["qBP01-075"], hand: ["1", "2"]).Against("Eva", hand: ["3"]).WithDeck("A", "B", "C").Collab("qBP01-075");

        Assert.Equal(["B", "A"], board.You.Hand.Cards.Select(card => card.Definition.Name));
        Assert.Equal(["2", "1"], board.You.Deck.Cards.Take(2).Select(card => card.Definition.Name));
        Assert.Equal("3", board.Rival.Deck.Cards[0].Definition.Name);
    }

    [Theory]
    [InlineData(1, 40, 90)]      // down she would be, had she no bonus
    [InlineData(1, 30, 30)]
    [InlineData(2, 40, 40)]
    public void A_snowy_mountain_finishes_the_wounded_off(int die, int before, int after)
    {
        var board = Board.With(back: ["qBP01-080"]).Against("Eva", back: ["qBP01-011"]).Rolling(die);
        var wounded = board.Rival.Stage.Back[0];
        wounded.DamageTaken = before;
        board.Collab("qBP01-080");

        Assert.Equal(after, wounded.DamageTaken);
    }

    [Fact]
    public void A_Shining_Comet_burns_two_cheers_for_the_cards_under_her()
    {
        var board = Board.With(center: "qBP01-081");
        board.Center.Cards.InsertRange(0, [board.You.Owns(Catalogue.Card("qBP01-076")), board.You.Owns(Catalogue.Card("qBP01-079"))]);
        board.Perform("Shining Comet").ShouldAddDamage(120);

        Assert.Equal([CardColor.Blue, CardColor.Blue], board.You.Archive.Cards.Select(card => card.Definition.Color!.Value));
    }

    [Fact]
    public void A_Wave_Mantra_returns_what_the_back_has_suffered()
    {
        var board = Board.With(center: "qBP01-087").Against("Eva", back: ["Ida", "Ada"]);
        board.Rival.Stage.Back[0].DamageTaken = 30;
        board.Rival.Stage.Back[1].DamageTaken = 20;

        board.Perform("Wave Mantra").ShouldAddDamage(50);
    }

    [Fact]
    public void Fast_Forward_blooms_a_new_Debut()
    {
        var board = Board.With(center: "qBP01-095", back: ["qBP01-092", "qBP01-093"], hand: ["qBP01-094"]);
        board.You.Stage.Back[1].PlacedOnStageThisTurn = true;
        board.Perform("Fast Forward");

        Assert.Equal([1, 2], board.You.Stage.Back.Select(member => member.Cards.Count));
    }

    [Fact]
    public void Rewind_leaves_the_Debut_with_her_cheers()
    {
        var board = Board.With(back: ["qBP01-095"]).Against("Eva", back: ["qBP01-023"]);
        var member = board.Rival.Stage.Back[0];
        member.Cards.InsertRange(0, [board.Rival.Owns(Catalogue.Card("qBP01-021")), board.Rival.Owns(Catalogue.Card("qBP01-022"))]);
        member.Cheers(CardColor.White);
        member.DamageTaken = 70;
        board.Collab("qBP01-095");

        Assert.Equal(("qBP01-021", 0, 1), (Assert.Single(member.Cards).Definition.CardNumber, member.DamageTaken, member.Attached.Count));
        Assert.Equal(["qBP01-022", "qBP01-023"], board.Rival.Hand.Cards.Select(card => card.Definition.CardNumber));
    }

    [Theory]
    [InlineData("qBP01-106", true)]
    [InlineData("qBP01-108", false)]
    public void Events_change_a_center(string support, bool own)
    {
        var board = Board.With("Mia", back: ["Ida", "Ada"]).Against("Eva", back: ["Ina", "Asa"]).Play(support);

        Assert.Equal(own ? ["Ida", "Ada", "Mia"] : ["Mia", "Ida", "Ada"], Names(board.You));
        Assert.Equal(own ? ["Eva", "Ina", "Asa"] : ["Ina", "Asa", "Eva"], Names(board.Rival));

        static IEnumerable<string?> Names(Player player) => player.Stage.All().Select(member => member.TopDefinition.Name);
    }

    [Theory]
    [InlineData("qBP01-003", "qBP01-033", 1)]     // green, as the oshi
    [InlineData("qBP01-003", "qBP01-037", 0)]     // a 2nd
    [InlineData("qBP01-001", "qBP01-033", 0)]
    public void A_gaming_PC_costs_power_and_finds_the_color_of_the_oshi(string oshi, string card, int found)
    {
        var board = Board.With(oshi: oshi).WithDeck(card).Play("qBP01-103");

        Assert.Equal((found, 4), (board.You.Hand.Count, board.You.VeskaPower.Count));
    }

    [Theory]
    [InlineData("qBP01-102", "qBP03-046")]
    [InlineData("qBP01-103", "qBP01-033")]
    public void A_search_ends_alike_when_it_runs_step_by_step(string support, string found)
    {
        Assert.Equal(Play(stepwise: false), Play(stepwise: true));

        string Play(bool stepwise)
        {
            var board = Board.With(oshi: "qBP01-003", hand: [support]).WithDeck("1", "2", found, "3");
            var card = board.You.Hand.Cards[0];
            if (stepwise)
            {
                var session = new ExplicitEffectSession(new PilotEffectProgram(board.State, card, "pilot-1"));
                for (session.Advance(); !session.Complete;) session.Submit(session.DefaultReply());
            }
            else
            {
                Catalogue.Effects().AbilitiesOf(card, board.State).OfType<IActivatedAbility>().Single().Resolve(board.State);
            }
            Assert.Equal(found, board.You.Hand.Cards[1].Definition.CardNumber);
            var names = board.You.Hand.Cards.Concat(board.You.Deck.Cards).Select(other => other.Definition.Name);
            return string.Join(", ", names.Append($"{((DiceRandom)board.State.Rng).Calls} draws"));
        }
    }

    [Fact]
    public void Only_the_first_smack_needs_no_die()
    {
        var board = Board.With(oshi: "qBP01-002").Against("Eva");
        board.RivalCenter.Cheers(CardColor.Red, CardColor.Red, CardColor.Red, CardColor.Red);

        Assert.Equal(2, board.Rolling(6).Play("qBP01-110").RivalCenter.Attached.Count);
        Assert.Equal(2, board.Play("qBP01-110").RivalCenter.Attached.Count);
        Assert.Single(board.Rolling(3).Play("qBP01-110").RivalCenter.Attached);
    }

    [Fact]
    public void A_Stone_Axe_hurts_and_pays_a_healed_Lembrino_once_a_turn()
    {
        var board = Board.With(center: "qBP01-034", back: ["qBP01-036"]).WithAttached("qBP01-114").Perform("Three-Toed Stomp");
        board.ShouldAddDamage(20);
        Assert.Equal(10, board.Center.DamageTaken);

        board.State.CurrentPhase = Phase.Main;
        board.Collab("qBP01-036");

        Assert.Equal((0, 1), (board.Center.DamageTaken, board.You.Hand.Count));
    }

    static readonly Dictionary<string, Func<Board, Board>> Healers = new()
    {
        ["her bloom"] = board => board.Bloom("qBP01-037"),
        ["her mascot"] = board => board.WithAttached("qBP01-119").Perform("Three-Toed Stomp"),
        ["her Debut"] = board => board.Rolling(1).Collab("qBP01-033"),
        ["her oshi"] = board => board.Use("Song of the Earth"),
        ["a lunch"] = board => board.Play("qBP08-097"),
    };

    public static TheoryData<string> WhoHeals => [.. Healers.Keys];

    [Theory]
    [MemberData(nameof(WhoHeals))]
    public void A_Stone_Axe_pays_whoever_heals_Lembrino(string healer)
    {
        var board = Board.With(center: "qBP01-034", back: ["qBP01-033"], oshi: "qBP01-003").WithAttached("qBP01-114");
        board.Center.DamageTaken = 40;

        Assert.Single(Healers[healer](board).You.Hand.Cards);
    }

    [Theory]
    [InlineData("qBP01-116", "qBP01-009", 50, 20)]      // strikes back
    [InlineData("qBP01-117", "qBP01-015", 20, 0)]       // leaves
    [InlineData("qBP01-121", "qBP01-062", 40, 0)]
    [InlineData("qBP01-126", "qBP01-068", 60, 0)]       // a cheer that hurts
    [InlineData("qBP01-126", "qBP01-009", 50, 0)]
    public void Companions_answer_damage(string companion, string member, int taken, int returned)
    {
        var board = Board.With(member).WithAttached(companion).Suffer(50);

        Assert.Equal((taken, returned), (board.Center.DamageTaken, board.RivalCenter.DamageTaken));
        Assert.Equal(companion == "qBP01-117" ? 0 : 1, board.Center.Attached.Count);
    }

    [Theory]
    [InlineData("qBP01-118", "qBP01-021", true)]
    [InlineData("qBP01-118", "qBP01-009", false)]
    [InlineData("qBP01-126", "qBP01-068", true)]
    public void Some_companions_count_as_cheers(string companion, string member, bool counts)
    {
        var board = Board.With(member, back: ["Ida"]).Play(companion);
        var card = Assert.Single(board.Center.Attached);

        Assert.Equal(counts, ArtsCost.CanPay(board.Center, [CardColor.Colorless], board.State, Catalogue.Effects(), null));
        board.Center.Attached.Remove(card);
        Assert.False(card.CountsAsCheer);
    }

    [Theory]
    [InlineData("qBP01-122", "qBP01-032", "qBP01-033", 2)]     // one is the lost life
    [InlineData("qBP01-122", "qBP01-032", "Ida", 1)]
    [InlineData("qBP01-124", "qBP01-044", "Ida", 2)]
    public void Fans_leave_a_cheer_behind(string fan, string downed, string heir, int cheers)
    {
        var board = Board.With(downed, back: [heir]).WithAttached(fan).WithCheers(CardColor.Red).Suffer(100);

        Assert.Equal(cheers, board.You.Stage.Back[0].Attached.Count);
    }

    [Fact]
    public void Lastrimo_leaves_for_a_better_die()
    {
        var board = Board.With(center: "qBP01-042").WithAttached("qBP01-123").Rolling(1, 6).Perform("It's Heweree");
        board.ShouldAddDamage(60);

        Assert.Equal("Lastrimo", Assert.Single(board.You.Archive.Cards).Definition.Name);
    }

    [Fact]
    public void ZVT_changes_a_card_when_it_is_played()
    {
        var board = Board.With(center: "qBP01-062", hand: ["Old"]).WithDeck("New").Play("qBP01-125");

        Assert.Equal("New", Assert.Single(board.You.Hand.Cards).Definition.Name);
    }
}
