using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Interaction;

/// <summary>Shows a card large while the pointer rests on it, and passes its clicks on.</summary>
public sealed class CardPointerHandler : Component
{
    BoardPresenter? presenter;
    CardView? view;
    Group? inspectButton;
    bool previews;

    CardView? View => view.IsAlive() ? view : view = Get<CardView>();

    CardSlot? Slot => Node.GetInParents<CardSlot>();

    public void Init(BoardPresenter owner)
    {
        presenter = owner;
        inspectButton = Node.Find("BattleInspectButton")?.GetOrAdd<Group>();
        ShowInspectButton(MobileUi.On);
    }

    protected override void OnPointerEnter(PointerEvent pointer)
    {
        // What is shown of a member is read from the match, which an effect may be changing for a moment.
        if (BattleCardInspector.IsOpen || View is not { } card || !EffectWorker.WaitForNews()) return;
        if (MobileUi.On && IsLocalHand(Slot)) presenter?.FocusHand(true);
        previews = card.CanInspect;
        if (previews) CardPreviewView.Preview(card.Definition, card.Stack);
        StackStatsView.Show(card);
        ShowInspectButton(true);
    }

    protected override void OnPointerExit(PointerEvent pointer)
    {
        previews = false;
        CardPreviewView.Clear();
        StackStatsView.Hide();
        ShowInspectButton(MobileUi.On);
    }

    protected override void OnPress(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Primary) presenter?.FocusHand(IsLocalHand(Slot));
    }

    protected override void OnScroll(PointerEvent pointer)
    {
        // In a list of cards the wheel moves the list.
        if (BattleCardInspector.IsOpen || Node.GetInParents<ScrollView>()?.Turn(pointer.Scroll) == true) return;
        if (View is { CanInspect: true }) CardPreviewView.Scroll(pointer.Scroll.Y);
    }

    protected override void OnClick(PointerEvent pointer)
    {
        if (View is not { } card) return;
        if (pointer.Button == PointerButton.Secondary) BattleCardInspector.Show(card);
        else if (pointer.Button == PointerButton.Primary) presenter?.RaiseCardClicked(card, Slot);
    }

    protected override void OnDisabled()
    {
        StackStatsView.Hide();
        // A card that vanishes under the pointer hears nothing of its leaving.
        if (previews) CardPreviewView.Clear();
        previews = false;
    }

    /// <summary>A mouse finds the button on the card it rests on; on all the others it would only cover their texts.</summary>
    void ShowInspectButton(bool on)
    {
        if (inspectButton.IsAlive()) inspectButton.Alpha = on ? 1 : 0;
    }

    static bool IsLocalHand(CardSlot? slot) => slot is { Owner: PlayerSide.Player, Zone: ZoneId.Hand };
}
