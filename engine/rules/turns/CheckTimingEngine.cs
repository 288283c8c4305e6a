using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>After everything that happens: downed members, life, losses and triggered abilities, until nothing is left to do.</summary>
public sealed class CheckTimingEngine(CardEffectRegistry registry)
{
    public static Action<IAbility>? AutomaticResolved { get; set; }

    public Func<GameState, IReadOnlyList<PendingTrigger>, PendingTrigger> ChooseTrigger { get; set; } = (_, pending) => pending[0];

    public void Run(GameState state, IReadOnlyList<GameEvent>? externalEvents) => throw new NotImplementedException();

    public void TriggerAutomaticAbilities(GameState state, IReadOnlyList<GameEvent> events) => throw new NotImplementedException(registry.ToString());

    public void ResolveOne(GameState state, IReadOnlyList<PendingTrigger> pending) => throw new NotImplementedException();

    public bool OfferReroll(int value) => throw new NotImplementedException();

    public void TriggerLeavingPlay(GameState state, VeskamemStack downed, GameEvent evt) => throw new NotImplementedException();
}
