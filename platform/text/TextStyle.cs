namespace VeskaTcg.Platform;

/// <summary>How a text is set: its font and size, and what it does where its rectangle ends.</summary>
public readonly record struct TextStyle(Font Font, float Size)
{
    public bool Bold { get; init; }
    public bool RichText { get; init; } = true;
    public float LineSpacing { get; init; } = 1;
    public TextAlignment Alignment { get; init; }
    public HorizontalOverflow HorizontalOverflow { get; init; }
    public VerticalOverflow VerticalOverflow { get; init; }

    /// <summary>Takes the largest whole size between the two below that fits the rectangle, in place of <see cref="Size"/>.</summary>
    public bool BestFit { get; init; }

    public float MinSize { get; init; } = 10;
    public float MaxSize { get; init; } = 40;
}
