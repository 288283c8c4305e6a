namespace VeskaTcg.Platform;

public sealed partial class Node
{
    readonly List<Node> children = [];
    Node? parentNode;
    bool held;

    /// <summary>The node above this one; none at the top of a scene. Setting it keeps the place relative to the parent.</summary>
    public Node? Parent
    {
        get => parentNode;
        set => SetParent(value);
    }

    /// <summary>What lies below this node, drawn from the first to the last.</summary>
    public IReadOnlyList<Node> Children => children;

    /// <summary>The place among the siblings; a later one is drawn in front.</summary>
    public int Index
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            var index = siblings.IndexOf(this);
            var wanted = Math.Clamp(value, 0, siblings.Count - 1);
            if (index < 0 || index == wanted)
                return;
            siblings.RemoveAt(index);
            siblings.Insert(wanted, this);
            Tree.NoteChange();
            parentNode?.MarkLayout();
        }
    }

    /// <summary>Grows whenever a node comes or goes below this one, at any depth. Asking is cheap enough for every frame.</summary>
    public int FamilyVersion { get; private set; }

    internal List<Node> ChildList => children;

    List<Node> Siblings => parentNode?.children ?? Tree.Roots;

    /// <summary>Behind all its siblings.</summary>
    public void SetAsFirstChild() => Index = 0;

    /// <summary>In front of all its siblings.</summary>
    public void SetAsLastChild() => Index = int.MaxValue;

    public bool IsBelow(Node ancestor)
    {
        for (var node = this; node is not null; node = node.parentNode)
            if (node == ancestor)
                return true;
        return false;
    }

    /// <summary>
    /// Moves the node under another one, as its last child. It keeps its values relative to the parent, or,
    /// with <paramref name="keepWorld"/>, the pose in which it is seen.
    /// </summary>
    public void SetParent(Node? parent, bool keepWorld = false)
    {
        if (parent == parentNode)
            return;
        if (parent is not null && parent.IsBelow(this))
            throw new InvalidOperationException($"\"{Path}\" cannot go below itself");
        var seen = keepWorld ? World : default;
        Leave();
        parentNode = parent;
        Join();
        held = parent is null && Scenes.Building;
        RefreshGone();
        MarkResized();
        if (keepWorld)
            SetWorld(seen);
        RefreshActive();
        Tree.NoteChange();
        parent?.MarkLayout();
    }

    void Join()
    {
        Siblings.Add(this);
        for (var above = parentNode; above is not null; above = above.parentNode)
            above.FamilyVersion++;
    }

    void Leave()
    {
        if (!Siblings.Remove(this))
            return;
        for (var above = parentNode; above is not null; above = above.parentNode)
            above.FamilyVersion++;
        parentNode?.MarkLayout();
    }

    /// <summary>Lets a finished scene begin: until now its nodes were asleep.</summary>
    internal void Release()
    {
        held = false;
        RefreshActive();
    }
}
