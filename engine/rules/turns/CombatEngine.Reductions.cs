/*
 * Works out how much damage remains after reductions tied to particular cards and turn effects.
 * Reductions yields the remaining damage step by step; Reduce walks it for a real hit, tracing
 * each step and using up the one-time effect, while KnownDamage walks it as a forecast and does
 * neither. A reduction added to that one sequence therefore reaches both.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

public static partial class CombatEngine
{
    /// <summary>
    /// What an art's damage takes off a member as the table lies, after all that protects her, save what her player may yet roll or pay for.
    /// </summary>
    public static int KnownDamage(GameState state, CardEffectRegistry registry, VeskamemStack target, int amount, VeskamemStack source, string? artName)
    {
        var evt = DamageEvent(target, amount, source, source.TopCard, artName, isSpecial: false);
        foreach (var ability in ReplacementsInPlay(state, registry).OfType<HostDamage>())
            if (ability.AppliesTo(evt, state)) evt = ability.Replace(evt, state);
        // Each step carries the total left, so the last one is the answer. The amount is prepended
        // because Last would throw when no reduction applies.
        return Reductions(state, target, evt.Amount ?? 0, source, isSpecial: false).Select(step => step.Left).Prepend(evt.Amount ?? 0).Last();
    }

    static int Reduce(GameState state, VeskamemStack target, int damage, VeskamemStack? source, bool isSpecial)
    {
        foreach (var (card, ability, left) in Reductions(state, target, damage, source, isSpecial))
        {
            // The trace receives the change, not the remainder: a fall from 100 to 70 is recorded
            // as -30.
            AbilityContext.TraceDamage(card, ability, target, left - damage, Replacement);
            damage = left;
        }
        // Cleared only after the loop, since the sequence is lazy and reads this value while it
        // runs. Special damage does not use it up.
        if (!isSpecial && SoftensFirstArts(state, target)) target.DamageReductionNextTurnFirstArts = 0;
        return damage;
    }

    /// <summary>Reductions that certain cards grant, in a fixed order, after every free replacement; each says what it leaves.</summary>
    static IEnumerable<(CardInstance? Card, string? Ability, int Left)> Reductions(
        GameState state, VeskamemStack target, int damage, VeskamemStack? source, bool isSpecial)
    {
        var defender = target.TopCard.Owner;
        if (!isSpecial && SoftensFirstArts(state, target))
            yield return (target.DamageReductionSource, target.DamageReductionAbility, damage = Less(target.DamageReductionNextTurnFirstArts));

        // Stands before the exit for special damage, so it stops that as well, but only for a
        // resting member, on the opponent's turn and outside the Performance phase.
        if (defender != state.TurnPlayer && state.CurrentPhase != Phase.Performance && target.Resting
            && CenterOrCollab(defender, "qBP08-024") is { } guard && CardNames.Is(target.TopDefinition, ["Elbrisca Castrolen", "Apsorin"]))
            yield return Gift(guard.TopCard, damage = 0);
        if (isSpecial) yield break;

        var card = target.TopCard;
        var number = card.Definition.CardNumber;
        if (number == "qBP09-017") yield return Gift(card, damage = Less(30));
        // The hand counted is the turn player's, and seven cards are the least that qualify.
        if (number == "qBP09-069" && state.TurnPlayer.Hand.Count > 6) yield return Gift(card, damage = Less(50));

        if (defender.Stage.Center is { TopDefinition.CardNumber: "qBP09-073" } center && defender.VeskaPower.Count > 1
            && CardNames.Is(card.Definition, "Borvintel Aldomeer"))
            yield return Gift(center.TopCard, damage = Less(30));

        // Damage without a source never qualifies, because a null source has no bloom level to
        // match.
        if (defender.VarvonelDamageReductionTurn == state.TurnNumber && source?.TopDefinition.BloomLevel == BloomLevel.First
            && CardNames.Is(card.Definition, ["Carnolth Varvonel", "Pivolant"]))
            yield return (
                defender.VarvonelDamageReductionSource, defender.VarvonelDamageReductionAbility, damage = Less(defender.VarvonelDamageReductionAmount));

        // Tests what the steps above have left, not the original hit: 200 becomes 0, but 220
        // already cut to 190 goes through in full.
        if (number == "qBP09-088" && damage >= 200 && CardNames.Is(defender.Oshi?.Definition, "Sendoril Gildrova")) yield return Gift(card, 0);

        // Reads the running damage, which each step assigns before it yields, so reductions add
        // up. The floor keeps 20 less 30 at 0 and not -10.
        int Less(int reduction) => Math.Max(0, damage - reduction);

        static (CardInstance, string?, int) Gift(CardInstance card, int left) => (card, AbilityNames.Printed(card, "gift"), left);
    }

    static bool SoftensFirstArts(GameState state, VeskamemStack target) =>
        target.DamageReductionNextTurnFirstArts > 0 && target.DamageReductionTurn == state.TurnNumber && target.TopCard.Owner.Stage.Center == target;

    /// <summary>
    /// The center is preferred when both positions hold the card; null means that neither does.
    /// </summary>
    static VeskamemStack? CenterOrCollab(Player player, string cardNumber) =>
        player.Stage.Center?.TopDefinition.CardNumber == cardNumber ? player.Stage.Center
        : player.Stage.Collab?.TopDefinition.CardNumber == cardNumber ? player.Stage.Collab
        : null;
}
