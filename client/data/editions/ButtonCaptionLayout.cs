using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Settings;

/// <summary>Keeps a button's caption inside the button: it wraps and shrinks rather than spill out.</summary>
public static class ButtonCaptionLayout
{
    const float TallestButton = 180;

    public static float HorizontalInset(float width) =>
        MobileUi.On ? Math.Clamp(width * 0.14f, 6, 64) : Math.Clamp(width * 0.08f, 6, 28);

    /// <summary>Fits the button's one caption; false when it has none, or more than one.</summary>
    public static bool Fit(Button? button)
    {
        if (!button.IsAlive() || button.Node.Rect.Height > TallestButton || button.Node.GetInParents<CardView>() is not null) return false;
        var own = button.Node.GetAllInChildren<Label>(includeInactive: true).Where(label => label.Node.GetInParents<Button>() == button).ToList();
        if (own is not [var caption] || caption.Node.Parent != button.Node) return false;
        FitLabel(caption);
        return true;
    }

    public static void FitLabel(Label label)
    {
        if (label.Node.Parent is not { } parent) return;
        var side = HorizontalInset(parent.Rect.Width);
        var rim = MobileUi.On ? parent.Rect.Height * 0.18f : Math.Clamp(parent.Rect.Height * 0.12f, 2, 8);
        label.Node.Stretch(side, rim, side, rim);
        (label.Alignment, label.HorizontalOverflow, label.VerticalOverflow) = (TextAlignment.MiddleCenter, HorizontalOverflow.Wrap, VerticalOverflow.Truncate);
        (label.BestFit, label.MinSize, label.MaxSize) = (true, Math.Min(label.FontSize, 12), label.FontSize);
    }
}
