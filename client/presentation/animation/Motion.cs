using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>How things move on the board: they start gently and arrive gently.</summary>
static class Motion
{
    public static float Smooth(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>There and back again: 0 at both ends, 1 in the middle.</summary>
    public static float Swell(float share) => MathF.Sin(MathF.PI * Math.Clamp(share, 0, 1));

    /// <summary>Calls the step in every frame with the share of the time that has passed, 0 first and 1 last.</summary>
    /// <param name="seconds">How long it takes, in game time.</param>
    /// <param name="step">Shows that moment.</param>
    /// <param name="moved">Ends early when this is gone.</param>
    public static IEnumerator Play(float seconds, Action<float> step, Component? moved = null) => Run(seconds, step, moved, static () => Clock.Delta);

    /// <summary>The same in real time, which no slow motion stretches.</summary>
    public static IEnumerator PlayReal(float seconds, Action<float> step, Component? moved = null) => Run(seconds, step, moved, static () => Clock.UnscaledDelta);

    static IEnumerator Run(float seconds, Action<float> step, Component? moved, Func<float> frame)
    {
        for (var time = 0f; time < seconds; time += frame())
        {
            if (moved is not null && !moved.IsAlive()) yield break;
            step(time / seconds);
            yield return null;
        }
        if (moved is null || moved.IsAlive()) step(1);
    }
}
