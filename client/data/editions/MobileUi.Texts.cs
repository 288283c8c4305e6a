using VeskaTcg.Platform;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Settings;

public sealed partial class MobileUi
{
    const float SmallestLabel = 12;
    const float LabelShrink = 0.72f;

    /// <summary>Rules' texts and name plates find their size themselves, and the home's stage is scenery.</summary>
    static bool HasOwnSize(Node node) => node.GetInParents<CardInfoGraphicView>() is not null || node.GetInParents<StageCamera>() is not null || IsBelow(node, "CommunityProgress", "ProfileBox");

    /// <summary>Makes a text larger on a phone: once, and again whatever has been set to another size since.</summary>
    public static void GrowText(Label? text)
    {
        if (!On || !text.IsAlive() || HasOwnSize(text.Node)) return;
        var known = text.Node.GetOrAdd<MobileUiElement>();
        var first = !known.TextApplied;
        var newSize = first || text.FontSize != known.FontSize;
        var newLimits = text.BestFit && (text.MinSize != known.MinSize || text.MaxSize != known.MaxSize);
        if (!newSize && !newLimits && text.BestFit == known.BestFit) return;

        if (newSize) text.FontSize = Grown(text.FontSize);
        if (text.BestFit)
        {
            if (first || !known.BestFit || text.MinSize != known.MinSize) text.MinSize = Grown(text.MinSize);
            if (first || !known.BestFit || text.MaxSize != known.MaxSize) text.MaxSize = Grown(text.MaxSize);
        }
        (known.FontSize, known.BestFit, known.MinSize, known.MaxSize, known.TextApplied) = (text.FontSize, text.BestFit, text.MinSize, text.MaxSize, true);
        if (first && HasRoomAbove(text.Node)) GrowHeight(text);
        text.Node.MarkLayout();
    }

    /// <summary>A free text may grow in height; what a layout, a button or its content sizes is left to them.</summary>
    static bool HasRoomAbove(Node node) =>
        node.Get<ContentFit>() is null && node.AnchorMin.Y == node.AnchorMax.Y && node.Parent is { } parent && parent.Get<LayoutGroup>() is null && node.GetInParents<Button>() is null;

    /// <summary>A text in the middle of its line stays there.</summary>
    static void GrowHeight(Label text)
    {
        var node = text.Node;
        var more = node.Height * (TextScale - 1);
        node.Height += more;
        if (text.Alignment is TextAlignment.MiddleLeft or TextAlignment.MiddleCenter or TextAlignment.MiddleRight) node.Position += new System.Numerics.Vector2(0, more * (node.Pivot.Y - 0.5f));
    }

    static float Grown(float size) => MathF.Round(size * TextScale, MidpointRounding.ToEven);

    static void FitButtonLabels(Button button)
    {
        if (!button.IsAlive() || ButtonCaptionLayout.Fit(button)) return;
        foreach (var label in OwnLabels(button))
        {
            label.Alignment = TextAlignment.MiddleCenter;
            if (button.Node.GetInParents<CardMenuView>() is not null)
            {
                (label.HorizontalOverflow, label.VerticalOverflow) = (HorizontalOverflow.Wrap, VerticalOverflow.Overflow);
                continue;
            }
            if (label.Node.Width <= 0 || label.PreferredWidth <= label.Node.Width + 1) continue;
            (label.HorizontalOverflow, label.VerticalOverflow, label.BestFit) = (HorizontalOverflow.Wrap, VerticalOverflow.Truncate, true);
            label.MaxSize = MathF.Max(label.MaxSize, label.FontSize);
            label.MinSize = MathF.Max(SmallestLabel, MathF.Round(label.FontSize * LabelShrink, MidpointRounding.ToEven));
            label.Node.MarkLayout();
        }
    }

    /// <summary>The texts of a button, without those of buttons that lie on it.</summary>
    static IEnumerable<Label> OwnLabels(Button button) => button.Node.GetAllInChildren<Label>(includeInactive: true).Where(label => label.Node.GetInParents<Button>() == button);
}
