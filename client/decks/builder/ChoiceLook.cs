using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Decks;

/// <summary>How the deck builder shows what is chosen and what is not.</summary>
static class ChoiceLook
{
    public static readonly Color On = DeckShelfView.Gold.WithAlpha(0.95f);
    public static readonly Color Off = new(0.07f, 0.06f, 0.13f, 0.92f);
    public static readonly Color OnText = new(0.1f, 0.08f, 0.16f);
    public static readonly Color OffText = new(0.98f, 0.93f, 0.8f);

    /// <summary>A picture with no card's art on it.</summary>
    public static readonly Color NoArt = new(0.1f, 0.13f, 0.3f, 0.92f);

    /// <summary>Cards stay bright when nobody points at them.</summary>
    public static readonly ControlColors OnPictures = new() { Normal = new(0.92f, 0.92f, 0.92f), Highlighted = Color.White, Selected = Color.White };

    /// <summary>Makes the node a button with the menus' round frame.</summary>
    public static Button AddChoice(this Node node, string caption, float size, Font? font, Action click)
    {
        var picture = node.Add<Picture>(picture => picture.Color = Off);
        MenuSkin.Frame(picture, node.Height);
        new Node("Rim", node).Stretch().Add<Picture>(rim =>
            (rim.Sprite, rim.Type, rim.Color, rim.PointerTarget) = (SoftShape.Frame(Style.Corner, 1.5f), PictureType.Sliced, Style.Rim.WithAlpha(0.35f), false));
        new Node("Text", node).Stretch(6, 2, 6, 2).Add<Label>(label =>
        {
            (label.Text, label.Font, label.FontSize, label.Alignment) = (caption, font, size, TextAlignment.MiddleCenter);
            (label.Color, label.PointerTarget) = (OffText, false);
        }).Fit(12);
        return node.Add<Button>(button => (button.Target, button.Click) = (picture, click));
    }

    public static void Paint(Button? button, bool on)
    {
        if (!button.IsAlive()) return;
        ButtonSelectionFeedback.SetChosen(button, on);
        if (button.Target is Picture picture) picture.Color = on ? On : Off;
        if (button.Node.Child("Text")?.Get<Label>() is { } caption) (caption.Color, caption.Bold) = (on ? OnText : OffText, on);
    }

    /// <summary>Shows a card also when it has no picture, so that it can still be clicked.</summary>
    public static void Fill(Picture picture, Sprite? art) => (picture.Color, picture.Enabled) = (art is null ? NoArt : Color.White, true);
}
