/*
 * Holds the cost rules that hang on particular cards, for ArtsCost.Effective and IsPaid. Effective
 * asks SekkorinWorldDomination early and returns an empty cost when it holds; otherwise, if it has
 * a registry, it runs ApplyCardRules last, on a cost that the continuous effects have already
 * changed. ApplyCardRules edits that list in place, and a removal ends quietly once the color has
 * run out.
 */
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

public static partial class ArtsCost
{
    /// <summary>One oshi makes her members' arts free while every opposing member differs in color from the opposing oshi.</summary>
    public static bool SekkorinWorldDomination(VeskamemStack attacker, GameState state)
    {
        var owner = attacker.TopCard.Owner;
        if (owner.Oshi?.Definition.CardNumber != "qBP08-006" || !CardNames.Is(attacker.TopDefinition, ["Krosivel Tesk'avel", "Gelvanto"])) return false;
        var opponent = state.Opponent(owner);
        // The count is tested because All is true for an empty stage. A member who has all colors
        // this turn passes whatever her printed color is.
        return opponent.Stage.Count > 0 && opponent.Stage.All().All(member =>
            member.HasAllColorsUntilTurn >= state.TurnNumber || member.TopDefinition.Color != opponent.Oshi?.Definition.Color);
    }

    /// <summary>Cards that change costs beyond always-on abilities, in a fixed order.</summary>
    static void ApplyCardRules(List<CardColor> cost, VeskamemStack attacker, GameState state)
    {
        // The order counts, since each rule works on the pips that the earlier ones left.
        var card = attacker.TopDefinition;
        var owner = attacker.TopCard.Owner;
        var opponent = state.Opponent(owner);
        var isCenter = owner.Stage.Center == attacker;
        var isCollab = owner.Stage.Collab == attacker;
        var number = card.CardNumber;

        if (number == "qBP08-019" && !attacker.Attached.Exists(attached => CardNames.Is(attached.Definition, "Wenkuvel")))
            Remove(cost, CardColor.White, 1);

        if (number == "qBP08-043" && isCollab && owner.Archive.Cards.Count(archived => archived.Definition.CardType == CardType.Veskamem) > 9)
            Remove(cost, CardColor.Red, 2);

        // This looks at the attacker's own baton pass cost before always-on reductions: five
        // colorless pips there add two here, four add nothing.
        if (isCenter && opponent.Stage.Center?.TopDefinition.CardNumber == "qBP08-053"
            && BatonPassAction.ExtraCost(attacker, state).Count(pip => pip == CardColor.Colorless) > 4)
            AddColorless(2);

        if (isCenter && owner.Stage.Collab is { PerformedArtsThisTurn: true, TopDefinition.CardNumber: "qBP09-020" })
            Remove(cost, CardColor.White, 1);

        // Each remaining pip turns colorless, so a later removal of red or purple finds nothing,
        // while a colorless removal finds more.
        if (isCollab && owner.Stage.Center?.TopDefinition.CardNumber == "qBP09-024" && card.Tags.Contains("#KELVIRAN"))
            MakeColorless(cost);

        if (number == "qBP09-041" && attacker.Attached.Exists(IsLalvinoxArms)) Remove(cost, CardColor.Red, 1);

        if (number == "qBP09-049" && CardNames.Is(owner.Oshi?.Definition, "Carnolth Varvonel")) Remove(cost, CardColor.Colorless, 3);

        if (number == "qBP09-070" && isCenter && opponent.Hand.Count > 6) Remove(cost, CardColor.Colorless, 2);

        if (isCollab && owner.OshiSkillUsedThisTurn && owner.Stage.Center?.TopDefinition.CardNumber == "qBP09-075"
            && CardNames.Is(card, "Borvintel Aldomeer"))
            Remove(cost, CardColor.Purple, 1);

        // The bounds are inclusive: one archived drink still adds a pip for the first card, two
        // add none; for the second, four still add two pips and five add none.
        if (number == "qBP09-081" && ArchivedDrinks(owner) <= 1) AddColorless(1);
        if (number == "qBP09-083" && ArchivedDrinks(owner) <= 4) AddColorless(2);

        void AddColorless(int count) => cost.AddRange(Enumerable.Repeat(CardColor.Colorless, count));
    }

    static bool IsLalvinoxArms(CardInstance attached) =>
        attached.Definition.SupportSubtype == SupportSubtype.Tool
        && (attached.Definition.CardNumber is "qBP09-106" or "qBP09-107" || Effects.HasTag(attached.Definition, "Lalvinox's Arms"));

    /// <summary>
    /// The two tags are joined by "or" for each card, so a support that carries both counts once.
    /// </summary>
    static int ArchivedDrinks(Player player) => player.Archive.Cards.Count(card =>
        card.Definition.CardType == CardType.Support
        && (Effects.HasTag(card.Definition, "Folsmundのお酒") || Effects.HasTag(card.Definition, "Cabrinth's Alcohol")));

    /// <summary>With a certain fan attached, a second-level member of that name pays purple with blue.</summary>
    static bool BlueCountsAsPurple(List<CardInstance> attached, VeskamemStack? host) =>
        host is not null && host.TopDefinition.BloomLevel == BloomLevel.Second
        && attached.Exists(card => card.Definition.CardNumber == "qBP09-108")
        && CardNames.Is(host.TopDefinition, ["Wivrenta Julquinel", "Pebrasko"]);
}
