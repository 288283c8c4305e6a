namespace VeskaTCG.Data;

/// <summary>Out for long, one of the latest three releases, or still to come.</summary>
public enum CardReleaseStatus { Old, New, Next }
