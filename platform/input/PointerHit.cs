namespace VeskaTcg.Platform;

/// <summary>Something that lies under a point of the screen.</summary>
public readonly record struct PointerHit(Node Node, Drawable Drawable);
