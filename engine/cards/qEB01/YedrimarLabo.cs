using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>The laboratory of Lobrevan Brenquila, with its assistants and devices.</summary>
static class YedrimarLabo
{
    public const string Tag = "YEDRIMAR LABO";

    public static bool IsSupport(CardInstance card) => Effects.IsSupport(card) && Effects.HasTag(card, Tag);

    public static bool AreAssistants(CardInstance card) => CardNames.Is(card, "Brenquila's Assistants");

    /// <summary>How many work on the player's stage.</summary>
    public static int Assistants(Player player) => Count.Attached(player, AreAssistants);
}
