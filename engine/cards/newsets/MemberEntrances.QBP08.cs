using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class MemberEntrances
{
    bool HasMoreCheers => Count.Cheers(You) > Count.Cheers(Opponent);

    void ResolveQBP08()
    {
        switch (Number)
        {
            case "qBP08-014":
                Hit(Opponent.Stage.Center, 30);
                if (HasCheer(host, CardColor.Purple)) Hit(Opponent.Stage.Collab, 30);
                break;
            case "qBP08-017":
                SearchNamed("Vobrevan");
                break;
            case "qBP08-018":
                if (You.Stage.Front().Contains(host)) Draw(2);
                break;
            case "qBP08-020":
                var sent = CardChoice.PickMany(Top(You.Deck, 2), 0, 2, null, "Puedes enviar 1 o 2 cartas al Archive");
                foreach (var card in sent) Move(card, You.Deck, You.Archive, faceUp: true);
                Draw(sent.Count);
                break;
            case "qBP08-021":
                if (!IsYourFirstTurnAsSecond) break;
                SearchNamed("Zavrolde");
                SearchNamed("Zavrolde");
                break;
            case "qBP08-023":
                if (CardChoice.Confirm(Source, "Puedes poner a este miembro en descanso")) host.Resting = true;
                if (RestingJustice >= 2) HealChosen(50);
                break;
            case "qBP08-025":
                if (RestingJustice >= 2) StrengthenAll(_ => true, 20);
                break;
            case "qBP08-026":
                if (RestingJustice >= 2) Strengthen(host, 50);
                break;
            case "qBP08-027":
                foreach (var member in YourMembers.Where(member => member.Resting && HasTag(member, "Justice")).ToList()) ArchiveCheer(member);
                break;
            case "qBP08-028":
                if (Choose(member => Is(member, "Lembrino Narvesca") && member.Attached.Exists(IsTool)) is { } armed)
                    Strengthen(armed, IsBuzzOrSecond(armed) ? 50 : 20);
                break;
            case "qBP08-030":
                if (MayDiscard("Archiva un miembro ID Gen 2", card => IsMember(card) && HasTag(card, "ID Gen 2"), helps: You.Stage.Back.Count > 0 && You.CheerDeck.Count > 0))
                    TopCheer(() => Choose(You.Stage.Back.Contains));
                break;
            case "qBP08-032":
                Strengthen(Choose(member => IsSecond(member) && (Is(member, "Surdessa Azuldren") || Is(member, "Frosivel Zantovel"))), 70);
                break;
            case "qBP08-033":
                if (You.CheerDeck.Count > 0 && Choose(member => HasTag(member, "ID")) is { } cast
                    && Quiet.Take(You.CheerDeck, IsCheer, "Elige un Cheer del Cheer Deck") is { } role)
                    AttachCheer(State, You, role, cast);
                Shuffle(You.CheerDeck.Cards, State.Rng);
                break;
            case "qBP08-034":
                if (!IsYourFirstTurnAsSecond) break;
                PlaceDebut("Relquara Ralbrino");
                PlaceDebut("Dekkorin Ralbrino");
                ShuffleDeck();
                break;
            case "qBP08-036":
                SearchNamed("Ruffians");
                break;
            case "qBP08-037":
                if (YourMembers.Any(member => Is(member, "Relquara Ralbrino"))) HitCenterOrCollab(20);
                break;
            case "qBP08-038":
                if (You.Oshi?.Definition.Color == CardColor.Blue && YourOshiIs("AMRISEL"))
                    Retrieve(card => IsMember(card) && HasTag(card, "Advent"), "Recupera un miembro Advent");
                break;
            case "qBP08-039":
                if (CheersOnStage(You, CardColor.Blue) >= 6 && Choose(member => member.Resting && Is(member, "Relquara Ralbrino")) is { } sister)
                    sister.Resting = false;
                break;
            case "qBP08-040":
                if (host.Attached.Exists(card => Is(card, "Demon Blade Asura"))) OpponentFillsCollab();
                break;
            case "qBP08-042":
                var burnt = CardChoice.PickMany(You.Hand.Cards, 0, 3, null, "Puedes archivar de una a tres cartas");
                foreach (var card in burnt) Move(card, You.Hand, You.Archive, faceUp: true);
                if (burnt.Count > 0) Strengthen(Choose(), 10 * burnt.Count);
                break;
            case "qBP08-045":
                You.DoubleZelvantoDiceThisTurn = true;
                break;
            case "qBP08-047":
                if (IsYourFirstTurnAsSecond) Draw(1 + OpposingBatonPassCost);
                break;
            case "qBP08-048":
                if (MayArchiveStageCheer()) SearchNamed("Rembrisa");
                break;
            case "qBP08-054":
                if (YourOshiIsGreenBlueOrYellow) SendBlueCheersToFriends();
                break;
            case "qBP08-055":
                ArchiveCheer(() => Choose(member => HasTag(member, "Advent")));
                break;
            case "qBP08-056":
                SearchFirst("Dekkorin Ralbrino");
                break;
            case "qBP08-057":
                TransferStageCheers(State, Source, member => Is(member, "Dekkorin Ralbrino"), Count.Cheers(You));
                if (Count.Cheers(You) >= 8) Strengthen(host, 40);
                break;
            case "qBP08-061":
                if (IsYourFirstTurnAsSecond && YourOshiIs("Purdessa Ulgravis") && Opponent.VeskaPower.TakeFromTop() is { } reviewed)
                {
                    reviewed.FaceUp = true;
                    Opponent.Hand.PlaceOnTop(reviewed);
                }
                break;
            case "qBP08-062":
                if (MayDiscard("Archiva 1 carta de la mano", helps: You.Stage.HasRoomFor(1)))
                    CallFromDeck(State, You, card => DeckValidation.IsDebutWithAnyNumber(card.Definition), "Elige un Debut del mazo");
                break;
            case "qBP08-063":
                RevealTop(3, card => HasTag(card, "tarviK"), "Elige un miembro #Secret Society tarviK", faceUp: true);
                break;
            case "qBP08-064":
                if (MayDiscard("Archiva 1 carta para causar 30 dano especial")) HitCenterOrCollab(30);
                break;
            case "qBP08-065":
                if (HostIsCenter && MayDiscard("Archiva 1 carta para lanzar dado")) Draw(RollFor(host) == 1 ? 3 : 1);
                break;
            case "qBP08-066":
                Move(CardChoice.PickOptional(You.Archive.Cards, IsSupport, "Devuelve un Support al tope del mazo"), You.Archive, You.Deck, faceUp: false);
                break;
            case "qBP08-067":
                if (HostIsCenter && DiscardsTwo(helps: Opponent.Stage.Count > 1 && OpposingMembers.Any(Effects.HasCheer))) MoveOpposingCheer();
                break;
            case "qBP08-068":
                if (!IsYourFirstTurnAsSecond) break;
                foreach (var member in OpposingMembers) member.HasAllColorsUntilTurn = State.TurnNumber;
                break;
            case "qBP08-069":
                if (YourMembers.Count(member => HasTag(member, "Painting")) >= 3) Draw(1);
                break;
            case "qBP08-070":
                SearchNamed("Melkarin");
                break;
            case "qBP08-071":
                Hit(ChooseFrom(OpposingMembers.Where(StandsOut), "Elige miembro rival con color distinto a su Oshi"), 20);
                break;
            case "qBP08-072":
                if (State.GetPlayerUsageCount(You, PerTurn("natsu_sekkorin")) > 0 || You.Archive.Cards.Count(card => HasTag(card, "Myth")) < 8) break;
                State.IncrementPlayerUsage(You, PerTurn("natsu_sekkorin"));
                Retrieve(card => IsMember(card) && HasTag(card, "Myth"), "Recupera un miembro #Myth");
                break;
            case "qBP08-073":
                PaintOpposing(2);
                break;
            case "qBP08-074":
                if (HostIsCenter) Draw(OpposingMembers.Count(StandsOut));
                break;
            case "qBP08-075":
                SearchNamed("Akkolin");
                break;
            case "qBP08-076":
                RevealTop(3, looked =>
                [
                    CardChoice.PickOne(looked, card => IsMember(card) && HasTag(card, "Cooking"), "Elige miembro #Cooking"),
                    CardChoice.PickOne(looked, card => IsSupport(card) && HasTag(card, "Food"), "Elige Activity/Event #Food"),
                ], faceUp: true);
                break;
            case "qBP08-077":
                if (!IsYourFirstTurnAsSecond) break;
                Search(card => IsFirst(card) && SharesName(card));
                SearchNamed("Recorder");
                break;
            case "qBP08-078":
                Strengthen(Choose(member => IsSecond(member) && HasTag(member, "Singing")), 20);
                break;
            case "qBP08-080":
                if (!HasMoreCheers || !You.Stage.HasRoomFor(1)) break;
                PlaceFrom(You.Deck, CardChoice.PickOptional(You.Deck.Cards, card => IsDebut(card) && HasTag(card, "DuVARSK"), "Elige Debut #DuVARSK"));
                ShuffleDeck();
                break;
            case "qBP08-081":
                if (Is(You.Stage.Center, "Ailbreth Calderis")) ArchiveCheer(() => You.Stage.Center);
                break;
            case "qBP08-082":
                if (HasMoreCheers) Strengthen(host, 40);
                break;
            case "qBP08-083":
                if (HasMoreCheers) break;
                ArchiveCheer(host);
                ArchiveCheer(host);
                break;
            case "qBP08-084":
                if (You.Life.Count <= 3) StrengthenAll(member => HasTag(member, "Gen 1"), 20);
                break;
            case "qBP08-085":
                if (MayDiscard("Archiva una carta para recuperar un miembro", helps: You.Archive.Cards.Exists(IsNo2nd))) Retrieve(IsNo2nd, "Recupera un Debut, 1st o Spot");
                break;
            case "qBP08-086":
                TopCheer(() => Choose(member => Is(member, "Ulmestra Cerovin") || HasTag(member, "EN")));
                break;
            case "qBP08-089":
                if (HostIsOnStage && ShedsStackedCard()) AttachJasmorel();
                break;
        }
    }

    /// <summary>Each member gets one at most.</summary>
    void SendBlueCheersToFriends()
    {
        var friends = YourMembers.Where(IsIdGen1).ToList();
        var most = Math.Min(3, Math.Min(friends.Count, You.Archive.Cards.Count(IsBlue)));
        if (most == 0) return;
        for (var count = CardChoice.PickCount(Source, 1, most, "¿A cuántos veskamem enviar una Blue Cheer?"); count > 0; count--)
        {
            if (VeskamemChoice.PickFor(You, friends, null, "Elige quién recibe una Blue Cheer", forceChoice: true) is not { } friend
                || Quiet.Take(You.Archive, IsBlue, "Elige Blue Cheer") is not { } cheer) return;
            AttachCheer(State, You, cheer, friend);
            friends.Remove(friend);
        }

        static bool IsBlue(CardInstance card) => IsCheerOf(card, CardColor.Blue);
    }

    static bool IsNo2nd(CardInstance card) => card.Definition.BloomLevel is BloomLevel.Debut or BloomLevel.First or BloomLevel.Spot;

    bool DiscardsTwo(bool helps)
    {
        if (You.Hand.Count < 2 || !CardChoice.Confirm(Source, "Puedes: place 2 cards from your Hand in your Archive. ¿Usarlo?")
            || !CardChoice.PaysAnyway(Source, helps)) return false;
        var cards = CardChoice.PickMany(You.Hand.Cards, 2, 2, null, "Archiva 2 cartas de la mano");
        foreach (var card in cards) Quiet.Move(card, You.Hand, You.Archive);
        return cards.Count == 2;
    }

    void MoveOpposingCheer()
    {
        var members = OpposingMembers.ToList();
        if (members.Count < 2) return;
        var cheers = members.SelectMany(member => member.Attached).Where(IsCheer).ToList();
        if (CardChoice.PickOne(cheers, null, "Elige un Cheer rival para transferir") is not { } cheer) return;
        var holder = members.First(member => member.Attached.Contains(cheer));
        Quiet.Reattach(cheer, holder, VeskamemChoice.PickFor(You, members, member => member != holder, "Elige miembro rival destino", forceChoice: true));
    }

    bool ShedsStackedCard()
    {
        var stacked = host.Cards.SkipLast(1).ToList();
        if (CardChoice.PickOptional(stacked, null, "Archiva 1 miembro solapado") is not { } shed || !host.Cards.Remove(shed)) return false;
        You.Archive.PlaceOnTop(shed);
        return true;
    }

    void AttachJasmorel()
    {
        var jasmorel = CardChoice.PickOne(You.Deck.Cards, card => Is(card, "Jasmorel") && HasHolder(You, card), "Elige Jasmorel del mazo");
        Quiet.Attach(jasmorel, You.Deck, ChooseHolder(jasmorel));
        ShuffleDeck();
    }
}
