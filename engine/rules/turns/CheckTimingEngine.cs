using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>After everything that happens: downed members, life, losses and triggered abilities, until nothing is left to do.</summary>
public sealed class CheckTimingEngine(CardEffectRegistry registry)
{
    static readonly Func<GameState, IReadOnlyList<PendingTrigger>, PendingTrigger> Oldest = (_, pending) => pending[0];

    Action<GameState, VeskamemStack, GameEvent>? triggerLeavingPlay;

    /// <summary>Told about every automatic ability after it resolved.</summary>
    public static Action<IAbility>? AutomaticResolved { get; set; }

    /// <summary>Picks which of one player's waiting abilities resolves next.</summary>
    public Func<GameState, IReadOnlyList<PendingTrigger>, PendingTrigger> ChooseTrigger { get; set; } = Oldest;

    public void Run(GameState state, IReadOnlyList<GameEvent>? externalEvents)
    {
        RulesResolution.BeforeLeavingPlay = triggerLeavingPlay ??= TriggerLeavingPlay;
        DiceRoll.OfferReroll ??= OfferReroll;

        var emitted = new List<GameEvent>(externalEvents ?? []);
        while (true)
        {
            emitted.AddRange(state.QueuedEvents);
            state.QueuedEvents.Clear();

            // Made once for the bonuses and for the events, as long as neither bonuses nor rules have changed anything in between.
            var abilities = state.AllMembers().Any(DependsOnHpBonus) ? EffectQuery.InPlay<IAbility>(state, registry) : null;
            if (abilities is not null && EffectiveStats.RefreshHpBonuses(state, abilities)) abilities = null;
            var changed = false;
            while (RulesResolution.ResolveOnce(state, emitted))
            {
                changed = true;
                abilities = null;
                if (state.IsOver) return;
            }
            if (emitted.Count > 0)
            {
                TriggerAutomaticAbilities(state, emitted, abilities?.OfType<IAutomaticAbility>().ToList());
                emitted.Clear();
            }

            if (state.PendingTriggers.Count > 0) ResolveOne(state, NextPending(state));
            else if (!changed) return;
        }
    }

    /// <summary>Queues every ability in play that one of the events triggers, event by event.</summary>
    /// <param name="state">The match.</param>
    /// <param name="events">What has happened.</param>
    /// <param name="abilities">Those in play, when they have just been made.</param>
    public void TriggerAutomaticAbilities(GameState state, IReadOnlyList<GameEvent> events, List<IAutomaticAbility>? abilities = null)
    {
        foreach (var evt in events)
        {
            abilities ??= EffectQuery.InPlay<IAutomaticAbility>(state, registry);
            // An ability keeps the event that it answers: the next event needs abilities of its own.
            if (Queue(state, abilities, evt)) abilities = null;
        }
    }

    public void ResolveOne(GameState state, IReadOnlyList<PendingTrigger> pending)
    {
        var chosen = ChooseTrigger(state, pending);
        state.PendingTriggers.Remove(chosen);
        var ability = chosen.Ability;
        var cheers = CheerArchiveWatch.Snapshot(state);
        var hands = HandArchiveWatch.Snapshot(state);
        var host = CheerArchiveWatch.StackOf(state, ability.Source);

        var previous = AbilityContext.Enter(ability.Source, state, AbilityNames.Of(ability));
        try
        {
            ZoneObservation.Activation(ability.Source, ability.GetType().Name);
            ability.Resolve(state);
        }
        finally { AbilityContext.Exit(previous); }

        CheerArchiveWatch.Report(state, cheers, host);
        HandArchiveWatch.Report(state, hands, ability.Source);
        AutomaticResolved?.Invoke(ability);
    }

    /// <summary>Whether an ability in play wants the die that was just rolled to be rolled again.</summary>
    public bool OfferReroll(int value) =>
        AbilityContext.CurrentSource is { } source && AbilityContext.CurrentState is { } state
        && EffectQuery.InPlay<IDieReroll>(state, registry).Exists(ability => ability.WantsReroll(state, source, value));

    /// <summary>A member who is being downed still triggers her own abilities, and those of the cards attached to her.</summary>
    public void TriggerLeavingPlay(GameState state, VeskamemStack downed, GameEvent evt)
    {
        foreach (var card in downed.Attached.Prepend(downed.TopCard))
            Queue(state, registry.AbilitiesOf(card, state).OfType<IAutomaticAbility>(), evt);
    }

    /// <summary>True when the event has triggered something.</summary>
    static bool Queue(GameState state, IEnumerable<IAutomaticAbility> abilities, GameEvent evt)
    {
        // Who is hit for nothing takes no damage, and nobody has dealt any.
        if (evt is { Type: GameEventType.DamageDealt, Amount: <= 0 }) return false;
        var waiting = state.PendingTriggers.Count;
        foreach (var ability in abilities)
            if (ability.IsTriggeredBy(evt, state))
                state.PendingTriggers.Add(new PendingTrigger { Ability = ability, Controller = ability.Controller });
        return state.PendingTriggers.Count > waiting;
    }

    // What has just happened may have changed the bonus, which is dear to compute and matters here for nobody else.
    static bool DependsOnHpBonus(VeskamemStack member) => member.DamageTaken >= member.TopDefinition.Hp;

    /// <summary>The turn player's come first.</summary>
    static List<PendingTrigger> NextPending(GameState state)
    {
        var first = state.PendingTriggers.FindAll(trigger => trigger.Controller == state.TurnPlayer);
        return first.Count > 0 ? first : [.. state.PendingTriggers];
    }
}
