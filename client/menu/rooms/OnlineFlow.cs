using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Settings;

namespace VeskaTCG.Menu;

/// <summary>A private room: two players take their seats, choose their decks, and begin when both are ready.</summary>
public sealed partial class OnlineFlow : Component, IPlace
{
    const string DeckKey = "veskatcg.mp.room_deck";
    const int CodeLength = 4;

    readonly RoomSeat mine = new();

    Pending pending;
    string pendingRoom = "";
    SavedDeck? chosen;
    IRoomLink? client;
    Routine? running;
    RoomInvitePanel? invitePanel;
    RoomSeat? peer;
    SavedDeck? peerDeck;
    string? peerDeckCode;
    int? seenPeer;

    /// <summary>The host's match is shuffled with it. One for the whole room, since a hello may reach the next guest too.</summary>
    int seed;

    /// <summary>Both are ready: nobody changes anything any more.</summary>
    bool committed;
    bool hostSeat = true;

    // Only for an opponent from the queue.
    Action<string>? quickStatus;
    Action<string>? quickFailed;

    /// <summary>A chosen deck that is none of the player's own; it stays chosen for as long as the game runs.</summary>
    internal static SavedDeck? LastChosen { get; set; }

    enum Pending { None = 0, Create = 1, Join = 2 }

    // What the scene supplies.
    public ScreenStack Stack { get; set; } = null!;
    public PlayFlow? Play { get; set; }
    public RpsLoadingFlow? Loading { get; set; }
    public Label? Status { get; set; }

    /// <summary>The host's seat.</summary>
    public RoomSeatView? Left { get; set; }

    /// <summary>The guest's seat.</summary>
    public RoomSeatView? Right { get; set; }

    public Label? RoomCode { get; set; }

    /// <summary>What can only be done in a room: copy its code, and invite.</summary>
    public Node? RoomButtons { get; set; }

    public string BoardScene { get; set; } = MenuSceneNames.Board;

    /// <summary>Opens the line into a room, as its host or as a guest.</summary>
    internal static Func<string, bool, IRoomLink> JoinRoom { get; set; } = static (room, host) => RoomClient.Join(room, host, GateConfig.TesterCode);

    /// <summary>Asks for a new room: its code, or why there is none.</summary>
    internal static Func<Action<string?, string?>, IEnumerator> NewRoom { get; set; } = static done => RoomClient.Create(GateConfig.TesterCode, done);

    /// <summary>What the host's match is shuffled with.</summary>
    internal static Func<int> NewSeed { get; set; } = static () => Random.Shared.Next(int.MinValue, int.MaxValue);

    /// <summary>Whether the service would know this player.</summary>
    public static bool HasIdentity => AccountStore.Token.Length > 0 || GateConfig.TesterCode.Length > 0;

    public void OpenCreate()
    {
        pending = Pending.Create;
        Stack.Push(MenuScreenId.Multiplayer);
    }

    public void OpenJoin(string? code)
    {
        WillJoin(code);
        Stack.Push(MenuScreenId.Multiplayer);
    }

    /// <summary>Follows an invitation. False where that can't be done now.</summary>
    /// <param name="code">The room.</param>
    /// <param name="opening">The scene has only just begun, and was loaded for this.</param>
    public static bool JoinFromInvite(string? code, bool opening = false)
    {
        if (MatchSession.Active || Scenes.Find<OnlineFlow>() is not { Stack: not null } flow) return false;
        Scenes.Find<MultiplayerHub>()?.GiveUpSearch();
        flow.StopRunning();
        if (opening)
        {
            flow.WillJoin(code);
            flow.Stack.Open(MenuScreenId.Multiplayer, behind: MenuScreenId.MultiplayerHub);
            return true;
        }
        flow.Stack.Root(MenuScreenId.MultiplayerHub);
        flow.OpenJoin(code);
        return true;
    }

    /// <summary>Plays whom the queue has found, without any seats.</summary>
    public void StartMatched(string room, bool host, SavedDeck deck, Action<string>? status, Action<string>? failed)
    {
        StopRunning();
        (quickStatus, quickFailed, hostSeat) = (status, failed, host);
        FillMine();
        Open(room);
        committed = true;
        running = StartRoutine(Handshake(client!, deck, QuickHelloSeconds));
    }

    public void ChooseDeck()
    {
        if (!committed) Play?.PickDeckFor(DeckChosen);
    }

    public void ToggleReady()
    {
        if (committed || client is null) return;
        if (!mine.Ready)
        {
            if (RoomLobby.CanReady(chosen) is { } problem)
            {
                if (problem == "no_deck") SetStatus("room.pick_deck_first");
                else SetStatus("room.deck_problem", problem);
                return;
            }
            FillMine();
        }
        mine.Ready = !mine.Ready;
        SetStatus(!mine.Ready ? "room.not_ready_hint" : peer is null ? "room.waiting_rival" : "room.waiting_ready");
        Publish();
        Paint();
    }

    public void CopyRoomCode()
    {
        if (client is null) return;
        WebBrowserBridge.Copy(client.Room);
        SetStatus("net.code_copied", client.Room);
    }

    /// <summary>Asks friends to come.</summary>
    public void OpenInvite()
    {
        if (client is null) return;
        if (!invitePanel.IsAlive()) invitePanel = RoomInvitePanel.Build(Stack.ScreenRect(MenuScreenId.Multiplayer)!);
        invitePanel.Open(client.Room);
    }

    public void Back()
    {
        StopRunning();
        Stack.Back();
    }

    internal void DeckChosen(SavedDeck deck)
    {
        (chosen, LastChosen) = (deck, DeckStorage.ById(deck.Id) is null ? deck : null);
        DeckBoxView.Remember(DeckKey, deck);
        FillMine();
        mine.Ready = false;
        Publish();
        Stack.Back();
    }

    protected override void OnCreated()
    {
        Leaving.Add(this);
        Stack.Entered += Enter;
    }

    protected override void OnDestroyed()
    {
        Leaving.Remove(this);
        Stack.Entered -= Enter;
        LeaveRoom();
    }

    void Enter(MenuScreenId screen)
    {
        if (screen != MenuScreenId.Multiplayer) return;
        var mode = pending;
        pending = Pending.None;
        if (mode != Pending.None) StartRoom(mode);
        else if (!committed) TakeEdits();
        Paint();
    }

    void WillJoin(string? code) => (pending, pendingRoom) = (Pending.Join, (code ?? "").Trim().ToUpperInvariant());

    /// <summary>Since it was chosen, the deck may have been edited or deleted.</summary>
    void LoadDeck() => chosen = LastChosen ?? DeckBoxView.Load(DeckKey) ?? DeckBoxView.Load(MultiplayerHub.DeckKey);

    /// <summary>The way to the decks leads on to the builder, while the room stays open.</summary>
    void TakeEdits()
    {
        var before = mine.Deck;
        LoadDeck();
        FillMine();
        if (mine.Deck != before) mine.Ready = false;
        Publish();
    }

    void StartRoom(Pending mode)
    {
        StopRunning();
        hostSeat = mode == Pending.Create;
        LoadDeck();
        FillMine();
        if (!HasIdentity) SetStatus("net.need_access");
        else if (mode == Pending.Create) running = StartRoutine(CreateRoom());
        else if (pendingRoom.Length != CodeLength) SetStatus("net.bad_room_code");
        else
        {
            EnterRoom(pendingRoom);
            SetStatus("net.joining", pendingRoom);
        }
    }

    IEnumerator CreateRoom()
    {
        SetStatus("net.creating");
        string? room = null, problem = null;
        yield return NewRoom((code, reason) => (room, problem) = (code, reason));
        running = null;
        if (room is null) SetStatus("net.create_failed", OnlineProblem.Text(problem));
        else
        {
            EnterRoom(room);
            SetStatus("room.waiting_rival");
        }
        Paint();
    }

    void EnterRoom(string room)
    {
        Open(room);
        Publish();
    }

    void Open(string room) => (client, seed) = (JoinRoom(room, hostSeat), NewSeed());

    void FillMine()
    {
        var account = AccountStore.Current;
        mine.Name = account?.Name ?? Loc.T("net.default_name");
        mine.Tag = account?.Tag ?? "";
        mine.Profile = MatchSession.ProfileWire(account);
        mine.Deck = DeckCode.Encode(chosen);
        mine.Playmat = Playmats.For(chosen)?.Id ?? "";
    }

    void Publish()
    {
        if (!committed) client?.SendLobby(mine.Encode());
    }

    void StopRunning()
    {
        running?.Stop();
        (running, quickStatus, quickFailed) = (null, null, null);
        DropClient();
    }

    /// <summary>A match that has begun has taken the line over; one that is only about to begin ends here.</summary>
    void LeaveRoom()
    {
        ForgetMatch();
        client?.Close();
        client = null;
    }

    void DropClient()
    {
        LeaveRoom();
        invitePanel?.Close();
        (committed, mine.Ready) = (false, false);
        (peer, peerDeck, peerDeckCode, seenPeer) = (null, null, null, null);
        Paint();
    }

    void SetStatus(string key, params object?[] holes)
    {
        var text = Loc.T(key, holes);
        if (Status is not null) (Status.Text, Status.Font) = (text, Loc.CurrentFont());
        quickStatus?.Invoke(text);
    }

    void Paint()
    {
        var inRoom = client is not null;
        var (left, right) = hostSeat ? (mine, peer) : (peer, mine);
        PaintSide(Left, left, hostSeat);
        PaintSide(Right, right, !hostSeat);
        if (RoomCode is not null) (RoomCode.Text, RoomCode.Font) = (inRoom ? Loc.T("room.code", client!.Room) : "", Loc.CurrentFont());
        if (RoomButtons is not null) RoomButtons.Active = inRoom;

        void PaintSide(RoomSeatView? view, RoomSeat? seat, bool own) =>
            view?.Show(seat, own ? chosen : peerDeck, own, inRoom, usable: own && !committed);
    }
}
