/*
 * Builds small node trees under Screen, lets layout components arrange them and compares the
 * resulting rectangles with worked-out numbers. Layout waits for `App.Step()` or an explicit
 * `RebuildLayout`, so sizes are read after one of these. Coordinates count from the lower left
 * corner, which is why the first child of a column has the highest y. The last test checks
 * notification instead: a nested component records its size whenever it is told of a change.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class LayoutTests : Fresh
{
    // Three children of 100 × 40 (the second one wishes for 150 × 60) in a box of 600 × 400.
    [Theory]
    [InlineData("row", "10,350 100x40 | 115,350 100x40 | 220,350 100x40")]
    [InlineData("row centered", "145,180 100x40 | 250,180 100x40 | 355,180 100x40")]
    [InlineData("row controlled", "10,350 100x40 | 115,330 150x60 | 270,350 100x40")]
    [InlineData("row expanded", "10,10 190x380 | 205,10 190x380 | 400,10 190x380")]
    [InlineData("column", "10,350 100x40 | 10,305 100x40 | 10,260 100x40")]
    [InlineData("grid", "10,310 250x80 | 265,310 250x80 | 10,225 250x80")]
    public void Children_are_arranged(string how, string expected)
    {
        var box = new Node("Box", Screen).Place(Anchor.BottomLeft, Vector2.Zero, new(600, 400));
        // The third grid cell would end at 10 + 2 × 255 + 250 = 770, beyond 600, so it wraps to y
        // = 400 - 10 - 80 - 85 = 225.
        LayoutGroup group = how.Split(' ')[0] switch
        {
            "row" => box.Add<RowLayout>(row => row.Spacing = 5),
            "column" => box.Add<ColumnLayout>(column => column.Spacing = 5),
            _ => box.Add<GridLayout>(grid => (grid.CellSize, grid.Spacing) = (new(250, 80), new(5, 5))),
        };
        group.Padding = new(10);
        // The content is 3 × 100 + 2 × 5 = 310 wide, so it starts at (600 - 310) / 2 = 145.
        if (how.EndsWith("centered"))
            group.Alignment = Anchor.Center;
        if (group is RowLayout line)
        {
            line.ControlWidth = line.ControlHeight = how.EndsWith("controlled") || how.EndsWith("expanded");
            // Expanded children share what padding and spacing leave: (600 - 20 - 10) / 3 = 190.
            line.ExpandWidth = line.ExpandHeight = how.EndsWith("expanded");
        }
        var children = Enumerable.Range(0, 3).Select(i => new Node($"{i}", box) { Size = new(100, 40) }).ToList();
        if (how.EndsWith("controlled"))
            children[1].Add<LayoutElement>(wish => (wish.PreferredWidth, wish.PreferredHeight) = (150, 60));
        // Neither this node nor the hidden one may take a slot or spacing; otherwise the centred
        // and expanded rows would shift.
        new Node("Ignored", box).Add<LayoutElement>().Ignored = true;
        new Node("Hidden", box).Active = false;
        children[0].SetAsFirstChild();

        App.Step();
        Assert.Equal(expected, string.Join(" | ", children.Select(Describe)));
    }

    [Fact]
    public void A_column_grows_with_its_content_and_its_parent_with_it()
    {
        var list = new Node("List", Screen) { Size = new(300, 10) };
        list.Add<ColumnLayout>().ControlHeight = true;
        list.Add<ContentFit>();
        var section = new Node("Section", list) { Size = new(300, 10) };
        section.Add<ColumnLayout>(column => column.Padding = new(4));
        // One line of 30 plus padding of 4 above and below gives 38, which the list takes over.
        new Node("Line", section) { Size = new(200, 30) };
        App.Step();
        Assert.Equal((38f, 38f), (list.Height, section.Height));

        new Node("Line", section) { Size = new(200, 50) };
        Assert.Equal(38, list.Height);
        // Adding a line left the old height standing. Rebuilding the inner section also reaches
        // the list around it: 30 + 50 + 8 = 88.
        section.RebuildLayout();
        Assert.Equal((88f, 88f), (list.Height, section.Height));
    }

    [Fact]
    public void Who_watches_a_size_is_told_once_for_each_change()
    {
        var parent = new Node("Parent", Screen);
        var watcher = new Node("Child", parent).Stretch().Add<SizeWatcher>();
        App.Step();
        // Drops what the first layout may have reported, so that the list holds later changes
        // alone.
        watcher.Sizes.Clear();
        parent.Size = new(50, 60);
        // Replaces 50 × 60 before a step has run, so the watcher hears of the final size alone.
        parent.Size = new(70, 80);
        parent.Position = new(1, 1);
        App.Step();
        App.Step();
        Assert.Equal([new(70, 80)], watcher.Sizes);
    }

    static string Describe(Node node)
    {
        var corners = node.WorldCorners();
        return $"{corners[0].X:0},{corners[0].Y:0} {node.Width:0}x{node.Height:0}";
    }

    sealed class SizeWatcher : Component
    {
        public List<Vector2> Sizes { get; } = [];

        protected override void OnResized() => Sizes.Add(Node.Rect.Size);
    }
}
