using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>An effect asks on its own thread; the test answers as the main one. The clock stands still unless a test steps it.</summary>
public sealed class ChoiceSourceTests
{
    readonly MatchTable table = new();
    readonly PlayerChoiceSource choices = new() { Interactive = true };
    readonly DiceRollSource dice = new() { Interactive = true, TimeoutMs = 200 };

    List<CardInstance> Deck => table.Local.Deck.Cards;

    [Fact]
    public async Task An_answer_reaches_the_effect_and_only_the_first_one_counts()
    {
        var effect = Task.Run(() => choices.PickMany(Deck, null, 1, 2, null, "Elige cartas"));
        var request = Taken(choices.TakePending);
        Assert.Equal((true, 1, 2, Deck.Count), (request.Many, request.Min, request.Max, request.Shown.Count));
        PlayerChoiceSource.AnswerMany(request, [Deck[2]]);
        PlayerChoiceSource.AnswerMany(request, [Deck[3]]);
        Assert.Equal([Deck[2]], await effect);
        Assert.Null(choices.TakePending());
    }

    [Fact]
    public async Task A_question_that_nobody_answers_in_time_takes_no_answer_any_more()
    {
        var effect = Task.Run(() => choices.PickOne(Deck, null, "Elige una carta"));
        var request = Taken(choices.TakePending);
        await StillWaits(effect);
        App.Step(120);
        Assert.Null(await effect);
        Assert.True(request.Expired);
        PlayerChoiceSource.Answer(request, Deck[0]);
        Assert.Null(request.Answer);
    }

    [Fact]
    public async Task No_question_runs_out_while_the_computer_sleeps()
    {
        var time = new NappingTime();
        App.Begin(new() { Time = time });
        var effect = Task.Run(() => choices.PickOne(Deck, null, "Elige una carta"));
        var request = Taken(choices.TakePending);
        time.Sleep(3600);
        App.Step();
        await StillWaits(effect);
        PlayerChoiceSource.Answer(request, Deck[1]);
        Assert.Equal(Deck[1], await effect);
    }

    [Fact]
    public async Task The_end_of_the_match_throws_waiting_effects_out()
    {
        var effect = Task.Run(() => choices.Confirm(null, "¿Seguro?"));
        var request = Taken(choices.TakePending);
        choices.CancelPending();
        await Assert.ThrowsAsync<OperationCanceledException>(() => effect);
        Assert.True(request.Expired);
        Assert.Null(choices.PickOne(Deck, null, "Elige una carta"));
    }

    [Fact]
    public void Whoever_asks_while_the_match_ends_waits_for_nobody()
    {
        var slot = new RequestSlot<PlayerChoiceSource.Request> { IsOpen = true };
        slot.CancelAll();
        Assert.Null(slot.Ask(new(), timeoutMs: -1));
        Assert.True(EffectWorker.StateIsReadable);
    }

    [Fact]
    public async Task Cards_of_which_none_can_be_taken_are_shown_all_the_same()
    {
        Assert.Null(choices.PickOne([], Deck, "Elige una carta"));
        Assert.Null(choices.PickMany([], null, 0, 1, null, "Elige cartas"));
        var effect = Task.Run(() => choices.PickMany([], Deck, 0, 0, null, "Elige cartas"));
        PlayerChoiceSource.AnswerMany(Taken(choices.TakePending), []);
        Assert.Empty((await effect)!);
    }

    [Fact]
    public async Task A_die_that_nobody_notices_holds_nobody_up_for_long()
    {
        var effect = Task.Run(() => dice.Rolled(3, 3));
        Assert.True(SpinWait.SpinUntil(() => dice.PeekPending() is not null, 10_000));
        App.Step(0.1);
        await StillWaits(effect);
        App.Step(0.1);
        await effect;
        Assert.Null(dice.TakePending());
    }

    [Fact]
    public async Task A_die_that_is_being_shown_holds_its_effect_until_it_was_seen()
    {
        var effect = Task.Run(() => dice.Rolled(5, 2));
        var roll = Taken(dice.TakePending);
        Assert.True(roll.Replaced);
        App.Step(0.5);
        await StillWaits(effect);
        DiceRollSource.Done(roll);
        await effect;
    }

    [Fact]
    public void Without_anybody_to_wait_for_a_die_lies_there_until_it_is_taken()
    {
        dice.Interactive = false;
        dice.Rolled(6, 6);
        Assert.Equal(6, dice.TakePending()?.Value);
    }

    static async Task StillWaits(Task effect) => Assert.NotSame(effect, await Task.WhenAny(effect, Task.Delay(30)));

    static T Taken<T>(Func<T?> take) where T : class
    {
        T? request = null;
        Assert.True(SpinWait.SpinUntil(() => (request = take()) is not null, 10_000));
        return request!;
    }
}
