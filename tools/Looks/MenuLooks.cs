using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTcg.Tools.Looks;

/// <summary>Opens what lies further inside the menus, each as a scene of its own.</summary>
static class MenuLooks
{
    static readonly Dictionary<string, Action> Looks = new()
    {
        ["Look_Options"] = () => Menu.OpenOptions(),
        ["Look_Language"] = () => Menu.OpenLanguage(),
        ["Look_Notice"] = () => Menu.Notice("Gana Veska: el rival se queda sin Life"),
        ["Look_PlayerDeck"] = () => Stack.Push(MenuScreenId.PlayerDeck),
        ["Look_Cosmetics"] = () => CosmeticsPanel.Open(DeckStorage.All[4]),
        ["Look_Preview"] = () => CosmeticPreviewView.Open(Sleeves.All[1].Name, Sleeves.All[1].ImagePath),
        ["Look_Products"] = () => ProductsPanel.Open(CardCatalog.ByNumber("qBP08-001")),
        ["Look_AllProducts"] = ProductsPanel.OpenAll,
        ["Look_History"] = () =>
        {
            MatchHistory.Begin(DeckStorage.All[2], DeckStorage.All[5], null, online: false);
            MatchHistory.Finish(MatchHistory.Win);
            Stack.Push(MenuScreenId.History);
        },
        ["Look_Builder"] = () => OpenMainDeck(static _ => { }),
        ["Look_Filters"] = () => OpenMainDeck(static builder =>
        {
            builder.OpenMainFilters();
            Scenes.FindAll<FilterBarView>()[^1].Node.Find("Chip_" + KindNames.Of(CardType.Support))!.Get<Button>()!.Click!();
        }),
        ["Look_Sort"] = () => OpenMainDeck(static builder => builder.OpenMainSort()),
        ["Look_Zoom"] = () => OpenMainDeck(static builder => builder.Main.Detail!.PressZoom()),
        ["Look_Unnamed"] = () => OpenMainDeck(static builder =>
        {
            builder.NameField!.Text = "";
            builder.SaveDeck();
        }),
        ["Look_Leave"] = () => OpenMainDeck(static builder =>
        {
            builder.RemoveCard(builder.Main.Selected);
            builder.Back();
        }),
        ["Look_OshiPick"] = () => Scenes.Find<DeckBuilderFlow>()!.OpenForEdit(DeckStorage.All[4]),
        ["Look_MetaDecks"] = () => Scenes.Find<MetaDecksFlow>()!.Open(),
        ["Look_MetaRecipes"] = () => Scenes.Find<MetaDecksFlow>()!.OpenRecipes(MetaDecks.Oshis[0]),
        ["Look_MetaSources"] = () =>
        {
            Scenes.Find<MetaDecksFlow>()!.Open();
            Stack.Entered += _ => Scenes.Find<MetaDecksFlow>()!.ShowSources();
        },
        ["Look_Hub"] = () => Stack.Push(MenuScreenId.MultiplayerHub),
        ["Look_RoomMenu"] = () =>
        {
            Stack.Push(MenuScreenId.MultiplayerHub);
            Stack.Entered += _ => Scenes.Find<MultiplayerHub>()!.OpenRoomMenu();
        },
        ["Look_Room"] = () => Scenes.Find<OnlineFlow>()!.OpenCreate(),
        ["Look_Tutorial"] = () => Scenes.Find<PlayFlow>()!.StartTutorial(),
        ["Look_WhoGoesFirst"] = () => ShowRound(static round => round.Picked(HandSign.Paper)),
        ["Look_RoundWon"] = () => ShowRound(static round => round.Node.StartRoutine(Win(round))),
        ["Look_RoundOver"] = () => ShowRound(static round =>
        {
            round.ShowPickers(false);
            round.ShowChrome(false);
            round.ShowResult(Loc.T("rps.you_start"));
        }),
    };

    static MainMenuController Menu => Scenes.Find<MainMenuController>()!;
    static ScreenStack Stack => Scenes.Find<ScreenStack>()!;

    static void OpenMainDeck(Action<DeckBuilderFlow> then)
    {
        var builder = Scenes.Find<DeckBuilderFlow>()!;
        builder.OpenForEdit(DeckStorage.All[4]);
        builder.ContinueFromOshi();
        Stack.StartRoutine(SelectCard());

        IEnumerator SelectCard()
        {
            yield return Wait.Until(static () => Stack is { Current: MenuScreenId.MainDeck, IsTransitioning: false });
            Scenes.Find<DeckThumbsView>()!.Selected!(DeckStorage.All[4].Cards[20]);
            then(builder);
        }
    }

    static void ShowRound(Action<LoadingScreenView> then)
    {
        Stack.Push(MenuScreenId.Loading);
        var round = Scenes.Find<LoadingScreenView>()!;
        round.PrepareRound(Loc.T("rps.title"), Loc.T("rps.hint"));
        round.SetCountdown(7, 10);
        then(round);
    }

    static IEnumerator Win(LoadingScreenView round)
    {
        yield return round.Throw(HandSign.Paper, HandSign.Rock);
        round.ShowPickers(false);
        yield return round.Settle(RpsOutcome.LeftWins);
        round.ShowHint("");
        round.ShowResult(Loc.T("rps.you_win"));
        round.ShowChooser(true);
    }

    public static void AddScenes()
    {
        foreach (var (name, open) in Looks)
            Scenes.Add(name, () =>
            {
                MenuScenes.BuildMain();
                new Node(name).Add<Opener>(opener => opener.Open = open);
            });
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
