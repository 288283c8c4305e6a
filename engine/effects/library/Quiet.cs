using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Moves that nobody is told of: no event, no trigger, no animation. <see cref="Effects"/> has their announced namesakes.</summary>
public static class Quiet
{
    /// <summary>The same draws as <see cref="Effects.Shuffle"/>, without its animation.</summary>
    public static void Shuffle(Zone<CardInstance> pile, GameState state) => Effects.Mix(pile.Cards, state.Rng);

    /// <summary>Lets the player pick a card of the pile and takes it out. The search may find nothing.</summary>
    public static CardInstance? Take(Zone<CardInstance> pile, Func<CardInstance, bool>? filter, string reason) =>
        CardChoice.PickOne(pile.Cards, filter, reason) is { } card && pile.Remove(card) ? card : null;

    /// <summary>The same, when the player may also leave it.</summary>
    public static CardInstance? MayTake(Zone<CardInstance> pile, Func<CardInstance, bool>? filter, string reason) =>
        CardChoice.PickOptional(pile.Cards, filter, reason) is { } card && pile.Remove(card) ? card : null;

    /// <summary>A deck search to the hand; the deck is shuffled also when nothing was taken.</summary>
    public static CardInstance? SearchDeck(GameState state, Player player, Func<CardInstance, bool> filter, string reason)
    {
        var card = Take(player.Deck, filter, reason);
        if (card is not null) player.Hand.PlaceOnTop(card);
        Shuffle(player.Deck, state);
        return card;
    }

    /// <summary>Looks at the top cards and may take one for each wish; the others go under the deck as they lay.</summary>
    public static void LookTopAndTake(Player player, int count, params Func<CardInstance, bool>[] wishes)
    {
        var looked = EffectOperations.LookTop(player.Deck, count);
        foreach (var wish in wishes)
            if (CardChoice.PickLooked(looked, wish) is { } card && looked.Remove(card)) player.Hand.PlaceOnTop(card);
        EffectOperations.Bottom(player.Deck, looked);
    }

    /// <summary>The player archives hand cards, one after another, as far as the hand reaches.</summary>
    public static void Discard(Player player, int count = 1, string prompt = Prompts.HandCard)
    {
        for (var i = 0; i < count; i++) Move(CardChoice.PickOne(player.Hand.Cards, null, prompt), player.Hand, player.Archive);
    }

    /// <summary>The same, all chosen at once.</summary>
    public static void DiscardTogether(Player player, int count)
    {
        count = Math.Min(count, player.Hand.Count);
        foreach (var card in CardChoice.PickMany(player.Hand.Cards, count, count, null, $"Elige {count} cartas de tu mano para archivar"))
            Move(card, player.Hand, player.Archive);
    }

    /// <summary>Certain cards of the deck go to the hand, and the deck is shuffled.</summary>
    public static void FetchFromDeck(GameState state, Player player, IEnumerable<CardInstance> cards)
    {
        foreach (var card in cards.ToList()) Move(card, player.Deck, player.Hand);
        Shuffle(player.Deck, state);
    }

    /// <summary>Moves a card that may have gone meanwhile; false when it had.</summary>
    public static bool Move(CardInstance? card, Zone<CardInstance> from, Zone<CardInstance> to)
    {
        if (card is null || !from.Remove(card)) return false;
        to.PlaceOnTop(card);
        return true;
    }

    /// <summary>Puts a card of a pile on a member, without turning it or triggering anything.</summary>
    public static bool Attach(CardInstance? card, Zone<CardInstance> from, VeskamemStack? to)
    {
        if (card is null || to is not { IsOnStage: true } || !from.Remove(card)) return false;
        to.Attached.Add(card);
        return true;
    }

    /// <summary>The top card of the cheer deck, the same way.</summary>
    public static void SendTopCheer(Player player, VeskamemStack? to)
    {
        if (to is { IsOnStage: true } && player.CheerDeck.TakeFromTop() is { } cheer) to.Attached.Add(cheer);
    }

    /// <summary>A cheer of the archive may go to a member who fits; nobody is asked when there is none.</summary>
    public static void OfferArchivedCheer(Player player, Func<VeskamemStack, bool> fits)
    {
        if (!player.Stage.All().Any(fits)) return;
        if (CardChoice.PickOptional(player.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer)
            Attach(cheer, player.Archive, VeskamemChoice.PickOne(player.Stage.All(), fits, Prompts.OwnMember));
    }

    /// <summary>Moves an attached card from one member to another.</summary>
    public static bool Reattach(CardInstance? attached, VeskamemStack from, VeskamemStack? to)
    {
        if (attached is null || !from.IsOnStage || to is not { IsOnStage: true } || !from.Attached.Remove(attached)) return false;
        to.Attached.Add(attached);
        return true;
    }

    /// <summary>A cheer of one member goes to another one, whom the player chooses last.</summary>
    public static bool PassCheer(Player player, Func<VeskamemStack, bool> donors)
    {
        if (VeskamemChoice.PickOne(player.Stage.All(), donors, Prompts.OwnMember) is not { } donor) return false;
        return CardChoice.PickOne(donor.Attached, Effects.IsCheer, Prompts.CheerOfMember) is { } cheer
            && Reattach(cheer, donor, VeskamemChoice.PickOne(player.Stage.All(), member => member != donor, Prompts.OwnMember));
    }

    /// <summary>A back member becomes the center; who stood there goes to the end of the back.</summary>
    public static void ToCenter(VeskamemStack? member, StageZones stage)
    {
        if (member is null || !stage.Back.Remove(member)) return;
        if (stage.Center is { } before) stage.Back.Add(before);
        stage.Center = member;
    }

    /// <summary>A member found in the deck joins the back as long as there is room; the deck is shuffled in any case.</summary>
    public static void CallFromDeck(GameState state, Player player, CardInstance? found)
    {
        if (found is not null && player.Stage.HasRoomFor(1) && player.Deck.Remove(found))
            player.Stage.Back.Add(VeskamemStack.Create(found, faceUp: true));
        Shuffle(player.Deck, state);
    }

    /// <summary>Pays with a card that is attached to the member; false when it had gone.</summary>
    public static bool Archive(CardInstance? attached, VeskamemStack from)
    {
        if (attached is null || !from.IsOnStage || !from.Attached.Remove(attached)) return false;
        attached.Owner.Archive.PlaceOnTop(attached);
        return true;
    }

    /// <summary>Sends cards off the top of the deck to the archive, as far as the deck reaches, and tells how many went.</summary>
    public static int ArchiveTop(Player player, int count = 1) => ArchiveTop(player.Deck, player, count);

    /// <summary>The same off the cheer deck.</summary>
    public static int ArchiveTopCheers(Player player, int count = 1) => ArchiveTop(player.CheerDeck, player, count);

    static int ArchiveTop(Zone<CardInstance> pile, Player player, int count)
    {
        var archived = 0;
        for (; archived < count && pile.TakeFromTop() is { } card; archived++)
        {
            card.FaceUp = true;
            player.Archive.PlaceOnTop(card);
        }
        if (pile == player.Deck) player.DeckCardsArchivedThisTurn += archived;
        return archived;
    }

    /// <summary>Cards off the top of the deck go face down into the veska Power, as far as the deck reaches.</summary>
    public static void Charge(Player player, int count = 1)
    {
        for (var i = 0; i < count && player.Deck.TakeFromTop() is { } card; i++)
        {
            card.FaceUp = false;
            player.VeskaPower.PlaceOnTop(card);
        }
    }

    public static void Restore(VeskamemStack member, int amount) => member.DamageTaken = Math.Max(0, member.DamageTaken - amount);

    /// <summary>A die for the card's ability: 1 to 6, and none when the player would rather not roll.</summary>
    public static int? OfferDie(GameState state, CardInstance source) =>
        CardChoice.Confirm(source, Prompts.RollDie) ? Die(state) : null;

    public static int Die(GameState state) => state.Rng.Next(1, 7);

    /// <summary>The same for the cards that heed Leader's Work: nobody needs to roll when every die of the player shows a 5.</summary>
    public static int Die(GameState state, Player roller) => roller.DieFacesAreFiveOnTurn == state.TurnNumber ? 5 : Die(state);

    /// <summary>The printed tag without its #, letter for letter; <see cref="Effects.HasTag(CardDefinition, string)"/> forgives case and blanks.</summary>
    public static bool HasTag(CardDefinition definition, string tag)
    {
        foreach (var printed in definition.Tags)
            if (printed.AsSpan().TrimStart('#').SequenceEqual(tag)) return true;
        return false;
    }

    public static bool HasTag(CardInstance card, string tag) => HasTag(card.Definition, tag);

    public static bool HasTag(VeskamemStack stack, string tag) => HasTag(stack.TopDefinition, tag);
}
