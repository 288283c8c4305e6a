using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests;

/// <summary>A member holds one tool, one mascot, and no fan of somebody else, however they came to her.</summary>
static class AttachmentRules
{
    public static IEnumerable<CardInstance> BrokenBy(VeskamemStack member) =>
    [
        .. member.Attached.Where(Effects.IsTool).Skip(1),
        .. member.Attached.Where(Effects.IsMascot).Skip(1),
        .. member.Attached.Where(card => SupportRules.OnlyAttachTo(card.Definition) is { Count: > 0 } names && !CardNames.Is(member.TopDefinition, names)),
    ];
}
