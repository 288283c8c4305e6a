using VeskaTCG.Data;

namespace VeskaTCG.View;

public sealed partial class PresentationBaselineRecorder
{
    /// <summary>What one capture found, in the order of its file.</summary>
    internal sealed class Report
    {
        public int Schema { get; init; } = 1;
        public string Scenario { get; init; } = "";
        public string Label { get; init; } = "";
        public string Utc { get; init; } = "";
        public string Runtime { get; init; } = "";
        public string Version { get; init; } = "";
        public string Platform { get; init; } = "";
        public string Gpu { get; init; } = "";
        public string Cpu { get; init; } = "";
        public string MetricScope => "Wall-clock player frames; texture memory is the full-art cache only; GPU frame duration unavailable";
        public bool Editor => false;
        public bool MemoryAvailable => MemoryStartBytes >= 1 && MemoryEndBytes > 0;
        public bool TextureMemoryAvailable => TextureMemoryStartBytes >= 1 && TextureMemoryEndBytes > 0;
        public bool GpuFrameDurationAvailable => false;
        public int SystemMemoryMB { get; init; }
        public int Width { get; init; }
        public int Height { get; init; }
        public int TargetFrameRate { get; init; }
        public int Vsync { get; init; }
        public int Frames { get; private set; }
        public int FramesOver50Ms { get; private set; }
        public int CachedArtStart { get; init; }
        public int CachedArtEnd { get; set; }
        public double WallSeconds { get; private set; }
        public double MeanMs { get; private set; }
        public float P50Ms { get; private set; }
        public float P95Ms { get; private set; }
        public float P99Ms { get; private set; }
        public float MaxMs { get; private set; }
        public long MemoryStartBytes { get; init; }
        public long MemoryEndBytes { get; set; }
        public long TextureMemoryStartBytes { get; init; }
        public long TextureMemoryEndBytes { get; set; }
        public ArtLoading? ArtStart { get; init; }
        public ArtLoading? ArtEnd { get; set; }

        /// <param name="durations">Of all frames, in milliseconds.</param>
        public void Add(IReadOnlyCollection<float> durations)
        {
            var sorted = durations.Order().ToList();
            var sum = sorted.Sum(static duration => (double)duration);
            (Frames, FramesOver50Ms) = (sorted.Count, sorted.Count(static duration => duration > LongFrame));
            (WallSeconds, MeanMs) = (sum / 1000, sorted.Count == 0 ? 0 : sum / sorted.Count);
            (P50Ms, P95Ms, P99Ms, MaxMs) = (Percentile(sorted, 0.5), Percentile(sorted, 0.95), Percentile(sorted, 0.99), sorted.LastOrDefault());
        }
    }

    /// <summary>What the loading of card pictures has cost since the start.</summary>
    internal sealed record ArtLoading(long CacheHits, long LoadAttempts, long SuccessfulLoads, double TotalLoadMilliseconds, double LongestLoadMilliseconds)
    {
        public static ArtLoading Now =>
            new(ArtCache.Hits, ArtCache.ReadCount, ArtCache.DecodeCount, ArtCache.DecodeMilliseconds, ArtCache.LongestDecodeMilliseconds);
    }
}
