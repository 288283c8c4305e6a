using System.Diagnostics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>Two players with a member each, and the controller that runs their match, without a window.</summary>
public sealed class MatchTable
{
    public const string Member = "qSD01-003";
    public const string Cheer = "qY01-001";

    /// <summary>On a busy machine an effect may notice late that nobody has answered it.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    /// <param name="time">Frames as they are stepped, unless a test's computer sleeps in between.</param>
    public MatchTable(ITimeSource? time = null)
    {
        GameFiles.Begin(new() { Time = time ?? new FrameTime() });
        State = new() { Player1 = NewPlayer("Jugador"), Player2 = NewPlayer("Rival"), Rng = new DiceRandom(1) };
        Scene = BoardScene.BuildTable();
        Scene.Presenter.Bind(State, State.Player1);
        Controller = Scene.Node.Add<TurnController>(Scene.Connect);
    }

    public GameState State { get; }
    public Player Local => State.Player1;
    public Player Rival => State.Player2;
    public BoardScene Scene { get; }
    public MatchResultView Result => Scene.Result;
    public TurnController Controller { get; }

    public static CardInstance Card(string number, Player owner) => new() { Definition = CardCatalog.ByNumber(number)!, Owner = owner };

    public static VeskamemStack NewMember(Player owner, string number = Member) => new(Card(number, owner));

    /// <summary>Lets frames pass until something is so, but never time while an effect computes.</summary>
    public static void Until(Func<bool> reached, double frame = 0.1, int frames = 2000)
    {
        var waited = Stopwatch.StartNew();
        for (var i = 0; !reached(); i++)
        {
            Assert.True(i < frames || waited.Elapsed < Patience, "It never came to that. The game log ends with: " + string.Join(" / ", GameLogView.Lines.TakeLast(5)));
            Step(frame);
        }
    }

    public static void Step(double seconds = 0.1)
    {
        if (EffectWorker.WaitForNews()) App.Step(seconds);
        else App.Step(0);
    }

    /// <summary>How many cards a player sees in a life pile.</summary>
    public int LifeSeen(PlayerSide side) =>
        Scene.Presenter.BoardView!.GetSlot(side, ZoneId.Life, 0)!.Node.GetAllInChildren<CardView>().Count(card => card.Node.Get<Group>() is not { Alpha: 0 });

    static Player NewPlayer(string name)
    {
        var player = new Player { Name = name };
        player.Oshi = Card("qSD01-001", player);
        player.Stage.Center = NewMember(player);
        for (var i = 0; i < 10; i++) player.Deck.PlaceOnTop(Card(Member, player));
        for (var i = 0; i < 5; i++)
        {
            player.Life.PlaceOnTop(Card(Cheer, player));
            player.CheerDeck.PlaceOnTop(Card(Cheer, player));
        }
        return player;
    }
}
