namespace VeskaTcg.Platform;

public sealed partial class Node
{
    /// <summary>The direct child of this name, active or not.</summary>
    public Node? Child(string name)
    {
        foreach (var child in children)
            if (!child.Gone && child.Name == name)
                return child;
        return null;
    }

    /// <summary>The first node of this name anywhere below, active or not.</summary>
    public Node? Find(string name) => Find(name, static (node, name) => node.Name == name);

    /// <summary>The first node anywhere below whose name begins so, active or not.</summary>
    public Node? FindPrefix(string prefix) =>
        Find(prefix, static (node, prefix) => node.Name.StartsWith(prefix, StringComparison.Ordinal));

    /// <summary>The nearest component of this kind, on this node or above it.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var node = this; node is not null; node = node.parentNode)
            if (node.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of this kind, on this node or below it; on inactive nodes only when asked for.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Gone || !includeInactive && !IsActive)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>Every component of this kind on this node and below it, in drawing order.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>Adds every component of this kind to a list that the caller reuses.</summary>
    public void Collect<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (Gone || !includeInactive && !IsActive)
            return;
        foreach (var component in components)
            if (component is T wanted && !component.Gone)
                found.Add(wanted);
        foreach (var child in children)
            child.Collect(found, includeInactive);
    }

    Node? Find(string text, Func<Node, string, bool> matches)
    {
        foreach (var child in children)
        {
            if (child.Gone)
                continue;
            if (matches(child, text))
                return child;
            if (child.Find(text, matches) is { } found)
                return found;
        }
        return null;
    }
}
