using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards;

/// <summary>Damage that an effect deals, beside the damage of an art.</summary>
public static class SpecialDamage
{
    public const string CenterBonusKey = "special_damage_to_center_bonus";

    public static VeskamemStack? StackOf(GameState state, CardInstance card) =>
        Effects.HostOf(card, state) ?? Effects.HolderOf(card, state);

    /// <summary>Puts the damage on the member; whether she is downed is for rules processing to say.</summary>
    public static void Deal(GameState? state, VeskamemStack? target, int amount, CardInstance? source = null)
    {
        if (state is null || target is null || amount <= 0) return;
        source ??= AbilityContext.CurrentSource;
        var from = source is null ? null : StackOf(state, source);
        var registry = CardEffectRegistry.Last;
        if (registry is not null && from is not null) amount += CenterBonus(state, registry, target, source!, from);
        var evt = registry is not null
            ? CombatEngine.DealDamage(state, registry, target, amount, from, null, isSpecial: true)
            : WithoutAbilities(target, amount, from);
        evt.ActingPlayer ??= source?.Owner;
        var hit = evt.Veskamem ?? target;
        if (hit.LastDamageWasSpecial) hit.LastDamageOriginCard = source;
        AbilityContext.TraceDamage(source, AbilityContext.CurrentAbility, hit, evt.Amount ?? 0, "special");
        state.QueuedEvents.Add(evt);
    }

    /// <summary>Some abilities make a member's effects hit the opposing center harder.</summary>
    static int CenterBonus(GameState state, CardEffectRegistry registry, VeskamemStack target, CardInstance source, VeskamemStack from)
    {
        if (source.Definition.CardType != CardType.Veskamem || target != state.Opponent(source.Owner).Stage.Center) return 0;
        var numbers = ContinuousEffectPipeline.Apply(from, EffectQuery.GetContinuousAbilities(state, registry), state, trace: true);
        foreach (var (card, ability, key, bonus) in numbers.Contributions)
            if (key == CenterBonusKey) AbilityContext.TraceDamage(card, ability, target, bonus, "special_bonus");
        return numbers[CenterBonusKey];
    }

    static GameEvent WithoutAbilities(VeskamemStack target, int amount, VeskamemStack? from)
    {
        target.DamageTaken += amount;
        return new() { Type = GameEventType.DamageDealt, Veskamem = target, Source = from, Amount = amount, IsSpecialDamage = true };
    }
}
