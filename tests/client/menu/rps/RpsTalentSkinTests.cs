using System.IO.Compression;
using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Menu;

/// <summary>The one talent whose theme brings her own signs along.</summary>
public sealed class RpsTalentSkinTests
{
    const string Key = "KrosivelTeskavel";

    readonly GameFiles files = new();

    public RpsTalentSkinTests() => Forget();

    [Fact]
    public void Her_signs_are_worn_while_her_theme_is_on()
    {
        Pack("card_outline", "panel_detailed", "rps_rock_simple", "rps_paper_simple", "rps_scissors_approved");
        var view = Enter();
        Assert.Equal(["rps_rock_simple", "rps_paper_simple", "rps_scissors_approved"], Signs(view));
        Assert.All(view.HandButtons, static button => Assert.NotNull(button!.Target!.Get<RpsHoverAura>()));
        Assert.True(view.Node.Find("RpsTitlePanel")!.Active);
        // A tie leaves everything as it is.
        Assert.False(view.Settle(RpsOutcome.Tie).MoveNext());

        ThemePacks.SetEnabled(Key, false);
        view.PrepareRound("", "");
        Assert.DoesNotContain("rps_rock_simple", Signs(view));
        Assert.False(view.Node.Find("RpsTitlePanel")!.Active);
        Assert.True(view.Settle(RpsOutcome.Tie).MoveNext());
    }

    [Fact]
    public void A_theme_that_lacks_a_sign_keeps_the_usual_throw_and_is_tried_again()
    {
        Pack("card_outline", "rps_rock_simple", "rps_paper_simple");
        var view = Enter();
        Assert.Equal("rps_paper_simple", Signs(view)[1]);
        Assert.True(view.Settle(RpsOutcome.Tie).MoveNext());
        view.PrepareRound("", "");
        Assert.True(Log.Lines.Count(static line => line.Text == "[RPS] Missing sprite: rps_scissors_approved") >= 2);
    }

    static string[] Signs(LoadingScreenView view) => [.. view.HandButtons.Select(static button => Path.GetFileNameWithoutExtension(((Picture)button!.Target!).Sprite?.Name ?? ""))];

    static LoadingScreenView Enter()
    {
        ThemePacks.SetEnabled(Key, true);
        Frames.Until(static () => TalentThemeAssets.IsSekkorin);
        var scene = MenuScene.Create("Menu");
        LoadingScreen.Build(scene);
        App.Step();
        return Scenes.Find<LoadingScreenView>(includeInactive: true)!;
    }

    /// <summary>Puts a downloaded theme with these pictures where the game looks for it.</summary>
    static void Pack(params string[] pictures)
    {
        Directory.CreateDirectory(ThemePacks.CacheRoot);
        using var pack = ZipFile.Open(Path.Combine(ThemePacks.CacheRoot, Key + ".bundle"), ZipArchiveMode.Create);
        using var picture = Texture.Paint(64, 64, static canvas => canvas.Clear(SKColors.Orange));
        foreach (var name in pictures)
        {
            using var file = pack.CreateEntry($"sekkorin/{name}.png").Open();
            file.Write(picture.ToPng());
        }
    }

    static void Forget()
    {
        AccountStore.Reload();
        SelectedTalentTheme.Forget();
        ThemePacks.Reset();
    }
}
