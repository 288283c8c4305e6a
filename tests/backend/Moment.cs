namespace VeskaTcg.Tests.Backend;

/// <summary>What two players are at when a line falls silent, in the order of an evening.</summary>
enum Moment
{
    /// <summary>The queue has brought them together, and neither has said anything yet.</summary>
    OpponentFound,
    WhoGoesFirst,
    OpeningHand,
    HerTurn,
    HisTurn,

    /// <summary>In her turn he has been asked something.</summary>
    Question,

    /// <summary>She has won, and both games are about to say so.</summary>
    Result,
}
