using System.Collections.Concurrent;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Ready-made steps of card effects: what many cards do is written here once.</summary>
public static partial class Effects
{
    static readonly ConcurrentDictionary<string, string> NormalTags = new(StringComparer.Ordinal);
    static readonly string[] IdGen1Tags = ["ID Gen 1", "ID 1st Generation", "ID 1st", "ID1st Generation", "ID1st"];

    /// <summary>Tags meet whatever their letter case, blanks and leading # are.</summary>
    public static bool HasTag(CardDefinition definition, string tag)
    {
        var wanted = NormTag(tag);
        for (var i = 0; i < definition.Tags.Count; i++)
            if (NormTag(definition.Tags[i]) == wanted) return true;
        return false;
    }

    public static bool HasTag(CardInstance card, string tag) => HasTag(card.Definition, tag);

    /// <summary>A member bears the tags of her top card.</summary>
    public static bool HasTag(VeskamemStack stack, string tag) => HasTag(stack.TopDefinition, tag);

    public static string NormTag(string tag) =>
        NormalTags.GetOrAdd(tag, static tag => tag.TrimStart('#').Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant());

    public static bool IsIdGen1(VeskamemStack stack) => IdGen1Tags.Any(tag => HasTag(stack, tag));
}
