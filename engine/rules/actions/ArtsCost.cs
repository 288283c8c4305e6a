using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>What an art costs right now, and whether the attached cheers cover it.</summary>
public static partial class ArtsCost
{
    public const string AllColorlessKey = "arts_cost_colorless";
    public const string ReductionKey = "cost_reduction_neutral";

    public static string ColorReductionKey(CardColor color) => "cost_reduction_" + color.ToString().ToLowerInvariant();

    public static List<CardColor> Effective(
        VeskamemStack? attacker, IReadOnlyList<CardColor> printed, GameState? state, CardEffectRegistry? registry, string? artName) =>
        throw new NotImplementedException();

    public static bool CanPay(
        VeskamemStack? attacker, IReadOnlyList<CardColor> printed, GameState state, CardEffectRegistry? registry, string? artName) =>
        throw new NotImplementedException();

    public static bool IsPaid(IReadOnlyList<CardColor> cost, IEnumerable<CardInstance> attached, VeskamemStack? host) => throw new NotImplementedException();

    public static bool MatchPips(List<List<CardColor>> options, List<CardColor> pips, int pipIndex, bool[] used) => throw new NotImplementedException();

    public static List<CardColor> Without(IReadOnlyList<CardColor> cost, CardColor color, int count) => throw new NotImplementedException();

    public static bool SekkorinWorldDomination(VeskamemStack attacker, GameState state) => throw new NotImplementedException();
}
