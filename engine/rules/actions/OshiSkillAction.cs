using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Uses a skill of the oshi and pays its veska Power.</summary>
public sealed class OshiSkillAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public CardSkillText SkillText { get; set; } = null!;
    public IActivatedAbility Ability { get; set; } = null!;
    public int PaidCost { get; set; }

    public bool IsSp => SkillText.Kind == "sp_oshi_skill";
    public bool VariableCost => string.Equals(SkillText.Cost?.Trim().TrimStart('-'), "X", StringComparison.OrdinalIgnoreCase);
    public int Cost => MinimumCost(Actor, SkillText);

    public static int MinimumCost(Player? actor, CardSkillText skill) => throw new NotImplementedException();

    public bool CanExecute(GameState state) => throw new NotImplementedException();

    public IReadOnlyList<GameEvent> Execute(GameState state) => throw new NotImplementedException();

    public void PayPower(GameState state) => throw new NotImplementedException();
}
