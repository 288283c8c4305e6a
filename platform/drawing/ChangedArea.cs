using SkiaSharp;

namespace VeskaTcg.Platform;

/// <summary>The part of the screen that has to be drawn anew, in a few rectangles that don't overlap.</summary>
sealed class ChangedArea
{
    // Everything that reaches into several parts is drawn several times.
    const int MostParts = 8;

    readonly List<SKRectI> parts = [];

    public IReadOnlyList<SKRectI> Parts => parts;

    public void Clear() => parts.Clear();

    public void Add(SKRectI area)
    {
        if (area.IsEmpty) return;
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i].Contains(area)) return;
            if (!parts[i].IntersectsWith(area)) continue;
            // Together they may reach others.
            area = SKRectI.Union(parts[i], area);
            parts.RemoveAt(i);
            i = -1;
        }
        parts.Add(area);
        if (parts.Count > MostParts) JoinClosest();
    }

    void JoinClosest()
    {
        var (least, first, second) = (long.MaxValue, 0, 1);
        for (var i = 0; i < parts.Count; i++)
            for (var j = i + 1; j < parts.Count; j++)
            {
                var more = Size(SKRectI.Union(parts[i], parts[j])) - Size(parts[i]) - Size(parts[j]);
                if (more < least) (least, first, second) = (more, i, j);
            }
        var joined = SKRectI.Union(parts[first], parts[second]);
        parts.RemoveAt(second);
        parts.RemoveAt(first);
        Add(joined);
    }

    static long Size(SKRectI area) => (long)area.Width * area.Height;
}
