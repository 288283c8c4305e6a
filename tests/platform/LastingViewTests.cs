using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class LastingViewTests : Fresh
{
    const int Width = 480, Height = 270;

    // In plain memory, edges that are cut off elsewhere come out a shade lighter or darker; a patch of this size is no edge.
    const int Patch = 3;

    static readonly Sprite Art = new(Texture.Paint(63, 88, canvas =>
    {
        canvas.Clear(SKColors.SteelBlue);
        using var paint = new SKPaint { Color = SKColors.Gold, IsAntialias = true };
        canvas.DrawCircle(30, 40, 20, paint);
    }));

    readonly LastingView view = new();
    readonly SKSurface surface = Surface();

    public LastingViewTests() => App.Screen.Resize(Width, Height);

    static SKSurface Surface() => SKSurface.Create(new SKImageInfo(Width, Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Drawing_only_what_changed_shows_the_same_as_drawing_everything(int seed)
    {
        var random = new Random(seed);
        var whole = Surface();
        var nodes = new List<Node> { new Node("Back", Screen).Stretch() };
        nodes[0].Add<Picture>(picture => picture.Color = new(0.2f, 0.3f, 0.25f));
        for (var step = 0; step < 150; step++)
        {
            for (var i = random.Next(3); i >= 0; i--) Change();
            App.Step();
            view.Refresh(surface.Canvas);
            Renderer.Draw(whole.Canvas);
            using var seen = surface.PeekPixels();
            using var right = whole.PeekPixels();
            Assert.True(ShowTheSame(seen.GetPixelSpan<int>(), right.GetPixelSpan<int>()), $"Step {step} is wrong");
        }

        void Change()
        {
            if (nodes.Count < 15)
            {
                nodes.Add(Thing(nodes[random.Next(nodes.Count)]));
                return;
            }
            var node = nodes[random.Next(1, nodes.Count)];
            switch (random.Next(10))
            {
                case 0:
                    node.Position = Place();
                    break;
                case 1:
                    node.Rotation = Rotation.Euler(random.Next(-60, 60), random.Next(-60, 60), random.Next(360));
                    break;
                case 2:
                    node.Rotation = Quaternion.Identity;
                    break;
                case 3:
                    node.Active = !node.Active;
                    break;
                case 4:
                    node.Index = random.Next(5);
                    break;
                case 5:
                    node.GetOrAdd<Group>().Alpha = random.NextSingle();
                    break;
                case 6:
                    node.Get<Drawable>()!.Color = new(random.NextSingle(), random.NextSingle(), 1, random.NextSingle());
                    break;
                case 7 when node.Get<Label>() is { } label:
                    label.Text = $"カード {random.Next(100)}";
                    break;
                case 8:
                    node.Size = new(random.Next(600), random.Next(400));
                    break;
                case 9:
                    node.Destroy();
                    nodes.RemoveAll(other => !other.IsAlive());
                    break;
            }
        }

        Node Thing(Node parent)
        {
            var node = new Node("Thing", parent).Place(Anchor.Center, Place(), new(random.Next(100, 500), random.Next(100, 400)));
            switch (random.Next(5))
            {
                case 0:
                    node.Add<Label>(label => (label.Text, label.FontSize) = ("Veska <b>日本</b>", random.Next(30, 150)));
                    node.Add<Outline>(line => line.Offset = new(8, -8));
                    break;
                case 1:
                    node.Add<Picture>(picture => (picture.Sprite, picture.Type) = (SoftShape.Rectangle(20, 15), PictureType.Sliced));
                    node.Add<Clip>().Corner = random.Next(2) * 40;
                    break;
                case 2:
                    node.Add<Picture>(picture => picture.Sprite = Art);
                    node.Add<Shadow>().Offset = new(30, -40);
                    break;
                case 3:
                    node.Add<Star>();
                    break;
                case 4:
                    node.Add<Picture>();
                    break;
            }
            return node;
        }

        Vector2 Place() => new(random.Next(-500, 500), random.Next(-250, 250));
    }

    static bool ShowTheSame(ReadOnlySpan<int> one, ReadOnlySpan<int> other)
    {
        for (var i = 0; i < Width * (Height - Patch) - Patch; i++)
        {
            var (right, below, across) = (i + Patch, i + Patch * Width, i + Patch * Width + Patch);
            if (Differ(one[i], other[i]) && Differ(one[right], other[right]) && Differ(one[below], other[below]) && Differ(one[across], other[across])) return false;
        }
        return true;

        static bool Differ(int one, int other) => one != other && Enumerable.Range(0, 4).Any(channel => Math.Abs((byte)(one >> 8 * channel) - (byte)(other >> 8 * channel)) > 8);
    }

    [Fact]
    public void What_lies_still_is_not_drawn_again()
    {
        var left = Area(Screen, "Left", 0, 0, 400, 400);
        Area(Screen, "Right", 1200, 0, 400, 400);
        Assert.True(view.Refresh(surface.Canvas));
        App.Step();
        Assert.False(view.Refresh(surface.Canvas));

        surface.Canvas.Clear(SKColors.Red);
        left.Get<Picture>()!.Color = new(0, 0, 1);
        Assert.True(view.Refresh(surface.Canvas));
        using var pixels = surface.PeekPixels();
        Assert.Equal(SKColors.Blue, pixels.GetPixelColor(50, 220));
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(350, 220));
    }

    [Fact]
    public void Whoever_comes_to_the_front_is_seen_there()
    {
        var blue = Area(Screen, "Blue", 0, 0, 400, 400);
        Area(Screen, "White", 200, 0, 400, 400);
        blue.Get<Picture>()!.Color = new(0, 0, 1);
        foreach (var (index, color) in new[] { (0, SKColors.White), (1, SKColors.Blue), (0, SKColors.White) })
        {
            blue.Index = index;
            view.Refresh(surface.Canvas);
            using var pixels = surface.PeekPixels();
            Assert.Equal(color, pixels.GetPixelColor(75, 220));
        }
    }

    /// <summary>Reaches far beyond its own rectangle.</summary>
    sealed class Star : Triangles
    {
        protected override void Build(TriangleList shape)
        {
            var size = Node.Rect.Size;
            shape.AddQuad(new(-size.X, 0), new(0, size.Y / 4), new(size.X, 0), new(0, -size.Y / 4), new(1, 0.6f, 0, 0.7f));
        }
    }
}
