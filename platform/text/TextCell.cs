namespace VeskaTcg.Platform;

/// <summary>One character (or inline picture) of a text whose tags have been read.</summary>
internal readonly record struct TextCell(int Index, int Codepoint, FontFace? Face, ushort Glyph, float Advance)
{
    /// <summary>The colour that a tag gives; none where the label's own holds.</summary>
    public Color? Color { get; init; }

    /// <summary>The size that a tag gives; 0 where the text's own holds.</summary>
    public float Size { get; init; }

    /// <summary>For an inline picture the mark that its tag carries.</summary>
    public float Mark { get; init; }

    public bool IsPicture => Face is null && Codepoint == StyledText.Picture;
    public bool IsSpace => Codepoint is ' ' or '\t' or '\n' or '\u3000';
    public bool IsVisible => IsPicture || Face is not null && !IsSpace;

    public float SizeIn(float textSize) => Size > 0 ? Size : textSize;
    public float Width(float textSize) => Advance * SizeIn(textSize);
}
