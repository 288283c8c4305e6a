/*
 * Draws node trees with `Renderer.Capture()` and checks single pixels of the result, so the tests
 * cover the whole way from component to picture. Pixels are addressed from the lower left corner,
 * while the canvas that paints the textures has y pointing down. Expected positions allow a pixel
 * either way and blended colours a small tolerance, because edges and colour values are not exact.
 * Two tests also cover failure: a drawable that throws, a texture already disposed and bytes that
 * are no image.
 */
using System.Numerics;
using SkiaSharp;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class PictureTests : Fresh
{
    static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    /// <summary>
    /// The two cases mirror each other: 763 + 1156 and 703 + 1216 both make 1919, the last column
    /// of a picture 1920 wide.
    /// </summary>
    [Theory]
    [InlineData(45, 763, 1216)]
    [InlineData(-45, 703, 1156)]
    public void A_turned_picture_is_seen_in_perspective(float turn, int left, int right)
    {
        var card = new Node("Card", Screen).Place(Anchor.Center, Vector2.Zero, new(630, 880));
        card.Rotation = Rotation.Euler(0, turn, 0);
        card.Add<Picture>();
        var seen = Renderer.Capture();
        // Collects the lit columns along the middle row; the first and last of them are the edges
        // of the card, nearer and farther side differing in distance from the centre.
        var middle = Enumerable.Range(0, seen.Width).Where(x => seen.Pixel(x, 540).R > 0.5f).ToList();
        Assert.InRange(middle[0], left - 1, left + 1);
        Assert.InRange(middle[^1], right - 1, right + 1);
    }

    // A red frame 10 wide around a green middle, shown 200 x 100: where it turns green, from the left and from below.
    [Theory]
    [InlineData(1, 200, 100, 10, 10)]
    [InlineData(2, 200, 100, 5, 5)]
    [InlineData(0.25f, 200, 60, 40, 30)]
    [InlineData(1, 200, 12, 10, 6)]
    public void A_nine_slice_picture_keeps_its_border(float multiplier, int width, int height, int across, int up)
    {
        var frame = new Sprite(Texture.Paint(60, 60, canvas =>
        {
            canvas.Clear(SKColors.Red);
            using var paint = new SKPaint { Color = new SKColor(0, 255, 0) };
            canvas.DrawRect(10, 10, 40, 40, paint);
        }), new(0, 0, 60, 60), border: new(10, 10, 10, 10));
        // The offset of 100 leaves black around the frame, so that the last assertion can see
        // whether anything is drawn outside it.
        var node = new Node("Frame", Screen).Place(Anchor.BottomLeft, new(100, 100), new(width, height));
        node.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.PixelsPerUnitMultiplier) = (frame, PictureType.Sliced, multiplier));
        var seen = Renderer.Capture();
        // When the borders meet, as with height 12 and up 6, no green middle is left to search
        // for, and `First` would throw.
        if (up * 2 < height)
        {
            Assert.InRange(Enumerable.Range(0, width).First(x => seen.Pixel(100 + x, 100 + height / 2).G > 0.5f), across - 1, across + 1);
            Assert.InRange(Enumerable.Range(0, height).First(y => seen.Pixel(100 + width / 2, 100 + y).G > 0.5f), up - 1, up + 1);
        }
        else
            Assert.DoesNotContain(Enumerable.Range(0, height), y => seen.Pixel(100 + width / 2, 100 + y).G > 0.9f);
        Assert.Equal(Red, seen.Pixel(101, 101));
        Assert.Equal(Color.Black, seen.Pixel(99, 101));
    }

    [Fact]
    public void Pictures_are_filled_kept_in_proportion_faded_and_clipped()
    {
        // Red above blue.
        var halves = new Sprite(Texture.Paint(50, 100, canvas =>
        {
            // Clears to blue first and covers y 0 to 50 with red; as the canvas counts from the
            // top, red becomes the upper half.
            canvas.Clear(SKColors.Blue);
            using var paint = new SKPaint { Color = SKColors.Red };
            canvas.DrawRect(0, 0, 50, 50, paint);
        }));
        // Sets the shared sprite before calling `more`, so that a case can replace it.
        Picture Show(Node parent, float x, float width, Action<Picture> more) =>
            new Node("Picture", parent).Place(Anchor.BottomLeft, new(x, 0), new(width, 100)).Add<Picture>(picture =>
            {
                picture.Sprite = halves;
                more(picture);
            });
        // A quarter of 100 is filled from the left: x = 10 is coloured and x = 40 stays black.
        Show(Screen, 0, 100, picture => (picture.Type, picture.FillAmount) = (PictureType.Filled, 0.25f));
        // The 50 × 100 sprite keeps its proportions in a square of 100, so it covers x from 225 to
        // 275.
        Show(Screen, 200, 100, picture => picture.PreserveAspect = true);
        // The rectangle of a sprite counts from the bottom of the texture, so this one holds the
        // blue half alone.
        Show(Screen, 400, 100, picture => picture.Sprite = new(halves.Texture, new(0, 0, 50, 50)));
        var group = new Node("Group", Screen).Place(Anchor.BottomLeft, new(600, 0), new(50, 100));
        group.Add<Group>().Alpha = 0.5f;
        group.Add<Clip>();
        // Alpha 0.5 of the group times 0.5 of the picture leaves red at 0.25 over black. Blue is
        // multiplied by 0 and vanishes, and the clip cuts at x = 650 what the picture would show
        // up to 700.
        Show(group, 0, 100, picture => picture.Color = new(1, 1, 0, 0.5f));
        var disc = new Node("Disc", Screen).Place(Anchor.BottomLeft, new(800, 0), new(100, 100));
        // A corner of 50 on a square of 100 makes a circle around (850, 50). The point (808, 92)
        // is 59 away and cut off; (850, 98) is 48 away and seen.
        disc.Add<Clip>().Corner = 50;
        Show(disc, 0, 100, _ => { });

        var seen = Renderer.Capture();
        (int X, int Y, Color Color)[] expected =
        [
            (10, 75, Red), (10, 25, Blue), (40, 75, Color.Black),
            (210, 50, Color.Black), (250, 75, Red), (290, 50, Color.Black),
            (450, 75, Blue), (450, 25, Blue),
            (620, 75, new(0.25f, 0, 0)), (620, 25, Color.Black), (670, 75, Color.Black),
            (808, 92, Color.Black), (850, 98, Red), (850, 2, Blue), (892, 8, Color.Black),
        ];
        foreach (var (x, y, color) in expected)
            Assert.True(Near(color, seen.Pixel(x, y)), $"({x}, {y}) is {seen.Pixel(x, y)}, not {color}");
    }

    [Fact]
    public void A_solid_shows_the_side_that_faces_the_eye()
    {
        // Colours one side by its uv and the other by `_Back`, so a pixel tells both which side is
        // seen and which way round it lies.
        var sides = new Shader("sides", """
            uniform shader _MainTex;
            uniform float _Side;
            uniform float4 _Back;
            half4 main(float2 uv) { return _Side == 0 ? half4(uv.x, uv.y, 0, 1) : half4(_Back); }
            """);
        var material = new Material(sides);
        material.Set("_Back", Blue);
        Vector3[] corners = [new(-50, -50, 0), new(-50, 50, 0), new(50, 50, 0), new(50, -50, 0)];
        Vector2[] uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        // Both sides use the same four corners. The second lists its triangles in the opposite
        // winding and differs in `Uv2`, which tells the sides apart.
        var mesh = new Mesh("two sides", [.. corners, .. corners], [0, 1, 2, 0, 2, 3, 4, 6, 5, 4, 7, 6])
        {
            Uv = [.. uv, .. uv],
            Uv2 = [.. new Vector2[4], .. Enumerable.Repeat(Vector2.UnitX, 4)],
        };
        var body = new Node("Body", Screen).Place(Anchor.BottomLeft, new(100, 100), new(100, 100));
        // Moving the pivot leaves Position at (100, 100), so the body now covers 50 to 150,
        // matching the mesh around its origin. Pixel (140, 60) is then uv (0.9, 0.1).
        body.Pivot = Anchor.Center;
        body.Add<Solid>(solid => (solid.Mesh, solid.Material) = (mesh, material));

        var front = Renderer.Capture();
        Assert.True(Near(new(0.9f, 0.1f, 0), front.Pixel(140, 60)), $"lower right: {front.Pixel(140, 60)}");
        Assert.True(Near(new(0.1f, 0.9f, 0), front.Pixel(60, 140)), $"upper left: {front.Pixel(60, 140)}");
        body.Rotation = Rotation.Euler(0, 180, 0);
        Assert.True(Near(Blue, Renderer.Capture().Pixel(140, 60)));
    }

    [Fact]
    public void What_cannot_be_drawn_is_logged_and_the_rest_is_seen()
    {
        new Node("Broken", Screen).Add<Broken>();
        Area(Screen, "Whole", 0, 0, 10, 10);
        // Three frames with one expected error: a drawable that fails again and again is logged
        // once, and its sibling is still drawn in each frame.
        for (var frame = 0; frame < 3; frame++)
            Assert.Equal(Color.White, Renderer.Capture().Pixel(5, 5));
        Assert.Contains("Broken", Assert.Single(Errors));
    }

    [Fact]
    public void A_released_texture_shows_nothing_and_a_damaged_file_says_which_it_is()
    {
        var texture = Texture.Paint(4, 4, canvas => canvas.Clear(SKColors.Red));
        // A round trip through PNG, so the colour must survive both encoding and decoding.
        var again = Texture.Decode(texture.ToPng());
        Assert.Equal(Red, again.Pixel(0, 0));
        Area(Screen, "Picture", 0, 0, 10, 10).Get<Picture>()!.Sprite = new(texture);
        // The sprite still refers to the texture here; drawing it must give nothing and log
        // nothing.
        texture.Dispose();
        Assert.Equal(Color.Black, Renderer.Capture().Pixel(5, 5));
        Assert.Empty(Errors);
        Assert.Contains("card.png", Assert.Throws<InvalidDataException>(() => Texture.Decode([1, 2, 3], "card.png")).Message);
    }

    /// <summary>
    /// Adds up the differences of the three channels and ignores alpha.
    /// </summary>
    static bool Near(Color a, Color b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B) < 0.06f;

    sealed class Broken : Drawable
    {
        public override void Draw(SKCanvas canvas, float opacity) => throw new InvalidOperationException("broken");
    }
}
