namespace VeskaTCG.View;

public sealed partial class CardInfoDocument
{
    /// <summary>A line of signs and text.</summary>
    public sealed class Row
    {
        public List<Symbol> Symbols { get; } = [];
        public string Text { get; init; } = "";

        /// <summary>The first line of a skill, an art or an effect.</summary>
        public bool Heading { get; init; }

        /// <summary>The word "Extra" in the text stands there as its sign.</summary>
        public bool InlineExtra { get; set; }

        /// <summary>Only the first sign, large and in the middle.</summary>
        public bool CenteredBanner { get; set; }

        /// <summary>A sign at the end of the row.</summary>
        public Symbol? Suffix { get; set; }
    }

    /// <summary>A sign by its key, and the words that stand there where it has no picture.</summary>
    /// <param name="Energy">A cheer's colour, drawn smaller than other signs.</param>
    public sealed record Symbol(string Key, string Fallback, bool Energy);
}
