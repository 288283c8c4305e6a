namespace VeskaTcg.Platform;

/// <summary>All nodes that exist, and what a frame does with them.</summary>
static class Tree
{
    static readonly Roster Updates = new(Callbacks.Update, static component => component.OnUpdate());
    static readonly Roster LateUpdates = new(Callbacks.LateUpdate, static component => component.OnLateUpdate());
    static readonly Roster Watchers = new(Callbacks.Resized, static component => component.CheckSize());
    static readonly Roster Arranged = new(Callbacks.Arranged, static component => component.OnArranged());
    static readonly List<Component> Starting = [];
    static readonly List<Node> DoomedNodes = [];
    static readonly List<Component> DoomedComponents = [];

    internal static readonly List<Node> Roots = [];

    /// <summary>Grows whenever something changes that could change what lies under the pointer.</summary>
    public static int Version { get; private set; }

    public static void NoteChange() => Version++;

    /// <summary>One component's callback; its failure is logged and concerns nobody else.</summary>
    public static void Call(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception failure)
        {
            Log.Error($"{component.GetType().Name} on \"{component.Node.Path}\" failed", failure);
        }
    }

    public static void Call<T>(Component component, T about, Action<Component, T> callback)
    {
        try
        {
            callback(component, about);
        }
        catch (Exception failure)
        {
            Log.Error($"{component.GetType().Name} on \"{component.Node.Path}\" failed", failure);
        }
    }

    public static void Join(Component component)
    {
        Updates.Join(component);
        LateUpdates.Join(component);
        Watchers.Join(component);
        Arranged.Join(component);
        if ((component.Answers & Callbacks.Started) != 0 && !component.Started)
            Starting.Add(component);
    }

    public static void Update()
    {
        StartNewcomers();
        Updates.Run();
    }

    public static void LateUpdate()
    {
        StartNewcomers();
        LateUpdates.Run();
    }

    /// <summary>Tells everyone whose rectangle has another size than last time.</summary>
    public static void CheckSizes() => Watchers.Run();

    public static void AfterLayout() => Arranged.Run();

    static void StartNewcomers()
    {
        for (var i = 0; i < Starting.Count; i++)
        {
            var component = Starting[i];
            if (!component.IsActive || component.Started)
                continue;
            component.Started = true;
            Call(component, static component => component.OnStarted());
        }
        Starting.Clear();
    }

    public static void Destroy(Node node)
    {
        if (node.Doomed)
            return;
        node.Doom();
        DoomedNodes.Add(node);
        NoteChange();
    }

    public static void Destroy(Component component)
    {
        if (component.Gone)
            return;
        component.Doom();
        DoomedComponents.Add(component);
        NoteChange();
    }

    /// <summary>Carries out every destruction that was asked for, those that the others' callbacks ask for included.</summary>
    public static void Bury()
    {
        for (var i = 0; i < DoomedComponents.Count; i++)
            DoomedComponents[i].Node.Remove(DoomedComponents[i]);
        DoomedComponents.Clear();
        // Everyone is disabled while all the others are still there.
        for (var i = 0; i < DoomedNodes.Count; i++)
            DoomedNodes[i].Sleep();
        for (var i = 0; i < DoomedNodes.Count; i++)
            if (!DoomedNodes[i].IsBuried)
                DoomedNodes[i].End();
        DoomedNodes.Clear();
    }

    /// <summary>Ends everything, so that a new run starts with nothing.</summary>
    public static void Clear()
    {
        // Farewells may create new nodes, but not for ever.
        for (var round = 0; round < 10 && Roots.Count > 0; round++)
        {
            foreach (var root in Roots.ToArray())
                Destroy(root);
            Bury();
        }
        Roots.Clear();
        Starting.Clear();
    }
}
