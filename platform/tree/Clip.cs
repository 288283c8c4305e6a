namespace VeskaTcg.Platform;

/// <summary>Cuts off whatever below this node reaches beyond its rectangle, for the eye and for the pointer.</summary>
public sealed class Clip : Component;
