using System.Diagnostics.CodeAnalysis;
using System.Text.Json;

namespace VeskaTCG.View;

// What the file says, and whether it can be trusted.
public static partial class PresentationManifest
{
    static readonly string[] Renderers = ["flight", "turn", "arts", "damage", "reveal", "pulse"];
    static readonly JsonSerializerOptions Json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>Reads a whole manifest. One mistake anywhere, and none of it counts.</summary>
    public static bool TryParse(string json, [NotNullWhen(true)] out Catalog? catalog)
    {
        catalog = null;
        try
        {
            if (JsonSerializer.Deserialize<Catalog>(json, Json) is not { Version: 1, Profiles: { } profiles } read) return false;
            var byId = new Dictionary<string, Style>(StringComparer.Ordinal);
            if (!profiles.All(style => style is not null && IsSound(style) && byId.TryAdd(style.Id!, style))) return false;
            var keys = new HashSet<string>(StringComparer.Ordinal);
            foreach (var link in read.Links ?? [])
                if (link is not { CardId: >= 1, Action: not (null or "") } || !byId.TryGetValue(link.Profile ?? "", out var style)
                    || style.Action != link.Action || !keys.Add($"{link.CardId}:{link.Action}:{link.Ability}"))
                    return false;
            catalog = read;
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    static bool IsSound(Style style) =>
        !string.IsNullOrWhiteSpace(style.Id) && !string.IsNullOrWhiteSpace(style.Action)
        && style.Duration is >= 0.1f and <= 4 && style.Intensity is >= 0 and <= 2
        && IsBuiltIn(style.Sound) && Renderers.Contains(style.Renderer);

    /// <summary>A sound comes with the game, and its name leads nowhere else.</summary>
    static bool IsBuiltIn(string? sound) =>
        string.IsNullOrEmpty(sound) || !sound.Contains("..", StringComparison.Ordinal) && !sound.Contains(':') && sound[0] is not ('/' or '\\');

    /// <summary>All styles, and which abilities have one of their own.</summary>
    public sealed record Catalog
    {
        public int Version { get; init; }
        public Style?[]? Profiles { get; init; }
        public Link?[]? Links { get; init; }
    }

    /// <summary>One way of showing an event.</summary>
    public sealed record Style
    {
        public string? Id { get; init; }

        /// <summary>The kind of event, such as "draw".</summary>
        public string? Action { get; init; }

        /// <summary>The kind of animation that can be shown like this.</summary>
        public string? Renderer { get; init; }
        public string? Sound { get; init; }

        /// <summary>How long it takes, as a multiple of the usual time.</summary>
        public float Duration { get; init; } = 1;

        /// <summary>How far things move, as a multiple of the usual way.</summary>
        public float Intensity { get; init; } = 1;

        public float Seconds(float baseline) => Duration * baseline;
    }

    /// <summary>Gives an ability of a card, or all of them, a style of their own.</summary>
    public sealed record Link
    {
        public int CardId { get; init; }
        public string? Action { get; init; }
        public string? Ability { get; init; }
        public string? Profile { get; init; }
    }
}
