using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tests.Client.Menu;

public class StageTests
{
    readonly StageCamera camera;
    readonly StageModel model;

    public StageTests()
    {
        GameFiles.Begin(new());
        var root = new Node("Home");
        root.Add<Canvas>(canvas => canvas.Fit = CanvasFit.Whole);
        camera = StageCamera.Create(root);
        model = StageModel.Build(camera.World);
        MainMenu3DStageController.FrameCamera(camera, model.Screens);
    }

    [Theory]
    [InlineData("7F7F7F", 0.12f, 0.56f, 1)]
    [InlineData("FF0000", 1, 0.05f, 0.05f)]
    [InlineData("406040", 0.45f, 1, 0.45f)]
    public void A_pictures_strongest_hue_lights_the_hall(string fill, float red, float green, float blue)
    {
        using var picture = Texture.Paint(200, 100, canvas => canvas.Clear(SKColor.Parse(fill)));
        var light = MainMenu3DStageController.DominantColor(picture);
        Assert.Equal([red, green, blue], [light.R, light.G, light.B], (a, b) => Math.Abs(a - b) < 0.02f);
    }

    [Fact]
    public void The_screens_follow_the_players_language()
    {
        using var english = Texture.Paint(4, 4, static _ => { });
        using var japanese = Texture.Paint(4, 4, static _ => { });
        Loc.Use(Lang.En, remember: false);
        new Node("Stage", model.Root).Add<MainMenu3DStageController>(stage =>
        {
            stage.ScreenRenderers = model.Screens;
            stage.LoadScreens = () => [Loc.Current == Lang.Ja ? japanese : english];
        });
        Assert.Same(english, model.Screens[0].Artwork);
        Loc.Use(Lang.Ja, remember: false);
        Assert.Same(japanese, model.Screens[0].Artwork);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 1024)]
    [InlineData(2400, 1080)]
    public void The_camera_sees_every_screen_in_a_window_of_any_shape(int width, int height)
    {
        App.Begin(new() { Screen = new(width, height) });
        var root = new Node("Home");
        root.Add<Canvas>(canvas => canvas.Fit = CanvasFit.Whole);
        var eye = StageCamera.Create(root);
        var screens = StageModel.Build(eye.World).Screens;
        MainMenu3DStageController.FrameCamera(eye, screens);
        foreach (var screen in screens)
            foreach (var corner in screen.Mesh!.Positions)
            {
                var seen = Eye.See(screen.Node.ToWorld(corner), App.Screen.Size);
                Assert.InRange(seen.X, 0, width);
                Assert.InRange(seen.Y, 0, height);
            }
    }

    [Theory]
    [InlineData(1920)]
    [InlineData(2560)]
    public void The_titles_are_equally_wide_and_the_stage_keeps_its_size_in_a_wider_window(int width)
    {
        App.Screen.Resize(width, 1080);
        App.Step();
        MainMenu3DStageController.FrameCamera(camera, model.Screens);
        var titles = model.Screens.Take(4).Select(screen =>
        {
            var title = new Node("Title", new Node("Entry", camera.Node.Parent)).Add<Label>();
            title.Node.Parent!.Add<StageScreenGraphic>(graphic => (graphic.Surface, graphic.StageCamera, graphic.Title) = (screen, camera, title));
            return title.Node;
        }).ToList();
        App.Step();
        Assert.All(titles, title => Assert.InRange(title.ScreenRect().Width, 335, 355));
    }

    [Fact]
    public void A_screen_is_hit_by_its_shape_and_bears_its_title()
    {
        var title = new Node("Title", new Node("Entry", camera.Node.Parent)).Add<Label>();
        var graphic = title.Node.Parent!.Add<StageScreenGraphic>(graphic => (graphic.Surface, graphic.StageCamera, graphic.Title) = (model.Screens[0], camera, title));
        App.Step();
        var corners = model.Screens[0].Mesh!.Positions.Select(corner => Eye.See(model.Screens[0].Node.ToWorld(corner), App.Screen.Size)).ToArray();
        Assert.True(HitAt((corners[0] + corners[2]) / 2));
        // The screen stands at an angle: the corner of the rectangle around it is beside it.
        var (inner, outer) = corners[1].Y < corners[2].Y ? (corners[1], corners[2]) : (corners[2], corners[1]);
        Assert.False(HitAt(new(inner.X + MathF.Sign(outer.X - inner.X) * 4, outer.Y - 2)));
        Assert.True(HitAt(title.Node.ToScreenPoint(title.Node.Rect.Center)));

        // Behind the camera there is nothing to click.
        camera.Pose(new(0, 0, -50), StageCamera.Look(-Vector3.UnitZ), 42);
        App.Step();
        Assert.False(title.Node.Active);

        bool HitAt(Vector2 point) => Pointer.HitsAt(point).Any(hit => hit.Drawable == graphic);
    }

    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(1, 1, true)]
    [InlineData(1.1f, 1.1f, false)]
    public void An_edge_belongs_to_its_triangle(float x, float y, bool inside)
    {
        Assert.Equal(inside, StageScreenGraphic.PointInTriangle(new(x, y), new(0, 0), new(2, 0), new(0, 2)));
        Assert.False(StageScreenGraphic.PointInTriangle(new(1, 0), new(0, 0), new(1, 0), new(2, 0)));
    }

    [Theory]
    [InlineData(false, true, 0, true)]
    [InlineData(true, true, 0, true)]
    [InlineData(false, false, 0, false)]
    [InlineData(false, true, 1, false)]
    public void The_whole_concert_moves_while_somebody_watches(bool inSoftware, bool focused, float covered, bool moves)
    {
        ((NoWindow)App.Window).DrawsInSoftware = inSoftware;
        App.HasFocus = focused;
        var cover = new Node("Options", camera.Node.Parent).Add<Group>(group => group.Alpha = covered);
        new Node("Lighting", camera.Node.Parent).Add<StageConcertLighting>(lighting => (lighting.Camera, lighting.Cover) = (camera, cover)).Initialize(model.Root);
        var parts = model.Root.GetAllInChildren<StageLight>().Select(light => light.Node.Parent!)
            .Concat(model.Root.GetAllInChildren<StageGlow>().Select(glow => glow.Node).Where(node => node.Name.EndsWith("_Lightstick", StringComparison.Ordinal)))
            .Select(node => (Node: node, Before: node.Rotation)).ToList();
        for (var i = 0; i < 4; i++) App.Step();
        Assert.NotEmpty(parts);
        Assert.All(parts, part => Assert.Equal(moves, part.Node.Rotation != part.Before));
    }

    [Fact]
    public void The_concert_takes_its_colour_and_leaves_the_stage_as_it_was()
    {
        var lighting = new Node("Lighting", camera.Node.Parent).Add<StageConcertLighting>(lighting => lighting.Camera = camera);
        var stick = model.Root.Find("CrowdPerson_3_Lightstick")!;
        var (place, turn) = (stick.LocalPosition, stick.Rotation);
        lighting.Initialize(model.Root);
        lighting.SetTheme(new(1, 0, 0));
        App.Step(0.5);
        var lamp = model.Root.Find("MenuMovingSpot_0")!.Get<StageLight>()!;
        Assert.Equal(new(1, 0, 0), lamp.Color);
        Assert.NotEqual(place, stick.LocalPosition);

        lighting.SetTheme(new(0, 0, 1));
        App.Step(1);
        Assert.InRange(lamp.Color.B, 0.94f, 0.96f);
        lighting.Enabled = false;
        Assert.Equal((place, turn, false), (stick.LocalPosition, stick.Rotation, lamp.Enabled));
    }
}
