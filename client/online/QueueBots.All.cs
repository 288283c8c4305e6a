namespace VeskaTCG.Online;

public static partial class QueueBots
{
    /// <summary>By the number that the service names.</summary>
    public static readonly Bot[] All =
    [
        new("Ergunta", "Selgravis Nuvarel"),
        new("indriveth", "Dormatha Labrunek"),
        new("MivMiv", "AMRISEL"),
        new("KesiKesi", "Elmiren Taldomir"),
    ];

    /// <summary>Somebody whom the computer plays.</summary>
    /// <param name="Oshi">The talent that leads the bot's decks.</param>
    public sealed record Bot(string Name, string Oshi);
}
