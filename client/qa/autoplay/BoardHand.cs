using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>What the local player's hand does on the board: it drops cards, clicks them and chooses from their menus.</summary>
sealed class BoardHand(BoardScene scene)
{
    Player Me => scene.Presenter.LocalPlayer!;

    public CardSlot Slot(ZoneId zone, int index = 0, PlayerSide side = PlayerSide.Player) => scene.Presenter.BoardView!.GetSlot(side, zone, index)!;

    public CardSlot SlotOf(VeskamemStack member) =>
        member == Me.Stage.Center ? Slot(ZoneId.Center)
        : member == Me.Stage.Collab ? Slot(ZoneId.Collab)
        : Slot(ZoneId.Back, Me.Stage.Back.IndexOf(member));

    /// <summary>Whether the drop was taken. A card that has not reached the hand yet can't be dropped.</summary>
    public bool Drop(CardInstance card, CardSlot onto) =>
        Slot(ZoneId.Hand).Node.GetAllInChildren<CardView>().FirstOrDefault(view => view.Instance == card) is { } view
        && scene.Presenter.TryDropFromHand(view, onto);

    public bool Drop(CardView view, VeskamemStack onto) => scene.Presenter.TryDropFromHand(view, SlotOf(onto));

    public void Click(CardView view) => scene.Presenter.RaiseCardClicked(view, view.Node.GetInParents<CardSlot>());

    public void Click(CardSlot slot) => Click(slot.Node.GetInChildren<CardView>()!);

    /// <summary>Clicks the card and takes an option of its menu; false when it isn't offered now.</summary>
    public bool Choose(CardSlot slot, string label)
    {
        Click(slot);
        return Take(scene.Menu.Options.FirstOrDefault(option => option.Label == label));
    }

    public bool Choose(CardSlot slot, int option)
    {
        Click(slot);
        return Take(scene.Menu.Options.ElementAtOrDefault(option));
    }

    /// <summary>A card that waits above the board to be put on a member.</summary>
    public CardView? Floating() => scene.AnimationLayer.GetAllInChildren<CardView>()
        .FirstOrDefault(view => view.Node.Get<VeskaTCG.Interaction.HandCardDragger>() is { Floating: true });

    bool Take(CardMenuOption? option)
    {
        scene.Menu.Close();
        if (option is not { Enabled: true }) return false;
        option.OnChosen!();
        return true;
    }
}
