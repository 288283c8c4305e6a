using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// Finds out, before every drawing, whether something has to be painted, and paints no more than that.
public sealed partial class SelectedTalentTheme
{
    internal const string HeadingFontName = "UI/Fonts/Spectral-SemiBold";

    const float SameLook = 1e-10f;

    /// <summary>Each layer of the screen, as old as it was when it was last painted.</summary>
    readonly Dictionary<Canvas, int> canvasVersions = [];

    /// <summary>What a theme may have a picture, or a font, for.</summary>
    readonly List<Picture> menuImages = [];
    readonly List<Label> menuTexts = [];
    readonly Dictionary<Picture, VisualState> rendered = [];
    readonly Dictionary<Picture, PlainLook> originals = [];

    Font? headingFont;
    double nextCleanup;
    bool applying;

    // What the last paint was for.
    string? paintedTheme;
    int paintedRevision = -1;
    Lang paintedLanguage;

    void ApplySkin()
    {
        // Painting changes elements, and that must not begin another paint.
        if (applying) return;
        applying = true;
        try
        {
            // Whoever has just signed in may have a theme that nobody has read yet.
            if (paintedTheme != Current) ThemePacks.EnsureLoaded(ThemePacks.KeyFor(Current));
            var font = HeadingFont();
            var force = paintedTheme != Current || paintedRevision != ThemePacks.Revision || paintedLanguage != Loc.Current;
            var canvases = Canvases.InOrder.Where(static canvas => canvas is { IsRoot: true, IsActive: true }).ToList();
            if (force || canvases.Count != canvasVersions.Count || canvases.Exists(canvas => canvasVersions.GetValueOrDefault(canvas, -1) != canvas.Node.FamilyVersion)) Collect(canvases);
            else if (rendered.All(static known => !known.Key.IsAlive() || known.Value.Matches(known.Key)) && !menuTexts.Exists(text => IsOff(text, font))) return;
            PaintCanvases(force);
            (paintedTheme, paintedRevision, paintedLanguage) = (Current, ThemePacks.Revision, Loc.Current);
            rendered.Clear();
            foreach (var image in menuImages)
                if (image.IsAlive() && IsWatched(image)) rendered[image] = VisualState.Read(image);
            // The painting itself may have added something.
            foreach (var canvas in canvases) canvasVersions[canvas] = canvas.Node.FamilyVersion;
        }
        finally
        {
            applying = false;
        }
    }

    void Collect(List<Canvas> canvases)
    {
        canvasVersions.Clear();
        menuImages.Clear();
        menuTexts.Clear();
        foreach (var canvas in canvases) Collect(canvas.Node, ownLook: false);
    }

    /// <param name="ownLook">The buttons here light up like all others, but their pictures are somebody else's affair.</param>
    void Collect(Node node, bool ownLook)
    {
        if (!node.IsAlive() || IsLeftAlone(node)) return;
        ownLook |= HasOwnLook(node);
        if (node.Get<Button>() is { } button) ButtonSelectionFeedback.Attach(button);
        if (node.Get<Picture>() is { } image && (node.Name == OshiBig || !ownLook && MayBePainted(image))) menuImages.Add(image);
        if (!ownLook && node.Get<Label>() is { } text && IsHeading(node)) menuTexts.Add(text);
        // Lighting up a button adds a node beside it.
        for (var i = 0; i < node.Children.Count; i++) Collect(node.Children[i], ownLook);
    }

    /// <summary>Cards, the guides, the testers' tools, the names of artists and the home's stage.</summary>
    static bool IsLeftAlone(Node node) =>
        node.Get<TutorialDirector>() is not null || node.Get<QaPanel>() is not null || node.Name == "FirstVisitGuide" || node.Get<CardView>() is not null
        || node.Get<ArtworkCreditView>() is not null || node.Get<FirstVisitGuides>() is not null || node.Get<StageCamera>() is not null;

    /// <summary>Whatever shows a player or a card in full looks the same in every theme.</summary>
    static bool HasOwnLook(Node node) =>
        node.Name is "PlayerProfile" or "RivalProfile" or "ProfileBox" || node.Get<ProfileTalentTheme>() is not null || node.Get<ThemePackPromptMarker>() is not null
        || node.Get<CardSurface25D>() is not null || node.Get<BattleCardInspector>() is not null || node.Get<ScreenWipe>() is not null;

    void PaintCanvases(bool force)
    {
        if (Clock.RealTime >= nextCleanup)
        {
            nextCleanup = Clock.RealTime + 1;
            foreach (var gone in originals.Keys.Where(static image => !image.IsAlive()).ToArray()) originals.Remove(gone);
        }
        var themed = TalentThemeAssets.Available;
        var font = HeadingFont();
        foreach (var text in menuTexts)
            if (IsOff(text, font)) text.Font = font;
        foreach (var round in Scenes.FindAll<LoadingScreenView>()) round.ApplyTalentSkin();
        foreach (var image in menuImages)
            if (image.IsAlive() && image.Node.IsActive && (force || !rendered.TryGetValue(image, out var known) || !known.Matches(image))) Paint(image, themed);
    }

    /// <summary>Whoever writes a heading anew gives it the font of all other texts.</summary>
    static bool IsOff(Label heading, Font font) => heading.IsAlive() && heading.Node.IsActive && heading.Font != font;

    Font HeadingFont() =>
        TalentThemeAssets.Available && Loc.Current != Lang.Ja && (headingFont ??= BuiltInAssets.Font(HeadingFontName)) is { } serif ? serif : Loc.CurrentFont();

    static bool IsHeading(Node node) =>
        (node.Name is "Title" or "MainCount" or "CheerCount" || node.Name.EndsWith("_Title", StringComparison.Ordinal)) && !IsUnder<Button>(node) && !IsUnder<TextField>(node);

    /// <summary>What is painted, and what will have to be once it is shown.</summary>
    bool IsWatched(Picture image)
    {
        var node = image.Node;
        return originals.ContainsKey(image) || IsCardTile(node) || node.Name == OshiBig
            || !node.IsActive && (node.Get<Button>() is not null || node.Get<TextField>() is not null || PanelOf(image).Name is "Window" or "Box");
    }

    static bool IsUnder<T>(Node node) where T : class => node.GetInParents<T>() is not null;

    /// <summary>How an element looked right after it was painted.</summary>
    internal readonly record struct VisualState(Sprite? Sprite, Color Color, Vector2 Size, bool Enabled, bool Active)
    {
        public static VisualState Read(Picture image) => new(image.Sprite, image.Color, image.Node.Rect.Size, image.Enabled, image.Node.IsActive);

        public bool Matches(Picture image)
        {
            var now = Read(image);
            var color = new Vector4(now.Color.R - Color.R, now.Color.G - Color.G, now.Color.B - Color.B, now.Color.A - Color.A);
            return now.Sprite == Sprite && color.LengthSquared() < SameLook && Vector2.DistanceSquared(now.Size, Size) < SameLook && now.Enabled == Enabled && now.Active == Active;
        }
    }

    /// <summary>How an element looked before any theme.</summary>
    sealed record PlainLook(Sprite? Sprite, Color Color, float Pixels);
}
