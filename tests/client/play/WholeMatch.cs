using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.View;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Client.Play;

/// <summary>A match from the first turn to the result, a scripted player against the computer, with the classes of the game.</summary>
sealed class WholeMatch
{
    // A turn has a minute or two of animations and pauses, and 300 seconds on its clock.
    const double Frame = 0.25;
    const int FramesATurn = 2000;

    public WholeMatch(int seed, string set, string rivalSet)
    {
        CardInstance.ResetInstanceIdCounter();
        var rng = new DiceRandom(seed);
        State = new()
        {
            Player1 = Deal("Jugador", set, rng),
            Player2 = Deal("Rival", rivalSet, rng),
            Rng = rng,
            TurnPlayerIndex = seed % 2,
            FirstPlayerIndex = seed % 2,
        };
        Scene = BoardScene.BuildTable();
        // Nobody reads it here, and setting many lines of text anew for each one takes its time.
        Scene.Log.MaxLines = 5;
        Scene.Presenter.Bind(State, State.Player1);
        Turns = Scene.Node.Add<TurnController>(Scene.Connect);
        Turns.BeginGame(State, State.Player1);
        Person = new(Scene, Turns);
    }

    public GameState State { get; }
    public BoardScene Scene { get; }
    public TurnController Turns { get; }
    public ScriptedPlayer Person { get; }

    public void Play(Action? onNewTurn = null)
    {
        (Turns.Effects.Choices.TimeoutMs, Turns.Effects.Veskamems.TimeoutMs) = (-1, -1);
        for (var (frames, turn) = (0, 0); !Scene.Result.IsShowing; frames++)
        {
            if (turn != State.TurnNumber)
            {
                (frames, turn) = (0, State.TurnNumber);
                onNewTurn?.Invoke();
            }
            if (frames > FramesATurn)
                throw new TimeoutException($"Turn {turn} stands still in {State.CurrentPhase} at \"{Scene.Prompt.Text}\". "
                    + "The game log ends with: " + string.Join(" / ", GameLogView.Lines.TakeLast(5)));
            App.Step(EffectWorker.WaitForNews() ? Frame : 0);
            Person.Act();
        }
    }

    static Player Deal(string name, string set, DiceRandom rng)
    {
        var player = new Player { Name = name };
        var deck = DeckFactory.Build(set, rng) ?? throw new ArgumentException($"There is no deck of {set}.");
        player.Oshi = Card(deck.OshiCardNumber, player);
        player.Deck.Cards.AddRange(deck.Cards.Select(number => Card(number, player)));
        player.CheerDeck.Cards.AddRange(deck.CheerCards.Select(number => Card(number, player)));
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

    static CardInstance Card(string number, Player owner) => new() { Definition = CardCatalog.ByNumber(number)!, Owner = owner };

    static bool IsDebut(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut };
}
