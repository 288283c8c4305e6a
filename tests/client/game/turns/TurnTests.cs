using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.Interaction;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

public sealed class TurnTests
{
    readonly MatchTable table = new();

    GameState State => table.State;

    [Fact]
    public void The_cheer_phase_lasts_until_the_dropped_cheer_has_landed()
    {
        Begin();
        MatchTable.Until(() => FloatingCheer() is not null);
        var target = table.Local.Stage.Center!;
        Assert.True(table.Scene.Presenter.TryDropFromHand(FloatingCheer()!, Slot(ZoneId.Center)));
        Assert.Single(target.Attached);
        for (Assert.Equal(Phase.Cheer, State.CurrentPhase); table.Controller.IsResolvingAction; MatchTable.Step(0.01))
            Assert.Equal(Phase.Cheer, State.CurrentPhase);
        MatchTable.Until(() => State.CurrentPhase == Phase.Main);
        Assert.Single(target.Attached);
    }

    [Fact]
    public void Whoever_does_nothing_for_two_turns_has_left()
    {
        Begin();
        var center = table.Local.Stage.Center!;
        MatchTable.Until(() => State.TurnNumber == 2, frame: 1);
        Assert.Single(center.Attached);
        MatchTable.Until(() => State.IsOver, frame: 1);
        Assert.Equal((GameResult.Player2Wins, 3), (State.Result, State.TurnNumber - 1));
        Assert.Contains(GameLogView.Lines, line => line.Contains(Loc.T("board.idle_lost", 2)));
    }

    [Fact]
    public async Task Where_testers_have_no_time_limit_a_question_has_none_either()
    {
        TestingRules.UnlimitedTime = true;
        Begin();
        table.Controller.Effects.Choices.Interactive = true;
        var effect = table.Controller.Effects.RunBody(State, () => { CardChoice.Confirm(null, "¿Seguir?"); });
        table.Controller.Actions.StartAction(table.Controller.RunEffect(effect));
        for (var i = 0; i < 20; i++) MatchTable.Step(10);
        Assert.NotSame(effect, await Task.WhenAny(effect, Task.Delay(50)));
        table.Scene.Chooser.AnswerYes();
        MatchTable.Until(() => effect.IsCompleted);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_skill_whose_condition_fails_is_neither_offered_nor_announced(bool holds)
    {
        foreach (var player in new[] { table.Local, table.Rival })
        {
            // Her skill asks that her SP skill has been used.
            (player.Oshi, player.SpOshiSkillUsedThisGame) = (MatchTable.Card("qBP06-005", player), holds);
            player.VeskaPower.PlaceOnTop(MatchTable.Card(MatchTable.Member, player));
            while (player.Deck.Count < 30) player.Deck.PlaceOnTop(MatchTable.Card(MatchTable.Member, player));
        }
        Begin();
        ReachMainPhase();
        Assert.Equal(holds, table.Scene.Presenter.IsOshiSkillAvailable!());

        // Without a cheer the skill is all that the computer could try, and trying it starts an effect.
        table.Rival.CheerDeck.Cards.Clear();
        var effectsBefore = EffectWorker.HandOvers;
        table.Scene.Prompt.Press();
        MatchTable.Until(() => State.TurnNumber == 3, frame: 1);
        Assert.Equal(holds, EffectWorker.HandOvers > effectsBefore);
    }

    [Fact]
    public void The_rivals_collab_member_goes_back_and_a_mascot_comes_in_one_flight_each()
    {
        var (collab, mascot) = (MatchTable.NewMember(table.Rival), MatchTable.Card("qSD14-011", table.Rival));
        table.Rival.Stage.Collab = collab;
        table.Rival.Hand.PlaceOnTop(mascot);
        Begin();
        table.Controller.Flow.MarkTurnTaken(table.Rival);
        var flights = new List<(string, int)>();
        table.Scene.Animator.Sequences.Started += it => flights.Add((it.Action, it.Instance));
        ReachMainPhase();
        table.Scene.Prompt.Press();
        MatchTable.Until(() => State is { TurnNumber: 2, CurrentPhase: Phase.Performance }, frame: 0.2);
        Assert.Contains(("move", collab.TopCard.InstanceId), flights);
        Assert.Single(flights, ("attach", mascot.InstanceId));
    }

    [Fact]
    public void A_member_who_is_kept_resting_stays_so_while_the_others_stand_up()
    {
        var back = new[] { MatchTable.NewMember(table.Rival), MatchTable.NewMember(table.Rival) };
        foreach (var member in back) member.Resting = true;
        back[1].RestingLockedUntilTurn = 2;
        table.Rival.Stage.Back.AddRange(back);
        Begin();
        table.Controller.Flow.MarkTurnTaken(table.Rival);
        float[] angles = [];
        table.Scene.Animator.Sequences.Completed += it =>
        {
            if (it.Action == "unrest") angles = [.. back.Select(member => MathF.Round(BoardPresenter.AngleOf(table.Scene.Presenter.ViewOf(member.TopCard)!.Node.Rotation)))];
        };
        ReachMainPhase();
        table.Scene.Prompt.Press();
        MatchTable.Until(() => State is { TurnNumber: 2, CurrentPhase: Phase.Draw });
        Assert.Equal([180, 90], angles);
    }

    [Fact]
    public void A_support_that_the_rival_has_held_up_flies_to_the_archive_once()
    {
        // Nobody is asked who gets stronger: the rival has one member, and draws no other.
        var workout = MatchTable.Card("qBP06-094", table.Rival);
        table.Rival.Deck.PlaceOnTop(workout);
        Begin();
        ReachMainPhase();
        table.Scene.Prompt.Press();
        MatchTable.Until(() => State is { TurnNumber: 2, CurrentPhase: Phase.Performance }, frame: 0.2);
        Assert.Contains(workout, table.Rival.Archive.Cards);
        Assert.Single(table.Scene.Animator.Sequences.History, it => it.Instance == workout.InstanceId);
    }

    [Fact]
    public void The_rivals_next_center_walks_there_and_the_others_close_up()
    {
        var back = new[] { MatchTable.NewMember(table.Rival), MatchTable.NewMember(table.Rival) };
        table.Rival.Stage.Back.AddRange(back);
        Begin();
        ReachMainPhase();
        table.Rival.Stage.Center = null;
        table.Scene.Prompt.Press();
        var walked = new List<int>();
        table.Scene.Animator.Sequences.Started += it => walked.Add(it.Action == "move" ? it.Instance : 0);
        MatchTable.Until(() => State.TurnNumber == 2);
        Assert.Equal(back.Select(member => member.TopCard.InstanceId), walked.Where(id => id != 0));
    }

    [Fact]
    public void The_last_phase_is_not_announced_again_behind_the_result()
    {
        Begin();
        MatchTable.Until(() => FloatingCheer() is not null);
        for (var i = 0; i < 30; i++) MatchTable.Step();
        table.Controller.EndNow();
        MatchTable.Until(() => table.Result.IsShowing);
        MatchTable.Step(0.5);
        Assert.Equal(0, table.Scene.PhaseBanner.Get<Group>()!.Alpha);
    }

    [Fact]
    public void Who_cannot_draw_loses()
    {
        table.Local.Deck.Cards.Clear();
        Begin();
        MatchTable.Until(() => table.Result.IsShowing);
        Assert.Equal(GameResult.Player2Wins, State.Result);
    }

    [Theory]
    [InlineData(0, 1, GameResult.Ongoing, GameResult.Player2Wins)]
    [InlineData(1, 0, GameResult.Ongoing, GameResult.Player1Wins)]
    [InlineData(0, 0, GameResult.Ongoing, GameResult.Draw)]            // on both devices alike
    [InlineData(0, 1, GameResult.Player1Wins, GameResult.Player1Wins)] // what is decided stays so
    public void Without_life_cards_a_player_loses(int life, int rivalLife, GameResult before, GameResult after)
    {
        Begin();
        table.Local.Life.Cards.RemoveRange(0, table.Local.Life.Count - life);
        table.Rival.Life.Cards.RemoveRange(0, table.Rival.Life.Count - rivalLife);
        State.Result = before;
        table.Controller.CheckLosses();
        Assert.Equal(after, State.Result);
    }

    [Theory]
    [InlineData(GameResult.Player1Wins, "Laurel Laurel Mine", false)]
    [InlineData(GameResult.Player2Wins, "Mine Theirs", true)]
    [InlineData(GameResult.Draw, "Mine Theirs", false)]
    [InlineData(GameResult.Ongoing, "Mine Theirs", false)]
    public void Only_a_winner_is_honoured_on_the_podium(GameResult result, string shown, bool rivalIsLarger)
    {
        Begin();
        State.Result = result;
        table.Controller.EndNow();
        MatchTable.Until(() => table.Result.IsShowing);
        var podium = table.Result.Node.Find("Podium")!;
        Assert.Equal(shown, string.Join(' ', podium.Children.Select(part => part.Name)));
        Assert.Equal(rivalIsLarger, podium.Child("Theirs")?.Width > podium.Child("Mine")!.Width);
    }

    [Theory]
    [InlineData(true, "life", "board.why_their_life")]
    [InlineData(true, "stage", "board.why_their_stage")]
    [InlineData(true, "deck", "board.why_their_deck")]
    [InlineData(true, "nothing", "board.winner_you")]
    [InlineData(false, "life", "board.winner_rival board.why_your_life")]
    [InlineData(false, "deck", "board.winner_rival board.why_your_deck")]
    public void The_result_says_what_the_loser_ran_out_of(bool won, string gone, string lines)
    {
        Begin();
        var loser = won ? table.Rival : table.Local;
        if (gone == "life") loser.Life.Cards.Clear();
        if (gone == "deck") loser.Deck.Cards.Clear();
        if (gone == "stage")
        {
            loser.Stage.Back.Clear();
            loser.Stage.Center = null;
        }
        State.Result = won ? GameResult.Player1Wins : GameResult.Player2Wins;
        table.Controller.EndNow();
        MatchTable.Until(() => table.Result.IsShowing);
        Assert.Equal(lines.Split(' ').Select(key => Loc.T(key)), table.Result.Detail!.Text.Split('\n'));
    }

    [Fact]
    public void The_result_waits_for_an_effect_that_still_changes_the_match()
    {
        Begin();
        using var finish = new ManualResetEventSlim();
        var effect = table.Controller.Effects.RunBody(State, finish.Wait);
        State.Result = GameResult.Player1Wins;
        table.Controller.EndNow();
        for (var i = 0; i < 3; i++) MatchTable.Step();
        Assert.False(table.Result.IsShowing);
        finish.Set();
        MatchTable.Until(() => table.Result.IsShowing);
        Assert.True(effect.IsCompletedSuccessfully);
        Assert.Equal(GameResult.Player1Wins, State.Result);
    }

    [Fact]
    public void An_effect_that_never_ends_keeps_nobody_from_the_result()
    {
        Begin();
        using var finish = new ManualResetEventSlim();
        table.Controller.Effects.RunBody(State, finish.Wait);
        State.Result = GameResult.Draw;
        table.Controller.EndNow();
        for (var i = 0; i < 8; i++) App.Step(1);
        Assert.True(table.Result.IsShowing);
        finish.Set();
    }

    void Begin() => table.Controller.BeginGame(State, table.Local);

    void ReachMainPhase()
    {
        MatchTable.Until(() => FloatingCheer() is not null);
        table.Scene.Presenter.TryDropFromHand(FloatingCheer()!, Slot(ZoneId.Center));
        MatchTable.Until(() => State.CurrentPhase == Phase.Main && table.Scene.Prompt.CanContinue);
    }

    CardSlot Slot(ZoneId zone) => table.Scene.Presenter.BoardView!.GetSlot(PlayerSide.Player, zone, 0)!;

    CardView? FloatingCheer() => table.Scene.AnimationLayer.GetAllInChildren<CardView>().FirstOrDefault(view => view.Get<HandCardDragger>() is { Floating: true });
}
