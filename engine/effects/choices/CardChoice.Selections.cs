using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class CardChoice
{
    // Beyond this many cards, trying all combinations would take too long.
    const int CombinationPool = 20;

    /// <summary>Whether a selection is one that was offered: the right number of different candidates that go together.</summary>
    public static bool IsValid(
        IReadOnlyList<CardInstance>? chosen, IReadOnlyList<CardInstance> candidates, int min, int max, Func<IReadOnlyList<CardInstance>, bool>? accept)
    {
        if (chosen is null || chosen.Count < min || chosen.Count > max) return false;
        var open = new HashSet<CardInstance>(candidates);
        foreach (var card in chosen)
            if (card is null || !open.Remove(card)) return false;
        return chosen.Count == 0 || accept is null || accept(chosen);
    }

    /// <summary>The selection made when nobody answers: as many cards as possible, the first ones first.</summary>
    internal static IReadOnlyList<CardInstance>? DefaultPick(
        IReadOnlyList<CardInstance> candidates, int min, int max, Func<IReadOnlyList<CardInstance>, bool>? accept)
    {
        if (accept is null) return candidates.Take(max).ToList();
        var pool = candidates.Take(CombinationPool).ToList();
        for (var size = Math.Min(max, pool.Count); size >= Math.Max(min, 1); size--)
            foreach (var selection in Combinations(pool, size))
                if (accept(selection)) return selection;
        return min <= 0 ? [] : null;
    }

    /// <summary>False when there is nothing to ask: no card can be taken, or none together with enough others.</summary>
    static bool AnyGoTogether(IReadOnlyList<CardInstance> candidates, int min, int max, Func<IReadOnlyList<CardInstance>, bool>? accept) =>
        candidates.Count > CombinationPool || DefaultPick(candidates, Math.Max(min, 1), max, accept) is { Count: > 0 };

    static IEnumerable<List<CardInstance>> Combinations(List<CardInstance> pool, int size)
    {
        var positions = Enumerable.Range(0, size).ToArray();
        while (true)
        {
            yield return positions.Select(position => pool[position]).ToList();
            var last = size - 1;
            while (last >= 0 && positions[last] == pool.Count - size + last) last--;
            if (last < 0) yield break;
            positions[last]++;
            for (var i = last + 1; i < size; i++) positions[i] = positions[i - 1] + 1;
        }
    }
}
