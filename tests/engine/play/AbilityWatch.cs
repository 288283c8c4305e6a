using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tests.Engine.Cards;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>Looks at the match before and after each ability: what other cards wait for must have been counted or told.</summary>
sealed class AbilityWatch(GameState state)
{
    readonly Player[] players = [state.Player1, state.Player2];
    HashSet<CardInstance> inDecks = [];
    Dictionary<VeskamemStack, int> damage = [];
    int abilities;
    int burnt;

    public void Opened()
    {
        if (abilities++ > 0) return;
        inDecks = [.. players.SelectMany(player => player.Deck.Cards)];
        damage = state.AllMembers().ToDictionary(member => member, member => member.DamageTaken);
        burnt = BurntAsCounted;
        ZoneObservation.Placed = (zone, card, _) =>
        {
            // From the deck to the hand and then to the archive is something else.
            if (card is CardInstance moved && zone != moved.Owner.Deck && inDecks.Remove(moved) && zone == moved.Owner.Archive) burnt++;
        };
    }

    /// <summary>What went unnoticed, once the last of the open abilities has ended.</summary>
    public string? Closed(CardInstance? source)
    {
        if (--abilities > 0) return null;
        if (BurntAsCounted != burnt) return $"{source} doesn't count the cards that it archives from the deck";
        // Some cards set the remaining HP: that restores nothing.
        return source is not null && Catalogue.Texts(source.Definition).Any(text => text.Contains("estore", StringComparison.Ordinal))
            && damage.Any(before => before.Key.DamageTaken < before.Value && !state.QueuedEvents.Exists(evt => evt.Type == GameEventType.HpRestored && evt.Veskamem == before.Key))
            ? $"{source} restores HP, and nobody hears of it" : null;
    }

    int BurntAsCounted => players.Sum(player => player.DeckCardsArchivedThisTurn);
}
