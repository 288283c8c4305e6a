using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the bloom and collab effects of the members revealed before their release do, card by card.</summary>
sealed class PreReleaseEntrances(CardInstance source, VeskamemStack host, string skillName, GameState state) : PreReleaseResolution(source, state)
{
    string OncePerTurn => $"bloom:{skillName}";

    public void Resolve()
    {
        switch (Number)
        {
            case "qBP10-018":
                if (YourOshiIs("ELuV")) SwapPower();
                break;
            case "qBP10-021":
                if (IsYourFirstTurnAsSecond) DropSupplies();
                break;
            case "qBP10-024":
                if (MayArchiveCheerOf(host)) LookBottom(4, card => IsMember(card) && Is(card, "Udvarsa Cerpolin"), any: false);
                break;
            case "qBP10-029":
                if (MayArchivePelVarns()) Search(IsPc);
                break;
            case "qBP10-030":
                if (YourOshiIs("Turdessa Tulvanta"))
                    AttachFromArchive(2, card => Is(card, "Pel-varns"), member => Is(member, "Turdessa Tulvanta"), optional: true);
                break;
            case "qBP10-032":
                BloomKelViran();
                break;
            case "qBP10-035":
                if (You.Stage.Count > 3 || !You.Stage.HasRoomFor(1)) break;
                PlaceFrom(You.Deck, CardChoice.PickOne(
                    You.Deck.Cards, card => IsDebut(card) && HasTag(card, "Gen 1"), "Elige un Debut #Gen 1 para el Stage"));
                ShuffleDeck();
                break;
            case "qBP10-050":
                if (You.VeskaPower.Count < 5 || !You.EffectsUsedThisTurn.Add(OncePerTurn)) break;
                Draw(2);
                HandCardToPower("Coloca una carta de tu mano en veska Power");
                break;
            case "qBP10-053":
                Strengthen(Choose(member => IsSecond(member) && HasTag(member, "Singing")), 20);
                break;
            case "qBP10-060":
                if (!IsYourFirstTurnAsSecond) break;
                Search(card => IsFirst(card) && Is(card, "Pantrelo Ozmorna"));
                SearchNamed("Razizeri Zove");
                break;
            case "qBP10-075":
                SurprisePresent();
                break;
            case "qSD20-003":
                if (!IsYourFirstTurnAsSecond) break;
                Search(card => IsDebut(card) && IsOrvantis(card));
                Search(card => IsFirst(card) && Is(card, "Cundrevo Benvora"));
                break;
            case "qSD20-005":
                Strengthen(Choose(IsOrvantis), 20);
                break;
            case "qSD20-006":
                if (ArchiveCheerFromStage(You, optional: true, helps: You.Archive.Cards.Exists(IsOrvantis)) is not null) Recover(IsOrvantis);
                break;
            case "qSD20-009":
                if (YourMembers.Count(IsOrvantis) >= 3 && MayArchiveCheerOf(host)) Draw(2);
                break;
            case "qSD20-010":
                LookBottom(3, IsOrvantis, any: false);
                break;
            case "qSD20-011":
                AttachFromArchive(2, IsCheer, IsOrvantis, optional: true, sameRecipient: true, exact: true);
                break;
            case "qSD21-003":
                if (IsYourFirstTurnAsSecond) VisitLibrary();
                break;
            case "qSD21-005":
                if (You.Archive.Cards.Count(IsGifted) >= 3) HitCenterOrCollab(20);
                break;
        }
    }

    void SwapPower()
    {
        Charge(2);
        var count = Math.Min(2, You.VeskaPower.Count);
        TakePower(count, count, "Elige dos veska Power para tu mano");
    }

    /// <summary>Without a member to send it to, both cheers stay where they lie.</summary>
    void DropSupplies()
    {
        var looked = Top(You.CheerDeck, 2);
        if (CardChoice.PickOne(looked, null, "Elige la Cheer que enviarás") is not { } sent || Choose() is not { } member) return;
        foreach (var cheer in looked)
        {
            if (cheer == sent && You.CheerDeck.Remove(cheer)) AttachCheer(State, You, cheer, member);
            else Move(cheer, You.CheerDeck, You.Archive, faceUp: true);
        }
    }

    bool MayArchivePelVarns()
    {
        var sheep = YourMembers.SelectMany(member => member.Attached).Where(card => Is(card, "Pel-varns")).ToList();
        return CardChoice.PickOptional(sheep, null, "Puedes archivar un Pel-varns") is { } chosen
            && You.Stage.HolderOf(chosen) is { } holder && Quiet.Archive(chosen, holder);
    }

    /// <summary>After a loss in the opponent's turn, a Debut placed in this turn may bloom at once.</summary>
    void BloomKelViran()
    {
        if (You.LastKelViranDownedOnOpponentTurn is var lost && (lost < 1 || lost + 1 != State.TurnNumber)) return;
        var ready = YourMembers.Where(member => You.Hand.Cards.Exists(card => Fits(member, card))).ToList();
        if (ready.Count == 0 || !CardChoice.Confirm(Source, "¿Hacer Bloom a un Debut #KELVIRAN colocado este turno?")) return;
        if (ChooseFrom(ready, "Elige el Debut #KELVIRAN") is { } debut
            && Quiet.MayTake(You.Hand, card => Fits(debut, card), "Elige la carta con la que harás Bloom") is { } next)
            BloomAndTrigger(State, You, debut, next);

        static bool Fits(VeskamemStack member, CardInstance card) =>
            member is { PlacedOnStageThisTurn: true, BloomedThisTurn: false, TopDefinition.BloomLevel: BloomLevel.Debut } && HasTag(member, "KELVIRAN")
            && card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.First } first
            && ShareName(first, member.TopDefinition) && member.DamageTaken < (first.Hp ?? 0);
    }

    void SurprisePresent()
    {
        if (Opponent.CheerDeck.Count == 0 || You.EffectsUsedThisTurn.Contains(OncePerTurn)) return;
        if (!CardChoice.Confirm(Source, "¿Enviar una Cheer rival para hacer 30 de daño especial?")) return;
        if (ChooseFrom(OpposingMembers, "Elige el veskamem rival que recibirá la Cheer") is not { } gifted) return;
        You.EffectsUsedThisTurn.Add(OncePerTurn);
        SendTopCheerTo(State, Opponent, gifted);
        Hit(gifted, 30);
    }

    void VisitLibrary()
    {
        var books = CardChoice.PickMany(
            You.Deck.Cards, 0, 2, card => IsGifted(card) && Is(card, "Kalbresa Yelgravis"), "Revela hasta dos Kalbresa Yelgravis con Gift");
        CardChoice.Reveal(books);
        var lent = CardChoice.PickOne(books, null, "Elige una para tu mano");
        foreach (var book in books) Move(book, You.Deck, book == lent ? You.Hand : You.Archive, faceUp: true);
        ShuffleDeck();
    }
}
