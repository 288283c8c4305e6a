using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>The home's stage: its screens show the way, and its camera flies there.</summary>
public sealed class MainMenu3DStageController : Component
{
    public void TransitionToScene(string scene, string? screen) => Scenes.Load(scene);
}
