using System.Globalization;

namespace VeskaTcg.Platform;

/// <summary>A text with a caret and a selection, and what the editing keys do to them.</summary>
sealed class TextEditing
{
    /// <summary>The most characters the text may have; 0 is no limit.</summary>
    public int Limit { get; set; }

    public bool Multiline { get; set; }

    public string Text { get; private set; } = "";

    /// <summary>Where the caret stands, counted in characters before it.</summary>
    public int Caret { get; private set; }

    /// <summary>Where the selection began; the caret is its other end.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string Selected => Text[Start..End];

    public void Replace(string text)
    {
        Text = Fit(Clean(text), Limit);
        Caret = Anchor = Text.Length;
    }

    /// <summary>Puts text in place of the selection, as much of it as the limit allows.</summary>
    public void Insert(string text)
    {
        var rest = Text.Length - (End - Start);
        if (Limit > 0 && rest >= Limit && !HasSelection)
            return;
        var added = Fit(Clean(text), Limit > 0 ? Limit - rest : 0);
        var start = Start;
        Text = Text[..start] + added + Text[End..];
        Caret = Anchor = start + added.Length;
    }

    public void MoveTo(int index, bool select = false)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!select)
            Anchor = Caret;
    }

    public void SelectAll()
    {
        Anchor = 0;
        Caret = Text.Length;
    }

    public void SelectWordAt(int index)
    {
        index = Math.Clamp(index, 0, Text.Length);
        Anchor = index;
        while (Anchor > 0 && IsWord(Text[Anchor - 1]))
            Anchor--;
        Caret = index;
        while (Caret < Text.Length && IsWord(Text[Caret]))
            Caret++;
    }

    /// <summary>One character, or one word, to the left; a selection collapses to its left end first.</summary>
    public void Left(bool select, bool word) =>
        MoveTo(HasSelection && !select && !word ? Start : word ? WordBefore(Caret) : Before(Caret), select);

    public void Right(bool select, bool word) =>
        MoveTo(HasSelection && !select && !word ? End : word ? WordAfter(Caret) : After(Caret), select);

    public void LineStart(bool select) => MoveTo(Caret == 0 ? 0 : Text.LastIndexOf('\n', Caret - 1) + 1, select);

    public void LineEnd(bool select) => MoveTo(Text.IndexOf('\n', Caret) is >= 0 and var end ? end : Text.Length, select);

    public void Backspace(bool word)
    {
        if (!HasSelection)
            Anchor = word ? WordBefore(Caret) : Before(Caret);
        Insert("");
    }

    public void Delete(bool word)
    {
        if (!HasSelection)
            Anchor = word ? WordAfter(Caret) : After(Caret);
        Insert("");
    }

    /// <summary>Line breaks only where there may be lines, and nothing that cannot be seen.</summary>
    string Clean(string text)
    {
        text = text.ReplaceLineEndings("\n");
        if (!Multiline)
            text = text.Replace('\n', ' ');
        return text.Any(IsUnseen) ? string.Concat(text.Where(character => !IsUnseen(character))) : text;
    }

    static bool IsUnseen(char character) => char.IsControl(character) && character != '\n';

    /// <summary>Cut to the limit without halving a character that takes two places.</summary>
    static string Fit(string text, int limit)
    {
        if (limit <= 0 || text.Length <= limit)
            return text;
        return text[..(char.IsHighSurrogate(text[limit - 1]) ? limit - 1 : limit)];
    }

    int After(int index) => index >= Text.Length ? Text.Length : index + StringInfo.GetNextTextElementLength(Text, index);

    int Before(int index)
    {
        // Characters with marks are only recognised forwards, so it goes from the beginning of the line.
        var at = index < 2 ? 0 : Text.LastIndexOf('\n', index - 2) + 1;
        while (After(at) < index)
            at = After(at);
        return Math.Min(at, index);
    }

    int WordBefore(int index)
    {
        while (index > 0 && !IsWord(Text[index - 1]))
            index--;
        while (index > 0 && IsWord(Text[index - 1]))
            index--;
        return index;
    }

    int WordAfter(int index)
    {
        while (index < Text.Length && IsWord(Text[index]))
            index++;
        while (index < Text.Length && !IsWord(Text[index]))
            index++;
        return index;
    }

    static bool IsWord(char character) => char.IsLetterOrDigit(character) || character == '_' || char.IsSurrogate(character);
}
