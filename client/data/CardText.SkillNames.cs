namespace VeskaTCG.Data;

public static partial class CardText
{
    /// <summary>Skills and arts that some cards name in Japanese only, with their English titles.</summary>
    static readonly Dictionary<string, string> EnglishSkillNames = new(StringComparer.Ordinal)
    {
        ["おい、お前"] = "Hey, you",
        ["みんなのママ"] = "Everyone's Mama",
        ["時間の典獄"] = "Warden of Time",
        ["筋肉は裏切らない！"] = "Muscles never betray you!",
        ["緑の地母神"] = "Earth Mother Goddess",
        ["闇夜のハンター"] = "Hunter in the Dark",
    };
}
