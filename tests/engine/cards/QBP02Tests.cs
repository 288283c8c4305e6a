using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP02Tests : EngineTest
{
    [Fact]
    public void Marvu_Indonesia_takes_her_generation_off_the_top()
    {
        var board = Board.With().WithDeck("qBP02-018", "qBP02-019", "Ida", "qBP02-020", "Uma").Play("qBP02-081");

        Assert.Equal(["qBP02-019", "qBP02-020"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber).Order());
    }

    [Theory]
    [InlineData(4, new[] { 2, 1 }, 3)]
    [InlineData(4, new[] { 2, 4 }, 4)]
    [InlineData(3, new[] { 2, 1 }, 4)]      // one die for two mascots
    public void TAVLORANT_rolls_for_the_mascots_once_somebody_was_downed(int mascots, int[] dice, int lives)
    {
        var board = Board.With(center: "qBP02-010", oshi: "qBP02-001").Against("Eva", back: ["Ida"]).Weakened(10);
        for (var i = 0; i < mascots; i++) board.WithAttached("qBP02-098");
        Assert.ThrowsAny<Exception>(() => board.Use("TAVLORANT"));
        board.Perform("Five-Ribbon Braid").State.CurrentPhase = Phase.Main;

        Assert.Equal(lives, board.Rolling(dice).Use("TAVLORANT").Rival.Life.Count);
    }

    [Fact]
    public void HALU_trades_a_green_cheer()
    {
        var board = Board.With(back: ["Ida"], oshi: "qBP02-002").WithCheers(CardColor.Green, CardColor.White).Answering("Ida").Use("HALU");

        Assert.Equal([[CardColor.White], [CardColor.Red]], board.You.Stage.All().Select(member => member.Attached.Select(cheer => cheer.Definition.Color!.Value)));
    }

    [Fact]
    public void A_Vibrant_Banquet_pays_for_the_colors_of_each_member()
    {
        var board = Board.With("qBP02-018", back: ["qBP02-048", "Ida"], oshi: "qBP02-002")
            .WithCheers(CardColor.Green, CardColor.Green, CardColor.White).Use("Vibrant Banquet");

        Assert.Equal([40, 0, 0], board.You.Stage.All().Select(board.State.GetArtsBonusUntilEndOfTurn));
    }

    [Fact]
    public void A_captain_blooms_twice_and_sets_sail()
    {
        var board = Board.With("qBP02-028", oshi: "qBP02-003", hand: ["qBP02-033"]).Bloom("qBP02-030").Use("Ahoy!");
        Assert.Equal(["qBP02-028", "qBP02-030", "qBP02-033"], board.Center.Cards.Select(card => card.Definition.CardNumber));
        var dealt = board.RivalCenter.DamageTaken;

        Assert.Equal(dealt + 100, board.Use("Set Sail~!").RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData(true, "B", 1)]      // only the paid power
    [InlineData(false, "Plain", 4)]
    public void Poe_Poe_Poe_keeps_all_three_cards_or_none(bool keep, string top, int archived)
    {
        var board = Board.With("qBP02-035", oshi: "qBP02-004").WithDeck("A", "B", "C")
            .Answering(keep ? new[] { "C", "A", "B" } : "").Use("Poe Poe Poe~");

        Assert.Equal((top, archived), (board.You.Deck.Cards[^1].Definition.Name, board.You.Archive.Count));
    }

    [Fact]
    public void The_Life_Reset_Button_leaves_supports_in_the_archive()
    {
        var board = Board.With(oshi: "qBP02-004", hand: ["1", "2"]).WithArchive("3", "qBP02-080").Use("Life Reset Button");

        // Ten cards, the hand, an archived member and two of veska Power, of which two were drawn again.
        Assert.Equal((2, 13, 1), (board.You.Hand.Count, board.You.Deck.Count, board.You.Archive.Count));
    }

    [Theory]
    [InlineData(1, 6, 5)]      // a low die is rolled again
    [InlineData(4, 1, 6)]      // a good one is kept
    public void Heeeyyyyy_rolls_low_dice_again(int first, int second, int power)
    {
        var board = Board.With(back: ["qBP02-043"], oshi: "qBP02-005").WithDeck("qBP02-087", "Power").Rolling(first, second).Collab("qBP02-043");

        Assert.Equal((1, power), (board.You.Hand.Count, board.You.VeskaPower.Count));
    }

    [Fact]
    public void Gervaskos_Amazing_Magic_follows_an_art_of_the_purple_center()
    {
        var board = Board.With("qBP02-044", oshi: "qBP02-005");
        board.RivalCenter.Cheers(CardColor.Red, CardColor.Blue);
        Assert.ThrowsAny<Exception>(() => board.Use("Gervasko's Amazing Magic"));
        board.Perform("Potion Juggling").State.CurrentPhase = Phase.Main;

        Assert.Equal(30 + 100, board.Use("Gervasko's Amazing Magic").RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData("qBP02-048", "qBP02-050", 2)]
    [InlineData("qBP02-048", "qBP02-053", 1)]      // no Debut leaps to the 2nd level
    [InlineData("qBP02-042", "qBP02-044", 1)]      // not ID Gen 2
    public void Zombie_Tactics_bloom_from_the_archive(string center, string archived, int cards) =>
        Assert.Equal(cards, Board.With(center, oshi: "qBP02-006").WithArchive(archived).Use("Zombie Tactics").Center.Cards.Count);

    [Fact]
    public void Azuldren_revives_no_DOLu_out_of_turn()
    {
        var board = Board.With("qBP01-045", oshi: "qBP02-006").WithArchive("qBP01-047");
        while (board.You.Life.Count > 3) board.You.Life.TakeFromTop();
        board.Use("Azuldren Revives");

        Assert.Equal((2, 1), (board.You.Hand.Count, board.Center.Cards.Count));
    }

    [Fact]
    public void Sampling_trades_two_cards_for_members_with_EN()
    {
        var board = Board.With(oshi: "qBP02-007", hand: ["1", "2", "3"]).WithArchive("qBP02-056", "qBP02-050", "qBP02-057").Use("Sampling");

        Assert.Equal(["3", "Arkenvo Poscavel", "Arkenvo Poscavel"], board.You.Hand.Cards.Select(card => card.Definition.Name));
    }

    [Fact]
    public void Reapers_Rap_repeats_one_art()
    {
        var board = Board.With("qBP02-056", oshi: "qBP02-007").Use("Reaper's Rap").Perform("Sidelong Verse");

        Assert.Equal(60, board.RivalCenter.DamageTaken);
    }

    [Theory]
    [InlineData("qBP02-013", "Mascots Feast", 20)]
    [InlineData("qBP02-022", "Spicy Night", 20)]
    [InlineData("qBP02-023", "Peacock Dance", 40)]
    [InlineData("qBP02-033", "You Guys~? Isn't Your Captain Cute?", 20)]
    [InlineData("qBP02-052", "In the Name of Justice, I Shall", 20)]
    [InlineData("qBP02-053", "Calculated Strategy", 0)]      // the only 2nd
    [InlineData("qBP02-054", "First Disciple of the Grim Reaper", 10)]
    [InlineData("qBP02-058", "Dead Beat", 30)]
    [InlineData("qBP02-059", "Featuring Myth", 40)]
    [InlineData("qBP02-065", "Hiya darlings!", 10)]
    public void Arts_grow_with_stage_and_archive(string center, string art, int bonus) =>
        Assert.Equal(bonus, Board.With(center).WithAttached("qBP02-098").WithCheers(CardColor.Purple, CardColor.Red)
            .WithArchive("qBP02-054", "qBP02-055", "qBP02-056", "qBP02-061", "qBP02-080").ArtsBonus(art: art));

    [Fact]
    public void Gen_3_Power_ends_at_80()
    {
        var board = Board.With("qBP02-014", collab: "qBP02-017", back: ["qBP02-014", "qBP02-028", "qBP02-028", "qBP02-073"]);

        Assert.Equal(80, board.ArtsBonus("qBP02-017", "Gen 3 Power"));
    }

    [Fact]
    public void A_collab_kitsune_strengthens_who_holds_a_mascot()
    {
        var board = Board.With("Mia", collab: "qBP02-009").WithAttached("qBP02-098");

        Assert.Equal((10, 0), (board.ArtsBonus(), board.ArtsBonus("qBP02-009")));
    }

    [Theory]
    [InlineData("qBP02-008", "qBP02-011", "qBP02-089", true)]       // Pivrenta's Character
    [InlineData("qBP02-008", "qBP02-011", "qBP02-098", false)]
    [InlineData("qBP02-014", "qBP02-016", "qBP02-073", true)]       // a Spot with Gen 3
    [InlineData("qBP02-014", "qBP02-016", "qBP02-033", false)]      // a 2nd
    [InlineData("qBP02-018", "qBP02-022", "qBP02-094", true)]
    [InlineData("qBP02-028", "qBP02-032", "qBP02-073", true)]
    [InlineData("qBP02-042", "qBP02-045", "qBP02-035", true)]       // blue, among the top 3
    [InlineData("qBP02-042", "qBP02-045", "qBP02-028", false)]
    [InlineData("qBP02-065", "qBP02-067", "qBP02-066", true)]
    public void Some_search_the_deck_when_they_bloom(string from, string to, string card, bool found)
    {
        var board = Board.With(from).WithDeck(card).Bloom(to);

        Assert.Equal(found, board.You.Hand.Cards.Any(taken => taken.Definition.CardNumber == card));
        Assert.Equal(11, board.You.Hand.Count + board.You.Deck.Count);
    }

    [Fact]
    public void A_mascot_moves_only_to_a_member_without_one()
    {
        var board = Board.With("qBP02-008", back: ["Ida", "Ada"]).WithAttached("qBP02-098").WithAttached("qBP02-094", "Ida").Bloom("qBP02-012");

        Assert.Equal([0, 1, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Fact]
    public void Sing_and_Dance_heals_by_colors()
    {
        var board = Board.With("qBP02-018", back: ["Ida"]).WithCheers(CardColor.Green, CardColor.White, CardColor.White);
        board.Center.DamageTaken = 50;

        Assert.Equal(30, board.Bloom("qBP02-021").Center.DamageTaken);
    }

    [Fact]
    public void A_cheer_moves_to_another_member_with_JP()
    {
        var board = Board.With("qBP02-024", back: ["Ida", "qBP02-008"]).Answering("Cheer", "qBP02-008").Perform("Hey hey, it's me~ Wistrova Sinthorva~");

        Assert.Equal([0, 0, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData("qBP02-018", CardColor.Green, true)]
    [InlineData("qBP02-008", CardColor.White, true)]
    [InlineData("qBP02-018", CardColor.White, false)]      // nobody with GAMERS is white
    public void An_idol_finds_the_colors_of_GAMERS(string back, CardColor cheer, bool found)
    {
        var board = Board.With("qBP02-025", back: [back]);
        board.You.CheerDeck.Put(board.You.Owns(Duel.Cheer(cheer)));

        Assert.Equal(found ? 1 : 0, board.Bloom("qBP02-026").Center.Attached.Count);
    }

    [Theory]
    [InlineData("qBP02-008", 20)]
    [InlineData("qBP02-080", 50)]
    public void The_tarot_counts_what_it_archives(string top, int bonus) =>
        Board.With("qBP02-027").WithDeck(top).Perform("Tarot's Guidance").ShouldAddDamage(bonus);

    [Theory]
    [InlineData("qBP02-039", new[] { "qBP02-080", "A", "qBP02-081" }, 20, 1, 5)]      // one support stays
    [InlineData("qBP02-040", new[] { "A", "B", "C" }, 60, 0, 4)]
    [InlineData("qBP02-040", new[] { "A", "B", "qBP02-038" }, 60, 0, 5)]
    public void A_tarviK_lot_settles_what_it_revealed(string center, string[] top, int bonus, int kept, int lives)
    {
        var board = Board.With(center).WithDeck(top).Perform("tarviK-lot");
        board.ShouldAddDamage(bonus);

        Assert.Equal((kept, 3 - kept, lives), (board.You.Hand.Count, board.You.Archive.Count, board.Rival.Life.Count));
    }

    [Fact]
    public void A_tarviK_lot_keeps_one_support_a_turn()
    {
        var board = Board.With("qBP02-039").WithDeck("qBP02-080", "qBP02-080", "qBP02-080", "qBP02-080", "qBP02-080", "qBP02-080").Perform("tarviK-lot");
        board.Center.PerformedArtsThisTurn = false;

        Assert.Single(board.Perform("tarviK-lot").You.Hand.Cards);
    }

    [Theory]
    [InlineData("qBP02-041", 40, 20)]      // she sharpens her own
    [InlineData("qBP02-034", 30, 0)]
    public void Some_arts_hit_more_than_their_target(string center, int aside, int back)
    {
        var board = Board.With(center).WithAttached("qBP02-098").Against("Eva", back: ["Ida"]);
        var art = board.Center.TopDefinition.Arts[0];
        board.Perform(art.Name!).ShouldAddDamage(aside);

        Assert.Equal(back, board.Rival.Stage.Back[0].DamageTaken);
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(3, 0)]
    public void Mischief_Magic_moves_an_opposing_cheer(int die, int moved)
    {
        var board = Board.With("qBP02-044").Against("Eva", back: ["Ida"]).Rolling(die);
        board.RivalCenter.Cheers(CardColor.Red, CardColor.Red);
        board.Bloom("qBP02-047");
        Assert.Equal(moved, board.Rival.Stage.Back[0].Attached.Count);

        board.Perform("Violet Magic").ShouldAddDamage(20 * (2 - moved));
    }

    [Theory]
    [InlineData("qBP02-079", true)]
    [InlineData("qBP02-008", false)]
    public void Interchanging_magic_needs_magic_in_the_archive(string archived, bool trades)
    {
        var board = Board.With("qBP02-042", hand: ["1"]).WithArchive(archived).Bloom("qBP02-046");

        Assert.Equal(trades ? "Explosion Magic" : "1", Assert.Single(board.You.Hand.Cards).Definition.Name);
    }

    [Fact]
    public void A_fangirl_blooms_a_Debut_from_the_archive()
    {
        var board = Board.With("qBP02-048", back: ["qBP02-018"]).WithArchive("qBP02-020").Bloom("qBP02-051");

        Assert.Equal(2, board.You.Stage.Back[0].Cards.Count);
    }

    [Theory]
    [InlineData("qBP02-050", "qBP02-053", new[] { "1", "2" }, 0, 40)]
    [InlineData("qBP02-050", "qBP02-053", new[] { "1" }, 1, 0)]
    [InlineData("qBP02-054", "qBP02-057", new[] { "qBP02-061", "qBP02-008", "qBP02-055" }, 3, 0)]
    [InlineData("qBP02-054", "qBP02-057", new[] { "qBP02-061", "qBP02-018" }, 2, 0)]      // no tag in common
    public void Two_hand_cards_pay_for_a_bloom_effect(string from, string to, string[] hand, int left, int bonus)
    {
        var board = Board.With(from, hand: hand).Bloom(to);

        Assert.Equal((left, bonus), (board.You.Hand.Count, board.State.GetArtsBonusUntilEndOfTurn(board.Center)));
        Assert.Equal(to == "qBP02-057" && hand.Length == 3 || bonus > 0 ? 2 : 0, board.You.Archive.Count);
    }

    [Fact]
    public void Showtime_strengthens_a_member_with_Myth()
    {
        var board = Board.With(back: ["qBP02-055"], hand: ["qBP02-080", "1"]).Collab("qBP02-055");

        Assert.Equal("tarviK", Assert.Single(board.You.Hand.Cards).Definition.Name);
        Assert.Equal(20, board.State.GetArtsBonusUntilEndOfTurn(board.You.Stage.Collab!));
    }

    [Theory]
    [InlineData(35, 0, 30)]
    [InlineData(80, 30, 50)]
    [InlineData(5, 0, 0)]
    public void A_Seductive_Gaze_deals_what_it_restores(int before, int after, int dealt)
    {
        var board = Board.With("qBP02-060", back: ["Ida"]);
        board.You.Stage.Back[0].DamageTaken = before;
        board.Bloom("qBP02-060");

        Assert.Equal((after, dealt), (board.You.Stage.Back[0].DamageTaken, board.RivalCenter.DamageTaken));
    }

    [Theory]
    [InlineData(10, 50, 1)]
    [InlineData(9, 0, 1)]
    [InlineData(4, 0, 0)]
    public void An_Archaic_Smile_remembers_Myth(int archived, int bonus, int moved)
    {
        var board = Board.With("qBP02-064", back: ["Ida"]).WithArchive([.. Enumerable.Repeat("qBP02-061", archived)]).Perform("Archaic Smile");
        board.ShouldAddDamage(bonus);

        Assert.Equal(moved, board.You.Stage.Back[0].Attached.Count);
    }

    [Theory]
    [InlineData("qBP02-069", 1, 1)]      // the cheer deck is red
    [InlineData("qBP02-069", 2, 0)]
    [InlineData("qBP02-070", 1, 0)]
    public void Odd_dice_send_cheers_of_two_colors_to_the_back(string spot, int die, int cheers)
    {
        var board = Board.With(back: [spot, "Ida"]).Rolling(die).Collab(spot);

        Assert.Equal(cheers, board.You.Stage.Back[0].Attached.Count);
    }

    [Theory]
    [InlineData("qBP02-072", "qBP02-079", 2, true)]
    [InlineData("qBP02-072", "qBP02-079", 3, false)]
    [InlineData("qBP02-073", "qBP02-099", 2, true)]
    [InlineData("qBP02-074", "qBP02-087", 2, true)]
    [InlineData("qBP02-074", "qBP02-099", 2, false)]
    public void Even_dice_find_supports(string spot, string support, int die, bool found) =>
        Assert.Equal(found ? 1 : 0, Board.With(back: [spot]).WithDeck(support, "Power").Rolling(die).Collab(spot).You.Hand.Count);

    [Theory]
    [InlineData("qBP02-010", "Pivrenta Yolsmund")]
    [InlineData("qBP02-030", null)]      // another name
    public void A_Custom_PC_trades_a_Debut(string first, string? found)
    {
        var board = Board.With(hand: ["qBP02-008"]).WithDeck(first).Play("qBP02-076");

        Assert.Equal(found, board.You.Hand.Cards.SingleOrDefault()?.Definition.Name);
        Assert.Contains(board.You.Deck.Cards, card => card.Definition.CardNumber == "qBP02-008");
    }

    [Fact]
    public void Only_one_magic_event_works_in_a_turn()
    {
        var board = Board.With("qBP02-042").Play("qBP02-079");
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Purple)));
        Assert.Equal(20, board.RivalCenter.DamageTaken);
        Assert.ThrowsAny<Exception>(() => board.Play("qBP02-083"));

        board.State.TurnNumber += 2;
        Assert.Single(board.Play("qBP02-083").Center.Attached);
        Assert.ThrowsAny<Exception>(() => board.Play("qBP02-079"));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(4, 3)]
    [InlineData(5, 3)]
    public void Berquinel_24_rolls_for_a_third_card(int die, int cards) =>
        Assert.Equal(cards, Board.With().WithDeck("qBP02-008", "A", "B").Rolling(die).Play("qBP02-084").You.Hand.Count);

    [Theory]
    [InlineData("qBP02-086", "Mia", 60, 20)]
    [InlineData("qBP02-093", "qBP02-008", 50, 0)]      // she only hides in the back
    [InlineData("qBP02-100", "Mia", 40, 0)]
    [InlineData("qBP02-102", "Mia", 50, 10)]
    public void Companions_change_damage(string companion, string member, int taken, int bonus)
    {
        var board = Board.With(member, back: ["Ida"]).WithAttached(companion);
        Assert.Equal(bonus, board.ArtsBonus());

        Assert.Equal(taken, board.Suffer(50).Center.DamageTaken);
        Assert.Equal(companion == "qBP02-102" ? 0 : 1, board.Center.Attached.Count);
    }

    [Fact]
    public void Winthorva_hides_Pivrenta_in_the_back() =>
        Assert.Equal(0, Board.With(back: ["qBP02-008"]).WithAttached("qBP02-093", "qBP02-008").Suffer(50, "qBP02-008", special: true).You.Stage.Back[0].DamageTaken);

    [Theory]
    [InlineData("qBP02-056", 1)]
    [InlineData("qBP02-054", 0)]      // a Debut
    public void A_scythe_archives_a_card(string member, int archived)
    {
        var board = Board.With(member).Play("qBP02-088");

        Assert.Equal((archived, archived), (board.You.Archive.Count, board.You.DeckCardsArchivedThisTurn));
    }

    [Theory]
    [InlineData("qBP02-089", "qBP02-008", 1)]
    [InlineData("qBP02-089", "qBP02-028", 0)]
    [InlineData("qBP02-091", "qBP02-008", 1)]      // a mascot comes back
    public void Mascots_help_Pivrenta_to_collab(string mascot, string member, int cards) =>
        Assert.Equal(cards, Board.With(back: [member]).WithAttached(mascot, member).WithArchive("qBP02-098").Collab(member).You.Hand.Count);

    [Theory]
    [InlineData("qBP02-095", "qBP02-028", "qBP02-030", 2, 0)]
    [InlineData("qBP02-097", "qBP02-048", "qBP02-050", 1, 1)]
    [InlineData("qBP02-097", "qBP02-028", "qBP02-030", 1, 0)]
    public void Mascots_change_cards_when_their_friend_blooms(string mascot, string from, string to, int hand, int archived)
    {
        var board = Board.With(from, hand: ["1"]).WithAttached(mascot).Bloom(to);

        Assert.Equal((hand, archived), (board.You.Hand.Count, board.You.Archive.Count));
    }

    [Fact]
    public void Salbresa_passes_a_cheer_on()
    {
        var board = Board.With("qBP02-008", back: ["Ida"]).WithAttached("qBP02-090").WithCheers(CardColor.White).Suffer(110);

        // The other one is the lost life.
        Assert.Equal([CardColor.White, CardColor.Red], board.You.Stage.Back[0].Attached.Select(cheer => cheer.Definition.Color!.Value).Order());
    }

    [Fact]
    public void Zolvessa_burns_two_cheers_once_a_turn()
    {
        var board = Board.With("qBP02-008").WithAttached("qBP02-092").WithCheers([.. Enumerable.Repeat(CardColor.White, 4)]).UseOnStage("qBP02-092");

        Assert.Equal((3, 50), (board.Center.Attached.Count, board.State.GetArtsBonusUntilEndOfTurn(board.Center)));
        Assert.ThrowsAny<Exception>(() => board.UseOnStage("qBP02-092"));
    }

    [Fact]
    public void Remtravo_pays_Kurdessa_for_a_victory()
    {
        var board = Board.With("qBP02-038", back: ["qBP02-035"]).WithAttached("qBP02-096").Against("Eva", back: ["Ida"]).Weakened(10);
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Answering("Cheer", "qBP02-035").Perform("Trunk Call");

        Assert.Single(board.You.Stage.Back[0].Attached);
    }

    [Fact]
    public void Sinthorva_Fam_leaves_a_card() =>
        Assert.Single(Board.With(back: ["Ida"]).WithAttached("qBP02-101").Suffer(1000).You.Hand.Cards);

    [Theory]
    [InlineData("qBP02-018", 90 + 30)]
    [InlineData("qBP02-008", 90)]
    public void Walvinox_guards_Gastrimo(string member, int hp) => Assert.Equal(hp, Board.With(member).WithAttached("qBP02-094").Hp());
}
