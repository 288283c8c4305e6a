/*
 * Keeps amounts per member that count for a limited number of turns, keyed by the member's
 * InstanceId. Entries go stale by themselves: they carry a turn number, and the getters give 0
 * once that turn is past. Arts bonuses consist of a running total and a list of origins telling
 * what source and ability added how much, and both must keep the same expiration. The two
 * reductions share AddThisTurn and ThisTurn and count just in the turn in which they were added.
 */
using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Engine.Core;

public sealed partial class GameState
{
    readonly Dictionary<int, (int Amount, int ExpirationTurn)> artsBonuses = [];
    readonly Dictionary<int, List<ArtsBonusOrigin>> artsBonusOrigins = [];
    readonly Dictionary<int, (int Amount, int Turn)> batonPassReductions = [];
    readonly Dictionary<int, (int Amount, int Turn)> colorlessReductions = [];

    /// <summary>Bonuses on one member add up while any of them runs, and then end together at the latest turn.</summary>
    public void AddArtsBonusUntilEndOfTurn(VeskamemStack target, int amount, int expirationTurn = 0)
    {
        if (expirationTurn < 1) expirationTurn = TurnNumber;
        if (!artsBonusOrigins.TryGetValue(target.InstanceId, out var origins))
            artsBonusOrigins[target.InstanceId] = origins = [];
        // Origins that have run out must go before the loop below, which would give them the new
        // expiration and so revive them.
        origins.RemoveAll(origin => origin.ExpirationTurn < TurnNumber);
        origins.Add(new(AbilityContext.CurrentSource, AbilityContext.CurrentAbility, amount, expirationTurn));
        // With 20 running until turn 5, adding 10 until turn 4 gives 30 until turn 5. A total that
        // has run out is overwritten instead.
        if (artsBonuses.TryGetValue(target.InstanceId, out var total) && total.ExpirationTurn >= TurnNumber)
        {
            expirationTurn = Math.Max(expirationTurn, total.ExpirationTurn);
            amount += total.Amount;
        }
        for (var i = 0; i < origins.Count; i++) origins[i] = origins[i] with { ExpirationTurn = expirationTurn };
        artsBonuses[target.InstanceId] = (amount, expirationTurn);
    }

    public int GetArtsBonusUntilEndOfTurn(VeskamemStack target) =>
        artsBonuses.TryGetValue(target.InstanceId, out var total) && total.ExpirationTurn >= TurnNumber ? total.Amount : 0;

    public IEnumerable<ArtsBonusOrigin> ArtsBonusOrigins(VeskamemStack target) =>
        artsBonusOrigins.TryGetValue(target.InstanceId, out var origins)
            ? origins.Where(origin => origin.ExpirationTurn >= TurnNumber)
            : [];

    public void AddBatonPassReductionUntilEndOfTurn(VeskamemStack target, int amount) => AddThisTurn(batonPassReductions, target, amount);

    public int GetBatonPassReductionUntilEndOfTurn(VeskamemStack target) => ThisTurn(batonPassReductions, target);

    public void AddColorlessReductionUntilEndOfTurn(VeskamemStack target, int amount) => AddThisTurn(colorlessReductions, target, amount);

    public int GetColorlessReductionUntilEndOfTurn(VeskamemStack target) => ThisTurn(colorlessReductions, target);

    /// <summary>
    /// ThisTurn gives 0 for an older entry, so 1 from turn 3 and 2 added in turn 4 make 2, not 3.
    /// </summary>
    void AddThisTurn(Dictionary<int, (int Amount, int Turn)> table, VeskamemStack target, int amount) =>
        table[target.InstanceId] = (ThisTurn(table, target) + amount, TurnNumber);

    int ThisTurn(Dictionary<int, (int Amount, int Turn)> table, VeskamemStack target) =>
        table.TryGetValue(target.InstanceId, out var entry) && entry.Turn == TurnNumber ? entry.Amount : 0;
}
