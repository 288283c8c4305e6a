using System.Numerics;

namespace VeskaTCG.Online;

/// <summary>Where themes expect things to stand, and how large the parts are that they have pictures for.</summary>
public static class FreeThemeLayout
{
    public const float CardAspect = 0.71590906f;
    public const float NameFieldInset = 76;
    public const float ProfileTextInset = 24;

    /// <summary>How much of the room in a frame a card takes.</summary>
    const float CardShare = 0.84f;

    public static readonly Vector2 LogInset = new(18, 38);

    /// <summary>The size that each part of the screens was drawn for.</summary>
    public static readonly IReadOnlyDictionary<string, Vector2> Sections = new OrderedDictionary<string, Vector2>
    {
        ["deck_detail"] = new(440, 930),
        ["deck_center"] = new(780, 930),
        ["deck_list"] = new(590, 930),
        ["options"] = new(760, 980),
        ["profile_bio"] = new(230, 480),
        ["profile_friends"] = new(240, 480),
        ["profile_history"] = new(1360, 490),
        ["profile_selector"] = new(1100, 750),
        ["filters"] = new(1400, 860),
        ["sort"] = new(900, 700),
        ["cosmetics"] = new(1560, 920),
        ["friends"] = new(900, 820),
        ["board_log"] = new(275, 485),
        ["board_phase"] = new(180, 175),
        ["board_archive"] = new(1400, 800),
        ["board_result"] = new(940, 470),
        ["board_preview"] = new(338, 463),
        ["board_info"] = new(490, 463),
        ["pause"] = new(760, 1020),
        ["button_main"] = new(520, 88),
        ["button_action"] = new(210, 66),
        ["button_tab"] = new(390, 56),
        ["button_favorites"] = new(190, 56),
        ["input_search"] = new(590, 56),
    };

    /// <summary>The largest card that leaves a frame its rim.</summary>
    public static Vector2 FitCard(Vector2 available)
    {
        var height = MathF.Min(CardShare * available.Y, CardShare * available.X / CardAspect);
        return new(height * CardAspect, height);
    }
}
