using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The names of the scenes that the menus lead to.</summary>
public static class MenuSceneNames
{
    /// <summary>The home with its stage.</summary>
    public const string Main = "Main";
    public const string VsAi = "MenuVsAI";
    public const string Multiplayer = "MenuMultiplayer";
    public const string DeckBuilder = "MenuDeckBuilder";
    public const string Tutorial = "MenuTutorial";

    /// <summary>The match.</summary>
    public const string Board = BoardScene.Name;

    /// <summary>The scene in which the menus go on after a match; its entry point finds the screen.</summary>
    public static string ForReturn(MenuReturn.Screen screen) => Main;
}
