using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// The windows for reading and writing: about me, the favorite deck, a match's log, and the replays.
public sealed partial class ProfilePanel
{
    const int LongestBiography = 600;
    const int LongestLogLine = 12000;

    /// <summary>The list of decks while it is open.</summary>
    ScrollView? deckList;
    float favoriteDeckPosition = 1;

    void EditPresentation()
    {
        var window = OpenTextWindow(Loc.T("profile.ui.edit_bio"));
        var input = Field(window, "BiographyInput", new(820, 540), 22, multiline: true);
        input.Limit = LongestBiography;
        input.SetQuietly(biography.Text);
        WrittenText.Watch(input, onScreen: true);
        input.Focus();
        Plain(window, "BtnSaveBio", Anchor.BottomLeft, new(70, 28), new(390, 56), "profile.ui.save", () =>
        {
            Show(biography, input.Text.Trim());
            App.Preferences.Set(PresentationKey, biography.Text);
            App.Preferences.Save();
            CloseTextWindow();
        });
        Plain(window, "BtnCloseBio", Anchor.BottomRight, new(-70, 28), new(390, 56), "profile.ui.cancel", () => Leaving.Ask(WayOut.Back, CloseTextWindow));
        ApplyTalentTheme();
    }

    void OpenFavoriteDeck()
    {
        var window = OpenTextWindow(Loc.T("profile.ui.favorite_deck"));
        Plain(window, "BtnChooseDeck", Anchor.Center, new(0, 60), new(640, 60), "profile.ui.my_decks", ChooseFavoriteDeck);
        Plain(window, "BtnCopyDeck", Anchor.Center, new(0, -20), new(640, 60), "profile.ui.copy_deck", () =>
        {
            if (DeckStorage.ById(favoriteDeck) is not { } deck)
            {
                ShowToast(Loc.T("profile.ui.deck_required"));
                return;
            }
            WebBrowserBridge.Copy(DeckCode.Encode(deck));
            ShowToast(Loc.T("profile.ui.deck_copied"));
            CloseTextWindow();
        });
        AddClose(window, "BtnCloseDeck", Anchor.Bottom, default, CloseTextWindow);
        ApplyTalentTheme();
    }

    void ChooseFavoriteDeck()
    {
        var window = OpenTextWindow(Loc.T("profile.ui.pick_deck"));
        var scroll = List(window, "DeckViewport", new(0, -84), new(820, 560), 45);
        var list = Column(scroll, 10, 4);
        foreach (var deck in DeckStorage.All)
            Row(list, "Deck", 64, deck.Name, () =>
            {
                RememberFavoriteDeck();
                favoriteDeck = deck.Id ?? "";
                Keep("FavoriteDeck", favoriteDeck);
                App.Preferences.Save();
                CloseTextWindow();
                RefreshShowcaseAndHistory();
            });
        AddClose(window, "BtnCloseDeck", Anchor.Bottom, default, () =>
        {
            RememberFavoriteDeck();
            CloseTextWindow();
        });
        ApplyTalentTheme();
        list.RebuildLayout();
        scroll.VerticalPosition = favoriteDeckPosition;
        deckList = scroll;
    }

    void RememberFavoriteDeck()
    {
        if (deckList.IsAlive()) favoriteDeckPosition = deckList.VerticalPosition;
    }

    void OpenMatchLog(ProfileStats.Record record)
    {
        var window = OpenTextWindow(Loc.T("profile.ui.match_log", record.opponent));
        var match = known.GetValueOrDefault(record);
        if (!string.IsNullOrEmpty(match?.ReplayFile))
            Plain(window, "BtnReplay", Anchor.BottomLeft, new(50, 28), new(270, 52), "profile.ui.view_replay", () => Watch(() => MatchReplayRecorder.Read(match.ReplayFile), ShowToast));
        Plain(window, "BtnImportReplay", Anchor.Bottom, new(0, 28), new(270, 52), "profile.ui.import_replay", ImportReplay);
        AddClose(window, "BtnCloseLog", Anchor.BottomRight, new(-50, 0), CloseTextWindow);
        var scroll = List(window, "LogViewport", new(0, -84), new(820, 560), 32);
        var list = Column(scroll, 5, 12);
        foreach (var line in match?.Log ?? [])
        {
            var text = new Node("Line", list) { Size = new(780, 0) }.Write(18, TextAlignment.UpperLeft);
            (text.VerticalOverflow, text.Text) = (VerticalOverflow.Overflow, line.Length > LongestLogLine ? line[..LongestLogLine] : line);
        }
        if (match is not { Log.Count: > 0 }) Say(list, Loc.T("profile.ui.missing_log"));
        ApplyTalentTheme();
        list.RebuildLayout();
        scroll.VerticalPosition = 1;
    }

    void OpenReplayHistory()
    {
        var window = OpenTextWindow(Loc.T("replay.list"));
        var scroll = List(window, "ReplayViewport", new(0, -84), new(820, 560), 45);
        var list = Column(scroll, 8, 4);
        var matches = MatchHistory.All.Where(static match => !string.IsNullOrEmpty(match.ReplayFile)).ToList();
        foreach (var match in matches)
        {
            Label words = null!;
            words = Row(list, "Replay", 68, Describe(match), () => Watch(() => MatchReplayRecorder.Read(match.ReplayFile), refusal =>
            {
                words.Color = Gold;
                Show(words, $"{Describe(match).Split('\n')[0]}\n{refusal}");
            }));
        }
        if (matches.Count == 0) Say(list, Loc.T("replay.none"));
        Plain(window, "ImportReplay", Anchor.BottomLeft, new(70, 28), new(340, 52), "replay.import_clipboard", ImportReplay);
        AddClose(window, "CloseReplay", Anchor.BottomRight, new(-70, 0), CloseTextWindow);
        ApplyTalentTheme();
        list.RebuildLayout();
        scroll.VerticalPosition = 1;
    }

    /// <summary>When and with which deck, who met whom, and how it ended.</summary>
    static string Describe(MatchHistory.Entry match)
    {
        return $"{match.Date.Replace('T', ' ')} · {match.PlayerDeck?.Name}\n"
            + Loc.T("replay.oshis", OshiOf(match.PlayerDeck), OshiOf(match.OpponentDeck), Loc.T("history." + match.Result));

        static string OshiOf(SavedDeck? deck) => CardCatalog.ByNumber(deck?.OshiCardNumber) is { } oshi ? CardText.Name(oshi) : "?";
    }

    void ImportReplay() => Watch(static () => MatchReplayRecorder.Import(App.Clipboard.Text), ShowToast);

    /// <param name="refuse">Tells the player why not, where she has just clicked.</param>
    void Watch(Func<MatchReplay> read, Action<string> refuse)
    {
        try
        {
            MatchReplayView.Open(root, read());
        }
        catch (Exception problem)
        {
            Log.Warning("[Replay] " + problem.Message);
            refuse(MatchReplayView.Reason(problem));
        }
    }

    static void AddClose(Node window, string name, Vector2 anchor, Vector2 position, Action close) =>
        Plain(window, name, anchor, position + new Vector2(0, 28), new(240, 52), "common.close", close);

    /// <returns>What stands on it.</returns>
    static Label Row(Node list, string name, float height, string? text, Action click)
    {
        var row = Plain(list, name, Anchor.Center, default, new(780, height), null, click, text ?? "");
        row.Node.Add<LayoutElement>(element => element.PreferredHeight = height);
        var words = row.Node.Child("Text")!.Get<Label>()!;
        words.RichText = false;
        return words;
    }

    static void Say(Node list, string text) => Show(new Node("Empty", list) { Size = new(780, 0) }.Write(Style.Body, color: Style.Muted), text);
}
