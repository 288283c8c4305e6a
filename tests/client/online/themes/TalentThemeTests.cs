/*
 * Checks which theme a player gets and how it reaches the screens: accent colours, slicing
 * borders, parts matched by size, and the skin that dresses buttons. The constructor runs before
 * each test and clears what AccountStore, SelectedTalentTheme and ThemePacks hold in static state.
 * Tests that need pictures write them with Draw beneath Root before they load them. Those about
 * the skin call StartSkin and see its effect after App.Step.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

public sealed class TalentThemeTests
{
    const string Root = "UI/Themes/BuiltinMolsmund/";

    readonly GameFiles files = new();

    public TalentThemeTests()
    {
        AccountStore.Reload();
        SelectedTalentTheme.Forget();
        ThemePacks.Reset();
    }

    /// <summary>
    /// A chosen theme comes first, then the Oshi of the remembered account, then the default.
    /// Forget drops the choice alone, so the account's Oshi shows through again.
    /// </summary>
    [Fact]
    public void The_theme_follows_the_players_oshi_until_another_is_chosen()
    {
        Assert.Equal(ProfileLook.DefaultOshiName, SelectedTalentTheme.Current);
        AccountStore.Remember(new() { Id = 3, Name = "Ana", Oshi = "DOLu" });
        Assert.Equal("DOLu", SelectedTalentTheme.Current);
        SelectedTalentTheme.Set("ELuV");
        Assert.Equal("ELuV", SelectedTalentTheme.Current);
        SelectedTalentTheme.Forget();
        Assert.Equal("DOLu", SelectedTalentTheme.Current);
    }

    [Theory]
    [InlineData("KrosivelTeskavel", 0.72f)]
    [InlineData("ZormendaMolsmund", 1)]   // the first that fits
    [InlineData("KormalinMolsmund", 0.35f)]
    public void A_colour_stands_for_each_theme(string key, float red) => Assert.Equal(red, SelectedTalentTheme.AccentOf(key).R);

    [Fact]
    public void Themes_without_a_colour_of_their_own_always_get_the_same()
    {
        // "AB": 65 * 31 + 66 = 2081, and so a hue of 281 degrees.
        var (hue, saturation, value) = SelectedTalentTheme.AccentOf("AB").ToHsv();
        // Five full turns of 360 taken from 2081 leave 281. The hue comes back as a share of one
        // turn, and rounding absorbs what the way through red, green and blue loses.
        Assert.Equal((281, 0.45f, 0.92f), (MathF.Round(hue * 360), MathF.Round(saturation, 2), MathF.Round(value, 2)));
    }

    [Fact]
    public void Panels_stretch_at_one_cross_and_buttons_keep_their_ends()
    {
        Draw("card_outline", 40, 60);
        Draw("panel_detailed", 200, 100);
        Draw("button_action", 100, 50);
        // With panelSliceX 0.25 the panel of 200 by 100 is cut at x = 50: 49 and 149 leave two
        // columns between them, 49 and 49 two rows. The button of 100 by 50 keeps 25 and 19 at its
        // edges, so a middle of 50 by 12 stretches.
        files.Write(Root + "theme-info.json", """{"themes":[{"key":"KormalinMolsmund","panelSliceX":0.25,"button_actionLight":true}]}"""u8.ToArray());
        Assert.Equal(new Vector4(49, 49, 149, 49), TalentThemeAssets.Load("panel_detailed")!.Border);
        Assert.Equal(new Vector4(25, 19, 25, 19), TalentThemeAssets.Load("button_action")!.Border);
        Assert.True(TalentThemeAssets.TextColor("BtnGlobal", true, null).R < 0.2f);
        Assert.True(TalentThemeAssets.TextColor("Window", false, null).R > 0.9f);
    }

    [Fact]
    public void Parts_of_the_screens_are_known_by_name_and_by_size()
    {
        Draw("card_outline", 40, 60);
        foreach (var asset in new[] { "button_210x66", "room_menu", "options", "card_frame" }) Draw("Sections/" + asset, 100, 100);
        files.Write(Root + "Sections/manifest.json", """
            {"sections":[
              {"asset":"button_210x66","width":210,"height":66,"cropWidth":100,"cropHeight":50},
              {"asset":"room_menu","width":300,"height":200,"cropWidth":100,"cropHeight":100},
              {"asset":"options","width":760,"height":980,"cropWidth":100,"cropHeight":100},
              {"asset":"card_frame","cropWidth":100,"cropHeight":100,"apertureX":20,"apertureY":10,"apertureWidth":60,"apertureHeight":80}]}
            """u8.ToArray());
        var exact = SectionThemeAssets.Load("button_210x66");
        Assert.Equal(new(100, 50), exact!.Area.Size);
        // Sizes fit within a small tolerance: 210.4 by 65.6 is 0.4 off and found, 211.5 is 1.5 off
        // and isn't. For what is no button, 0.9 still fits and a whole unit doesn't.
        Assert.Same(exact, SectionThemeAssets.AdditionalFor(Element("Any", 210.4f, 65.6f), button: true));
        Assert.Null(SectionThemeAssets.AdditionalFor(Element("Any", 211.5f, 66), button: true));
        Assert.Same(SectionThemeAssets.Load("room_menu"), SectionThemeAssets.AdditionalFor(Element("Any", 300.9f, 200), button: false));
        Assert.Null(SectionThemeAssets.AdditionalFor(Element("Any", 301, 200), button: false));
        Assert.Null(SectionThemeAssets.For(null, "button_arrow", true));

        var frame = Element("Frame", 10, 10);
        // The opening of 60 by 80 has to hold a card of 120 by 160, so the crop of 100 by 100
        // doubles to 200 by 200. The opening's middle, at 20 + 30 and 10 + 40, is also that of the
        // crop, so the frame isn't shifted.
        Assert.True(SectionThemeAssets.AlignCard(frame, new(120, 160)));
        Assert.Equal((new Vector2(200, 200), new Vector2(0, 0)), (frame.Node.Size, frame.Node.Position));
        Assert.True(frame.Get<SectionThemeMesh>()!.Enabled);
    }

    [Fact]
    public void Only_what_lies_between_corners_and_centre_stretches()
    {
        // Between 10 and 310 the ends keep 22 each and the centre keeps 10 around the middle at
        // 160. The spans from 32 to 155 and from 165 to 288 share the rest, 123 each.
        var points = SectionThemeMesh.Split(10, 300, 100);
        Assert.Equal([10, 32, 155, 165, 288, 310], points);
    }

    [Fact]
    public void Every_screen_wears_the_theme_and_can_take_it_off()
    {
        var canvas = new Node("Menu");
        canvas.Add<Canvas>();
        canvas.Add<MenuSkin>();
        var button = new Node("Play", canvas) { Size = new(200, 60) }.AddButton(out _);
        var hidden = new Node("Later", canvas) { Size = new(200, 60), Active = false }.AddButton(out _);
        var clear = new Node("Area", canvas).Add<Picture>(picture => picture.Color = Color.Clear);
        clear.Node.Add<Button>();
        var shape = new Node("Shape", canvas).Add<Picture>();
        SelectedTalentTheme.StartSkin();
        App.Step();
        Assert.Equal((MenuSkin.Round, true), (Look(button).Sprite, Rim(button)));

        Draw("card_outline", 40, 60);
        Draw("button_action", 100, 50);
        // The skin has already run a step without pictures, so the packs are reset before the next
        // step is expected to find the new ones.
        ThemePacks.Reset();
        App.Step();
        var themed = TalentThemeAssets.Load("button_action");
        Assert.Equal((themed, Color.White, false), (Look(button).Sprite, Look(button).Color, Rim(button)));
        // The skin must leave these alone: a fully transparent picture, although it has a Button,
        // and a picture without a Button.
        Assert.Equal((null, null, Color.Clear), (clear.Sprite, shape.Sprite, clear.Color));

        // One step has to dress what became active since the last one, and also put back a colour
        // that was changed from elsewhere.
        hidden.Node.Active = true;
        Look(button).Color = Color.Black;
        App.Step();
        Assert.Equal((themed, Color.White), (Look(hidden).Sprite, Look(button).Color));

        // A list that is made anew has as many elements as before.
        button.Node.Destroy();
        button = new Node("Play", canvas) { Size = new(200, 60) }.AddButton(out _);
        App.Step();
        Assert.Equal(themed, Look(button).Sprite);

        static Picture Look(Button button) => button.Get<Picture>()!;
        static bool Rim(Button button) => button.Node.Child("Rim")!.Active;
    }

    /// <summary>Windows that open again, and texts in another language, are written anew; a heading stays a heading.</summary>
    [Fact]
    public void Headings_keep_their_typeface_on_every_screen()
    {
        Draw("card_outline", 40, 60);
        MenuScenes.AddAll();
        Loc.Use(Lang.En, remember: true);
        SelectedTalentTheme.StartSkin();
        var headings = 0;
        foreach (var scene in new[] { MenuSceneNames.Main, MenuSceneNames.VsAi, MenuSceneNames.Multiplayer, MenuSceneNames.DeckBuilder, MenuSceneNames.Tutorial })
        {
            Scenes.Load(scene);
            // Twenty steps of 0.1 seconds give the scene two seconds to settle before its fonts
            // are recorded.
            for (var i = 0; i < 20; i++) App.Step(0.1);
            var root = Scenes.Find<MenuScene>()!.Node;
            var fonts = Fonts(root);
            headings += fonts.Values.Count(IsSerif);

            root.Active = false;
            App.Step();
            root.Active = true;
            App.Step();
            Assert.Equal(fonts, Fonts(root));

            Loc.Use(Lang.Ja, remember: true);
            App.Step();
            Assert.DoesNotContain(Fonts(root).Values, IsSerif);
            Loc.Use(Lang.En, remember: true);
            App.Step();
            Assert.Equal(fonts, Fonts(root));
        }
        // Without headings the comparisons above would pass and prove nothing, and so they would
        // if IsSerif took nearly all labels for headings.
        Assert.InRange(headings, 10, 200);

        static bool IsSerif(Font? font) => font?.Name == "Spectral";
        static Dictionary<Label, Font?> Fonts(Node root) => root.GetAllInChildren<Label>().ToDictionary(static text => text, static text => text.Font);
    }

    void Draw(string name, int width, int height) => files.Write(Root + name + ".png", Texture.Paint(width, height, static _ => { }).ToPng());

    static Picture Element(string name, float width, float height) => new Node(name, new Node("Canvas")) { Size = new(width, height) }.Add<Picture>();
}
