using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTCG.Interaction;

/// <summary>Lets the player drag a card onto the board. A card that nobody takes goes back exactly to where it was.</summary>
public sealed class HandCardDragger : Component
{
    const float DraggedAlpha = 0.85f;

    static readonly List<PointerHit> Hits = [];

    BoardPresenter? presenter;
    CardView? view;
    Group? group;
    CardSlot? sourceSlot;
    SupportHandBoundary? supportBoundary;
    Home home;
    bool draggingFloating;
    bool ownsPresentation;

    /// <summary>The card floats above the board and lies in no slot.</summary>
    public bool Floating { get; set; }

    bool Dragging => sourceSlot is not null || draggingFloating;

    CardView? View => view.IsAlive() ? view : view = Get<CardView>();

    public void Init(BoardPresenter owner)
    {
        presenter = owner;
        group ??= Node.GetOrAdd<Group>();
    }

    protected override void OnDragBegin(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary) return;
        var slot = Node.GetInParents<CardSlot>();
        if (!CanDrag(slot))
        {
            if (!BattleCardInspector.IsOpen) BoardPresenter.SayWhyNot(slot is { Owner: PlayerSide.Player, Zone: ZoneId.Hand } ? View : null);
            return;
        }
        (sourceSlot, draggingFloating) = (slot, Floating);
        home = Home.Of(Node);
        var layer = presenter!.DragLayer!;
        if (slot is { Zone: ZoneId.Hand } && View!.Definition is { CardType: CardType.Support })
            supportBoundary = new(slot, layer, pointer.PressPosition);
        View!.BeginPresentation();
        ownsPresentation = true;
        var size = Node.Rect.Size;
        Node.SetParent(layer);
        Node.Place(Anchor.Center, Node.Position, size);
        Node.Rotation = Quaternion.Identity;
        (group!.BlocksPointer, group.Alpha) = (false, DraggedAlpha);
        Follow(pointer);
    }

    protected override void OnDrag(PointerEvent pointer)
    {
        if (Dragging) Follow(pointer);
    }

    protected override void OnDragEnd(PointerEvent pointer)
    {
        if (!Dragging) return;
        var refused = supportBoundary?.CanRelease(pointer.Position) == false;
        var target = SlotAt(pointer.Position, topmostOnly: supportBoundary is not null);
        var fromSlot = !draggingFloating;
        LetGo();
        if (!refused && presenter!.TryDropFromHand(View, target)) return;
        home.Restore(Node);
        if (fromSlot) presenter!.RenderAll();
    }

    protected override void OnDisabled()
    {
        if (Dragging) LetGo();
    }

    bool CanDrag(CardSlot? slot)
    {
        if (BattleCardInspector.IsOpen || presenter is not { DragLayer: not null, HandDragEnabled: true }) return false;
        if (View is not { IsPresentationBusy: false } card || !presenter.CanDrag(card)) return false;
        if (Floating) return true;
        if (slot is null || slot.Owner == PlayerSide.Opponent && !TestingRules.ManualOpponent) return false;
        return slot.Zone == ZoneId.Hand || presenter.FieldDragFilter?.Invoke(slot) == true;
    }

    void Follow(PointerEvent pointer)
    {
        if (presenter!.DragLayer!.TryLocalPoint(pointer.Position, out var point)) Node.Position = point - presenter.DragLayer.Rect.Center;
    }

    /// <summary>Ends the drag itself, wherever the card goes: it can be seen and hit again, and the board may draw it.</summary>
    void LetGo()
    {
        (group!.BlocksPointer, group.Alpha) = (true, 1);
        supportBoundary?.Dispose();
        (supportBoundary, sourceSlot, draggingFloating) = (null, null, false);
        if (!ownsPresentation) return;
        ownsPresentation = false;
        if (View is { } card) card.EndPresentation();
    }

    static CardSlot? SlotAt(Vector2 point, bool topmostOnly)
    {
        Pointer.HitsAt(point, Hits);
        foreach (var hit in Hits)
        {
            var slot = hit.Node.GetInParents<CardSlot>();
            if (slot is not null || topmostOnly) return slot;
        }
        return null;
    }

    /// <summary>Where a card was before it was dragged.</summary>
    readonly record struct Home(
        Node? Parent, int Index, Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 Size, Quaternion Rotation)
    {
        public static Home Of(Node card) =>
            new(card.Parent, card.Index, card.AnchorMin, card.AnchorMax, card.Pivot, card.Position, card.Size, card.Rotation);

        public void Restore(Node card)
        {
            if (!Parent.IsAlive()) return;
            card.SetParent(Parent);
            card.Index = Index;
            (card.AnchorMin, card.AnchorMax, card.Pivot) = (AnchorMin, AnchorMax, Pivot);
            (card.Size, card.Position, card.Rotation) = (Size, Position, Rotation);
        }
    }
}
