/*
 * Enlarges the buttons that Scan hands to GrowButton, in one of three ways chosen by the layout on
 * the button's parent: a grid grows its cells, a line gets new size wishes, and anything else
 * grows freely where there is room. MobileUiElement remembers what is done, so repeated scans
 * don't enlarge a button again. A way that returns false leaves the button unmarked, and a later
 * scan tries it anew.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Settings;

public sealed partial class MobileUi
{
    const float ButtonScale = 1.2f;
    const float MinButtonHeight = 48;
    const float MaxButtonHeight = 120;
    const float LargestGridCell = 64;
    const float LabelMargin = 32;
    const float ParentMargin = 40;
    const float Tolerance = 0.02f;
    const string InspectButton = "BattleInspectButton";

    /// <summary>How much a button grows if there is room; else the next.</summary>
    static readonly float[] Steps = [1.2f, 1.1f];

    /// <summary>Makes a button larger on a phone, once, if it doesn't come to lie over another.</summary>
    public static void GrowButton(Button? button, IReadOnlyList<Button> others)
    {
        if (!On || !button.IsAlive()) return;
        var node = button.Node;
        // These buttons leave without a mark, so one whose height is still zero gets its turn once
        // it has been laid out.
        if (node.Height is <= 0 or > MaxButtonHeight || IsBelow(node, "PlayerProfile", "RivalProfile")) return;
        var known = node.GetOrAdd<MobileUiElement>();
        // Inside a card only the inspect button may grow.
        if (known.ButtonApplied || node.Name != InspectButton && node.GetInParents<CardView>() is not null) return;
        known.ButtonApplied = node.Parent?.Get<LayoutGroup>() switch
        {
            GridLayout grid => GrowCells(grid),
            LineLayout => GrowInLine(button, node.Parent!),
            _ => GrowFreely(button, others),
        };
    }

    static bool GrowCells(GridLayout grid)
    {
        if (grid.CellSize.Y > LargestGridCell) return false;
        var known = grid.Node.GetOrAdd<MobileUiElement>();
        // The cell size belongs to the whole grid: the first button enlarges it, and the others
        // are only marked as done. Without this each button would multiply it again.
        if (known.GridApplied) return true;
        known.GridApplied = true;
        var width = grid.CellSize.X * ButtonScale;
        if (grid.Columns > 0)
        {
            // With fixed columns the cells must still fit side by side. A grid 400 wide with
            // padding 10 left and right, spacing 10 and 3 columns has room for 360, so a cell of
            // 110 gets 120 instead of 132.
            var room = grid.Node.Width - grid.Padding.Left - grid.Padding.Right - grid.Spacing.X * (grid.Columns - 1);
            width = MathF.Min(width, MathF.Max(1, room / grid.Columns));
        }
        grid.CellSize = new(width, MathF.Max(MinButtonHeight, grid.CellSize.Y * ButtonScale));
        return true;
    }

    static bool GrowInLine(Button button, Node parent)
    {
        var node = button.Node;
        var element = node.GetOrAdd<LayoutElement>();
        // A height of 30 would become 36 and is raised to 48; one of 60 becomes 72.
        element.MinHeight = element.PreferredHeight = MathF.Max(MinButtonHeight, node.Height * ButtonScale);
        element.PreferredWidth = MathF.Min(parent.Width, MathF.Max(MathF.Max(element.PreferredWidth, node.Width * ButtonScale), RequiredLabelWidth(button)));
        // A line that leaves its children their sizes has none to give.
        if (parent.Get<LineLayout>() is { ControlHeight: false }) node.Height = element.PreferredHeight;
        parent.MarkLayout();
        return true;
    }

    static bool GrowFreely(Button button, IReadOnlyList<Button> others)
    {
        var node = button.Node;
        var size = node.Rect.Size;
        // The inspect button grows without asking whether it covers another.
        if (node.Name == InspectButton)
        {
            (node.Width, node.Height) = (MathF.Max(MinButtonHeight, size.X * ButtonScale), MathF.Max(MinButtonHeight, size.Y * ButtonScale));
            return true;
        }
        var here = WorldRect(node);
        // Leaves a margin within the parent, but never less than the present width, so a button
        // that already fills its parent isn't made narrower.
        var widest = node.Parent is { } parent ? MathF.Max(size.X, parent.Width - ParentMargin) : size.X * ButtonScale;
        foreach (var step in Steps)
        {
            // A button of 200 by 50 with a short caption, in a parent 300 wide, may be 260 wide at
            // most: it tries 240 by 60, then 220 by 55. A long caption can ask for more width than
            // the step does.
            var wanted = new Vector2(
                MathF.Min(widest, MathF.Max(MathF.Max(MinButtonHeight, size.X * step), RequiredLabelWidth(button))),
                MathF.Max(MinButtonHeight, size.Y * step));
            if (!FitsAt(button, here, wanted / size, others)) continue;
            // It grows around its middle.
            var shift = (wanted - size) * (node.Pivot - new Vector2(0.5f));
            (node.Width, node.Height) = (wanted.X, wanted.Y);
            // With the pivot at 0 and 40 more width the shift is -20, so both sides gain 20.
            node.Position += shift;
            node.Get<MenuButtonFx>()?.Rebase();
            return true;
        }
        return false;
    }

    /// <summary>
    /// The widest of the button's own texts plus the margin; 0 when it has none.
    /// </summary>
    static float RequiredLabelWidth(Button button) => OwnLabels(button).Select(static label => label.PreferredWidth + LabelMargin).DefaultIfEmpty().Max();

    static bool FitsAt(Button button, Rect here, Vector2 scale, IReadOnlyList<Button> others)
    {
        // The scale is a ratio of sizes, so it holds for the world rectangle too.
        var grown = new Rect(here.Center - here.Size * scale / 2, here.Size * scale);
        var screen = button.Node.GetInParents<MenuScreen>();
        // What is hidden with the button will appear with it.
        var hidden = IsHidden(button.Node);
        foreach (var other in others)
        {
            if (!other.IsAlive() || other.Node.IsBelow(button.Node) || button.Node.IsBelow(other.Node)) continue;
            var otherScreen = other.Node.GetInParents<MenuScreen>();
            // A button on a screen matters only to those of the same screen. One outside any
            // screen matters to all, unless it is hidden while this button isn't.
            if (otherScreen is null ? !hidden && IsHidden(other.Node) : otherScreen != screen) continue;
            var there = WorldRect(other.Node);
            // Buttons that overlap already don't forbid growth; only a new overlap does.
            if (there is { Width: > 0, Height: > 0 } && !Overlap(there, here) && Overlap(there, grown)) return false;
        }
        return true;
    }

    static bool IsHidden(Node node)
    {
        if (!node.IsActive) return true;
        // A parent's transparency hides the node as well, so the way up to the root is searched.
        for (var above = node; above is not null; above = above.Parent)
            if (above.Get<Group>() is { Alpha: <= 0.01f }) return true;
        return false;
    }

    /// <summary>Touching edges, and slivers, don't count.</summary>
    internal static bool Overlap(Rect a, Rect b)
    {
        var shared = Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min);
        // Between heights of 50 and 60 the tolerance is 1, and the shared part must exceed it both
        // across and down. Rectangles apart give a negative share and so never overlap.
        var tolerance = MathF.Min(a.Height, b.Height) * Tolerance;
        return shared.X > tolerance && shared.Y > tolerance;
    }

    static Rect WorldRect(Node node)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        node.WorldCorners(corners);
        return Rect.Between(new(corners[0].X, corners[0].Y), new(corners[2].X, corners[2].Y));
    }
}
