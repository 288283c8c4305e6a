using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>
/// Where the window, or a test, reports what the player does. Everything waits for the next frame and is then
/// dealt with one after the other, so that a click between two frames is not lost.
/// </summary>
public static class Input
{
    static readonly Queue<Action> Waiting = [];
    static readonly List<PointerTrack> Pointers = [];

    /// <summary>A pointer is now here, in screen pixels from the lower-left corner.</summary>
    public static void Move(Vector2 position, int pointer = Pointer.Mouse) => Waiting.Enqueue(() =>
    {
        if (pointer <= 0)
            Pointer.Position = position;
        Track(pointer).Move(position);
    });

    public static void Press(Vector2 position, PointerButton button = PointerButton.Primary, int pointer = Pointer.Mouse)
    {
        Move(position, pointer);
        Waiting.Enqueue(() =>
        {
            if (pointer <= 0)
                Pointer.NoteDown(button);
            Track(pointer).Press(button);
        });
    }

    public static void Release(Vector2 position, PointerButton button = PointerButton.Primary, int pointer = Pointer.Mouse)
    {
        Move(position, pointer);
        Waiting.Enqueue(() =>
        {
            if (pointer <= 0)
                Pointer.NoteUp(button);
            Track(pointer).Release(button);
            if (pointer != Pointer.Mouse)
                Forget(pointer);
        });
    }

    /// <summary>The mouse has left the window, or a touch was taken away by the system.</summary>
    public static void Leave(int pointer = Pointer.Mouse) => Waiting.Enqueue(() => Forget(pointer));

    /// <summary>The wheel turned; up and right are positive.</summary>
    public static void Scroll(Vector2 turns) => Waiting.Enqueue(() => Track(Pointer.Mouse).Scroll(turns));

    public static void Send(KeyEvent key) => Waiting.Enqueue(() =>
    {
        Keyboard.Note(key);
        if (key.Down)
            Tell(Callbacks.Key, key, static (component, key) => component.OnKey(key));
    });

    /// <summary>Typed or composed text, as the input method gives it.</summary>
    public static void Send(TextEvent text) =>
        Waiting.Enqueue(() => Tell(Callbacks.Text, text, static (component, text) => component.OnText(text)));

    /// <summary>Presses and releases in the middle of what is seen of a node.</summary>
    public static void Click(Node node, PointerButton button = PointerButton.Primary)
    {
        var middle = node.ToScreenPoint(node.Rect.Center);
        Press(middle, button);
        Release(middle, button);
    }

    internal static void Dispatch()
    {
        Pointer.BeginFrame();
        Keyboard.BeginFrame();
        for (var count = Waiting.Count; count > 0; count--)
            Waiting.Dequeue()();
        foreach (var pointer in Pointers)
            pointer.RefreshHover();
    }

    internal static void Clear()
    {
        Waiting.Clear();
        Pointers.Clear();
        Pointer.Clear();
        Keyboard.Clear();
        Selection.Clear();
    }

    static PointerTrack Track(int id)
    {
        foreach (var pointer in Pointers)
            if (pointer.Id == id)
                return pointer;
        var added = new PointerTrack(id);
        Pointers.Add(added);
        return added;
    }

    static void Forget(int id)
    {
        var pointer = Track(id);
        pointer.Leave();
        Pointers.Remove(pointer);
    }

    static void Tell<T>(Callbacks callback, T about, Action<Component, T> call)
    {
        if (Selection.Current is not { } node)
            return;
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is { IsActive: true } component && (component.Answers & callback) != 0)
                Tree.Call(component, about, call);
    }
}
