using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Where themes expect things to stand, and how large the parts are that they have pictures for.</summary>
public static class FreeThemeLayout
{
    public const float CardAspect = 0.71590906f;
    public const float DeckScale = 0.86f;
    public const float DeckFrameHeight = 990;
    public const float DeckFrameExtraWidth = 70;
    public const float NameFieldInset = 76;
    public const float ProfileTextInset = 24;

    /// <summary>How much of the room in a frame a card takes.</summary>
    const float CardShare = 0.84f;

    public static readonly Vector2 LogInset = new(18, 38);

    // Lower left corners and sizes in the panel of the card looked at.
    public static readonly Vector2 DetailTitlePosition = new(100, 820);
    public static readonly Vector2 DetailTitleSize = new(300, 44);
    public static readonly Vector2 DetailArtPosition = new(16, 520);
    public static readonly Vector2 DetailArtSize = new(204.75f, 286);
    public static readonly Vector2 DetailStatsPosition = new(278, 500);
    public static readonly Vector2 DetailStatsSize = new(150, 320);

    // Lower left corners on a screen that has the deck's panel at DeckPanelPosition.
    public static readonly Vector2 MainDeckPosition = new(560, 424);
    public static readonly Vector2 CheerDeckPosition = new(560, 149);
    public static readonly Vector2 MainDeckTitlePosition = new(596, 884);
    public static readonly Vector2 CheerDeckTitlePosition = new(560, 340);
    public static readonly Vector2 DeckHintPosition = new(560, 104);

    static readonly Vector2 DeckPanelPosition = new(500, 50);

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

    internal static void PlaceInDetail(Node panel, Node? part, Vector2 position, Vector2 size) =>
        Place(panel, Sections["deck_detail"], part, position, size, 1);

    /// <param name="size">Before it is scaled; the part's own unless given.</param>
    internal static void PlaceInDeck(Node panel, Node? part, Vector2 position, float scale = 1, Vector2? size = null) =>
        Place(panel, Sections["deck_center"], part, position - DeckPanelPosition, size, scale);

    /// <summary>A panel need not have the size that the places were meant for: they hang from the middle of its upper edge.</summary>
    static void Place(Node panel, Vector2 meantFor, Node? part, Vector2 position, Vector2? size, float scale) => ThemePlace.Give(part, node =>
    {
        var inPanel = position + (panel.Rect.Size - meantFor) * new Vector2(0.5f, 1);
        for (var between = node.Parent; between is not null && between != panel; between = between.Parent) inPanel -= between.OffsetMin;
        node.Place(Anchor.BottomLeft, inPanel, size ?? node.Rect.Size);
        node.Scale = new(scale, scale, 1);
    });
}
