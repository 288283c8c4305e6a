using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An oshi skill that its player may use after something happened.</summary>
public abstract class ReactiveOshiSkill(CardInstance source, string skillName) : CardAbility(source), IAutomaticAbility
{
    public string SkillName { get; } = skillName;
    public int Cost => OshiSkillUse.Cost(Source, SkillName);

    /// <summary>What happened, kept from the trigger until the skill resolves.</summary>
    protected GameEvent? Trigger { get; private set; }

    public bool CanUse(GameState state) => !state.IsOver && OshiSkillUse.CanUse(Source, SkillName);

    public bool IsTriggeredBy(GameEvent evt, GameState state)
    {
        if (!OshiSkillUse.CanUse(Source, SkillName) || !Triggers(evt, state)) return false;
        Trigger = evt;
        return true;
    }

    public void Resolve(GameState state)
    {
        if (Trigger is { } trigger && CanHelp(state, trigger) && OshiSkillUse.TryUse(Source, SkillName)) Use(state, trigger);
    }

    protected static bool IsOnStage(Player player, VeskamemStack? stack) => stack is not null && player.Stage.All().Contains(stack);

    protected abstract bool Triggers(GameEvent evt, GameState state);

    /// <summary>False when everybody can see that nothing would come of it, such as when an earlier ability has taken its target.</summary>
    protected virtual bool CanHelp(GameState state, GameEvent trigger) => true;

    protected abstract void Use(GameState state, GameEvent trigger);
}
