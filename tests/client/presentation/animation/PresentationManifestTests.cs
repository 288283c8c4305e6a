using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class PresentationManifestTests
{
    const string Good = """{"id":"a","action":"draw","renderer":"flight"}""";

    public PresentationManifestTests() => App.Begin();

    [Fact]
    public void The_manifest_that_comes_with_the_game_is_valid() =>
        Assert.True(PresentationManifest.TryParse(BuiltInAssets.Text("CardPresentation/effects_manifest")!, out _));

    [Theory]
    [InlineData(true, """{"version":1,"profiles":[]}""")]
    [InlineData(true, $$"""{"version":1,"profiles":[{{Good}}],"links":[{"cardId":1,"action":"draw","profile":"a"}],"unknown":5}""")]
    [InlineData(false, "")]
    [InlineData(false, "null")]
    [InlineData(false, """{"version":2,"profiles":[]}""")]
    [InlineData(false, """{"version":1}""")]
    [InlineData(false, """{"version":1,"profiles":[null]}""")]
    [InlineData(false, $$"""{"version":1,"profiles":[{{Good}},{{Good}}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":"a","action":"draw","renderer":"spin"}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":" ","action":"draw","renderer":"flight"}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":"a","action":"draw","renderer":"flight","duration":0.05}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":"a","action":"draw","renderer":"flight","duration":1e999}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":"a","action":"draw","renderer":"flight","intensity":2.5}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":"a","action":"draw","renderer":"flight","sound":"../x"}]}""")]
    [InlineData(false, """{"version":1,"profiles":[{"id":"a","action":"draw","renderer":"flight","sound":"/x"}]}""")]
    [InlineData(false, $$"""{"version":1,"profiles":[{{Good}}],"links":[{"cardId":0,"action":"draw","profile":"a"}]}""")]
    [InlineData(false, $$"""{"version":1,"profiles":[{{Good}}],"links":[{"cardId":1,"action":"fly","profile":"a"}]}""")]
    [InlineData(false, $$"""{"version":1,"profiles":[{{Good}}],"links":[{"cardId":1,"action":"draw","profile":"b"}]}""")]
    [InlineData(false, $$"""{"version":1,"profiles":[{{Good}}],"links":[{"cardId":1,"action":"draw","profile":"a"},{"cardId":1,"action":"draw","ability":"","profile":"a"}]}""")]
    public void One_mistake_makes_all_of_it_void(bool valid, string json) =>
        Assert.Equal(valid, PresentationManifest.TryParse(json, out _));

    [Theory]
    [InlineData("draw", 13, "Song", "usual")]       // another card
    [InlineData("draw", 12, "Song", "song")]        // this very ability
    [InlineData("draw", 12, "Dance", "card")]       // any ability of the card
    [InlineData("draw", 12, null, "card")]
    [InlineData("fly", 12, "Song", "base")]         // nothing is said about flying
    [InlineData("hit", 12, "Song", "base")]         // a style for another kind of animation
    public void The_closest_style_is_taken(string action, int card, string? ability, string expected)
    {
        Assert.True(PresentationManifest.TryParse("""
            {"version":1,
             "profiles":[
                {"id":"usual","action":"draw","renderer":"flight"}, {"id":"card","action":"draw","renderer":"flight"},
                {"id":"song","action":"draw","renderer":"flight","duration":2}, {"id":"hit","action":"hit","renderer":"damage"}],
             "links":[
                {"cardId":12,"action":"draw","profile":"card"}, {"cardId":12,"action":"draw","ability":"Song","profile":"song"},
                {"cardId":12,"action":"draw","ability":"Other","profile":"usual"}]}
            """, out var catalog));
        var style = PresentationManifest.Resolve(catalog, action, "flight", card, ability);
        Assert.Equal((expected, action), (style.Id, style.Action));
        Assert.Equal(expected == "song" ? 1.1f : 0.55f, style.Seconds(0.55f), 5);
    }
}
