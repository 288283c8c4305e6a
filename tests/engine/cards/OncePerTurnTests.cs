using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Two events of one check timing both trigger an ability before its one use of the turn is spent.</summary>
public sealed class OncePerTurnTests : EngineTest
{
    [Theory]
    [InlineData("qSD06-011", 20)]   // strikes back once
    [InlineData("qSD12-007", 1)]    // takes one support back
    [InlineData("qSD13-005", 1)]    // gets one cheer
    [InlineData("qSD13-014", 1)]    // draws one card
    public void Two_triggers_at_once_are_answered_once(string card, int gain)
    {
        var board = card == "qSD06-011" ? Board.With("qSD06-005").WithAttached(card) : Board.With(card, back: ["qSD13-003"]).WithArchive("qSD06-011", "qSD06-011");
        var friend = board.You.Stage.Back.FirstOrDefault();
        GameEvent evt = card switch
        {
            "qSD06-011" => new() { Type = GameEventType.DamageDealt, ActingPlayer = board.Rival, Veskamem = board.Center, Amount = 10 },
            "qSD12-007" => new() { Type = GameEventType.VeskamemDowned, ActingPlayer = board.Rival, Veskamem = board.RivalCenter, Source = board.Center },
            "qSD13-005" => new() { Type = GameEventType.VeskamemDowned, ActingPlayer = board.You, Veskamem = friend },
            _ => new() { Type = GameEventType.VeskamemPlaced, ActingPlayer = board.You, Veskamem = friend },
        };
        board.State.TurnPlayerIndex = card is "qSD06-011" or "qSD13-005" ? 1 : 0;

        board.HappenTogether(evt, evt);

        Assert.Equal(gain, board.RivalCenter.DamageTaken + board.You.Hand.Count + Count.Cheers(board.You));
    }
}
