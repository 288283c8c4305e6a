using System.Text;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

// Where the data comes from, and which tournaments it covers.
public sealed partial class MetaDecksFlow
{
    Node? sourcesPanel;

    public void ShowSources()
    {
        CloseSources();
        if (Stack?.ScreenRect(MenuScreenId.MetaDecks)?.Parent is not { } screens) return;
        sourcesPanel = new Node("MetaSources", screens).StretchBeyond();
        sourcesPanel.Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.85f));
        var frame = new Node("Frame", sourcesPanel) { Size = screens.Rect.Size };
        var window = new Node("MetaSourcesWindow", frame).Span(0.08f, 0.08f, 0.92f, 0.92f).Surface(Style.Panel.WithAlpha(1), corner: 24);
        new Node("Title", window).Span(0.04f, 0.91f, 0.78f, 0.98f).Write(28, TextAlignment.MiddleLeft, bold: true).Text = Loc.T("meta.source");
        var close = new Node("Close", window).Span(0.81f, 0.91f, 0.97f, 0.98f).AddButton(out var caption);
        (caption.Text, close.Click) = (Loc.T("common.close"), CloseSources);

        var viewport = new Node("Viewport", window).Span(0.04f, 0.04f, 0.96f, 0.87f);
        viewport.Add<Picture>(catcher => catcher.Color = Color.Clear);
        viewport.Add<Clip>();
        var content = new Node("Content", viewport) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = default };
        var text = content.Write(23, TextAlignment.UpperLeft);
        (text.RichText, text.VerticalOverflow, text.Text) = (false, VerticalOverflow.Overflow, SourcesText());
        content.Add<ContentFit>();
        viewport.Add<ScrollView>(scroll => (scroll.Content, scroll.Sensitivity) = (content, 40)).VerticalPosition = 1;
    }

    void CloseSources()
    {
        sourcesPanel?.Destroy();
        sourcesPanel = null;
    }

    internal static string SourcesText()
    {
        var text = new StringBuilder(Loc.T("meta.coverage", MetaDecks.Reviewed));
        text.Append('\n').Append(Loc.T("meta.daily", string.IsNullOrEmpty(MetaDecks.CheckedAt) ? MetaDecks.Fetched : MetaDecks.CheckedAt));
        if (MetaDecks.LastRefreshFailed) text.Append('\n').Append(Loc.T("meta.offline"));
        foreach (var tournament in MetaDecks.Events)
        {
            text.Append($"\n\n{tournament.date} · {tournament.format} · {tournament.name}");
            text.Append('\n').Append(tournament.publishedLists < 1 ? Loc.T("meta.event_pending") : Loc.T("meta.event_lists", tournament.publishedLists));
            text.Append('\n').Append(tournament.participants < 0 ? Loc.T("meta.participants_unknown") : Loc.T("meta.participants", tournament.participants));
            text.Append('\n').Append(tournament.official);
            if (!string.IsNullOrEmpty(tournament.listsSource)) text.Append('\n').Append(tournament.listsSource);
        }
        return text.ToString();
    }
}
