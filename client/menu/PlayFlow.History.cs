using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.Menu;

// The matches played, with the decks that they were played with.
public sealed partial class PlayFlow
{
    DeckShelfView.Entry HistoryRow(MatchHistory.Entry match) => new()
    {
        Name = ResultLine(match),
        Oshi = match.OpponentDeck?.ArtOf(match.OpponentDeck.OshiCardNumber),
        Note = Loc.T("history.note", match.Turns, ShortDate(match.Date)),
        Actions =
        [
            (Loc.T("history.copy_mine"), () => Copy(match.PlayerDeck)),
            (Loc.T("history.copy_rival"), () => Copy(match.OpponentDeck)),
        ],
    };

    internal static string ResultLine(MatchHistory.Entry match)
    {
        var (color, key) = match.Result switch
        {
            MatchHistory.Win => ("#F4D27A", "history.win"),
            MatchHistory.Lose => ("#FF8FB8", "history.lose"),
            MatchHistory.Draw => ("#B8C0D8", "history.draw"),
            _ => ("#B8C0D8", "history.left"),
        };
        return $"<color={color}>{Loc.T(key)}</color> {Loc.T("history.vs", match.OpponentName)}";
    }

    /// <summary>Month, day and time of a stored date; anything else as it is.</summary>
    internal static string ShortDate(string? date) => date is { Length: >= 16 } ? $"{date[5..10]} {date[11..16]}" : date ?? "";

    internal void Copy(SavedDeck? deck)
    {
        if (MatchHistory.CopyToBuilder(deck, out var written) is not { } copy)
        {
            Say("history.copy_failed");
            return;
        }
        WebBrowserBridge.Copy(DeckCode.Encode(copy));
        Menu?.Notice(written ? Loc.T("history.copied", copy.Name) : DeckStorage.Refusal(copy.Name));
    }
}
