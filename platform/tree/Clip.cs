namespace VeskaTcg.Platform;

/// <summary>Cuts off whatever below this node reaches beyond its rectangle, for the eye and for the pointer.</summary>
public sealed partial class Clip : Component
{
    /// <summary>The radius of round corners; half the width makes a disc. The pointer still takes the whole rectangle.</summary>
    public float Corner { get; set; }
}
