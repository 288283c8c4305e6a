/*
 * Paints the profile's surfaces, texts, outlines and buttons, either for the theme or plain, as
 * often as asked. Apply attaches the component to the profile's root and runs Paint, which
 * ThemePacks.Changed also triggers while the component is enabled. Each element's look is recorded
 * in a dictionary the first time it is painted, and later paints work from that record rather than
 * from what they find. Surfaces have to be painted before texts and buttons, which read the
 * sprites and ornaments chosen there. The preview and the theme pack prompt are left out of this
 * painting.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>Dresses the player's profile in the talent's theme, and can take every piece of it off again.</summary>
public sealed partial class ProfileTalentTheme : Component
{
    static readonly Color PlainSurface = new(0.05f, 0.045f, 0.09f);
    static readonly Color OrnamentSurface = new(0.075f, 0.045f, 0.13f, 0.96f);
    static readonly Color HeadingText = new(0.88f, 0.8f, 0.67f);
    static readonly Color BodyText = new(0.87f, 0.82f, 0.94f);
    static readonly Color PlainText = new(0.9f, 0.9f, 0.95f);
    static readonly Color OnCards = new(0.98f, 0.93f, 0.86f);
    static readonly Color ThemedOutline = new(0.48f, 0.36f, 0.62f, 0.28f);

    static readonly string[] Surfaces = ["BioWidget", "FriendsWidget", "HistoryContainer", "FanTitleBox", "Window", "SearchField", "Tile", "BiographyInput"];
    /// <summary>
    /// Only these names get IsPrimary on their ornament; it is set once, when the ornament is made.
    /// </summary>
    static readonly string[] PrimaryButtons = ["BtnSelectFan", "BtnSave", "BtnOpenFriends"];

    // How everything looked before its first paint.
    readonly Dictionary<Picture, ImageStyle> images = [];
    readonly Dictionary<Label, TextStyle> texts = [];
    readonly Dictionary<Button, ControlColors> buttons = [];
    readonly Dictionary<Outline, Color> outlines = [];
    readonly Dictionary<Node, LayoutStyle> layouts = [];

    /// <summary>
    /// Looked up at the first paint and kept; while it is null, each paint tries again and headings
    /// stay in the language's font.
    /// </summary>
    Font? headingFont;

    /// <summary>The player's own name plate looks the same in every theme.</summary>
    Node? profilePreview;

    /// <summary>
    /// A missing or destroyed root is ignored. Calling again reuses the component, and with it the
    /// recorded looks.
    /// </summary>
    public static void Apply(Node? root, Node? preview)
    {
        if (root.IsAlive()) root.GetOrAdd<ProfileTalentTheme>().Paint(TalentThemeAssets.Available, preview);
    }

    public void Paint(bool themed, Node? preview)
    {
        // Set before anything is searched, since Below leaves out the preview by this field;
        // RefreshTheme passes it in again.
        profilePreview = preview;
        Purge();
        headingFont ??= BuiltInAssets.Font(SelectedTalentTheme.HeadingFontName);
        foreach (var image in Below<Picture>())
            if (IsSurface(image.Node.Name)) PaintSurface(image, themed);
        ApplyIllustratedInsets(themed);
        foreach (var text in Below<Label>()) PaintText(text, themed);
        foreach (var outline in Below<Outline>())
        {
            outlines.TryAdd(outline, outline.Color);
            outline.Color = themed ? ThemedOutline : SelectedTalentTheme.Accent;
        }
        foreach (var button in Below<Button>()) PaintButton(button, themed);
    }

    /// <summary>
    /// Enabling subscribes but does not paint: the first look comes from Apply.
    /// </summary>
    protected override void OnEnabled() => ThemePacks.Changed += RefreshTheme;

    protected override void OnDisabled() => ThemePacks.Changed -= RefreshTheme;

    void RefreshTheme() => Paint(TalentThemeAssets.Available, profilePreview);

    /// <summary>
    /// Inactive elements are included, so that parts hidden now are already dressed when they are
    /// shown.
    /// </summary>
    IEnumerable<T> Below<T>() where T : Component => Node.GetAllInChildren<T>(includeInactive: true).Where(component => !Excluded(component.Node));

    bool Excluded(Node child) => profilePreview is not null && child.IsBelow(profilePreview) || child.GetInParents<ThemePackPromptMarker>() is not null;

    static bool IsButton(string name) => name.StartsWith("Btn", StringComparison.Ordinal) || name == "ReplayHistory";

    static bool IsCard(string name) => name.StartsWith("Showcase_", StringComparison.Ordinal) || name.StartsWith("Match_", StringComparison.Ordinal);

    static bool IsSurface(string name) => IsCard(name) || IsButton(name) || Surfaces.Contains(name);

    void PaintSurface(Picture image, bool themed)
    {
        var name = image.Node.Name;
        var button = IsButton(name);
        // Must run before the sprite is replaced below, or the themed picture would be recorded as
        // the usual one. The ornament is made here too, once for each surface.
        if (!images.TryGetValue(image, out var usual))
            images[image] = usual = new(image.Sprite, image.PixelsPerUnitMultiplier, AddOrnament(image.Node, button || name == "FanTitleBox"));
        var sprite = themed ? TalentThemeAssets.For(name, button, image) : null;
        // The ornament stands in only where the theme has no picture for this surface.
        usual.Ornament.Node.Active = themed && sprite is null;
        image.Sprite = sprite ?? MenuSkin.Round ?? (themed ? null : usual.Sprite);
        image.Type = PictureType.Sliced;
        image.PixelsPerUnitMultiplier = themed ? SelectedTalentTheme.EdgesFor(sprite, image.Node, button || name == "FanTitleBox") : usual.Pixels;
        // Comes after type and pixels are set, because it overrides both for a section's sprite.
        // It is needed without a theme too, to switch off the mesh that an earlier sprite turned
        // on.
        SectionThemeAssets.Configure(image);
        // Cards stay clear with or without a theme. White shows a theme's sprite in its own
        // colours, while the plain look mixes in a quarter of the accent for buttons and 12% for
        // the rest.
        image.Color = IsCard(name) ? Color.Clear
            : themed ? sprite is null ? OrnamentSurface : Color.White
            : Color.Lerp(PlainSurface, SelectedTalentTheme.Accent, button ? 0.25f : 0.12f);
        usual.Ornament.MarkDirty();
    }

    static SekkorinProfileGraphic AddOrnament(Node surface, bool button)
    {
        var node = new Node("SekkorinOrnament", surface).Stretch();
        node.SetAsFirstChild();
        return node.Add<SekkorinProfileGraphic>(graphic =>
            (graphic.PointerTarget, graphic.IsButton, graphic.IsPrimary) = (false, button, PrimaryButtons.Contains(surface.Name)));
    }

    void PaintText(Label text, bool themed)
    {
        if (!texts.TryGetValue(text, out var usual)) texts[text] = usual = new(text.Font, text.Color, text.Bold);
        var name = text.Node.Name;
        var heading = name.Contains("Title", StringComparison.Ordinal) || name is "HeaderTag" or "CardName";
        // Japanese headings keep the language's font, as do all headings when the theme's font was
        // not found.
        var dressed = heading && themed && headingFont is not null && Loc.Current != Lang.Ja;
        // The usual font is the language's, and the language may have changed since.
        (text.Font, text.Bold) = dressed ? (headingFont, false) : (Loc.CurrentFont(), usual.Bold);
        text.Color = !themed ? heading ? SelectedTalentTheme.Accent : PlainText
            : name == "ResultText" ? usual.Color
            : TalentThemeAssets.IsSekkorin ? heading ? HeadingText : BodyText
            : ColorOn(text);
    }

    /// <summary>What can be read on the picture below a text.</summary>
    static Color ColorOn(Label text)
    {
        // Cards are looked for first, so the caption of BtnCopy on a "Match_" card gets the card's
        // colour and not the button's.
        for (var above = text.Node.Parent; above is not null; above = above.Parent)
            if (IsCard(above.Name)) return OnCards;
        return text.Node.GetInParents<Button>() is { } button && IsButton(button.Node.Name)
            ? TalentThemeAssets.TextColor(button.Node.Name, true, (button.Target as Picture)?.Sprite)
            : TalentThemeAssets.TextColor("Window", false, null);
    }

    void PaintButton(Button button, bool themed)
    {
        if (!buttons.TryGetValue(button, out var usual)) buttons[button] = usual = button.Colors;
        var own = button.Get<Picture>();
        // Found only if the button's own picture was painted as a surface. The state colours then
        // act on whichever of the two is showing.
        var ornament = own is not null && images.TryGetValue(own, out var style) ? style.Ornament : null;
        if (ornament is not null) button.Target = ornament.Node.Active ? ornament : own;
        button.Colors = !themed ? usual : usual with
        {
            Normal = Color.White,
            Highlighted = new(1, 0.89f, 0.73f),
            Pressed = new(0.65f, 0.48f, 0.8f),
            Selected = new(0.9f, 0.76f, 1),
        };
    }

    void Purge()
    {
        Purge(images);
        Purge(texts);
        Purge(buttons);
        Purge(outlines);
        // Nodes are handled here because the generic Purge takes only components as keys.
        foreach (var gone in layouts.Keys.Where(static node => !node.IsAlive()).ToArray()) layouts.Remove(gone);
    }

    static void Purge<TKey, TValue>(Dictionary<TKey, TValue> cache) where TKey : Component
    {
        foreach (var gone in cache.Keys.Where(static component => !component.IsAlive()).ToArray()) cache.Remove(gone);
    }

    sealed record ImageStyle(Sprite? Sprite, float Pixels, SekkorinProfileGraphic Ornament);

    readonly record struct TextStyle(Font? Font, Color Color, bool Bold);

    readonly record struct LayoutStyle(Vector2 Position, Vector2 Size, Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot);
}
