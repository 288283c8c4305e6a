namespace VeskaTcg.Platform;

/// <summary>
/// Where one character of a text was drawn, in its label's local space.
/// <paramref name="Index"/> is its place in the text with tags, <paramref name="Mark"/> what an inline picture's tag says in "x".
/// </summary>
public readonly record struct TextGlyph(int Index, Rect Box, Color Color, bool IsPicture, float Mark);
