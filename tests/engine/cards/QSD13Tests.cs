using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD13Tests : EngineTest
{
    [Fact]
    public void A_strong_red_member_steps_in()
    {
        var board = Board.With(center: "qSD13-003", back: ["qSD13-007"], oshi: "qSD13-001");
        board.Suffer(50);

        Assert.Equal([0, 50], board.You.Stage.All().Select(member => member.DamageTaken));
    }

    [Fact]
    public void A_fallen_member_returns_with_her_cheers()
    {
        var board = Board.With(oshi: "qSD13-001").WithArchive("qSD13-003");
        for (var i = 0; i < 6; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Red)));
        board.Use("Just Like That");

        Assert.Equal((5, 1), (board.You.Stage.Back[0].Attached.Count, board.You.Archive.Cards.Count(Effects.IsCheer)));
    }

    [Fact]
    public void A_stacked_card_protects_the_back_for_the_whole_turn()
    {
        var board = Board.With(center: "qSD13-008", back: ["Ida"]).Bloom("qSD13-012");
        board.Suffer(20, "Ida", special: true).Suffer(20, "Ida", special: true);

        Assert.Equal((0, 1, 1), (board.You.Stage.Back[0].DamageTaken, board.Center.Cards.Count, board.You.Archive.Count));
    }

    [Theory]
    [InlineData(false, 90)]
    [InlineData(true, 0)]
    public void Shatter_Riot_is_stronger_alone(bool stacked, int bonus)
    {
        var board = Board.With(center: "qSD13-013");
        if (stacked) board.Center.Cards.Insert(0, board.You.Owns(Duel.Member()));

        Assert.Equal(bonus, board.ArtsBonus(art: "Shatter Riot"));
    }

    [Fact]
    public void Resurgent_Strength_also_leaves_her_alone_when_no_cheer_is_left()
    {
        var board = Board.With(center: "qSD13-013");
        board.Center.Cards.Insert(0, board.You.Owns(Duel.Member()));
        board.You.CheerDeck.Cards.Clear();

        Assert.Equal(90, board.UseOnStage("qSD13-013").ArtsBonus(art: "Shatter Riot"));
    }

    [Fact]
    public void Stacked_cards_come_back_for_damage()
    {
        var board = Board.With(center: "qSD13-008").Bloom("qSD13-010").Play("qSD13-017");

        Assert.Equal((1, 20), (board.You.Hand.Count, board.State.GetArtsBonusUntilEndOfTurn(board.Center)));
    }

    [Fact]
    public void Who_pays_with_the_cheer_that_kept_her_up_is_downed_at_once()
    {
        var board = Board.With("qSD13-007", back: ["Ida"]).WithCheers(CardColor.Red, CardColor.Red);
        (board.Center.DamageTaken, board.Center.HpBonus) = (190, 20);

        board.BatonPass();

        Assert.Equal((1, 4), (board.You.Stage.Count, board.You.Life.Count));
    }
}
