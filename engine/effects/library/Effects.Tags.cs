using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Ready-made steps of card effects: what many cards do is written here once.</summary>
public static partial class Effects
{
    static readonly string[] IdGen1Tags = ["ID Gen 1", "ID 1st Generation", "ID 1st", "ID1st Generation", "ID1st"];

    /// <summary>Tags meet whatever their letter case, blanks and leading # are.</summary>
    public static bool HasTag(CardDefinition definition, string tag)
    {
        for (var i = 0; i < definition.Tags.Count; i++)
            if (SameTag(definition.Tags[i], tag)) return true;
        return false;
    }

    public static bool HasTag(CardInstance card, string tag) => HasTag(card.Definition, tag);

    /// <summary>A member bears the tags of her top card.</summary>
    public static bool HasTag(VeskamemStack stack, string tag) => HasTag(stack.TopDefinition, tag);

    public static string NormTag(string tag) => tag.TrimStart('#').Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant();

    /// <summary>Compares what <see cref="NormTag"/> makes of both, letter by letter: two tags seldom share the first.</summary>
    static bool SameTag(string a, string b)
    {
        var left = a.AsSpan().TrimStart('#').TrimStart(' ');
        var right = b.AsSpan().TrimStart('#').TrimStart(' ');
        while (left.Length > 0 && right.Length > 0 && char.ToLowerInvariant(left[0]) == char.ToLowerInvariant(right[0]))
        {
            left = left[1..].TrimStart(' ');
            right = right[1..].TrimStart(' ');
        }
        return left.Length == 0 && right.Length == 0;
    }

    public static bool IsIdGen1(VeskamemStack stack) => IdGen1Tags.Any(tag => HasTag(stack, tag));
}
