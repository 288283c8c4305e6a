using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>Wherever the player is in the menus: a friend waits in a room.</summary>
public sealed class RoomInviteInbox : Component
{
    const int Order = 850;
    const float PollSeconds = 6;
    const float PollSecondsUnfocused = 20;

    static RoomInviteInbox? instance;

    readonly HashSet<string> dismissed = [];
    Node toast = null!;
    Label text = null!;
    AccountClient.InviteInfo? showing;
    bool busy;

    /// <summary>The invitation for which the player was told what she would lose.</summary>
    string? warnedOf;

    /// <summary>Whose invitation is shown.</summary>
    string? invitedToken;

    static bool CanFollow => Leaving.IsOpen(WayOut.Invitation);

    /// <summary>What she would lose by following it.</summary>
    static string? Loss => Leaving.Question(WayOut.Invitation);

    /// <summary>A start hook, after the first scene.</summary>
    public static void Boot()
    {
        if (instance.IsAlive() || App.Window is NoWindow || WebDemo.Active) return;
        instance = new Node(nameof(RoomInviteInbox)).Add<RoomInviteInbox>();
    }

    public static bool ShouldPoll(bool hasAccount, bool inMatch, string? scene) => hasAccount && !inMatch && scene != MenuSceneNames.Board;

    public static float IntervalFor(bool focused) => focused ? PollSeconds : PollSecondsUnfocused;

    public static string Key(AccountClient.InviteInfo invite) => $"{invite.Tag}|{invite.room}";

    /// <summary>Shows the first invitation that has no answer yet.</summary>
    public void Take(AccountClient.Reply reply)
    {
        if (!reply.ok || reply.invites is null || !CanFollow) return;
        showing = reply.invites.OfType<AccountClient.InviteInfo>().FirstOrDefault(invite => !dismissed.Contains(Key(invite)));
        (toast.Active, invitedToken) = (showing is not null, AccountStore.Token);
        if (showing is not null) Paint(showing);
    }

    public void Join()
    {
        if (busy || !CanFollow || showing?.room is not { } room) return;
        if (Loss is not null && warnedOf != Key(showing))
        {
            warnedOf = Key(showing);
            Paint(showing);
            return;
        }
        Answer();
        if (OnlineFlow.JoinFromInvite(room) || !Scenes.Exists(MenuSceneNames.Multiplayer)) return;
        // The rooms are in a scene of their own.
        Scenes.Loaded += Follow;
        Scenes.Load(MenuSceneNames.Multiplayer);

        void Follow(string scene)
        {
            Scenes.Loaded -= Follow;
            if (scene == MenuSceneNames.Multiplayer && this.IsAlive()) StartRoutine(Enter());
        }

        IEnumerator Enter()
        {
            yield return null;
            OnlineFlow.JoinFromInvite(room, opening: true);
        }
    }

    public void Decline()
    {
        if (showing is not null) Answer();
    }

    protected override void OnCreated()
    {
        Scenes.Keep(Node);
        Node.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (Order, CanvasFit.Whole));
        toast = new Node("Toast", Node).Place(Anchor.Top, new(0, -56), new(760, 84)).Surface(Style.Panel.WithAlpha(0.98f), corner: 24);
        toast.Active = false;
        text = new Node("Text", toast).Stretch(28, 0, 340).Write(22, TextAlignment.MiddleLeft).Fit(14);
        text.RichText = false;
        AddButton("Join", -178, "inbox.join", Join, Style.Act);
        AddButton("Decline", -18, "inbox.decline", Decline, null);
    }

    protected override void OnStarted() => StartRoutine(Poll());

    protected override void OnUpdate()
    {
        if (showing is not null && !CanFollow) Hide();
    }

    protected override void OnEnabled() => AccountStore.Changed += HideFromOthers;

    protected override void OnDisabled() => AccountStore.Changed -= HideFromOthers;

    void HideFromOthers()
    {
        if (AccountStore.Token != invitedToken) Hide();
    }

    void Paint(AccountClient.InviteInfo invite)
    {
        var loss = Loss;
        if (loss is null) warnedOf = null;
        (text.Font, text.Text) = (Loc.CurrentFont(), loss is not null && warnedOf == Key(invite) ? loss : Loc.T("inbox.text", invite.name));
    }

    void Hide() => (showing, toast.Active) = (null, false);

    void AddButton(string name, float x, string key, Action click, Color? color) =>
        new Node(name, toast).Place(Anchor.Right, new(x, 0), new(148, 52)).AddButton(key, click, Style.Body, color);

    IEnumerator Poll()
    {
        while (true)
        {
            yield return Wait.RealSeconds(IntervalFor(App.HasFocus));
            if (ShouldPoll(AccountStore.Token.Length > 0, MatchSession.Active, Scenes.Current)) yield return AccountClient.RoomInvites(AccountStore.Token, AccountStore.ForCurrent(Take));
            else Hide();
        }
    }

    /// <summary>Says that the invitation was seen; it isn't shown again.</summary>
    void Answer()
    {
        var invite = showing!;
        dismissed.Add(Key(invite));
        Hide();
        if (AccountStore.Token.Length == 0) return;
        busy = true;
        StartRoutine(AccountClient.RoomInviteAnswer(AccountStore.Token, invite.Tag, _ => busy = false));
    }
}
