namespace VeskaTCG.Decks;

/// <summary>Where the menus open after a match, and what they say there.</summary>
public static class MenuReturn
{
    public enum Screen
    {
        Home = 0,
        AiOpponent = 1,
        Multiplayer = 2,
        Tutorial = 3,
    }

    public static Screen Target { get; private set; }
    public static string? Message { get; private set; }

    public static void Request(Screen screen, string? message) => (Target, Message) = (screen, message);
}
