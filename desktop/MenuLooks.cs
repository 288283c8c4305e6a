using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.View;

namespace VeskaTCG.Desktop;

/// <summary>Opens what lies further inside the menus, each as a scene of its own.</summary>
static class MenuLooks
{
    static readonly Dictionary<string, Action> Looks = new()
    {
        ["Look_Options"] = () => Menu.OpenOptions(),
        ["Look_Language"] = () => Menu.OpenLanguage(),
        ["Look_Notice"] = () => Menu.Notice("Gana Veska: el rival se queda sin Life"),
        ["Look_PlayerDeck"] = () => Stack.Push(MenuScreenId.PlayerDeck),
        ["Look_History"] = () =>
        {
            MatchHistory.Begin(DeckStorage.All[2], DeckStorage.All[5], null, online: false);
            MatchHistory.Finish(MatchHistory.Win);
            Stack.Push(MenuScreenId.History);
        },
    };

    static MainMenuController Menu => Scenes.Find<MainMenuController>()!;
    static ScreenStack Stack => Scenes.Find<ScreenStack>()!;

    public static void AddScenes()
    {
        foreach (var (name, open) in Looks)
            Scenes.Add(name, () =>
            {
                MenuScenes.BuildMain();
                new Node(name).Add<Opener>(opener => opener.Open = open);
            });
        Scenes.Add("Look_Pause", () => BoardTable.Lay().Node.Add<Opener>(opener => opener.Open = () => Scenes.Find<PauseMenuView>()!.Open()));
    }

    sealed class Opener : Component
    {
        public Action Open { get; set; } = () => { };

        protected override void OnStarted() => StartRoutine(OpenWhenReady());

        IEnumerator OpenWhenReady()
        {
            yield return null;
            while (Scenes.Find<ScreenStack>() is { IsTransitioning: true }) yield return null;
            Open();
        }
    }
}
