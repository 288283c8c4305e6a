using VeskaTcg.Platform;
using VeskaTCG.Menu;
using VeskaTCG.Online;

namespace VeskaTcg.Tools.Looks;

/// <summary>Shows what the online service has to say, each as a scene of its own.</summary>
static class OnlineLooks
{
    static readonly AccountStore.Entry Me = new() { Id = 7, Name = "Marisol", Serial = "0412", Oshi = "Kormalin Molsmund", Token = "look" };

    static readonly Dictionary<string, Action> Looks = new()
    {
        ["Look_Home"] = static () => AccountStore.Remember(Me),
        ["Look_Account"] = static () => SignIn(null),
        ["Look_Accounts"] = static () => SignIn(Me),
        ["Look_Strip"] = static () => new Node("Notices").Add<NoticeOverlay>().Show(new() { announcement = "Este sábado: torneo de la comunidad a las 20:00", latest = "9.1", downloadUrl = "https://localhost/" }),
        ["Look_Update"] = static () => UpdatePanel.Open(new Node("Notices").Add<NoticeOverlay>().Node, GateResult.Allowed(), "9.1"),
        ["Look_PatchNotes"] = static () => new Node("Notices").Add<NoticeOverlay>().ShowNotes("1.2.0", string.Join('\n', Enumerable.Repeat("· Las partidas en línea siguen después de un corte de red.", 40))),
        ["Look_Invitation"] = static () => new Node("Inbox").Add<RoomInviteInbox>().Take(new() { ok = true, invites = [new() { room = "K7XQ", name = "Tomo", serial = "0007" }] }),
        ["Look_Invite"] = static () =>
        {
            var layer = new Node("Layer");
            layer.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (10, CanvasFit.Whole));
            var panel = RoomInvitePanel.Build(layer);
            panel.Open("K7XQ");
            panel.Take(new() { ok = true, friends = [new() { name = "Tomo", serial = "0007" }, new() { name = "Ana", serial = "1234" }] });
        },
    };

    public static void AddScenes()
    {
        foreach (var (name, open) in Looks)
            Scenes.Add(name, () =>
            {
                MenuScenes.BuildMain();
                new Node("Look").Add<Opener>(opener => opener.Open = open);
            });
    }

    static void SignIn(AccountStore.Entry? account)
    {
        AccountStore.Remember(account);
        new Node("Account").Add<AccountOverlay>().Open(forced: account is null);
    }

    /// <summary>Waits until everything of the scene is there.</summary>
    sealed class Opener : Component
    {
        public Action Open { get; set; } = null!;

        protected override void OnStarted() => Open();
    }
}
