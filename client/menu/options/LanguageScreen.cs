using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Asks for the player's language, in each of them.</summary>
static class LanguageScreen
{
    public static void Build(MenuScene scene)
    {
        var screen = scene.AddScreen(MenuScreenId.Language);
        if (Assets.Sprite("ui/home/logo.png") is { } logo)
            new Node("Logo", screen).Place(Anchor.Top, new(0, -50), new(780, 420)).Add<Picture>(sign => (sign.Sprite, sign.PreserveAspect, sign.PointerTarget) = (logo, true, false));
        var box = new Node("Box", screen) { Size = new(640, 470), Position = new(0, -190) };
        box.Surface(Style.Panel.WithAlpha(1), corner: 24);
        new Node("Title", box).Place(Anchor.Top, new(0, -36), new(560, 60)).Write(Style.Title, bold: true).Fit(20).Text = "Idioma · Language · 言語";
        (Lang Lang, Action Choose)[] choices =
            [(Lang.Es, scene.Menu.ChooseSpanish), (Lang.En, scene.Menu.ChooseEnglish), (Lang.Ja, scene.Menu.ChooseJapanese)];
        for (var i = 0; i < choices.Length; i++)
        {
            var (lang, choose) = choices[i];
            var button = new Node("Btn" + lang, box).Place(Anchor.Top, new(0, -124 - i * 106), new(480, 80)).AddButton(out var caption, 30);
            (caption.Text, caption.Font, button.Click) = (Loc.NativeName(lang), Loc.FontFor(lang), choose);
            ButtonSelectionFeedback.SetAvailable(button, true);
        }
    }
}
