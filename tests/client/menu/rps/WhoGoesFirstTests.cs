using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>Rock, paper, scissors before a match, from the first sign to the board.</summary>
public sealed class WhoGoesFirstTests
{
    public WhoGoesFirstTests()
    {
        GameFiles.Begin(new());
        Scenes.Add(MenuSceneNames.Board, static () => new Node("Board"));
    }

    [Theory]
    [InlineData(HandSign.Rock, HandSign.Scissors, true, "rps.you_start")]
    [InlineData(HandSign.Paper, HandSign.Rock, false, "rps.they_start")]
    [InlineData(HandSign.Scissors, HandSign.Rock, true, "rps.opponent_picks_second")]
    public void The_winner_chooses_and_the_computer_always_lets_the_player_start(HandSign mine, HandSign theirs, bool starts, string line)
    {
        var (flow, view) = Table();
        flow.OpponentSource = () => theirs;
        MatchRequest.PlayerStarts = !starts;
        Begin(flow);
        flow.Pick(mine);
        flow.Pick(HandSign.Rock);
        if (RockPaperScissors.Resolve(mine, theirs) == RpsOutcome.LeftWins)
        {
            Until(() => view.ChooserGroup!.Alpha > 0);
            if (starts) flow.ChooseIStart();
            else flow.ChooseOpponentStarts();
        }
        Until(() => view.Result!.Text == Loc.T(line));
        Until(() => Scenes.Current == MenuSceneNames.Board);
        Assert.Equal(starts, MatchRequest.PlayerStarts);
    }

    [Fact]
    public void What_the_wipe_uncovers_is_a_round_before_its_first_sign()
    {
        var (flow, view) = Table();
        flow.Begin(MenuSceneNames.Board);
        App.Step();
        Assert.Equal((1, 0), (view.PickersGroup!.Alpha, view.ChooserGroup!.Alpha));
    }

    [Fact]
    public void A_tie_is_played_again_and_who_is_too_slow_gets_a_random_sign()
    {
        var (flow, view) = Table();
        flow.OpponentSource = static () => HandSign.Rock;
        Begin(flow);
        flow.PickRock();
        Until(() => view.Result!.Text == Loc.T("rps.tie"));
        Until(() => view.Title!.Text == Loc.T("rps.title_again", 2));
        Until(() => view.Countdown!.Text == "1");
        Until(() => view.Result!.Text == Loc.T("rps.auto"));
        Assert.Contains(view.HandButtons, static button => button!.Target!.Color.A < 1);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Two_devices_agree_on_who_starts(bool hostWins, bool winnerStarts)
    {
        var (hostLink, guestLink) = LoopbackLink.Pair();
        var (host, hostView) = Table();
        var (guest, guestView) = Table();
        MatchSession.Link = hostLink;
        Begin(host);
        MatchSession.Link = guestLink;
        Begin(guest);
        host.PickPaper();
        App.Step();
        Assert.Equal(Loc.T("net.waiting_rival"), hostView.Status!.Text);
        guest.Pick(hostWins ? HandSign.Rock : HandSign.Scissors);

        var (winner, view, loserView) = hostWins ? (host, hostView, guestView) : (guest, guestView, hostView);
        Until(() => view.ChooserGroup!.Alpha > 0);
        if (winnerStarts) winner.ChooseIStart();
        else winner.ChooseOpponentStarts();
        Until(() => view.Result!.Text == Loc.T(winnerStarts ? "rps.you_start" : "rps.they_start"));
        Until(() => loserView.Result!.Text == Loc.T(winnerStarts ? "rps.they_start" : "rps.you_start"));
        Assert.Equal(hostWins == winnerStarts, MatchSession.HostStarts);
    }

    [Theory]
    [InlineData(IntentKind.Concede, 0)]
    [InlineData(IntentKind.Rps, 7)]
    public void When_the_other_player_leaves_or_plays_nonsense_the_player_is_home_again(IntentKind kind, int number)
    {
        Scenes.Add(MenuSceneNames.Main, static () => new Node("Main"));
        var (mine, theirs) = LoopbackLink.Pair();
        MatchSession.Link = mine;
        MatchRequest.Set(new(), new(), "Ane");
        var (flow, view) = Table();
        Begin(flow);
        theirs.Send(PlayerIntent.Of(IntentKind.Mulligan));
        flow.PickRock();
        App.Step();
        Assert.Equal(Loc.T("net.waiting_rival"), view.Status!.Text);
        theirs.Send(new() { Kind = kind, Number = number });
        Until(() => view.Status!.Text == Loc.T("net.peer_left"));
        Until(() => Scenes.Current == MenuSceneNames.Main);
        Assert.Equal((false, false), (MatchSession.Active, MatchRequest.Pending));
    }

    [Theory]
    [InlineData(-2, "0", 0, true)]
    [InlineData(3, "3", 0.3f, true)]
    [InlineData(3.2, "4", 0.32f, false)]
    public void The_countdown_hurries_at_the_end(double left, string text, float bar, bool hurries)
    {
        var view = Table().View;
        view.SetCountdown(left, 10);
        Assert.Equal((text, bar, hurries), (view.Countdown!.Text, view.TimerBar!.FillAmount, view.Countdown.Color.G < 0.5f));
        view.SetCountdown(left, 0);
        Assert.Equal(0, view.TimerBar.FillAmount);
    }

    [Fact]
    public void A_new_round_ends_the_throw_of_the_last_one()
    {
        var view = Table().View;
        view.StartRoutine(view.Throw(HandSign.Paper, HandSign.Rock));
        Step(20);
        Assert.NotEqual(0, view.PlayerHand!.Rotation.Z);
        view.PrepareRound("", "");
        var rest = view.PlayerHand.Position;
        Step(90);
        Assert.Equal((rest, 1), (view.PlayerHand.Position, view.PlayerHand.Scale.X));
        Assert.Equal(view.SignSprites[(int)HandSign.Rock], view.PlayerIcon!.Sprite);
    }

    [Fact]
    public void A_picked_sign_stays_raised_when_the_pointer_leaves()
    {
        var view = Table().View;
        view.PrepareRound("", "");
        var button = view.HandButtons[(int)HandSign.Paper]!;
        Input.Move(button.Node.ToScreenPoint(default));
        Step(60);
        Assert.Equal(1.11f, button.Target!.Node.Scale.X, 3);
        view.Picked(HandSign.Paper);
        Input.Move(default);
        Step(60);
        Assert.Equal(1.11f, button.Target.Node.Scale.X, 3);
        Assert.Equal(1, view.HandButtons[(int)HandSign.Rock]!.Target!.Node.Scale.X, 3);
        Assert.Equal(5, view.Node.GetAllInChildren<Picture>(includeInactive: true).Count(view.OwnsSignGraphic));
    }

    /// <summary>The screen with its flow, already in view.</summary>
    static (RpsLoadingFlow Flow, LoadingScreenView View) Table()
    {
        var scene = MenuScene.Create("Menu");
        var flow = LoadingScreen.Build(scene);
        scene.Stack.Root(MenuScreenId.Loading);
        return (flow, flow.View!);
    }

    /// <summary>Until the first round waits for a sign.</summary>
    static void Begin(RpsLoadingFlow flow)
    {
        flow.Begin(MenuSceneNames.Board);
        Until(() => flow.View!.Title!.Text == Loc.T("rps.title"));
    }

    static void Until(Func<bool> happens)
    {
        for (var i = 0; i < 1500 && !happens(); i++) App.Step();
        Assert.True(happens(), "It never happens");
    }

    static void Step(int frames)
    {
        for (var i = 0; i < frames; i++) App.Step();
    }
}
