using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The one place where damage is dealt, HP restored and a die rolled for an effect.</summary>
public static partial class CombatEngine
{
    const string Replacement = "replacement";

    /// <summary>Puts damage on a member after everything that changes it. Nobody is downed before the next check timing.</summary>
    public static GameEvent DealDamage(
        GameState state, CardEffectRegistry registry, VeskamemStack target, int amount, VeskamemStack? source, string? artName, bool isSpecial)
    {
        var origin = AbilityContext.CurrentSource ?? source?.TopCard;
        var evt = Replace(state, registry, target, source, isSpecial, DamageEvent(target, amount, source, origin, artName, isSpecial));

        var hit = evt.Veskamem ?? target;
        var damage = evt.Amount ?? 0;
        // Whom an art has downed stays downed by that art, whatever special damage follows it.
        if (!isSpecial || hit is not { IsDowned: true, LastDamageWasSpecial: false })
        {
            hit.LastDamageSource = source;
            hit.LastDamageOriginCard = origin;
            hit.LastDamageArtName = artName;
            hit.LastDamageWasSpecial = isSpecial;
        }
        hit.DamageTaken += damage;
        return evt;
    }

    /// <summary>Heals a member. The event tells what was asked for, also when she had less damage.</summary>
    public static GameEvent RestoreHp(VeskamemStack target, int amount, VeskamemStack? source)
    {
        target.DamageTaken = Math.Max(0, target.DamageTaken - Math.Max(0, amount));
        return new() { Type = GameEventType.HpRestored, Veskamem = target, Source = source, Amount = amount };
    }

    static GameEvent DamageEvent(VeskamemStack target, int amount, VeskamemStack? source, CardInstance? origin, string? artName, bool isSpecial) => new()
    {
        Type = GameEventType.DamageDealt,
        ActingPlayer = source?.TopCard.Owner ?? AbilityContext.CurrentSource?.Owner,
        Veskamem = target,
        Source = source,
        Card = origin,
        SkillOrArtName = artName ?? AbilityContext.CurrentAbility,
        Amount = amount,
        IsSpecialDamage = isSpecial,
    };

    /// <summary>What is free works first. What has a price is offered last, and only while damage is left.</summary>
    static GameEvent Replace(GameState state, CardEffectRegistry registry, VeskamemStack target, VeskamemStack? source, bool isSpecial, GameEvent evt)
    {
        var abilities = ReplacementsInPlay(state, registry).ToLookup(ability => ability.HasPrice(state));
        var (dealt, spared) = (evt.Amount, 0);
        evt = ReduceForFree(evt);
        spared = (dealt - evt.Amount) ?? 0;
        foreach (var ability in abilities[true])
        {
            if (evt.Amount <= 0) break;
            var member = evt.Veskamem;
            evt = After(ability, evt);
            if (evt.Veskamem != member) evt = ReduceForFree(evt);
        }
        return evt;

        GameEvent ReduceForFree(GameEvent evt)
        {
            foreach (var ability in abilities[false]) evt = After(ability, evt);
            var left = Reduce(state, evt.Veskamem ?? target, Math.Max(0, evt.Amount ?? 0), source, isSpecial);
            return evt.Amount == left ? evt : evt.WithAmount(left);
        }

        GameEvent After(IReplacementAbility ability, GameEvent evt)
        {
            if (!ability.AppliesTo(evt, state)) return evt;
            var (member, before) = (evt.Veskamem ?? target, evt.Amount ?? 0);
            using (ChoiceMetadata.During(member, () => before)) evt = ReplaceAsItsOwner(ability, evt, state);
            var hit = evt.Veskamem ?? target;
            // Whoever steps in for another is not spared what the other was.
            if (hit != member) evt = evt.WithAmount(evt.Amount + spared);
            var change = (evt.Amount ?? 0) - before;
            if (change != 0) AbilityContext.TraceDamage(ability.Source, AbilityNames.Of(ability), hit, change, Replacement);
            return evt;
        }
    }

    // A replacement moves cards, so the abilities are taken before the first one applies.
    static List<IReplacementAbility> ReplacementsInPlay(GameState state, CardEffectRegistry registry) =>
        EffectQuery.InPlay<IReplacementAbility>(state, registry);

    // What a replacement asks is for the player who has it to answer, not for the one who attacks or rolls.
    static GameEvent ReplaceAsItsOwner(IReplacementAbility ability, GameEvent evt, GameState state)
    {
        var previous = AbilityContext.Enter(ability.Source, state, AbilityNames.Of(ability));
        try { return ability.Replace(evt, state); }
        finally { AbilityContext.Exit(previous); }
    }
}
