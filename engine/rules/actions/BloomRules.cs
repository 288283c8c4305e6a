using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Which card may bloom which member.</summary>
public static class BloomRules
{
    /// <param name="owner">Whose member it is.</param>
    /// <param name="target">The member on the stage.</param>
    /// <param name="card">The card to put on her.</param>
    /// <param name="again">An effect lets a member bloom who already did so this turn.</param>
    public static bool CanBloomWith(Player owner, VeskamemStack target, CardDefinition card, bool again)
    {
        var top = target.TopDefinition;
        return CanBloom(target, again) && card.CardType == CardType.Veskamem
            && target.DamageTaken < card.Hp
            && (LevelFits(top.BloomLevel, card.BloomLevel) || IgnoresLevel(owner, target, card))
            && CardNames.ShareName(card, top);
    }

    /// <summary>She may bloom, if there is a card for it.</summary>
    public static bool CanBloom(VeskamemStack target, bool again) =>
        target.TopDefinition.BloomLevel != BloomLevel.Spot && !target.PlacedOnStageThisTurn && (again || !target.BloomedThisTurn);

    /// <summary>One Debut member may bloom straight to the second level when her player is close to losing.</summary>
    public static bool IgnoresLevel(Player owner, VeskamemStack target, CardDefinition card) =>
        target.TopDefinition.CardNumber == "qBP01-045" && owner.Life.Count <= 3
        && card is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Second } && CardNames.Is(card, "DOLu");

    static bool LevelFits(BloomLevel from, BloomLevel to) => to switch
    {
        BloomLevel.First => from is BloomLevel.Debut or BloomLevel.First,
        BloomLevel.Second => from is BloomLevel.First or BloomLevel.Second,
        _ => false,
    };
}
