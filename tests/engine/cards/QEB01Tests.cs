using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QEB01Tests : EngineTest
{
    const string Fastrova = "qEB01-004", Nuvarel = "qEB01-011", Brenquila = "qEB01-018";

    static readonly string Assistants = Catalogue.Cards.Values.First(card => card.Name == "Brenquila's Assistants").CardNumber!;

    [Fact]
    public void Sudden_Romance_blooms_her_and_makes_her_art_cheaper()
    {
        var board = Board.With(center: Fastrova, oshi: "qEB01-001").WithDeck("qEB01-014", "qEB01-007").Use("Sudden Romance");

        Assert.Equal("qEB01-007", board.Center.TopDefinition.CardNumber);
        Assert.Single(board.CostOf(board.Center.TopDefinition.Arts[0].Name!));
    }

    [Theory]
    [InlineData(2, 50)]
    [InlineData(3, 100)]
    public void A_tall_center_seasons_twice(int stacked, int damage)
    {
        var board = Board.With(center: Nuvarel, oshi: "qEB01-002").Against(back: [Fastrova, "qEB01-010"]);
        Stack(board, stacked);
        board.Use("Uh, Was That a Little Too Spicy for You?");

        Assert.Equal([0, damage], board.Rival.Stage.Back.Select(member => member.DamageTaken));
    }

    [Fact]
    public void The_analysis_keeps_bloomed_members_only()
    {
        var board = Board.With(center: Brenquila, back: [Nuvarel], oshi: "qEB01-003")
            .WithDeck("unseen", "qEB01-031", Fastrova, "qEB01-007", "qEB01-009")
            .WithCheers(CardColor.White, CardColor.White, CardColor.White, CardColor.White)
            .Use("Analysis Complete! Private Area for Two");

        Assert.Equal(["qEB01-007", "qEB01-009"], board.You.Hand.Cards.Select(card => card.Definition.CardNumber));
        Assert.Equal([30, 0], board.You.Stage.All().Select(member => board.State.GetArtsBonusUntilEndOfTurn(member)));
        Assert.Equal("unseen", board.You.Deck.Cards[^1].Definition.Name);
    }

    [Theory]
    [InlineData(2, 3, 1)]
    [InlineData(4, 0, 2)]
    public void Three_of_her_come_to_the_beach(int turn, int called, int hand)
    {
        var board = Board.With(back: ["qEB01-005"], hand: ["1", "2"]).WithDeck(Fastrova, Fastrova, Fastrova, Fastrova, "for veska Power").InTurn(turn);
        board.Collab("qEB01-005");

        Assert.Equal((called, hand), (board.You.Stage.Back.Count, board.You.Hand.Count));
    }

    [Fact]
    public void Her_support_comes_back_from_a_fall()
    {
        var board = Board.With(center: Brenquila, back: ["Ida"]).WithArchive("qEB01-034").WithAttached("qEB01-034").WithAttached(Assistants);
        var device = board.Center.Attached[0];
        board.Suffer(500);

        Assert.Same(device, Assert.Single(board.You.Hand.Cards));
    }

    [Theory]
    [InlineData(3, "Ida", "Eva")]
    [InlineData(4, "Eva", "Ida")]
    public void An_odd_die_swaps_the_opposing_center(int die, string center, string back)
    {
        var board = Board.With(center: "qEB01-007").Against("Eva", back: ["Ida"]).Rolling(die).Bloom("qEB01-010");

        Assert.Equal((center, back), (board.RivalCenter.TopDefinition.Name, board.Rival.Stage.Back[0].TopDefinition.Name));
    }

    [Theory]
    [InlineData("qEB01-009", 80)]
    [InlineData("Mia", 0)]
    public void She_sings_twice_while_a_friend_rests(string other, int more)
    {
        var board = Board.With(center: "qEB01-010", back: ["qEB01-009", other]);
        board.Perform("You're Always There When I Turn Around").ShouldAddDamage(more);

        Assert.Equal(more / 80, board.You.Stage.Back.Count(member => member.Resting));
    }

    [Fact]
    public void A_stacked_card_becomes_a_cheer()
    {
        var board = Board.With(back: ["qEB01-013"]);
        board.You.Stage.Back[0].Cards.Insert(0, board.You.Owns(Duel.Member()));
        board.Collab("qEB01-013");

        Assert.Equal((1, 1, 1), (board.You.Stage.Collab!.Cards.Count, board.You.Archive.Count, Count.Cheers(board.You)));
    }

    [Theory]
    [InlineData("qEB01-002", 4, 100, 0)]
    [InlineData("qEB01-002", 5, 100, 100)]
    [InlineData("qEB01-001", 5, 0, 0)]
    public void Chocolate_costs_the_whole_stack(string oshi, int stacked, int bonus, int special)
    {
        var board = Board.With(center: "qEB01-017", oshi: oshi).Against(back: ["qEB01-010"]);
        Stack(board, stacked);
        board.Perform("Say, Could You... Get That Bit of Chocolate from My Lips?").ShouldAddDamage(bonus);

        Assert.Equal(special, board.Rival.Stage.Back[0].DamageTaken);
        Assert.Equal(bonus > 0 ? stacked : 0, board.You.Archive.Count);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 1)]
    public void Four_returned_cards_earn_a_support(int returned, int attached)
    {
        var board = Board.With(center: "qEB01-022").WithArchive("qEB01-034").WithArchive([.. Enumerable.Repeat(Brenquila, returned)]).Bloom("qEB01-023");

        Assert.Equal(attached, board.Center.Attached.Count);
        Assert.All(board.You.Deck.Cards.Take(returned), card => Assert.Equal(Brenquila, card.Definition.CardNumber));
    }

    [Fact]
    public void Her_own_assistants_make_her_sturdy_and_cheap()
    {
        var board = Board.With(center: "qEB01-024", back: [Brenquila]).WithAttached(Assistants).WithAttached(Assistants).WithAttached(Assistants, to: Brenquila);

        Assert.Equal(board.Center.TopDefinition.Hp + 20, board.Hp());
        Assert.Equal(2, board.CostOf("A Special Time Nobody Else Knows About...").Count);
    }

    [Fact]
    public void What_the_deck_reveals_hits_and_restores()
    {
        var board = Board.With(center: "qEB01-024", back: ["Ida"]);
        board.You.Stage.Back[0].DamageTaken = 100;
        // Four cheers pay for the art, and every card of the deck is a member.
        board.Perform("A Special Time Nobody Else Knows About...").ShouldAddDamage(80);

        Assert.Equal(20, board.You.Stage.Back[0].DamageTaken);
    }

    [Theory]
    [InlineData(2, 1, 0)]
    [InlineData(1, 0, 1)]
    [InlineData(0, 0, 0)]
    public void The_last_life_brings_any_summery_member(int lives, int placed, int taken)
    {
        var board = Board.With().WithDeck(Nuvarel);
        board.You.Life.Cards.RemoveRange(lives, board.You.Life.Count - lives);
        board.Play("qEB01-025");

        Assert.Equal((placed, taken), (board.You.Stage.Back.Count, board.You.Hand.Count));
    }

    [Fact]
    public void A_split_watermelon_is_eaten_once()
    {
        var board = Board.With(center: "qEB01-009", back: ["qEB01-010"]).Against("Eva", collab: "Ida", back: ["Ada"])
            .Weakened(10).Weakened(10, "Ida").Answering("qEB01-009").Play("qEB01-028");
        var cards = board.You.Hand.Count;
        const string song = "You Know You're More Special Than Anyone Else, Right?";
        board.Perform(song);
        board.Center.PerformedArtsThisPerformancePhase = false;
        board.Perform(song, "Ida");

        // Each song draws one card of its own.
        Assert.Equal(cards + 1 + 2 + 1, board.You.Hand.Count);
    }

    [Theory]
    [InlineData(Nuvarel, true)]
    [InlineData("Mia", false)]
    public void Splashing_takes_two_in_summer_clothes(string collab, bool allowed)
    {
        var board = Board.With(center: Fastrova, collab: collab, hand: ["qEB01-029"]);
        var splash = (IActivatedAbility)Catalogue.Effects().AbilitiesOf(board.You.Hand.Cards[0], board.State).Single();

        Assert.Equal(allowed, splash.CanPay(board.State));
    }

    [Fact]
    public void Three_summery_members_see_two_more_cards()
    {
        var board = Board.With(center: Fastrova, back: [Nuvarel, Brenquila]).WithDeck("left", "right", "2", "1").Answering("left").Play("qEB01-030");

        Assert.Equal(["1", "2", "left"], board.You.Hand.Cards.Select(card => card.Definition.Name));
        Assert.Equal(["right", "marvu Summer"], board.You.Archive.Cards.Select(card => card.Definition.Name));
    }

    [Fact]
    public void The_ball_flies_to_the_next_player()
    {
        var board = Board.With(center: Fastrova, collab: Nuvarel).WithAttached("qEB01-033").Perform("A Cozy Distance");

        Assert.DoesNotContain(board.Center.Attached, card => !Effects.IsCheer(card));
        Assert.Equal("qEB01-033", Assert.Single(board.You.Stage.Collab!.Attached).Definition.CardNumber);
    }

    [Theory]
    [InlineData("qEB01-023", 2)]
    [InlineData("qEB01-022", 1)]
    public void Only_a_2nd_Brenquila_has_the_bang(string holder, int abilities)
    {
        var board = Board.With(holder).WithAttached("qEB01-034");

        Assert.Equal(abilities, Catalogue.Effects().AbilitiesOf(board.Center.Attached[0], board.State).Count());
    }

    [Fact]
    public void The_bang_ends_the_turn()
    {
        var board = Board.With("qEB01-023").WithAttached("qEB01-034").Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End });

        Assert.Equal((30, 1), (board.RivalCenter.DamageTaken, board.You.Archive.Count));
    }

    static void Stack(Board board, int cards)
    {
        for (var i = 0; i < cards; i++) board.Center.Cards.Insert(0, board.You.Owns(Duel.Member()));
    }

    [Fact]
    public void Whom_the_art_has_downed_is_downed_by_it_in_spite_of_its_special_damage()
    {
        var board = Board.With("qBP07-042").Against("Eva", back: ["Ada"]).Weakened(10).Play("qEB01-028");

        Assert.Equal(2, board.Perform(board.Center.TopDefinition.Arts.Single(art => art.Name!.Contains("Tarantella")).Name!).You.Hand.Count);
    }
}
