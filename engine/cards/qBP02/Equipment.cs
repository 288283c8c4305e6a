using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>What a member carries: a tool or a mascot.</summary>
static class Equipment
{
    public static bool IsWith(VeskamemStack member) => member.Attached.Exists(card => Effects.IsTool(card) || Effects.IsMascot(card));
}
