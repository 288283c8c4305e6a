using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The way to other players: an opponent from the queue, or a room of one's own.</summary>
public sealed partial class MultiplayerHub : Component
{
    internal const string DeckKey = "veskatcg.mp.hub_deck";
    const int CodeLength = 4;
    const float SpinnerSpeed = -220;

    SavedDeck? chosen;

    /// <summary>A chosen deck that is none of the player's own.</summary>
    SavedDeck? preset;
    MatchQueueClient? queue;

    /// <summary>An opponent is found, and the match is on its way.</summary>
    bool starting;
    double searchStart;

    // What the scene supplies.
    public ScreenStack Stack { get; set; } = null!;
    public PlayFlow? Play { get; set; }
    public MainMenuController? Menu { get; set; }
    public OnlineFlow? Online { get; set; }
    public DeckBoxView? DeckBox { get; set; }
    public Button? SearchButton { get; set; }
    public Group? RoomMenu { get; set; }
    public TextField? RoomCodeField { get; set; }
    public Label? RoomMenuNote { get; set; }
    public Group? SearchOverlay { get; set; }
    public Node? SearchSpinner { get; set; }
    public Label? SearchText { get; set; }
    public Label? SearchTime { get; set; }
    public Button? SearchCancel { get; set; }

    /// <summary>Puts the player into the queue.</summary>
    internal static Func<MatchQueueClient> StartQueue { get; set; } = MatchQueueClient.Start;

    public void PickDeck() => Play?.PickDeckFor(deck =>
    {
        (chosen, preset) = (deck, DeckStorage.ById(deck.Id) is null ? deck : null);
        DeckBoxView.Remember(DeckKey, deck);
        Stack.Back();
    });

    public void SearchMatch()
    {
        if (queue is not null || starting) return;
        if (chosen is null) Say("mp.pick_first");
        else if (chosen.PlayProblem() is { } problem) Say("room.deck_problem", problem);
        else if (!OnlineFlow.HasIdentity) Say("net.need_access");
        else
        {
            (queue, searchStart) = (StartQueue(), Clock.UnscaledTime);
            ShowSearch("mp.searching", canCancel: true);
        }
    }

    public void CancelSearch()
    {
        if (!starting) EndSearch();
    }

    /// <summary>Also when an opponent has been found already.</summary>
    public void GiveUpSearch()
    {
        starting = false;
        EndSearch();
    }

    public void OpenRoomMenu()
    {
        if (RoomMenu is null)
        {
            CreateRoom();
            return;
        }
        RoomCodeField?.SetQuietly("");
        Write(RoomMenuNote, "");
        Show(RoomMenu, true);
    }

    public void CloseRoomMenu() => Show(RoomMenu, false);

    public void CreateRoom()
    {
        CloseRoomMenu();
        Online?.OpenCreate();
    }

    public void JoinRoom()
    {
        var code = (RoomCodeField?.Text ?? "").Trim().ToUpperInvariant();
        if (code.Length != CodeLength)
        {
            Write(RoomMenuNote, Loc.T("net.bad_room_code"));
            return;
        }
        CloseRoomMenu();
        Online?.OpenJoin(code);
    }

    public void Back() => Stack.Back();

    protected override void OnCreated()
    {
        Stack.Entered += Enter;
        Show(RoomMenu, false);
        Show(SearchOverlay, false);
        BeginCarousel();
    }

    protected override void OnDisabled() => GiveUpSearch();

    protected override void OnDestroyed()
    {
        Stack.Entered -= Enter;
        EndCarousel();
    }

    protected override void OnUpdate()
    {
        if (queue is not null) WatchQueue(queue);
        if (SearchOverlay is { Alpha: > 0 })
        {
            if (SearchSpinner is not null) SearchSpinner.Rotation = Rotation.Z((float)(SpinnerSpeed * Clock.UnscaledTime % 360));
            var seconds = (int)(Clock.UnscaledTime - searchStart);
            Write(SearchTime, FormattableString.Invariant($"{seconds / 60}:{seconds % 60:00}"));
        }
        if (Stack.Current == MenuScreenId.MultiplayerHub) TurnCarousel();
    }

    void Enter(MenuScreenId screen)
    {
        if (screen != MenuScreenId.MultiplayerHub) return;
        // Since it was chosen, the deck may have been edited or deleted.
        chosen = preset ?? DeckBoxView.Load(DeckKey);
        DeckBox?.Show(chosen);
        // First a deck, then an opponent.
        ButtonSelectionFeedback.SetAvailable(DeckBox?.Get<Button>(), chosen is null);
        ButtonSelectionFeedback.SetAvailable(SearchButton, chosen is not null);
        CloseRoomMenu();
        // Whoever comes back here has left the match that was starting.
        starting = false;
        if (queue is null) Show(SearchOverlay, false);
        EnterCarousel();
    }

    void WatchQueue(MatchQueueClient search)
    {
        if (search.Room is { } room)
        {
            Found();
            if (Online is null) SearchFailed(Loc.T("mp.search_failed", "no_room_flow"));
            else Online.StartMatched(room, search.IsHost, chosen!, text => Write(SearchText, text), SearchFailed);
        }
        else if (search.BotIndex >= 0)
        {
            Found();
            var bot = QueueBots.At(search.BotIndex);
            if (QueueBots.DeckFor(bot, new Random()) is not { } deck || Play is null) SearchFailed(Loc.T("mp.search_failed", "no_bot_deck"));
            else if (!Play.StartBotMatch(chosen, deck, bot, search.BotTag, search.BotTicket)) SearchFailed(Loc.T("mp.search_failed", "no_board"));
        }
        else if (search.Done)
        {
            queue = null;
            if (search.Problem is { } problem) SearchFailed(Loc.T("mp.search_failed", OnlineProblem.Text(problem)));
            else Show(SearchOverlay, false);
        }
    }

    void Found()
    {
        (queue, starting) = (null, true);
        ShowSearch("mp.search_found", canCancel: false);
    }

    void SearchFailed(string text)
    {
        (queue, starting) = (null, false);
        Show(SearchOverlay, false);
        Menu?.Notice(text);
    }

    void EndSearch()
    {
        // Somebody was found at this very moment, and shall not wait for nobody.
        if (queue is { Room: { } room } found) OnlineFlow.JoinRoom(room, found.IsHost).Close();
        queue?.Cancel();
        queue = null;
        Show(SearchOverlay, false);
    }

    void ShowSearch(string key, bool canCancel)
    {
        Write(SearchText, Loc.T(key));
        if (SearchCancel is not null) SearchCancel.Interactable = canCancel;
        Show(SearchOverlay, true);
    }

    void Say(string key, params object?[] holes) => Menu?.Notice(Loc.T(key, holes));

    static void Write(Label? label, string text)
    {
        if (label is not null) (label.Text, label.Font) = (text, Loc.CurrentFont());
    }

    static void Show(Group? group, bool on)
    {
        if (group is not null) (group.Alpha, group.BlocksPointer, group.Interactable) = (on ? 1 : 0, on, on);
    }
}
