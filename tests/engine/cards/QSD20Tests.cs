using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>The two schoolmates' decks, which share half of their cards.</summary>
public sealed class QSD20Tests : EngineTest
{
    [Fact]
    public void A_chain_of_sparks_lights_whoever_joins_the_center()
    {
        var board = Board.With("qSD20-002", back: ["Ida"], oshi: "qSD20-001").Collab("Ida");

        Assert.Single(board.You.Stage.Collab!.Attached);
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(1, 1)]
    public void The_fleet_brings_two_cheers_to_one_member(int archived, int attached)
    {
        var board = Board.With("qSD20-010", back: ["qSD20-008"]);
        for (var i = 0; i < archived; i++) board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        board.Bloom("qSD20-011");

        Assert.Equal([attached, 0], board.You.Stage.All().Select(member => member.Attached.Count));
    }

    [Theory]
    [InlineData("qSD21-002", 50, false, 40)]
    [InlineData("qSD21-004", 50, false, 30)]
    [InlineData("qSD21-004", 15, false, 0)]
    [InlineData("qSD21-004", 50, true, 50)]
    public void A_composed_girl_takes_less_of_an_art(string member, int damage, bool special, int taken) =>
        Assert.Equal(taken, Board.With(member).Suffer(damage, special: special).Center.DamageTaken);

    [Fact]
    public void A_passed_on_diary_shares_two_cheers()
    {
        var board = Board.With("qSD21-006", back: ["Ida"]).WithCheers(CardColor.Red, CardColor.Red, CardColor.Red).Suffer(500);

        // One more comes from life.
        Assert.Equal((3, 1), (board.You.Stage.Back[0].Attached.Count, board.You.Archive.Cards.Count(card => card.Definition.CardType == CardType.Cheer)));
    }

    [Theory]
    [InlineData("qSD20-002", false)]     // a Debut hits harder, and nothing more
    [InlineData("qSD20-004", true)]
    public void A_megaphone_cheers_the_back_for_a_victory(string center, bool sends)
    {
        var board = Board.With(center, back: ["qSD20-008"]).WithAttached("qSD20-014").Against(back: ["Uma"]).Weakened(10);
        board.You.Archive.Put(board.You.Owns(Duel.Cheer(CardColor.Blue)));
        Assert.Equal(20, board.ArtsBonus());
        board.Perform(board.Center.TopDefinition.Arts[0].Name!);

        Assert.Equal(sends ? 1 : 0, board.You.Stage.Back[0].Attached.Count);
    }
}
