/*
 * Measures and draws a CardInfoDocument with labels and pictures that are kept and used again.
 * TextHeight puts text into one disabled label, the ruler, and asks it for its height; the Draw
 * methods take the next label or picture by index and place it. HeaderHeight and DrawHeader repeat
 * the same sizes, so a change in one belongs in the other too, while Rows serves both passes
 * through its draw flag. The document must be set before any of this, and the header and content
 * nodes before drawing.
 */
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class CardInfoGraphicView
{
    static readonly Color Ink = new(0.96f, 0.96f, 0.99f);

    readonly List<Label> labels = [];
    readonly List<Picture> images = [];
    /// <summary>
    /// Counts the labels in use. The methods here only raise it, so a fresh drawing has to start
    /// from 0 again.
    /// </summary>
    int labelIndex;
    int imageIndex;
    Label? ruler;

    float LineSpacing => expanded ? 1.14f : 1.04f;

    float TitleSize(float size) => size + (expanded ? 4 : 2);

    /// <summary>
    /// Width of each side column. At size 20 a width of 300 gives 66, and 600 gives 80, where four
    /// times the size is the smaller.
    /// </summary>
    static float Column(float size, float width) => Math.Min(0.22f * width, 4 * size);

    /// <summary>
    /// The tallest of the three columns decides: level on the left, name and number in the middle,
    /// colour and health on the right; 8 is added as a margin.
    /// </summary>
    float HeaderHeight(float size, float width)
    {
        var card = document!;
        var column = Column(size, width);
        var middle = width - 2 * column;
        var name = TextHeight($"<b>{card.Name}</b>", middle, TitleSize(size)) + 2 + TextHeight(card.Number, middle, Math.Max(size - 3, 10));
        var color = ColorHeight(size, column) + 2 + TextHeight(card.Health, column, Math.Max(size - 2, 10));
        var level = CardSymbolAssets.Get(card.Level) is not null ? 1.5f * size : TextHeight(LevelText, column - 6, LevelSize(size, column));
        // The buzz sign is drawn from 1.7 times the size and is 1.15 high, so it ends at 2.85.
        if (card.Buzz) level = Math.Max(level, 2.85f * size);
        return 8 + Math.Max(name, Math.Max(color, level));
    }

    /// <summary>What stands in the place of the level; its parts below each other.</summary>
    string LevelText => document!.Level ?? document.Type.Replace(" · ", "\n", StringComparison.Ordinal);

    /// <summary>Small enough for the longest word, so that none is broken.</summary>
    float LevelSize(float size, float column)
    {
        var usual = size - 1;
        Measure(LevelText, usual);
        // Shrinks in proportion: at size 20 the usual is 19, and a word 90 wide in a room of 60
        // gets about 12.7. The lower bound of 1 avoids dividing by zero for empty text.
        return Math.Min(usual, usual * (column - 6) / Math.Max(ruler!.PreferredWidth, 1));
    }

    float ColorHeight(float size, float column) =>
        CardSymbolAssets.Get(document!.Color) is not null ? 2 * size : TextHeight(document.ColorName, column, size - 1);

    void DrawHeader(float size, float width, float height)
    {
        var card = document!;
        var column = Column(size, width);
        var middle = width - 2 * column;
        if (CardSymbolAssets.Get(card.Level) is { } level) Draw(level, header!, 0, 2, column - 6, 1.5f * size);
        else Draw(LevelText, header!, 0, 2, column - 6, height - 5, LevelSize(size, column), TextAlignment.UpperLeft);
        if (card.Buzz) Draw(CardSymbolAssets.Get("buzz"), header!, 0, 1.7f * size, column - 6, 1.15f * size);

        var name = $"<b>{card.Name}</b>";
        var nameHeight = TextHeight(name, middle, TitleSize(size));
        Draw(name, header!, column, 0, middle, nameHeight, TitleSize(size), TextAlignment.UpperCenter);
        var numberSize = Math.Max(size - 3, 10);
        // Measured without the colour tag, which takes no room in print.
        Draw($"<color=#A9ADBA>{card.Number}</color>", header!, column, nameHeight + 2, middle, TextHeight(card.Number, middle, numberSize) + 2, numberSize, TextAlignment.UpperCenter);

        var colorHeight = ColorHeight(size, column);
        // Centres the sign in the right column: 40 wide in a column of 80, it starts 20 in.
        if (CardSymbolAssets.Get(card.Color) is { } color) Draw(color, header!, width - column + (column - 2 * size) / 2, 0, 2 * size, 2 * size);
        else Draw(card.ColorName, header!, width - column, 0, column, colorHeight + 2, size - 1, TextAlignment.UpperCenter);
        var healthSize = Math.Max(size - 2, 10);
        Draw(card.Health, header!, width - column, colorHeight + 2, column, TextHeight(card.Health, column, healthSize) + 2, healthSize, TextAlignment.UpperCenter);
    }

    /// <summary>Walks through all rows, to measure them or to draw them, and returns their height.</summary>
    float Rows(float size, float width, bool draw)
    {
        // Each row adds its own gap above and returns its lower edge as the next start. Without
        // draw no label or picture is taken, so measuring leaves the drawn ones alone.
        var y = 0f;
        foreach (var row in document!.Rows) y = row.CenteredBanner ? Banner(row, size, width, y, draw) : Row(row, size, width, y, draw);
        return y + 3;
    }

    float Banner(CardInfoDocument.Row row, float size, float width, float y, bool draw)
    {
        var sign = CardSymbolAssets.Get(row.Symbols[0].Key);
        // At width 400 and size 20 the banner is 360 wide, as 90% is less than 440; a sign of 300
        // by 60 is then 72 high.
        var bannerWidth = Math.Min(0.9f * width, 22 * size);
        var height = sign is null ? 1.6f * size : bannerWidth * sign.Height / sign.Width;
        y += 0.35f * size;
        if (draw && sign is not null) Draw(sign, content!, (width - bannerWidth) / 2, y, bannerWidth, height);
        else if (draw) Draw($"<b>{row.Symbols[0].Fallback}</b>", content!, 0, y, width, height, size + 4, TextAlignment.MiddleCenter);
        return y + 0.35f * size + height;
    }

    float Row(CardInfoDocument.Row row, float size, float width, float y, bool draw)
    {
        var text = row.Text;
        var suffix = CardSymbolAssets.Get(row.Suffix?.Key);
        // Room kept at the right for the closing sign. Without a picture its words join the text
        // instead and need no reserve.
        var reserve = suffix is null ? 0 : 1.1f * size + 4;
        if (row.Suffix is not null && suffix is null) text += " " + row.Suffix.Fallback;

        var strip = new List<(Sprite Sign, float Width, float Height)>();
        foreach (var symbol in row.Symbols)
        {
            if (CardSymbolAssets.Get(symbol.Key) is not { } sign)
            {
                // A sign without a picture becomes words before the text and takes no place in the
                // strip.
                text = $"{symbol.Fallback}  {text}";
                continue;
            }
            var height = (symbol.Energy ? 1.05f : 1.3f) * size;
            // Very wide signs are capped: at size 20 a sign six times as wide as its height of 26
            // would need 156 and gets 108. The picture keeps its proportions inside that box.
            strip.Add((sign, Math.Min(height * sign.Width / sign.Height, (symbol.Energy ? 1.15f : 5.4f) * size), height));
        }
        var total = strip.Sum(sign => sign.Width + 4);
        var allowed = text == "" ? width : 0.48f * width;
        // Beside text the signs may take 48% of the width. At width 400 that is 192, so a strip of
        // 240 is scaled by 0.8, gaps included. An empty strip keeps 1 and is never divided by.
        var scale = total > allowed ? allowed / total : 1;
        var stripWidth = total * scale;
        var textWidth = width - stripWidth - reserve;
        var rowHeight = Math.Max(TextHeight(text, textWidth, size, row.InlineExtra), strip.Count == 0 ? 0 : strip.Max(sign => sign.Height) * scale);
        // The gap above the row sets headings apart: at size 20 an expanded heading gets 13, a
        // plain row in the compact form 2.4.
        y += (row.Heading, expanded) switch
        {
            (true, true) => 0.65f,
            (true, false) => 0.32f,
            (false, true) => 0.22f,
            _ => 0.12f,
        } * size;
        // Returns the same value as the drawing path below, so both passes agree on the height.
        if (!draw) return y + rowHeight;

        var x = 0f;
        foreach (var sign in strip)
        {
            Draw(sign.Sign, content!, x, y, sign.Width * scale, sign.Height * scale);
            x += (sign.Width + 4) * scale;
        }
        if (text != "") Draw(text, content!, stripWidth, y, textWidth, rowHeight, size, TextAlignment.UpperLeft, row.InlineExtra);
        if (suffix is not null)
        {
            // Follows the last word, wherever its line has ended.
            var end = text == "" ? null : labels[labelIndex - 1];
            var last = end?.Glyphs.LastOrDefault().Box ?? default;
            // How far the last glyph's top lies under the label's top: a label top at 0 and a
            // glyph top at -46 give 46, which brings the sign down to the last line.
            var below = end is null ? 0 : end.Node.Rect.Max.Y - last.Max.Y;
            Draw(suffix, content!, end is null ? stripWidth : stripWidth + last.Max.X - end.Node.Rect.X + 4, y + below, 1.1f * size, 1.1f * size);
        }
        return y + rowHeight;
    }

    float TextHeight(string text, float width, float size, bool inlineExtra = false)
    {
        if (text == "") return 0;
        Measure(text, size, inlineExtra);
        // A narrow column can leave a width of zero or less, so at least 1 is asked for.
        return ruler!.PreferredHeightAt(Math.Max(width, 1));
    }

    /// <summary>
    /// Font, size, spacing and markup must match those in Draw, or the measured heights would not
    /// fit the printed text.
    /// </summary>
    void Measure(string text, float size, bool inlineExtra = false)
    {
        ruler ??= Child("Ruler", Node).Add<Label>(label => label.Enabled = false);
        (ruler.Font, ruler.FontSize, ruler.LineSpacing) = (Loc.CurrentFont(), size, LineSpacing);
        ruler.Text = CardInlineSymbols.Markup(text, size, inlineExtra);
    }

    void Draw(string text, Node parent, float x, float y, float width, float height, float size, TextAlignment alignment, bool inlineExtra = false)
    {
        // A new label is made only when those at hand are used up.
        if (labelIndex == labels.Count)
            labels.Add(Child("PrintedText", parent).Add<Label>(label =>
                (label.Color, label.PointerTarget, label.VerticalOverflow) = (Ink, false, VerticalOverflow.Overflow)));
        var label = labels[labelIndex++];
        // Header and content share the labels, so one from an earlier drawing may hang under the
        // other parent.
        if (label.Node.Parent != parent) label.Node.SetParent(parent);
        label.Node.Active = true;
        (label.Font, label.FontSize, label.LineSpacing, label.Alignment) = (Loc.CurrentFont(), size, LineSpacing, alignment);
        Put(label.Node, x, y, width, height);
        CardInlineSymbols.Set(label, text, size, inlineExtra);
    }

    void Draw(Sprite? sprite, Node parent, float x, float y, float width, float height)
    {
        // A missing sprite takes no picture from the list, so callers may pass the result of a
        // lookup unchecked.
        if (sprite is null) return;
        if (imageIndex == images.Count)
            images.Add(Child("PrintedSymbol", parent).Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false)));
        var image = images[imageIndex++];
        if (image.Node.Parent != parent) image.Node.SetParent(parent);
        image.Node.Active = true;
        image.Sprite = sprite;
        Put(image.Node, x, y, width, height);
    }
}
