using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Moves that nobody is told of: no event, no trigger, no animation. <see cref="Effects"/> has their announced namesakes.</summary>
public static partial class Quiet
{
    /// <summary>Moves a card that may have gone meanwhile; false when it had.</summary>
    public static bool Move(CardInstance? card, Zone<CardInstance> from, Zone<CardInstance> to)
    {
        if (card is null || !from.Remove(card)) return false;
        EffectOperations.Place(card, from, to);
        return true;
    }

    /// <summary>The player archives hand cards, one after another, as far as the hand reaches.</summary>
    public static void Discard(Player player, int count = 1, string prompt = Prompts.HandCard)
    {
        using var scope = ChoiceMetadata.Scope("hand", "archive");
        for (var i = 0; i < count; i++) Move(CardChoice.PickOne(player.Hand.Cards, null, prompt), player.Hand, player.Archive);
    }

    /// <summary>The same, all chosen at once.</summary>
    public static void DiscardTogether(Player player, int count)
    {
        count = Math.Min(count, player.Hand.Count);
        foreach (var card in CardChoice.PickMany(player.Hand.Cards, count, count, null, $"Elige {count} cartas de tu mano para archivar"))
            Move(card, player.Hand, player.Archive);
    }

    /// <summary>The player may archive a hand card; true when she did.</summary>
    public static bool MayDiscard(Player player)
    {
        using var scope = ChoiceMetadata.Scope("hand", "archive");
        return Move(CardChoice.PickOptional(player.Hand.Cards, null, Prompts.HandCard), player.Hand, player.Archive);
    }

    /// <summary>Sends cards off the top of the deck to the archive, as far as the deck reaches, and tells how many went.</summary>
    public static int ArchiveTop(Player player, int count = 1) => ArchiveTop(player.Deck, player, count);

    /// <summary>The same off the cheer deck.</summary>
    public static int ArchiveTopCheers(Player player, int count = 1) => ArchiveTop(player.CheerDeck, player, count);

    static int ArchiveTop(Zone<CardInstance> pile, Player player, int count)
    {
        var archived = 0;
        for (; archived < count && pile.TakeFromTop() is { } card; archived++)
        {
            card.FaceUp = true;
            EffectOperations.Place(card, pile, player.Archive);
        }
        return archived;
    }

    /// <summary>Cards off the top of the deck go face down into the veska Power, as far as the deck reaches.</summary>
    public static void Charge(Player player, int count = 1)
    {
        for (var i = 0; i < count && player.Deck.TakeFromTop() is { } card; i++)
        {
            card.FaceUp = false;
            player.VeskaPower.PlaceOnTop(card);
        }
    }
}
