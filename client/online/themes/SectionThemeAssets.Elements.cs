using VeskaTCG.Settings;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

// What an element needs besides its picture.
public static partial class SectionThemeAssets
{
    const string DeckListPanel = "ThemeDeckListPanel";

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

        if (node.Name == "NameField" && node.Get<TextField>() is { } field)
        {
            Indent(field.Label);
            Indent(field.Placeholder as Label);
        }
        if (node.Name == "GameLog" && node.Child("GameLog_Viewport") is { } viewport)
            (viewport.OffsetMin, viewport.OffsetMax) = (FreeThemeLayout.LogInset, -FreeThemeLayout.LogInset);
        if (node.Name == "PhaseHud") LayPhases(node);
        if (node.Get<Button>() is not { } button) return;
        foreach (var label in node.GetAllInChildren<Label>(includeInactive: true))
            (label.BestFit, label.MinSize, label.MaxSize, label.HorizontalOverflow) = (true, MathF.Min(label.FontSize, 12), label.FontSize, HorizontalOverflow.Wrap);
        ButtonCaptionLayout.Fit(button);
    }

    /// <summary>Puts one panel behind the whole list of a deck, in place of the frame around its grid.</summary>
    /// <returns>Whether the element was such a frame.</returns>
    public static bool DecorateDeckList(Picture image)
    {
        if (image.Node is not { Name: "Frame", Parent: { Name: "OshiGrid" or "MainGrid", Parent: { } area } grid }) return false;
        if ((Active ? Load("deck_list") : TalentThemeAssets.For("Window", false, image)) is not { } sprite) return false;
        var panel = area.Child(DeckListPanel) ?? new Node(DeckListPanel, area);
        panel.Active = true;
        panel.SetAsFirstChild();
        (panel.AnchorMin, panel.AnchorMax, panel.Pivot) = (grid.AnchorMin, grid.AnchorMax, grid.Pivot);
        panel.Size = new(grid.Width + FreeThemeLayout.DeckFrameExtraWidth, FreeThemeLayout.DeckFrameHeight);
        panel.Position = new(grid.Position.X + (grid.Pivot.X - 0.5f) * FreeThemeLayout.DeckFrameExtraWidth,
            grid.Position.Y + (FreeThemeLayout.DeckFrameHeight - grid.Height) * grid.Pivot.Y - 30);
        var picture = panel.GetOrAdd<Picture>();
        (picture.PointerTarget, picture.Sprite, picture.Color, picture.Type) = (false, sprite, Color.White, PictureType.Sliced);
        picture.PixelsPerUnitMultiplier = TalentThemeAssets.Pixels(sprite, panel.Rect.Size, button: false);
        Configure(picture);
        image.Color = Color.Clear;
        if (image.Get<Outline>() is { } outline) outline.Enabled = false;
        return true;
    }

    static void Indent(Label? label)
    {
        if (label is null) return;
        label.Node.OffsetMin = label.Node.OffsetMin with { X = FreeThemeLayout.NameFieldInset };
        label.Node.OffsetMax = label.Node.OffsetMax with { X = -FreeThemeLayout.NameFieldInset };
    }

    static void LayPhases(Node hud)
    {
        foreach (var label in hud.GetAllInChildren<Label>(includeInactive: true))
        {
            if (!label.Node.Name.StartsWith("Hud_", StringComparison.Ordinal)) continue;
            var turn = label.Node.Name == "Hud_Turn";
            label.Node.Position = new(16, turn ? 132 : label.Node.Name == "Hud_Phase" ? 104 : 74);
            label.Node.Size = new(hud.Width - 32, turn ? 24 : 32);
            (label.BestFit, label.MinSize, label.MaxSize) = (true, 10, label.FontSize);
        }
    }
}
