using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

sealed partial class MemberArtsSideEffects
{
    void ResolveQBP07()
    {
        switch (Number)
        {
            case "qBP07-014":
                if (self == You.Stage.Center && targetDowned && target.DamageTaken > target.EffectiveHp)
                    Hit(ChooseFrom(OpposingMembers.Where(IsSecond), "Elige el veskamem rival"), target.DamageTaken - target.EffectiveHp);
                break;
            case "qBP07-022":
                if (Choose(member => HasTag(member, "Gen 3")) is { } trained)
                    State.AddColorlessReductionUntilEndOfTurn(trained, Is(trained, "Zembrisa Yambrosa") && IsSecond(trained) ? 2 : 1);
                break;
            case "qBP07-024" or "qBP07-028":
                ArchiveTop(You.Deck);
                break;
            case "qBP07-025":
                ArchiveCheer(() => Choose(member => HasTag(member, "GAMERS")));
                break;
            case "qBP07-027":
                if (self == You.Stage.Center && targetDowned) Draw(1);
                break;
            case "qBP07-029":
                if (ArchiveTop(You.Deck).Exists(IsMember)) TopCheer(self);
                break;
            case "qBP07-030":
                if (PaysCheers(self, 2, "Archiva dos Cheer de este miembro para robar dos", "Elige dos Cheer")) Draw(2);
                break;
            case "qBP07-031":
                if (YourOshiIsGreenBlueOrYellow) Charge();
                break;
            case "qBP07-035":
                Draw(Math.Max(0, ReturnCheers() - You.Hand.Count));
                break;
            case "qBP07-038":
                StrengthenAll(member => HasTag(member, "EN"), 20);
                break;
            case "qBP07-039":
                Hit(Opponent.Stage.Center, 20);
                break;
            case "qBP07-042" when ArtIs("Tarantella"):
                Hit(Opponent.Stage.Center, 40);
                Hit(Opponent.Stage.Collab, 40);
                break;
            case "qBP07-043":
                Draw(self.Attached.Count(card => Is(card, "62J")));
                break;
            case "qBP07-044":
                ArchiveTop(You.Deck, 2);
                if (Quiet.MayTake(You.Archive, card => card.Definition.SupportSubtype == SupportSubtype.Staff, "Elige Staff") is { } staff) You.Hand.PlaceOnTop(staff);
                break;
            case "qBP07-048":
                Retrieve(card => IsMember(card) && HasTag(card, "EN"), "Elige miembro EN");
                break;
            case "qBP07-053":
                TopCheer(() => Choose(member => HasTag(member, "Promise")));
                break;
            case "qBP07-054":
                TopCheer(() => Choose(member => member.TopDefinition.IsBuzz && HasTag(member, "Promise")));
                break;
            case "qBP07-056":
                var friends = YourMembers.Where(member => member != self && HasTag(member, "Promise")).ToList();
                if (friends.Count > 0 && CardChoice.PickOptional(self.Attached, IsCheer, "Mueve un Cheer") is { } moved)
                    Quiet.Reattach(moved, self, ChooseFrom(friends, "Elige tu veskamem"));
                break;
            case "qBP07-057":
                if (YourOshiIs("Elmiren Taldomir") && Opponent.Stage.Back.Exists(member => member.DamageTaken >= 100)) HitCenterOrCollab(50);
                break;
            case "qBP07-058":
                if (Opponent.Stage.Back.Count(member => member.DamageTaken > 0) >= 3) Draw(2);
                break;
            case "qBP07-059":
                HitCenterOrCollab(10);
                break;
            case "qBP07-061":
                Hit(ChooseFrom(Opponent.Stage.Back, "Elige miembro del Back"), 20);
                break;
            case "qBP07-062":
                ArchiveCheer(() => Choose(member => HasTag(member, "Advent")));
                break;
            case "qBP07-064":
                AttachFromDeck("Pioneer", "Elige Pioneer", member => Is(member, "DOLu"));
                break;
            case "qBP07-065":
                Draw(1);
                Move(CardChoice.PickOne(You.Hand.Cards, null, "Descarta una carta"), You.Hand, You.Archive, faceUp: true);
                break;
            case "qBP07-067":
                if (Move(CardChoice.PickOptional(You.Hand.Cards, null, "Descarta para hacer daño especial"), You.Hand, You.Archive, faceUp: true))
                    HitCenterOrCollab(20);
                break;
            case "qBP07-069" when ArtIs("frontier"):
                Draw(2);
                break;
            case "qBP07-069":
                EndTheMap();
                break;
            case "qBP07-070":
                if (You.SupportsPlayedThisTurn.Count(support => HasTag(support, "Food")) is var served and > 0 && Choose(member => HasTag(member, "Cooking")) is { } cook)
                    State.AddColorlessReductionUntilEndOfTurn(cook, served);
                break;
            case "qBP07-073":
                SearchNamed("Kravmorand Helmuvra");
                break;
            case "qBP07-079":
                AttachFromDeck("Kostivah", "Elige Kostivah");
                break;
            case "qBP07-081":
                if (self.Attached.Exists(card => Is(card, "Giraffa Saw Stag Beetle")) && Opponent.Stage.Collab is { } bystander && bystander != target)
                    State.QueuedEvents.Add(CombatEngine.DealDamage(State, CardEffectRegistry.Last ?? new(), bystander, 30, self, artName, isSpecial: false));
                break;
            case "qBP07-083":
                ReturnOpposingCheer();
                break;
            case "qBP07-084":
                ArchiveCheer(() => Choose());
                break;
            case "qBP07-085":
                if (YourOshiIs("Ulmestra Cerovin") && Choose(member => Is(member, "Ulmestra Cerovin")) is { } leader) Strengthen(leader, 20 * CheersOf(leader));
                break;
        }
    }

    /// <summary>All cheers of the performer go under the cheer deck.</summary>
    int ReturnCheers()
    {
        var cheers = self.Attached.FindAll(IsCheer);
        foreach (var cheer in cheers)
        {
            self.Attached.Remove(cheer);
            cheer.FaceUp = false;
            You.CheerDeck.PlaceOnBottom(cheer);
        }
        return cheers.Count;
    }

    void EndTheMap()
    {
        if (!YourOshiIs("DOLu") || You.VeskaPower.Count < 4) return;
        if (!CardChoice.Confirm(Source, "Puedes: place the top 4 cards of your Veska Energy into your Archive. ¿Usarlo?")) return;
        ArchiveTop(You.VeskaPower, 4);
        if (ArchivedNamed("Frontier Spirit") < 4 || AbilityLifeReductionPrevented(State, Opponent, You)) return;
        if (Opponent.Life.TakeFromTop() is not { } life) return;
        life.FaceUp = true;
        Opponent.Archive.PlaceOnTop(life);
    }

    void ReturnOpposingCheer()
    {
        if (!Opponent.Stage.Front().Any(Effects.HasCheer) || CenterOrCollab(You, Opponent) is not { } member
            || CardChoice.PickOptional(member.Attached, IsCheer, "Elige Cheer rival") is not { } cheer) return;
        if (!member.Attached.Remove(cheer)) return;
        cheer.FaceUp = false;
        Opponent.CheerDeck.PlaceOnBottom(cheer);
    }
}
