namespace VeskaTcg.Platform;

/// <summary>Tells everyone who listens to an event, also when one of them fails.</summary>
static class Listeners
{
    public static void Tell(this Action? listeners, string what)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception failure)
            {
                Log.Error($"A listener to {what} failed", failure);
            }
        }
    }

    public static void Tell<T>(this Action<T>? listeners, T about, string what)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(about);
            }
            catch (Exception failure)
            {
                Log.Error($"A listener to {what} failed", failure);
            }
        }
    }
}
