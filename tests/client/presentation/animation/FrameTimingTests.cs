using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class FrameTimingTests
{
    [Fact]
    public void A_capture_ends_by_itself_and_says_how_long_frames_took()
    {
        var files = new GameFiles();
        var file = Path.Combine(files.Folder, "new", "report.json");
        var recorder = PresentationBaselineRecorder.Begin("match", "before", 0.5f, file);
        Assert.Throws<InvalidOperationException>(() => PresentationBaselineRecorder.Begin("match", "again", 1));
        foreach (var seconds in new[] { 0.01, 0.02, 0.03, 0.06 }) App.Step(seconds);
        Assert.False(File.Exists(file));
        App.Step(1);
        recorder.Finish();
        App.Step();
        Assert.False(recorder.IsAlive());
        using var report = JsonDocument.Parse(File.ReadAllText(file));
        Assert.Equal((5, 2, 30f), (Number("frames"), Number("framesOver50Ms"), MathF.Round(report.RootElement.GetProperty("p50Ms").GetSingle())));
        Assert.Equal(["schema", "scenario", "label", "utc"], report.RootElement.EnumerateObject().Take(4).Select(member => member.Name));
        Assert.Equal(0, report.RootElement.GetProperty("artStart").GetProperty("cacheHits").GetInt32());

        int Number(string name) => report.RootElement.GetProperty(name).GetInt32();
    }

    [Theory]
    [InlineData(0.5, 20)]
    [InlineData(0.95, 60)]
    [InlineData(0, 10)]
    public void Percentiles_are_values_that_occurred(double share, float value) =>
        Assert.Equal(value, PresentationBaselineRecorder.Percentile([10, 20, 30, 60], share));
}
