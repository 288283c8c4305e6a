using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Somebody stops playing, or the line ends, in the middle of a match.</summary>
public sealed class StallingTests
{
    readonly NappingTime time = new();
    readonly MatchTable table;
    readonly Peer peer = new();
    int hashesAgreed;

    public StallingTests() => table = new(time);

    [Fact]
    public void Questions_in_the_other_players_turn_answer_themselves_when_their_clock_is_up()
    {
        var (attacker, victim) = (table.Rival.Stage.Center!, table.Local.Stage.Center!);
        table.Local.Stage.Back.AddRange([MatchTable.NewMember(table.Local), MatchTable.NewMember(table.Local)]);
        for (var i = 0; i < 3; i++) attacker.Attached.Add(MatchTable.Card(MatchTable.Cheer, table.Rival));
        victim.DamageTaken = victim.EffectiveHp - 10;
        Begin(rivalStarts: true);
        table.Controller.Flow.MarkTurnTaken(table.Rival);
        Agree();
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(attacker)));
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.EndPhase));
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.Attack, PlayerIntent.VeskamemId(attacker), PlayerIntent.VeskamemId(victim)));
        LetTheClockRunOut(IntentKind.AnswerVeskamem);
        Agree();
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.EndPhase));
        LetTheClockRunOut(IntentKind.Recenter);
        Assert.False(table.State.IsOver);
    }

    [Fact]
    public void A_dialog_in_the_other_players_turn_closes_with_the_default_answer()
    {
        Begin(rivalStarts: true);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer);
        Ask(table.Local);
        Assert.True(LetTheClockRunOut(IntentKind.AnswerYesNo).Null);
    }

    [Fact]
    public void A_device_that_stays_silent_has_left_but_only_after_its_whole_turn()
    {
        Begin(rivalStarts: true);
        Agree();
        var seconds = SecondsUntil(() => table.Result.IsShowing);
        Assert.InRange(seconds - PeerPatience.SlackSeconds, PhaseHudView.TurnSeconds, PhaseHudView.TurnSeconds + 15);
        Assert.Equal("win", peer.Reported);
        Assert.Contains(Loc.T("net.peer_silent"), table.Result.Detail!.Text);
        // If it was only slow, it learns that nobody waits any more.
        Assert.True(PeerPatience.IsOver(peer.Received[^1]));
    }

    [Fact]
    public void A_move_now_and_then_does_not_make_a_turn_last_longer()
    {
        Begin(rivalStarts: true);
        Agree();
        for (var i = 0; i < PhaseHudView.TurnSeconds - 10; i++) MatchTable.Step(1);
        peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(table.Rival.Stage.Center)));
        Assert.InRange(SecondsUntil(() => table.Result.IsShowing), PeerPatience.SlackSeconds, PeerPatience.SlackSeconds + 30);
    }

    [Fact]
    public void The_time_that_the_other_player_takes_for_an_answer_is_not_the_turn_players()
    {
        Begin(rivalStarts: false);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer);
        var before = table.Scene.Hud.TimerText!.Text;
        Ask(table.Rival);
        MatchTable.Until(() => GameLogView.Lines.Any(line => line.Contains(Loc.T("net.waiting_choice"))), frame: 0);
        for (var i = 0; i < 170; i++) MatchTable.Step(1);
        peer.Sent.Enqueue(new() { Kind = IntentKind.AnswerYesNo });
        MatchTable.Step(0);
        Assert.Equal((false, before), (table.State.IsOver, table.Scene.Hud.TimerText.Text));
    }

    [Theory]
    [InlineData("offline", false, "lose", false)]     // the rival may sit before a dead service as well
    [InlineData("flood", false, "lose", true)]
    [InlineData("restart", false, "draw", false)]
    [InlineData(OnlineProblem.ServiceDown, false, "draw", false)]
    [InlineData("no_room", true, "draw", false)]
    public void A_lost_line_is_a_lost_match_unless_the_service_went_away(string problem, bool peerLeft, string outcome, bool namesTheWinner)
    {
        Begin(rivalStarts: false);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer);
        (peer.Problem, peer.PeerLeft) = (problem, peerLeft);
        MatchTable.Until(() => table.Result.IsShowing);
        Assert.Equal((outcome, Loc.T("board.result_" + outcome)), (peer.Reported, table.Result.Title!.Text));
        Assert.Equal(namesTheWinner, table.Result.Detail!.Text.Contains(Loc.T("board.winner_rival")));
    }

    [Fact]
    public void Whose_line_is_being_mended_stands_below_the_prompt_for_as_long_as_it_takes()
    {
        MatchHistory.Begin(new(), new(), "Bob", online: true);
        Begin(rivalStarts: false);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer);
        foreach (var trouble in new[] { "net.mending", "net.peer_away", null })
        {
            peer.Interruption = trouble;
            MatchTable.Step();
            var line = table.Scene.Hud.Node.Child("Prompt")!.Child("Text")!.Get<Label>()!.Text;
            Assert.Equal(trouble, new[] { "net.mending", "net.peer_away" }.FirstOrDefault(key => line.Contains(Loc.T(key))));
            Assert.Contains(table.Scene.Prompt.Text, line);
        }
    }

    [Fact]
    public void Who_cannot_draw_has_lost_also_when_the_winner_has_read_that_and_gone_before_it_is_seen_here()
    {
        table.Local.Deck.Cards.Clear();
        Begin(rivalStarts: false);
        Agree();
        peer.PeerLeft = true;
        MatchTable.Until(() => table.Result.IsShowing);
        Assert.Equal("lose", peer.Reported);
    }

    [Fact]
    public void Whoever_has_thrown_the_deciding_hand_may_be_gone_before_it_is_seen_here()
    {
        Begin(rivalStarts: false);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer);
        Run(() => EffectRockPaperScissors.PlayUntilWinner(table.State, table.Rival.Oshi));
        peer.Sent.Enqueue(new() { Kind = IntentKind.AnswerNumber, Number = (int)HandSign.Rock });
        MatchTable.Until(() => Scenes.Find<LoadingScreenView>() is not null);
        Scenes.Find<LoadingScreenView>()!.HandButtons[(int)HandSign.Paper]!.Click!();
        MatchTable.Until(() => peer.Received[^1].Kind == IntentKind.AnswerNumber);
        peer.Sent.Enqueue(new() { Kind = IntentKind.AnswerYesNo, Number = 1 });
        peer.PeerLeft = true;
        MatchTable.Until(() => peer.Sent.Count == 0);
        Assert.False(table.State.IsOver);
    }

    [Theory]
    [InlineData(Phase.Cheer, null, 0, "win")]
    [InlineData(Phase.Main, null, 0, "win")]
    [InlineData(Phase.Main, 0, 0, "draw")]      // he couldn't follow the match any more
    [InlineData(Phase.Main, -1, 0, "draw")]     // he says that he has waited in vain
    [InlineData(Phase.Main, -1, 130, "lose")]   // he has
    public void Whoever_leaves_while_the_next_move_is_this_players_has_lost_unless_the_match_was_over_for_him(Phase phase, int? lastWord, int slept, string outcome)
    {
        if (phase == Phase.Main) table.Local.CheerDeck.Cards.Clear();
        Begin(rivalStarts: false);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == phase);
        time.Sleep(slept);
        if (lastWord is { } number) peer.Sent.Enqueue(new() { Kind = IntentKind.Hash, Number = number });
        peer.PeerLeft = true;
        Assert.InRange(SecondsUntil(() => table.Result.IsShowing), 0, 10);
        Assert.Equal(outcome, peer.Reported);
    }

    [Fact]
    public void Whoever_has_slept_and_plays_on_learns_that_she_was_away_for_too_long()
    {
        Begin(rivalStarts: false);
        Agree();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer);
        time.Sleep(130);
        peer.Sent.Enqueue(new() { Kind = IntentKind.Hash, Number = -1 });
        MatchTable.Until(() => table.Result.IsShowing, frame: 1);
        Assert.Equal("lose", peer.Reported);
        Assert.Contains(Loc.T("net.seat_lost"), table.Result.Detail!.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_card_may_do_as_the_main_phase_starts_is_its_players_choice(bool rivals)
    {
        var owner = rivals ? table.Rival : table.Local;
        var gambler = owner.Stage.Center = MatchTable.NewMember(owner, "qBP03-030");
        gambler.Attached.Add(MatchTable.Card("qBP03-107", owner));
        owner.CheerDeck.Cards.Clear();
        Begin(rivalStarts: rivals);
        Agree();
        if (rivals)
        {
            peer.Sent.Enqueue(new() { Kind = IntentKind.AnswerYesNo });
            peer.Sent.Enqueue(PlayerIntent.Of(IntentKind.EndPhase));
            MatchTable.Until(() => table.State.TurnNumber == 2 || table.State.IsOver);
        }
        else
        {
            MatchTable.Until(() => Scenes.Find<CardChooserView>()?.NoButton?.Node.IsActive == true);
            Scenes.Find<CardChooserView>()!.NoButton!.Click!();
            MatchTable.Until(() => peer.Received.Exists(intent => intent is { Kind: IntentKind.AnswerYesNo, Number: 0, Null: false }));
        }
        Assert.False(table.State.IsOver);
    }

    void Begin(bool rivalStarts)
    {
        MatchSession.Link = peer;
        table.State.TurnPlayerIndex = table.State.FirstPlayerIndex = rivalStarts ? 1 : 0;
        table.Controller.BeginGame(table.State, table.Local);
    }

    void Ask(Player chooser) => Run(() => table.Controller.Effects.Choices.Confirm(chooser.Oshi, "?"));

    void Run(Action effect)
    {
        var turns = table.Controller;
        turns.Effects.Choices.Interactive = true;
        turns.Actions.StartAction(turns.RunEffect(turns.Effects.RunBody(table.State, effect)));
    }

    void Agree()
    {
        PlayerIntent? Next() => peer.Received.Where(intent => intent.Kind == IntentKind.Hash).ElementAtOrDefault(hashesAgreed);
        MatchTable.Until(() => Next() is not null);
        peer.Sent.Enqueue(Next()!);
        hashesAgreed++;
    }

    PlayerIntent LetTheClockRunOut(IntentKind answer)
    {
        MatchTable.Until(() => Scenes.Find<AnswerClockView>() is not null);
        Assert.Equal(Loc.T("net.answer_within", "1:00"), Scenes.Find<AnswerClockView>()!.Text.Text);
        Assert.InRange(SecondsUntil(() => peer.Received.Exists(intent => intent.Kind == answer)), AnswerClockView.Seconds - 1, AnswerClockView.Seconds + 2);
        Assert.Null(Scenes.Find<AnswerClockView>());
        return peer.Received.Single(intent => intent.Kind == answer);
    }

    static double SecondsUntil(Func<bool> reached)
    {
        var start = Clock.UnscaledTime;
        MatchTable.Until(reached, frame: 1, frames: 600);
        return Clock.UnscaledTime - start;
    }
}
