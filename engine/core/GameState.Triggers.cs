using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Engine.Core;

public sealed partial class GameState
{
    /// <summary>Abilities that effects created for the rest of one turn.</summary>
    public List<(IAutomaticAbility Ability, int Turn)> ThisTurnTriggers { get; } = [];

    /// <summary>Abilities that effects created for the rest of the match.</summary>
    public List<IAutomaticAbility> PersistentTriggers { get; } = [];

    public void AddThisTurnTrigger(IAutomaticAbility ability)
    {
        ThisTurnTriggers.RemoveAll(entry => entry.Turn != TurnNumber);
        ThisTurnTriggers.Add((ability, TurnNumber));
    }

    /// <summary>False when it had already gone.</summary>
    public bool RemoveThisTurnTrigger(IAutomaticAbility ability) =>
        ThisTurnTriggers.RemoveAll(entry => ReferenceEquals(entry.Ability, ability)) > 0;
}
