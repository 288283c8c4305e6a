/*
 * Pays for an oshi skill with veska Power and then lets its ability pay its own cost and resolve.
 * Execute starts with PayPower, which tests CanExecute itself, archives the cards, tells the
 * ability what was paid and sets the used mark. The mark makes a second payment fail: for the rest
 * of the turn, or of the game for an SP skill.
 */
using System.Globalization;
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

    /// <summary>How many veska Power cards were paid.</summary>
    public int PaidCost { get; set; }

    public bool IsSp => SkillText.Kind == "sp_oshi_skill";
    public bool VariableCost => string.Equals(SkillText.Cost?.Trim().TrimStart('-'), "X", StringComparison.OrdinalIgnoreCase);
    public int Cost => MinimumCost(Actor, SkillText);

    /// <summary>
    /// Blank costs nothing, "-2" gives 2, and text that is no number, such as "X", gives 1, the
    /// least that a variable cost can be.
    /// </summary>
    public static int MinimumCost(Player? actor, CardSkillText skill)
    {
        if (string.IsNullOrWhiteSpace(skill.Cost)) return 0;
        if (skill.Name?.Contains("Santrevo-chan", StringComparison.Ordinal) == true && actor?.Stage.Collab?.TopDefinition.CardNumber == "qBP08-060") return 2;
        return int.TryParse(skill.Cost, NumberStyles.Integer, CultureInfo.InvariantCulture, out var cost) ? Math.Abs(cost) : 1;
    }

    public bool CanExecute(GameState state) =>
        SkillText.Kind is "oshi_skill" or "sp_oshi_skill"
        && Actor.Oshi is not null
        && !(IsSp ? Actor.SpOshiSkillUsedThisGame : Actor.OshiSkillUsedThisTurn)
        && Actor.VeskaPower.Count >= Cost
        && Ability.CanPay(state);

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        PayPower(state);
        Ability.PayCost(state);
        Ability.Resolve(state);
        return [];
    }

    /// <summary>Archives veska Power from the top and marks the skill as used.</summary>
    public void PayPower(GameState state)
    {
        // The test comes before any card moves, so a refused payment leaves the state as it was.
        if (!CanExecute(state)) throw new InvalidOperationException("Cannot pay this Oshi skill.");
        var count = VariableCost ? CardChoice.PickCount(Actor.Oshi, 1, Actor.VeskaPower.Count, "¿Cuántas veska Power archivas?") : Cost;
        var paid = new List<CardInstance>();
        while (paid.Count < count && Actor.VeskaPower.TakeFromTop() is { } card)
        {
            card.FaceUp = true;
            Actor.Archive.PlaceOnTop(card);
            paid.Add(card);
        }
        PaidCost = paid.Count;
        // The ability gets these figures before its PayCost and Resolve run, so both can rely on
        // them.
        if (Ability is IVeskaPowerPaid counting) counting.VeskaPowerPaid = PaidCost;
        if (Ability is IVeskaPowerCardsPaid looking) looking.VeskaPowerCardsPaid = paid;
        if (IsSp) (Actor.SpOshiSkillUsedThisGame, Actor.SpOshiSkillUsedOnTurn) = (true, state.TurnNumber);
        else Actor.OshiSkillUsedThisTurn = true;
    }
}
