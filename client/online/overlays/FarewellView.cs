using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>The last thing that the window shows when it can't close yet.</summary>
static class FarewellView
{
    /// <summary>Over everything that might be open.</summary>
    const int Order = 6200;

    public static void Show()
    {
        var box = MenuPanel.Box(MenuPanel.Layer(new Node("Farewell"), Order, close: null), new(760, 160));
        MenuPanel.Line(box, "Text", 40, 80, Style.Lead, Style.Paper, bold: true).Text = Loc.T("net.last_words");
    }
}
