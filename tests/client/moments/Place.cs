namespace VeskaTcg.Tests.Client.Moments;

/// <summary>Where a player can be, in the order in which an evening leads there.</summary>
public enum Place
{
    /// <summary>Typing a deck's name.</summary>
    Field,

    /// <summary>At a deck that isn't saved, while a room is open.</summary>
    Builder,

    /// <summary>Ready, with somebody across who isn't.</summary>
    Room,

    /// <summary>Both are ready, and the rival's card is shown.</summary>
    FourSeconds,
    WhoGoesFirst,
    OpeningHand,
    HerTurn,
    RivalsTurn,
    Question,
    Result,
    Replay,
}
