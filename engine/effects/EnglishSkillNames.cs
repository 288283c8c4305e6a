using System.Diagnostics.CodeAnalysis;

namespace VeskaTcg.Engine.Cards;

/// <summary>Skills and arts that the rules know by a Japanese name, with the titles that English readers see.</summary>
public static class EnglishSkillNames
{
    static readonly Dictionary<string, string> Titles = new(StringComparer.Ordinal)
    {
        ["おい、お前"] = "Hey, you",
        ["お月見だんご"] = "Moonlight Dumplings",
        ["ふわふわの羽"] = "Fluffy Feathers",
        ["みんなのママ"] = "Everyone's Mama",
        ["出航準備、よし！"] = "Ready to Set Sail!",
        ["宝の島へ"] = "To Treasure Island",
        ["時間の典獄"] = "Warden of Time",
        ["筋肉は裏切らない！"] = "Muscles never betray you!",
        ["緑の地母神"] = "Earth Mother Goddess",
        ["闇夜のハンター"] = "Hunter in the Dark",
        ["面舵いっぱい"] = "Hard to Starboard",
    };

    /// <summary>The name itself when it needs no translation or has none.</summary>
    [return: NotNullIfNotNull(nameof(name))]
    public static string? Of(string? name) => name is null ? null : Titles.GetValueOrDefault(name, name);
}
