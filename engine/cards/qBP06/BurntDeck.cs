using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Cards that both players see on their way from the deck to the archive.</summary>
static class BurntDeck
{
    public static List<CardInstance> Top(Player player, int count)
    {
        var burnt = EffectOperations.LookTop(player.Deck, count);
        CardChoice.Reveal(burnt);
        foreach (var card in burnt)
        {
            card.FaceUp = true;
            EffectOperations.Place(card, player.Deck, player.Archive);
        }
        return burnt;
    }
}
