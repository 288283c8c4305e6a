using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine;

/// <summary>A match in the main step of turn 3, Ana's turn: each side has an oshi, a center with 100 HP and a life card.</summary>
sealed class Duel
{
    public Duel()
    {
        Registry = CardEffectRegistry.BuildFromAssemblies(typeof(ScriptedCard).Assembly);
        Checks = new CheckTimingEngine(Registry);
        Plays = new PlayTimingEngine(Checks);
        State = new GameState
        {
            Player1 = NewPlayer("Ana"),
            Player2 = NewPlayer("Ben"),
            TurnNumber = 3,
            CurrentPhase = Phase.Main,
            Rng = new DiceRandom(12345),
        };
    }

    public GameState State { get; }
    public CardEffectRegistry Registry { get; }
    public CheckTimingEngine Checks { get; }
    public PlayTimingEngine Plays { get; }
    public Player Ana => State.Player1;
    public Player Ben => State.Player2;

    public static CardDefinition Member(
        string name = "Mia", int? hp = 100, BloomLevel level = BloomLevel.Debut, string? number = null, CardColor color = CardColor.Red) =>
        new() { CardType = CardType.Veskamem, CardNumber = number ?? "test " + name, Name = name, Hp = hp, BloomLevel = level, Color = color };

    public static CardDefinition Support(SupportSubtype subtype = SupportSubtype.Item, string name = "Lamp", string number = "test-support", bool limited = false) =>
        new() { CardType = CardType.Support, CardNumber = number, Name = name, SupportSubtype = subtype, IsLimited = limited };

    public static CardDefinition Cheer(CardColor? color) =>
        new() { CardType = CardType.Cheer, CardNumber = "test-cheer", Name = "Cheer", Color = color };

    static Player NewPlayer(string name)
    {
        var player = new Player { Name = name };
        player.Oshi = player.Owns(new() { CardNumber = "test-oshi", Name = name + "'s oshi" });
        player.Stage.Center = new VeskamemStack(player.Owns(Member()));
        player.Life.PlaceOnTop(player.Owns(Cheer(CardColor.Red)));
        return player;
    }
}
