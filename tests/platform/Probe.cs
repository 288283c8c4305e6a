/*
 * Records lifecycle callbacks as text, so that a test can compare their order. A shared list and a
 * name per probe tell several of them apart.
 */
using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

/// <summary>Writes down which callbacks it gets.</summary>
public sealed class Probe : Component
{
    public List<string> Calls { get; set; } = [];
    public string Name { get; set; } = "";
    public Action? OnEachUpdate { get; set; }

    protected override void OnCreated() => Note("created");
    protected override void OnStarted() => Note("started");
    protected override void OnEnabled() => Note("enabled");
    protected override void OnDisabled() => Note("disabled");
    protected override void OnDestroyed() => Note("destroyed");
    protected override void OnLateUpdate() => Note("late");

    protected override void OnUpdate()
    {
        // Noted before the hook runs, so whatever the hook causes comes later in the list.
        Note("update");
        OnEachUpdate?.Invoke();
    }

    /// <summary>
    /// Joins without a space; a separator has to be part of Name.
    /// </summary>
    void Note(string call) => Calls.Add(Name + call);
}
