/*
 * Chooses and cuts the pictures that a theme pack holds for single parts of the screens. Lookups
 * go through Read, which fills the shared Entries from the pack's manifest and refills them when
 * the pack's revision, key or enabled state changes. For tries the most specific match first: an
 * element's role, then its name or exact size, then the place it stands in, and at last the
 * nearest shape by Closest. Load turns the chosen name into a sprite and notes it in AssetOf, by
 * which Owns and NameOf later recognise it.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>What a talent's theme has drawn for single parts of the screens, chosen by what an element is, or how large.</summary>
public static partial class SectionThemeAssets
{
    const string CardFrame = "card_frame";
    const string Search = "input_search";

    /// <summary>Windows that are known by their size alone.</summary>
    static readonly string[] BySize =
    [
        "friends_compact", "card_zoom_info", "room_invites", "gate", "account", "notice_strip", "products", "rps_header", "patch_notes", "invite_toast", "profile_text", "room_menu", "tester",
        "public_profile",
    ];

    /// <summary>
    /// Kept in the manifest's order, which decides between entries that fit equally well. Read
    /// refills this same instance, so a caller must not hold on to it across a theme change.
    /// </summary>
    static readonly OrderedDictionary<string, Entry> Entries = [];
    static readonly ThemeCuts Cuts = new();

    /// <summary>What each sprite is called, for as long as anything shows it.</summary>
    static readonly ConditionalWeakTable<Sprite, string> AssetOf = [];
    /// <summary>
    /// The state that Entries was last read for.
    /// </summary>
    static (int Revision, string Key, bool Enabled) loadedFor = (-1, "", false);

    public static bool Active => Read().Count > 0;

    public static bool Has(string asset) => Read().ContainsKey(asset);

    /// <summary>Whether a sprite was drawn for a part of the screens.</summary>
    public static bool Owns(Sprite? sprite) => sprite is not null && AssetOf.TryGetValue(sprite, out _);

    /// <summary>
    /// Null when the manifest does not list the asset, so callers can fall back with ?? without
    /// asking Has first.
    /// </summary>
    public static Sprite? Load(string asset)
    {
        if (!Read().TryGetValue(asset, out var entry)) return null;
        return Cuts.Get(TalentThemeAssets.Key, $"Sections/{asset}.png", whole =>
        {
            var sprite = new Sprite(whole.Texture, new(entry.cropX, entry.cropY, entry.cropWidth, entry.cropHeight));
            AssetOf.Add(sprite, asset);
            return sprite;
        });
    }

    /// <param name="role">What the element is for, or its name.</param>
    public static Sprite? For(Picture? image, string role, bool button)
    {
        // The order of these checks matters: each one that returns keeps the element from the more
        // general ones below.
        if (!Active) return null;
        if (TalentThemeAssets.IsCard(role)) return Load(CardFrame);
        if (role is "icon_settings" or "button_arrow") return null;
        // Without an image there is no size to compare, so a general picture has to do.
        if (image is null) return Load(role == "button_main" ? role : button ? "button_action" : "options");
        if (AdditionalFor(image, button) is { } exact) return exact;
        var node = SelectedTalentTheme.PanelOf(image);
        // Named like buttons, but matched against the panels' pictures.
        if (IsDeckButton(node.Name)) return Closest(node.Rect.Size, button: false);
        if (node.Get<TextField>() is not null || node.Name == "SearchField") return Load(node.Name == "BiographyInput" ? "profile_bio" : Search);
        if (button || node.Name == "FanTitleBox")
            return role == "button_main" ? Load(role)
                : node.Name == "Tab_Favorites" ? Load("button_favorites")
                : node.Name == "Tab_List" ? Load("button_tab")
                : Closest(node.Rect.Size, button: true);
        // A known place settles it: if the theme has no picture for that place, the result is null
        // and Closest is not asked.
        return PlaceOf(node) is { } place ? Load(place) : Closest(node.Rect.Size, button: false);
    }

    /// <summary>What was drawn for exactly this element, or for its very size.</summary>
    public static Sprite? AdditionalFor(Picture image, bool button)
    {
        var node = image.Node;
        switch (node.Name)
        {
            case "Btn_HubDeck": return Load("multiplayer_deck");
            case "Btn_LeftDeck" or "Btn_RightDeck": return Load("room_deck");
        }
        var size = node.Rect.Size;
        // Sizes are rounded to whole units to form the name: 210.4 by 65.6 asks for
        // "button_210x66".
        if (button || node.Get<TextField>() is not null)
            return Load(string.Create(CultureInfo.InvariantCulture, $"button_{(int)MathF.Round(size.X)}x{(int)MathF.Round(size.Y)}"));
        // Both sides must be less than 1 unit off: an entry of 300 by 200 fits 300.6 by 199.5, but
        // not 301 by 200. With no match the default pair has a null key.
        var fitting = Read().FirstOrDefault(entry => BySize.Contains(entry.Key) && MathF.Abs(entry.Value.width - size.X) < 1 && MathF.Abs(entry.Value.height - size.Y) < 1);
        return fitting.Key is null ? null : Load(fitting.Key);
    }

    /// <summary>The picture whose shape, and then whose height, comes nearest.</summary>
    public static Sprite? Closest(Vector2 size, bool button)
    {
        // At least 1, so that the division and the logarithms below stay defined for an element
        // without a size yet.
        var (width, height) = (MathF.Max(1, size.X), MathF.Max(1, size.Y));
        var candidates = Read().Where(entry => entry.Key is not (CardFrame or Search) && entry.Key.StartsWith("button_", StringComparison.Ordinal) == button);
        var nearest = candidates.OrderBy(entry =>
        {
            // The layout's size goes before the manifest's, which serves only names that Sections
            // lacks.
            var target = FreeThemeLayout.Sections.TryGetValue(entry.Key, out var preferred) ? preferred : new(entry.Value.width, entry.Value.height);
            var targetHeight = MathF.Max(1, target.Y);
            // Shape weighs 200 times as much as height. A button of 400 by 56 scores about 0.25
            // against button_tab (390 by 56) and 1.92 against button_main (520 by 88), so the
            // tab's picture wins.
            return 0.05f * MathF.Abs(MathF.Log(height / targetHeight)) + 10 * MathF.Abs(MathF.Log(width / height / (target.X / targetHeight)));
        }).FirstOrDefault();
        return nearest.Key is null ? null : Load(nearest.Key);
    }

    public static Vector2 FitCard(Vector2 available) => FreeThemeLayout.FitCard(available);

    /// <summary>Lays the theme's card frame around a card, so that the card shows through its window.</summary>
    public static bool AlignCard(Picture frame, Vector2 cardSize)
    {
        // On false the frame is left untouched. The width check also guards the division that
        // follows.
        if (!Read().TryGetValue(CardFrame, out var entry) || entry.apertureWidth <= 0 || Load(CardFrame) is not { } sprite) return false;
        var scale = cardSize.X / entry.apertureWidth;
        // From the window's middle to the picture's middle. Shifting the frame by this much brings
        // the window over the card when it is not centred in the picture.
        var offset = new Vector2(entry.cropWidth, entry.cropHeight) / 2 - new Vector2(entry.apertureX, entry.apertureY) - new Vector2(entry.apertureWidth, entry.apertureHeight) / 2;
        frame.Sprite = sprite;
        // The width alone sets the scale, and the height is made up to suit the card. A picture of
        // 200 by 280 with a window of 160 by 230, around a card of 80 by 112, is scaled by 0.5 and
        // becomes 100 by 137.
        frame.Node.Place(Anchor.Center, scale * offset, new(scale * entry.cropWidth, cardSize.Y + scale * (entry.cropHeight - entry.apertureHeight)));
        // Needs the sprite in place already, as Configure decides by it.
        Configure(frame);
        frame.Enabled = true;
        return true;
    }

    internal static bool IsDeckButton(string name) => name is "Btn_HubDeck" or "Btn_LeftDeck" or "Btn_RightDeck";

    internal static string? NameOf(Sprite? sprite) => sprite is not null && AssetOf.TryGetValue(sprite, out var asset) ? asset : null;

    static string? PlaceOf(Node node)
    {
        // The arms are tried from the top, so a node named "List" inside the options panel counts
        // as "options", not as "deck_list".
        var known = node.Name switch
        {
            "BioWidget" => "profile_bio",
            "FriendsWidget" => "profile_friends",
            "HistoryContainer" => "profile_history",
            "GameLog" => "board_log",
            "PhaseHud" => "board_phase",
            _ when node.Get<CardDetailView>() is not null => "deck_detail",
            _ when node.GetInParents<CosmeticsPanel>() is not null => "cosmetics",
            _ when node.GetInParents<PauseMenuView>() is not null => "pause",
            _ when node.GetInParents<OptionsPanelView>() is not null => "options",
            "Center" => "deck_center",
            "List" => "deck_list",
            _ => null,
        };
        // Starts at the node itself and goes upwards, so the nearest of these names decides.
        for (var above = node; known is null && above is not null; above = above.Parent)
            known = above.Name switch
            {
                "FriendsPanel" => "friends",
                "FilterModal" => "filters",
                "SortModal" => "sort",
                _ => null,
            };
        return known;
    }

    static OrderedDictionary<string, Entry> Read()
    {
        var key = TalentThemeAssets.Key;
        var place = (ThemePacks.Revision, key, ThemePacks.Enabled(key));
        if (place == loadedFor) return Entries;
        // Noted before loading, so that a pack without a manifest is not read again at every
        // lookup. Entries then stay empty and Active is false.
        loadedFor = place;
        Entries.Clear();
        var manifest = ThemePacks.LoadText(key, "Sections/manifest.json") is { } text ? ThemePacks.Read<Manifest>(text) : null;
        // Entries without an asset name are skipped; of two with the same name, the later one's
        // values count.
        foreach (var entry in manifest?.sections ?? [])
            if (entry?.asset is { } asset) Entries[asset] = entry;
        return Entries;
    }

    internal sealed class Manifest
    {
        public List<Entry?>? sections { get; set; }
    }

    /// <summary>
    /// Numbers that the manifest leaves out stay 0, and a card frame without an apertureWidth is
    /// refused by AlignCard.
    /// </summary>
    internal sealed class Entry
    {
        public string? asset { get; set; }

        /// <summary>The element that it was drawn for, in units of the screen.</summary>
        public float width { get; set; }
        public float height { get; set; }

        // The part of the file that is the picture, in pixels from the lower left.
        public float cropX { get; set; }
        public float cropY { get; set; }
        public float cropWidth { get; set; }
        public float cropHeight { get; set; }

        // The window of a card frame, in pixels of that part.
        public float apertureX { get; set; }
        public float apertureY { get; set; }
        public float apertureWidth { get; set; }
        public float apertureHeight { get; set; }
    }
}
