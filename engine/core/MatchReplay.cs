/*
 * Stores a match as a chain of hashed frames together with its random draws. Seal has to follow
 * the last change, because Validate compares Digest with a freshly computed one. Redacted builds
 * and seals a separate copy with a new chain and leaves this replay unchanged.
 */
namespace VeskaTcg.Engine.Core;

/// <summary>The record of a match. Its digest shows damage to the file; it has no key and proves nothing about who wrote it.</summary>
public sealed partial class MatchReplay
{
    public const int Schema = 1;
    public const string EngineVersion = "free-presentation-67-v1";

    public int Version { get; set; } = Schema;
    public string Engine { get; set; } = EngineVersion;
    public string Catalog { get; set; } = "";
    public string Created { get; set; } = "";
    public string Configuration { get; set; } = "";
    public bool Shared { get; set; }
    public bool Complete { get; set; } = true;
    public List<ReplayFrame> Frames { get; set; } = [];
    public List<DiceRandom.Sample> Random { get; set; } = [];
    public string Digest { get; set; } = "";

    public void Seal() => Digest = ComputeDigest();

    /// <summary>A copy to hand to others: only what a spectator saw.</summary>
    public MatchReplay Redacted()
    {
        // Configuration and Random stay empty, as Validate demands of a shared replay.
        var copy = new MatchReplay { Catalog = Catalog, Created = Created, Complete = Complete, Shared = true };
        foreach (var frame in Frames)
        {
            // Properties not named here keep their defaults, so a new ReplayFrame property stays
            // out of shared copies until it is added. Single throws unless the frame has exactly
            // one spectator view.
            var shared = new ReplayFrame
            {
                Index = copy.Frames.Count,
                Turn = frame.Turn,
                Phase = frame.Phase,
                Seat = frame.Seat,
                Milliseconds = frame.Milliseconds,
                Label = $"Estado {frame.Index}",
                Views = [frame.Views.Single(view => view.Perspective == nameof(ViewPerspective.Spectator)).Copy()],
                Previous = copy.Frames.LastOrDefault()?.Hash ?? "",
            };
            // Hashed once the frame is filled in, since the next frame takes this value as its
            // Previous.
            shared.Hash = shared.ComputeHash();
            copy.Frames.Add(shared);
        }
        copy.Seal();
        return copy;
    }

    internal string ComputeDigest()
    {
        var hash = new ReplayHash();
        hash.Add(Version);
        // The order of the values is part of the digest; reordering or adding one makes replays
        // that are already sealed fail validation.
        foreach (var text in (string[])[Engine, Catalog, Created, Configuration]) hash.Add(text);
        hash.Add(Shared);
        hash.Add(Complete);
        foreach (var frame in Frames) hash.Add(frame.Hash);
        foreach (var sample in Random)
        {
            hash.Add(sample.Call);
            hash.Add(sample.Kind);
            hash.Add(sample.Min);
            hash.Add(sample.Max);
            hash.Add(sample.Value);
        }
        return hash.Finish();
    }
}
