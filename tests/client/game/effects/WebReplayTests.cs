using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>Effects without a thread of their own.</summary>
public sealed class WebReplayTests
{
    readonly MatchTable table = new();
    readonly EffectRuntime effects = new();
    readonly List<int> looks = [];
    int runs;

    public WebReplayTests()
    {
        EffectRuntime.ForceInline = true;
        effects.Choices.Interactive = effects.Veskamems.Interactive = true;
        CardChoice.LookObserver = (looked, _) => looks.Add(looked.Count);
    }

    [Theory]
    [InlineData(PlatformKind.Desktop, true)]
    [InlineData(PlatformKind.Phone, true)]
    [InlineData(PlatformKind.Web, false)]
    public void Only_a_browser_has_no_thread_for_effects(PlatformKind kind, bool threaded)
    {
        EffectRuntime.ForceInline = false;
        GameFiles.Begin(new() { Device = Device.Unknown with { Kind = kind } });
        Assert.Equal((threaded, !threaded), (EffectRuntime.Threaded, WebReplay.Enabled));
        GameFiles.Begin(new());
    }

    [Fact]
    public void An_effect_that_asks_nothing_is_over_when_it_has_begun()
    {
        var effect = effects.RunBody(table.State, () => runs++);
        Assert.True(effect.IsCompletedSuccessfully);
        Assert.Equal(1, runs);
        Assert.True(EffectWorker.StateIsReadable);
    }

    [Fact]
    public void Two_questions_make_three_runs_that_leave_the_traces_of_one()
    {
        var (hand, deck) = (table.Local.Hand, table.Local.Deck);
        var top = deck.Cards[^1];
        CardInstance? chosen = null;
        var effect = effects.RunBody(table.State, () =>
        {
            runs++;
            GameLogView.Log($"run {runs}");
            hand.PlaceOnTop(deck.TakeFromTop()!);
            CardChoice.Announce([.. deck.Cards.TakeLast(3)], []);
            chosen = CardChoice.PickMany([.. deck.Cards], 1, 1)[0];
            deck.Remove(chosen);
            hand.PlaceOnTop(chosen);
            CardChoice.Announce([chosen], [chosen]);
            if (CardChoice.Confirm(top, "¿Otra?")) hand.PlaceOnTop(deck.TakeFromTop()!);
        });
        Assert.False(effect.IsCompleted);
        Assert.True(EffectWorker.StateIsReadable);
        Assert.Equal([3], looks);

        var cards = effects.Choices.TakePending()!;
        var wanted = cards.Candidates[2];
        PlayerChoiceSource.AnswerMany(cards, [wanted]);
        Assert.Equal([3, 1], looks);
        Assert.False(effect.IsCompleted);

        var question = effects.Choices.TakePending()!;
        PlayerChoiceSource.AnswerMany(cards, [cards.Candidates[0]]);
        Assert.Equal(2, runs);
        PlayerChoiceSource.AnswerQuestion(question, true);

        Assert.True(effect.IsCompletedSuccessfully);
        Assert.Equal(3, runs);
        Assert.Same(wanted, chosen);
        Assert.Equal([3, 1], looks);
        Assert.Equal((3, 7), (hand.Count, deck.Count));
        Assert.Same(top, hand.Cards[0]);
        Assert.Equal(["run 3"], GameLogView.Lines.Where(line => line.StartsWith("run ", StringComparison.Ordinal)));
    }

    [Fact]
    public void The_board_is_told_of_each_move_once()
    {
        var effect = effects.RunBody(table.State, () =>
        {
            table.Local.Deck.PlaceOnBottom(table.Local.Deck.TakeFromTop()!);
            CardChoice.Confirm(null, "¿Seguir?");
            table.Local.Deck.PlaceOnBottom(table.Local.Deck.TakeFromTop()!);
        });
        PlayerChoiceSource.AnswerQuestion(effects.Choices.TakePending(), true);
        Assert.True(effect.IsCompletedSuccessfully);
        Assert.Equal(2, effects.Presentations.Count(step => step.DeckOperation is not null));
    }

    [Fact]
    public void An_effect_that_fails_after_its_answer_fails_its_task()
    {
        var effect = effects.RunBody(table.State, () =>
        {
            if (CardChoice.Confirm(null, "¿Romper?")) throw new InvalidOperationException("broken");
        });
        PlayerChoiceSource.AnswerQuestion(effects.Choices.TakePending(), true);
        Assert.Equal("broken", effect.Exception?.InnerException?.Message);
        Assert.False(WebReplay.Running);
    }

    [Fact]
    public void The_end_of_the_match_cancels_what_waits()
    {
        var effect = effects.RunBody(table.State, () => { CardChoice.Confirm(null, "¿Seguir?"); });
        effects.CancelPending(table.State);
        Assert.True(effect.IsCanceled);
        Assert.False(effects.IsWorking);
        Assert.True(effects.RunBody(table.State, () => { }).IsCompletedSuccessfully);
    }
}
