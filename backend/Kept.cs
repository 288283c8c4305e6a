namespace VeskaTcg.Backend;

/// <summary>How much the service keeps of what a game tells it.</summary>
static class Kept
{
    const int LongestText = 120;
    const int MostTurns = 1000;

    public static string Text(string? text) => text is null ? "" : text.Length > LongestText ? text[..LongestText] : text;

    public static int Turns(int turns) => Math.Clamp(turns, 0, MostTurns);
}
