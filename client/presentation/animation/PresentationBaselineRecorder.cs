using System.Globalization;
using System.Runtime.InteropServices;
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Measures how smoothly the game draws for a while, and writes what it found into a file. For developers.</summary>
public sealed partial class PresentationBaselineRecorder : Component
{
    const int RoomForFrames = 3600;
    const float LongFrame = 50;
    const float ShortestCapture = 1;
    const float LongestCapture = 120;

    static readonly JsonSerializerOptions Json = new() { WriteIndented = true, PropertyNamingPolicy = JsonNamingPolicy.CamelCase };
    static PresentationBaselineRecorder? running;

    readonly List<float> frames = new(RoomForFrames);
    Report? report;
    double last;
    double deadline;
    string output = "";

    /// <param name="scenario">What is being played, for whoever reads the report.</param>
    /// <param name="label">What is being tried.</param>
    /// <param name="seconds">How long to measure, from 1 to 120.</param>
    /// <param name="path">Where the report goes; none is a new file among the player's data.</param>
    public static PresentationBaselineRecorder Begin(string scenario, string label, float seconds, string? path = null)
    {
        if (App.ExitCode is not null) throw new InvalidOperationException("Record during Play or in a player");
        if (running.IsAlive()) throw new InvalidOperationException("A capture is already running");
        var node = new Node(nameof(PresentationBaselineRecorder));
        Scenes.Keep(node);
        return running = node.Add<PresentationBaselineRecorder>(recorder => recorder.Start(scenario, label, seconds, path));
    }

    /// <summary>Ends the measuring and writes the report.</summary>
    public void Finish()
    {
        if (report is not { } finished) return;
        report = null;
        try
        {
            finished.Add(frames);
            (finished.CachedArtEnd, finished.ArtEnd) = (ArtCache.Count(thumbnail: false), ArtLoading.Now);
            (finished.MemoryEndBytes, finished.TextureMemoryEndBytes) = (GC.GetTotalMemory(false), ArtCache.Bytes(thumbnail: false));
            SafeFile.Write(output, JsonSerializer.Serialize(finished, Json));
            Log.Info("[PresentationBaseline] " + output);
        }
        finally
        {
            Node.Destroy();
        }
    }

    /// <summary>The value that such a share of all values does not exceed.</summary>
    public static float Percentile(IReadOnlyList<float> sorted, double share) =>
        sorted.Count == 0 ? 0 : sorted[Math.Clamp((int)Math.Ceiling(sorted.Count * share) - 1, 0, sorted.Count - 1)];

    protected override void OnUpdate()
    {
        var now = Clock.RealTime;
        frames.Add((float)((now - last) * 1000));
        last = now;
        if (now >= deadline) Finish();
    }

    void Start(string scenario, string label, float seconds, string? path)
    {
        var begun = Clock.UtcNow;
        output = path ?? Path.Combine(App.Folders.Data, $"presentation-baseline-{begun.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture)}.json");
        report = new()
        {
            Scenario = scenario,
            Label = label,
            Utc = begun.ToString("O"),
            Runtime = RuntimeInformation.FrameworkDescription,
            Version = typeof(PresentationBaselineRecorder).Assembly.GetName().Version?.ToString() ?? "",
            Platform = App.Device.System,
            Gpu = App.Window.Graphics,
            Cpu = Processor(),
            SystemMemoryMB = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20),
            Width = App.Screen.Width,
            Height = App.Screen.Height,
            TargetFrameRate = App.Window.FrameCap,
            Vsync = App.Window.VSync ? 1 : 0,
            CachedArtStart = ArtCache.Count(thumbnail: false),
            MemoryStartBytes = GC.GetTotalMemory(false),
            TextureMemoryStartBytes = ArtCache.Bytes(thumbnail: false),
            ArtStart = ArtLoading.Now,
        };
        last = Clock.RealTime;
        deadline = last + Math.Clamp(seconds, ShortestCapture, LongestCapture);
    }

    static string Processor()
    {
        const string Linux = "/proc/cpuinfo";
        var name = File.Exists(Linux)
            ? File.ReadLines(Linux).FirstOrDefault(line => line.StartsWith("model name", StringComparison.Ordinal))?.Split(':', 2)[1].Trim()
            : Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER");
        return name ?? RuntimeInformation.ProcessArchitecture.ToString();
    }
}
