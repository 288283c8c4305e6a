using System.Numerics;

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

    /// <summary>The room that a text takes without any label: its longest line, and its height when it wraps at this width.</summary>
    public Vector2 Measure(string text, float width = float.PositiveInfinity)
    {
        var styled = new StyledText(text, Font, Bold, RichText);
        return new(Math.Min(width, TextLayout.PreferredWidth(styled, this)), TextLayout.PreferredHeight(styled, this, width));
    }
}
