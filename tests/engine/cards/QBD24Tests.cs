using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBD24Tests : EngineTest
{
    [Fact]
    public void Every_birthday_card_gives_what_its_color_promises()
    {
        var registry = Catalogue.Effects();
        var cards = Catalogue.Cards.Values.Where(card => card.CardNumber!.StartsWith("qBD24-", StringComparison.Ordinal)).ToList();

        Assert.Equal(67, cards.Count);
        Assert.All(cards, card =>
        {
            var fan = Catalogue.Cards.Values.First(member => member.CardType == CardType.Veskamem && member.Color == card.Color).CardNumber!;
            var board = Board.With(center: fan, oshi: card.CardNumber).WithDeck(fan);
            var skills = registry.AbilitiesOf(board.You.Oshi, board.State).Cast<INamedAbility>().Select(ability => ability.SkillName);
            Assert.Equal([$"{card.Color} Enhance", $"Birthday Gift ~{card.Color}~"], skills);
            board.Use($"{card.Color} Enhance").Use($"Birthday Gift ~{card.Color}~");
            Assert.Equal((20, card.Color), (board.State.GetArtsBonusUntilEndOfTurn(board.Center), Assert.Single(board.You.Hand.Cards).Definition.Color));
        });
    }

    [Fact]
    public void Only_members_of_the_color_are_strengthened_and_found()
    {
        var board = Board.With(center: "qSD16-003", back: ["qSD15-003"], oshi: "qBD24-001").WithDeck("qSD16-006", "qSD15-006", "qBD24-002");
        board.Use("Green Enhance").Use("Birthday Gift ~Green~");

        Assert.Equal([0, 20], board.You.Stage.All().Select(member => board.State.GetArtsBonusUntilEndOfTurn(member)));
        Assert.Equal("qSD15-006", Assert.Single(board.You.Hand.Cards).Definition.CardNumber);
    }
}
