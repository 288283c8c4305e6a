/*
 * Swaps the word for an empty quad tag in the label's text and lays a picture over the gap. Set
 * writes the text and lets Prepare provide enough pictures. Their places come from the label's
 * glyph boxes, so OnLateUpdate puts them there afterwards, and again after a resize.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Puts the sign for "Extra" into a text in place of the word.</summary>
public sealed partial class CardInlineSymbols : Component
{
    const string Quad = "<quad ";

    /// <summary>Tells these signs from other pictures in a text.</summary>
    const float Mark = 10;

    readonly List<Picture> icons = [];
    bool pending;

    /// <summary>The text with room for the sign wherever the word stands.</summary>
    public static string Markup(string? value, float fontSize, bool allowExtra)
    {
        // Without a sign to draw, the word stays readable instead of leaving a gap; null becomes
        // an empty text.
        if (!allowExtra || string.IsNullOrEmpty(value) || CardSymbolAssets.Get("extra") is not { } sign) return value ?? "";
        var size = ((int)MathF.Round(fontSize * 0.9f, MidpointRounding.ToEven)).ToString(CultureInfo.InvariantCulture);
        // Invariant, so that a ratio of 1.5 isn't written as 1,5 under a culture with a decimal
        // comma.
        var width = (sign.Width / sign.Height).ToString("0.#####", CultureInfo.InvariantCulture);
        var room = $"{Quad}material=0 size={size} x=10 y=10 width={width} height=1 />";
        // Group 1 is a whole tag, which goes back unchanged, so a word inside a tag is left alone.
        return Extra().Replace(value, match => match.Groups[1].Success ? match.Value : room);
    }

    public static void Set(Label label, string? value, float fontSize, bool allowExtra)
    {
        var text = Markup(value, fontSize, allowExtra);
        // A text without signs gets no new component, but one from an earlier text must still run
        // to put its pictures away.
        var symbols = text == (value ?? "") ? label.Get<CardInlineSymbols>() : label.Node.GetOrAdd<CardInlineSymbols>();
        label.Text = text;
        // Splitting gives one piece more than there are tags: two signs make three pieces.
        symbols?.Prepare(text.Split(Quad).Length - 1);
    }

    protected override void OnResized() => pending = true;

    protected override void OnLateUpdate()
    {
        if (!pending || Get<Label>() is not { } label) return;
        pending = false;
        var places = label.Glyphs.Where(glyph => glyph.IsPicture && glyph.Mark == Mark).Select(glyph => glyph.Box).ToList();
        for (var i = 0; i < icons.Count; i++)
        {
            icons[i].Enabled = i < places.Count;
            if (i >= places.Count) continue;
            var icon = icons[i].Node;
            (icon.AnchorMin, icon.AnchorMax, icon.Pivot) = (Node.Pivot, Node.Pivot, Anchor.Center);
            (icon.Position, icon.Size) = (places[i].Center, places[i].Size);
        }
    }

    void Prepare(int count)
    {
        while (icons.Count < count)
            icons.Add(new Node("InlineExtra", Node).Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false)));
        // Off until OnLateUpdate has found their places, so none shows at an old spot.
        foreach (var icon in icons) (icon.Sprite, icon.Enabled) = (CardSymbolAssets.Get("extra"), false);
        pending = count > 0;
    }

    /// <summary>
    /// Latin spellings must stand alone: "Extra" matches, "Extras" and "extra" don't. The Japanese
    /// ones match inside running text too, which has no spaces to go by.
    /// </summary>
    [GeneratedRegex(@"(<[^>]*>)|(?<![\p{L}\p{N}_])(?:Extra|EXTRA)(?![\p{L}\p{N}_])|エクストラ|エキストラ")]
    private static partial Regex Extra();
}
