namespace VeskaTcg.Tools.CardPress.Talents;

/// <summary>What a talent does with a free hand.</summary>
enum Gesture
{
    None,
    Wave,
    Peace,
    Sing,
    Fist,
}
