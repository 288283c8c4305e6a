namespace VeskaTcg.Platform;

/// <summary>The components that want one callback in every frame, in the order in which they were enabled.</summary>
sealed class Roster(Callbacks callback, Action<Component> call)
{
    readonly List<Component> members = [];

    public void Join(Component component)
    {
        if ((component.Answers & callback) == 0 || (component.Listed & callback) != 0)
            return;
        component.Listed |= callback;
        members.Add(component);
    }

    /// <summary>Calls everyone who was there at the beginning; who has gone inactive meanwhile is dropped on the way.</summary>
    public void Run()
    {
        var count = members.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var component = members[i];
            if (!component.IsActive)
            {
                component.Listed &= ~callback;
                continue;
            }
            members[kept++] = component;
            Tree.Call(component, call);
        }
        if (kept < count)
            members.RemoveRange(kept, count - kept);
    }
}
