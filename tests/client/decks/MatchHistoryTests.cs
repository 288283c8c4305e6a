/*
 * Covers what is kept of played matches and what is passed between the menus and a match.
 * MatchHistory takes one match at a time: Begin names the decks, RecordLog and TurnsSoFar fill it
 * in, and Finish stores it and raises Finished. Reload then shows what reached the file. Copies of
 * history decks go into DeckStorage, and MatchRequest and MenuReturn hold static state that must
 * be emptied after use.
 */
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.Decks;

public sealed class MatchHistoryTests
{
    readonly GameFiles files = new();
    readonly SavedDeck deck = new() { Id = "1", Name = "Cantos", OshiCardNumber = "qSD01-001", Cards = ["qSD01-003"] };

    /// <summary>
    /// Field initialisers run before this body, so GameFiles is in place when the two stores are
    /// read.
    /// </summary>
    public MatchHistoryTests()
    {
        MatchHistory.Reload();
        DeckStorage.Reload();
    }

    [Fact]
    public void A_finished_match_is_kept_with_its_decks_and_its_log()
    {
        MatchHistory.Entry? told = null;
        MatchHistory.Finished += OnFinished;
        MatchHistory.Begin(deck, deck, "", online: false);
        // An empty line and an immediate repeat are left out, but a later repeat stays: a, a, b,
        // empty, a becomes a, b, a.
        foreach (var line in new[] { "a", "a", "b", "", "a" }) MatchHistory.RecordLog(line);
        MatchHistory.TurnsSoFar = 9;
        var entry = MatchHistory.Finish(MatchHistory.Win);
        MatchHistory.Finished -= OnFinished;
        // Finish has ended the match, so a late line goes nowhere and a second Finish returns
        // null.
        MatchHistory.RecordLog("late");
        Assert.Null(MatchHistory.Finish(MatchHistory.Lose));
        Assert.Same(entry, told);

        MatchHistory.Reload();
        var read = Assert.Single(MatchHistory.All);
        // The opponent was given an empty name, so the name of the opposing deck stands in.
        Assert.Equal(("win", 9, "Cantos"), (read.Result, read.Turns, read.OpponentName));
        Assert.Equal(["a", "b", "a"], read.Log);
        Assert.Equal(deck.Cards, read.PlayerDeck!.Cards);

        void OnFinished(MatchHistory.Entry finished) => told = finished;
    }

    [Fact]
    public void Only_the_last_fifty_are_kept_and_a_match_without_decks_is_none()
    {
        // This plays 51 matches, "0" to "50". The newest comes first and "0" falls out, which
        // leaves "50" at the front and "1" at the end.
        for (var i = 0; i <= MatchHistory.Max; i++) Play($"{i}");
        MatchHistory.Begin(deck, null, "nobody", online: false);
        Assert.Null(MatchHistory.Finish(MatchHistory.Win));
        MatchHistory.Reload();
        Assert.Equal((50, "50", "1"), (MatchHistory.All.Count, MatchHistory.All[0].OpponentName, MatchHistory.All[^1].OpponentName));
    }

    /// <summary>
    /// The second text is valid JSON but yields no object, and it counts as damaged just like the
    /// one cut short.
    /// </summary>
    [Theory]
    [InlineData("{ \"Matches\": [")]
    [InlineData("null")]
    public void A_damaged_file_is_set_aside_and_not_written_over(string content)
    {
        File.WriteAllText(MatchHistory.Path, content);
        MatchHistory.Reload();
        Assert.Empty(MatchHistory.All);
        Play("next");
        Assert.Equal(content, File.ReadAllText(MatchHistory.Path + ".damaged"));
        Assert.Contains(Log.Lines, line => line.Text.StartsWith("[MatchHistory] No se pudo leer "));
    }

    [Fact]
    public void A_deck_of_the_history_becomes_one_of_the_players_own_while_there_is_room()
    {
        var copy = MatchHistory.CopyToBuilder(deck, out _)!;
        Assert.Equal("Cantos (copy)", copy.Name);
        Assert.NotEqual(deck.Id, copy.Id);
        Assert.Equal("Deck (copy)", MatchHistory.CopyToBuilder(new(), out _)!.Name);
        DeckStorage.Reload();
        Assert.Equal([copy.Id], DeckStorage.All.Select(stored => stored.Id).Take(1));

        // Two copies are stored by now, which fills the demo. A third is refused, while CanAdd
        // still agrees to a deck that is already stored.
        WebDemo.Force = true;
        Assert.Null(MatchHistory.CopyToBuilder(deck, out _));
        Assert.True(DeckStorage.CanAdd(copy));
        Assert.Equal(2, DeckStorage.All.Count);
    }

    [Fact]
    public void A_request_is_forgotten_whole_and_a_message_is_told_once()
    {
        MatchRequest.Set(deck, deck, "Rival");
        MatchRequest.PlayerStarts = false;
        Assert.True(MatchRequest.Pending);
        MatchRequest.Clear();
        // Clear also puts PlayerStarts back to true, so the choice does not carry over to the next
        // match.
        Assert.True(!MatchRequest.Pending && MatchRequest.PlayerStarts);

        MenuReturn.Request(MenuReturn.Screen.AiOpponent, "Fin");
        // The first call hands out the message and empties it, so the second gets null.
        Assert.Equal(("Fin", null), (MenuReturn.TakeMessage(), MenuReturn.TakeMessage()));
    }

    void Play(string opponent)
    {
        MatchHistory.Begin(deck, deck, opponent, online: false);
        MatchHistory.Finish(MatchHistory.Win);
    }
}
