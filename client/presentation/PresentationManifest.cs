namespace VeskaTCG.View;

/// <summary>How each kind of event looks: how long it takes, and how strongly things move.</summary>
public static class PresentationManifest
{
    public static Style Resolve(string action, string renderer, int cardId, string? ability) => new() { Action = action, Renderer = renderer };

    /// <summary>One way of showing an event.</summary>
    public sealed class Style
    {
        public string Id { get; init; } = "base";
        public string Action { get; init; } = "";
        public string Renderer { get; init; } = "";
        public float Duration { get; init; } = 1;
        public float Intensity { get; init; } = 1;

        public float Seconds(float baseline) => Duration * baseline;
    }
}
