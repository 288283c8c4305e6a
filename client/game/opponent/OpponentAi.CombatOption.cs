namespace VeskaTCG.Game;

public static partial class OpponentAi
{
    /// <summary>An attack that either side could make.</summary>
    /// <param name="Move">The attack.</param>
    /// <param name="From">The attacker's place in the table.</param>
    /// <param name="To">The target's place in the table.</param>
    /// <param name="Slot">Our center and collab are 0 and 1, theirs 2 and 3; each attacks once.</param>
    /// <param name="Damage">What it is expected to do.</param>
    /// <param name="Ours">Whether it is the computer's own.</param>
    public sealed record CombatOption(AttackMove Move, int From, int To, int Slot, int Damage, bool Ours);
}
