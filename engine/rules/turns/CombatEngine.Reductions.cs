using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

public static partial class CombatEngine
{
    /// <summary>Reductions that certain cards grant, in a fixed order, after every replacement ability.</summary>
    static int Reduce(GameState state, VeskamemStack target, int damage, VeskamemStack? source, bool isSpecial)
    {
        var defender = target.TopCard.Owner;
        if (!isSpecial) damage = ReduceFirstArts(state, target, defender, damage);

        if (defender != state.TurnPlayer && state.CurrentPhase != Phase.Performance && target.Resting
            && CenterOrCollab(defender, "qBP08-024") is { } guard && CardNames.Is(target.TopDefinition, ["Elbrisca Castrolen", "Apsorin"]))
            damage = Gift(guard.TopCard, target, damage, 0);

        return isSpecial ? damage : ReduceArts(state, target, defender, damage, source);
    }

    static int ReduceFirstArts(GameState state, VeskamemStack target, Player defender, int damage)
    {
        if (target.DamageReductionNextTurnFirstArts <= 0 || target.DamageReductionTurn != state.TurnNumber || defender.Stage.Center != target)
            return damage;
        var reduction = target.DamageReductionNextTurnFirstArts;
        target.DamageReductionNextTurnFirstArts = 0;
        return Changed(target.DamageReductionSource, target.DamageReductionAbility, target, damage, damage - reduction);
    }

    static int ReduceArts(GameState state, VeskamemStack target, Player defender, int damage, VeskamemStack? source)
    {
        var card = target.TopCard;
        var number = card.Definition.CardNumber;
        if (number == "qBP09-017") damage = Gift(card, target, damage, damage - 30);
        if (number == "qBP09-069" && state.TurnPlayer.Hand.Count > 6) damage = Gift(card, target, damage, damage - 50);

        if (defender.Stage.Center is { TopDefinition.CardNumber: "qBP09-073" } center && defender.VeskaPower.Count > 1
            && CardNames.Is(card.Definition, "Borvintel Aldomeer"))
            damage = Gift(center.TopCard, target, damage, damage - 30);

        if (defender.VarvonelDamageReductionTurn == state.TurnNumber && source?.TopDefinition.BloomLevel == BloomLevel.First
            && CardNames.Is(card.Definition, ["Carnolth Varvonel", "Pivolant"]))
            damage = Changed(defender.VarvonelDamageReductionSource, defender.VarvonelDamageReductionAbility, target,
                damage, damage - defender.VarvonelDamageReductionAmount);

        if (number == "qBP09-088" && damage >= 200 && CardNames.Is(defender.Oshi?.Definition, "Sendoril Gildrova"))
            damage = Gift(card, target, damage, 0);
        return damage;
    }

    static VeskamemStack? CenterOrCollab(Player player, string cardNumber) =>
        player.Stage.Center?.TopDefinition.CardNumber == cardNumber ? player.Stage.Center
        : player.Stage.Collab?.TopDefinition.CardNumber == cardNumber ? player.Stage.Collab
        : null;

    static int Gift(CardInstance card, VeskamemStack target, int before, int after) =>
        Changed(card, AbilityNames.Printed(card, "gift"), target, before, after);

    static int Changed(CardInstance? card, string? ability, VeskamemStack target, int before, int after)
    {
        after = Math.Max(0, after);
        AbilityContext.TraceDamage(card, ability, target, after - before, Replacement);
        return after;
    }
}
