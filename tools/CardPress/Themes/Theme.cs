using System.Text.Json;
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>What goes into one talent's pack, under the names that the game looks for.</summary>
sealed class Theme(Recipe talent, Cast cast)
{
    /// <summary>Her look is the game's own, and needs no pack.</summary>
    const string Builtin = "KormalinMolsmund";

    /// <summary>She is every new player's oshi, and has a set of pictures of its own kind.</summary>
    const string Special = "KrosivelTeskavel";

    const float CardWidth = 252;
    const float CardHeight = 352;
    const float FrameMargin = 9;

    /// <summary>The all-purpose panel: its side, and where it is stretched, as a share from its upper left.</summary>
    const float PanelSide = 720;
    const float PanelSlice = 0.2f;

    static readonly Section Field = new("input_search", 590, 56, 1.5f, livery => livery.Field(590, 56));

    /// <summary>A window that has no picture of its own takes the first of the nearest shape, so the plain ones come before those with a portrait.</summary>
    static readonly Section[] Illustrated =
    [
        Section.Panel("window", 900, 700),
        Section.Panel("square", 720, 700),
        Section.Panel("column", 440, 930),
        Section.Panel("wide", 1360, 490),
        Section.Panel("strip", 1100, 200),
        Section.Panel("deck_list", 590, 930),
        Section.Panel("board_log", 275, 485),
        Section.Panel("board_phase", 224, 232),
        Section.Panel("profile_bio", 230, 480),
        Section.Panel("profile_friends", 240, 480),
        Section.Panel("deck_detail", 440, 930, 1.3f, livery =>
        {
            livery.Pattern(440, 930);
            livery.Watermark(270, 720, 1);
            livery.Seal(58, 86, 26);
        }),
        Section.Panel("profile_history", 1360, 490, 1, livery =>
        {
            livery.Pattern(1360, 490);
            livery.Watermark(190, 300, 1.2f);
            livery.Portrait(1160, 250, 1, Look.Smile, 0.3f);
        }),
        Section.Panel("rps_header", 1100, 200, 1.6f, livery =>
        {
            livery.Pattern(1100, 200);
            livery.Portrait(150, 116, 0.5f, Look.Grin);
            livery.Seal(950, 100, 56);
        }),
        new("card_frame", CardWidth + (2 * FrameMargin), CardHeight + (2 * FrameMargin), 2, livery => livery.CardFrame(CardWidth, CardHeight, FrameMargin),
            SKRect.Create(FrameMargin, FrameMargin, CardWidth, CardHeight)),
        Field,
    ];

    /// <summary>What the game calls it: the letters and digits of her name, and a plus spelt out.</summary>
    public string Key { get; } = string.Concat(talent.Name.Replace("Kravmo+", "KravmoRand", StringComparison.Ordinal).Where(char.IsLetterOrDigit));

    /// <summary>Changes whenever anything in the pack does.</summary>
    public string Ingredients => PrintList.Key(Key, cast.Describe([talent, .. cast.On(talent.Name)]));

    Section[] Sections => Key == Special ? [Field] : Illustrated;

    public static List<Theme> All(Cast cast) => [.. cast.All.Select(talent => new Theme(talent, cast)).Where(theme => theme.Key != Builtin)];

    public IEnumerable<Sheet> Pictures() => (Key == Special ? OwnSet() : UsualSet()).Concat(Sections.Select(section =>
        new Sheet($"Sections/{section.Asset}.png", section.PixelWidth, section.PixelHeight, "", (easel, _) => section.Print(easel.Canvas, LiveryOn))));

    public IEnumerable<(string Path, string Text)> Lists() =>
    [
        ("theme-info.json", JsonSerializer.Serialize(new { themes = new[] { new { key = Key, button_mainLight = Key != Special, panelSliceX = PanelSlice, panelSliceY = PanelSlice } } })),
        ("Sections/manifest.json", JsonSerializer.Serialize(new { sections = Sections.Select(section => section.Entry) })),
    ];

    IEnumerable<Sheet> UsualSet() =>
    [
        Piece("panel_detailed", PanelSide, PanelSide, 1.25f, livery => livery.Panel(PanelSide, PanelSide, PanelSlice * PanelSide, () => livery.Watermark(520, 520, 1.3f))),
        Piece("card_outline", CardWidth + 8, CardHeight + 8, 1.5f, livery => livery.CardFrame(CardWidth, CardHeight, 4)),
        Piece("button_action", 140, 52, 2.5f, livery => livery.Button(140, 52, main: false)),
        Piece("button_main", 170, 64, 3, livery => livery.Button(170, 64, main: true)),
        Piece("button_arrow", 96, 96, 1.5f, livery => livery.Arrow()),
        Piece("icon_settings", 96, 96, 1.5f, livery => livery.Gear()),
    ];

    /// <summary>The game shows a part of each of these files, and knows how many pixels to a unit they have.</summary>
    IEnumerable<Sheet> OwnSet() =>
    [
        Piece("sekkorin/panel_detailed", 300, 300, 4.5f, livery => livery.Panel(300, 300, 80)),
        Piece("sekkorin/card_outline", 230, 318, 5.5f, livery => livery.CardFrame(222, 310, 4), SKRect.Create(0.011299435f, 0.016194332f, 0.980226f, 0.9736842f)),
        Piece("sekkorin/button_tentacle", 150, 36, 12, livery => livery.TentacleButton(150, 36, main: false), SKRect.Create(0.024710035f, 0.29760402f, 0.9556228f, 0.49810845f)),
        Piece("sekkorin/button_main", 260, 56, 3, livery => livery.TentacleButton(260, 56, main: true), SKRect.Create(0.0073664826f, 0.2140884f, 0.9825046f, 0.5690608f)),
        Piece("sekkorin/button_arrow", 96, 96, 1.5f, livery => livery.Arrow(), SKRect.Create(0.07256778f, 0.05582137f, 0.85406697f, 0.88755983f)),
        Piece("sekkorin/icon_settings", 96, 96, 1.5f, livery => livery.Gear(), SKRect.Create(0.014354067f, 0.028708134f, 0.95295054f, 0.93939394f)),
        Piece("sekkorin/button_new_deck", CardWidth, CardHeight, 1.5f, livery => livery.NewDeck(CardWidth, CardHeight), SKRect.Create(0.059322033f, 0.018893387f, 0.92184556f, 0.9649123f)),
        Piece("sekkorin/rps_rock_simple", 512, 512, 1, livery => livery.Sign(Gesture.Fist)),
        Piece("sekkorin/rps_paper_simple", 512, 512, 1, livery => livery.Sign(Gesture.Wave)),
        Piece("sekkorin/rps_scissors_approved", 512, 512, 1, livery => livery.Sign(Gesture.Peace)),
        Piece("sekkorin/elkavin_tile_approved", 256, 256, 1, livery => livery.WipeTile()),
    ];

    /// <param name="part">The part of the file that the drawing fills, as shares from its lower left; all of it unless given.</param>
    Sheet Piece(string name, float width, float height, float sharpness, Action<Livery> draw, SKRect? part = null)
    {
        var share = part ?? new SKRect(0, 0, 1, 1);
        var (across, down) = ((int)MathF.Round(width * sharpness / share.Width), (int)MathF.Round(height * sharpness / share.Height));
        return new(name + ".png", across, down, "", (easel, _) => easel.At(share.Left * across, (1 - share.Bottom) * down, sharpness, 0, () => draw(LiveryOn(easel))));
    }

    Livery LiveryOn(Easel easel) => new(easel, cast.On(talent.Name), talent.Emblem, Key == Special ? Manner.Tentacles : Livery.MannerOf(talent));
}
