using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An oshi skill: once per turn, or as an SP skill once per game. Its veska Power is paid by whoever uses it.</summary>
public abstract class OshiSkillEffect(CardInstance source, string skillName, bool perGame) : ActivatedAbility(source), IVeskaPowerPaid, INamedAbility
{
    public string SkillName { get; } = skillName;
    public int VeskaPowerPaid { get; set; }

    public string KeyFor(GameState state) => perGame ? $"sp_oshi_skill:{SkillName}" : PerTurnKey($"oshi_skill:{SkillName}", state);

    public override bool CanPay(GameState state) => state.GetUsageCount(Source, KeyFor(state)) == 0;

    public sealed override void Resolve(GameState state)
    {
        state.IncrementUsage(Source, KeyFor(state));
        Apply(state);
    }

    protected abstract void Apply(GameState state);
}
