using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>A moment of a match to which it can be put back, as often as one likes.</summary>
/// <remarks>Every object stays the same object and only gets its old contents back, so that whoever holds a card still holds the right one.</remarks>
public sealed class StateMemento
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> FieldsOfTypes = [];

    readonly List<Action> restores = [];
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    StateMemento() { }

    /// <summary>How many values and collections are put back.</summary>
    public int Count => restores.Count;

    public static StateMemento Capture(GameState state)
    {
        var memento = new StateMemento();
        memento.Visit(state);
        return memento;
    }

    public void Restore()
    {
        foreach (var restore in restores) restore();
    }

    void Visit(object? value)
    {
        if (value is null or string or Delegate or Type or ValueType || !seen.Add(value)) return;
        switch (value)
        {
            case SubtractiveRandom random: CaptureRandom(random); break;
            case Array array: CaptureArray(array); break;
            case IList list: CaptureList(list); break;
            case IDictionary table: CaptureTable(table); break;
            case HashSet<string> texts: CaptureSet(texts); break;
            case HashSet<CardInstance> cards: CaptureSet(cards); break;
            case HashSet<CardColor> colors: CaptureSet(colors); break;
            case var _ when IsHashSet(value.GetType()): Log.Warning($"[StateMemento] Conjunto sin tratar: {value.GetType()}. Anadelo a Visit."); break;
            // What is printed on a card never changes.
            case CardDefinition: break;
            case var _ when IsEngine(value.GetType()): CaptureObject(value); break;
        }
    }

    void CaptureObject(object target)
    {
        foreach (var field in FieldsOf(target.GetType()))
        {
            var value = field.GetValue(target);
            if (!field.IsInitOnly) restores.Add(() => field.SetValue(target, value));
            Visit(value);
        }
    }

    // The seed's table is handed out as a copy each time: the source goes on writing in the one it gets.
    void CaptureRandom(SubtractiveRandom random)
    {
        foreach (var field in FieldsOf(random.GetType()))
        {
            var value = field.GetValue(random);
            if (value is Array numbers)
            {
                var saved = (Array)numbers.Clone();
                restores.Add(() => field.SetValue(random, saved.Clone()));
            }
            else restores.Add(() => field.SetValue(random, value));
        }
    }

    void CaptureArray(Array array)
    {
        var saved = (Array)array.Clone();
        restores.Add(() => saved.CopyTo(array, 0));
        foreach (var element in saved) Visit(element);
    }

    void CaptureList(IList list)
    {
        var saved = new object?[list.Count];
        list.CopyTo(saved, 0);
        if (!list.IsReadOnly) restores.Add(() =>
        {
            list.Clear();
            foreach (var element in saved) list.Add(element);
        });
        foreach (var element in saved) Visit(element);
    }

    void CaptureTable(IDictionary table)
    {
        var saved = new List<DictionaryEntry>(table.Count);
        foreach (DictionaryEntry entry in table) saved.Add(entry);
        if (!table.IsReadOnly) restores.Add(() =>
        {
            table.Clear();
            foreach (var (key, value) in saved) table[key] = value;
        });
        foreach (var (key, value) in saved)
        {
            Visit(key);
            Visit(value);
        }
    }

    void CaptureSet<T>(HashSet<T> set)
    {
        var saved = set.ToArray();
        restores.Add(() =>
        {
            set.Clear();
            set.UnionWith(saved);
        });
        foreach (var element in saved) Visit(element);
    }

    static bool IsEngine(Type type) => type.Namespace?.StartsWith("VeskaTcg.Engine", StringComparison.Ordinal) == true;

    static bool IsHashSet(Type? type) =>
        type is not null && (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(HashSet<>) || IsHashSet(type.BaseType));

    static FieldInfo[] FieldsOf(Type type) => FieldsOfTypes.GetOrAdd(type, static type =>
    {
        var fields = new List<FieldInfo>();
        for (var own = type; own is not null && own != typeof(object); own = own.BaseType) fields.AddRange(own.GetFields(OwnFields));
        return [.. fields];
    });
}
