using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Where a member's HP and cheers are read: upright, on the edge of her card that is nearest to her player.</summary>
static class CheerTray
{
    public const float Height = 44;
    public const float Cell = 58;
    public const float Ends = 12;

    // The tray is drawn for a card of the front row; in the back row it shrinks less than the card does.
    const float FrontWidth = 160, BackWidth = 100, BackScale = 0.76f;

    /// <param name="tray">A child of the card's body.</param>
    /// <param name="turned">How the card lies on the table.</param>
    public static void Lay(Node tray, Quaternion turned)
    {
        var body = tray.Parent!;
        var size = body.Size * body.Scale.X;
        if (size.X <= 0) return;
        var front = Math.Clamp((body.Size.X - BackWidth) / (FrontWidth - BackWidth), 0, 1);
        var scale = Math.Min(float.Lerp(BackScale, 1, front), float.Lerp(1.18f, 1.5f, front) * body.Size.X / tray.Width);

        var up = Vector2.Transform(Vector2.UnitY, turned);
        var edge = (Math.Abs(up.Y) * size.Y + Math.Abs(up.X) * size.X) / 2;
        // Behind the front row there is room for it; behind a standing card of the back row the hand begins.
        var beyond = float.Lerp(-0.62f, 0.3f, Math.Max(front, Math.Abs(up.X)));
        var way = up.X + up.Y > 0 ? -Vector2.UnitY : Vector2.UnitY;
        // On a phone the button that opens the card is always in that corner: the tray gives way into the gap between the rows.
        if (MobileUi.On) (beyond, way) = front > 0.5f ? (0.5f, way) : (0.3f, -way);
        var back = Quaternion.Inverse(turned);
        tray.Position = Vector2.Transform(way * (edge + beyond * Height * scale), back) / body.Scale.X;
        (tray.Rotation, tray.Scale) = (back, new(scale / body.Scale.X));
    }

    /// <summary>How far a thing in the card's lower right corner must move along its edge to lie beside the tray.</summary>
    public static Vector2 WayPast(Node tray, Node thing)
    {
        const float Gap = 2;
        var size = tray.Size * tray.Scale.X;
        var standing = Math.Abs(Vector2.Transform(Vector2.UnitY, tray.Rotation).Y) > 0.5f;
        if (!standing) size = new(size.Y, size.X);
        var taken = new Rect(tray.Position - size / 2, size);
        var corner = thing.Parent!.Size * new Vector2(0.5f, -0.5f) + thing.Position;
        var place = new Rect(corner - new Vector2(thing.Width, 0), thing.Size);
        if (!taken.Overlaps(place)) return default;
        return standing ? new(0, taken.Max.Y + Gap - place.Y) : new(taken.X - Gap - place.Max.X, 0);
    }
}
