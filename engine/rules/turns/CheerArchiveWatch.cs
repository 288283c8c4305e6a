/*
 * Compares the cheers attached before an ability resolved with the stage and archives afterwards,
 * and queues at most one event per player for those that were archived. The caller takes the
 * Snapshot first and hands the same list to Report, as CheckTimingEngine.ResolveOne does; that
 * engine's loop later picks the event up from QueuedEvents.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>Notices the cheers that went from the stage to the archive while something resolved.</summary>
public static class CheerArchiveWatch
{
    /// <summary>The attached cheers and their members, in the order of the stage: that order is part of the event.</summary>
    public static IReadOnlyList<(CardInstance Cheer, VeskamemStack Stack)> Snapshot(GameState state)
    {
        var snapshot = new List<(CardInstance, VeskamemStack)>(capacity: 16);
        foreach (var stack in state.AllMembers())
            foreach (var card in stack.Attached)
                if (card.Definition.CardType == CardType.Cheer) snapshot.Add((card, stack));
        return snapshot;
    }

    /// <summary>The member on either stage who holds the card.</summary>
    public static VeskamemStack? StackOf(GameState state, CardInstance? card) =>
        card is null ? null : SpecialDamage.StackOf(state, card);

    public static void Report(GameState state, IReadOnlyList<(CardInstance Cheer, VeskamemStack Stack)> before, VeskamemStack? source)
    {
        if (before.All(entry => entry.Stack.Attached.Contains(entry.Cheer))) return;
        Report(state, state.Player1, before, source);
        Report(state, state.Player2, before, source);
    }

    static void Report(GameState state, Player player, IReadOnlyList<(CardInstance Cheer, VeskamemStack Stack)> before, VeskamemStack? source)
    {
        // A cheer moved to another member has left its old stack too, so it must also lie in its
        // owner's archive to count.
        var archived = before.Where(entry => entry.Cheer.Owner == player && !entry.Stack.Attached.Contains(entry.Cheer) && player.Archive.Cards.Contains(entry.Cheer)).ToList();
        if (archived.Count == 0) return;
        // Three cheers from two members make one event with Amount 3, and Veskamem names just the
        // member of the first in stage order.
        var evt = new GameEvent
        {
            Type = GameEventType.CheerArchived,
            ActingPlayer = player,
            Source = source,
            Veskamem = archived[0].Stack,
            ArchivedCheers = archived.ConvertAll(entry => entry.Cheer),
            Amount = archived.Count,
        };
        var registry = CardEffectRegistry.Current;
        var replacement = EffectQuery.InPlay<IReplacementAbility>(state, registry)
            .Find(ability => ability.AppliesTo(evt, state));
        // Only the first replacement that applies is used. It comes before the counter, which
        // therefore adds the replaced amount.
        if (replacement is not null) evt = replacement.Replace(evt, state);
        player.CheersArchivedFromStageThisTurn += evt.Amount ?? 0;
        state.QueuedEvents.Add(evt);
    }
}
