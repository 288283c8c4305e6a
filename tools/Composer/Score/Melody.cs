using System.Globalization;

namespace VeskaTcg.Tools.Composer.Score;

/// <summary>A tune as text: "F#5:1.5 E5:.5 -:2" are two notes and a rest, with their beats.</summary>
static class Melody
{
    public static IEnumerable<(double Beat, double Beats, double Pitch)> Read(string tune)
    {
        var beat = 0.0;
        foreach (var word in tune.Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split(':');
            var beats = double.Parse(parts[1], CultureInfo.InvariantCulture);
            if (parts[0] != "-") yield return (beat, beats, Pitch.Of(parts[0]));
            beat += beats;
        }
    }
}
