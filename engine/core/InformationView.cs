/*
 * Turns the match state into display objects for one viewer, where a card that the viewer may not
 * see is reduced to a random token. CanSee decides by the zone a card lies in, Card builds on that
 * answer, and Stack, Decision and Snapshot build on Card, so a change to CanSee reaches them all.
 * Two tables last between calls: identities keeps tokens steady while visibility stays the same,
 * and grants holds the permissions given by Reveal. A viewer should keep one object, since a new
 * one hands out new tokens.
 */
using System.Text;
using VeskaTcg.Engine.Cards;

namespace VeskaTcg.Engine.Core;

/// <summary>What one viewer may know of a match. A hidden card's face is in no field of what it returns.</summary>
public sealed class InformationView(GameState state, ViewPerspective perspective)
{
    readonly Dictionary<int, (string Token, bool Visible)> identities = [];
    readonly Dictionary<Guid, HashSet<int>> grants = [];

    public ViewPerspective Perspective { get; } = perspective;

    /// <summary>
    /// Perspectives without a seat give -1, which makes Controls false for both players unless the
    /// perspective is ManualTesting.
    /// </summary>
    public int Seat => Perspective switch
    {
        ViewPerspective.Seat0 or ViewPerspective.AiSeat0 => 0,
        ViewPerspective.Seat1 or ViewPerspective.AiSeat1 => 1,
        _ => -1,
    };

    public bool Controls(Player player) =>
        Perspective == ViewPerspective.ManualTesting || (Seat == 0 && player == state.Player1) || (Seat == 1 && player == state.Player2);

    /// <summary>Shows the cards to this viewer until the returned permission is disposed.</summary>
    public IDisposable Reveal(IEnumerable<CardInstance> cards)
    {
        // A key per call keeps overlapping permissions apart: when two of them show the same card,
        // disposing one leaves it visible through the other.
        var key = Guid.NewGuid();
        grants[key] = cards.Select(card => card.InstanceId).ToHashSet();
        return new Permission(() => grants.Remove(key));
    }

    public bool CanSee(CardInstance? card)
    {
        if (card is null) return false;
        // Grants come before the zone rules, so they open even a deck card, and they follow the
        // card's id when it moves to another zone.
        foreach (var granted in grants.Values)
            if (granted.Contains(card.InstanceId)) return true;
        if (state.ResolutionZone.Cards.Contains(card)) return true;
        var owner = card.Owner;
        if (owner is null) return false;
        if (owner.Oshi == card || owner.Archive.Cards.Contains(card)) return true;
        if (owner.Hand.Cards.Contains(card)) return Controls(owner);
        // Cards here are hidden from their owner and from ManualTesting too; just a grant opens
        // them.
        if (owner.Deck.Cards.Contains(card) || owner.CheerDeck.Cards.Contains(card)
            || owner.Life.Cards.Contains(card) || owner.VeskaPower.Cards.Contains(card)) return false;
        // The top card's FaceUp decides for the whole stack, including what lies under it or is
        // attached.
        foreach (var stack in owner.Stage.All())
            if (stack.Cards.Contains(card) || stack.Attached.Contains(card)) return Controls(owner) || stack.TopCard.FaceUp;
        return false;
    }

    /// <summary>A card gets a new token whenever it is turned over for this viewer, so that nothing links the two.</summary>
    public VisibleCard Card(CardInstance card)
    {
        var visible = CanSee(card);
        // Compares with what held when this card was last asked for. A card shown in hand, then
        // hidden in the deck, then shown again gets three different tokens if Card runs at each
        // stage.
        if (!identities.TryGetValue(card.InstanceId, out var identity) || identity.Visible != visible)
            identities[card.InstanceId] = identity = (Guid.NewGuid().ToString("N"), visible);
        if (!visible) return new() { Token = identity.Token };
        var definition = card.Definition;
        return new()
        {
            Token = identity.Token,
            DefinitionId = definition.Id,
            CardNumber = definition.CardNumber,
            Name = definition.Name,
            Rarity = definition.Rarity,
            Color = definition.Color?.ToString() ?? "",
        };
    }

    public IReadOnlyList<VisibleCard> Cards(IEnumerable<CardInstance> cards) => cards.Select(Card).ToList();

    /// <summary>
    /// Damage reads 0 while the top card is hidden from the viewer, so 0 need not mean an undamaged
    /// member. Resting and the number of cards are given in either case.
    /// </summary>
    public VisibleStack Stack(VeskamemStack stack) => new()
    {
        Top = Card(stack.TopCard),
        Damage = CanSee(stack.TopCard) ? stack.DamageTaken : 0,
        Resting = stack.Resting,
        Cards = Cards(stack.Cards),
        Attached = Cards(stack.Attached),
    };

    public VisibleDecision Decision(ExplicitDecision decision, IReadOnlyDictionary<int, CardInstance> cards)
    {
        // Another seat learns that a decision is pending and whose it is, but not its reason,
        // limits or options.
        if (Perspective != ViewPerspective.ManualTesting && Seat != decision.Seat)
            return new() { Id = decision.Id, Controller = decision.Seat };
        // The permission ends when the method returns. Options is therefore built with ToList
        // while it still holds; a lazy sequence would be read later and show the cards hidden.
        using var permission = Reveal(decision.Shown.Select(id => cards[id]));
        return new()
        {
            Id = decision.Id,
            Controller = decision.Seat,
            CanAnswer = true,
            Reason = decision.Reason,
            Origin = decision.Origin,
            Destination = decision.Destination,
            Min = decision.Min,
            Max = decision.Max,
            Ordered = decision.Ordered,
            Options = decision.Shown.Select(id => new VisibleDecisionOption { Card = Card(cards[id]), Eligible = decision.Candidates.Contains(id) }).ToList(),
        };
    }

    public VisibleMatch Snapshot() => new()
    {
        Perspective = Perspective.ToString(),
        Turn = state.TurnNumber,
        Players = [SnapshotOf(state.Player1, 0), SnapshotOf(state.Player2, 1)],
        Resolving = Cards(state.ResolutionZone.Cards),
    };

    /// <summary>The snapshot as text, for diagnostic logs.</summary>
    public string Describe()
    {
        var match = Snapshot();
        var text = new StringBuilder().AppendLine($"view-v{match.Version} {match.Perspective} turn {match.Turn}");
        foreach (var player in match.Players)
            foreach (var zone in player.Zones)
            {
                text.Append($"seat {player.Seat} {zone.Zone} {zone.Count}: ");
                foreach (var card in zone.Cards) text.Append(card.Visible ? card.CardNumber : "back:" + card.Token).Append(' ');
                text.AppendLine();
            }
        // Numbers are printed without a look at Visible, because CanSee allows everything in the
        // resolution zone.
        return text.AppendLine("resolving: " + string.Join(' ', match.Resolving.Select(card => card.CardNumber))).ToString();
    }

    /// <summary>
    /// Cards on the stage appear twice, in the field zone and in Stacks, and carry the same token
    /// in both.
    /// </summary>
    VisiblePlayer SnapshotOf(Player player, int seat) => new()
    {
        Seat = seat,
        Name = player.Name,
        Zones =
        [
            Zone("oshi", player.Oshi is null ? [] : [player.Oshi]),
            Zone("hand", player.Hand.Cards),
            Zone("deck", player.Deck.Cards),
            Zone("cheer", player.CheerDeck.Cards),
            Zone("life", player.Life.Cards),
            Zone("power", player.VeskaPower.Cards),
            Zone("archive", player.Archive.Cards),
            Zone("field", player.Stage.All().SelectMany(stack => stack.Cards.Concat(stack.Attached))),
        ],
        Stacks = player.Stage.All().Select(Stack).ToList(),
    };

    VisibleZone Zone(string name, IEnumerable<CardInstance> cards)
    {
        var visible = Cards(cards);
        return new() { Zone = name, Count = visible.Count, Cards = visible };
    }

    sealed class Permission(Action revoke) : IDisposable
    {
        /// <summary>
        /// A second Dispose has no effect, as removing a missing key from a dictionary does
        /// nothing.
        /// </summary>
        public void Dispose() => revoke();
    }
}
