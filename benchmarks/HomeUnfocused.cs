using VeskaTcg.Platform;

namespace VeskaTcg.Bench;

/// <summary>The player works in another window.</summary>
[Figure("home.cpu.unfocused", "cores")]
sealed class HomeUnfocused : HomeAtRest
{
    public HomeUnfocused()
    {
        // A new window is told that it has the focus.
        Window.RunFrame();
        App.HasFocus = false;
    }
}
