using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class SupportPlay
{
    void ResolveQBP07()
    {
        switch (Number)
        {
            case "qBP07-091":
                if (AttachesFan()) Recover(IsMember);
                break;
            case "qBP07-092":
                ReturnToDeckAndDraw(IsMember);
                break;
            case "qBP07-093":
                if (You.Stage.Collab is { } doll && Is(doll, "Poldani Linthorva")) Strengthen(doll, 40);
                if (Quiet.Die(State) == 6) break;
                Source.FaceUp = false;
                You.Deck.PlaceOnTop(Source);
                ShuffleDeck();
                break;
            case "qBP07-094":
                SwitchHand(You);
                if (You.Life.Count <= 3) SwitchHand(Opponent);
                break;
            case "qBP07-095":
                Duel();
                break;
            case "qBP07-096":
                ChangeCostume();
                break;
            case "qBP07-097":
                SearchTwo("Promise");
                if (HasLessLife) Strengthen(Choose(), 20);
                break;
            case "qBP07-098":
                ReadTheCards();
                break;
            case "qBP07-099":
                Draw(2);
                if (!YouWereDownedLastTurn) break;
                Strengthen(Choose(), 20);
                if (ArchivedNamed("Kravmorand Helmuvra") > 0) Draw(2);
                break;
            case "qBP07-100":
                Recover(card => IsMember(card) && Is(card, "DOLu"));
                for (var copies = You.Archive.Cards.Count(card => card.Definition.CardNumber == Number); copies > 0; copies--)
                    ArchiveCheer(() => Choose(member => Is(member, "DOLu")));
                break;
        }
    }

    bool AttachesFan()
    {
        var fan = CardChoice.PickOne(
            You.Archive.Cards, card => IsFan(card) && HasHolder(You, card), "Elige un Fan para adjuntar");
        if (fan is null || ChooseHolder(fan) is not { } member || !Quiet.Attach(fan, You.Archive, member)) return false;
        State.QueuedEvents.Add(new() { Type = GameEventType.CardPlayed, ActingPlayer = You, Card = fan, Veskamem = member });
        return true;
    }

    void SwitchHand(Player player)
    {
        foreach (var card in player.Hand.Cards.ToList()) Move(card, player.Hand, player.Deck, faceUp: false);
        Shuffle(player.Deck.Cards, State.Rng);
        Effects.Draw(player, 4);
    }

    /// <summary>Both centers roll, yours first.</summary>
    void Duel()
    {
        if (You.Stage.Center is not { } center || Opponent.Stage.Center is not { } rival) return;
        var yours = RollFor(center);
        var theirs = RollFor(rival);
        if (yours > theirs) Strengthen(center, 100);
        if (yours < theirs) TopCheer(() => Choose());
    }

    void ChangeCostume()
    {
        if (ChooseFrom(You.Stage.Back.Where(member => Is(member, "Maldorin Olbrisca")), "Devuelve una Olbrisca del Back al fondo") is not { } leaving) return;
        ReturnToDeck(leaving, Order(leaving.Cards, "Ordena las cartas desde el fondo"));
        foreach (var member in YourMembers.Where(member => Is(member, "Maldorin Olbrisca"))) State.AddColorlessReductionUntilEndOfTurn(member, 1);
    }

    void ReadTheCards()
    {
        var looked = Top(You.Deck, 3);
        CardChoice.Announce(looked, looked);
        StrengthenAll(_ => true, 20 * looked.Count(IsSupport));
        foreach (var card in looked) You.Deck.Remove(card);
        PutOnTop(Order(looked, "Elige la siguiente carta desde el tope"));
    }
}
