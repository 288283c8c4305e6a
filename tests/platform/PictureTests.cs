using System.Numerics;
using VeskaTcg.Platform;
using Xunit;

namespace VeskaTcg.Tests.Platform;

public class PictureTests
{
    [Theory]
    [InlineData(45, 763, 1216)]
    [InlineData(-45, 704, 1157)]
    public void A_turned_picture_is_seen_in_perspective(float turn, int left, int right)
    {
        var screen = new Node("Screen");
        screen.Add<Canvas>();
        var card = new Node("Card", screen).Place(Anchor.Center, Vector2.Zero, new(630, 880));
        card.Rotation = Rotation.Euler(0, turn, 0);
        card.Add<Picture>();
        var seen = Renderer.Capture();
        var middle = Enumerable.Range(0, seen.Width).Where(x => seen.Pixel(x, 540).R > 0.5f).ToList();
        Assert.InRange(middle[0], left - 1, left + 1);
        Assert.InRange(middle[^1], right - 1, right + 1);
        screen.Destroy();
        App.Step();
    }
}
