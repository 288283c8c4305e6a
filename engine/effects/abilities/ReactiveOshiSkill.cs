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
        if (Trigger is not { } trigger) return;
        var helps = CanHelp(state, trigger);
        if (OshiSkillUse.TryUse(Source, SkillName, defaultAnswer: helps, detail: helps ? null : "Ahora no haría nada")) Use(state, trigger);
    }

    protected static bool IsOnStage(Player player, VeskamemStack? stack) => stack is not null && player.Stage.All().Contains(stack);

    protected abstract bool Triggers(GameEvent evt, GameState state);

    /// <summary>Advice: false when everybody can see that it would do nothing, such as when an earlier ability has taken its target. Then the question says so.</summary>
    protected virtual bool CanHelp(GameState state, GameEvent trigger) => true;

    protected abstract void Use(GameState state, GameEvent trigger);
}
