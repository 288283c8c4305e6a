/*
 * Checks the rules by which CardNames decides what a card is called. A card bears its printed
 * name, the parts of a double name, known other spellings and names that its text regards it as.
 * The same spellings serve to translate names and mentions in texts into English.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class CardNamesTests : EngineTest
{
    /// <summary>
    /// Surrounding and repeated spaces do not count, including the wide U+3000, but upper and lower
    /// case do. An empty name matches nothing, not even another empty one.
    /// </summary>
    [Theory]
    [InlineData("Elmiren Taldomir", "Elmiren Taldomir", true)]
    [InlineData("Elmiren Taldomir", "  Elmiren \u3000 Taldomir ", true)]
    [InlineData("Elmiren Taldomir", "elmiren taldomir", false)]
    [InlineData("Elmiren Taldomir", "Tantovel", true)]     // her name as Japanese texts write it
    [InlineData("Tantovel", "Elmiren Taldomir", true)]
    [InlineData("Elmiren Taldomir", "", false)]
    [InlineData("", "", false)]
    public void A_card_bears_a_name_however_it_is_spelled(string printed, string asked, bool bears) =>
        Assert.Equal(bears, CardNames.Is(new CardDefinition { CardNumber = printed, Name = printed }, asked));

    [Fact]
    public void A_card_with_two_printed_names_bears_both_and_their_spellings()
    {
        var names = CardNames.NamesOf(new() { CardNumber = "qSD01-013", Name = "Celvanti Fastrova & DOLu" });

        // The order is fixed: the full printed name, its two halves, then a further spelling.
        Assert.Equal(["Celvanti Fastrova & DOLu", "Celvanti Fastrova", "DOLu", "Abdrevel"], names);
    }

    /// <summary>
    /// The phrase is found in either case and with either kind of bracket. Without it, a name in
    /// the text is not enough.
    /// </summary>
    [Theory]
    [InlineData("This card is Regarded As 〈Mia〉.", true)]
    [InlineData("While on stage, regarded as <Mia>", true)]
    [InlineData("Named Mia.", false)]
    public void A_card_may_be_regarded_as_another(string text, bool bears) =>
        Assert.Equal(bears, CardNames.Is(new CardDefinition { CardNumber = text, Name = "Ada", AbilityText = text }, "Mia"));

    [Fact]
    public void A_cheer_that_a_text_names_is_no_name_of_the_card() =>
        Assert.Equal(["Ada"], CardNames.NamesOf(new() { CardNumber = "x", Name = "Ada", AbilityText = "regarded as 〈White Cheer〉" }));

    [Fact]
    public void Two_cards_share_a_name_through_their_spellings() =>
        Assert.True(CardNames.ShareName(new CardDefinition { CardNumber = "a", Name = "Gyudon" }, new CardDefinition { CardNumber = "b", Name = "牛丼" }));

    /// <summary>
    /// An unknown name is kept, with its spaces tidied, and null becomes an empty string.
    /// </summary>
    [Theory]
    [InlineData("牛丼", "Gyudon")]
    [InlineData("beef bowl", "Gyudon")]
    [InlineData("Gyudon", "Gyudon")]
    [InlineData(" Nobody  known ", "Nobody known")]
    [InlineData(null, "")]
    public void Names_translate_to_english(string? name, string english) => Assert.Equal(english, CardNames.TranslateToEnglish(name));

    /// <summary>
    /// Brackets and quotes become plain ones, and a bare mention is translated too.
    /// </summary>
    [Theory]
    [InlineData("Take 「牛丼」 or 〈牛丼〉", "Take \"Gyudon\" or <Gyudon>")]
    [InlineData("“牛丼”, <牛丼>, 牛丼", "\"Gyudon\", <Gyudon>, Gyudon")]
    public void Mentions_in_texts_become_english(string text, string english) => Assert.Equal(english, CardNames.CleanJapaneseMentions(text));
}
