using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

/// <summary>A board with a match in the middle of it, and a hand that points at it.</summary>
sealed class BoardOnScreen
{
    public const string Debut = "qSD01-003";
    public const string Support = "qSD01-018";
    public const string Cheer = "qY01-001";

    public BoardOnScreen()
    {
        GameFiles.Begin(new());
        State = new() { Player1 = NewPlayer("Jugador"), Player2 = NewPlayer("Rival"), Rng = new DiceRandom(1) };
        Scene = BoardScene.BuildTable();
        Presenter.HandDragEnabled = true;
        Presenter.Bind(State, Me);
        Draw();
    }

    public GameState State { get; }
    public Player Me => State.Player1;
    public Player Rival => State.Player2;
    public BoardScene Scene { get; }
    public BoardPresenter Presenter => Scene.Presenter;

    public static CardInstance Card(Player owner, string number = Debut) => new() { Definition = CardCatalog.ByNumber(number)!, Owner = owner };

    public void Draw()
    {
        Presenter.RenderAll();
        App.Step();
    }

    public Node Slot(PlayerSide side, ZoneId zone, int index = 0) => Presenter.BoardView!.GetSlot(side, zone, index)!.Node;

    public CardView? At(PlayerSide side, ZoneId zone, int index = 0) => Presenter.GetCardViewAt(side, zone, index);

    public List<CardView> In(PlayerSide side, ZoneId zone) => Slot(side, zone).GetAllInChildren<CardView>();

    public CardView InHand(CardInstance card) => In(PlayerSide.Player, ZoneId.Hand).Single(view => view.Instance == card);

    /// <summary>Takes a card by its middle and moves it in a few steps, as a hand does.</summary>
    public static void Drag(CardView card, Vector2 to, bool release = true)
    {
        var from = card.Node.ToScreenPoint(card.Node.Rect.Center);
        Input.Press(from);
        App.Step();
        for (var i = 1; i <= 4; i++)
        {
            Input.Move(Vector2.Lerp(from, to, i / 4f));
            App.Step();
        }
        if (release) Release(to);
    }

    public static void Release(Vector2 at)
    {
        Input.Release(at);
        App.Step();
    }

    public static Vector2 MiddleOf(Node node) => node.ToScreenPoint(node.Rect.Center);

    static Player NewPlayer(string name)
    {
        var player = new Player { Name = name };
        player.Oshi = Card(player, "qSD01-001");
        player.Stage.Center = new(Card(player));
        for (var i = 0; i < 6; i++) player.Stage.Back.Add(new(Card(player)));
        foreach (var number in new[] { Debut, Support, Debut }) player.Hand.PlaceOnTop(Card(player, number));
        for (var i = 0; i < 5; i++)
        {
            player.Deck.PlaceOnTop(Card(player));
            player.Life.PlaceOnTop(Card(player, Cheer));
            player.CheerDeck.PlaceOnTop(Card(player, Cheer));
        }
        return player;
    }
}
