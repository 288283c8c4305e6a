using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client;

public sealed class LocTests
{
    const string Spanish = """
        # a comment = not a text
         a.b = x = y
        = nothing
        no equals sign
        c={0} {1}
        lines = one\ntwo\n
        both = hola
        hushed = hola
        twice = first
        twice = second
        """;

    const string English = """
        both = hello
        hushed =
        """;

    [Theory]
    [InlineData("a.b", "x = y")]
    [InlineData("lines", "one\ntwo\n")]
    [InlineData("twice", "second")]
    [InlineData("both", "hello")]
    [InlineData("hushed", "")]
    [InlineData("zz", "zz")]
    [InlineData("# a comment", "# a comment")]
    [InlineData("", "")]
    [InlineData(null, "")]
    public void A_text_comes_from_its_language_then_from_Spanish_then_from_its_key(string? key, string text)
    {
        _ = new GameFiles(("Lang/es.txt", Spanish), ("Lang/en.txt", English));
        Loc.Use(Lang.En, remember: false);

        Assert.Equal(text, Loc.T(key));
    }

    [Fact]
    public void Placeholders_are_filled_and_too_few_values_show_the_text_as_it_is()
    {
        _ = new GameFiles(("Lang/es.txt", Spanish));

        Assert.Equal("1 uno", Loc.T("c", 1, "uno"));
        Assert.Equal("{0} {1}", Loc.T("c", 1));
        Assert.Contains(Log.Lines, line => line is { Level: LogLevel.Warning, Text: "[Loc] Huecos mal puestos en \"c\": {0} {1}" });
    }

    [Fact]
    public void Only_a_language_that_the_player_chose_is_there_after_a_restart()
    {
        _ = new GameFiles(("Lang/es.txt", Spanish), ("Lang/en.txt", English));
        var heard = 0;
        Action listener = () => heard++;
        Loc.Changed += listener;

        Assert.False(Loc.HasChoice);
        Loc.Use(Lang.En, remember: true);
        Loc.Use(Lang.Ja, remember: false);
        Assert.Equal((Lang.Ja, "hola", 2), (Loc.Current, Loc.T("both"), heard));
        Loc.Changed -= listener;

        Loc.Reload();
        Assert.Equal((Lang.En, true), (Loc.Current, Loc.HasChoice));
    }

    [Fact]
    public void A_label_follows_the_language_while_it_is_shown()
    {
        _ = new GameFiles(("Lang/es.txt", Spanish), ("Lang/en.txt", English));
        var node = new Node("Greeting");
        var label = node.Add<Label>();
        node.Add<LocText>().SetKey("both");
        Assert.Equal("hola", label.Text);

        Loc.Use(Lang.En, remember: false);
        Assert.Equal("hello", label.Text);

        node.Active = false;
        Loc.Use(Lang.Es, remember: false);
        Assert.Equal("hello", label.Text);
        node.Active = true;
        Assert.Equal("hola", label.Text);
    }

    [Fact]
    public void Colors_have_names_and_anything_else_is_colorless()
    {
        _ = new GameFiles(("Lang/es.txt", "color.red = Rojo\ncolor.colorless = Incoloro"));

        Assert.Equal(("Rojo", "Incoloro"), (ColorNames.Of(CardColor.Red), ColorNames.Of((CardColor)99)));
    }
}
