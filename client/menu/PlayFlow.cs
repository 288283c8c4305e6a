using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Settings;
using VeskaTCG.Tutorial;

namespace VeskaTCG.Menu;

/// <summary>Leads from the choice of decks into a match that needs no room.</summary>
public sealed partial class PlayFlow : Component
{
    SavedDeck? chosenOpponent;
    Action<SavedDeck>? deckTarget;

    /// <summary>What the player's decks began with when they were last shown.</summary>
    string? firstDeck;

    public ScreenStack Stack { get; set; } = null!;
    public MainMenuController? Menu { get; set; }
    public DeckShelfView? OpponentShelf { get; set; }
    public DeckShelfView? PlayerDeckShelf { get; set; }
    public DeckShelfView? HistoryShelf { get; set; }

    /// <summary>Finds out who goes first, and opens the board.</summary>
    public RpsLoadingFlow? Loading { get; set; }

    public DeckBuilderFlow? Builder { get; set; }
    public string BoardScene { get; set; } = MenuSceneNames.Board;

    public void OpenOpponentSelect()
    {
        deckTarget = null;
        Stack.Push(MenuScreenId.AiOpponent);
    }

    public void OpenMultiplayer() => Stack.Push(MenuScreenId.MultiplayerHub);

    public void OpenDeckBuilder() => Stack.Push(MenuScreenId.DeckList);

    public void OpenHistory() => Stack.Push(MenuScreenId.History);

    public void Back() => Stack.Back();

    /// <summary>Lets the player choose a deck for somebody else, who leads back from there.</summary>
    public void PickDeckFor(Action<SavedDeck> callback)
    {
        deckTarget = callback;
        Stack.Push(MenuScreenId.PlayerDeck);
    }

    /// <summary>Plays against the computer with the opponent's deck that was chosen before.</summary>
    public void StartMatch(SavedDeck? playerDeck)
    {
        QueueBots.End();
        if (playerDeck is null)
        {
            Say("flow.deck_failed");
            return;
        }
        // The chosen deck may have been changed or deleted since.
        if (DeckStorage.ById(chosenOpponent?.Id)?.Clone() is not { } opponent || opponent.PlayProblem() is not null)
        {
            Say("flow.opponent_deck_failed");
            return;
        }
        if (!HasBoard()) return;
        // The computer plays as the talent whose deck it has.
        MatchRequest.Set(playerDeck, opponent, CardText.Name(opponent.Oshi));
        EnterMatch();
    }

    /// <summary>Plays the match that teaches the game.</summary>
    public void StartTutorial()
    {
        if (!HasBoard()) return;
        TutorialRun.Begin();
        QueueBots.End();
        MatchRequest.Set(TutorialScript.PlayerDeck(), TutorialScript.RivalDeck(), TutorialScript.RivalName);
        EnterMatch();
    }

    /// <summary>Plays against somebody from the queue whom the computer plays. False when that can't begin.</summary>
    public bool StartBotMatch(SavedDeck? playerDeck, SavedDeck? botDeck, QueueBots.Bot? bot, string? tag, string? ticket)
    {
        if (playerDeck is null || botDeck is null || bot is null || !Scenes.Exists(BoardScene)) return false;
        MatchRequest.Set(playerDeck, botDeck, bot.Name);
        QueueBots.Begin(bot, tag, ticket);
        EnterMatch();
        return true;
    }

    protected override void OnCreated() => Stack.Entered += Fill;

    protected override void OnDestroyed() => Stack.Entered -= Fill;

    protected override void OnStarted()
    {
        TutorialRun.End();
        if (MenuReturn.TakeMessage() is { Length: > 0 } message) Menu?.Notice(message);
    }

    void EnterMatch()
    {
        if (Loading is not null) Loading.Begin(BoardScene);
        else Scenes.Load(BoardScene);
    }

    void Fill(MenuScreenId screen)
    {
        switch (screen)
        {
            case MenuScreenId.AiOpponent:
                OpponentShelf?.Show(DeckStorage.All.Select(deck => Row(deck, () => ChooseOpponent(deck))), null, keepPage: true);
                break;
            case MenuScreenId.PlayerDeck:
                var decks = WebDemo.Active && DeckStorage.All.Count == 0 ? WebDemo.Decks() : DeckStorage.All;
                // Whoever has just built a deck wants to play it.
                List<SavedDeck> own = [.. decks.Where(static deck => !deck.IsBuiltIn).Reverse(), .. decks.Where(static deck => deck.IsBuiltIn)];
                var before = firstDeck;
                firstDeck = own.FirstOrDefault()?.Id;
                PlayerDeckShelf?.Show(own.Select(PlayerRow).Concat((TesterAccess.Granted ? StarterDecks.AllPlayerPresets() : []).Select(PresetRow)), null, keepPage: firstDeck == before);
                break;
            case MenuScreenId.History:
                MatchHistory.Reload();
                HistoryShelf?.Show(MatchHistory.All.Select(HistoryRow), null, keepPage: true);
                break;
        }
    }

    static DeckShelfView.Entry Row(SavedDeck deck, Action chosen) =>
        new() { Name = DeckBuilderFlow.ShelfName(deck), Oshi = deck.ArtOf(deck.OshiCardNumber), Deck = deck, Chosen = chosen };

    DeckShelfView.Entry PlayerRow(SavedDeck deck)
    {
        var problem = deck.PlayProblem();
        var row = Row(deck, () => ChooseOwn(deck, problem));
        row.Actions = [(Loc.T("common.select"), row.Chosen), (Loc.T("common.edit"), () => Builder?.OpenForEdit(deck))];
        return row;
    }

    /// <summary>A ready-made deck, such as a tester's.</summary>
    DeckShelfView.Entry PresetRow(StarterDecks.Preset preset)
    {
        var row = PlayerRow(StarterDecks.Build(preset) ?? new());
        (row.Name, row.Note, row.Actions) = (preset.DisplayName, Subtitle(preset), [(Loc.T("common.select"), row.Chosen)]);
        return row;
    }

    static string Subtitle(StarterDecks.Preset preset) =>
        string.Join("   ", new[] { preset.DisplayDescription, preset.LiveNote?.Invoke() }.Where(static part => !string.IsNullOrEmpty(part)));

    void ChooseOpponent(SavedDeck deck)
    {
        if (deck.PlayProblem() is not null)
        {
            Say("flow.opponent_not_legal");
            return;
        }
        chosenOpponent = deck;
        Stack.Push(MenuScreenId.PlayerDeck);
    }

    void ChooseOwn(SavedDeck deck, string? problem)
    {
        if (problem is not null) Say("flow.deck_incomplete", problem);
        else if (deckTarget is { } pick)
        {
            deckTarget = null;
            pick(deck);
        }
        else StartMatch(deck);
    }

    bool HasBoard()
    {
        if (Scenes.Exists(BoardScene)) return true;
        Say("flow.scene_missing", BoardScene);
        return false;
    }

    void Say(string key, params object?[] holes) => Menu?.Notice(Loc.T(key, holes));
}
