namespace VeskaTcg.Engine.Core;

public sealed partial class GameState
{
    /// <summary>The turn player has another turn: whatever lasts into the opponent's next turn lasts one turn longer.</summary>
    internal void PutOffNextTurn()
    {
        foreach (var member in AllMembers())
        {
            member.BatonPassExtraColorlessUntilTurn = Later(member.BatonPassExtraColorlessUntilTurn);
            member.DamageReductionTurn = Later(member.DamageReductionTurn);
        }
        // Their own members have missed the reset step that was meant.
        foreach (var member in TurnPlayer.Stage.All()) member.RestingLockedUntilTurn = Math.Min(member.RestingLockedUntilTurn, TurnNumber);
        foreach (var member in NonTurnPlayer.Stage.All()) member.RestingLockedUntilTurn = Later(member.RestingLockedUntilTurn);
        foreach (var player in new[] { Player1, Player2 }) player.VarvonelDamageReductionTurn = Later(player.VarvonelDamageReductionTurn);
        foreach (var (member, bonus) in artsBonuses) artsBonuses[member] = (bonus.Amount, Later(bonus.ExpirationTurn));
        foreach (var origins in artsBonusOrigins.Values)
            for (var i = 0; i < origins.Count; i++) origins[i] = origins[i] with { ExpirationTurn = Later(origins[i].ExpirationTurn) };
    }

    int Later(int turn) => turn > TurnNumber ? turn + 1 : turn;
}
