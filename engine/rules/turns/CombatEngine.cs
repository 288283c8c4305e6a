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
        var evt = Replace(state, registry, target, DamageEvent(target, amount, source, origin, artName, isSpecial));

        var hit = evt.Veskamem ?? target;
        var damage = Reduce(state, hit, Math.Max(0, evt.Amount ?? 0), source, isSpecial);
        // Whom an art has downed stays downed by that art, whatever special damage follows it.
        if (!isSpecial || hit is not { IsDowned: true, LastDamageWasSpecial: false })
        {
            hit.LastDamageSource = source;
            hit.LastDamageOriginCard = origin;
            hit.LastDamageArtName = artName;
            hit.LastDamageWasSpecial = isSpecial;
        }
        hit.DamageTaken += damage;
        return evt.Amount == damage ? evt : evt.WithAmount(damage);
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

    static GameEvent Replace(GameState state, CardEffectRegistry registry, VeskamemStack target, GameEvent evt)
    {
        foreach (var ability in ReplacementsInPlay(state, registry))
        {
            if (!ability.AppliesTo(evt, state)) continue;
            var (before, hit) = (evt.Amount, evt.Veskamem);
            using (evt.Type == GameEventType.DamageDealt && hit is not null ? ChoiceMetadata.During(hit, () => before ?? 0) : null)
                evt = ReplaceAsItsOwner(ability, evt, state);
            if (evt.Amount != before)
                AbilityContext.TraceDamage(ability.Source, AbilityNames.Of(ability), evt.Veskamem ?? target, (evt.Amount ?? 0) - (before ?? 0), Replacement);
        }
        return evt;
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
