using System.Text;
using VeskaTCG.Localization;

namespace VeskaTCG.Online;

/// <summary>One of the two seats of a room before the match: who sits there, with which deck, and whether they are ready.</summary>
public sealed class RoomSeat
{
    const string Format = "v1";
    const int Fields = 6;
    internal const int LongestName = 40;
    internal const int LongestTag = 48;
    internal const int LongestProfile = 200;

    public string Name { get; set; } = "";

    /// <summary>The player's name with its number; empty without an account.</summary>
    public string Tag { get; set; } = "";

    /// <summary>How the player looks, as <see cref="MatchSession.ProfileWire"/> writes it.</summary>
    public string Profile { get; set; } = "";

    /// <summary>The code of the chosen deck; empty as long as there is none.</summary>
    public string Deck { get; set; } = "";
    public string Playmat { get; set; } = "";
    public bool Ready { get; set; }

    /// <summary>The seat as one line for the other device.</summary>
    public string Encode() => string.Join(';', new[] { Name, Tag, Profile, Deck, Playmat, Ready ? "1" : "0" }
        .Select(static field => Convert.ToBase64String(Encoding.UTF8.GetBytes(field ?? ""))).Prepend(Format));

    /// <summary>None when the line is no seat. What is too long is cut.</summary>
    public static RoomSeat? Decode(string? text)
    {
        var parts = (text ?? "").Split(';');
        if (parts.Length <= Fields || parts[0] != Format) return null;
        var fields = new string[Fields];
        for (var i = 0; i < Fields; i++)
        {
            var bytes = new byte[parts[i + 1].Length];
            if (!Convert.TryFromBase64String(parts[i + 1], bytes, out var length)) return null;
            fields[i] = Encoding.UTF8.GetString(bytes, 0, length);
        }
        return new()
        {
            Name = Shown(fields[0], LongestName),
            Tag = Shown(fields[1], LongestTag),
            Profile = Cut(fields[2], LongestProfile),
            Deck = Cut(fields[3], 3000),
            Playmat = Cut(fields[4], 80),
            Ready = fields[5] == "1",
        };
    }

    /// <summary>A text of the other device that is put on this screen: no tag in it may paint over the rest.</summary>
    internal static string Shown(string text, int longest) => ForeignText.Plain(Cut(text, longest));

    internal static string Cut(string text, int longest) => text.Length > longest ? text[..longest] : text;
}
