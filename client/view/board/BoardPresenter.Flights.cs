using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Qa;

namespace VeskaTCG.View;

// What animations need to fly cards over the board: where a card is, where it lands, and what the board hides meanwhile.
// All points are measured from the lower-left corner of the layer that the animation draws on.
public sealed partial class BoardPresenter
{
    readonly Dictionary<Group, (float Alpha, bool BlocksPointer)> departures = [];
    readonly HashSet<CardView> handArrivals = [];
    readonly List<(Node Copy, CardInstance Card)> standIns = [];

    /// <summary>Leaves the copy of a card that has landed where it is, until the next render draws the card itself.</summary>
    public void StandIn(Node copy, CardInstance card) => standIns.Add((copy, card));

    /// <summary>Hides a card that has left its place, until the next render.</summary>
    public void HideDeparture(CardInstance? card)
    {
        if (card is null) return;
        EndStandIns(card);
        foreach (var (place, entry) in entries)
        {
            if (entry.Card != card || IsPile(place.Zone) || !entry.View.IsAlive()) continue;
            var group = entry.View.Node.GetOrAdd<Group>();
            departures.TryAdd(group, (group.Alpha, group.BlocksPointer));
            (group.Alpha, group.BlocksPointer) = (0, false);
        }
    }

    /// <summary>What shows a card outside the piles, also after an animation has taken it from its slot.</summary>
    public CardView? ViewOf(CardInstance card) =>
        entries.FirstOrDefault(drawn => drawn.Value.Card == card && !IsPile(drawn.Key.Zone) && drawn.Value.View.IsAlive()).Value?.View;

    public bool TryCardPosition(CardInstance? card, Node layer, out Vector2 position)
    {
        foreach (var (place, entry) in entries)
        {
            if (card is null || entry.Card != card || IsPile(place.Zone) || !entry.View.IsAlive() || !entry.View.Node.IsActive) continue;
            position = OnLayer(layer, entry.View.Node, entry.View.Node.Rect.Center);
            return true;
        }
        position = default;
        return false;
    }

    /// <summary>Where a card will lie in its owner's hand.</summary>
    public bool TryHandDestination(CardInstance? card, Node? layer, out Vector2 center, out Vector2 size, out float angle)
    {
        (center, size, angle) = (default, default, 0);
        if (card?.Owner is not { } owner || layer is null || LocalPlayer is null) return false;
        var index = owner.Hand.Cards.IndexOf(card);
        var side = SideOf(card);
        if (index < 0 || HandSlot(side) is not { } slot || side == PlayerSide.Player && HideLocalHand) return false;
        var hidden = !Information!.Controls(owner) && !TestingRules.ManualOpponent;
        size = HandCardSize(slot, hidden);
        angle = hidden ? 180 : 0;
        Vector2 offset;
        if (side == PlayerSide.Player)
        {
            var scale = HandFan?.CurrentScale ?? 1;
            size *= scale;
            HandFanLayout.Pose(slot.Node.Rect.Size, index, owner.Hand.Count, out offset, out angle, scale);
        }
        else
        {
            var step = (slot.Get<RowLayout>()?.Spacing ?? HiddenHandMargin) + size.X;
            offset = new(step * (index - (owner.Hand.Count - 1) * 0.5f), 0);
        }
        center = OnLayer(layer, slot.Node, slot.Node.Rect.Center + offset);
        return true;
    }

    /// <summary>The widget of a card that is about to fly into a hand.</summary>
    public CardView BeginHandArrival(CardInstance card, Node layer)
    {
        var entry = Spawn(layer, HandPlace(card));
        entry.Expect(card);
        Arrive(entry.View);
        return entry.View;
    }

    /// <summary>Makes a card that flies already, such as a revealed one, the card of the hand.</summary>
    public void AdoptHandArrival(CardInstance card, CardView view)
    {
        var place = HandPlace(card);
        if (entries.TryGetValue(place, out var old) && old.View != view) Discard(old.View);
        var entry = entries[place] = new(view);
        entry.Expect(card);
        if (!spawned.Contains(view)) TakeOver(view);
        view.PresentationKey = $"card:{card.InstanceId}";
        Arrive(view);
    }

    /// <summary>The flown card lies in the hand now, and the board takes it over.</summary>
    public void CompleteHandArrival(CardInstance card, CardView? view)
    {
        if (view is null) return;
        handArrivals.Remove(view);
        if (!view.IsAlive()) return;
        var side = SideOf(card);
        if (HandSlot(side) is { } slot)
        {
            view.Node.SetParent(slot.Node, keepWorld: true);
            (view.Node.AnchorMin, view.Node.AnchorMax, view.Node.Pivot) = (Anchor.Center, Anchor.Center, Anchor.Center);
            view.Node.Scale = Vector3.One;
            if (side == PlayerSide.Player && card.Owner is { } owner)
            {
                var scale = HandFan?.CurrentScale ?? 1;
                HandFanLayout.Pose(slot.Node.Rect.Size, owner.Hand.Cards.IndexOf(card), owner.Hand.Count, out var position, out var angle, scale);
                view.Node.Size = new Vector2(BoardLayout.CardW, BoardLayout.CardH) * scale;
                (view.Node.Position, view.Node.Rotation) = (position, Rotation.Z(angle));
            }
        }
        view.EndPresentation();
    }

    /// <summary>Moves the hand's other cards aside as a card arrives: call the result with the flight's progress.</summary>
    public Action<float>? HandArrivalReflow(CardInstance arriving)
    {
        if (SideOf(arriving) != PlayerSide.Player || LocalPlayer is null || HandSlot(PlayerSide.Player) is not { } slot) return null;
        var hand = LocalPlayer.Hand;
        var moves = new List<(Node Card, Vector2 From, Vector2 To, float Angle, float Turn)>();
        foreach (var (place, entry) in entries)
        {
            if (place is not { Side: PlayerSide.Player, Zone: ZoneId.Hand } || entry.Card is not { } card || card == arriving) continue;
            var index = hand.Cards.IndexOf(card);
            if (index < 0 || !entry.View.IsAlive() || entry.View.IsPresentationBusy || entry.View.Node.Parent != slot.Node) continue;
            HandFanLayout.Pose(slot.Node.Rect.Size, index, hand.Count, out var to, out var target, HandFan?.CurrentScale ?? 1);
            var node = entry.View.Node;
            var angle = AngleOf(node.Rotation);
            moves.Add((node, node.Position, to, angle, ShortestTurn(angle, target)));
        }
        return progress =>
        {
            var share = Math.Clamp(progress, 0, 1);
            foreach (var (card, from, to, angle, turn) in moves)
                if (card.IsAlive()) (card.Position, card.Rotation) = (Vector2.Lerp(from, to, share), Rotation.Z(angle + share * turn));
        };
    }

    /// <summary>A card leaves the deck that the board still shows with it.</summary>
    public void ShowDrawDeparture(CardInstance card)
    {
        if (Pile(SideOf(card), ZoneId.Deck) is { Count: > 0 } pile) ShowCount(pile, pile.Count - 1, cheer: false);
    }

    public void ShowPileCount(Player owner, bool cheer, int count)
    {
        if (Pile(owner == LocalPlayer ? PlayerSide.Player : PlayerSide.Opponent, cheer ? ZoneId.CheerDeck : ZoneId.Deck) is { } pile)
            ShowCount(pile, count, cheer);
    }

    internal static float ShortestTurn(float from, float to)
    {
        var turn = (to - from) % 360;
        return turn > 180 ? turn - 360 : turn <= -180 ? turn + 360 : turn;
    }

    static void ShowCount(RenderEntry pile, int count, bool cheer)
    {
        pile.Count = count;
        pile.View.Node.Active = count > 0;
        if (count > 0) pile.View.BindPile(pile.Card, count, faceDown: true, cheer);
    }

    void RestoreDepartures()
    {
        foreach (var (group, saved) in departures)
            if (group.IsAlive()) (group.Alpha, group.BlocksPointer) = saved;
        departures.Clear();
    }

    /// <param name="of">The card; none means all.</param>
    void EndStandIns(CardInstance? of = null)
    {
        foreach (var (copy, card) in standIns)
            if (copy.IsAlive() && (of is null || card == of)) copy.Destroy();
        standIns.RemoveAll(standIn => !standIn.Copy.IsAlive());
    }

    void Arrive(CardView view)
    {
        // It may have left the same hand a moment ago.
        if (view.Node.Get<Group>() is { } group && departures.Remove(group, out var seen)) (group.Alpha, group.BlocksPointer) = seen;
        handArrivals.Add(view);
        view.BeginPresentation();
        view.SetPlayable(false);
    }

    RenderEntry? Pile(PlayerSide side, ZoneId zone) =>
        entries.TryGetValue(new(side, zone, 0), out var entry) && entry.View.IsAlive() ? entry : null;

    PlayerSide SideOf(CardInstance card) => card.Owner == LocalPlayer ? PlayerSide.Player : PlayerSide.Opponent;

    Place HandPlace(CardInstance card) => new(SideOf(card), ZoneId.Hand, card.InstanceId);

    CardSlot? HandSlot(PlayerSide side) => BoardView?.GetSlot(side, ZoneId.Hand, 0);

    static bool IsPile(ZoneId zone) => zone is ZoneId.Deck or ZoneId.CheerDeck or ZoneId.VeskaPower;

    internal static float AngleOf(Quaternion rotation) => 2 * MathF.Atan2(rotation.Z, rotation.W) * 180 / MathF.PI;

    /// <summary>A point of a node, measured from the lower-left corner of the layer.</summary>
    internal static Vector2 OnLayer(Node layer, Node node, Vector2 local)
    {
        var point = layer.FromWorld(node.ToWorld(new(local, 0)));
        return new Vector2(point.X, point.Y) - layer.Rect.Min;
    }
}
