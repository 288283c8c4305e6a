using System.Runtime.CompilerServices;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

/// <summary>Moves cards past the rules. Whatever can't be done says why; nothing has changed then.</summary>
public static partial class QaFieldEdit
{
    /// <summary>Cheers that were made because the player had none of that colour. They leave the match with their next way home.</summary>
    static readonly ConditionalWeakTable<CardInstance, object> temporaryCheers = [];

    /// <summary>A place on the stage.</summary>
    public enum Spot
    {
        Center = 0,
        Collab = 1,
        Back = 2,
    }

    static string NoMatch => Loc.T("tester.no_match");
    static string Gone => Loc.T("tester.field_gone");

    /// <summary>Puts a member from the deck or the hand on the stage.</summary>
    public static string? Place(Player? owner, CardInstance? card, Spot spot)
    {
        if (owner is null || card?.Definition is null) return NoMatch;
        if (card.Definition.CardType != CardType.Veskamem) return Loc.T("tester.field_not_veskamem");
        var stage = owner.Stage;
        if (spot == Spot.Back && stage.Back.Count >= PlacementFlow.MaxBack) return Loc.T("tester.field_back_full");
        if (spot == Spot.Center && stage.Center is not null || spot == Spot.Collab && stage.Collab is not null) return Loc.T("tester.field_spot_taken");
        if (!stage.HasRoomFor(1)) return Loc.T("tester.field_stage_full");
        if (!owner.Deck.Remove(card) && !owner.Hand.Remove(card)) return Gone;
        var member = VeskamemStack.Create(card, faceUp: true);
        if (spot == Spot.Back) stage.Back.Add(member);
        else Put(stage, spot, member);
        return null;
    }

    /// <summary>Takes a member off the stage. A warning may come although it is done.</summary>
    public static string? Remove(Player? owner, VeskamemStack? member)
    {
        if (owner is null || member is null) return NoMatch;
        if (!TakeOff(owner.Stage, member)) return Gone;
        SendHome(owner, [.. member.Attached, .. member.Cards], member);
        return owner.Stage.Center is null ? Loc.T("tester.field_no_center") : null;
    }

    /// <param name="owner">Whose cheers these are.</param>
    /// <param name="to">Who gets one.</param>
    /// <param name="color">Its colour.</param>
    /// <param name="allowMissing">Makes one when the player has none left.</param>
    public static string? AttachCheer(Player? owner, VeskamemStack? to, CardColor color, bool allowMissing)
    {
        if (owner is null || to is null || !owner.Stage.All().Contains(to)) return NoMatch;
        var cheer = TakeCheer(owner.CheerDeck, color) ?? TakeCheer(owner.Archive, color) ?? (allowMissing ? MakeCheer(owner, color) : null);
        if (cheer is null) return Loc.T("tester.field_no_cheer", color);
        cheer.FaceUp = true;
        to.Attached.Add(cheer);
        return null;
    }

    public static string? DetachCheer(Player? owner, VeskamemStack? from)
    {
        if (owner is null || from is null) return NoMatch;
        if (from.Attached.FindLast(IsCheer) is not { } cheer) return Loc.T("tester.field_no_attached");
        from.Attached.Remove(cheer);
        ReturnCheer(owner, cheer);
        return null;
    }

    public static string? ReturnFromArchive(Player? owner, CardInstance? card)
    {
        if (owner is null || card is null) return NoMatch;
        if (!owner.Archive.Remove(card)) return Gone;
        ReturnToDeck(owner, card);
        return null;
    }

    /// <summary>Where every card goes that a tester sends back: face down on top of its deck.</summary>
    public static void ReturnToDeck(Player owner, CardInstance card)
    {
        card.FaceUp = false;
        if (IsCheer(card)) ReturnCheer(owner, card);
        else owner.Deck.PlaceOnTop(card);
    }

    public static void ReturnCheer(Player owner, CardInstance card)
    {
        if (temporaryCheers.Remove(card)) return;
        card.FaceUp = false;
        owner.CheerDeck.PlaceOnTop(card);
    }

    public static void ShuffleDecks(Player? owner, SubtractiveRandom random)
    {
        if (owner is null) return;
        Effects.Shuffle(owner.Deck.Cards, random);
        Effects.Shuffle(owner.CheerDeck.Cards, random);
    }

    internal static bool IsCheer(CardInstance card) => card.Definition.CardType == CardType.Cheer;

    /// <summary>Takes a member off the stage. What was under and on her is nowhere then.</summary>
    internal static List<CardInstance> TakeApart(StageZones stage, VeskamemStack member)
    {
        List<CardInstance> cards = [.. member.Cards, .. member.Attached];
        TakeOff(stage, member);
        member.Cards.Clear();
        member.Attached.Clear();
        return cards;
    }

    static bool TakeOff(StageZones stage, VeskamemStack member)
    {
        if (member == stage.Center) stage.Center = null;
        else if (member == stage.Collab) stage.Collab = null;
        else return stage.Back.Remove(member);
        return true;
    }

    static void Put(StageZones stage, Spot front, VeskamemStack? member)
    {
        if (front == Spot.Center) stage.Center = member;
        else stage.Collab = member;
    }

    static void SendHome(Player owner, IReadOnlyList<CardInstance> cards, VeskamemStack from)
    {
        from.Attached.Clear();
        from.Cards.Clear();
        foreach (var card in cards) ReturnToDeck(owner, card);
    }

    static CardInstance? TakeCheer(Zone<CardInstance> pile, CardColor color)
    {
        var cheer = pile.Cards.FindLast(card => IsCheer(card) && card.Definition.Color == color);
        if (cheer is not null) pile.Remove(cheer);
        return cheer;
    }

    static CardInstance? MakeCheer(Player owner, CardColor color)
    {
        if (CardCatalog.All.FirstOrDefault(card => card.CardType == CardType.Cheer && card.Color == color) is not { } definition) return null;
        var cheer = new CardInstance { Definition = definition, Owner = owner };
        temporaryCheers.Add(cheer, cheer.Definition);
        return cheer;
    }
}
