using System.Globalization;
using System.Text;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;

namespace VeskaTCG.Game;

// What a card can do, and what effects make of it.
public sealed partial class EffectRuntime
{
    public IActivatedAbility? FindActivatedAbility(GameState state, CardInstance card) => StageAbilities(state, card).FirstOrDefault();

    public List<IActivatedAbility> StageAbilities(GameState state, CardInstance card) =>
        Registry.Get(card.Definition.CardNumber).GetAbilities(card, state).OfType<IActivatedAbility>().ToList();

    public bool HasEffect(CardDefinition? definition) => definition?.CardNumber is { } number && Registry.HasCustomEffect(number);

    /// <summary>The ability behind a printed oshi skill: by its name, or because no other is left.</summary>
    public IActivatedAbility? FindOshiAbility(GameState state, Player? actor, CardSkillText? skill)
    {
        if (skill is null || actor?.Oshi is not { } oshi) return null;
        var abilities = StageAbilities(state, oshi);
        var skills = oshi.Definition.Skills.Where(printed => printed.Kind is "oshi_skill" or "sp_oshi_skill").ToList();
        var pairs = new Dictionary<CardSkillText, IActivatedAbility>(ReferenceEqualityComparer.Instance);
        foreach (var printed in skills)
        {
            var key = NormalizeSkillName(printed.Name);
            if (key.Length > 0 && abilities.Where(ability => Matches(ability, key)).ToList() is [var only])
                pairs[printed] = only;
        }
        if (skills.Where(printed => !pairs.ContainsKey(printed)).ToList() is [var unpaired]
            && abilities.Except(pairs.Values).ToList() is [var left])
            pairs[unpaired] = left;
        return pairs.GetValueOrDefault(skill);
    }

    /// <summary>Whether the computer uses it: the game knows what it does, the conditions that it prints hold now, and something could come of it.</summary>
    public static bool IsWorthUsing(IActivatedAbility? ability, GameState state) => ability?.CanPay(state) == true && ability.CanHelp(state);

    /// <inheritdoc cref="IsWorthUsing"/>
    public bool CanUseOshiSkill(GameState state, Player actor, CardSkillText skill) => IsWorthUsing(FindOshiAbility(state, actor, skill), state);

    /// <summary>A name by its letters and digits alone, so that spellings can be compared.</summary>
    public static string NormalizeSkillName(string? value)
    {
        var letters = new StringBuilder();
        foreach (var c in (value ?? "").Normalize(NormalizationForm.FormD))
            if (char.IsLetterOrDigit(c) && CharUnicodeInfo.GetUnicodeCategory(c) != UnicodeCategory.NonSpacingMark)
                letters.Append(char.ToLowerInvariant(c));
        return letters.ToString();
    }

    public Buffs BuffsOf(GameState? state, VeskamemStack? stack)
    {
        if (state is null || stack is null) return new();
        var arts = ArtsData.For(stack.TopDefinition)
            .Select(art => PerformanceActions.KnownDamage(stack, art, target: null, state, Registry) - art.Damage).ToList();
        return new()
        {
            Hp = EffectiveStats.GetEffectiveHp(stack, state, Registry) - (stack.TopDefinition.Hp ?? 0),
            Arts = arts.FirstOrDefault(),
            SecondArt = arts is [var first, var second] && second != first ? second : null,
            CostReduction = EffectiveStats.GetCostReduction(stack, state, Registry) + state.GetColorlessReductionUntilEndOfTurn(stack),
        };
    }

    public void RefreshBuffs(GameState? state) => EffectiveStats.RefreshHpBonuses(state, Registry);

    static bool Matches(IActivatedAbility ability, string key)
    {
        var name = NormalizeSkillName(ability is INamedAbility named ? named.SkillName : ability.GetType().Name);
        return name.Length > 0 && (name.Contains(key, StringComparison.Ordinal) || key.Contains(name, StringComparison.Ordinal));
    }
}
