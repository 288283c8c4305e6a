using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace VeskaTcg.Tests.Client;

/// <summary>
/// All that some assemblies keep for the whole process, as it is at one moment: what each static field holds, and what
/// is in it if that is a collection. It is found by reflection, so that a new field can't be forgotten.
/// </summary>
sealed class StaticState
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly List<Action> steps = [];

    public StaticState(IEnumerable<Assembly> assemblies, Type except)
    {
        var types = assemblies.SelectMany(assembly => assembly.GetTypes())
            .Where(type => type != except && !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && !type.FullName!.Contains('<'))
            .ToList();
        foreach (var type in types) RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        foreach (var field in types.SelectMany(type => type.GetFields(Statics)).Where(field => !field.IsLiteral))
        {
            var value = field.GetValue(null);
            if (!field.IsInitOnly) steps.Add(() => field.SetValue(null, value));
            if (value is IEnumerable collection && Refill(collection) is { } refill) steps.Add(refill);
        }
    }

    public void Restore()
    {
        foreach (var step in steps) step();
    }

    /// <summary>What puts a collection's present items back; none for one that can't be emptied.</summary>
    static Action? Refill(IEnumerable collection)
    {
        var type = collection.GetType();
        if (type.GetMethod("Clear", BindingFlags.Instance | BindingFlags.Public, []) is not { } clear || clear.ReturnType != typeof(void)) return null;
        var items = collection.Cast<object?>().ToArray();
        var add = type.GetInterface(typeof(ICollection<>).Name)?.GetMethod("Add");
        return () =>
        {
            if (collection.Cast<object?>().SequenceEqual(items)) return;
            clear.Invoke(collection, null);
            foreach (var item in items) add!.Invoke(collection, [item]);
        };
    }
}
