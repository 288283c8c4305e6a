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
        var box = new Node("Box", screen) { Size = new(1280, 680), Position = new(0, -30) };
        box.Surface(Style.Panel.WithAlpha(1), corner: 24);
        var picture = new Node("Picture", box).Place(Anchor.Left, new(40, 0), new(600));
        picture.Add<Clip>(clip => clip.Corner = Style.Corner);
        picture = new Node("Image", picture).Stretch();
        picture.Add<Picture>(image => (image.PreserveAspect, image.PointerTarget, image.Color) = (true, false, Color.Clear));
        picture.Add<DiskImage>(image => image.RelativePath = Welcome);
        new Node("Text", box).Place(Anchor.Right, new(-56, 70), new(528, 340)).Write(30).Fit(18).Node.Add<LocText>().SetKey("tutorial.intro.welcome");
        var start = new Node("Btn_StartTutorial", box).Place(Anchor.BottomRight, new(-110, 110), new(420, 92)).AddButton("tutorial.start", play.StartTutorial, Style.Title, Style.Act);
        ButtonSelectionFeedback.SetAvailable(start, true);
    }
}
