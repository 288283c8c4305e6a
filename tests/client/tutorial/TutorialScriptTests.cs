using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Tutorial;

namespace VeskaTcg.Tests.Client.Tutorial;

public sealed class TutorialScriptTests
{
    public TutorialScriptTests() => GameFiles.BeginWithAllCards();

    [Fact]
    public void Both_decks_are_whole_and_hold_what_the_steps_need()
    {
        var (own, rival) = (TutorialScript.PlayerDeck(), TutorialScript.RivalDeck());
        Assert.All(new[] { own, rival }, deck => Assert.Equal((SavedDeck.MainDeckSize, SavedDeck.CheerDeckSize), (deck.Cards.Count, deck.CheerCards.Count)));
        Assert.Equal((34, 5, 15), (own.CopiesOf("qBP01-021"), own.CheerCards.Count("qY02-001".Equals), own.CheerCards.Count("qY01-001".Equals)));
        Assert.All(own.Cards.Concat(rival.Cards).Append(own.OshiCardNumber).Append(rival.OshiCardNumber), number => Assert.NotNull(CardCatalog.ByNumber(number)));
    }

    [Theory]
    [InlineData("WWGGGGGW", "WW", "GGGGWG")]    // as dealt: two white ones in the life
    [InlineData("GWWGW", "WW", "GWG")]
    [InlineData("GWGGW", "GW", "GGW")]          // one white too few: nothing moves
    [InlineData("WWWW", "WW", "WW")]            // no green one
    public void The_first_cheers_are_green_and_white_and_the_life_is_white(string dealt, string life, string cheerDeck)
    {
        var player = new Player { Name = "Veska" };
        foreach (var color in dealt[..2]) player.Life.PlaceOnTop(Cheer(color));
        foreach (var color in dealt[2..]) player.CheerDeck.PlaceOnTop(Cheer(color));
        var failure = Record.Exception(() => TutorialScript.ArrangePlayerCheers(player));
        Assert.Equal(dealt.Count('W'.Equals) < 3 || !dealt.Contains('G'), failure is InvalidOperationException);
        Assert.Equal((life, cheerDeck), (Colors(player.Life), Colors(player.CheerDeck)));

        static string Colors(Zone<CardInstance> zone) => string.Concat(zone.Cards.Select(card => card.Definition.Color!.Value.ToString()[0]));
    }

    [Fact]
    public void Without_a_tutorial_everything_is_allowed()
    {
        TutorialRun.End();
        CardInstance[] cards = [Cheer('W')];
        Assert.True(TutorialRun.Allows(TutorialActKind.Redraw, null, null, null));
        Assert.Same(cards, TutorialRun.FilterCards(cards));
        Assert.Equal(1, TutorialRun.MinimumCards(1, 3));
        Assert.Null(TutorialRun.At("rps"));
    }

    static CardInstance Cheer(char color) => new() { Definition = CardCatalog.ByNumber(color == 'W' ? "qY01-001" : "qY02-001")! };
}
