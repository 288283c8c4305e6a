namespace VeskaTcg.Tools.Composer.Score;

/// <summary>A harmony with its bass note, and how many beats it lasts.</summary>
sealed record Chord(string Bass, string Voices, double Beats = 4)
{
    public double BassPitch => Pitch.Of(Bass);
    public double[] Pitches { get; } = [.. Voices.Split(' ').Select(Pitch.Of)];
}
