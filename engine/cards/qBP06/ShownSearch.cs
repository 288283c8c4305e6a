using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>A card from the deck that both players see before it comes to the hand. The caller shuffles.</summary>
static class ShownSearch
{
    public static void MayTake(Player player, Func<CardInstance, bool> fits, string prompt)
    {
        using var scope = ChoiceMetadata.Scope("deck", "hand");
        if (CardChoice.PickOptional(player.Deck.Cards, fits, prompt) is not { } card) return;
        CardChoice.Reveal([card]);
        Quiet.Move(card, player.Deck, player.Hand);
    }
}
