using VeskaTCG.Localization;

namespace VeskaTcg.Tests.Client;

public sealed class ChoiceTextTests
{
    const string Choices =
        "# ¿Usar {0}?\tnot this one\r\n" +
        "¿Usar {0}?\tUse {0}?\r\n" +
        "¿Usar {0}? (veska Power -{1})\tUse {0}? (-{1})\r\n" +
        "Pasa {0} a {1}\tTo {1}: {0}\t{1}に{0}\n" +
        "Cheer\tCheer\tエール\n" +
        "Puedes: draw {0} cards\tYou may draw {0} cards\t\tPuedes robar {0} cartas\n" +
        "Elige {1}\tChoose {1}\n" +
        "Sin traducir\t\n" +
        "alone\n";

    [Theory]
    [InlineData("¿Usar Quick Guard? (veska Power -2)", Lang.Ja, "Use Quick Guard? (-2)")]
    [InlineData("¿Usar Quick\nGuard?", Lang.En, "Use Quick\nGuard?")]
    [InlineData("Pasa un Cheer a DOLu", Lang.En, "To DOLu: un Cheer")]
    [InlineData("Pasa un Cheer a DOLu", Lang.Ja, "DOLuにun Cheer")]
    [InlineData("Pasa un Cheer a DOLu", Lang.Es, "Pasa un Cheer a DOLu")]
    [InlineData("Puedes: draw 2 cards", Lang.Es, "Puedes robar 2 cartas")]
    [InlineData("Puedes: draw 2 cards", Lang.Ja, "You may draw 2 cards")]
    [InlineData("Cheer", Lang.Ja, "エール")]
    [InlineData("Elige {1}", Lang.En, "Choose {1}")]
    [InlineData("Elige uno", Lang.En, "Elige uno")]
    [InlineData("Sin traducir", Lang.En, "Sin traducir")]
    [InlineData("alone", Lang.En, "alone")]
    public void A_question_is_said_in_the_players_language(string spanish, Lang lang, string text)
    {
        _ = new GameFiles(("Lang/choices.txt", Choices));

        Assert.Equal(text, ChoiceText.Show(spanish, lang));
    }

    [Fact]
    public void A_word_that_is_the_same_in_English_counts_as_known()
    {
        _ = new GameFiles(("Lang/choices.txt", Choices));

        Assert.True(ChoiceText.Knows("Cheer"));
        Assert.False(ChoiceText.Knows("Sin traducir"));
    }

    [Fact]
    public void Without_the_file_questions_stay_in_Spanish()
    {
        _ = new GameFiles();

        Assert.Equal("¿Usar Quick Guard?", ChoiceText.Show("¿Usar Quick Guard?", Lang.En));
    }
}
