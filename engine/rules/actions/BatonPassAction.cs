/*
 * Swaps the center with a back member and moves the chosen cheers to the archive. CanExecute
 * prices the move through CostFor, which takes ExtraCost and subtracts the always-on reductions,
 * and then matches the chosen cheers to that price. Execute trusts this result and must follow it
 * with the state unchanged. The arts cost rules also use ExtraCost and IsUsableAsCheer, so a
 * change to either reaches beyond the baton pass.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Exchanges the center with a back member and pays cheers of the old center for it.</summary>
public sealed class BatonPassAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public VeskamemStack BackTarget { get; set; } = null!;
    public IReadOnlyList<CardInstance> CheersToArchive { get; set; } = [];
    public CardEffectRegistry? Registry { get; set; }

    public bool CanExecute(GameState state)
    {
        if (Actor.BatonPassUsedThisTurn || Actor.PositionsLockedThisTurn) return false;
        if (Actor.Stage.Center is not { Resting: false } center || BackTarget.Resting || !Actor.Stage.Back.Contains(BackTarget)) return false;
        var cost = CostFor(center, state, Registry);
        return CheersToArchive.Count == cost.Count
            // One cheer named twice would pay for two.
            && CheersToArchive.Distinct().Count() == cost.Count
            && CheersToArchive.All(card => IsUsableAsCheer(card) && center.Attached.Contains(card))
            && CostColorsSatisfied(cost, CheersToArchive);
    }

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        var stage = Actor.Stage;
        // The old center is kept here because stage.Center is overwritten before she is added to
        // the back.
        var old = stage.Center!;
        foreach (var cheer in CheersToArchive)
        {
            old.Attached.Remove(cheer);
            Actor.Archive.PlaceOnTop(cheer);
        }
        stage.Center = BackTarget;
        stage.Back.Remove(BackTarget);
        stage.Back.Add(old);
        if (old.TopDefinition.CardNumber == "qBP08-022") old.Resting = true;
        Actor.BatonPassUsedThisTurn = true;
        return [];
    }

    public static IReadOnlyList<CardColor> CostFor(VeskamemStack center, GameState state, CardEffectRegistry? registry)
    {
        var cost = ExtraCost(center, state);
        // Without a registry from the caller the last one serves; if there is none either, the
        // cost stays unreduced.
        registry ??= CardEffectRegistry.Last;
        return registry is null ? cost : ArtsCost.Without(cost, CardColor.Colorless, EffectiveStats.GetCostReduction(center, state, registry));
    }

    /// <summary>The cost before always-on reductions.</summary>
    public static IReadOnlyList<CardColor> ExtraCost(VeskamemStack center, GameState state)
    {
        var card = center.TopDefinition;
        var owner = center.TopCard.Owner;
        var cost = new List<CardColor>(card.BatonPassCost);

        // Each step stops at zero colorless pips, so the order shows in the result: one pip, less
        // two, plus one gives one, not zero.
        if (center.BatonPassExtraColorlessUntilTurn >= state.TurnNumber) AddColorless(center.BatonPassExtraColorlessCount);
        if (owner.Stage.Count > 2 && center.Cards.Exists(layer => layer.Definition.CardNumber == "qBP09-015")) AddColorless(-1);
        if (CardNames.Is(card, ["Melvarka Welquara", "Julmorat"])) AddColorless(-CountAttached(center, "qBP03-111"));
        var opponent = state.Opponent(owner).Stage;
        foreach (var member in new[] { opponent.Center, opponent.Collab })
            if (member is not null && CardNames.Is(member.TopDefinition, ["Tarnovel Fiorvane", "Nudrenka"])) AddColorless(CountAttached(member, "qBP08-104"));
        AddColorless(-state.GetBatonPassReductionUntilEndOfTurn(center));
        return cost;

        // A positive count adds pips and a negative one removes them; colored pips are never
        // touched.
        void AddColorless(int count)
        {
            for (; count > 0; count--) cost.Add(CardColor.Colorless);
            for (; count < 0 && cost.Remove(CardColor.Colorless); count++) { }
        }
    }

    /// <summary>Only printed colors pay for a baton pass.</summary>
    public static bool CostColorsSatisfied(IReadOnlyList<CardColor> cost, IReadOnlyList<CardInstance> cheers)
    {
        // Remove takes one matching cheer out of the list for each colored pip, and All stops at
        // the first pip without a match. What is left must equal the colorless pips in number,
        // whatever its color: red and blue cheers pay for one red and one colorless, two blue ones
        // do not.
        var paid = cheers.Select(cheer => cheer.Definition.Color ?? CardColor.Colorless).ToList();
        return cost.Where(pip => pip != CardColor.Colorless).All(paid.Remove)
            && paid.Count == cost.Count(pip => pip == CardColor.Colorless);
    }

    public static bool IsUsableAsCheer(CardInstance card) => card.Definition.CardType == CardType.Cheer || card.CountsAsCheer;

    static int CountAttached(VeskamemStack member, string cardNumber) =>
        member.Attached.Count(card => card.Definition.CardNumber == cardNumber);
}
