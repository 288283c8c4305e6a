namespace VeskaTCG.Localization;

/// <summary>The languages of the interface. Spanish stands in for what another one lacks.</summary>
public enum Lang
{
    Es = 0,
    En = 1,
    Ja = 2,
}
