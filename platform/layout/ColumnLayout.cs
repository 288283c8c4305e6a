namespace VeskaTcg.Platform;

/// <summary>Children one below the other, from the top.</summary>
public sealed class ColumnLayout() : LineLayout(Axis.Vertical);
