namespace VeskaTcg.Platform;

/// <summary>What a control multiplies its picture's colour by, for each of its five states.</summary>
public readonly record struct ControlColors()
{
    public Color Normal { get; init; } = Color.White;
    public Color Highlighted { get; init; } = new(0.96f, 0.96f, 0.96f);
    public Color Pressed { get; init; } = new(0.78f, 0.78f, 0.78f);
    public Color Selected { get; init; } = new(0.96f, 0.96f, 0.96f);
    public Color Disabled { get; init; } = new(0.78f, 0.78f, 0.78f, 0.5f);

    /// <summary>Multiplies all five, to brighten dark pictures.</summary>
    public float Multiplier { get; init; } = 1;

    /// <summary>How long one state takes to turn into the next.</summary>
    public float FadeSeconds { get; init; } = 0.1f;
}
