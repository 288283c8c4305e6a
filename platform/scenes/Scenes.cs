namespace VeskaTcg.Platform;

/// <summary>The scenes of the game by name, each built in code.</summary>
public static class Scenes
{
    internal static bool Building { get; private set; }
}
