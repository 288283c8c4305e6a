/*
 * Builds a tree of pictures and labels once, then times bare steps of the program, with no window
 * and no drawing. IdleTreeMemory takes the same tree and counts allocated bytes instead.
 */
using VeskaTcg.Platform;

namespace VeskaTcg.Bench;

/// <summary>A step of 2,000 nodes on which nothing changes.</summary>
[Figure("tree.idle2000", "ms")]
class IdleTree : Benchmark
{
    public IdleTree()
    {
        var root = new Node("Root");
        root.Add<Canvas>();
        // 40 panels with 49 items each make 40 * 50 = 2,000 nodes below the root.
        for (var i = 0; i < 40; i++)
        {
            var panel = new Node("Panel", root);
            panel.Add<Picture>();
            for (var j = 0; j < 49; j++)
            {
                var node = new Node("Item", panel);
                if (j % 2 == 0) node.Add<Picture>();
                else node.Add<Label>(label => label.Text = "Item");
            }
        }
    }

    public override double Measure() => Milliseconds(static () => App.Step());
}
