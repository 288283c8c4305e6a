using VeskaTCG.Board;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>What the player calls the places on the table.</summary>
public static class PlaceNames
{
    public static string KeyOf(ZoneId zone) => zone switch
    {
        ZoneId.VeskaPower => "place.power",
        ZoneId.CheerDeck => "place.cheer",
        _ => "place." + zone.ToString().ToLowerInvariant(),
    };

    public static string Of(ZoneId zone) => Loc.T(KeyOf(zone));

    /// <param name="position">As the rules and recordings call it: "Back 2", "cheer".</param>
    public static string Of(string position)
    {
        var (place, number) = position.IndexOf(' ') is > 0 and var blank ? (position[..blank], position[blank..]) : (position, "");
        return Loc.T("place." + place.ToLowerInvariant()) + number;
    }
}
