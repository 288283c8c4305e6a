namespace VeskaTcg.Platform;

/// <summary>The one selected element: the keys and what is typed go there.</summary>
public static class Selection
{
    static Node? current;

    public static Node? Current => current is { Gone: false, IsActive: true } ? current : null;

    public static void Select(Node? node)
    {
        if (node == Current)
            return;
        var last = current;
        current = node;
        Tell(last, Callbacks.Deselected, static component => component.OnDeselected());
        if (current == node)
            Tell(node, Callbacks.Selected, static component => component.OnSelected());
    }

    public static void Clear() => Select(null);

    /// <summary>A node that goes inactive is no longer selected, and is not so again when it comes back.</summary>
    internal static void Forget(Node node)
    {
        if (current == node)
            current = null;
    }

    static void Tell(Node? node, Callbacks callback, Action<Component> call)
    {
        if (node is null)
            return;
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is { IsActive: true } component && (component.Answers & callback) != 0)
                Tree.Call(component, call);
    }
}
