/*
 * Gives the preview its phone layout, with sizes taken from the safe area. It runs at creation and
 * again whenever the board's viewport changes, and leaves the desktop layout alone when there is
 * no responsive mobile viewport.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

public sealed partial class CardPreviewView
{
    BoardFitter? mobileViewport;

    /// <summary>On a phone, art and text stand side by side in the upper left of what can be seen.</summary>
    void ConfigureMobileLayout()
    {
        if (!MobileUi.On) return;
        mobileViewport ??= Node.GetInParents<BoardFitter>();
        if (!mobileViewport.IsAlive()) return;
        // Refreshed first, since the check and the safe area below are read from its result.
        mobileViewport.RefreshViewportLayout();
        if (!mobileViewport.HasResponsiveMobileLayout) return;

        const float Edge = 8, Space = 14;
        var safe = mobileViewport.SafeAreaDesignRect;
        var top = safe.Max.Y - 12;
        // A safe width of 1000 gives 580 in all: about 197 for the art, 14 between, and about 369
        // for the text.
        var width = Math.Min(0.58f * safe.Width, 1100);
        var art = new Vector2(Math.Min(0.34f * width, 350), Math.Min(0.46f * safe.Height, 640));
        var info = new Vector2(width - art.X - Space, Math.Min(0.58f * safe.Height, 720));
        PlacePanel(Panel, new(safe.X + Edge, top - art.Y), art);
        PlacePanel(InfoPanel, new(safe.X + Edge + art.X + Space, top - info.Y), info);
        // Undoes the small print that Create sets up. A label lying directly in the panel has no
        // page of its own, and the panel must keep its place.
        if (InfoText?.Node.Parent is { } page && page != InfoPanel) page.Stretch().Scale = Vector3.One;
        if (Panel.Get<Picture>() is { } ground) ground.Enabled = false;
    }

    static void PlacePanel(Node? panel, Vector2 corner, Vector2 size)
    {
        if (panel.IsAlive()) panel.Place(Anchor.BottomLeft, corner, size);
    }
}
