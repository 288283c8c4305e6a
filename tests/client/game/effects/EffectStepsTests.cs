using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>What an effect moves, as the board is told.</summary>
public sealed class EffectStepsTests
{
    readonly MatchTable table = new();
    readonly EffectRuntime effects = new();

    Player Local => table.Local;

    [Fact]
    public async Task Every_pile_operation_ends_a_step_and_the_last_step_has_the_rest()
    {
        var (top, center) = (Local.Deck.Cards[^1], Local.Stage.Center!);
        await effects.RunBody(table.State, () =>
        {
            Local.Deck.PlaceOnBottom(Local.Deck.TakeFromTop()!);
            Effects.Shuffle(Local.CheerDeck.Cards, table.State.Rng);
            Local.Hand.PlaceOnTop(Local.Deck.TakeFromTop()!);
            center.DamageTaken = 30;
        });
        var steps = effects.Presentations.ToList();
        Assert.Equal(
            ["deck bottom 10", "cheer shuffle 5", "checkpoint", "end"],
            steps.Select(step => step.DeckOperation switch
            {
                null => "end",
                { CheckpointOnly: true } => "checkpoint",
                { } operation => $"{(operation.Cheer ? "cheer" : "deck")} {(operation.Shuffle ? "shuffle" : operation.Bottom ? "bottom" : "top")} {operation.Count}",
            }));
        Assert.Equal(top, steps[0].DeckOperation!.Card);
        Assert.All(steps.Zip(steps.Skip(1)), pair => Assert.Same(pair.First.After, pair.Second.Before));
        Assert.Equal((0, 30), (steps[3].Before[center.TopCard.InstanceId].Damage, steps[3].After[center.TopCard.InstanceId].Damage));
    }

    [Fact]
    public async Task What_happened_before_a_question_is_shown_before_it()
    {
        effects.Choices.Interactive = true;
        var drawn = Local.Deck.Cards[^1];
        var effect = effects.RunBody(table.State, () =>
        {
            Local.Stage.Center!.DamageTaken = 20;
            effects.Choices.Confirm(null, "¿Sigues?");
            Local.Hand.Cards.Add(Local.Deck.TakeFromTop()!);
        });
        PlayerChoiceSource.Request? request = null;
        Assert.True(SpinWait.SpinUntil(() => (request = effects.Choices.TakePending()) is not null, 10_000));
        Assert.True(EffectWorker.StateIsReadable);
        effects.FlushPresentationCheckpoint();
        Assert.Equal(20, Assert.Single(effects.Presentations).After[Local.Stage.Center!.TopCard.InstanceId].Damage);
        PlayerChoiceSource.AnswerQuestion(request, true);
        await effect;
        Assert.Equal(("deck", "hand"), (effects.Presentations.Last().Before[drawn.InstanceId].Zone, effects.Presentations.Last().After[drawn.InstanceId].Zone));
        effects.FlushPresentationCheckpoint();
        Assert.Equal(2, effects.Presentations.Count);
    }

    [Fact]
    public async Task A_card_that_an_effect_still_holds_counts_as_on_its_pile()
    {
        effects.Choices.Interactive = true;
        var held = Local.Deck.Cards[^1];
        var effect = effects.RunBody(table.State, () =>
        {
            Local.Deck.TakeFromTop();
            effects.Choices.Confirm(null, "¿Te la quedas?");
            Local.Hand.Cards.Add(held);
        });
        PlayerChoiceSource.Request? request = null;
        Assert.True(SpinWait.SpinUntil(() => (request = effects.Choices.TakePending()) is not null, 10_000));
        effects.FlushPresentationCheckpoint();
        PlayerChoiceSource.AnswerQuestion(request, true);
        await effect;
        var step = effects.Presentations.Last();
        Assert.Equal(("deck", true, "hand"), (step.Before[held.InstanceId].Zone, step.Before[held.InstanceId].Held, step.After[held.InstanceId].Zone));
    }

    [Fact]
    public async Task A_member_that_goes_down_shows_the_damage_that_downed_her()
    {
        var (member, id) = (Local.Stage.Center!, Local.Stage.Center!.TopCard.InstanceId);
        await effects.RunBody(table.State, () =>
        {
            member.DamageTaken = 90;
            Local.Stage.Center = null;
            Local.Archive.PlaceOnTop(member.TopCard);
        });
        var place = effects.Presentations.First().After[id];
        Assert.Equal(("archive", 90, true), (place.Zone, place.Damage, place.Downed));
    }

    [Fact]
    public async Task An_effect_that_breaks_off_keeps_what_it_has_shown_and_adds_nothing()
    {
        await Assert.ThrowsAsync<InvalidOperationException>(() => effects.RunBody(table.State, () =>
        {
            Local.Archive.PlaceOnTop(Local.Deck.TakeFromTop()!);
            throw new InvalidOperationException("out of ink");
        }));
        Assert.Single(effects.Presentations);
        effects.FlushPresentationCheckpoint();
        Assert.Single(effects.Presentations);
    }

    [Fact]
    public void The_log_says_in_a_few_words_what_changed()
    {
        EffectRuntime.RefreshWords();
        var before = EffectRuntime.Snapshot.Of(Local);
        Local.Hand.Cards.Add(Local.Deck.TakeFromTop()!);
        var drawn = EffectRuntime.Snapshot.Of(Local);
        Assert.Equal("mano +1, mazo -1", EffectRuntime.Describe(before, drawn));
        (Local.Hand.Cards[0], Local.Deck.Cards[0]) = (Local.Deck.Cards[0], Local.Hand.Cards[0]);
        Assert.Equal(EffectRuntime.Word("swapped"), EffectRuntime.Describe(drawn, EffectRuntime.Snapshot.Of(Local)));
        Assert.Equal("", EffectRuntime.Describe(before, before));
    }

    [Theory]
    [InlineData(CardPlayKind.Placed, null, false, "Placed: {0}")]
    [InlineData(CardPlayKind.Arts, "Passing Comet", true, "Arts \"Passing Comet\": {0}  ->  {0}")]
    [InlineData(CardPlayKind.Bloomed, null, true, "Bloomed: {0}  ->  {0}  [Debut -> Debut]")]
    public void A_play_is_told_with_its_cards(CardPlayKind kind, string? detail, bool withPartner, string told)
    {
        var card = Local.Stage.Center!.TopDefinition;
        var heard = new List<CardPlay>();
        CardPlayLog.Played += heard.Add;
        CardPlayLog.IsMine = player => player == Local;
        CardPlayLog.Raise(null, kind);
        CardPlayLog.Raise(card, kind, detail, withPartner ? card : null);
        CardPlayLog.RaiseTriggered(card, "Gift", table.Rival);
        Assert.Single(heard);
        CardPlayLog.Pump();
        CardPlayLog.Played -= heard.Add;
        Assert.Equal(string.Format(told, $"{card.Name} ({card.CardNumber})"), heard[0].Describe());
        Assert.Equal((CardPlayKind.Triggered, true), (heard[1].Kind, heard[1].ByOpponent));
    }
}
