using System.Collections;
using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>A part of a node that makes it do or show something. Override the callbacks that you need; the others cost nothing.</summary>
public abstract partial class Component
{
    Node? node;
    bool enabled = true;
    bool running;
    bool created;
    bool doomed;
    Vector2 seenSize;

    protected Component() => Answers = CallbackTable.Of(GetType());

    /// <summary>The node that carries this component.</summary>
    public Node Node
    {
        get => node ?? throw new InvalidOperationException($"{GetType().Name} is on no node yet: add it with Node.Add");
        internal set => node = value;
    }

    /// <summary>Switches this one component on and off; its node stays as it is.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (node is not null)
                Refresh();
        }
    }

    /// <summary>Whether the component works now: enabled, on a node that is active in the tree, and not destroyed.</summary>
    public bool IsActive => running && !Gone;

    internal bool Gone { get; private set; }
    internal bool IsAttached => node is not null;
    internal bool Started { get; set; }
    internal Callbacks Answers { get; }

    /// <summary>The rosters of frame callbacks that still hold this component.</summary>
    internal Callbacks Listed { get; set; }

    public T? Get<T>() where T : class => Node.Get<T>();

    /// <summary>Removes this component at the end of the frame; it tests as gone at once.</summary>
    public void Destroy() => Tree.Destroy(this);

    /// <summary>Says that the size this component wishes for has changed.</summary>
    protected void MarkLayout() => node?.MarkLayout();

    /// <summary>Runs the routine to its first wait now, then on in every frame, until it ends or its node goes inactive.</summary>
    public Routine StartRoutine(IEnumerator body) => Routines.Start(this, body);

    /// <summary>Stops every routine that this component started.</summary>
    public void StopRoutines() => Routines.StopOf(this);

    /// <summary>Once, when the component first becomes active, before anything else.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Once, before the first frame that the component sees; everything built together exists by then.</summary>
    protected internal virtual void OnStarted() { }

    protected internal virtual void OnEnabled() { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>In every frame.</summary>
    protected internal virtual void OnUpdate() { }

    /// <summary>In every frame, after all updates and routines.</summary>
    protected internal virtual void OnLateUpdate() { }

    /// <summary>When the size of the node's rectangle has changed.</summary>
    protected internal virtual void OnResized() { }

    /// <summary>In every frame, when layout is done.</summary>
    internal virtual void OnArranged() { }

    /// <summary>Bookkeeping of the platform's own components, active or not.</summary>
    private protected virtual void Attached() { }

    private protected virtual void Detached() { }

    internal void OnAttached() => Attached();

    internal void OnDetached() => Detached();

    /// <summary>Brings the callbacks up to date with whether the component should be working.</summary>
    internal void Refresh()
    {
        var should = enabled && !Gone && Node.IsActive;
        if (!created && !Gone && Node.IsActive)
        {
            created = true;
            Tree.Call(this, static component => component.OnCreated());
            should = enabled && !Gone && Node.IsActive;
        }
        if (should == running || !created)
            return;
        running = should;
        Tree.NoteChange();
        if (should)
        {
            Tree.Join(this);
            Tree.Call(this, static component => component.OnEnabled());
        }
        else
            Tree.Call(this, static component => component.OnDisabled());
    }

    internal void Doom()
    {
        doomed = true;
        Gone = true;
    }

    internal void RefreshGone() => Gone = doomed || Node.Gone;

    internal void CheckSize()
    {
        if (Node.Extent == seenSize)
            return;
        seenSize = Node.Extent;
        OnResized();
    }

    internal void End()
    {
        Doom();
        if (running)
        {
            running = false;
            Tree.Call(this, static component => component.OnDisabled());
        }
        Routines.StopOf(this);
        if (created)
            Tree.Call(this, static component => component.OnDestroyed());
    }
}
