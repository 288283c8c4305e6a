using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>Supports whose effects go from question to question.</summary>
public sealed class ExplicitEffectsTests
{
    const string SearchesOneMember = "qBP01-103";
    const string DrawsAndRolls = "qBP02-084";

    readonly MatchTable table = new();
    readonly EffectRuntime effects = new();

    [Fact]
    public async Task A_question_takes_only_an_answer_that_it_offers_and_the_effect_goes_on()
    {
        var (card, played) = Play(SearchesOneMember);
        var request = effects.Choices.TakePending()!;
        Assert.Equal(("pilot-1:1", 0, table.Local), (request.DecisionId, request.DecisionSeat, request.Chooser));
        Assert.True(effects.IsWorking);

        PlayerChoiceSource.AnswerQuestion(request, true);
        PlayerChoiceSource.AnswerMany(request, request.Candidates.Take(2).ToList());
        PlayerChoiceSource.AnswerMany(request, [table.Local.Life.Cards[0]]);
        Assert.Null(request.Answers);
        Assert.False(played.IsCompleted);

        var found = request.Candidates[1];
        PlayerChoiceSource.AnswerMany(request, [found]);
        Assert.True(await Finish(played));
        Assert.Contains(found, table.Local.Hand.Cards);
        Assert.Contains(card, table.Local.Archive.Cards);
        Assert.False(effects.IsWorking || effects.Choices.Interactive);
        AssertStepsFollow();

        Play(SearchesOneMember);
        Assert.Equal("pilot-2:1", effects.Choices.TakePending()!.DecisionId);
    }

    [Fact]
    public async Task An_overdue_question_takes_its_default_and_closes()
    {
        var (_, played) = Play(SearchesOneMember);
        var request = effects.Choices.TakePending()!;
        App.Step(119);
        effects.TickExplicit();
        Assert.False(request.Expired);
        App.Step(1);
        Assert.True(await Finish(played));
        Assert.True(request.Expired);
        Assert.Contains(request.Candidates[0], table.Local.Hand.Cards);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task The_effect_waits_until_its_die_was_seen_but_not_for_ever(bool shown)
    {
        var (_, played) = Play(DrawsAndRolls);
        var roll = effects.Dice.PeekPending()!;
        Assert.True(roll.InPresentation);
        Assert.Contains(effects.Presentations, step => step.DeckOperation?.Die == roll);
        App.Step(4.9);
        effects.TickExplicit();
        Assert.Equal(1, effects.PendingCheckpoint!.Step);
        if (shown) DiceRollSource.Done(effects.Dice.TakePending());
        else App.Step(0.1);
        effects.TickExplicit();
        Assert.NotEqual(1, effects.PendingCheckpoint?.Step);
        if (effects.Choices.TakePending() is { } request) PlayerChoiceSource.AnswerMany(request, []);
        Assert.True(await Finish(played));
    }

    [Fact]
    public async Task The_end_of_the_match_takes_the_question_back()
    {
        var (_, played) = Play(SearchesOneMember);
        Assert.Throws<InvalidOperationException>(() => { _ = effects.StartExplicit(table.State, null!, table.Local.Oshi, ""); });
        var request = effects.Choices.TakePending()!;
        effects.CancelPending(table.State);
        await Assert.ThrowsAsync<TaskCanceledException>(() => played);
        Assert.True(request.Expired);
        Assert.False(effects.IsWorking);
    }

    (CardInstance Card, Task<bool> Played) Play(string number)
    {
        // Once a turn is enough for a limited support, but not for a test.
        table.State.TurnNumber = 3;
        table.Local.ResetPerTurnFlags();
        table.State.CurrentPhase = Phase.Main;
        table.Local.Oshi.Definition = CardCatalog.ByNumber("qSD01-001")!;
        var card = MatchTable.Card(number, table.Local);
        table.Local.Hand.PlaceOnTop(card);
        var action = new PlaySupportAction { Actor = table.Local, Card = card, Ability = new FreeOfCharge(card) };
        return (card, effects.StartExplicit(table.State, action, card, nameof(FreeOfCharge)));
    }

    /// <summary>What the effect sets off runs beside the test.</summary>
    async Task<bool> Finish(Task<bool> played)
    {
        for (var i = 0; !played.IsCompleted && i < 1000; i++)
        {
            effects.TickExplicit();
            await Task.Yield();
            EffectWorker.WaitForNews();
        }
        return await played;
    }

    /// <summary>Each step begins where the one before it has ended, so the board misses nothing.</summary>
    void AssertStepsFollow()
    {
        var steps = effects.Presentations.ToList();
        Assert.True(steps.Count > 2);
        foreach (var (step, next) in steps.Zip(steps.Skip(1))) Assert.Same(step.After, next.Before);
    }

    /// <summary>What the card does stands in its program; this only lets it be played.</summary>
    sealed class FreeOfCharge(CardInstance card) : IActivatedAbility
    {
        public CardInstance Source => card;
        public Player Controller => card.Owner;
        public string? Condition => null;

        public bool CanPay(GameState state) => true;

        public void PayCost(GameState state) { }

        public void Resolve(GameState state) => throw new NotSupportedException();
    }
}
