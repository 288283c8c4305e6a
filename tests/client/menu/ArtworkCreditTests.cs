using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class ArtworkCreditTests
{
    const string Artists = """
        {
          "profiles": {"Mira": "https://localhost/mira"},
          "artists": [{"name": "ルカ", "latin": "Ruka", "links": [
            {"kind": "Portfolio", "url": "https://localhost/works"},
            {"kind": "X", "url": "https://localhost/ruka"},
            {"kind": "Website", "url": "https://localhost/home"}]}]
        }
        """;

    [Theory]
    [InlineData(" Mira ", "X mira")]
    [InlineData("mira")]
    [InlineData("ルカ", "Portfolio works", "X ruka", "Website home")]
    [InlineData("ルカ / Ruka", "Portfolio works", "X ruka", "Website home")]
    [InlineData(null)]
    public void A_credit_has_a_button_for_each_page_of_its_artist(string? artist, params string[] pages)
    {
        _ = new GameFiles(("artists.json", Artists));
        var links = new LinkRecorder();
        GameFiles.Begin(new() { Folders = App.Folders, Links = links });
        var view = ArtworkCreditView.Create(new Node("Canvas").Add<Canvas>().Node, Anchor.Center, default, 900);
        view.Show(ArtworkCredits.ForArtist("ルカ"));
        view.Show(ArtworkCredits.ForArtist(artist));
        App.Step();

        var buttons = view.Node.Find("Icons")!.Children;
        foreach (var button in buttons) Input.Click(button);
        App.Step();
        Assert.Equal(pages, buttons.Zip(links.Opened, (button, page) => $"{button.Name["Artist_".Length..]} {page.Segments[^1]}"));
        Assert.Equal(pages.Length == 0, view.Node.Find("Pending")!.Active);
    }
}
