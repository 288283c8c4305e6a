using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Play;

public sealed class WholeMatchTests
{
    const int Seeds = 5;
    const int CardsASeat = 71;

    [Theory]
    [InlineData("qSD01", "qSD02")]
    [InlineData("qSD03", "qSD04")]
    [InlineData("qSD05", "qSD06")]
    [InlineData("qSD07", "qSD08")]
    [InlineData("qSD09", "qSD10")]
    [InlineData("qSD11", "qSD13")]
    public void Every_match_comes_to_a_result_and_loses_no_card(string set, string rivalSet)
    {
        for (var seed = 1; seed <= Seeds; seed++)
        {
            var match = Play(seed, set, rivalSet);
            Assert.NotEqual(GameResult.Ongoing, match.State.Result);
        }
    }

    public static TheoryData<int> Recipes => [.. Enumerable.Range(0, DeckRecipes.All.Count())];

    [Theory]
    [MemberData(nameof(Recipes))]
    public void Every_built_in_deck_plays_by_the_rules_from_both_seats(int recipe)
    {
        GameFiles.BeginWithAllCards();
        var decks = DeckRecipes.BuildAll();
        var match = Play(new(recipe + 1, decks[recipe], decks[(recipe + 1) % decks.Count]));
        Assert.NotEqual(GameResult.Ongoing, match.State.Result);
    }

    /// <summary>Center and collab perform one art each. The third, which some cards wait for, comes where an oshi inspires her center.</summary>
    [Fact]
    public void An_inspired_center_brings_a_third_art_to_a_turn()
    {
        GameFiles.BeginWithAllCards();
        string[] later = ["qBP09-053", "qBP09-056", "qBP09-057", "qBP10-053"];
        List<string> cards = [.. later.SelectMany(card => Enumerable.Repeat(card, 4))];
        var deck = new SavedDeck
        {
            OshiCardNumber = "qBP09-005",
            Cards = [.. cards, .. Enumerable.Repeat("qBP09-051", SavedDeck.MainDeckSize - cards.Count)],
            CheerCards = [.. Enumerable.Repeat("qY05-001", SavedDeck.CheerDeckSize)],
        };
        Assert.Null(deck.Validate());

        // The person and the computer.
        var encores = new HashSet<string?>();
        var match = new WholeMatch(1, deck, deck);
        Play(match, () => encores.UnionWith(new[] { match.State.Player1, match.State.Player2 }.Where(player => player.ArtsUsedThisTurn == 3).Select(player => player.Name)));
        Assert.Equal(2, encores.Count);
    }

    [Fact]
    public void The_same_seed_gives_the_same_match() =>
        Assert.Equal(StateHash.Compute(Play(5, "qSD01", "qSD03").State), StateHash.Compute(Play(5, "qSD01", "qSD03").State));

    [Fact]
    public void A_match_leaves_a_replay_that_can_be_watched()
    {
        GameFiles.BeginWithAllCards();
        var match = new WholeMatch(2, "qSD09", "qSD10") { Recorded = true };
        match.Play();
        var file = MatchHistory.All[0].ReplayFile;
        var replay = MatchReplayRecorder.Read(file);
        Assert.Equal(match.State.TurnNumber, replay.Frames[^1].Turn);
        Assert.Contains(replay.Frames, frame => frame.Actions.Count > 0 && frame.Log.Count > 0);
        File.Delete(Path.Combine(MatchReplayRecorder.ReplayFolder, file));
    }

    [Fact]
    public void From_the_result_a_click_leads_back_to_the_choice_of_opponents_where_it_is_not_said_again()
    {
        var match = Play(3, "qSD01", "qSD02");
        MenuScenes.AddAll();
        var reason = match.Scene.Result.Detail!.Text;
        foreach (var badge in new[] { "PlayerProfile", "RivalProfile" })
            Assert.True(Pointer.HitsAt(match.Scene.Board.Find(badge)!.ScreenRect().Center)[0].Drawable.Node.IsBelow(match.Scene.Result.Node), $"{badge} lies over the result");
        Input.Click(match.Scene.Result.CloseButton!.Node);
        for (var i = 0; i < 300 && Scenes.Find<ScreenStack>() is not { IsTransitioning: false, Current: MenuScreenId.AiOpponent }; i++) App.Step();
        Assert.Equal((MenuSceneNames.Main, MenuScreenId.AiOpponent), (Scenes.Current, Scenes.Find<ScreenStack>()?.Current));
        Assert.DoesNotContain(reason, Scenes.Find<MainMenuController>()!.NoticeText?.Text ?? "");
    }

    static WholeMatch Play(int seed, string set, string rivalSet)
    {
        GameFiles.BeginWithAllCards();
        return Play(new(seed, set, rivalSet));
    }

    static WholeMatch Play(WholeMatch match, Action? onNewTurn = null)
    {
        match.Play(() =>
        {
            onNewTurn?.Invoke();
            CountCards(match.State);
            Assert.Empty(match.State.AllMembers().SelectMany(AttachmentRules.BrokenBy));
        });
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error || line.Text.StartsWith("[Presentation]", StringComparison.Ordinal));
        Assert.Equal(0, match.Scene.Animator.Sequences.PendingCount);
        Assert.Empty(match.Scene.AnimationLayer.Children);
        return match;
    }

    static void CountCards(GameState state)
    {
        var cards = new[] { state.Player1, state.Player2 }.SelectMany(CardsOf).Concat(state.ResolutionZone.Cards).ToList();
        Assert.Equal(cards.Count, cards.Distinct().Count());
        Assert.All(new[] { state.Player1, state.Player2 }, player => Assert.Equal(CardsASeat, cards.Count(card => card.Owner == player)));
    }

    static IEnumerable<CardInstance> CardsOf(Player player) => new[] { player.Hand, player.Deck, player.CheerDeck, player.Life, player.Archive, player.VeskaPower }
        .SelectMany(zone => zone.Cards)
        .Concat(player.Stage.All().SelectMany(stack => stack.Cards.Concat(stack.Attached)))
        .Append(player.Oshi);
}
