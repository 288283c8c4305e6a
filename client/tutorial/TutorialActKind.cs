namespace VeskaTCG.Tutorial;

/// <summary>Something the player does in the tutorial match.</summary>
public enum TutorialActKind
{
    Keep = 3,
    Redraw = 4,
    PlaceCenter = 5,
    PlaceBack = 6,
    Cheer = 7,
    PickVeskamem = 14,
}
