namespace VeskaTCG.Tutorial;

/// <summary>Where on the screen the guide stands.</summary>
public enum TutorialAnchor
{
    Top = 0,
    Bottom = 1,
    Center = 2,
}
