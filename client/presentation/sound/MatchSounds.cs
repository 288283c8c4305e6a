using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Lets the table be heard: a card that is drawn or put down, a hit, a shuffle.</summary>
public sealed class MatchSounds : Component
{
    // Cards that move together make one sound.
    const double Gap = 0.06;

    static readonly Dictionary<string, string> Beginnings = new()
    {
        ["draw"] = "draw",
        ["life"] = "draw",
        ["reveal"] = "draw",
        ["shuffle"] = "shuffle",
        ["damage"] = "hit",
        ["heal"] = "heal",
    };

    static readonly Dictionary<string, string> Ends = new()
    {
        ["move"] = "place",
        ["fly"] = "place",
        ["attach"] = "place",
        ["detach"] = "place",
        ["archive"] = "place",
        ["top"] = "place",
        ["bottom"] = "place",
        ["bloom"] = "bloom",
    };

    readonly Dictionary<string, double> last = [];

    protected override void OnCreated()
    {
        if (Get<SetupAnimator>() is not { } animator) return;
        animator.Sequences.Started += shown => Play(Beginnings, shown.Action);
        animator.Sequences.Completed += shown => Play(Ends, shown.Action);
    }

    void Play(Dictionary<string, string> sounds, string action)
    {
        if (!sounds.TryGetValue(action, out var sound) || Clock.UnscaledTime - last.GetValueOrDefault(sound, -1) < Gap) return;
        last[sound] = Clock.UnscaledTime;
        Sfx.Play($"sfx/{sound}.ogg");
    }
}
