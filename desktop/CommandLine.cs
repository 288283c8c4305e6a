using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTCG.Desktop;

/// <summary>What the game was started with.</summary>
/// <param name="Data">The folder for the player's own files, in place of the usual one.</param>
/// <param name="Shot">The file into which the start scene is drawn, instead of opening a window.</param>
/// <param name="Scene">The scene to start with, in place of the usual one.</param>
/// <param name="Size">The size of that picture, in pixels.</param>
/// <param name="Edition">"phone" or "web": shows that edition's screens on this machine.</param>
/// <param name="Server">The address of the online service; it is remembered.</param>
/// <param name="Check">"start" or "match": what the game tries by itself before it ends.</param>
public sealed record CommandLine(string? Data, string? Shot, string? Scene, (int Width, int Height)? Size, string? Edition, string? Server, string? Check)
{
    public const string Help = """
        --data DIR     keep settings and decks in this folder, so that two games can run side by side
        --shot FILE    draw the start scene into a PNG file and end; needs no display
        --scene NAME   start with this scene
        --size WxH     the size of the picture that --shot draws; 1920x1080 unless given
        --edition NAME  show the screens of the "phone" or the "web" edition
        --server URL   use the online service at this address from now on
        --check WHAT   try a new player's "start" (needs --server and an empty --data) or a whole "match", and end;
                       like --shot, this fails when an error was logged or a text or an asset is missing
        -probar-relevo FILE  see whether PowerShell can be started, which updates need; it writes the file
        -probar-rps FILE  see whether the signs of rock, paper, scissors are all there, write the verdict, and end
        """;

    /// <exception cref="ArgumentException">A switch is unknown or lacks its value; the message says which.</exception>
    public static CommandLine Read(IReadOnlyList<string> words)
    {
        var read = new CommandLine(null, null, null, null, null, null, null);
        for (var i = 0; i < words.Count; i += 2)
        {
            string Value() => i + 1 < words.Count ? words[i + 1] : throw new ArgumentException($"{words[i]} needs a value after it.");
            read = words[i] switch
            {
                "--data" => read with { Data = Path.GetFullPath(Value()) },
                "--shot" => read with { Shot = Path.GetFullPath(Value()) },
                "--scene" => read with { Scene = Value() },
                "--server" => Value().Length == 0 || SafeAddress.Allows(Value()) ? read with { Server = Value() }
                    : throw new ArgumentException($"\"{Value()}\" must begin with https://, or others could read your password; http:// is for this machine only."),
                "--size" => read with { Size = SizeOf(Value()) },
                "--edition" => Value() is "phone" or "web" ? read with { Edition = Value() } : throw new ArgumentException($"There is no edition \"{Value()}\"."),
                "--check" => Value() is "start" or "match" ? read with { Check = Value() } : throw new ArgumentException($"There is no check \"{Value()}\"."),
                // These read their file themselves, when the game begins.
                RpsBuildProbe.Flag or RelayProbe.Flag when Value().Length > 0 => read,
                _ => throw new ArgumentException($"\"{words[i]}\" is no switch of this game."),
            };
        }
        return read;
    }

    static (int Width, int Height) SizeOf(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w > 0 && h > 0
            ? (w, h)
            : throw new ArgumentException($"\"{text}\" is no size; write it like 1366x768.");
}
