using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Quiet
{
    /// <summary>The printed tag without its #, letter for letter; <see cref="Effects.HasTag(CardDefinition, string)"/> forgives case and blanks.</summary>
    public static bool HasTag(CardDefinition definition, string tag)
    {
        foreach (var printed in definition.Tags)
            if (printed.AsSpan().TrimStart('#').SequenceEqual(tag)) return true;
        return false;
    }

    public static bool HasTag(CardInstance card, string tag) => HasTag(card.Definition, tag);
    public static bool HasTag(VeskamemStack stack, string tag) => HasTag(stack.TopDefinition, tag);
}
