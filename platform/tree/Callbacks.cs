namespace VeskaTcg.Platform;

/// <summary>Which callbacks a kind of component answers, so that nobody else is asked in every frame.</summary>
[Flags]
enum Callbacks
{
    None = 0,
    Update = 1 << 0,
    LateUpdate = 1 << 1,
    Resized = 1 << 2,
    PointerEnter = 1 << 3,
    PointerExit = 1 << 4,
    Press = 1 << 5,
    Release = 1 << 6,
    Click = 1 << 7,
    Scroll = 1 << 8,
    DragBegin = 1 << 9,
    Drag = 1 << 10,
    DragEnd = 1 << 11,
    Selected = 1 << 12,
    Deselected = 1 << 13,
    Key = 1 << 14,
    Text = 1 << 15,
    Started = 1 << 16,
    Arranged = 1 << 17,
}
