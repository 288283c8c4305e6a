using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Decks;

namespace VeskaTCG.Online;

// How the deck builder makes room for a theme's ornaments.
public sealed partial class SelectedTalentTheme
{
    const string OshiBig = "OshiBig";
    const float OshiInset = 24;

    static void MakeRoom(Node panel)
    {
        panel.Get<DeckThumbsView>()?.ApplyThemeLayout();
        if (panel.Get<CardDetailView>() is not { } detail) return;
        FreeThemeLayout.PlaceInDetail(panel, detail.Title?.Node, FreeThemeLayout.DetailTitlePosition, FreeThemeLayout.DetailTitleSize);
        FreeThemeLayout.PlaceInDetail(panel, detail.Art?.Node, FreeThemeLayout.DetailArtPosition, FreeThemeLayout.DetailArtSize);
        FreeThemeLayout.PlaceInDetail(panel, detail.Figures?.Node, FreeThemeLayout.DetailStatsPosition, FreeThemeLayout.DetailStatsSize);
        // What the card says begins below them.
        if (detail.Figures?.Node is { } figures)
            ThemePlace.Give(detail.BodyContent?.Parent, page => page.OffsetMax = page.OffsetMax with { Y = figures.Position.Y - page.Parent!.Height });
    }

    /// <summary>The chosen oshi stands in the theme's frame, and needs no panel behind her then.</summary>
    static void PaintOshi(Picture art)
    {
        var center = art.Node.Parent!;
        ThemePlace.Give(art.Node, card => card.Place(Anchor.Center, default, SectionThemeAssets.FitCard(center.Rect.Size - new Vector2(OshiInset))));
        var framed = TalentThemeAssets.IsDownloaded && art is { Enabled: true, Sprite: not null };
        if (framed) Frame(art, themed: true);
        art.Node.Child(CardFrame)?.Active = framed;
        center.Child("Surface")?.Get<Picture>()?.Enabled = !framed;
    }
}
