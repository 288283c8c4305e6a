using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>One seat of a room as both players see it: who sits there, with which deck, and whether they are ready.</summary>
public sealed class RoomSeatView : Component
{
    static readonly Color ReadyOn = new(0.22f, 0.62f, 0.34f);

    ProfileBoxView profile = null!;
    Label empty = null!;
    Node taken = null!;
    DeckBoxView deck = null!;
    Button deckButton = null!;
    Button ready = null!;
    Label readyLabel = null!;
    Node readyMark = null!;

    /// <param name="side">"Left" or "Right".</param>
    public static RoomSeatView Create(Node panel, string side, Action chooseDeck, Action toggleReady)
    {
        var view = panel.Add<RoomSeatView>();
        view.Build(side);
        (view.deckButton.Click, view.ready.Click) = (chooseDeck, toggleReady);
        return view;
    }

    /// <param name="own">The player's own seat, which is there even without a room.</param>
    /// <param name="usable">The player can still change something here.</param>
    public void Show(RoomSeat? seat, SavedDeck? chosen, bool own, bool inRoom, bool usable)
    {
        taken.Active = own || seat is not null;
        empty.Node.Active = !taken.Active;
        Write(empty, Loc.T(inRoom ? "room.waiting_rival" : "room.empty_seat"));
        if (taken.Active) PaintProfile(seat, own);
        deck.Show(chosen);
        deckButton.Interactable = usable;
        ButtonSelectionFeedback.SetAvailable(deckButton, usable && chosen is null);
        ready.Interactable = usable && inRoom;
        var isReady = seat is { Ready: true };
        Write(readyLabel, Loc.T(isReady ? "room.ready_on" : own || seat is null ? "room.ready" : "room.not_ready"));
        readyMark.Active = isReady;
        ButtonSelectionFeedback.SetAvailable(ready, ready.Interactable && !isReady && chosen is not null);
    }

    void PaintProfile(RoomSeat? seat, bool own)
    {
        var entry = own ? AccountStore.Current : MatchSession.ProfileFromWire(seat!.Name, seat.Profile);
        profile.Paint(ProfileLook.For(entry), noAccount: own && entry is null);
    }

    void Build(string side)
    {
        Node.Surface().Add<KeepClear>();
        empty = new Node("Empty", Node).Stretch(40, 40, 40, 40).Write(Style.Lead, color: Style.Muted).Fit(16);
        taken = new Node("Taken", Node).Stretch();
        profile = ProfileBoxView.Build(taken, Anchor.Top, new(0, -20), 0.9f);
        profile.Button.Interactable = false;

        var box = new Node($"Btn_{side}Deck", taken).Place(Anchor.Top, new(0, -224), new(400, 528));
        box.Add<Picture>(ground => (ground.Sprite, ground.Type, ground.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Sunken.WithAlpha(1)));
        var art = new Node("Art", box).Place(Anchor.Top, new(0, -12), new(328, 458)).Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false));
        var none = new Node("None", box).Place(Anchor.Top, new(0, -12), new(328, 458));
        DeckBoxView.DrawEmptyMark(none);
        var label = new Node("Label", box).Place(Anchor.Bottom, new(0, 6), new(376, 48)).Write(Style.Lead, bold: true).Fit(13);
        // The other player has named the deck.
        label.RichText = false;
        deckButton = box.Add<Button>();
        deck = box.Add<DeckBoxView>(view => (view.Art, view.Label, view.EmptyMark) = (art, label, none));

        var readyNode = new Node($"Btn_{side}Ready", taken).Place(Anchor.Bottom, new(0, 26), new(440, 80));
        ready = readyNode.AddButton(out readyLabel, 28, Style.Act);
        readyMark = new Node("ReadyMark", readyNode).Stretch(6, 6, 6, 6);
        readyMark.SetAsFirstChild();
        readyMark.Add<Picture>(mark => (mark.Sprite, mark.Type, mark.Color, mark.PointerTarget) = (SoftShape.Rectangle(34), PictureType.Sliced, ReadyOn.WithAlpha(0.9f), false));
    }

    static void Write(Label label, string text) => (label.Text, label.Font) = (text, Loc.CurrentFont());
}
