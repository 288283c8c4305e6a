using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network.Setup;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class SupportPlay
{
    void ResolveQBP08()
    {
        switch (Number)
        {
            case "qBP08-090":
                ReturnToDeckAndDraw(IsMascotOrFan);
                break;
            case "qBP08-091":
                FillDressingRoom();
                break;
            case "qBP08-092":
                FindSister("Relquara Ralbrino", "Elige Relquara Ralbrino");
                FindSister("Dekkorin Ralbrino", "Elige Dekkorin Ralbrino");
                ShuffleDeck();
                if (HasLessLife) Hit(ChooseFrom(OpposingMembers, "Elige un miembro rival para el dano especial"), 20);
                break;
            case "qBP08-093":
                StrengthenAll(IsSecond, 60);
                StrengthenAll(member => LevelOf(member) is BloomLevel.Debut or BloomLevel.First, 20);
                break;
            case "qBP08-094":
                if (You.Stage.Center is not { } guarded) break;
                guarded.DamageReductionNextTurnFirstArts = 300;
                guarded.DamageReductionTurn = State.TurnNumber + 1;
                guarded.DamageReductionSource = Source;
                guarded.DamageReductionAbility = AbilityContext.CurrentAbility;
                break;
            case "qBP08-095":
                SpecialDamageToChosen(State, Source, [.. You.Stage.Front(), .. Opponent.Stage.Front()], 50, 4, lifeSafe: true);
                break;
            case "qBP08-096":
                Search(card => IsMember(card) && Is(card, "Pantrelo Ozmorna"));
                SearchNamed("Razizeri Zove");
                if (ArchivedNamed("Razizeri Zove") > 2) StrengthenAll(member => Is(member, "Pantrelo Ozmorna"), 50);
                break;
            case "qBP08-097" when CanHelp():
                var diner = Choose();
                Heal(diner, 20);
                if (HasFood) ArchiveCheer(() => diner);
                break;
            case "qBP08-098":
                HoldCouncil();
                break;
            case "qBP08-099":
                FeedTheBirds();
                break;
            case "qBP08-100":
                RevealToHand(4, card => IsMember(card) && HasTag(card, "Myth"), any: true);
                break;
            case "qBP08-101":
                SearchTwo("DuVARSK");
                if (You.Stage.Count >= Opponent.Stage.Count) break;
                Draw(1);
                Move(CardChoice.PickOne(You.Hand.Cards, null, "Archiva una carta"), You.Hand, You.Archive, faceUp: true);
                break;
        }
    }

    bool HasFood => You.Archive.Cards.Count(card => IsEvent(card) && HasTag(card, "Food")) >= 2;

    void FillDressingRoom()
    {
        if (You.Stage.HasRoomFor(1))
            PlaceFrom(You.Deck, CardChoice.PickOne(
                You.Deck.Cards, card => DeckValidation.IsDebutWithAnyNumber(card.Definition), "Coloca un Debut sin límite de copias"));
        ShuffleDeck();
        if (You.Stage.HasRoomFor(1))
            PlaceFrom(You.Archive, CardChoice.PickOne(You.Archive.Cards, IsDebut, "Coloca un Debut del Archive"));
    }

    void FindSister(string name, string prompt) =>
        Move(CardChoice.PickOne(You.Deck.Cards, card => IsMember(card) && Is(card, name), prompt), You.Deck, You.Hand, faceUp: true);

    void HoldCouncil()
    {
        var looked = EffectOperations.LookTop(You.Deck, 4);
        CardChoice.Announce(looked, looked);
        var count = Math.Min(2, looked.Count);
        var heard = CardChoice.PickMany(looked, count, count, null, "Elige dos cartas para la mano");
        foreach (var card in looked)
        {
            card.FaceUp = true;
            EffectOperations.Place(card, You.Deck, heard.Contains(card) ? You.Hand : You.Archive);
        }
    }

    void FeedTheBirds()
    {
        if (YourMembers.Any(member => HasTag(member, "Bird") && Effects.HasCheer(member))
            && CardChoice.Confirm(Source, "¿Archivar un Cheer de Tori para robar dos? No: adjuntar uno del Archive"))
        {
            if (!ArchivesStageCheer(member => HasTag(member, "Bird"))) return;
            Draw(2);
            BottomFromHand(1, "Elige cartas para el fondo");
        }
        else
        {
            ArchiveCheer(() => Choose(member => HasTag(member, "Bird")));
        }
    }
}
