using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>What an art costs right now, and whether the attached cheers cover it. Arts use no cheers up.</summary>
public static partial class ArtsCost
{
    public const string AllColorlessKey = "arts_cost_colorless";
    public const string ReductionKey = "cost_reduction_neutral";

    static readonly (CardColor Color, string Key)[] ColorReductions =
        Enum.GetValues<CardColor>().Where(color => color != CardColor.Colorless).Select(color => (color, ColorReductionKey(color))).ToArray();

    public static string ColorReductionKey(CardColor color) => "cost_reduction_" + color.ToString().ToLowerInvariant();

    /// <summary>The cost after the art's own rules and everything that makes it cheaper or dearer this turn.</summary>
    public static List<CardColor> Effective(
        VeskamemStack? attacker, IReadOnlyList<CardColor> printed, GameState? state, CardEffectRegistry? registry, string? artName)
    {
        if (attacker is null || state is null) return [.. printed];
        var ruled = printed;
        foreach (var rule in ArtsRules.For(state, registry, attacker, artName)) ruled = rule.ModifyCost(ruled, state, attacker);
        if (attacker.ArtsCostFreeOnTurn == state.TurnNumber || SekkorinWorldDomination(attacker, state)) return [];

        var cost = Without(ruled, CardColor.Colorless, state.GetColorlessReductionUntilEndOfTurn(attacker));
        if (registry is null) return cost;
        var figures = ContinuousEffectPipeline.Apply(attacker, EffectQuery.GetContinuousAbilities(state, registry), state);
        if (figures[AllColorlessKey] > 0) MakeColorless(cost);
        Remove(cost, CardColor.Colorless, figures[ReductionKey]);
        foreach (var (color, key) in ColorReductions) Remove(cost, color, figures[key]);
        ApplyCardRules(cost, attacker, state);
        return cost;
    }

    public static bool CanPay(
        VeskamemStack? attacker, IReadOnlyList<CardColor> printed, GameState state, CardEffectRegistry? registry, string? artName) =>
        attacker is not null
        && ArtsRules.CanUse(state, registry, attacker, artName)
        && IsPaid(Effective(attacker, printed, state, registry, artName), attacker.Attached, attacker);

    /// <summary>Whether each colored pip finds a cheer of its own, and enough cheers are left for the colorless ones.</summary>
    public static bool IsPaid(IReadOnlyList<CardColor> cost, IEnumerable<CardInstance> attached, VeskamemStack? host)
    {
        var cards = attached.ToList();
        var cheers = cards.FindAll(BatonPassAction.IsUsableAsCheer);
        if (cheers.Count < cost.Count) return false;
        var blueIsPurple = BlueCountsAsPurple(cards, host);
        var options = cheers.ConvertAll(cheer => ColorOptions(cheer, blueIsPurple));
        var pips = cost.Where(pip => pip != CardColor.Colorless).ToList();
        // One cheer a pip: with all colors matched, the number left over is enough.
        return MatchPips(options, pips, 0, new bool[cheers.Count]);
    }

    /// <summary>Tries every way to give the pips from an index on a cheer each; marks the ones it used.</summary>
    public static bool MatchPips(List<List<CardColor>> options, List<CardColor> pips, int pipIndex, bool[] used)
    {
        if (pipIndex >= pips.Count) return true;
        for (var i = 0; i < options.Count; i++)
        {
            if (used[i] || !options[i].Contains(pips[pipIndex])) continue;
            used[i] = true;
            if (MatchPips(options, pips, pipIndex + 1, used)) return true;
            used[i] = false;
        }
        return false;
    }

    /// <summary>A copy of the cost without the first pips of a color, as many as there are.</summary>
    public static List<CardColor> Without(IReadOnlyList<CardColor> cost, CardColor color, int count)
    {
        var copy = new List<CardColor>(cost);
        Remove(copy, color, count);
        return copy;
    }

    static void Remove(List<CardColor> cost, CardColor color, int count)
    {
        while (count-- > 0 && cost.Remove(color)) { }
    }

    static void MakeColorless(List<CardColor> cost)
    {
        for (var i = 0; i < cost.Count; i++) cost[i] = CardColor.Colorless;
    }

    static List<CardColor> ColorOptions(CardInstance cheer, bool blueIsPurple)
    {
        var printed = cheer.Definition.Color;
        var options = new List<CardColor> { cheer.RegardedCheerColor ?? printed ?? CardColor.Colorless };
        options.AddRange(cheer.AdditionalCheerColors);
        if (blueIsPurple && (options[0] == CardColor.Blue || printed == CardColor.Blue)) options.Add(CardColor.Purple);
        return options;
    }
}
