using System.Numerics;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Online;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Cards of the chosen talent that hover behind everything on the home screen.</summary>
public sealed class MenuFloatingCards : Component
{
    const double ThemeSeconds = 0.5;
    const double PhoneFrame = 1 / 30.0;
    const float CardAspect = 1.4f;
    const int RoundFrames = 6;

    /// <summary>They hover in the hall's dusk, and leave the light to the stage.</summary>
    static readonly Color Dusk = new(0.56f, 0.54f, 0.74f);

    // For a talent without cards.
    static readonly (string Number, string Artwork)[] Fallback =
    [
        ("qBP01-001", "images/EN_qBP01-001_OSR.png"),
        ("qBP01-006", "images/EN_qBP01-006_SEC.png"),
        ("qBP01-007", "images/EN_qBP01-007_OUR.png"),
        ("qBP01-014", "images/EN_qBP01-014_UR.png"),
        ("qBP01-043", "images/EN_qBP01-043_UR_02.png"),
        ("qBP01-051", "images/EN_qBP01-051_UR_02.png"),
    ];

    // Where on the screen each card hovers, in shares of it, and how far it leans.
    static readonly (float X, float Y, float Angle)[] Places =
    [
        (0.07f, 0.78f, -15), (0.93f, 0.55f, 18), (0.08f, 0.25f, -10), (0.92f, 0.15f, 12), (0.22f, 0.63f, -22), (0.78f, 0.82f, 8),
        (0.22f, 0.12f, 14), (0.79f, 0.37f, -12), (0.06f, 0.5f, 9), (0.94f, 0.81f, -18), (0.32f, 0.87f, 12), (0.7f, 0.1f, -8),
    ];

    readonly List<(Node Clip, Picture Art)> cards = [];
    ScreenStack? stack;
    Group? options;
    Node? layer;
    string? displayedTheme;
    double nextThemeCheck;
    double nextFrame;

    /// <summary>Adds the cards to the home screen, once.</summary>
    public static void Install(ScreenStack? screens, Group? optionsGroup)
    {
        if (screens?.ScreenRect(MenuScreenId.Home) is not { } home || home.Get<MenuFloatingCards>() is not null) return;
        home.Add<MenuFloatingCards>(cards => (cards.stack, cards.options) = (screens, optionsGroup)).Build();
    }

    protected override void OnDisabled() => layer?.Active = false;

    protected override void OnUpdate()
    {
        if (layer is null) return;
        var now = Clock.UnscaledTime;
        var visible = stack is { Current: MenuScreenId.Home, IsTransitioning: false } && options is not { Alpha: > 0.01f };
        if (visible && (now >= nextThemeCheck || !layer.Active))
        {
            nextThemeCheck = now + ThemeSeconds;
            RefreshThemeCards();
        }
        if (layer.Active != visible) (layer.Active, nextFrame) = (visible, 0);
        if (!visible || now < nextFrame) return;
        nextFrame = MobileUi.On ? now + PhoneFrame : now;
        Hover(SafeArea(layer), (float)now);
    }

    void Build()
    {
        var phone = MobileUi.On;
        layer = new Node("MenuFloatingCards", Node).Stretch();
        layer.SetAsFirstChild();
        layer.Add<Group>(group => (group.Interactable, group.BlocksPointer) = (false, false));
        layer.Add<Clip>();
        foreach (var _ in Places.Take(phone ? 8 : Places.Length))
        {
            var clip = new Node("FloatingArtworkClip", layer);
            clip.Add<Clip>(shape => shape.Corner = 7);
            var art = new Node("FloatingArtwork", clip).Stretch().Add<Picture>(art =>
                (art.PreserveAspect, art.PointerTarget, art.Tint, art.Color) = (true, false, Dusk, Color.White.WithAlpha(phone ? 0.88f : 0.92f)));
            cards.Add((clip, art));
        }
        RefreshThemeCards();
        layer.Active = false;
    }

    void RefreshThemeCards()
    {
        var theme = SelectedTalentTheme.Current;
        if (theme == displayedTheme) return;
        displayedTheme = theme;
        var picked = Pick(CardCatalog.All.Where(card => CardNames.Is(card, theme)));
        for (var i = 0; i < cards.Count; i++)
        {
            var card = picked.Count > 0 ? picked[i % picked.Count] : FallbackCard(i % Fallback.Length);
            if (card is null) CardArtBinding.Clear(cards[i].Art);
            else CardArtBinding.WithFoil(cards[i].Art, card, thumbnail: true, priority: 0);
        }
    }

    /// <summary>The most lavish first; every card once before any comes in another printing.</summary>
    internal static List<CardDefinition> Pick(IEnumerable<CardDefinition> cards)
    {
        var sorted = cards.Where(card => card.CardType is CardType.OshiVeskamem or CardType.Veskamem && !string.IsNullOrEmpty(card.ImagePath))
            .OrderByDescending(card => CardFinishProfiles.Resolve(card, card.ImagePath, hidden: false).strength).ThenBy(card => card.Id).ToList();
        var pictures = new HashSet<string>();
        var numbers = new HashSet<string?>();
        var picked = sorted.FindAll(card => !numbers.Contains(card.CardNumber) && pictures.Add(card.ImagePath!) && numbers.Add(card.CardNumber));
        picked.AddRange(sorted.Where(card => pictures.Add(card.ImagePath!)));
        return picked;
    }

    static CardDefinition? FallbackCard(int index)
    {
        var (number, artwork) = Fallback[index];
        return CardCatalog.VariantsOf(number).FirstOrDefault(card => card.ImagePath == artwork) ?? CardCatalog.ByNumber(number);
    }

    void Hover(Rect area, float now)
    {
        if (area.Width <= 0 || area.Height <= 0) return;
        var phone = MobileUi.On;
        var width = MathF.Min(phone ? 132 : 155, MathF.Min(0.09f * area.Width, 0.2f * area.Height));
        var size = new Vector2(width, CardAspect * width);
        var margin = new Vector2(size.Length() / 2 + 30);
        for (var i = 0; i < cards.Count; i++)
        {
            // A card that has no place yet can't wait for its turn.
            var moves = cards[i].Clip.Size != size || StagePace.IsTurnOf(i, RoundFrames);
            cards[i].Art.Get<CardImageFinish>()?.IsHeld = !moves;
            if (!moves) continue;
            var (x, y, angle) = Places[i];
            var sway = MathF.Sin(now * MathF.PI / 12 + 1.3f * i);
            var place = Vector2.Max(area.Min + margin, Vector2.Min(area.Max - margin, area.Min + area.Size * new Vector2(x, y)));
            var clip = cards[i].Clip;
            (clip.Position, clip.Size) = (place + new Vector2(0, sway * (phone ? 12 : 24)), size);
            clip.Rotation = Rotation.Euler(0, phone ? 0 : 8 * sway, angle + 4 * sway);
        }
    }

    /// <summary>What no notch covers of the layer, measured from its middle.</summary>
    static Rect SafeArea(Node layer)
    {
        var (area, safe) = (layer.Rect, App.Screen.SafeArea);
        if (!layer.TryLocalPoint(safe.Min, out var low) || !layer.TryLocalPoint(safe.Max, out var high)) return area;
        var min = Vector2.Max(area.Min, low);
        return new(min, Vector2.Min(area.Max, high) - min);
    }
}
