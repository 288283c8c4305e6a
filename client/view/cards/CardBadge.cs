/*
 * Keeps one small coloured sign per name under a host node: Show finds or builds it and returns it
 * active, and Write then gives it colour, text and font. Write counts on the Picture and the
 * "Symbol" child that Show creates, so it takes a node that came from Show.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>A small coloured area with a few letters on a card's picture, made once and used again.</summary>
static class CardBadge
{
    public static Node Show(Node host, string name, Color outline, Vector2 distance)
    {
        // Outline colour and distance count when the badge is first built; later calls under the
        // same name keep the first ones.
        if (host.Child(name) is not { } badge)
        {
            badge = new Node(name, host);
            badge.Add<Picture>(picture => picture.PointerTarget = false);
            badge.Add<Outline>(line => (line.Color, line.Offset) = (outline, distance));
            new Node("Symbol", badge).Stretch().Add<Label>(label =>
                (label.Alignment, label.Bold, label.PointerTarget) = (TextAlignment.MiddleCenter, true, false));
        }
        badge.Active = true;
        badge.SetAsLastChild();
        return badge;
    }

    public static void Write(Node badge, Color color, string text, float fontSize)
    {
        badge.Get<Picture>()!.Color = color;
        var label = badge.Child("Symbol")!.Get<Label>()!;
        (label.Text, label.Font, label.FontSize) = (text, Loc.CurrentFont(), MathF.Round(fontSize, MidpointRounding.ToEven));
    }
}
