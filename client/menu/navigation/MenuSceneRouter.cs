using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

/// <summary>Leads from the home stage to the other menu scenes.</summary>
public sealed class MenuSceneRouter : Component
{
    /// <summary>The page about the card game's products; none until the edition has one.</summary>
    public static string SetsPromoUrl { get; set; } = "";

    public MainMenu3DStageController? Stage { get; set; }

    public void OpenVsAi() => Open(MenuSceneNames.VsAi, "Screen_Left_Top");

    public void OpenMultiplayer() => Open(MenuSceneNames.Multiplayer, "Screen_Left_Bottom");

    public void OpenDeckBuilder() => Open(MenuSceneNames.DeckBuilder, "Screen_Right_Top");

    public void OpenTutorial() => Open(MenuSceneNames.Tutorial, null);

    public void ReturnToMain()
    {
        if (CanLoad(MenuSceneNames.Main)) Scenes.Load(MenuSceneNames.Main);
    }

    /// <summary>An edition without a page about its products shows them itself.</summary>
    public void OpenProducts()
    {
        if (string.IsNullOrWhiteSpace(SetsPromoUrl)) ProductsPanel.OpenAll();
        else OpenSetsPromo();
    }

    public void OpenSetsPromo()
    {
        if (string.IsNullOrWhiteSpace(SetsPromoUrl)) Log.Error("[MenuSceneRouter] No se configuro la URL de productos oficiales.");
        else App.OpenLink(SetsPromoUrl);
    }

    void Open(string scene, string? screen)
    {
        if (!CanLoad(scene)) return;
        if (Stage is not null) Stage.TransitionToScene(scene, screen);
        else Scenes.Load(scene);
    }

    static bool CanLoad(string scene)
    {
        if (Scenes.Exists(scene)) return true;
        Log.Error($"[MenuSceneRouter] La escena '{scene}' no esta incluida en Build Settings.");
        return false;
    }
}
