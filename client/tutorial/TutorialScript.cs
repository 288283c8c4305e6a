using VeskaTcg.Engine.Core;

namespace VeskaTCG.Tutorial;

/// <summary>What the tutorial match is played with, and which card plays which role in it.</summary>
public sealed class TutorialScript
{
    public const int PlayerLife = 2;
    public const int RivalLife = 1;

    readonly Dictionary<string, CardInstance> roles = [];

    /// <summary>Card numbers with the names of their roles, the first drawn first.</summary>
    public static IReadOnlyList<(string CardNumber, string Role)> PlayerOrder { get; } = [];
    public static IReadOnlyList<(string CardNumber, string Role)> RivalOrder { get; } = [];

    public void Assign(string role, CardInstance card) => roles[role] = card;

    public CardInstance? Role(string name) => roles.GetValueOrDefault(name);

    public void ArrangePlayerCheers(Player player) { }
}
