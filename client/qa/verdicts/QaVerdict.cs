namespace VeskaTCG.Qa;

/// <summary>What a tester says about an effect. The names are kept in files and sent.</summary>
public enum QaVerdict
{
    Ok = 0,
    Problem = 1,
    Pending = 2,
    Doubtful = 3,
}
