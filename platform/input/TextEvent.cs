namespace VeskaTcg.Platform;

/// <summary>Text from the keyboard or the input method: typed for good, or still being composed.</summary>
/// <param name="Text">The new text; while composing, all of what is being composed.</param>
/// <param name="IsComposing">The text is shown but not yet part of the field.</param>
/// <param name="Caret">While composing, where the caret stands in the text.</param>
public readonly record struct TextEvent(string Text, bool IsComposing = false, int Caret = 0);
