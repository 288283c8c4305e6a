namespace VeskaTCG.View;

/// <summary>Who may know which card it is.</summary>
public enum PresentationVisibility
{
    Hidden = 0,
    Owner = 1,
    Public = 2,
}
