namespace VeskaTCG.View;

/// <summary>How a card came into play.</summary>
public enum CardPlayKind
{
    Placed = 0,
    Bloomed = 1,
    Collabed = 2,
    Support = 3,
    OshiSkill = 4,
    Arts = 5,
    Triggered = 6,
}
