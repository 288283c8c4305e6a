using System.Globalization;
using System.Net;
using VeskaTCG.Online;

namespace VeskaTcg.Backend;

/// <summary>How this service was started.</summary>
public sealed record Settings
{
    public const string Help = """
        --url ADDRESS      where to listen; http://localhost:5080 unless given
        --data DIR         where accounts are kept; "data" unless given
        --bots-after SEC   how long a player waits in the queue before a bot plays; 45 unless given, 0 for never
        --rooms COUNT      how many rooms may be open at once; 1000 unless given
        --proxy ADDRESS    a server in front that is believed about who asks (X-Forwarded-For): 10.0.0.5, or a
                           network such as 10.0.0.0/24; may be given several times. This machine is always believed
        --backup FILE      copies all accounts of the data folder into this file, also while the service runs, and ends
        --restore FILE     puts such a copy in the place of the accounts, which are kept beside it, and ends

        The data folder may hold files for all players, read at every request:
          manifest.json    {"latest": "1.2.3", "announcement": "..."}; for a button that updates also "downloadUrl" (a page),
                           "packageUrl" (the Windows version as a zip) and "packageSha256"; the addresses need https
          progress.json    the bar on the home screen, in place of the game's content/progress.json:
                           how many card effects the testers have confirmed
          meta.json        the tournament decks, in place of the game's content/meta_decks.json;
                           players can import each by its "code"
          decks/CODE.json  a deck that players import by CODE, 4 to 8 letters and digits:
                           {"title": "...", "oshi": [{"number": "qSD01-001", "count": 1}], "main": [...], "cheers": [...]}
          testers.txt      one tester's code a line
        Testers' reports are added to feedback.jsonl and errors.jsonl there.
        The talents' themes are drawn into its folder "themes" in the first seconds, and offered under /themes.
        Put a server that speaks https in front: passwords come over this line.
        """;

    public string Url { get; init; } = "http://localhost:5080";
    public string Data { get; init; } = "data";
    public TimeSpan BotsAfter { get; init; } = TimeSpan.FromSeconds(45);
    public int MostRooms { get; init; } = 1000;

    /// <summary>The servers in front, besides those on this machine.</summary>
    public IReadOnlyList<IPNetwork> Proxies { get; init; } = [];

    /// <summary>Where to copy the accounts, in place of a service.</summary>
    public string? Backup { get; init; }

    /// <summary>Which copy to put in the place of the accounts, instead of starting a service.</summary>
    public string? Restore { get; init; }

    /// <summary>How often a password is hashed: so slow is every guess.</summary>
    public int HashRounds { get; init; } = 600_000;

    /// <summary>Whoever is away for longer has left. Her own game gives up after the same time.</summary>
    public TimeSpan AwayWindow { get; init; } = LinePatience.Current.ReconnectWindow;

    /// <summary>A line that has been silent for so long is asked whether it still works, and has as long to answer.</summary>
    public TimeSpan KeepAlive { get; init; } = LinePatience.Current.PingPeriod;

    /// <summary>What the time that players are away is measured with.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Where the talents are described, whose themes the service offers.</summary>
    public string Content { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The themes are drawn right after the start, and not when the first player asks for one.</summary>
    public bool DrawsThemesAhead { get; init; }

    /// <exception cref="ArgumentException">A switch is unknown or lacks its value.</exception>
    public static Settings Read(IReadOnlyList<string> words)
    {
        var read = new Settings();
        for (var i = 0; i < words.Count; i += 2)
        {
            var value = i + 1 < words.Count ? words[i + 1] : throw new ArgumentException($"{words[i]} needs a value after it.");
            read = words[i] switch
            {
                "--url" when value.StartsWith("http://", StringComparison.OrdinalIgnoreCase) => read with { Url = value },
                "--url" => throw new ArgumentException($"\"{value}\" is no address to listen on; it begins with http://."),
                "--data" => read with { Data = value },
                "--backup" => read with { Backup = value },
                "--restore" => read with { Restore = value },
                "--bots-after" when uint.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var seconds) =>
                    read with { BotsAfter = TimeSpan.FromSeconds(seconds) },
                "--bots-after" => throw new ArgumentException($"\"{value}\" is no number of seconds."),
                "--rooms" when int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var rooms) && rooms is > 0 and <= 100_000 => read with { MostRooms = rooms },
                "--rooms" => throw new ArgumentException($"\"{value}\" is no number of rooms from 1 to 100000."),
                "--proxy" => read with { Proxies = [.. read.Proxies, Network(value)] },
                _ => throw new ArgumentException($"\"{words[i]}\" is no switch of this service."),
            };
        }
        return read;
    }

    static IPNetwork Network(string text) =>
        IPNetwork.TryParse(text, out var network) ? network
        : IPAddress.TryParse(text, out var address) ? new(address, 8 * address.GetAddressBytes().Length)
        : throw new ArgumentException($"\"{text}\" is no address of a proxy; write it like 10.0.0.5 or 10.0.0.0/24.");
}
