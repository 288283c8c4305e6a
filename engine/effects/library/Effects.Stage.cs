using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    /// <summary>The member of either side whose pile holds the card, at any height.</summary>
    public static VeskamemStack? HostOf(CardInstance card, GameState state) =>
        OwnSide(card, state)?.Stage.HostOf(card) ?? OtherSide(card, state)?.Stage.HostOf(card);

    /// <summary>The member of either side to whom the card is attached.</summary>
    public static VeskamemStack? HolderOf(CardInstance card, GameState state) =>
        OwnSide(card, state)?.Stage.HolderOf(card) ?? OtherSide(card, state)?.Stage.HolderOf(card);

    /// <summary>Puts a new member in the back; false when the stage is full. The caller has already taken the card from its zone.</summary>
    public static bool PlaceOnStage(GameState state, Player player, CardInstance card)
    {
        if (!player.Stage.HasRoomFor(1)) return false;
        var stack = VeskamemStack.Create(card, faceUp: true);
        stack.PlacedOnStageThisTurn = true;
        player.Stage.Back.Add(stack);
        state.QueuedEvents.Add(new() { Type = GameEventType.VeskamemPlaced, ActingPlayer = player, Veskamem = stack, Card = card });
        return true;
    }

    /// <summary>Searches the deck for a member who joins the back, when there is room; the deck is shuffled in any case.</summary>
    public static void CallFromDeck(GameState state, Player player, Func<CardInstance, bool> fits, string reason)
    {
        if (player.Stage.HasRoomFor(1) && Quiet.Take(player.Deck, fits, reason) is { } card) PlaceOnStage(state, player, card);
        Shuffle(player.Deck.Cards, state.Rng);
    }

    /// <summary>
    /// A member leaves the stage for the bottom of her player's deck: her cards in the given order, the last one lowest.
    /// What was attached to her goes to the archive.
    /// </summary>
    public static void ReturnToDeck(GameState state, Player player, VeskamemStack member, IReadOnlyList<CardInstance> ordered)
    {
        foreach (var card in member.Attached.ToList())
        {
            member.Attached.Remove(card);
            card.FaceUp = true;
            player.Archive.PlaceOnTop(card);
        }
        RulesResolution.RemoveFromStage(player, member);
        foreach (var card in ordered)
        {
            card.FaceUp = false;
            player.Deck.PlaceOnBottom(card);
        }
        player.MemberReturnedToDeckThisTurn++;
        state.QueuedEvents.Add(new()
        {
            Type = GameEventType.CardsPlacedOnDeckBottom,
            ActingPlayer = player,
            Veskamem = member,
            MovedCards = ordered,
            FromStage = true,
        });
    }

    /// <summary>Until the end of that player's next turn, the baton pass of their center costs more colorless cheers.</summary>
    public static void HoldCenter(GameState state, Player player, int cheers)
    {
        if (player.Stage.Center is not { } center) return;
        var running = center.BatonPassExtraColorlessUntilTurn >= state.TurnNumber;
        center.BatonPassExtraColorlessCount = cheers + (running ? center.BatonPassExtraColorlessCount : 0);
        center.BatonPassExtraColorlessUntilTurn = Math.Max(center.BatonPassExtraColorlessUntilTurn, state.TurnNumber + 1);
    }

    /// <summary>Blooms a member with a card that the caller has already taken from where it was.</summary>
    public static void BloomAndTrigger(GameState state, Player player, VeskamemStack target, CardInstance card)
    {
        target.Bloom(card);
        state.QueuedEvents.Add(new() { Type = GameEventType.VeskamemBloomed, ActingPlayer = player, Veskamem = target, Card = card });
    }

    /// <summary>Blooms a member with a card from the deck, which the caller then shuffles.</summary>
    public static bool BloomFromDeck(GameState state, Player player, VeskamemStack target, Func<CardDefinition, bool> filter)
    {
        var card = CardChoice.PickOne(
            player.Deck.Cards, card => filter(card.Definition) && BloomRules.CanBloomWith(player, target, card.Definition, again: false),
            "Elige con que carta florece");
        if (card is null || !player.Deck.Remove(card)) return false;
        BloomAndTrigger(state, player, target, card);
        return true;
    }

    /// <param name="player">Whose archive and stage it is.</param>
    /// <param name="card">The name of the card to attach.</param>
    /// <param name="veskamem">The name that the member must bear; none: only <paramref name="self"/> may take it.</param>
    /// <param name="self">The member herself.</param>
    public static void AttachFromArchive(Player player, string card, string? veskamem, VeskamemStack? self)
    {
        var picked = CardChoice.PickOptional(
            player.Archive.Cards, other => CardNames.Is(other.Definition, card) && HasHolder(player, other, Fits), "Puedes pegar una carta del archive");
        Quiet.Attach(picked, player.Archive, ChooseHolder(player, picked, Fits));

        bool Fits(VeskamemStack stack) => veskamem is null ? stack == self : CardNames.Is(stack.TopDefinition, veskamem);
    }

    /// <summary>A support that was attached to a downed member may come back to the hand.</summary>
    public static void ReturnAttachedSupportFromArchive(Player owner, VeskamemStack downed, string? tag)
    {
        var candidates = downed.Attached
            .Where(card => IsSupport(card) && (tag is null || HasTag(card.Definition, tag)) && owner.Archive.Cards.Contains(card))
            .ToList();
        if (CardChoice.PickOptional(candidates, null, "Puedes devolver 1 support a la mano") is { } card && owner.Archive.Remove(card))
            owner.Hand.PlaceOnTop(card);
    }

    public static int AttachedNamed(Player player, string name) =>
        Count.Attached(player, card => CardNames.Is(card.Definition, name));

    // Where a card lies if it lies on the stage; the other side is for cards whose owner nobody has named.
    static Player? OwnSide(CardInstance card, GameState state) => card.Owner == state.Player2 ? state.Player2 : state.Player1;

    static Player? OtherSide(CardInstance card, GameState state) => card.Owner == state.Player2 ? state.Player1 : state.Player2;

    public static bool CanAttach(VeskamemStack to, CardDefinition support) => SupportRules.CanAttachTo(support, to);

    /// <summary>Some member of the player fits and can take the card.</summary>
    public static bool HasHolder(Player player, CardInstance card, Func<VeskamemStack, bool>? fits = null) => Holders(player, card, fits).Any();

    /// <summary>The player chooses among the members who fit and can take the card. Without a card nobody is asked.</summary>
    public static VeskamemStack? ChooseHolder(Player player, CardInstance? card, Func<VeskamemStack, bool>? fits = null, string prompt = Prompts.OwnMember) =>
        card is null ? null : VeskamemChoice.PickFor(player, Holders(player, card, fits), null, prompt);

    /// <summary>For effects that ask for the member first: the pile has a card that fits and that she can take.</summary>
    public static bool CanTakeFrom(VeskamemStack member, Zone<CardInstance> pile, Func<CardInstance, bool> fits) =>
        pile.Cards.Exists(card => fits(card) && CanAttach(member, card.Definition));

    /// <summary>How many cards lie under the top card.</summary>
    public static int Stacked(VeskamemStack stack) => stack.Cards.Count - 1;

    static IEnumerable<VeskamemStack> Holders(Player player, CardInstance card, Func<VeskamemStack, bool>? fits) =>
        player.Stage.All().Where(member => fits?.Invoke(member) != false && CanAttach(member, card.Definition));
}
