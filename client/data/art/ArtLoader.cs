using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Lets the art cache work a little in every frame.</summary>
sealed class ArtLoader : Component
{
    protected override void OnUpdate() => ArtCache.Tick();

    protected override void OnLateUpdate() => ArtCache.Trim(force: false);
}
