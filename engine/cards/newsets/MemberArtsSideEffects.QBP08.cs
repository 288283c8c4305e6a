using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class MemberArtsSideEffects
{
    void ResolveQBP08()
    {
        switch (Number)
        {
            case "qBP08-014":
                if (new MemberArtsDamage(Source, self, State, artName).HeartForEveryone is var damage and > 0) StrengthenAll(_ => true, damage);
                break;
            case "qBP08-018":
                if (YourOshiIs("Celvanti Fastrova") && Choose(member => member != self && Is(member, "Celvanti Fastrova")) is { } next)
                    State.IncrementUsage(next.TopCard, PerTurn(ArtsRules.ReachesSecondBack));
                break;
            case "qBP08-019":
                if (self.Attached.Exists(card => Is(card, "Wenkuvel"))) break;
                Quiet.Attach(CardChoice.PickOne(You.Deck.Cards, card => Is(card, "Wenkuvel") && CanAttach(self, card.Definition), "Elige Wenkuvel"), You.Deck, self);
                ShuffleDeck();
                break;
            case "qBP08-024":
                self.Resting = true;
                break;
            case "qBP08-027":
                Draw(RestingJustice);
                self.Resting = true;
                break;
            case "qBP08-028":
                HealChosen(30, member => member.Attached.Exists(IsTool));
                break;
            case "qBP08-031":
                ThrowConfetti();
                break;
            case "qBP08-033":
                SendFromArchive(IsCheer, "Elige uno o dos Cheer", () => Choose(member => Is(member, "Gastrimo Zelquara")));
                break;
            case "qBP08-037":
                if (CheersOf(self, CardColor.Blue) >= 2) TopCheer(() => Choose(member => Is(member, "Relquara Ralbrino")));
                break;
            case "qBP08-039":
                ShareCheers(CardColor.Blue, "Relquara Ralbrino");
                break;
            case "qBP08-041":
                ArchiveTop(You.Deck);
                break;
            case "qBP08-043":
                if (YourMembers.All(member => HasTag(member, "Myth"))) Charge();
                break;
            case "qBP08-044":
                foreach (var card in CardChoice.PickMany(Top(You.Deck, 3), 1, 3, null, "Archiva de 1 a 3 cartas del mazo"))
                    Move(card, You.Deck, You.Archive, faceUp: true);
                break;
            case "qBP08-045":
                var luck = RollFor(self);
                Strengthen(Choose(), 10 * luck);
                break;
            case "qBP08-050":
                ArchiveCheer(() => Choose());
                break;
            case "qBP08-051":
                TopCheer(() => Choose(member => Is(member, "Tarnovel Fiorvane")));
                break;
            case "qBP08-052":
                if (OpponentCannotLeave) TopCheer(() => Choose(member => Is(member, "Tarnovel Fiorvane")));
                break;
            case "qBP08-053":
                if (OpponentCannotLeave) Hit(ChooseNoDebut("Elige miembro rival no Debut"), 100);
                break;
            case "qBP08-054":
                if (PaysCheers(self, 3, "¿Archivar 3 Cheer de esta Rulquinel para robar 3 cartas?", "Archiva 3 Cheer para robar 3 cartas")) Draw(3);
                break;
            case "qBP08-055":
                if (HasCheer(self, CardColor.Red)) Draw(1);
                break;
            case "qBP08-058" when ArtIs("There's No Way"):
                SendFromArchive(card => IsCheerOf(card, CardColor.Blue), "Elige 1 o 2 Blue Cheer", () => Choose(member => HasTag(member, "Advent")));
                break;
            case "qBP08-058":
                if (YourOshiIsBlueAmrisel && PaysCheers(
                        self, 2, "Puedes: place 2 Cheer cards of this Member into your Archive. ¿Usarlo?", "Archiva 2 Cheer", helps: OpposingMembers.Any(IsNoDebut)))
                    Hit(ChooseNoDebut("Elige miembro rival no Debut"), 50);
                break;
            case "qBP08-059":
                ShareCheers(CardColor.Red, "Dekkorin Ralbrino");
                break;
            case "qBP08-060":
                if (YourOshiIsBlueAmrisel) Charge();
                break;
            case "qBP08-064":
                var staff = CardChoice.PickOne(You.Deck.Cards, card => Is(card, "Bulgaron Tomo"), "Elige Bulgaron Tomo");
                Quiet.Attach(staff, You.Deck, ChooseHolder(staff));
                ShuffleDeck();
                break;
            case "qBP08-068":
                foreach (var member in Opponent.Stage.Front().Where(StandsOut).ToList()) Hit(member, 20);
                break;
            case "qBP08-070":
                if (OpposingMembers.Count(StandsOut) is var colors and > 0) HealChosen(10 * colors, member => HasTag(member, "Myth"));
                break;
            case "qBP08-074":
                var spent = CardChoice.PickMany(You.Hand.Cards, 0, 3, null, "Puedes archivar de 1 a 3 cartas");
                foreach (var card in spent) Move(card, You.Hand, You.Archive, faceUp: true);
                PaintOpposing(spent.Count);
                break;
            case "qBP08-076":
                if (You.Archive.Cards.Count(card => IsSupport(card) && HasTag(card, "Food")) >= 3) Heal(self, 100);
                break;
            case "qBP08-079":
                if (You.Stage.Center is { } center && HasTag(center, "DuVARSK")) ArchiveCheer(center);
                break;
            case "qBP08-089":
                ArchiveCheer(() => Choose(member => HasTag(member, "Justice")));
                break;
        }
    }

    bool YourOshiIsBlueAmrisel => You.Oshi?.Definition.Color == CardColor.Blue && YourOshiIs("AMRISEL");

    bool OpponentCannotLeave => OpposingBatonPassCost >= 5;

    void ThrowConfetti()
    {
        if (ArchiveTop(You.CheerDeck) is { Count: > 0 } thrown)
            State.QueuedEvents.Add(new() { Type = GameEventType.CheerArchived, ActingPlayer = You, MovedCards = thrown });
        var colors = YourMembers.SelectMany(member => member.Attached).Where(IsCheer).Select(cheer => cheer.Definition.Color).Distinct().Count();
        if (colors > 0) HealChosen(10 * colors);
    }

    void SendFromArchive(Func<CardInstance, bool> fits, string prompt, Func<VeskamemStack?> chooseMember)
    {
        if (!You.Archive.Cards.Any(fits) || chooseMember() is not { } to) return;
        foreach (var cheer in CardChoice.PickMany(You.Archive.Cards, 1, 2, fits, prompt))
            if (You.Archive.Remove(cheer)) AttachCheer(State, You, cheer, to);
    }

    void ShareCheers(CardColor color, string sister) => TransferStageCheers(
        State, Source, member => Is(member, sister), CheersOf(self, color), donorFilter: member => member == self, cheerFilter: card => IsCheerOf(card, color));
}
