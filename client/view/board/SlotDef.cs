using VeskaTcg.Platform;

namespace VeskaTCG.Board;

/// <summary>Where a place for cards lies on the local player's half.</summary>
public sealed record SlotDef(ZoneId Zone, int Index, Rect Rect, string Label);
