using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class MemberEntrances
{
    void ResolveQBP07()
    {
        switch (Number)
        {
            case "qBP07-008":
                if (IsYourFirstTurnAsSecond && Choose(member => Is(member, "Ulvarin Kelquara")) is { } twice) twice.RepeatArtsPending = true;
                break;
            case "qBP07-020":
                if (RollsOdd() && Opponent.Stage.Center is { RemainingHp: > 100 } strong && IsSecond(strong) && !OpponentHpChangesPrevented(State, strong))
                    strong.DamageTaken = strong.EffectiveHp - 100;
                break;
            case "qBP07-021":
                if (CardChoice.PickOne(You.Archive.Cards, card => Is(card, "ORMAVEL") && HasHolder(You, card), "Elige ORMAVEL o Solmarin") is { } doll)
                    Quiet.Attach(doll, You.Archive, ChooseHolder(doll));
                break;
            case "qBP07-023":
                if (IsYourFirstTurnAsSecond) LookTop(3);
                break;
            case "qBP07-025":
                Strengthen(Choose(member => HasTag(member, "GAMERS") && member.Attached.Exists(IsSupport)), 20);
                break;
            case "qBP07-026":
                Search(card => Is(card, "Sarvesca") || Is(card, "Jendrava Jastrova") || Is(card, "Lusvenna"));
                break;
            case "qBP07-027":
                Strengthen(Choose(member => member != host && You.Stage.Back.Contains(member)), 30);
                break;
            case "qBP07-028":
                LookTop(2);
                break;
            case "qBP07-030":
                if (host.Cards is [.., { Definition.IsBuzz: true }, _]) HealChosen(100);
                break;
            case "qBP07-031":
                if (You.VeskaPower.Count < 2 || !CardChoice.Confirm(Source, "Archivar dos Veska Power para robar dos cartas")) break;
                ArchiveTop(You.VeskaPower, 2);
                Draw(2);
                break;
            case "qBP07-032":
                if (!IsYourFirstTurnAsSecond) break;
                SearchFirst("Dulmorat Ostrevin");
                SearchNamed("Zulmorat Taro");
                break;
            case "qBP07-033":
                Strengthen(Choose(member => member.BloomedThisTurn && HasTag(member, "KELVIRAN")), 30);
                break;
            case "qBP07-034":
                if (MayArchiveStageCheer())
                    Search(card => HasTag(card, "KELVIRAN") && card.Definition.BloomLevel is BloomLevel.Debut or BloomLevel.First or BloomLevel.Spot);
                break;
            case "qBP07-035":
                State.IncrementUsage(host.TopCard, PerTurn("ostrevin_hype"));
                break;
            case "qBP07-036":
                if (!IsYourFirstTurnAsSecond) break;
                PlaceDebut("Maldorin Olbrisca");
                PlaceDebut("Maldorin Olbrisca");
                ShuffleDeck();
                break;
            case "qBP07-037":
                if (You.Stage.Center is { } twin && SharesName(twin)) Draw(1);
                break;
            case "qBP07-038":
                if (RollsOdd()) Hit(Opponent.Stage.Center, 20);
                else Draw(1);
                break;
            case "qBP07-040":
                if (ChooseFrom(You.Stage.Back.Where(member => IsDebut(member.TopCard)), "Elige un Debut del Back") is not { } leaving) break;
                ReturnToDeck(leaving, [.. leaving.Cards]);
                Search(card => card.Definition is { CardType: CardType.Veskamem, IsBuzz: false, BloomLevel: BloomLevel.First or BloomLevel.Second });
                break;
            case "qBP07-041":
                Hit(Opponent.Stage.Collab, 50);
                break;
            case "qBP07-043":
                State.IncrementUsage(Source, PerTurn("zormenda_fixed_roll"));
                break;
            case "qBP07-046":
                if (!IsYourFirstTurnAsSecond) break;
                Search(card => IsFirst(card) && SharesName(card));
                SearchNamed("Thorn");
                break;
            case "qBP07-047":
                if (YourOshiSharesName) Charge();
                break;
            case "qBP07-050":
                if (IsYourFirstTurnAsSecond && You.Stage.Center is { } center && Is(center, "Byskelan Nurdessa")
                    && Quiet.Take(You.Hand, card => IsNextFor(center, card), "Elige 1st Nurdessa") is { } next)
                    BloomAndTrigger(State, You, center, next);
                break;
            case "qBP07-051":
                TransferStageCheer(State, Source, member => member != host && HasTag(member, "Promise"));
                break;
            case "qBP07-052":
                if (!HostIsOnStage) break;
                Quiet.Attach(CardChoice.PickOptional(You.Archive.Cards, card => IsMascot(card) && CanAttach(host, card.Definition), "Elige Mascota"), You.Archive, host);
                break;
            case "qBP07-053":
                Strengthen(Choose(member => HasTag(member, "Promise")), 20);
                break;
            case "qBP07-055":
                Strengthen(Choose(member => HasTag(member, "Promise")), 50);
                break;
            case "qBP07-057":
                HitCenterOrCollab(30);
                break;
            case "qBP07-058":
                SendCheerOfTheirColor();
                break;
            case "qBP07-059":
                if (IsYourFirstTurnAsSecond) Retrieve(IsSupport, "Elige Support");
                break;
            case "qBP07-061":
                if (YourOshiIs("Halvinox Harvetto")) RevealTop(4, IsSupport, "Elige Support");
                break;
            case "qBP07-062":
                if (DiscardsTwoSupports()) Strengthen(Choose(), 50);
                break;
            case "qBP07-063":
                if (IsYourFirstTurnAsSecond) ReturnOpposingCheer();
                break;
            case "qBP07-066":
                HealChosen(30);
                Strengthen(Choose(), 10);
                break;
            case "qBP07-067":
                RevealTop(4, card => Is(card, "DOLu"), "Elige DOLu");
                break;
            case "qBP07-068":
                Strengthen(host, 20 * YourMembers.Where(member => HasTag(member, "Gen 0")).Select(member => Clean(member.TopDefinition.Name)).Distinct().Count());
                break;
            case "qBP07-070":
                RevealTop(3, card => IsMember(card) && HasTag(card, "Cooking"), "Elige Cooking");
                break;
            case "qBP07-071":
                RevealTop(5, card => IsDebut(card) && card.Definition.Color == CardColor.Purple, "Elige Debut Morado");
                break;
            case "qBP07-072":
                if (Choose(member => HasTag(member, "tarviK")) is { } gambler)
                    Strengthen(gambler, (RollsOdd() ? 10 : 0) + (RollsOdd() ? 10 : 0) + (RollsOdd() ? 10 : 0));
                break;
            case "qBP07-073":
                State.AddColorlessReductionUntilEndOfTurn(host, 2);
                break;
            case "qBP07-074":
                RevealTop(3, looked => CardChoice.PickMany(looked, 0, looked.Count, IsMember, "Elige Miembros"));
                break;
            case "qBP07-076":
                if (!YourOshiIs("Borvintel Aldomeer")) break;
                Draw(1);
                HandCardToPower("Elige carta para Veska Power");
                break;
            case "qBP07-077" when !IsYourFirstTurnAsSecond:
                break;
            case "qBP07-077" or "qBP07-082":
                Search(card => card.Definition.BloomLevel == BloomLevel.Second && HasTag(card, "Gen 5"));
                break;
            case "qBP07-078":
                RevealTop(5, card => Is(card, "Helvanka"), "Elige Helvanka");
                break;
            case "qBP07-079":
                ArchiveCheer(host);
                break;
            case "qBP07-081":
                if (You.VeskaPower.Count >= 4) OpponentFillsCollab();
                break;
            case "qBP07-083":
                if (!HostIsCenter) break;
                foreach (var member in YourMembers.Concat(OpposingMembers))
                    State.AddArtsBonusUntilEndOfTurn(member, IsOnStage(member) && Is(member, "Sendoril Gildrova") ? 60 : 40, State.TurnNumber + 1);
                break;
            case "qBP07-086":
                if (Choose(member => Is(member, "Brelusa Idravela")) is { } racer)
                    State.IncrementUsage(racer.TopCard, PerTurn(ArtsRules.ReachesDamagedBack));
                break;
            case "qBP07-087":
                if (!IsYourFirstTurnAsSecond || You.CheerDeck.Count < 2 || !CardChoice.Confirm(Source, "Archiva los dos Cheer superiores")) break;
                ArchiveTop(You.CheerDeck, 2);
                Strengthen(Choose(member => HasTag(member, "KELVIRAN")), 20);
                break;
            case "qBP07-089":
                if (State.GetUsageCount(Source, PerTurn("swift_riposte")) > 0) break;
                State.IncrementUsage(Source, PerTurn("swift_riposte"));
                if (YouWereDownedLastTurn && You.Archive.Cards.Exists(card => HasTag(card, "KELVIRAN"))) Draw(2);
                break;
            case "qBP07-090":
                ArchiveCheer(() => Choose(member => HasTag(member, "KELVIRAN")), count: 2);
                break;
        }
    }

    bool IsNextFor(VeskamemStack center, CardInstance card) =>
        IsFirst(card) && Is(card, "Byskelan Nurdessa") && BloomRules.CanBloomWith(You, center, card.Definition, again: false);

    /// <summary>A cheer of the cheer deck that has the color of one of your ID Gen 3 members.</summary>
    void SendCheerOfTheirColor()
    {
        var colors = YourMembers.Where(member => HasTag(member, "ID Gen 3")).Select(member => member.TopDefinition.Color).ToHashSet();
        if (CardChoice.PickOne(You.CheerDeck.Cards, card => colors.Contains(card.Definition.Color), "Elige un Cheer") is { } cheer
            && Choose() is { } member && You.CheerDeck.Remove(cheer))
            AttachCheer(State, You, cheer, member);
        Shuffle(You.CheerDeck.Cards, State.Rng);
    }

    bool DiscardsTwoSupports()
    {
        var supports = CardChoice.PickMany(You.Hand.Cards, 2, 2, IsSupport, "Archiva 2 Supports");
        if (supports.Count != 2) return false;
        foreach (var support in supports) Move(support, You.Hand, You.Archive, faceUp: true);
        return true;
    }

    void ReturnOpposingCheer()
    {
        var cheers = OpposingMembers.SelectMany(member => member.Attached).Where(IsCheer).ToList();
        if (CardChoice.PickOne(cheers, null, "Elige Cheer rival") is not { } cheer) return;
        OpposingMembers.First(member => member.Attached.Contains(cheer)).Attached.Remove(cheer);
        cheer.FaceUp = false;
        Opponent.CheerDeck.PlaceOnBottom(cheer);
    }
}
