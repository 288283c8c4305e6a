using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>A match from the first turn to the result, a scripted player against the computer, with the classes of the game.</summary>
sealed class WholeMatch
{
    public WholeMatch(int seed, string set, string rivalSet)
    {
        GameFiles.Begin(new());
        if (CardCatalog.ByNumber(MatchTable.Member) is null) CardCatalog.Reload();
        CardInstance.ResetInstanceIdCounter();
        var rng = new DiceRandom(seed);
        State = new() { Player1 = Deal("Jugador", set, rng), Player2 = Deal("Rival", rivalSet, rng), Rng = rng, TurnPlayerIndex = seed % 2, FirstPlayerIndex = seed % 2 };
        Scene = BoardScene.BuildTable();
        Scene.Presenter.Bind(State, State.Player1);
        Turns = Scene.Node.Add<TurnController>(Scene.Connect);
        Person = new(Scene, Turns);
    }

    public GameState State { get; }
    public BoardScene Scene { get; }
    public TurnController Turns { get; }
    public ScriptedPlayer Person { get; }

    public void Play(Action? everyFrame = null)
    {
        Turns.BeginGame(State, State.Player1);
        (Turns.Effects.Choices.TimeoutMs, Turns.Effects.Veskamems.TimeoutMs) = (-1, -1);
        var (frames, turn) = (0, 0);
        while (!Scene.Result.IsShowing)
        {
            if (turn != State.TurnNumber) (frames, turn) = (0, State.TurnNumber);
            Assert.True(++frames < 5000, $"Turn {turn}, {State.CurrentPhase}, {Scene.Prompt.Text}: " + string.Join(" / ", GameLogView.Lines.TakeLast(5)));
            MatchTable.Step(0.25);
            Person.Act();
            everyFrame?.Invoke();
        }
    }

    static Player Deal(string name, string set, DiceRandom rng)
    {
        var player = new Player { Name = name };
        var deck = DeckFactory.Build(set, rng)!;
        player.Oshi = MatchTable.Card(deck.OshiCardNumber, player);
        player.Deck.Cards.AddRange(deck.Cards.Select(number => MatchTable.Card(number, player)));
        player.CheerDeck.Cards.AddRange(deck.CheerCards.Select(number => MatchTable.Card(number, player)));
        GameStartController.ShuffleInPlace(player.CheerDeck.Cards, rng);
        do
        {
            player.Deck.Cards.AddRange(player.Hand.Cards);
            player.Hand.Cards.Clear();
            GameStartController.ShuffleInPlace(player.Deck.Cards, rng);
            for (var i = 0; i < 7; i++) player.Hand.PlaceOnTop(player.Deck.TakeFromTop()!);
        }
        while (!player.Hand.Cards.Exists(IsDebut));
        var center = player.Hand.Cards.First(IsDebut);
        player.Hand.Remove(center);
        player.Stage.Center = new(center);
        SetupSteps.DealLife(player);
        return player;
    }

    static bool IsDebut(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };
}
