using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class MemberArtsSideEffects
{
    void ResolveQBP09()
    {
        switch (Number)
        {
            case "qBP09-010":
                ConfiscateTool();
                break;
            case "qBP09-029":
                Search(card => card.Definition.BloomLevel == BloomLevel.Second && Is(card, "Zembrisa Yambrosa"));
                break;
            case "qBP09-035":
                if (ArchiveTop(You.Deck, 2).Count(IsSupport) is var fortunes and > 0) Strengthen(Choose(), 30 * fortunes);
                break;
            case "qBP09-042":
                var arm = CardChoice.PickOne(
                    You.Archive.Cards, card => IsLalvinoxArm(card) && CanAttach(self, card.Definition), "Elige un Item de Lalvinox's Arms del archivo");
                Quiet.Attach(arm, You.Archive, self);
                break;
            case "qBP09-043":
                Hit(Opponent.Stage.Collab, 30);
                break;
            case "qBP09-045":
                CallTwin();
                break;
            case "qBP09-048":
                if (RollsOdd()) Hit(Opponent.Stage.Collab, 20);
                break;
            case "qBP09-049":
                if (YourOshiIs("Carnolth Varvonel"))
                    Retrieve(card => Is(card, "Carnolth Varvonel") || Is(card, "Nalvinox Zelvanto"), "Elige una carta del archivo");
                break;
            case "qBP09-051":
                PassCheer(member => You.Stage.Back.Contains(member) && HasTag(member, "Singing"));
                break;
            case "qBP09-054":
                if (YourMembers.Any(member => IsSecond(member) && HasTag(member, "Singing"))) HitOpponentsChoice(20);
                break;
            case "qBP09-055":
                if (You.ArtsUsedThisTurn == 2) PassCheer(member => member != self && HasTag(member, "Singing"));
                break;
            case "qBP09-056" when ArtIs("Brawler"):
                if (You.Archive.Cards.Exists(IsCheer) && ChooseOwn(You, member => HasTag(member, "Singing"), "Elige a quien mandarlo") is { } singer)
                    Quiet.Attach(CardChoice.PickOne(You.Archive.Cards, IsCheer, "Elige 1 cheer del archive"), You.Archive, singer);
                break;
            case "qBP09-056":
                if (You.ArtsUsedThisTurn == 2) Charge();
                break;
            case "qBP09-057" when ArtIs("Top Student"):
                if (You.ArtsUsedThisTurn == 2) Quiet.Move(You.Deck.Cards.TakeLast(4).FirstOrDefault(IsSupport), You.Deck, You.Hand);
                break;
            case "qBP09-057":
                if (You.ArtsUsedThisTurn >= 3) HitOpponentsChoice(50);
                break;
            case "qBP09-058":
                HitOpponentsChoice(10);
                break;
            case "qBP09-060":
                Hit(Opponent.Stage.Center, 10);
                Hit(Opponent.Stage.Collab, 10);
                break;
            case "qBP09-061":
                TransferStageCheers(
                    State, Source, member => You.Stage.Back.Contains(member) && IsIdGen1(member), 2, optional: false, donorFilter: member => member == self);
                break;
            case "qBP09-063":
                if (ChooseOwn(You, member => Is(member, "Byskelan Nurdessa") && CanTakeFrom(member, You.Deck, IsCompanion)) is { } late
                    && CardChoice.PickOne(You.Deck.Cards, card => IsCompanion(card) && CanAttach(late, card.Definition), Prompts.DeckCard) is { } companion
                    && Quiet.Attach(companion, You.Deck, late))
                    ShuffleDeck();
                break;
            case "qBP09-068":
                if (self.Attached.Exists(card => Is(card, "Make Up"))) Search(card => IsMember(card) && HasTag(card, "KELVIRAN"));
                break;
            case "qBP09-071":
                if (YourMembers.Any(member => Is(member, "Zervolde Drumvase"))) Draw(1);
                break;
            case "qBP09-075":
                if (!YourOshiIs("Borvintel Aldomeer")) break;
                Draw(1);
                Move(You.Hand.Cards.FirstOrDefault(), You.Hand, You.VeskaPower, faceUp: false);
                break;
            case "qBP09-076":
                if (targetDowned) Quiet.Move(You.Archive.Cards.Find(card => Is(card, "Borvintel Aldomeer")), You.Archive, You.Hand);
                break;
            case "qBP09-079":
                if (Count.Attached(You, IsSupport) > 0) Draw(1);
                break;
            case "qBP09-081":
                if (PaysCheers(
                        self, 2, "Puedes: send 2 Cheer cards of this Member to the Archive to deal 40 special damage. ¿Usarlo?", "Elige 2 Cheers para archivar",
                        helps: OpposingMembers.Any(IsNoDebut)))
                    Hit(ChooseNoDebut("Elige el veskamem rival"), 40);
                break;
            case "qBP09-088":
                foreach (var member in YourMembers.Where(member => HasTag(member, "Gen 5")).Take(2).ToList()) FirstArchivedCheer(() => member);
                break;
            case "qBP09-089":
                if (YourOshiIsGreenBlueOrYellow) TopCheer(() => ChooseOwn(You, IsIdGen1, "Elige a quien mandarlo"));
                break;
        }
    }

    static bool IsCompanion(CardInstance card) => Is(card, "Sudrenka") || Is(card, "Dorsinval");

    static bool IsLalvinoxArm(CardInstance card) =>
        card.Definition.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Item && HasTag(card, "Lalvinox's Arms");

    /// <summary>The first tool or item that an opposing member holds.</summary>
    void ConfiscateTool()
    {
        foreach (var member in OpposingMembers)
        {
            var tool = member.Attached.Find(card => card.Definition.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Item);
            if (tool is null) continue;
            member.Attached.Remove(tool);
            tool.FaceUp = true;
            Opponent.Archive.PlaceOnTop(tool);
            return;
        }
    }

    /// <summary>She joins the back without a word, as long as there is room.</summary>
    void CallTwin()
    {
        if (You.Stage.HasRoomFor(1)
            && Quiet.Take(You.Archive, card => IsDebut(card) && Is(card, "Maldorin Olbrisca"), "Elige una Maldorin Olbrisca Debut del archivo") is { } twin)
            You.Stage.Back.Add(VeskamemStack.Create(twin, faceUp: true));
    }

    void PassCheer(Func<VeskamemStack, bool> recipient) => TransferStageCheer(State, Source, recipient, donorFilter: member => member == self);
}
