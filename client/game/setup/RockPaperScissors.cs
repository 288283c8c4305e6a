using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>The hand game that decides who goes first, and that some cards play.</summary>
public static class RockPaperScissors
{
    public const int SignCount = 3;

    /// <summary>The sign that loses against this one.</summary>
    public static HandSign Beats(HandSign sign) => (HandSign)(((int)sign + 2) % SignCount);

    /// <summary>The sign that wins against this one.</summary>
    public static HandSign BeatenBy(HandSign sign) => (HandSign)(((int)sign + 1) % SignCount);

    public static RpsOutcome Resolve(HandSign left, HandSign right) =>
        left == right ? RpsOutcome.Tie : right == Beats(left) ? RpsOutcome.LeftWins : RpsOutcome.RightWins;

    public static HandSign Random(SubtractiveRandom? rng) => (HandSign)(rng?.Next(SignCount) ?? 0);
}
