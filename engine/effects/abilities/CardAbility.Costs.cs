using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

// What a member offers for a price. Nobody is asked to pay what she doesn't have.
// "helps" is advice: false when everybody can see that nothing printed would come of it.
public abstract partial class CardAbility
{
    /// <summary>Offers to archive a hand card, in the words of the English card text; true when that was done.</summary>
    protected bool PaysHandCard(string cost = "archive 1 card from your hand", Func<CardInstance, bool>? fits = null, bool helps = true) =>
        Controller.Hand.Cards.Exists(card => fits?.Invoke(card) != false) && MayPay(cost, helps)
        && Quiet.Move(CardChoice.PickOne(Controller.Hand.Cards, fits, Prompts.HandCard), Controller.Hand, Controller.Archive);

    protected bool PaysTopCheer(bool helps = true) =>
        Controller.CheerDeck.Count > 0 && MayPay("archive the top card of your cheer deck", helps) && Quiet.ArchiveTopCheers(Controller) > 0;

    /// <summary>Offers to archive a cheer of the member, in the words of the English card text.</summary>
    protected bool PaysCheer(VeskamemStack member, Func<CardInstance, bool> fits, string cost, bool helps = true) =>
        member.Attached.Any(fits) && MayPay(cost, helps) && Quiet.Archive(CardChoice.PickOne(member.Attached, fits, Prompts.CheerOfMember), member);

    /// <summary>Offers to archive a cheer of one of these members, whom the player then points at.</summary>
    protected bool PaysCheer(IEnumerable<VeskamemStack> members, string cost, string prompt, Func<CardInstance, bool>? fits = null, bool helps = true)
    {
        fits ??= Effects.IsCheer;
        var donors = members.Where(member => member.Attached.Any(fits)).ToList();
        return donors.Count > 0 && MayPay(cost, helps) && VeskamemChoice.PickOne(donors, null, prompt) is { } donor
            && Quiet.Archive(CardChoice.PickOne(donor.Attached, fits, Prompts.CheerOfMember), donor);
    }

    /// <summary>Offers to archive two cheers of the member; never one alone.</summary>
    protected bool PaysTwoCheers(VeskamemStack member, Func<CardInstance, bool> fits, string prompt, bool helps = true)
    {
        var cheers = CardChoice.PickMany(member.Attached, 0, 2, fits, prompt, chosen => chosen.Count == 2);
        if (cheers.Count != 2 || !CardChoice.PaysAnyway(Source, helps)) return false;
        foreach (var cheer in cheers) Quiet.Archive(cheer, member);
        return true;
    }

    /// <summary>Offers to archive two hand cards that go together; never one alone.</summary>
    protected bool PaysTwoHandCards(
        string prompt, Func<CardInstance, bool>? fits = null, Func<CardInstance, CardInstance, bool>? together = null, bool helps = true)
    {
        var cards = CardChoice.PickMany(
            Controller.Hand.Cards, 0, 2, fits, prompt, chosen => chosen is [var one, var other] && together?.Invoke(one, other) != false);
        if (cards.Count != 2 || !CardChoice.PaysAnyway(Source, helps)) return false;
        foreach (var card in cards) Quiet.Move(card, Controller.Hand, Controller.Archive);
        return true;
    }

    /// <summary>Offers a price in the words of the English card text; the caller takes it.</summary>
    protected bool MayPay(string cost, bool helps) => May(cost) && CardChoice.PaysAnyway(Source, helps);
}
