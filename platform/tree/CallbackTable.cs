using System.Collections.Concurrent;
using System.Reflection;

namespace VeskaTcg.Platform;

/// <summary>Finds out, once for each kind of component, which callbacks it overrides.</summary>
static class CallbackTable
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly ConcurrentDictionary<Type, Callbacks> Known = new();

    static readonly (Callbacks Callback, string Name, Type[] Arguments)[] All =
    [
        .. from callback in Enum.GetValues<Callbacks>()
           where callback != Callbacks.None
           let method = typeof(Component).GetMethod("On" + callback, Own)!
           select (callback, method.Name, method.GetParameters().Select(parameter => parameter.ParameterType).ToArray()),
    ];

    public static Callbacks Of(Type type) => Known.GetOrAdd(type, static type => All
        .Where(one => type.GetMethod(one.Name, Own, one.Arguments)!.DeclaringType != typeof(Component))
        .Aggregate(Callbacks.None, (found, one) => found | one.Callback));
}
