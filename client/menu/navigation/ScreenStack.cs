using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Menu;

/// <summary>Shows one screen of its menu scene at a time, and knows the way back.</summary>
public sealed class ScreenStack : Component
{
    const double LongestWaitForArt = 0.18;

    readonly Stack<MenuScreenId> history = [];
    MenuScreenId target;
    bool returnToMainWhenAtRoot;

    /// <summary>Raised each time a screen has been put in place.</summary>
    public event Action<MenuScreenId>? Entered;

    public List<MenuScreen?> Screens { get; } = [];

    /// <summary>Covers the change from one screen to the next; without it the change is immediate.</summary>
    public ScreenWipe? Wipe { get; set; }

    public MenuScreenId Current { get; private set; } = MenuScreenId.Home;
    public bool IsTransitioning { get; private set; }

    /// <summary>The screen shown, or the one on its way.</summary>
    public MenuScreenId Requested => IsTransitioning ? target : Current;

    public bool CanGoBack => history.Count > 0;

    /// <summary>Whether going back from the first screen leaves for the home scene.</summary>
    public void SetReturnToMainWhenAtRoot(bool on) => returnToMainWhenAtRoot = on;

    public void Push(MenuScreenId id)
    {
        if (!Registered(id) || id == Requested) return;
        history.Push(Requested);
        Go(id);
    }

    public void Back()
    {
        if (history.TryPop(out var last)) Go(last);
        else if (returnToMainWhenAtRoot && Current != MenuScreenId.Home) Scenes.Load(MenuSceneNames.Main);
        else Go(MenuScreenId.Home);
    }

    /// <summary>Puts the first screen of a scene in place at once: a scene that opens has a light of its own over it.</summary>
    /// <param name="id">The screen.</param>
    /// <param name="behind">Where the way back leads, if not out of the scene.</param>
    public void Open(MenuScreenId id, MenuScreenId? behind = null)
    {
        if (!Registered(id)) return;
        if (behind is { } way) history.Push(way);
        target = id;
        Enter();
    }

    /// <summary>Opens a screen from which nothing leads back.</summary>
    public void Root(MenuScreenId id)
    {
        if (!Registered(id)) return;
        history.Clear();
        Go(id);
    }

    /// <summary>Remembers where the player is; the answer leads back there, with the same way behind it.</summary>
    public Action CaptureReturn()
    {
        var screen = Requested;
        var way = history.Reverse().ToArray();
        return () =>
        {
            history.Clear();
            foreach (var id in way) history.Push(id);
            Go(screen);
        };
    }

    /// <summary>The panel of a screen; none when the scene has no such screen.</summary>
    public Node? ScreenRect(MenuScreenId id) => Present.FirstOrDefault(screen => screen.Id == id)?.Node;

    IEnumerable<MenuScreen> Present => Screens.OfType<MenuScreen>().Where(static screen => screen.IsAlive());

    protected override void OnCreated()
    {
        // A scene without a home of its own starts empty until its entry point has chosen.
        foreach (var screen in Present) screen.SetVisible(screen.Id == MenuScreenId.Home);
    }

    void Go(MenuScreenId id)
    {
        target = id;
        if (Wipe is null)
        {
            IsTransitioning = false;
            Apply(id);
        }
        else if (!IsTransitioning) StartRoutine(Transition(Wipe));
    }

    IEnumerator Transition(ScreenWipe wipe)
    {
        IsTransitioning = true;
        do
        {
            yield return wipe.Cover(0);
            Enter();
            yield return null;
            for (var end = Clock.RealTime + LongestWaitForArt; Clock.RealTime < end && CardArtBinding.CriticalPendingIn(ScreenRect(Current));)
                yield return null;
            yield return wipe.Uncover(0);
        }
        while (target != Current);
        IsTransitioning = false;
    }

    void Enter()
    {
        try
        {
            if (!Apply(target)) target = Current;
        }
        catch (Exception failure)
        {
            Log.Error($"[ScreenStack] {target}", failure);
        }
    }

    bool Apply(MenuScreenId id)
    {
        if (!Registered(id)) return false;
        Current = id;
        foreach (var screen in Present) screen.SetVisible(screen.Id == id);
        Entered?.Invoke(id);
        return true;
    }

    bool Registered(MenuScreenId id)
    {
        if (ScreenRect(id) is not null) return true;
        Log.Warning($"[ScreenStack] Pantalla sin registrar: {id}. Se conserva la pantalla actual.");
        return false;
    }
}
