using System.Globalization;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Writes the names of cards into log lines so that a tap on them opens the card.</summary>
public static partial class GameLogCardMarkup
{
    /// <summary>A card name that can be tapped, told from the others by its colour.</summary>
    public readonly record struct Link(int Id, Color Color);

    public static string Name(CardDefinition? definition) =>
        definition is null ? "" : FormattableString.Invariant($"<card={definition.Id}>{CardText.Name(definition).Replace("<", "").Replace(">", "")}</card>");

    /// <summary>The text without any markers.</summary>
    public static string Plain(string? text) => Cards().Replace(text ?? "", "$2");

    /// <summary>The text as the panel shows it, with every card's name in a colour of its own.</summary>
    public static string Display(string? text, List<Link> links)
    {
        links.Clear();
        var number = 0;
        return Cards().Replace(text ?? "", marker =>
        {
            // Every marker uses up a number: two names of one colour would open the same card.
            var (red, green, blue) = LinkColor(number++);
            if (int.TryParse(marker.Groups[1].Value, NumberStyles.None, CultureInfo.InvariantCulture, out var id))
                links.Add(new(id, new(red / 255f, green / 255f, blue / 255f)));
            return $"<color=#{red:X2}{green:X2}{blue:X2}><b>{marker.Groups[2].Value}</b></color>";
        });
    }

    internal static int Key(Color color) => Byte(color.R) << 16 | Byte(color.G) << 8 | Byte(color.B);

    static (int Red, int Green, int Blue) LinkColor(int number) =>
        (0x60 | number & 0x0F, 0xC8 + (number >> 4 & 0x0F), (number >> 8 | 0xF0) & 0xFF);

    static int Byte(float channel) => (int)MathF.Round(channel * 255);

    [GeneratedRegex(@"<card=(\d+)>(.*?)</card>", RegexOptions.Singleline | RegexOptions.CultureInvariant)]
    private static partial Regex Cards();
}
