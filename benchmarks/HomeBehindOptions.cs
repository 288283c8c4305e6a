using VeskaTcg.Platform;
using VeskaTCG.Menu;

namespace VeskaTcg.Bench;

/// <summary>The options lie over the stage.</summary>
[Figure("home.cpu.options", "cores")]
sealed class HomeBehindOptions : HomeAtRest
{
    public HomeBehindOptions() => Scenes.Find<MainMenuController>()!.OpenOptions();
}
