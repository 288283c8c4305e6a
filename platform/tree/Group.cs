namespace VeskaTcg.Platform;

/// <summary>Fades a node with all below it, and says whether the pointer can reach and use them.</summary>
public sealed class Group : Component
{
    /// <summary>Opacity from 0 to 1; groups inside groups multiply.</summary>
    public float Alpha { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Whether the controls below answer.</summary>
    public bool Interactable
    {
        get;
        set
        {
            field = value;
            Tree.NoteChange();
        }
    } = true;

    /// <summary>Whether the pointer hits what is below, or what lies behind it.</summary>
    public bool BlocksPointer
    {
        get;
        set
        {
            field = value;
            Tree.NoteChange();
        }
    } = true;

    /// <summary>Whether every group from this node upwards lets its controls answer.</summary>
    public static bool Allows(Node? node)
    {
        for (; node is not null; node = node.Parent)
        {
            if (node.Get<Group>() is { Enabled: true, Interactable: false })
                return false;
        }
        return true;
    }
}
