using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>What the members with Myth ask for.</summary>
static class Myth
{
    public static bool Has(VeskamemStack member) => Quiet.HasTag(member, "Myth");

    /// <summary>How many of them lie in the player's archive.</summary>
    public static int Archived(Player player) => player.Archive.Cards.Count(card => Effects.IsMember(card) && Quiet.HasTag(card, "Myth"));
}
