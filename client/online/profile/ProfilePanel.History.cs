using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// The latest matches against other players.
public sealed partial class ProfilePanel
{
    const int MatchesShown = 5;

    /// <summary>How far this device's clock may be from the service's, or an older game's word of a match from its beginning.</summary>
    static readonly TimeSpan MostApart = TimeSpan.FromMinutes(10);

    static readonly Color Won = new(0, 0.96f, 0.83f);
    static readonly Color Lost = new(1, 0.16f, 0.43f);

    Node historyRow = null!;

    /// <summary>What this device knows about the matches that are shown.</summary>
    IReadOnlyDictionary<ProfileStats.Record, MatchHistory.Entry> known = new Dictionary<ProfileStats.Record, MatchHistory.Entry>();

    void BuildHistory()
    {
        var container = new Node("HistoryContainer", box).Place(Anchor.TopLeft, new(520, -525), new(1360, 490));
        Dress(container, "frame_history_container.png", new(44), 1.5f, Style.Panel);
        new Node("HistTitle", container).Place(Anchor.Top, new(0, -16), new(1300, 34)).Write(Style.Lead, bold: true).Fit(14).Node.Add<LocText>().SetKey("profile.ui.history");
        historyRow = new Node("HistoryRow", container).Place(Anchor.Bottom, new(0, 18), new(1320, 410));
        historyRow.Add<RowLayout>(row => (row.Spacing, row.Alignment) = (16, Anchor.Center));
        Plain(box, "ReplayHistory", Anchor.BottomLeft, new(550, 14), new(210, 44), "replay.button", OpenReplayHistory);
    }

    void PopulateHistory(List<ProfileStats.Record> records)
    {
        historyRow.DestroyChildren();
        known = LocalMatches(records, MatchHistory.All);
        for (var i = 0; i < Math.Min(records.Count, MatchesShown); i++) CreateMatchCard(historyRow, records[i], i + 1);
        if (records.Count == 0) Show(new Node("Empty", historyRow) { Size = new(1200, 100) }.Write(22, color: new(0.6f, 0.8f, 0.9f)), Loc.T("profile.ui.no_history"));
    }

    void CreateMatchCard(Node parent, ProfileStats.Record record, int index)
    {
        var card = new Node($"Match_{index}", parent) { Size = new(236, 380) };
        Dress(card, "frame_match_card.png", new(44), 1.8f, new(0.03f, 0.08f, 0.14f, 0.92f));
        AddResult(card, record.result);
        Text("Opponent", -62, 26, 18, Style.Paper, "vs " + (string.IsNullOrEmpty(record.opponent) ? "Rival" : record.opponent)).Bold = true;
        var match = known.GetValueOrDefault(record);
        // Whoever gives up tells the service no turns.
        Text("Mode", -88, 22, 14, Cyan, FormattableString.Invariant($"{(record.online ? "Ranked Match" : "VS AI")} ({Math.Max(record.turns, match?.Turns ?? 0)}T)"));
        Text("Date", -110, 22, 13, Style.Muted, string.IsNullOrEmpty(record.date) ? Loc.T("profile.ui.recent") : ProfileStats.LocalDate(record).Replace('T', ' '));
        if (CardCatalog.ByNumber(record.opponentOshi) is { } oshi)
        {
            var art = new Node("OppOshi", card).Place(Anchor.Center, new(0, -24), new(110, 150)).Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false));
            CardArtBinding.WithFoil(art, oshi, thumbnail: true, priority: 1);
        }
        var code = match?.PlayerDeck is { } deck ? DeckCode.Encode(deck) : "";
        Plain(card, "BtnCopy", Anchor.BottomLeft, new(16, 14), new(98, 40), "profile.ui.copy_deck", () =>
        {
            WebBrowserBridge.Copy(code);
            ShowToast(Loc.T("profile.ui.deck_copied"));
        }, type: 15).Interactable = code.Length > 0;
        Plain(card, "BtnLog", Anchor.BottomRight, new(-16, 14), new(98, 40), "profile.ui.history_log", () => OpenMatchLog(record), type: 15);

        Label Text(string name, float y, float height, float size, Color color, string text)
        {
            var label = new Node(name, card).Place(Anchor.Top, new(0, y + 12), new(208, height)).Write(size, color: color).Fit(10);
            (label.RichText, label.Text) = (false, text);
            return label;
        }
    }

    static void AddResult(Node card, string? result)
    {
        var (text, color) = result switch
        {
            MatchHistory.Win => ("VICTORY", Won),
            MatchHistory.Draw => ("DRAW", Style.Muted),
            _ => ("DEFEAT", Lost),
        };
        var badge = new Node("Badge", card).Place(Anchor.Top, new(0, -12), new(208, 36));
        badge.Add<Picture>(picture => picture.PointerTarget = false).ShowSliced(SoftShape.Rectangle(Style.SmallCorner), 1, color.WithAlpha(0.25f));
        new Node("Rim", badge).Stretch().Add<Picture>(picture => (picture.FillCenter, picture.PointerTarget) = (false, false)).ShowSliced(SoftShape.Frame(Style.SmallCorner, 1.5f), 1, color.WithAlpha(0.9f));
        Show(new Node("ResultText", badge).Stretch().Write(18, color: color, bold: true), text);
    }

    /// <summary>
    /// What this device knows about the matches that the service lists; nothing about those that were played elsewhere.
    /// Each match answers for one record with the same oshis and result: for the nearest in time.
    /// </summary>
    internal static Dictionary<ProfileStats.Record, MatchHistory.Entry> LocalMatches(IReadOnlyList<ProfileStats.Record> records, IReadOnlyList<MatchHistory.Entry> history)
    {
        var found = new Dictionary<ProfileStats.Record, MatchHistory.Entry>();
        var pairs = records.SelectMany(record => history.Select(match => (record, match, apart: Apart(record, match))));
        foreach (var (record, match, _) in pairs.Where(static pair => pair.apart <= MostApart).OrderBy(static pair => pair.apart))
            if (!found.ContainsValue(match)) found.TryAdd(record, match);
        return found;

        static TimeSpan? Apart(ProfileStats.Record record, MatchHistory.Entry match)
        {
            if (!string.IsNullOrEmpty(record.localId)) return match.Id == record.localId ? TimeSpan.Zero : null;
            var same = match.Online && Same(match.PlayerDeck, record.oshi) && Same(match.OpponentDeck, record.opponentOshi)
                && ProfileStats.IsWin(match.Result) == ProfileStats.IsWin(record.result) && ProfileStats.IsLoss(match.Result) == ProfileStats.IsLoss(record.result);
            return same ? (MatchHistory.ReadDate(ProfileStats.LocalDate(record)) - MatchHistory.ReadDate(match.Date))?.Duration() : null;
        }

        static bool Same(SavedDeck? deck, string? oshi) => (deck?.OshiCardNumber ?? "") == (oshi ?? "");
    }
}
