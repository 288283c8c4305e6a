using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.Online;

/// <summary>On phones, keeps a player's badge in the corner of what no notch covers, and its popup on the screen.</summary>
public sealed class BoardProfileResponsiveLayout : Component
{
    const float Margin = 12;

    Node? root;
    Node? popup;
    Vector2 appliedCorner;
    bool rival;
    BoardFitter? fitter;
    bool subscribed;

    public void Setup(Node? profileRoot, Node? popupRect, Vector2 originalCorner, bool isRival)
    {
        (root, popup, appliedCorner, rival) = (profileRoot, popupRect, originalCorner, isRival);
        fitter = root?.GetInParents<BoardFitter>();
        Subscribe();
        Apply();
    }

    public void Apply()
    {
        if (!root.IsAlive() || !fitter.IsAlive() || !fitter.HasResponsiveMobileLayout) return;
        fitter.RefreshViewportLayout();
        var safe = fitter.SafeAreaDesignRect;
        var corner = rival ? safe.Max - new Vector2(BoardProfileView.Circle + Margin) : safe.Min + new Vector2(Margin);
        root.Place(Anchor.BottomLeft, corner, new(BoardProfileView.Circle)).Scale = Vector3.One;
        if (popup.IsAlive())
        {
            var lowest = safe.Min + new Vector2(Margin);
            var highest = Vector2.Max(lowest, safe.Max - popup.Rect.Size - new Vector2(Margin));
            popup.Position = Vector2.Max(lowest, Vector2.Min(highest, popup.Position + corner - appliedCorner));
        }
        appliedCorner = corner;
    }

    protected override void OnEnabled()
    {
        fitter ??= root?.GetInParents<BoardFitter>();
        Subscribe();
        Apply();
    }

    protected override void OnDisabled()
    {
        if (subscribed && fitter.IsAlive()) fitter.ViewportChanged -= Apply;
        subscribed = false;
    }

    void Subscribe()
    {
        if (subscribed || !fitter.IsAlive()) return;
        fitter.ViewportChanged += Apply;
        subscribed = true;
    }
}
