using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Decks;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tools.Looks;

/// <summary>Shows profiles and friends as they look with an account and some matches, each as a scene of its own.</summary>
static class ProfileLooks
{
    static readonly AccountStore.Entry Me = new() { Id = 7, Name = "Marisol", Serial = "0412", Oshi = "Kormalin Molsmund" };
    public static readonly AccountStore.Entry Friend = new() { Name = "Tomo", Serial = "0007", Oshi = "Roscavel Zormenda", Avatar = "qSD01-002" };

    static readonly Dictionary<string, Action<Component>> Looks = new()
    {
        ["Look_Profile"] = static host => OpenProfile(host),
        ["Look_ProfileOshi"] = static host => Click(OpenProfile(host), "BtnSelectFan"),
        ["Look_ProfileAvatar"] = static host => Click(OpenProfile(host), "BtnAvatar"),
        ["Look_ProfileFrame"] = static host => Click(OpenProfile(host), "BtnFrame"),
        ["Look_ProfileBackground"] = static host => Click(OpenProfile(host), "BtnBackground"),
        ["Look_ProfileBio"] = static host => Click(OpenProfile(host), "BtnEditBio"),
        ["Look_ProfileDeck"] = static host => Click(OpenProfile(host), "Showcase_Fav"),
        ["Look_ProfileDecks"] = static host => Click(OpenProfile(host), "Showcase_Fav", "BtnChooseDeck"),
        ["Look_ProfileLog"] = static host => Click(OpenProfile(host), "BtnLog"),
        ["Look_ProfileReplays"] = static host => Click(OpenProfile(host), "ReplayHistory"),
        ["Replay"] = static host => Click(Watch(host, PanelLooks.Recorded()).Node, "▶"),
        ["ReplayCard"] = static host =>
        {
            var replay = PanelLooks.Recorded();
            Watch(host, replay).Inspect(replay.Frames[0].Views[0].Players[0].Zones.Find(zone => zone.Zone == "oshi")!.Cards[0]);
        },
        ["Look_ProfileTheme"] = static host =>
        {
            var root = OpenProfile(host);
            Click(root, "BtnSelectFan");
            root.Find("Grid")!.Children[3].Get<Button>()!.Click!();
        },
        ["Look_ProfileEmpty"] = static host => new ProfilePanel(host, host.Node, static () => { }, null).Open(null),
        ["Look_Friends"] = static host =>
        {
            AccountStore.Remember(Me);
            var panel = new FriendsPanel(host, host.Node);
            panel.Open();
            panel.Take(Friends());
            panel.TakeFound(Card());
        },
        ["Look_FriendsList"] = static host =>
        {
            AccountStore.Remember(Me);
            var list = FriendsListPanel.Build(host.Node, new Node("Btn", host.Node).Place(Anchor.TopLeft, new(20, -20), new(200, 60)));
            list.Open();
            list.Take(Friends());
            list.Node.Find("Friend2")!.Get<Button>()!.Click!();
            list.TakeSummary("Tomo#0007", Card());
        },
        ["Look_ProfileCard"] = static _ => ShowCard(Card()),
        ["Look_Opponent"] = static _ => ProfileCardPanel.OpenMatchFor(Friend.Tag, Friend, 4),
    };

    public static void AddScenes()
    {
        foreach (var (name, open) in Looks)
            Scenes.Add(name, () =>
            {
                var scene = MenuScene.Create(name);
                scene.AddHall();
                scene.AddScreen(MenuScreenId.Profile);
                scene.Open(MenuScreenId.Profile, returnToMain: false);
                var layer = new Node("AccountCanvas");
                layer.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (850, CanvasFit.Whole));
                layer.Add<Opener>(opener => opener.Open = open);
            });
        Scenes.Add("Look_OwnProfile", static () =>
        {
            MenuScenes.BuildMain();
            new Node("Opener").Add<Opener>(opener => opener.Open = static _ => Scenes.Find<AccountOverlay>()?.Node.Find("ProfileBox")?.Get<Button>()?.Click?.Invoke());
        });
    }

    /// <summary>Both players' badges, as every match has them.</summary>
    public static void AddBadges(BoardScene scene, bool open)
    {
        BoardProfileView.Build(scene.BadgeLayer, BoardLayout.ProfileCircleCorner, false, ProfileLook.For(Me), [.. Sfx.Emotes.Select(static emote => emote.Label)], null, null, null, null).ShowPopup(open);
        BoardProfileView.Build(scene.BadgeLayer, BoardLayout.RivalProfileCircleCorner, true, ProfileLook.For(Friend), null, null, null, null, null).ShowPopup(open);
    }

    /// <summary>Over the profile of someone who has been through its guide.</summary>
    static MatchReplayView Watch(Component host, MatchReplay replay)
    {
        Scenes.Find<FirstVisitGuides>()?.Node.Destroy();
        return MatchReplayView.Open(OpenProfile(host), replay);
    }

    static Node OpenProfile(Component host)
    {
        var decks = DeckStorage.All;
        foreach (var (mine, theirs, result) in new[] { (0, 3, MatchHistory.Lose), (1, 4, MatchHistory.Win), (0, 5, MatchHistory.Win), (0, 2, MatchHistory.Win), (2, 1, MatchHistory.Left), (0, 6, MatchHistory.Win) })
        {
            MatchHistory.Begin(decks[mine], decks[theirs], $"Player{theirs}", online: true);
            MatchHistory.TurnsSoFar = 5 + theirs;
            MatchHistory.RecordLog("Turno 1: Marisol empieza.");
            MatchHistory.RecordLog("Marisol juega Celvanti Fastrova en el centro.");
            MatchHistory.Finish(result)!.ReplayFile = $"{theirs}";
        }
        new ProfilePanel(host, host.Node, static () => { }, null).Open(Me);
        return host.Node.Child("ProfilePanel")!;
    }

    static void Click(Node root, params string[] buttons)
    {
        foreach (var name in buttons) root.Find(name)!.Get<Button>()!.Click!();
    }

    static void ShowCard(AccountClient.Reply reply)
    {
        ProfileCardPanel.OpenFor(Friend.Tag, Friend);
        Scenes.Find<ProfileCardPanel>()!.Take(1, Friend, reply);
    }

    static AccountClient.Reply Friends() => new()
    {
        ok = true,
        friends = [Player("Lina", "1200", "DOLu"), Player("Tomo", "0007", "Roscavel Zormenda"), Player("akira", "0031", "ELuV")],
        received = [Player("Wistful_Wolf", "0920", "Onthorva"), Player("Bo", "0001", "DOLu")],
        sent = [],
    };

    static AccountClient.Reply Card() => new()
    {
        ok = true,
        account = new() { name = Friend.Name, serial = Friend.Serial },
        profile = new() { oshi = Friend.Oshi, avatar = Friend.Avatar },
        matches = [.. Enumerable.Range(0, 9).Select(static i => new ProfileStats.Record { online = i % 3 > 0, result = i % 2 == 0 ? "win" : "lose", deck = i < 5 ? "Moonrise" : "Tidal Choir", oshi = "qSD01-001" })],
        featured = [.. DeckStorage.All.Take(3).Select(static deck => DeckCode.Encode(deck))],
    };

    static AccountClient.FriendInfo Player(string name, string serial, string oshi) => new() { name = name, serial = serial, profile = new() { oshi = oshi } };

    sealed class Opener : Component
    {
        public Action<Component> Open { get; set; } = static _ => { };

        // Pictures are read on other threads, and the frames of a shot must not outrun them.
        protected override void OnUpdate() => Thread.Sleep(8);

        protected override void OnStarted()
        {
            DeckStorage.SeedRecipes();
            StartRoutine(OpenWhenReady());
        }

        IEnumerator OpenWhenReady()
        {
            yield return Wait.Seconds(0.2);
            Open(this);
        }
    }
}
