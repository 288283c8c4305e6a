namespace VeskaTCG.Desktop;

/// <summary>What the game was started with.</summary>
/// <param name="Data">The folder for the player's own files, in place of the usual one.</param>
/// <param name="Shot">The file into which the start scene is drawn, instead of opening a window.</param>
/// <param name="Scene">The scene to start with, in place of the usual one.</param>
public sealed record CommandLine(string? Data, string? Shot, string? Scene)
{
    public const string Help = """
        --data DIR     keep settings and decks in this folder, so that two games can run side by side
        --shot FILE    draw the start scene into a PNG file and end; needs no display
        --scene NAME   start with this scene
        """;

    /// <exception cref="ArgumentException">A switch is unknown or lacks its value; the message says which.</exception>
    public static CommandLine Read(IReadOnlyList<string> words)
    {
        var read = new CommandLine(null, null, null);
        for (var i = 0; i < words.Count; i += 2)
        {
            string Value() => i + 1 < words.Count ? words[i + 1] : throw new ArgumentException($"{words[i]} needs a value after it.");
            read = words[i] switch
            {
                "--data" => read with { Data = Path.GetFullPath(Value()) },
                "--shot" => read with { Shot = Path.GetFullPath(Value()) },
                "--scene" => read with { Scene = Value() },
                _ => throw new ArgumentException($"\"{words[i]}\" is no switch of this game."),
            };
        }
        return read;
    }
}
