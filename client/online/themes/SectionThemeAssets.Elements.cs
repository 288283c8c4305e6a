using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// What an element needs besides its picture.
public static partial class SectionThemeAssets
{
    internal const string DeckListPanel = "ThemeDeckListPanel";

    /// <summary>How far that panel reaches below the list's last row.</summary>
    const float DeckListFoot = 30;

    /// <summary>Readies an element for the picture that it has just been given, and lays its texts out to go with it.</summary>
    public static void Configure(Picture image)
    {
        var node = image.Node;
        if (Owns(image.Sprite))
        {
            (image.Type, image.PreserveAspect, image.PixelsPerUnitMultiplier) = (PictureType.Simple, false, 1);
            node.GetOrAdd<SectionThemeMesh>().Enabled = true;
        }
        else if (node.Get<SectionThemeMesh>() is { } mesh) mesh.Enabled = false;
        KeepFromEdges(SelectedTalentTheme.PanelOf(image));

        if (node.Get<Button>() is not { } button) return;
        foreach (var label in node.GetAllInChildren<Label>(includeInactive: true))
            (label.BestFit, label.MinSize, label.MaxSize, label.HorizontalOverflow) = (true, MathF.Min(label.BestFit ? label.MinSize : label.FontSize, 12), label.FontSize, HorizontalOverflow.Wrap);
        ButtonCaptionLayout.Fit(button);
    }

    /// <summary>
    /// Gives the builder's list of cards a panel that is wider than it, in place of its own surface. The list shrinks
    /// for that, as its neighbours leave no room. False for any other element, and without a downloaded theme.
    /// </summary>
    public static bool DecorateDeckList(Picture image)
    {
        var list = SelectedTalentTheme.PanelOf(image);
        if (list.Get<CardGridView>()?.Viewport is not { } grid || list.Parent is not { } screen) return false;
        ThemePlace.Give(list, _ =>
        {
            var column = (screen.Child(DeckListPanel) ?? new Node(DeckListPanel, screen) { Index = list.Index })
                .Place(Anchor.TopLeft, list.Position, new(list.Width, MathF.Min(list.Height, FreeThemeLayout.DeckFrameHeight)));
            var scale = (column.Width - FreeThemeLayout.DeckFrameExtraWidth) / grid.Width;
            var rim = DeckListFoot - grid.OffsetMin.Y * scale;
            list.Place(Anchor.TopLeft, column.Position + new Vector2(column.Width * (1 - scale) / 2, -rim), new(column.Width, (column.Height - 2 * rim) / scale));
            list.Scale = new(scale, scale, 1);
        });
        if (screen.Child(DeckListPanel) is not { } panel) return false;
        var sprite = TalentThemeAssets.IsDownloaded ? Load("deck_list") ?? TalentThemeAssets.For("Window", false, image) : null;
        panel.Active = sprite is not null;
        if (sprite is null) return false;

        var picture = panel.GetOrAdd<Picture>();
        picture.ShowSliced(sprite, SelectedTalentTheme.EdgesFor(sprite, panel, button: false), Color.White);
        picture.PointerTarget = false;
        Configure(picture);
        image.Color = Color.Clear;
        list.Child("Rim")?.Active = false;
        return true;
    }

    /// <summary>Drawn frames reach further in than plain ones.</summary>
    static void KeepFromEdges(Node node)
    {
        if (node.Name == "NameField" && node.Get<TextField>() is { } field)
        {
            // What is typed moves under a window of its own.
            ThemePlace.Give(field.Label?.Node.Parent, Indent);
            ThemePlace.Give(field.Placeholder?.Node, Indent);
        }
        if (node.Name == "GameLog") ThemePlace.Give(node.Child("Scroll"), InsetLog);
    }

    /// <summary>The lines never move up into the log's heading.</summary>
    static void InsetLog(Node lines) => (lines.OffsetMin, lines.OffsetMax) = (FreeThemeLayout.LogInset, Vector2.Min(lines.OffsetMax, -FreeThemeLayout.LogInset));

    static void Indent(Node text) =>
        (text.OffsetMin, text.OffsetMax) = (text.OffsetMin with { X = FreeThemeLayout.NameFieldInset }, text.OffsetMax with { X = -FreeThemeLayout.NameFieldInset });
}
