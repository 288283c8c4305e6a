using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>The pictures of the one theme that has a set of its own kind.</summary>
public static class SekkorinProfileAssets
{
    /// <summary>The side of the picture that the panel's edges were measured on.</summary>
    const float PanelSide = 1254;
    const float PanelEdge = 440;

    /// <summary>The part of each file that is the picture, and the edges that it keeps, as shares of its size.</summary>
    static readonly Dictionary<string, (Rect Part, Vector4 Edges)> Parts = new()
    {
        ["button_tentacle"] = (new(0.024710035f, 0.29760402f, 0.9556228f, 0.49810845f), new(0.24f, 0.4f, 0.24f, 0.4f)),
        ["button_book"] = (new(0.01335175f, 0.24309392f, 0.9737569f, 0.5621547f), new(0.24f, 0.4f, 0.24f, 0.4f)),
        ["card_outline"] = (new(0.011299435f, 0.016194332f, 0.980226f, 0.9736842f), new(0.42f, 0.3f, 0.42f, 0.3f)),
        ["button_main"] = (new(0.0073664826f, 0.2140884f, 0.9825046f, 0.5690608f), new(0.2f, 0.38f, 0.12f, 0.38f)),
        ["icon_settings"] = (new(0.014354067f, 0.028708134f, 0.95295054f, 0.93939394f), default),
        ["button_arrow"] = (new(0.07256778f, 0.05582137f, 0.85406697f, 0.88755983f), default),
        ["button_new_deck"] = (new(0.059322033f, 0.018893387f, 0.92184556f, 0.9649123f), default),
    };

    static readonly ThemeCuts Cuts = new();

    /// <param name="name">The element's name, or what it is for.</param>
    public static Sprite? For(string name, bool button)
    {
        if (!ThemePacks.Enabled(TalentThemeAssets.Special)) return null;
        var asset = name switch
        {
            "button_main" or "icon_settings" or "button_arrow" or "button_new_deck" => name,
            _ when TalentThemeAssets.IsCard(name) => "card_outline",
            _ => button || name == "FanTitleBox" ? "button_tentacle" : "panel_detailed",
        };
        return Cuts.Get(TalentThemeAssets.Special, $"sekkorin/{asset}.png", whole => CutOut(asset, whole.Texture));
    }

    static Sprite CutOut(string asset, Texture texture)
    {
        var size = new Vector2(texture.Width, texture.Height);
        if (!Parts.TryGetValue(asset, out var cut)) return new(texture, new(Vector2.Zero, size), new(size.X / PanelSide * PanelEdge));
        var part = new Rect(cut.Part.Min * size, cut.Part.Size * size);
        return new(texture, part, cut.Edges * new Vector4(part.Width, part.Height, part.Width, part.Height));
    }
}
