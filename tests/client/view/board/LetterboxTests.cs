using SkiaSharp;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public class LetterboxTests
{
    readonly GameFiles files = new();
    readonly Node root;
    readonly Node board;
    readonly Picture background;

    public LetterboxTests()
    {
        root = new Node("Scene");
        root.Add<Canvas>();
        board = new Node("Board", root);
        board.Add<BoardFitter>();
        background = new Node("Background", board).Stretch().Add<Picture>();
        App.Step();
    }

    [Theory]
    [InlineData(300, 1, 1, true)]
    [InlineData(200, 1, 1, false)]
    [InlineData(300, 0.4f, 1, false)]
    [InlineData(300, 1, 0.9f, false)]
    public void Only_a_picture_behind_the_whole_screen_fills_the_window(int width, float alpha, float share, bool fills)
    {
        background.Sprite = Picture(width);
        background.Color = Color.White.WithAlpha(alpha);
        background.Node.Scale = new(share, 1, 1);
        LetterboxFill.ApplyAll();
        Assert.Equal(fills, root.Child("LetterboxFill") is not null);
    }

    [Fact]
    public void The_fill_lies_behind_and_follows_its_picture()
    {
        background.Sprite = Picture(300);
        LetterboxFill.ApplyAll();
        var fill = root.Child("LetterboxFill")!;
        var first = fill.Get<Picture>()!.Sprite;
        Assert.Equal(0, fill.Index);

        LetterboxFill.ApplyAll();
        Assert.Same(first, fill.Get<Picture>()!.Sprite);
        background.Sprite = Picture(400);
        LetterboxFill.ApplyAll();
        Assert.NotSame(first, fill.Get<Picture>()!.Sprite);
        background.Enabled = false;
        LetterboxFill.ApplyAll();
        Assert.False(fill.Get<Picture>()!.Enabled);
    }

    [Theory]
    [InlineData(3840, 1080)]
    [InlineData(1080, 1920)]
    public void What_darkens_the_table_darkens_the_whole_window(int width, int height)
    {
        var scene = new BoardOnScreen().Scene;
        App.Screen.Resize(width, height);
        App.Step();
        foreach (var layer in new Component[] { scene.Mulligan, scene.Chooser, scene.PauseMenu, scene.Result })
        {
            var veil = layer.Node.Find("Backdrop")!.ScreenRect();
            Assert.True(veil.Contains(default) && veil.Contains(App.Screen.Size), layer.Node.Name);
        }
    }

    [Fact]
    public void It_continues_the_background_also_while_two_mats_cover_that()
    {
        files.Write("ui/playmats/wide.jpg", Picture(64).Texture.ToPng());
        background.Sprite = Picture(300);
        new Node("Field", board).Stretch().Add<Picture>(lines => lines.Sprite = Picture(400));
        var mat = new Playmats.Entry("wide", "Wide");
        PlaymatView.Show(board, mat, mat);
        LetterboxFill.ApplyAll();
        Assert.Same(background.Sprite.Texture, root.Child("LetterboxFill")!.Get<LetterboxBlur>()!.Source);
    }

    [Fact]
    public void The_shadow_of_the_table_on_it_darkens_all_the_way()
    {
        var shadow = TablePaint.Edge.Texture;
        Assert.All(Enumerable.Range(0, shadow.Width), x => Assert.Equal(0, shadow.Pixel(x, 0).R));
    }

    static Sprite Picture(int width) => new(Texture.Paint(width, 200, canvas => canvas.Clear(SKColors.Teal)));
}
