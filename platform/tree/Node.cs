using System.Collections;

namespace VeskaTcg.Platform;

/// <summary>One thing on the screen: a place in the tree, a rectangle, and the components that make it do something.</summary>
public sealed partial class Node
{
    static int lastId;

    readonly List<Component> components = [];
    bool active = true;

    /// <summary>A new node as the last child of its parent; without one, at the top of the current scene.</summary>
    public Node(string name, Node? parent = null)
    {
        Name = name;
        parentNode = parent;
        Join();
        if (parent is null)
            held = Scenes.Building;
        IsActive = !held && (parent?.IsActive ?? true);
        Gone = parent is { Gone: true };
        parent?.MarkLayout();
    }

    public string Name { get; set; }

    /// <summary>A number that no other node of this run has.</summary>
    public int Id { get; } = Interlocked.Increment(ref lastId);

    /// <summary>The node's own switch. It works, and is seen, only while all its ancestors are on as well.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            RefreshActive();
            MarkLayout();
        }
    }

    /// <summary>Whether this node and all its ancestors are switched on.</summary>
    public bool IsActive { get; private set; }

    /// <summary>The names from the top down to this node, for messages.</summary>
    public string Path => parentNode is null ? Name : parentNode.Path + "/" + Name;

    /// <summary>Whether this node, or one above it, is to be destroyed.</summary>
    internal bool Gone { get; private set; }

    /// <summary>Whether the destruction of this very node was asked for.</summary>
    internal bool Doomed { get; private set; }

    internal bool IsBuried { get; private set; }
    internal List<Component> Components => components;

    public override string ToString() => Path;

    /// <summary>Adds a component. What <paramref name="setUp"/> sets is there before the component's first callback.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new() => Add(new T(), setUp);

    public T Add<T>(T component, Action<T>? setUp = null) where T : Component
    {
        component.Node = this;
        components.Add(component);
        component.RefreshGone();
        component.OnAttached();
        setUp?.Invoke(component);
        component.Refresh();
        MarkLayout();
        return component;
    }

    /// <summary>The first component of this kind on this node, or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.Gone)
                return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>A routine that ends with this node.</summary>
    public Routine StartRoutine(IEnumerator body) => Routines.Start(this, body);

    /// <summary>Removes the node and all below it at the end of the frame; they test as gone at once.</summary>
    public void Destroy() => Tree.Destroy(this);

    /// <summary>Destroys every child there is now.</summary>
    public void DestroyChildren()
    {
        foreach (var child in children)
            child.Destroy();
    }

    internal void Remove(Component component)
    {
        component.End();
        components.Remove(component);
        component.OnDetached();
        MarkLayout();
    }

    internal void Doom()
    {
        Doomed = true;
        RefreshGone();
    }

    /// <summary>What is below a doomed node is gone with it, unless it is moved elsewhere in time.</summary>
    void RefreshGone()
    {
        var should = Doomed || parentNode is { Gone: true };
        if (Gone == should)
            return;
        Gone = should;
        foreach (var component in components)
            component.RefreshGone();
        foreach (var child in children)
            child.RefreshGone();
    }

    internal void Sleep()
    {
        active = false;
        RefreshActive();
    }

    internal void End()
    {
        IsBuried = true;
        foreach (var child in children.ToArray())
            child.End();
        foreach (var component in components.ToArray())
        {
            component.End();
            component.OnDetached();
        }
        Leave();
        Doomed = Gone = true;
        parentNode = null;
    }

    void RefreshActive()
    {
        var should = active && !held && (parentNode?.IsActive ?? true);
        if (IsActive == should)
            return;
        IsActive = should;
        Tree.NoteChange();
        if (!should)
        {
            Routines.StopOf(this);
            Selection.Forget(this);
        }
        foreach (var component in components.ToArray())
            component.Refresh();
        foreach (var child in children.ToArray())
            child.RefreshActive();
    }
}
