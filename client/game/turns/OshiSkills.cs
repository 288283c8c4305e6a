using System.Text.RegularExpressions;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTCG.Localization;

namespace VeskaTCG.Game;

/// <summary>Which skills of an oshi a player can use, when, and for how much veska Power.</summary>
public static partial class OshiSkills
{
    const string Skill = "oshi_skill";
    const string SpSkill = "sp_oshi_skill";

    // Skills that answer the opponent's play although their text doesn't begin that way.
    static readonly HashSet<(string Oshi, string Kind)> OpponentTurnOnly =
    [
        ("qBP01-002", Skill), ("qBP01-004", Skill), ("qBP01-006", SpSkill), ("qBP04-001", SpSkill), ("qBP04-003", SpSkill),
        ("qBP04-004", Skill), ("qBP04-006", Skill), ("qBP05-001", SpSkill), ("qBP05-002", Skill), ("qBP06-007", Skill),
        ("qSD05-001", SpSkill), ("qSD08-001", SpSkill), ("qYS01-001", SpSkill),
    ];

    public static bool IsSp(CardSkillText? skill) => skill?.Kind == SpSkill;

    public static bool IsActivatable(CardSkillText? skill) => skill?.Kind is Skill or SpSkill;

    public static bool IsOpponentTurnOnlyReactive(CardDefinition? oshi, CardSkillText? skill) =>
        oshi?.CardNumber is { } number && skill?.Kind is { } kind && OpponentTurnOnly.Contains((number, kind));

    /// <summary>The game itself offers such a skill when its moment comes.</summary>
    public static bool IsReactive(CardSkillText? skill) =>
        skill is not null
        && (LeadingTag().Replace(skill.Text ?? "", "").StartsWith("Usable when", StringComparison.OrdinalIgnoreCase)
            || skill is { Kind: Skill, Name: "Knights of Zembrisa" });

    public static int CostOf(CardSkillText? skill, Player player) => skill is null ? 0 : OshiSkillAction.MinimumCost(player, skill);

    public static string? UseError(Player player, CardSkillText? skill)
    {
        if (skill is null || player.Oshi is null) return Loc.T("oshi.no_oshi");
        if (!IsActivatable(skill)) return Loc.T("card.oshi_reactive");
        if (IsSp(skill) && player.SpOshiSkillUsedThisGame) return Loc.T("oshi.sp_used");
        if (!IsSp(skill) && player.OshiSkillUsedThisTurn) return Loc.T("oshi.used_this_turn");
        var cost = CostOf(skill, player);
        return player.VeskaPower.Count < cost ? Loc.T("oshi.need_power", cost, player.VeskaPower.Count) : null;
    }

    /// <summary>Pays for a skill that no ability stands behind. Returns how many cards were paid.</summary>
    public static int PayCost(Player player, CardSkillText skill)
    {
        if (UseError(player, skill) is not null) return 0;
        var cost = CostOf(skill, player);
        var paid = 0;
        for (; paid < cost && player.VeskaPower.TakeFromTop() is { } card; paid++)
        {
            card.FaceUp = true;
            player.Archive.PlaceOnTop(card);
        }
        if (IsSp(skill)) player.SpOshiSkillUsedThisGame = true;
        else player.OshiSkillUsedThisTurn = true;
        return paid;
    }

    [GeneratedRegex(@"^\s*\[[^\]]+\]\s*")]
    private static partial Regex LeadingTag();
}
