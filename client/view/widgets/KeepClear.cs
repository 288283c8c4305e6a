using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Marks a part of the screen that nothing floating may cover.</summary>
public sealed class KeepClear : Component;
