namespace VeskaTCG.Menu;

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

    public static Screen Target { get; set; }
    public static string? Message { get; set; }

    /// <summary>The scene to load on the way back.</summary>
    public static string SceneName => MenuSceneNames.ForReturn(Target);

    public static void Request(Screen target, string? message) => (Target, Message) = (target, message);

    /// <summary>What to tell the player, once.</summary>
    public static string? TakeMessage()
    {
        var message = Message;
        Message = null;
        return message;
    }
}
