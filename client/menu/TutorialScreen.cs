using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The door to the tutorial match: what awaits the player, and the button that begins it.</summary>
static class TutorialScreen
{
    const string Welcome = "ui/tutorial/intro.jpg";

    public static void Build(MenuScene scene, PlayFlow play)
    {
        var screen = scene.AddScreen(MenuScreenId.TutorialEntry, "menu.tutorial");
        var box = new Node("Box", screen) { Size = new(1120, 760), Position = new(0, -40) };
        box.Surface(Style.Panel.WithAlpha(1), corner: 24);
        var picture = new Node("Picture", box).Place(Anchor.Top, new(0, -64), new(720, 405));
        picture.Add<Picture>(image => (image.PreserveAspect, image.PointerTarget, image.Color) = (true, false, Color.Clear));
        picture.Add<DiskImage>(image => image.RelativePath = Welcome);
        new Node("Text", box).Place(Anchor.Top, new(0, -488), new(960, 108)).Write(28).Fit(18).Node.Add<LocText>().SetKey("tutorial.intro.welcome");
        var start = new Node("Btn_StartTutorial", box).Place(Anchor.Bottom, new(0, 52), new(420, 92)).AddButton("tutorial.start", play.StartTutorial, Style.Title, Style.Act);
        ButtonSelectionFeedback.SetAvailable(start, true);
    }
}
