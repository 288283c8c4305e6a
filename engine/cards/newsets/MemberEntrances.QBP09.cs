using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class MemberEntrances
{
    void ResolveQBP09()
    {
        switch (Number)
        {
            case "qBP09-009":
                You.VarvonelDamageReductionSource = Source;
                You.VarvonelDamageReductionTurn = State.TurnNumber + 1;
                You.VarvonelDamageReductionAmount = 100;
                You.VarvonelDamageReductionAbility = AbilityContext.CurrentAbility;
                break;
            case "qBP09-010":
                Draw(2);
                var filed = Math.Min(2, You.Hand.Count);
                foreach (var card in CardChoice.PickMany(You.Hand.Cards, filed, filed, null, "Coloca 2 cartas al fondo del mazo"))
                {
                    if (!You.Hand.Remove(card)) continue;
                    card.FaceUp = false;
                    You.Deck.PlaceOnBottom(card);
                }
                break;
            case "qBP09-012":
                if (You.EffectsUsedThisTurn.Add("qBP09-012_BIG3") && YourOshiIs("Carnolth Varvonel") && Opponent.VeskaPower.Count >= 2) Charge();
                break;
            case "qBP09-013":
                Search(card => Is(card, "Carnolth Police") || Is(card, "Speeding Violation"));
                break;
            case "qBP09-016":
                if (!IsYourFirstTurnAsSecond) break;
                SearchLightFooted();
                SearchLightFooted();
                break;
            case "qBP09-018":
                if (HostIsCenter) Draw(2);
                break;
            case "qBP09-019":
                if (You.Stage.Back.Contains(host) && ChooseFrom(YourMembers, "Elige un miembro") is { } driver)
                    State.AddBatonPassReductionUntilEndOfTurn(driver, 2);
                break;
            case "qBP09-022":
                if (You.VeskaPower.Count >= 10 && ChooseFrom(OpposingMembers, "Elige un miembro rival") is { } lifted)
                    lifted.TreatedAsSecondBloomUntilTurn = State.TurnNumber;
                break;
            case "qBP09-026":
                if (!IsYourFirstTurnAsSecond) break;
                Search(card => IsDebut(card) && Is(card, "Zembrisa Yambrosa"));
                SearchNamed("Gyudon");
                break;
            case "qBP09-028":
                SearchNamed("Gyudon");
                break;
            case "qBP09-030":
                HealChosen(10 * ArchivedNamed("Gyudon"));
                break;
            case "qBP09-032":
                if (CardChoice.PickOptional(You.Hand.Cards, IsMascotOrFan, "Devuelve una Mascota o Fan al tope") is not { } offering) break;
                CardChoice.Announce([offering], [offering]);
                Move(offering, You.Hand, You.Deck, faceUp: false);
                TopCheer(() => Choose(member => HasTag(member, "GAMERS")));
                break;
            case "qBP09-033":
                if (You.Deck.Count > 0 && CardChoice.Confirm(Source, "Archiva el tope del mazo") && ArchiveTop(You.Deck).Exists(IsSupport)) TopCheer(() => Choose());
                break;
            case "qBP09-034":
                if (ReturnsMascotsOrFans()) HealChosen(100);
                break;
            case "qBP09-035":
                if (!YourOshiIs("Wistrova Sinthorva")) break;
                Draw(3);
                var kept = Math.Min(2, You.Hand.Count);
                ReturnToTop(You.Hand, You.Hand.Cards, kept, "Devuelve dos cartas al tope");
                break;
            case "qBP09-036":
                if (You.CheerDeck.Cards.Exists(card => YourMembers.Any(member => Is(member, "DOLu") && card.Definition.Color == member.TopDefinition.Color))
                    && ChooseOwnNamed(You, "DOLu") is { } dolu
                    && RevealCheerFromDeck(You, card => card.Definition.Color == dolu.TopDefinition.Color) is { } letter && You.CheerDeck.Remove(letter))
                    AttachCheer(State, You, letter, dolu);
                Shuffle(You.CheerDeck.Cards, State.Rng);
                break;
            case "qBP09-038":
                if (host.Attached.Exists(IsTool)) Draw(1);
                break;
            case "qBP09-039":
                if (!IsYourFirstTurnAsSecond) break;
                Search(IsTool);
                Search(IsTool);
                break;
            case "qBP09-040":
                Retrieve(IsLalvinoxArm, "Recupera un arma de Lalvinox");
                break;
            case "qBP09-043":
                if (Count.Attached(You, IsLalvinoxArm) >= 2) FirstArchivedCheer(() => Choose());
                break;
            case "qBP09-045":
                if (RollFor(host) % 2 == 1) Hit(Opponent.Stage.Center, 30);
                else Draw(2);
                break;
            case "qBP09-046":
                if (You.CheerDeck.Count == 0 || !CardChoice.Confirm(Source, "Archiva un Cheer para colocar Labrunek Debut")
                    || !CardChoice.PaysAnyway(Source, helps: You.Stage.HasRoomFor(1))) break;
                ArchiveTop(You.CheerDeck);
                PlaceDebut("Dormatha Labrunek");
                ShuffleDeck();
                break;
            case "qBP09-047":
                if (Is(You.Stage.Center, "Carnolth Varvonel")) Draw(1);
                break;
            case "qBP09-048":
                if (!YourOshiIs("Carnolth Varvonel")) break;
                SearchFirst("Carnolth Varvonel");
                SearchFirst("Nalvinox Zelvanto");
                break;
            case "qBP09-050":
                if (YourOshiIs("Carnolth Varvonel")) PullToCollab();
                break;
            case "qBP09-052":
                if (IsYourFirstTurnAsSecond) TopCheer(() => Choose(SharesName));
                break;
            case "qBP09-054":
                TopCheer(() => Choose(member => Is(member, "Wivrenta Julquinel")) ?? host);
                break;
            case "qBP09-058":
                if (YourOshiIs("Elmiren Taldomir")) TopCheer(host);
                break;
            case "qBP09-060":
                TakeFriendFromTopThree();
                break;
            case "qBP09-061":
                if (YourOshiIs("Rulquinel Fiskaren")) TopCheer(host);
                break;
            case "qBP09-063":
                if (You.Deck.TakeFromBottom() is { } last) You.Hand.PlaceOnTop(last);
                break;
            case "qBP09-065":
                if (!IsYourFirstTurnAsSecond) break;
                Search(card => IsMember(card) && SharesName(card));
                Search(card => IsMember(card) && SharesName(card));
                Effects.Draw(Opponent, 1);
                break;
            case "qBP09-066":
                if (Opponent.Hand.Count < 7) Strengthen(host, 20);
                else StrengthenAll(SharesName, 20);
                break;
            case "qBP09-067":
                if (!YourOshiSharesName || State.GetPlayerUsageCount(You, PerTurn("qBP09-067:bloom")) > 0) break;
                State.IncrementPlayerUsage(You, PerTurn("qBP09-067:bloom"));
                Draw(2);
                Effects.Draw(Opponent, 1);
                break;
            case "qBP09-071":
                Strengthen(
                    ChooseFrom(YourMembers.Where(member => LevelOf(member) == BloomLevel.First && Is(member, "Zervolde Drumvase")), "Elige un Drumvase 1st"),
                    10 * You.VeskaPower.Count);
                break;
            case "qBP09-072":
                if (You.BloomedFromArchiveThisTurn && You.EffectsUsedThisTurn.Add("qBP09-072_DanseMacabre")) Draw(2);
                break;
            case "qBP09-074":
                Retrieve(card => IsMember(card) && card.Definition.BloomLevel <= BloomLevel.First && HasTag(card, "Advent"), "Recupera un Advent");
                break;
            case "qBP09-076":
                if (ArchiveTop(You.VeskaPower, 3).Count is var notes and > 0) StrengthenAll(member => HasTag(member, "Singing"), 30 * notes);
                break;
            case "qBP09-077":
                var glass = RollFor(host);
                if (glass == 1) host.Resting = true;
                if (glass == 6) Strengthen(host, 20);
                break;
            case "qBP09-078":
                if (!IsYourFirstTurnAsSecond) break;
                Draw(3);
                if (Discards("Descarta 1 carta") is { } tasted && !HasTag(tasted, "Cabrinth's Alcohol")) Discards("Descarta otra carta");
                break;
            case "qBP09-079":
                TakeFromTopFive(card => IsSupport(card) && HasTag(card, "Cabrinth's Alcohol"), "Revela un soporte de Cabrinth");
                break;
            case "qBP09-080":
                FirstArchivedCheer(() => Choose(member => HasTag(member, "Alcohol")));
                break;
            case "qBP09-082":
                if (You.Archive.Cards.Exists(card => IsSupport(card) && HasTag(card, "Cabrinth's Alcohol"))) TopCheer(() => Choose(SharesName));
                break;
            case "qBP09-084":
                if (!MayDiscard("Archiva un Support LIMITED", IsLimitedSupport, helps: You.Stage.HasRoomFor(1))) break;
                var room = Enumerable.Range(1, 2).Count(You.Stage.HasRoomFor);
                foreach (var friend in CardChoice.PickMany(You.Deck.Cards, 1, room, card => IsDebut(card) && SharesName(card), "Elige uno o dos Velkadine Debut"))
                    PlaceFrom(You.Deck, friend);
                ShuffleDeck();
                break;
            case "qBP09-085":
                if (YourOshiSharesName && CardChoice.PickOptional(You.Archive.Cards, IsLimitedSupport, "Devuelve un Support LIMITED al fondo") is { } souvenir
                    && You.Archive.Remove(souvenir))
                {
                    PutUnderDeck([souvenir]);
                    Strengthen(Choose(SharesName), 30);
                }
                break;
            case "qBP09-086":
                if (YourOshiIs("Zaldomir Velkadine")) TakeFromTopFive(IsLimitedSupport, "Revela un soporte LIMITED");
                break;
            case "qBP09-087":
                if (!YourOshiIs("Zaldomir Velkadine") || !YourMembers.All(member => Is(member, "Zaldomir Velkadine")) || You.VeskaPower.Count == 0
                    || !CardChoice.Confirm(Source, "Puedes: archive the top card of your veska Power. ¿Usarlo?")
                    || !CardChoice.PaysAnyway(Source, helps: You.LimitedAllowanceThisTurn < 2)) break;
                ArchiveTop(You.VeskaPower);
                You.LimitedAllowanceThisTurn = 2;
                break;
            case "qBP09-089":
                if (new[] { CardColor.Green, CardColor.Blue, CardColor.Yellow }.All(color => CheersOnStage(You, color) > 0))
                    Strengthen(Choose(member => HasTag(member, "ID Gen 1")), 30);
                break;
        }
    }

    static bool IsLalvinoxArm(CardInstance card) => IsTool(card) && HasTag(card, "Lalvinox's Arms");

    void SearchLightFooted() => Search(card => SharesName(card) && card.Definition.BatonPassCost is [CardColor.Colorless]);

    bool ReturnsMascotsOrFans()
    {
        var cards = You.Archive.Cards.FindAll(IsMascotOrFan);
        if (cards.Count < 2 || !CardChoice.Confirm(Source, "Devuelve dos Mascotas o Fans para curar 100")) return false;
        ReturnToTop(You.Archive, cards, 2, "Elige dos cartas en orden");
        return true;
    }

    /// <summary>Exactly so many cards go face down on the deck; the first one picked ends on top.</summary>
    void ReturnToTop(Zone<CardInstance> from, IReadOnlyList<CardInstance> offered, int count, string prompt)
    {
        IReadOnlyList<CardInstance> chosen;
        using (ChoiceMetadata.Scope(from == You.Hand ? "hand" : "archive", "deck_top", ordered: true))
            chosen = CardChoice.PickMany(offered, count, count, null, prompt);
        foreach (var card in chosen.Reverse()) Move(card, from, You.Deck, faceUp: false);
    }

    /// <summary>Who stood in the collab position goes to the back.</summary>
    void PullToCollab()
    {
        var stage = Opponent.Stage;
        if (ChooseFrom(stage.Back, "Elige un miembro del Back rival") is not { } suspect) return;
        stage.Back.Remove(suspect);
        if (stage.Collab is { } former) stage.Back.Add(former);
        stage.Collab = suspect;
    }

    void TakeFriendFromTopThree()
    {
        var looked = EffectOperations.LookTop(You.Deck, 3);
        var friend = CardChoice.PickOptional(looked, card => HasTag(card, "ID Gen 1"), "Revela un ID 1st");
        if (friend is not null) You.Hand.PlaceOnTop(friend);
        EffectOperations.Bottom(You.Deck, looked.Where(card => card != friend));
    }

    /// <summary>The other four stay where they lie.</summary>
    void TakeFromTopFive(Func<CardInstance, bool> fits, string prompt) =>
        Quiet.Move(CardChoice.PickOptional([.. You.Deck.Cards.TakeLast(5)], fits, prompt), You.Deck, You.Hand);

    CardInstance? Discards(string prompt)
    {
        var card = CardChoice.PickOne(You.Hand.Cards, null, prompt);
        return Move(card, You.Hand, You.Archive, faceUp: true) ? card : null;
    }
}
