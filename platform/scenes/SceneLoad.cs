namespace VeskaTcg.Platform;

/// <summary>A scene that is on its way. Held back, it waits at 0.9 until it is released.</summary>
public sealed class SceneLoad
{
    /// <summary>Where a load stands that is ready and only waits for its release.</summary>
    public const float Ready = 0.9f;

    readonly long asked = Clock.Frame;

    internal SceneLoad(string scene, bool held)
    {
        Scene = scene;
        IsHeld = held;
    }

    public string Scene { get; }

    /// <summary>From 0 to 1; 1 once the scene is there.</summary>
    public float Progress => IsDone ? 1 : Clock.Frame > asked ? Ready : 0;

    public bool IsDone { get; internal set; }

    internal bool IsHeld { get; private set; }

    /// <summary>Lets the scene take the place of the present one at the end of the frame.</summary>
    public void Release() => IsHeld = false;
}
