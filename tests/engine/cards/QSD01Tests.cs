using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD01Tests : EngineTest
{
    [Fact]
    public void Replacement_moves_a_cheer()
    {
        var board = Board.With(back: ["Ida", "Eva"], oshi: "qSD01-001").WithCheers(CardColor.Blue).Answering("Eva").Use("Replacement");

        Assert.Equal([0, 0, 1], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Fact]
    public void An_opposing_back_member_is_dragged_to_the_center_and_a_white_center_hits_harder()
    {
        var board = Board.With(center: "qSD01-006", oshi: "qSD01-001").Against("Eva", back: ["Ida", "Ada"]).Answering("Ida").Use("So, that Makes You My Enemy?");

        Assert.Equal(["Ida", "Ada", "Eva"], board.Rival.Stage.All().Select(member => member.TopDefinition.Name));
        Assert.Equal(50, board.State.GetArtsBonusUntilEndOfTurn(board.Center));
    }

    [Theory]
    [InlineData(1, true, 1)]
    [InlineData(4, false, 1)]
    [InlineData(5, false, 0)]
    public void Expanding_Map_sends_a_cheer_to_the_back_on_a_low_roll(int die, bool returns, int cheers)
    {
        var board = Board.With(back: ["qSD01-009", "Ida"]).Rolling(die).Collab("qSD01-009");

        Assert.Equal((returns, cheers), (board.You.Stage.Collab is null, board.You.Stage.Back[0].Attached.Count));
    }

    [Fact]
    public void A_map_makes_the_next_die_a_6()
    {
        var board = Board.With(back: ["qSD01-009", "Ida"], oshi: "qSD01-002").Rolling(1).Use("A Map in My Left Hand").Collab("qSD01-009");

        Assert.NotNull(board.You.Stage.Collab);
    }

    [Theory]
    [InlineData("DOLu", 50)]
    [InlineData("Mia", 0)]
    public void DavEK_Sympathy_needs_the_other_half(string other, int bonus) =>
        Board.With(center: "qSD01-006", back: [other]).Perform("DavEK Sympathy").ShouldAddDamage(bonus);

    [Theory]
    [InlineData(1, 100)]     // a 1 is odd, and a 1
    [InlineData(3, 50)]
    [InlineData(4, 0)]
    public void Destiny_Song_pays_for_odd_rolls(int die, int bonus) =>
        Board.With(center: "qSD01-011").Rolling(die).Perform("Destiny Song").ShouldAddDamage(bonus);

    [Fact]
    public void Quenvaro_helps_a_center_with_both_names_twice()
    {
        var board = Board.With(center: "qSD01-013", back: ["qSD01-015"]).Collab("qSD01-015");

        Assert.Equal((1, 1), (board.You.Hand.Count, board.Center.Attached.Count));
    }

    [Theory]
    [InlineData("qSD01-016", 3)]
    [InlineData("qSD01-017", 5)]
    [InlineData("qSD01-018", 1)]
    [InlineData("qSD01-021", 1)]
    public void Supports_bring_cards_to_the_hand(string support, int cards)
    {
        var board = Board.With().WithDeck("qSD01-017", "qSD01-004");
        if (support == "qSD01-017") board.You.Holds(Duel.Member());

        Assert.Equal(cards, board.Play(support).You.Hand.Count);
    }

    [Fact]
    public void Amazing_PC_costs_a_cheer_and_finds_a_bloomed_member()
    {
        var board = Board.With().WithDeck("qSD01-007").WithCheers(CardColor.Red).Answering("qSD01-007").Play("qSD01-019");

        Assert.Equal("qSD01-007", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
        Assert.Empty(board.Center.Attached);
    }

    /// <summary>Where the member has one cheer, no second question follows that could say it.</summary>
    [Fact]
    public void Amazing_PC_says_at_once_that_the_cheer_is_archived()
    {
        var board = Board.With(back: ["Ida"]).WithCheers(CardColor.Red).Answering("Ida");
        board.You.Stage.Back[0].Cheers(CardColor.Red);

        Assert.StartsWith("Elige de qué veskamem archivar", board.Play("qSD01-019").Questions[0]);
        Assert.Single(board.You.Archive.Cards, Effects.IsCheer);
    }
}
