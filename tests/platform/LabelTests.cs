using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class LabelTests : Fresh
{
    readonly Label label;

    public LabelTests() => label = new Node("Text", Screen).Place(Anchor.BottomLeft, new(100, 100), new(1000, 400)).Add<Label>();

    // A text in a rectangle that is just as wide as the second one.
    [Theory]
    [InlineData("one two three", "one two", "one two|three")]
    [InlineData("one  two", "two", "one|two")]
    [InlineData("abcdefgh", "abcd", "abcd|efgh")]
    [InlineData("an abcdefgh", "abcd", "an|abcd|efgh")]
    [InlineData("one\ntwo three", "two three", "one|twothree")]
    [InlineData("デッキから「カード」を引く。", "デッキから「", "デッキから|「カード」を|引く。")]
    [InlineData("デッキをコピー", "デッキをコピ", "デッキを|コピー")]
    [InlineData("このステージ・ライト", "このステー", "この|ステージ・|ライト")]
    [InlineData("引く。", "引く", "引|く。")]
    [InlineData("カードを使いましょう。", "カードを使いま", "カードを|使いましょう。")]
    [InlineData("メンバーを選んでください", "メンバーを選んでくだ", "メンバーを|選んでください")]
    [InlineData("はい、お互いに", "はい、お", "はい、|お互いに")]
    // The first phrase ends before "次回", and the name needs a whole line.
    [InlineData("本を使う次回レブラスコヴァンが来る", "レブラスコヴァン", "本を使う次回|レブラスコヴァン|が来る")]
    // Where whole phrases would take a further line, they are broken; the next paragraph isn't.
    [InlineData("引いて見せる手札\n手札を見る", "引いて見", "引いて見|せる手札|手札を|見る")]
    public void Lines_break_between_words_and_where_Japanese_allows(string text, string room, string expected)
    {
        label.Text = room;
        label.Node.Width = label.PreferredWidth;
        Assert.Equal(1, label.LineCount);
        label.Text = text;
        Assert.Equal(expected.Replace(" ", ""), string.Join('|', Lines()));
    }

    // What is seen, and which letters are red.
    [Theory]
    [InlineData("a<color=#FF0000>b</color>c", "abc", "b")]
    [InlineData("<b>a</b> <size=40><color=#FF0000FF>b</color></size>", "ab", "b")]
    [InlineData("<b>a", "<b>a", "")]
    [InlineData("a</b>", "a</b>", "")]
    [InlineData("<i>a</i> <3", "<i>a</i><3", "")]
    [InlineData("<b><color=#FF0000>a</b></color>", "<b>a</b>", "a</b>")]
    public void Tags_are_read_and_what_is_no_tag_is_shown(string text, string shown, string red)
    {
        label.Text = text;
        Assert.Equal(shown, Seen(label.Glyphs));
        Assert.Equal(red, Seen(label.Glyphs.Where(glyph => glyph.Color == new Color(1, 0, 0))));
        label.RichText = false;
        Assert.Equal(text.Replace(" ", ""), Seen(label.Glyphs));
    }

    [Fact]
    public void What_only_joins_or_directs_letters_is_not_seen()
    {
        label.Text = "♥\u200D★ می\u200Cروم a\u200Bb\u00ADc\u200E\uFE0F";
        Assert.Equal("♥★میرومabc", Seen(label.Glyphs));
    }

    [Fact]
    public void A_picture_in_the_line_has_its_room()
    {
        label.Text = "a<quad material=0 size=30 x=10 y=10 width=2 height=1 />b";
        var (a, picture, b) = (label.Glyphs[0], label.Glyphs[1], label.Glyphs[2]);
        Assert.True(picture.IsPicture);
        Assert.Equal(10, picture.Mark);
        Assert.True(Vector2.Distance(new(60, 30), picture.Box.Size) < 0.01f);
        Assert.Equal(a.Box.Max.X, picture.Box.X, 0.01);
        Assert.Equal(picture.Box.Max.X, b.Box.X, 0.01);
    }

    [Fact]
    public void Every_alignment_has_its_place()
    {
        label.Text = "Veska";
        var size = new Vector2(label.PreferredWidth, label.PreferredHeight);
        foreach (var alignment in Enum.GetValues<TextAlignment>())
        {
            label.Alignment = alignment;
            var box = label.Glyphs.Aggregate(label.Glyphs[0].Box, (all, glyph) => all.Including(glyph.Box.Min).Including(glyph.Box.Max));
            var share = new Vector2((int)alignment % 3 / 2f, 1 - (int)alignment / 3 / 2f);
            var expected = label.Node.Rect.Min + (label.Node.Rect.Size - size) * share;
            Assert.True(Vector2.Distance(expected, box.Min) < 0.1f, $"{alignment}: {box.Min}, not {expected}");
        }
    }

    [Theory]
    [InlineData("Short", 200, 60, 44)]
    [InlineData("A text that is far too long for any size but the smallest one in here", 120, 30, 10)]
    public void Best_fit_takes_the_largest_size_that_fits(string text, float width, float height, float expected)
    {
        (label.BestFit, label.MinSize, label.MaxSize, label.Text) = (true, 10, 44, text);
        (label.Node.Width, label.Node.Height) = (width, height);
        Assert.Equal(expected, label.ShownSize);
    }

    [Fact]
    public void Best_fit_breaks_no_word_and_stays_inside()
    {
        (label.BestFit, label.MinSize, label.MaxSize, label.Text) = (true, 8, 100, "Habilidad de Escenario");
        (label.Node.Width, label.Node.Height) = (150, 70);
        Assert.Equal(["Habilidadde", "Escenario"], Lines());
        Assert.InRange(label.ShownSize, 20, 30);
        Assert.All(label.Glyphs, glyph => Assert.True(label.Node.Rect.Grown(0.1f).Contains(glyph.Box.Min) && label.Node.Rect.Grown(0.1f).Contains(glyph.Box.Max)));
    }

    [Fact]
    public void Lines_that_have_no_room_are_left_out_unless_they_may_overflow()
    {
        label.Text = "1\n2\n3\n4";
        label.Node.Height = label.PreferredHeight / 2;
        Assert.Equal(["1", "2"], Lines());
        label.VerticalOverflow = VerticalOverflow.Overflow;
        Assert.Equal(["1", "2", "3", "4"], Lines());
    }

    [Fact]
    public void Carets_and_points_lead_to_each_other()
    {
        label.Text = "ab 漢字\ncd";
        for (var index = 0; index <= label.Text.Length; index++)
            Assert.Equal(index, label.IndexAt(label.CaretAt(index).Center));
    }

    [Fact]
    public void Every_sign_of_the_game_has_a_glyph()
    {
        foreach (var sign in "✔✘◇●↗∞−◀▶×áñ¿¡漢字かなカナ「」。・")
            Assert.True(Fonts.Ship(sign), $"No font has {sign}");
    }

    string[] Lines() => [.. label.Glyphs.GroupBy(glyph => MathF.Round(glyph.Box.Y)).Select(Seen)];

    string Seen(IEnumerable<TextGlyph> glyphs) => string.Concat(glyphs.Select(glyph => label.Text[glyph.Index]));
}
