using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class SupportPlay
{
    void ResolveQBP09()
    {
        switch (Number)
        {
            case "qBP09-090":
                Search(card => SharesNameWithYourOshi(card) && card.Definition.Skills.Any(skill => skill.Kind == "collab effect"));
                break;
            case "qBP09-091":
                CallFirst("DOLu");
                CallFirst("Zervolde Drumvase");
                ShuffleDeck();
                break;
            case "qBP09-092":
                Draw(2);
                Effects.Draw(Opponent, 2);
                if (Opponent.Hand.Count >= 7) StrengthenAll(member => Is(member, "Tabrunek Tivrenta"), 30);
                break;
            case "qBP09-093":
                TransferStageCheer(State, Source, _ => true, optional: false);
                if (YourMembers.Count(member => CheersOf(member) > 0) > 3) FirstArchivedCheer(() => Choose());
                break;
            case "qBP09-094":
                if (ChooseFrom(Opponent.Stage.Back, "Elige un miembro del Back rival") is { } speeder)
                    (speeder.Resting, speeder.RestingLockedUntilTurn) = (true, State.TurnNumber + 2);
                break;
            case "qBP09-095":
                HitCenterOrCollab(You.Archive.Cards.Count(card => card.Definition.CardNumber == Number) < 2 ? 10 : 40);
                break;
            case "qBP09-096":
                LendHelmet();
                break;
            case "qBP09-097":
                RehearseLights();
                break;
            case "qBP09-098":
                Draw(4);
                if (You.Archive.Cards.Exists(IsLimitedSupport)) BottomFromHand(4, "Ordena cuatro cartas para el fondo del mazo");
                break;
            case "qBP09-099":
                ArchiveCheer(() => Choose(), count: 2);
                break;
            case "qBP09-100":
                if (Choose(member => Is(member, "Zembrisa Yambrosa")) is not { } hungry) break;
                Strengthen(hungry, 10);
                if (IsBuzzOrSecond(hungry)) Heal(hungry, hungry.Cards.Exists(card => card.Definition.CardNumber == "qBP09-031") ? 150 : 50);
                break;
            case "qBP09-101":
                Hit(Opponent.Stage.Center, 20);
                foreach (var member in YourMembers.Where(member => Is(member, "Wivrenta Julquinel"))) member.ArtsCanTargetBackThirdArtsOnlyOnTurn = State.TurnNumber;
                break;
            case "qBP09-102":
                Charge(2);
                TakePower(1, 2, "Elige de una a dos cartas de Veska Power");
                break;
            case "qBP09-103":
                Recover(card => IsMember(card) && Is(card, "Zembrisa Yambrosa"));
                Recover(card => Is(card, "Gyudon"));
                break;
            case "qBP09-104":
                var most = YourMembers.Select(member => member.RemainingHp).DefaultIfEmpty().Max();
                StrengthenAll(member => member.RemainingHp == most, 30);
                break;
            case "qBP09-105":
                Draw(2);
                RevealToHand(3, card => IsMember(card) && SharesNameWithYourOshi(card), any: false);
                break;
        }
    }

    bool SharesNameWithYourOshi(CardInstance card) => ShareName(card.Definition, You.Oshi?.Definition);

    /// <summary>The lowest 1st of that name in the deck joins the back without a word.</summary>
    void CallFirst(string name)
    {
        var member = You.Deck.Cards.Find(card => IsFirst(card) && Is(card, name));
        if (member is not null && You.Stage.HasRoomFor(1) && You.Deck.Remove(member)) You.Stage.Back.Add(VeskamemStack.Create(member, faceUp: true));
    }

    void LendHelmet()
    {
        if (Choose(IsRider) is { } rider) State.AddBatonPassReductionUntilEndOfTurn(rider, 1);
        if (You.Archive.Cards.Exists(IsCheer)
            && ChooseOwn(You, member => You.Stage.Back.Contains(member) && Is(member, "Rebrasko Mandrevo"), "Elige a quien mandarlo") is { } driver)
            Quiet.Attach(CardChoice.PickOne(You.Archive.Cards, IsCheer, "Elige 1 cheer del archive"), You.Archive, driver);
    }

    static bool IsRider(VeskamemStack member) => HasTag(member, "DuVARSK") || HasTag(member, "KELVIRAN");

    void RehearseLights()
    {
        Draw(2);
        var cheers = YourMembers.SelectMany(member => member.Attached).Where(IsCheer).ToList();
        if (CardChoice.PickOne(cheers, null, "Devuelve un Cheer al fondo del Cheer Deck") is { } returned)
        {
            YourMembers.First(member => member.Attached.Contains(returned)).Attached.Remove(returned);
            returned.FaceUp = false;
            You.CheerDeck.PlaceOnBottom(returned);
        }
        if (You.CheerDeck.Count > 0 && Choose() is { } lit && Quiet.Take(You.CheerDeck, IsCheer, "Elige un Cheer") is { } cheer) AttachCheer(State, You, cheer, lit);
        Shuffle(You.CheerDeck.Cards, State.Rng);
    }
}
