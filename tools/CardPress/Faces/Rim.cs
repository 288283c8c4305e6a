namespace VeskaTcg.Tools.CardPress.Faces;

/// <summary>What sets a figure off from its scene.</summary>
enum Rim
{
    Shadow,
    Glow,
    Cutout,
}
