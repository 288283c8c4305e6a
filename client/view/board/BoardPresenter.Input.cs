using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Qa;

namespace VeskaTCG.View;

// What the player does with the cards of the board.
public sealed partial class BoardPresenter
{
    HashSet<VeskamemStack>? highlighted;
    Dictionary<VeskamemStack, int> weighed = [];

    /// <summary>Whether the player is picking a member.</summary>
    public bool IsSelecting => highlighted is not null;

    internal IReadOnlyCollection<VeskamemStack> Selectable => highlighted ?? [];

    /// <summary>Marks the members that can be picked; none ends the picking. They are seen at once, also while the board stands still.</summary>
    /// <param name="stacks">Who can be picked.</param>
    /// <param name="hit">What the attack would take off each of them; her HP say what that leaves.</param>
    public void SetHighlightedStacks(IEnumerable<VeskamemStack>? stacks, Func<VeskamemStack, int>? hit = null)
    {
        if (stacks is not null) BattleCardInspector.CloseCurrent();
        highlighted = stacks?.ToHashSet();
        var before = weighed;
        weighed = hit is null ? [] : highlighted?.ToDictionary(stack => stack, hit) ?? [];
        foreach (var entry in entries.Values)
        {
            if (entry.Stack is not { } stack || !entry.View.IsAlive()) continue;
            if (before.ContainsKey(stack)) entry.View.ShowHealth();
            Highlight(entry.View, stack);
        }
    }

    void Highlight(CardView view, VeskamemStack stack)
    {
        view.SetHighlighted(highlighted?.Contains(stack) == true);
        if (weighed.TryGetValue(stack, out var hit)) view.ShowHealth(hit);
    }

    public void RaiseCardClicked(CardView view, CardSlot? slot)
    {
        if (BattleCardInspector.IsOpen || TestingTools.CardClicked?.Invoke(this, view, slot) == true) return;
        if (slot is { Zone: ZoneId.Archive })
        {
            if (EffectWorker.WaitForNews() && PlayerOf(slot.Owner) is { } owner) PileViewerView.Show(Loc.T("board.archive"), owner.Archive.Cards);
            return;
        }
        if (highlighted is null || view.Stack is null || !highlighted.Contains(view.Stack)) PendingActionView.Flash();
        CardClicked?.Invoke(view, slot);
    }

    /// <summary>Offers a dragged card to whoever handles the present phase. A refusal says what the game waits for.</summary>
    public bool TryDropFromHand(CardView? view, CardSlot? target)
    {
        if (view is null) return false;
        if (HandDropHandler is null)
        {
            // The phase ended while the card was in the air.
            SayWhyNot(view);
            return false;
        }
        if (HandDropHandler(view, target)) return true;
        PendingActionView.Flash();
        return false;
    }

    /// <summary>Says what the game waits for; when it waits for nothing, that this card can't be played now.</summary>
    public static void SayWhyNot(CardView? view)
    {
        if (!PendingActionView.Flash() && view?.Definition is { } card) PendingActionView.Tell(Loc.T("board.cannot_play_now", CardText.Name(card)));
    }

    public bool CanDrag(CardView view) => DragFilter?.Invoke(view) ?? true;

    public void FocusHand(bool on) => HandFan?.SetFocused(on);

    HandFanLayout? HandFan => BoardView?.GetSlot(PlayerSide.Player, ZoneId.Hand, 0)?.Get<HandFanLayout>();

    Player? PlayerOf(PlayerSide side) => side == PlayerSide.Player || LocalPlayer is null ? LocalPlayer : State?.Opponent(LocalPlayer);
}
