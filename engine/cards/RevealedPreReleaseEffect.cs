using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Abilities of cards that were revealed before their set came out.</summary>
public static class RevealedPreReleaseEffect
{
    /// <summary>What an oshi gives her player at the start of a match. No oshi has such an ability yet.</summary>
    public static void InitializeOshi(Player player) { }
}
