/*
 * Carries out an art and works out its damage. Execute runs ExecuteOnce, then again for each
 * repeat permission that TakesRepeat uses up. Damage serves both the real strike and the
 * forecasts: with striking set it asks the art's effect for its final figure and records traces,
 * without it it only adds up what is known. KnownDamage and KnownHit take the second way. Nothing
 * here tests legality after CanExecute, so that call comes first.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Actions;

/// <summary>A center or collab member performs one of her arts.</summary>
public sealed class PlayArtsAction : IGameAction
{
    /// <summary>
    /// Effects may grant a new permission during each performance, so this bounds the loop: at most
    /// 21 performances, the first included.
    /// </summary>
    public const int MaxRepeats = 20;

    public Player Actor { get; set; } = null!;
    public VeskamemStack Attacker { get; set; } = null!;
    public CardArtText Art { get; set; } = null!;
    public VeskamemStack Target { get; set; } = null!;

    /// <summary>Reads the damage from the art's text when no ability carries the art out.</summary>
    public Func<GameState, int, int>? ResolveArtsText { get; set; }
    public CardEffectRegistry? Registry { get; set; }
    public CardColor? CriticalColor { get; set; }
    public int CriticalBonus { get; set; }
    public int? DamageOverride { get; set; }
    public IReadOnlyList<CardColor>? CostOverride { get; set; }

    /// <summary>
    /// An override replaces only the printed cost; ArtsCost still applies its reductions and
    /// increases to it.
    /// </summary>
    public IReadOnlyList<CardColor> PrintedCost => CostOverride ?? Art.CostSymbols;

    public bool CanExecute(GameState state) =>
        (Attacker == Actor.Stage.Center || Attacker == Actor.Stage.Collab)
        && !Attacker.Resting
        && Attacker.MayPerform(Art.Name)
        && Attacker.TopDefinition.Arts.Contains(Art)
        && ArtsRules.IsValidTarget(state, Registry, Attacker, Art.Name, state.Opponent(Actor), Target)
        && ArtsCost.CanPay(Attacker, PrintedCost, state, Registry, Art.Name);

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        var events = ExecuteOnce(state);
        // TakesRepeat runs in the loop's condition, so a permission is spent even when the target
        // is then found downed or gone.
        for (var repeats = 0; repeats < MaxRepeats && TakesRepeat(state); repeats++)
        {
            if (Target.IsDowned || !state.Opponent(Actor).Stage.All().Contains(Target)) break;
            events.AddRange(ExecuteOnce(state));
        }
        return events;
    }

    /// <summary>Performs the art once. Whoever it downs leaves at the check timing that follows.</summary>
    public List<GameEvent> ExecuteOnce(GameState state)
    {
        var effect = ArtsEffect(state);
        var damage = Damage(state, effect, Target, striking: true);
        var events = new List<GameEvent>();

        // The ordinal is set before the damage and the player's counter after it: during the first
        // art's damage the ordinal is 1 and the counter still 0.
        Attacker.LastPerformedArtsOrdinal = Actor.ArtsUsedThisTurn + 1;
        // Without a registry the damage goes straight onto the target, with no combat engine and
        // no damage event.
        if (Registry is null) Target.DamageTaken += damage;
        else events.Add(CombatEngine.DealDamage(state, Registry, Target, damage, Attacker, Art.Name, isSpecial: false));
        Attacker.NotePerformed(Art.Name);
        Actor.ArtsUsedThisTurn++;
        events.Add(new()
        {
            Type = GameEventType.ArtsPerformed,
            ActingPlayer = Actor,
            Veskamem = Attacker,
            SkillOrArtName = Art.Name,
            Amount = Actor.ArtsUsedThisTurn,
        });

        // The refresh runs before Target.IsDowned is read for the side effects.
        if (Registry is not null) EffectiveStats.RefreshHpBonuses(state, Registry);
        using (ChoiceMetadata.During(Target, damage: null)) effect?.ResolveSideEffects(state, Attacker, Target, Target.IsDowned);
        return events;
    }

    /// <summary>
    /// What the art deals as the table lies, before she strikes: all that will count for it, save what it then asks, rolls, reveals or is paid for.
    /// </summary>
    /// <param name="state">The match.</param>
    /// <param name="target">Without one, what anybody would suffer.</param>
    public int KnownDamage(GameState state, VeskamemStack? target) => Damage(state, ArtsEffect(state), target, striking: false);

    /// <summary>The same as it reaches <see cref="Target"/>, after all that protects her.</summary>
    public int KnownHit(GameState state)
    {
        var damage = KnownDamage(state, Target);
        return Registry is null ? damage : CombatEngine.KnownDamage(state, Registry, Target, damage, Attacker, Art.Name);
    }

    IArtsEffect? ArtsEffect(GameState state) =>
        Registry?.AbilitiesOf(Attacker.TopCard, state).OfType<IArtsEffect>()
            .FirstOrDefault(effect => EffectiveStats.SameArt(effect.ArtName, Art.Name));

    /// <summary>
    /// A null target leaves out both critical bonuses, as there is no color to compare.
    /// </summary>
    int Damage(GameState state, IArtsEffect? effect, VeskamemStack? target, bool striking)
    {
        var card = Attacker.TopCard;
        var damage = DamageOverride ?? Art.Damage ?? 0;
        Trace(card, Art.Name, damage, "base");

        // The known bonus is added first and ModifyDamage receives the sum. With base 50, a bonus
        // of 20 and a returned 100, the trace for the art is 50, the whole difference from the
        // base.
        var changed = damage + (effect?.KnownBonus(state, target) ?? 0);
        // KnownHit, passed here for the choice, calls Damage with striking off and so skips this
        // block; otherwise it would ask the effect again without end.
        if (striking)
            using (ChoiceMetadata.During(Target, () => KnownHit(state)))
                changed = effect?.ModifyDamage(state, Target, changed) ?? ResolveArtsText?.Invoke(state, changed) ?? changed;
        if (changed != damage) Trace(card, Art.Name, changed - damage, "art");
        damage = changed;

        damage += state.GetArtsBonusUntilEndOfTurn(Attacker);
        foreach (var origin in state.ArtsBonusOrigins(Attacker)) Trace(origin.Source, origin.Ability, origin.Amount, "temporary");

        // The attacker's top card is passed as the excluded source only when it has an effect for
        // this art, which has already added its share above.
        if (Registry is not null)
            damage += EffectiveStats.GetArtsDamageBonus(
                Attacker, state, Registry, excludeSource: effect is null ? null : card, Art.Name, trace: striking && AbilityContext.DamageObserved is not null);

        if (CriticalBonus > 0 && CriticalColor is { } color && target?.HasColor(color, state.TurnNumber) == true)
        {
            Trace(card, Art.Name, CriticalBonus, "critical");
            damage += CriticalBonus;
        }
        // This critical is separate from the one above, and both may count for one strike.
        if (Attacker.ExtraCriticalOnTurn == state.TurnNumber && Attacker.ExtraCriticalColor is { } extra && target?.HasColor(extra, state.TurnNumber) == true)
        {
            Trace(Attacker.ExtraCriticalSource, Attacker.ExtraCriticalAbility, Attacker.ExtraCriticalBonus, "critical");
            damage += Attacker.ExtraCriticalBonus;
        }
        // Only the total is held at zero, so a critical can make up for a reduction: 30 less 50
        // plus 40 deals 20.
        return Math.Max(0, damage);

        void Trace(CardInstance? source, string? ability, int amount, string kind)
        {
            if (striking) AbilityContext.TraceDamage(source, ability, Target, amount, kind);
        }
    }

    /// <summary>Uses up one permission to perform the art again, the member's own before the player's.</summary>
    bool TakesRepeat(GameState state)
    {
        if (Attacker.RepeatArtsPending)
        {
            Attacker.RepeatArtsPending = false;
            return true;
        }
        // The stored name is compared with the member's names, not with the art. If she and her
        // player both hold a permission, two repeats follow.
        if (Actor.RepeatArtsOnTurn != state.TurnNumber || Actor.RepeatArtsName is not { } name || !CardNames.Is(Attacker.TopDefinition, name)) return false;
        Actor.RepeatArtsOnTurn = 0;
        return true;
    }
}
