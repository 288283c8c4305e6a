using VeskaTCG.Decks;

namespace VeskaTCG.Menu;

/// <summary>The names of the menus' scenes.</summary>
public static class MenuSceneNames
{
    public const string Main = "Main";

    public static string ForReturn(MenuReturn.Screen screen) => Main;
}
