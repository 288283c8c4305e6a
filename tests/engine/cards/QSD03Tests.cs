using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QSD03Tests : EngineTest
{
    [Fact]
    public void Strike_Back_answers_damage_to_the_back()
    {
        var board = Board.With(center: "qSD03-002", back: ["qSD03-003"], oshi: "qSD03-001").Against("Eva", back: ["Ida"]).Collab("qSD03-003");

        Assert.Equal((10, 60), (board.RivalCenter.DamageTaken, board.Rival.Stage.Back[0].DamageTaken));
        Assert.True(board.You.SpOshiSkillUsedThisGame);
    }

    [Theory]
    [InlineData("qSD03-002", 1)]     // a Debut
    [InlineData("qSD03-005", 0)]
    public void A_revealed_Debut_earns_a_cheer_and_goes_under_the_deck(string top, int cheers)
    {
        var board = Board.With(back: ["qSD03-004"]).WithDeck(top, "for veska Power").Collab("qSD03-004");

        Assert.Equal(cheers, board.You.Stage.Collab!.Attached.Count);
        Assert.Equal(top, board.You.Deck.Cards[0].Definition.CardNumber);
    }

    [Fact]
    public void Taldomir_pays_two_blue_cheers_for_center_and_back()
    {
        var board = Board.With(center: "qSD03-009").Against("Eva", back: ["Ida"])
            .WithCheers(CardColor.Blue, CardColor.Red, CardColor.Blue).Perform("Taldomir~");

        Assert.Equal((130, 30), (board.RivalCenter.DamageTaken, board.Rival.Stage.Back[0].DamageTaken));
        Assert.Equal(2, board.You.Archive.Count);
    }

    [Theory]
    [InlineData("qSD03-010", 20)]
    [InlineData("Ida", 0)]
    public void The_CEO_strengthens_her_staff(string member, int bonus) =>
        Assert.Equal(bonus, Board.With(center: "qSD03-008", back: [member]).ArtsBonus(member));

    [Theory]
    [InlineData(null, 40)]
    [InlineData("Ida", 50)]     // in the back it protects nobody
    public void VelBiro_takes_10_off_in_front_only(string? host, int damage)
    {
        var board = Board.With(back: ["Ida"]).WithAttached("qSD03-013", to: host).Suffer(50, host);

        Assert.Equal(damage, board.You.Stage.All().Sum(member => member.DamageTaken));
    }
}
