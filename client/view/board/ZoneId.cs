namespace VeskaTCG.Board;

/// <summary>A place for cards on the board.</summary>
public enum ZoneId
{
    Oshi = 0,
    Center = 1,
    Collab = 2,
    Back = 3,
    Life = 4,
    Deck = 5,
    CheerDeck = 6,
    Archive = 7,
    VeskaPower = 8,
    Hand = 9,
}
