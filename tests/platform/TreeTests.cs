using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class TreeTests : Fresh
{
    [Fact]
    public void A_component_is_created_when_its_node_first_becomes_active()
    {
        var node = new Node("Panel", Screen) { Active = false };
        var probe = node.Add<Probe>();
        App.Step();
        Assert.Empty(probe.Calls);

        node.Active = true;
        App.Step();
        node.Active = false;
        App.Step();
        node.Active = true;
        node.Destroy();
        App.Step();
        Assert.Equal(["created", "enabled", "started", "update", "late", "disabled", "enabled", "disabled", "destroyed"], probe.Calls);
    }

    [Fact]
    public void One_components_failure_keeps_no_other_from_its_update()
    {
        var order = new List<string>();
        new Node("First", Screen).Add<Probe>(probe => probe.OnEachUpdate = () => throw new InvalidOperationException("broken"));
        new Node("Second", Screen).Add<Probe>(probe => probe.Calls = order);
        App.Step();
        App.Step();
        Assert.Equal(2, order.Count(call => call == "update"));
        Assert.Equal(2, Errors.Count(error => error.Contains("Screen/First")));
    }

    [Fact]
    public void What_is_destroyed_tests_as_gone_at_once_and_leaves_at_the_end_of_the_frame()
    {
        var parent = new Node("Parent", Screen);
        var child = new Node("Child", parent);
        var probe = child.Add<Probe>();
        App.Step();
        probe.Calls.Clear();

        parent.Destroy();
        Assert.False(parent.IsAlive() || child.IsAlive() || probe.IsAlive());
        Assert.Null(Screen.Find("Child"));
        Assert.Null(child.Get<Probe>());
        Assert.False(((Node?)null).IsAlive());
        Assert.Empty(probe.Calls);

        App.Step();
        Assert.Equal(["disabled", "destroyed"], probe.Calls);
        Assert.Empty(Screen.Children);
    }

    [Fact]
    public void A_child_that_is_moved_out_in_time_is_saved()
    {
        var holder = new Node("Holder", Screen);
        var card = new Node("Card", holder);
        var probe = card.Add<Probe>();
        holder.Destroy();
        card.SetParent(Screen);
        App.Step();
        Assert.True(card.IsAlive() && probe.IsAlive() && !holder.IsAlive());
        Assert.Contains("update", probe.Calls);
        card.Destroy();
        card.SetParent(null);
        App.Step();
        Assert.False(card.IsAlive());
        Assert.Equal("destroyed", probe.Calls[^1]);
    }

    [Fact]
    public void Nodes_are_found_by_name_by_prefix_and_by_component()
    {
        var board = new Node("Board", Screen);
        var hidden = new Node("Btn_Close_7", board) { Active = false };
        hidden.Add<Button>();
        var deep = new Node("Deep", new Node("Mid", board));

        Assert.Same(hidden, Screen.Find("Btn_Close_7"));
        Assert.Same(hidden, Screen.FindPrefix("Btn_"));
        Assert.Null(Screen.Child("Deep"));
        Assert.Null(Screen.GetInChildren<Button>());
        Assert.Single(Screen.GetAllInChildren<Button>(includeInactive: true));
        Assert.Same(Screen, deep.GetInParents<Canvas>()!.Node);
    }

    [Fact]
    public void Whoever_comes_or_goes_is_noticed_by_all_above_even_where_their_number_stays()
    {
        var board = new Node("Board", Screen);
        var pile = new Node("Pile", board);
        var card = new Node("Card", pile);
        var seen = (Screen: 0, Board: 0);
        Assert.True(IsNoticed());
        card.Destroy();
        _ = new Node("Card", pile);
        App.Step();
        Assert.True(IsNoticed());
        App.Step();
        Assert.False(IsNoticed());
        pile.SetParent(null);
        Assert.True(IsNoticed());
        _ = new Node("Card", pile);
        Assert.False(IsNoticed());

        bool IsNoticed()
        {
            var before = seen;
            seen = (Screen.FamilyVersion, board.FamilyVersion);
            return seen.Screen > before.Screen && seen.Board > before.Board;
        }
    }

    [Fact]
    public void Order_among_siblings_can_be_changed()
    {
        var (a, b, c) = (new Node("a", Screen), new Node("b", Screen), new Node("c", Screen));
        a.SetAsLastChild();
        c.SetAsFirstChild();
        Assert.Equal([c, b, a], Screen.Children);
        b.Index = 2;
        Assert.Equal([c, a, b], Screen.Children);
        Assert.Throws<InvalidOperationException>(() => Screen.SetParent(a));
    }

    [Fact]
    public void A_node_can_change_its_parent_and_stay_where_it_is_seen()
    {
        var left = new Node("Left", Screen).Place(Anchor.BottomLeft, new(100, 100), new(400, 300));
        left.Rotation = Rotation.Z(30);
        left.Scale = new(2, 2, 1);
        var card = new Node("Card", left).Place(Anchor.Center, new(20, 10), new(100, 140));
        card.Depth = 15;
        var before = card.WorldCorners();

        card.SetParent(Screen, keepWorld: true);
        foreach (var (was, now) in before.Zip(card.WorldCorners()))
            Assert.True(Vector3.Distance(was, now) < 0.01f, $"{was} became {now}");

        card.SetParent(left);
        Assert.Equal(new Vector2(100, 140), card.Size);
        Assert.True(Vector3.Distance(before[0], card.WorldCorners()[0]) > 1);
    }

    [Fact]
    public void Two_thousand_idle_nodes_cost_no_memory()
    {
        for (var i = 0; i < 500; i++)
        {
            var row = Area(Screen, "Row", i, i, 300, 40);
            row.Add<RowLayout>();
            new Node("Button", row).Add<Button>().Node.Add<Picture>();
            new Node("Group", row).Add<Group>();
            new Node("Plain", row);
        }
        Input.Move(new(200, 200));
        for (var i = 0; i < 200; i++)
            App.Step();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            App.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
