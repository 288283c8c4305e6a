/*
 * Checks that a player without cards can neither use an ability that has a cost nor be asked to
 * pay for one. Both tests build a Penniless table for each card, so nothing that one card leaves
 * behind can pay for the next. The first puts a support into the hand, or an oshi in her place,
 * and asks CanPay. The second lets a member bloom, collab and use her arts, then searches the
 * recorded questions for a payment.
 */
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

// What cards ask of somebody who has nothing but the member who needs it.
partial class CardContractTests
{
    /// <summary>
    /// An ability is at fault when its printed text matches Cost and CanPay still agrees. An oshi's
    /// text is that of the skill which Pairing matches to the ability.
    /// </summary>
    [Fact]
    public void What_costs_a_card_that_is_not_there_cannot_be_used() =>
        Assert.Empty(
            from card in Catalogue.Cards.Values
            where card.CardType is CardType.Support or CardType.OshiVeskamem && registry.HasCustomEffect(card.CardNumber!)
            let table = Penniless()
            let source = table.You.Owns(card)
            from ability in card.CardType == CardType.Support ? InHand(table, source) : AsOshi(table, source)
            let text = card.CardType == CardType.Support ? card.AbilityText : card.Skills.FirstOrDefault(skill => Pairing.Meet(skill.Name!, ability))?.Text
            where Cost().IsMatch(text ?? "") && ability.CanPay(table.State)
            select $"{card}: {text}");

    [Fact]
    public void Nobody_is_offered_to_pay_with_a_card_that_is_not_there()
    {
        var offers = new List<string>();
        foreach (var card in Written(CardType.Veskamem))
        {
            var table = Penniless().Answering();
            var (source, state) = (table.You.Owns(card), table.State);
            // One stack is the center, the subject of both events and the host of the arts.
            var host = table.You.Stage.Center = new(source);
            table.HappenTogether(Yours(GameEventType.VeskamemBloomed), Yours(GameEventType.VeskamemCollabed));
            foreach (var art in registry.AbilitiesOf(source, state).OfType<IArtsEffect>())
            {
                // Enter returns the context that was there before, and Exit takes it back before
                // the next art enters under its own name.
                var previous = AbilityContext.Enter(source, state, art.ArtName);
                art.ModifyDamage(state, table.RivalCenter, 0);
                art.ResolveSideEffects(state, host, table.RivalCenter, false);
                AbilityContext.Exit(previous);
            }
            offers.AddRange(table.Questions.Where(question => Payment().IsMatch(question)).Select(question => $"{card}: {question}"));

            GameEvent Yours(GameEventType type) => new() { Type = type, ActingPlayer = table.You, Veskamem = host, Card = source };
        }
        Assert.Empty(offers);
    }

    static Board Penniless()
    {
        var table = Board.With();
        foreach (var pile in new[] { table.You.Hand, table.You.Deck, table.You.CheerDeck, table.You.Archive, table.You.VeskaPower }) pile.Cards.Clear();
        return table;
    }

    IEnumerable<IActivatedAbility> InHand(Board table, CardInstance card)
    {
        // Penniless has emptied the hand, so it now holds this card alone.
        table.You.Hand.PlaceOnTop(card);
        return registry.AbilitiesOf(card, table.State).OfType<IActivatedAbility>();
    }

    IEnumerable<IActivatedAbility> AsOshi(Board table, CardInstance card)
    {
        table.You.Oshi = card;
        return registry.AbilitiesOf(card, table.State).OfType<IActivatedAbility>();
    }

    /// <summary>"Archive 2 cards from your hand: …", also after a condition.</summary>
    [GeneratedRegex(@"(^|[.\]] )(Archive|Return|Put)\b[^.:]*: ")]
    private static partial Regex Cost();

    /// <summary>
    /// Matched against what is asked during play, not against printed text; the stem "archiv"
    /// covers "Archive" and "archiving".
    /// </summary>
    [GeneratedRegex("archiv|return|devuelve|reveal", RegexOptions.IgnoreCase)]
    private static partial Regex Payment();
}
