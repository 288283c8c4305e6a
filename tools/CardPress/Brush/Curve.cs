/*
 * Turns written point lists into Skia paths. Parse reads the words into points with a corner mark,
 * and Through joins them with one cubic curve per segment, closed or open. Locks works apart from
 * that: it adds pointed strands to a path the caller has already begun. The paths returned belong
 * to the caller, who must dispose them.
 */
using System.Globalization;
using SkiaSharp;

namespace VeskaTcg.Tools.CardPress.Brush;

/// <summary>Turns a row of points such as "0,0 40,-10! 80,0" into a smooth outline; "!" marks a sharp corner.</summary>
static class Curve
{
    public static SKPath Closed(string points) => Through(Parse(points), closed: true);

    /// <summary>The outline through the points after each has been moved.</summary>
    public static SKPath Closed(string points, Func<SKPoint, SKPoint> move) => Through([.. Parse(points).Select(point => (move(point.At), point.Sharp))], closed: true);

    public static SKPath Open(string points) => Through(Parse(points), closed: false);

    /// <summary>Pointed locks along an edge: valleys and tips in turn, each lock round on both sides.</summary>
    public static void Locks(SKPathBuilder path, ReadOnlySpan<SKPoint> edge)
    {
        for (var i = 1; i < edge.Length; i++)
        {
            var (from, to) = (edge[i - 1], edge[i]);
            var falling = i % 2 == 1;
            var (valley, tip) = falling ? (from, to) : (to, from);
            var (dx, dy) = (tip.X - valley.X, tip.Y - valley.Y);
            // The handles are set from valley to tip whichever way the edge runs, and swapped
            // below for the way back. A valley at 0,0 with a tip at 10,100 gets handles at 0.4,52
            // and 5.8,80.
            var nearValley = new SKPoint(valley.X + (dx * 0.04f), valley.Y + (dy * 0.52f));
            var nearTip = new SKPoint(tip.X - (dx * 0.42f), tip.Y - (dy * 0.2f));
            path.CubicTo(falling ? nearValley : nearTip, falling ? nearTip : nearValley, to);
        }
    }

    public static SKPoint[] Points(string points) => [.. Parse(points).Select(p => p.At)];

    /// <summary>
    /// Needs at least one point. Each handle is a third of its segment long. For the open row "0,0
    /// 30,0 30,30" the first segment has handles at 10,0 and about 22.9,-7.1, since the middle
    /// point heads diagonally towards 30,30.
    /// </summary>
    static SKPath Through(List<(SKPoint At, bool Sharp)> points, bool closed)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].At);
        var segments = closed ? points.Count : points.Count - 1;
        for (var i = 0; i < segments; i++)
        {
            var (from, to) = (points[i].At, points[(i + 1) % points.Count].At);
            var third = SKPoint.Distance(from, to) / 3;
            var leaving = Direction(i, to);
            var arriving = Direction((i + 1) % points.Count, from, back: true);
            path.CubicTo(
                from + Scaled(leaving, third),
                to - Scaled(arriving, third),
                to);
        }

        if (closed)
            path.Close();
        return path.Detach();

        // A smooth point heads parallel to the line between its two neighbours, the same for both
        // its segments, so the curve has no kink there. A corner or an open end heads along the
        // segment itself. With back set the difference is turned round, so that the result still
        // points in the direction of travel.
        SKPoint Direction(int index, SKPoint other, bool back = false)
        {
            var here = points[index].At;
            var isEnd = !closed && (index == 0 || index == points.Count - 1);
            return points[index].Sharp || isEnd
                ? Unit(back ? here - other : other - here)
                : Unit(points[(index + 1) % points.Count].At - points[(index + points.Count - 1) % points.Count].At);
        }
    }

    static SKPoint Scaled(SKPoint p, float by) => new(p.X * by, p.Y * by);

    static SKPoint Unit(SKPoint p)
    {
        var length = p.Length;
        // Points that coincide have no direction. The zero vector puts the handle on the point
        // itself and avoids a division by zero.
        return length < 0.001f ? default : Scaled(p, 1 / length);
    }

    static List<(SKPoint At, bool Sharp)> Parse(string points)
    {
        var result = new List<(SKPoint, bool)>();
        foreach (var word in points.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var sharp = word[^1] == '!';
            var comma = word.IndexOf(',');
            var x = float.Parse(word.AsSpan(0, comma), CultureInfo.InvariantCulture);
            // The length leaves out the comma and, for a corner, the mark: "40,-10!" has 7
            // characters with the comma at 2, so 7 - 2 - 2 = 3 remain for "-10".
            var y = float.Parse(word.AsSpan(comma + 1, word.Length - comma - (sharp ? 2 : 1)), CultureInfo.InvariantCulture);
            result.Add((new SKPoint(x, y), sharp));
        }

        return result;
    }
}
