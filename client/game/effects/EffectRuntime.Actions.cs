using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTCG.Data;

namespace VeskaTCG.Game;

// One operation for each thing a player does that has effects.
public sealed partial class EffectRuntime
{
    const string EffectFailure = "Fallo resolviendo un efecto";

    // The die that this card rolls can be rolled again, which its step-by-step form doesn't offer.
    const string RerollableSupport = "qBP02-084";

    static readonly Task<bool> Refused = Task.FromResult(false);

    public Task RaiseAsync(GameState state, params IReadOnlyList<GameEvent> events)
    {
        RefreshBuffs(state);
        // Most events trigger nothing. Then there is nobody to ask, and no reason to change threads.
        if (IsAtRest(state))
        {
            checkTiming.TriggerAutomaticAbilities(state, events);
            if (state.PendingTriggers.Count == 0) return Task.CompletedTask;
            events = [];
        }
        return Resolve(state, () =>
        {
            checkTiming.Run(state, events);
            return true;
        }, EffectFailure, "effect");
    }

    public Task<bool> PlaySupportAsync(GameState? state, Player actor, CardInstance? card, VeskamemStack? attachTarget)
    {
        if (state is null || card is null) return Refused;
        var action = SupportAction(state, actor, card, attachTarget);
        var ability = action.Ability?.GetType().Name;
        if (ExplicitPilots && ability is not null && PilotEffectProgram.Supports(card)
            && (card.Definition.CardNumber != RerollableSupport || !EffectQuery.GetAllInPlayAbilities(state, Registry).OfType<IDieReroll>().Any()))
            return StartExplicit(state, action, card, PlayTimingEngine.NameOf(action)!);
        // Made anew by each attempt: abilities remember what was paid for them.
        return Resolve(state, () => playTiming.TryExecute(state, SupportAction(state, actor, card, attachTarget)),
            $"Fallo jugando {card.Definition.Name}", card.Definition.CardNumber ?? "", card.Definition.Id, ability);
    }

    public Task<bool> PlayArtsAsync(
        GameState? state, Player actor, VeskamemStack? attacker, CardArtText? art, VeskamemStack? target, ParsedArt? repaired)
    {
        if (state is null || attacker is null || art is null || target is null) return Refused;
        var action = PerformanceActions.ArtsAction(actor, attacker, art, target, repaired, Registry);
        return Resolve(state, () => playTiming.TryExecute(state, action),
            $"Fallo el Arts {art.Name}", "arts", attacker.TopDefinition.Id, art.Name, target.TopCard.InstanceId);
    }

    public Task<bool> UseOshiSkillAsync(GameState? state, Player? actor, CardSkillText? skill, IActivatedAbility? ability)
    {
        if (state is null || actor is null || skill is null || ability is null) return Refused;
        var action = new OshiSkillAction { Actor = actor, SkillText = skill, Ability = ability };
        var name = ability.GetType().Name;
        if (ExplicitPilots && actor.Oshi is { } oshi && PilotEffectProgram.Supports(oshi, name))
            return StartExplicit(state, action, oshi, PlayTimingEngine.NameOf(action)!);
        return Resolve(state, () => playTiming.TryExecute(state, action),
            $"Fallo la Oshi skill {skill.Name}", "oshi", actor.Oshi?.Definition.Id ?? 0, name);
    }

    /// <summary>The player picks the cheers to pay with; picking none takes the pass back.</summary>
    public Task<bool> BatonPassAsync(GameState state, Player actor, VeskamemStack backTarget) =>
        Resolve(state, () => BatonPass(state, actor, backTarget), "Fallo en el Baton pass", "effect");

    public Task<bool> ActivateStageAbilityAsync(GameState state, Player actor, IActivatedAbility ability)
    {
        var action = new ActivateStageAbilityAction { Actor = actor, Ability = ability };
        var name = ability.GetType().Name;
        return Resolve(state, () => playTiming.TryExecute(state, action), "Stage ability", name, ability.Source?.Definition.Id ?? 0, name);
    }

    /// <summary>Damage that a tester deals by hand. A failure reaches the tester.</summary>
    public Task<bool> ApplyTestingDamageAsync(GameState state, VeskamemStack source, VeskamemStack target, int amount, bool special, string label)
    {
        OpenChoices();
        return RunBody(state, () =>
        {
            try
            {
                RefreshBuffs(state);
                checkTiming.Run(state, [Deal()]);
                return true;
            }
            finally
            {
                CloseChoices();
                RefreshBuffs(state);
            }
        }, source.TopDefinition.CardNumber ?? "", animateDamage: true, source.TopDefinition.Id, label, skipDamageHost: 0, publish: true);

        // What follows from the damage is no part of the blow, as in play.
        GameEvent Deal()
        {
            var previous = AbilityContext.Enter(source.TopCard, state, label);
            try
            {
                AbilityContext.TraceDamage(source.TopCard, label, target, amount, "base");
                return CombatEngine.DealDamage(state, Registry, target, amount, source, label, special);
            }
            finally { AbilityContext.Exit(previous); }
        }
    }

    PlaySupportAction SupportAction(GameState state, Player actor, CardInstance card, VeskamemStack? attachTarget) =>
        new() { Actor = actor, Card = card, Ability = FindActivatedAbility(state, card), AttachTarget = attachTarget };

    bool BatonPass(GameState state, Player actor, VeskamemStack backTarget)
    {
        if (actor.Stage.Center is not { } center) return false;
        var cost = BatonPassAction.CostFor(center, state, Registry);
        IReadOnlyList<CardInstance> selected = [];
        if (cost.Count > 0)
        {
            var cheers = center.Attached.Where(BatonPassAction.IsUsableAsCheer).ToList();
            using (CardChoice.AskedOf(actor))
                selected = CardChoice.PickMany(cheers, 0, cost.Count, null,
                    "Baton pass: elige los cheers o no elijas ninguno para cancelar", paid => Pass(paid).CanExecute(state));
            if (selected.Count == 0) return false;
        }
        return playTiming.TryExecute(state, Pass(selected));

        BatonPassAction Pass(IReadOnlyList<CardInstance> paid) =>
            new() { Actor = actor, BackTarget = backTarget, CheersToArchive = paid, Registry = Registry };
    }

    /// <summary>The rules have nothing to do before the next event.</summary>
    static bool IsAtRest(GameState state) =>
        state is { IsOver: false, QueuedEvents.Count: 0, PendingTriggers.Count: 0 }
        && !state.AllMembers().Any(member => member.IsDowned)
        && new[] { state.Player1, state.Player2 }.All(player => player.LifeDamage <= 0 && !PerformanceActions.HasLost(player));
}
