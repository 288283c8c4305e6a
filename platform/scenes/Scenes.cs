namespace VeskaTcg.Platform;

/// <summary>The scenes of the game by name, each built in code. One is there at a time.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Action> Builders = [];
    static readonly HashSet<Node> Kept = [];
    static SceneLoad? coming;

    /// <summary>The name of the present scene; empty before the first one.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Raised with the scene's name when everything in it has been created, before its first frame.</summary>
    public static event Action<string>? Loaded;

    /// <summary>Whether a scene is being built: its nodes sleep until all of them exist.</summary>
    internal static bool Building { get; private set; }

    /// <summary>Makes a scene known. The builder creates its nodes.</summary>
    public static void Add(string name, Action build) => Builders[name] = build;

    public static bool Exists(string name) => Builders.ContainsKey(name);

    public static IEnumerable<string> Names => Builders.Keys;

    /// <summary>Replaces the present scene at the end of this frame.</summary>
    public static SceneLoad Load(string name) => Ask(name, held: false);

    /// <summary>Prepares a scene, which replaces the present one only once it is released. A later load takes its place.</summary>
    public static SceneLoad LoadHeldBack(string name) => Ask(name, held: true);

    /// <summary>Lets a node survive every change of scene. It moves to the top of the tree.</summary>
    public static void Keep(Node node)
    {
        node.SetParent(null);
        Kept.Add(node);
    }

    /// <summary>The first component of this kind in the present scene or among what is kept.</summary>
    public static T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in Tree.Roots)
            if (root.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Tree.Roots)
            root.Collect(found, includeInactive);
        return found;
    }

    /// <summary>The first node of this name anywhere, active or not.</summary>
    public static Node? Find(string name)
    {
        foreach (var root in Tree.Roots)
            if (!root.Gone && (root.Name == name ? root : root.Find(name)) is { } found)
                return found;
        return null;
    }

    /// <summary>Carries out the change that was asked for, if it is due.</summary>
    internal static void Change()
    {
        if (coming is not { IsHeld: false } load)
            return;
        coming = null;
        Kept.RemoveWhere(static node => node.Gone);
        foreach (var root in Tree.Roots.ToArray())
            if (!Kept.Contains(root))
                root.Destroy();
        Tree.Bury();
        NativeMemory.ReturnKept();
        Current = load.Scene;
        Build(load.Scene);
        load.IsDone = true;
        Loaded.Tell(load.Scene, "the loaded scene");
    }

    internal static void Clear()
    {
        Builders.Clear();
        Kept.Clear();
        coming = null;
        Current = "";
        Loaded = null;
    }

    static SceneLoad Ask(string name, bool held)
    {
        if (!Exists(name))
            throw new ArgumentException($"There is no scene \"{name}\"", nameof(name));
        return coming = new(name, held);
    }

    static void Build(string name)
    {
        Building = true;
        try
        {
            Builders[name]();
        }
        catch (Exception failure)
        {
            Log.Error($"The scene \"{name}\" could not be built whole", failure);
        }
        finally
        {
            Building = false;
        }
        foreach (var root in Tree.Roots.ToArray())
            root.Release();
    }
}
