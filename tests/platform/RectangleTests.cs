/*
 * Checks the geometry of nodes by numbers: how anchors, pivot, position and size become a
 * rectangle, how a canvas scales, and how points pass between a turned node and the screen.
 * Results are read right after a property is set, without a step, so they must be worked out on
 * demand. Position is where the pivot lies relative to the anchors, and Size is added to the span
 * between them; most numbers here follow from these two rules.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class RectangleTests : Fresh
{
    // In a parent of 1000 × 500: anchors, pivot, position and size, and the rectangle that comes out of them.
    [Theory]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0, 0, 100, 60, 450, 220, 100, 60)]
    [InlineData(0, 0, 0, 0, 0, 0, 12, 34, 100, 60, 12, 34, 100, 60)]
    [InlineData(0, 1, 0, 1, 0, 1, 12, -82, 200, 56, 12, 362, 200, 56)]
    [InlineData(1, 0, 1, 0, 1, 0, -2, 2, 30, 26, 968, 2, 30, 26)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 0, 0, 0, 0, 0, 0, 1000, 500)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 0, 0, -20, -10, 10, 5, 980, 490)]
    [InlineData(0, 1, 1, 1, 0.5f, 1, 0, -108, 0, 150, 0, 242, 1000, 150)]
    [InlineData(0.1f, 0.2f, 0.5f, 0.6f, 0.25f, 0.75f, 8, -4, 40, 20, 98, 81, 440, 220)]
    public void Anchors_pivot_position_and_size_make_the_rectangle(float minX, float minY, float maxX, float maxY,
        float pivotX, float pivotY, float x, float y, float width, float height,
        float left, float bottom, float expectedWidth, float expectedHeight)
    {
        var parent = new Node("Parent", Screen).Place(Anchor.BottomLeft, Vector2.Zero, new(1000, 500));
        var node = new Node("Node", parent)
        {
            AnchorMin = new(minX, minY),
            AnchorMax = new(maxX, maxY),
            Pivot = new(pivotX, pivotY),
            Position = new(x, y),
            Size = new(width, height),
        };
        // Corner 0 is the lower left and corner 2 the upper right, so their difference is width
        // and height.
        var corners = node.WorldCorners();
        Assert.Equal(left, corners[0].X, 0.01f);
        Assert.Equal(bottom, corners[0].Y, 0.01f);
        Assert.Equal(expectedWidth, corners[2].X - corners[0].X, 0.01f);
        Assert.Equal(expectedHeight, corners[2].Y - corners[0].Y, 0.01f);

        // Insets say the same thing in another way.
        var (offsetMin, offsetMax) = (node.OffsetMin, node.OffsetMax);
        // Both insets are read before either is written, because writing one may change what the
        // other is derived from.
        node.OffsetMin = offsetMin;
        node.OffsetMax = offsetMax;
        Assert.Equal(corners, node.WorldCorners());
    }

    [Fact]
    public void A_new_anchor_or_pivot_changes_nothing_but_itself()
    {
        var node = new Node("Node", Screen).Place(Anchor.Center, new(5, 6), new(70, 80));
        node.AnchorMin = node.AnchorMax = Anchor.TopRight;
        node.Pivot = Anchor.BottomLeft;
        // The numbers stay, so the rectangle itself moves: the same position now counts from
        // another anchor and to another corner.
        Assert.Equal((new Vector2(5, 6), new Vector2(70, 80)), (node.Position, node.Size));
    }

    [Fact]
    public void A_stretched_child_follows_its_parent()
    {
        var parent = new Node("Parent", Screen).Place(Anchor.Center, Vector2.Zero, new(300, 200));
        var child = new Node("Child", parent).Stretch(left: 10, top: 20);
        // 300 - 10 and 200 - 20; the sides not named keep an inset of 0.
        Assert.Equal(new Vector2(290, 180), child.Rect.Size);
        parent.Width = 500;
        Assert.Equal(new Vector2(490, 180), child.Rect.Size);
        // Height sets the resulting height, not the difference to the anchors, and leaves the
        // upper anchor at the top of the parent.
        child.Height = 50;
        Assert.Equal((50f, Vector2.One), (child.Height, child.AnchorMax));
    }

    /// <summary>
    /// The numbers fit a reference of 1920 × 1080. For 1440 × 1080 the ratios are 0.75 and 1: Whole
    /// takes the smaller, and Half their geometric mean, √0.75 = 0.866. Width and Height each
    /// follow one ratio.
    /// </summary>
    [Theory]
    [InlineData(CanvasFit.Half, 1440, 1080, 0.8660f)]
    [InlineData(CanvasFit.Half, 3840, 2160, 2)]
    [InlineData(CanvasFit.Whole, 1440, 1080, 0.75f)]
    [InlineData(CanvasFit.Width, 960, 1080, 0.5f)]
    [InlineData(CanvasFit.Height, 960, 1080, 1)]
    public void A_canvas_scales_to_the_screen(CanvasFit fit, int width, int height, float scale)
    {
        var canvas = Screen.Get<Canvas>()!;
        canvas.Fit = fit;
        App.Screen.Resize(width, height);
        Assert.Equal(scale, canvas.Scale, 0.001f);
        Assert.Equal(width / scale, Screen.Width, 1f);
        var corner = new Node("Corner", Screen).Place(Anchor.TopRight, Vector2.Zero, new(10, 10));
        // Local zero is the pivot, here the upper right corner, so it must land on the far corner
        // of the screen in real pixels, whatever the scale.
        Assert.Equal(new Vector2(width, height), corner.ToScreenPoint(Vector2.Zero));
    }

    // Turned 45° about y, the far edge of a card 630 wide shrinks towards the eye and the near one grows.
    [Theory]
    [InlineData(-315, 763)]
    [InlineData(315, 1216)]
    public void Screen_points_and_points_of_a_turned_card_lead_to_each_other(float x, float seen)
    {
        var card = new Node("Card", Screen).Place(Anchor.Center, Vector2.Zero, new(630, 880));
        card.Rotation = Rotation.Euler(0, 45, 0);
        var point = card.ToScreenPoint(new(x, 100));
        // Without perspective both edges would lie 315 × cos 45° = 223 from the centre at 960;
        // they are seen 197 and 256 away.
        Assert.Equal(seen, point.X, 1f);
        // Goes back from the screen to the plane of the turned card, which must undo the
        // perspective as well as the rotation.
        Assert.True(card.TryLocalPoint(point, out var back));
        Assert.True(Vector2.Distance(new(x, 100), back) < 0.05f, $"{back}");

        // Seen edge-on the card has no area, so no point of the screen may count as inside.
        card.Rotation = Rotation.Euler(0, 90, 0);
        Assert.False(card.ContainsScreenPoint(new(100, 100)));
    }

    [Theory]
    [InlineData(0, 0, 90, 0, 1, 0)]     // a quarter turn about z carries right to up: counter-clockwise
    [InlineData(0, 90, 0, 0, 0, -1)]
    [InlineData(90, 0, 90, 0, 0, 1)]    // z first, then x
    public void Euler_angles_turn_about_z_then_x_then_y(float x, float y, float z, float toX, float toY, float toZ)
    {
        // In the third case z carries right to up and x then carries up to +z. The other way
        // round, x would leave the vector alone and the result would be (0, 1, 0).
        var turned = Vector3.Transform(Vector3.UnitX, Rotation.Euler(x, y, z));
        Assert.True(Vector3.Distance(new(toX, toY, toZ), turned) < 0.001f, $"{turned}");
    }
}
