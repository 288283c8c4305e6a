using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Where the menus' short messages stand: as large as their words, far from the title, and never on a line to write in.</summary>
public sealed class NoticeBox : Component
{
    const float Widest = 1100;
    const float Padding = 40;

    /// <summary>How far above the lower edge it may stand, the best place first.</summary>
    static readonly float[] Heights = [14, 100, 190];

    /// <summary>How long it may lie on what has just come up below it.</summary>
    const double Pause = 0.1;

    Label text = null!;
    string? placedFor;
    double nextLook;

    public static Label Create(Node parent)
    {
        var box = new Node("Notice", parent);
        // The player's own box and her friends' buttons lie over the menus, and must not hide its first words.
        box.Add<Canvas>(canvas => canvas.SortingOrder = ProfileCardPanel.Order + 1);
        box.Add<Group>();
        box.Surface(Style.Paper, corner: 28);
        foreach (var picture in box.GetAllInChildren<Picture>(includeInactive: true)) picture.PointerTarget = false;
        var text = new Node("Text", box).Stretch(Padding, 8, Padding, 8).Write(Style.Lead, color: Style.Night, bold: true);
        // It names decks, and those may come from anybody.
        text.RichText = false;
        box.Add<NoticeBox>(notice => notice.text = text);
        return text;
    }

    protected override void OnLateUpdate()
    {
        if (Get<Group>() is { Alpha: <= 0 }) placedFor = null;
        else if (placedFor != text.Text || Clock.UnscaledTime >= nextLook) Place();
    }

    void Place()
    {
        (placedFor, nextLook) = (text.Text, Clock.UnscaledTime + Pause);
        var width = MathF.Min(Widest, MathF.Ceiling(text.PreferredWidth) + 2);
        var size = new Vector2(width + 2 * Padding, MathF.Max(60, text.PreferredHeightAt(width) + 24));
        var fields = Scenes.FindAll<TextField>().Where(static field => field.IsUsable).Select(static field => field.Node.ScreenRect()).ToList();
        foreach (var taken in new[] { KeepClear.TakenPlaces(Node), fields })
            foreach (var height in Heights)
            {
                Node.Place(Anchor.Bottom, new(0, height), size);
                if (!taken.Exists(Node.ScreenRect().Overlaps)) return;
            }
    }
}
