using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine;

/// <summary>Abilities written in one line of a test.</summary>
static class Scripting
{
    public static void When(this CardInstance card, GameEventType type, Action<GameState> resolve) =>
        ScriptedCard.Write(card, new Triggered(card, type, resolve));

    public static void Replaces(this CardInstance card, GameEventType type, Func<GameEvent, GameEvent> replace) =>
        ScriptedCard.Write(card, new Replacement(card, type, replace));

    public static void Always(this CardInstance card, string key, int amount) => ScriptedCard.Write(card, new Bonus(card, key, amount));

    public static void LosesLife(this CardInstance card, Func<int, int> change) => ScriptedCard.Write(card, new LifeModifier(card, change));

    public static Used Uses(this CardInstance card, Action<GameState>? resolve = null) => new(card, resolve);

    public static void Art(this CardInstance card, string name, Func<int, int> damage, Action<VeskamemStack>? after = null) =>
        ScriptedCard.Write(card, new ArtEffect(card, name, damage, after));

    sealed class Triggered(CardInstance source, GameEventType type, Action<GameState> resolve) : IAutomaticAbility
    {
        public CardInstance Source => source;
        public Player Controller => source.Owner;
        public bool IsTriggeredBy(GameEvent evt, GameState state) => evt.Type == type;
        public void Resolve(GameState state) => resolve(state);
    }

    sealed class Replacement(CardInstance source, GameEventType type, Func<GameEvent, GameEvent> replace) : IReplacementAbility
    {
        public CardInstance Source => source;
        public Player Controller => source.Owner;
        public bool AppliesTo(GameEvent evt, GameState state) => evt.Type == type;
        public GameEvent Replace(GameEvent evt, GameState state) => replace(evt);
    }

    sealed class Bonus(CardInstance source, string key, int amount) : IContinuousAbility
    {
        public CardInstance Source => source;
        public Player Controller => source.Owner;
        public bool IsActive(GameState state) => true;

        public void Apply(ContinuousEffectContext context)
        {
            if (context.Layer == ContinuousLayer.Numeric && context.Target.TopCard == source) context.AddNumeric(key, amount);
        }
    }

    sealed class LifeModifier(CardInstance source, Func<int, int> change) : IDownedLifeModifier
    {
        public CardInstance Source => source;
        public Player Controller => source.Owner;
        public int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage) => change(lifeDamage);
    }

    sealed class ArtEffect(CardInstance source, string name, Func<int, int> damage, Action<VeskamemStack>? after) : IArtsEffect
    {
        public CardInstance Source => source;
        public Player Controller => source.Owner;
        public string ArtName => name;
        public int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => damage(damageSoFar);
        public void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => after?.Invoke(self);
    }

    internal sealed class Used(CardInstance source, Action<GameState>? resolve) : IActivatedAbility, IVeskaPowerPaid
    {
        public CardInstance Source => source;
        public Player Controller => source.Owner;
        public string? Condition => null;
        public int VeskaPowerPaid { get; set; }
        public bool Payable { get; set; } = true;
        public bool CanPay(GameState state) => Payable;
        public void PayCost(GameState state) { }
        public void Resolve(GameState state) => resolve?.Invoke(state);
    }
}
