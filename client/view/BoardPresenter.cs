/*
 * Keeps which match and seat are shown, and stands between input code and the rules others plug in
 * as delegates. Bind sets State, LocalPlayer and Information together, so they stay null until it
 * has run. RenderAll and DeferRendering share a hold count and a flag, so that requests made
 * during a hold melt into one when the last hold is released.
 */
using VeskaTCG.Board;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Draws the match as the local player may see it.</summary>
public sealed class BoardPresenter : Component
{
    int holds;
    bool renderRequested;
    HashSet<VeskamemStack>? highlighted;

    public event Action<CardView, CardSlot?>? CardClicked;

    public BoardView? BoardView { get; set; }
    public Node? DragLayer { get; set; }
    public GameState? State { get; private set; }
    public InformationView? Information { get; private set; }
    public Player? LocalPlayer { get; private set; }
    public bool HandDragEnabled { get; set; }
    public bool HideLocalHand { get; set; }
    public Func<bool>? PlayableHandEnabled { get; set; }
    public Func<CardInstance, bool>? IsHandCardPlayable { get; set; }
    public Func<VeskamemStack, bool>? IsStageActionAvailable { get; set; }
    public Func<CardView, bool>? DragFilter { get; set; }
    public Func<CardSlot, bool>? FieldDragFilter { get; set; }
    public Func<CardView, CardSlot?, bool>? HandDropHandler { get; set; }
    public bool IsSelecting => highlighted is not null;

    public void Bind(GameState state, Player localPlayer)
    {
        // Binding the same match and player again keeps the old Information object; any player but
        // Player1 is given Seat1.
        if (state != State || localPlayer != LocalPlayer || Information is null)
            Information = new(state, localPlayer == state.Player1 ? ViewPerspective.Seat0 : ViewPerspective.Seat1);
        (State, LocalPlayer) = (state, localPlayer);
    }

    public void RenderAll() => renderRequested = holds > 0;

    public IDisposable DeferRendering()
    {
        holds++;
        return new RenderHold(this);
    }

    /// <summary>
    /// Null ends the selection, while an empty sequence still counts as selecting, since
    /// IsSelecting tests for null alone.
    /// </summary>
    public void SetHighlightedStacks(IEnumerable<VeskamemStack>? stacks) => highlighted = stacks?.ToHashSet();

    public void RaiseCardClicked(CardView view, CardSlot? slot) => CardClicked?.Invoke(view, slot);

    public CardView? GetCardViewAt(PlayerSide side, ZoneId zone, int index) =>
        BoardView?.GetSlot(side, zone, index)?.Node.GetInChildren<CardView>(true);

    public bool TryDropFromHand(CardView view, CardSlot? target) => HandDropHandler?.Invoke(view, target) ?? false;

    /// <summary>
    /// With no filter set a drag is allowed, whereas TryDropFromHand without a handler refuses the
    /// drop.
    /// </summary>
    public bool CanDrag(CardView view) => DragFilter?.Invoke(view) ?? true;

    sealed class RenderHold(BoardPresenter presenter) : IDisposable
    {
        bool released;

        public void Dispose()
        {
            // A second Dispose must not lower the count again, or it would end somebody else's
            // hold.
            if (released) return;
            released = true;
            // The count falls first, so that RenderAll finds zero holds and clears the request
            // instead of noting it again.
            if (--presenter.holds == 0 && presenter.renderRequested) presenter.RenderAll();
        }
    }
}
