using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Uses an oshi skill that is printed as a reaction: asks its player, and has the veska Power paid.</summary>
public static class OshiSkillUse
{
    public static CardSkillText? Skill(CardInstance oshi, string skillName) => oshi.Definition.Skills.FirstOrDefault(skill => skill.Name == skillName);

    /// <summary>The printed number; a variable cost counts as 1.</summary>
    public static int Cost(CardInstance oshi, string skillName)
    {
        if (Skill(oshi, skillName)?.Cost is not { Length: > 0 } text) return 0;
        var digits = string.Concat(text.Where(char.IsAsciiDigit));
        return digits.Length == 0 ? 1 : int.TryParse(digits, out var cost) ? cost : int.MaxValue;
    }

    public static bool IsSp(CardInstance oshi, string skillName) => Skill(oshi, skillName)?.Kind == "sp_oshi_skill";

    public static bool CanUse(CardInstance oshi, string skillName)
    {
        var owner = oshi.Owner;
        var spent = IsSp(oshi, skillName) ? owner.SpOshiSkillUsedThisGame : owner.OshiSkillUsedThisTurn;
        return owner.Oshi == oshi && !spent && owner.VeskaPower.Count >= Cost(oshi, skillName);
    }

    /// <param name="oshi">The oshi whose skill it is.</param>
    /// <param name="skillName">The printed name.</param>
    /// <param name="defaultAnswer">What happens when nobody answers.</param>
    /// <param name="detail">Says first what the skill would react to.</param>
    /// <param name="outside">The match, when no ability resolves that would tell what the skill costs.</param>
    public static bool TryUse(CardInstance oshi, string skillName, bool defaultAnswer = true, string? detail = null, GameState? outside = null)
    {
        if (!CanUse(oshi, skillName)) return false;
        var owner = oshi.Owner;
        var cost = Cost(oshi, skillName);
        var question = cost > 0 ? $"¿Usar {skillName}? (veska Power -{cost})" : $"¿Usar {skillName}?";
        if (!string.IsNullOrEmpty(detail)) question = $"{detail}. {question}";
        if (!CardChoice.Confirm(oshi, question, defaultAnswer)) return false;
        if (outside is null)
        {
            Pay(oshi, skillName, cost);
            return true;
        }
        var previous = AbilityContext.Enter(oshi, outside, skillName);
        try { Pay(oshi, skillName, cost); }
        finally { AbilityContext.Exit(previous); }
        return true;
    }

    static void Pay(CardInstance oshi, string skillName, int cost)
    {
        var owner = oshi.Owner;
        for (var i = 0; i < cost && owner.VeskaPower.TakeFromTop() is { } card; i++)
        {
            card.FaceUp = true;
            owner.Archive.PlaceOnTop(card);
        }
        var state = AbilityContext.CurrentState;
        if (IsSp(oshi, skillName)) (owner.SpOshiSkillUsedThisGame, owner.SpOshiSkillUsedOnTurn) = (true, state?.TurnNumber ?? 0);
        else owner.OshiSkillUsedThisTurn = true;
        // Cards that count oshi skills count these too.
        state?.QueuedEvents.Add(new() { Type = GameEventType.OshiSkillUsed, ActingPlayer = owner, SkillOrArtName = skillName });
    }
}
