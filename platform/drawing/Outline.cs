namespace VeskaTcg.Platform;

/// <summary>Draws four copies behind what is on this node, one towards each corner.</summary>
public sealed class Outline : Shadow;
