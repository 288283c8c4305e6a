using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Settings;

// What the web edition leaves out of the menus, and what it offers instead.
public static partial class WebDemo
{
    const string Done = "_Web";

    static readonly string[] Hidden = ["Btn_NewSets", "BtnProducts", "BtnQuit", "Testers"];

    /// <summary>The buttons of the menu during a match.</summary>
    static readonly string[] HiddenInPause = ["Quit", "Tester"];

    /// <summary>The page where the whole game can be had; without one, no button leads there.</summary>
    public static string FullGameUrl { get; set; } = "";

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (!Active) return;
        if (HasFullGame) MatchResultView.OpenDownloadPage = OpenDownloadPage;
        Scenes.Loaded += static _ => Trim();
        Trim();
    }

    /// <summary>Trims the present scene. Doing it again changes nothing more.</summary>
    public static void Trim()
    {
        foreach (var name in Hidden) Scenes.Find(name)?.Active = false;
        foreach (var pause in Scenes.FindAll<PauseMenuView>(includeInactive: true))
            foreach (var name in HiddenInPause) pause.Remove(name);
        Repurpose("Btn_Multiplayer", null, static () => Scenes.Find<MainMenuController>()?.Notice(Loc.T("web.multiplayer_full_only")));
        if (HasFullGame) Repurpose("Btn_MetaDecks", "web.download_full", OpenDownloadPage);
        else Scenes.Find("Btn_MetaDecks")?.Active = false;
    }

    static bool HasFullGame => !string.IsNullOrWhiteSpace(FullGameUrl);

    static void OpenDownloadPage() => App.OpenLink(FullGameUrl);

    static void Repurpose(string name, string? key, Action click)
    {
        if (Scenes.Find(name) is not { } node || node.Get<Button>() is not { } button) return;
        button.Click = click;
        if (key is not null) node.GetInChildren<LocText>(includeInactive: true)?.SetKey(key);
        node.Name += Done;
    }
}
