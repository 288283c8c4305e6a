using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

// What an element needs besides its picture.
public static partial class SectionThemeAssets
{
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
            (label.BestFit, label.MinSize, label.MaxSize, label.HorizontalOverflow) = (true, MathF.Min(label.FontSize, 12), label.FontSize, HorizontalOverflow.Wrap);
        ButtonCaptionLayout.Fit(button);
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
        if (node.Name == "GameLog")
            ThemePlace.Give(node.Child("Scroll"), static lines => (lines.OffsetMin, lines.OffsetMax) = (FreeThemeLayout.LogInset, -FreeThemeLayout.LogInset));
    }

    static void Indent(Node text) =>
        (text.OffsetMin, text.OffsetMax) = (text.OffsetMin with { X = FreeThemeLayout.NameFieldInset }, text.OffsetMax with { X = -FreeThemeLayout.NameFieldInset });
}
