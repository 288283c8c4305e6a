using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

abstract partial class CardResolution
{
    protected void Draw(int count) => Effects.Draw(You, count);

    protected void Search(Func<CardInstance, bool> fits) => SearchDeckToHand(state, You, fits);

    protected void SearchNamed(string name) => Search(card => CardNames.Is(card, name));

    protected void ShuffleDeck() => Shuffle(You.Deck.Cards, state.Rng);

    protected void Charge(int count = 1) => Quiet.Charge(You, count);

    /// <summary>Moves a card and turns it; false when there was none to move.</summary>
    protected static bool Move(CardInstance? card, Zone<CardInstance> from, Zone<CardInstance> to, bool faceUp)
    {
        if (card is null || !from.Remove(card)) return false;
        card.FaceUp = faceUp;
        EffectOperations.Place(card, from, to);
        return true;
    }

    /// <summary>Lets you take a card of the archive to the hand.</summary>
    protected void Retrieve(Func<CardInstance, bool> fits, string prompt) =>
        Quiet.Move(CardChoice.PickOne(You.Archive.Cards, fits, prompt), You.Archive, You.Hand);

    /// <summary>Offers to archive a hand card, which stays as it lies.</summary>
    /// <param name="helps">As for <see cref="CardChoice.PaysAnyway"/>.</param>
    protected bool MayDiscard(string prompt, Func<CardInstance, bool>? fits = null, bool helps = true) =>
        CardChoice.PickOptional(You.Hand.Cards, fits, prompt) is { } card && CardChoice.PaysAnyway(Source, helps) && Quiet.Move(card, You.Hand, You.Archive);

    /// <summary>The player takes cards from the veska Power, which is shuffled then.</summary>
    protected void TakePower(int least, int most, string prompt)
    {
        foreach (var card in CardChoice.PickMany(You.VeskaPower.Cards, least, most, null, prompt)) Quiet.Move(card, You.VeskaPower, You.Hand);
        Shuffle(You.VeskaPower.Cards, state.Rng);
    }

    protected void HandCardToPower(string prompt) =>
        Move(CardChoice.PickOne(You.Hand.Cards, null, prompt), You.Hand, You.VeskaPower, faceUp: false);

    /// <summary>Archives cards off the top of one of your piles, face up; they come back in that order.</summary>
    protected List<CardInstance> ArchiveTop(Zone<CardInstance> pile, int count = 1)
    {
        var archived = EffectOperations.LookTop(pile, count);
        foreach (var card in archived)
        {
            card.FaceUp = true;
            EffectOperations.Place(card, pile, You.Archive);
        }
        return archived;
    }

    /// <summary>The player takes one of the top cards of the deck and puts the others back on top in any order.</summary>
    protected void LookTop(int count)
    {
        var looked = Top(You.Deck, count);
        if (CardChoice.PickOne(looked, null, "Elige una carta para tu mano") is { } taken && Quiet.Move(taken, You.Deck, You.Hand)) looked.Remove(taken);
        foreach (var card in looked) You.Deck.Remove(card);
        PutOnTop(Order(looked, "Ordena desde el tope"));
    }

    /// <summary>The top cards of a pile, the topmost first. They stay where they are.</summary>
    protected static List<CardInstance> Top(Zone<CardInstance> pile, int count) => [.. Enumerable.Reverse(pile.Cards).Take(count)];

    /// <summary>The player picks the cards one after another.</summary>
    protected static List<CardInstance> Order(IEnumerable<CardInstance> cards, string prompt)
    {
        var (left, ordered) = (cards.ToList(), new List<CardInstance>());
        while (CardChoice.PickOne(left, null, prompt) is { } next && left.Remove(next)) ordered.Add(next);
        return ordered;
    }

    /// <summary>Cards that lie nowhere go face down on the deck, the first one topmost.</summary>
    protected void PutOnTop(IReadOnlyList<CardInstance> ordered)
    {
        foreach (var card in ordered.Reverse())
        {
            card.FaceUp = false;
            You.Deck.PlaceOnTop(card);
        }
    }

    /// <summary>Cards that lie nowhere go face down under the deck, the first one lowest.</summary>
    protected void PutUnderDeck(IReadOnlyList<CardInstance> ordered)
    {
        foreach (var card in ordered.Reverse())
        {
            card.FaceUp = false;
            You.Deck.PlaceOnBottom(card);
        }
    }

    /// <summary>Exactly so many hand cards, or the whole hand, go under the deck; the first one picked lies lowest.</summary>
    protected void BottomFromHand(int count, string prompt)
    {
        count = Math.Min(count, You.Hand.Count);
        var chosen = CardChoice.PickMany(You.Hand.Cards, count, count, null, prompt);
        foreach (var card in chosen) You.Hand.Remove(card);
        PutUnderDeck(chosen);
    }

    /// <summary>The top cards of the deck are taken off; the player reveals some of them to the hand and puts the rest under the deck in any order.</summary>
    protected void RevealAndBottom(int count, Func<CardInstance, bool> fits, bool any, string prompt, string orderPrompt)
    {
        var looked = EffectOperations.LookTop(You.Deck, count);
        var chosen = CardChoice.PickMany(looked, 0, any ? looked.Count : 1, fits, prompt);
        CardChoice.Announce(looked, chosen);
        foreach (var card in chosen)
        {
            card.FaceUp = true;
            You.Hand.PlaceOnTop(card);
        }
        PutUnderDeck(Order(looked.Except(chosen), orderPrompt));
    }

    /// <summary>A member found in the deck joins the back; she stays in the deck when the stage is full.</summary>
    protected bool PlaceFrom(Zone<CardInstance> pile, CardInstance? member) =>
        member is not null && PlaceOnStage(state, You, member) && pile.Remove(member);

    protected void ReturnToDeck(VeskamemStack member, IReadOnlyList<CardInstance> ordered) => Effects.ReturnToDeck(state, You, member, ordered);
}
