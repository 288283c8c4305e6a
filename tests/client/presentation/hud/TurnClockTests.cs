using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class TurnClockTests
{
    readonly PhaseHudView hud = PhaseHudView.Create(new PanelTable().Layer);
    int timeOuts;

    public TurnClockTests() => hud.TimedOut += () => timeOuts++;

    [Fact]
    public void Time_that_the_other_player_thinks_is_given_back()
    {
        hud.BeginTurn();
        Wait(steps: 1);
        Assert.Equal("4:50", hud.TimerText!.Text);
        var (first, second) = (hud.BeginRefundableWait(), hud.BeginRefundableWait());
        Wait(steps: 40);
        Assert.Equal(("0:00", 0), (hud.TimerText.Text, timeOuts));
        first.Dispose();
        first.Dispose();
        Assert.Equal("0:00", hud.TimerText.Text);
        second.Dispose();
        Assert.Equal("4:50", hud.TimerText.Text);
    }

    [Fact]
    public void The_clock_runs_out_once_and_a_ticket_of_an_old_turn_gives_nothing_back()
    {
        hud.BeginTurn();
        var old = hud.BeginRefundableWait();
        Wait(steps: 5);
        hud.BeginTurn();
        old.Dispose();
        Assert.Equal("5:00", hud.TimerText!.Text);
        Wait(steps: 31);
        Assert.Equal(("0:00", 1), (hud.TimerText.Text, timeOuts));
    }

    [Fact]
    public void Before_the_first_turn_nobody_is_told_that_it_is_hers_and_no_clock_stands_there()
    {
        Assert.Equal(("", ""), (hud.TurnText!.Text, hud.TimerText!.Text));
        hud.Set(Phase.Reset, isMyTurn: false, turnNumber: 1);
        Assert.Contains(Loc.T("board.turn_theirs"), hud.TurnText.Text);
    }

    [Fact]
    public void The_button_says_what_comes_next_and_only_while_it_can_be_pressed()
    {
        var pressed = 0;
        var prompt = SetupPromptView.Create(hud);
        prompt.ContinueClicked += () => pressed++;
        hud.Set(Phase.Main, isMyTurn: true, turnNumber: 2);
        prompt.Show("Juega", withContinue: true);
        Assert.Contains(hud.Node.GetAllInChildren<Label>(), label => label.Text.Contains("Performance Phase"));

        Press();
        prompt.SetResolving(true);
        Press();
        Assert.Equal(1, pressed);
        prompt.ShowCancel("Elige");
        Press();
        Assert.Equal(2, pressed);
    }

    void Press()
    {
        Input.Click(hud.NextPhase!.Node);
        App.Step();
    }

    static void Wait(int steps)
    {
        for (var i = 0; i < steps; i++) App.Step(10);
    }
}
