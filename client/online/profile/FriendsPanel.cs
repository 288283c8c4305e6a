using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.Online;

/// <summary>Where the player finds others by name, asks them to be friends, and answers those who ask.</summary>
public sealed partial class FriendsPanel
{
    /// <summary>How many received requests are shown.</summary>
    public const int MaxRows = 5;

    readonly Component host;

    /// <summary>The player that the last search has found.</summary>
    string? foundTag;

    /// <summary>One question at a time.</summary>
    bool busy;

    /// <param name="host">Runs the questions to the service.</param>
    public FriendsPanel(Component host, Node canvasRoot)
    {
        this.host = host;
        Build(canvasRoot);
    }

    /// <summary>How many want to be friends; -1 until somebody has said so.</summary>
    public int Received { get; private set; } = -1;

    public Action? Changed { get; set; }

    public bool IsOpen => root.IsAlive() && root.Active;

    /// <summary>What became of a request, in a sentence.</summary>
    public static string Describe(AccountClient.Reply? reply, string tag) => reply switch
    {
        { ok: true, state: "friends" } => Loc.T("friends.now_friends", tag),
        { ok: true } => Loc.T("friends.sent", tag),
        { reason: "already_friends" } => Loc.T("friends.already_friends", tag),
        { reason: "already_sent" } => Loc.T("friends.already_sent", tag),
        { reason: "not_found" } => Loc.T("friends.not_found"),
        { reason: "self" } => Loc.T("friends.self"),
        { reason: "too_many_pending" } => Loc.T("friends.too_many_pending"),
        _ => Problem(reply),
    };

    public void Open()
    {
        root.Active = true;
        root.SetAsLastChild();
        myTag.Text = AccountStore.Current is { } account ? Loc.T("friends.you", account.Tag) : Loc.T("pcard.need_account");
        search.SetQuietly("");
        foundTag = null;
        HideFound();
        Say("");
        Refresh();
    }

    public void Close() => root.Active = false;

    /// <summary>Nothing of one account is left for the next.</summary>
    public void Forget()
    {
        Received = -1;
        rows.DestroyChildren();
        summary.Text = "";
        Close();
    }

    /// <summary>Asks the service who wants to be friends.</summary>
    public void Refresh()
    {
        if (AccountStore.Token is { Length: > 0 } token) host.StartRoutine(AccountClient.Friends(token, AccountStore.ForCurrent(Take)));
    }

    /// <summary>Shows what the service has answered.</summary>
    public void Take(AccountClient.Reply? reply)
    {
        if (reply is not { ok: true }) return;
        Received = reply.received?.Count ?? 0;
        Changed?.Invoke();
        if (IsOpen) ShowRequests(reply);
    }

    static string Problem(AccountClient.Reply? reply) => Loc.T("friends.error", OnlineProblem.Text(reply?.reason));

    void CopyTag()
    {
        if (AccountStore.Current is not { } account) return;
        WebBrowserBridge.Copy(account.Tag);
        Say(Loc.T("friends.copied"));
    }

    void Search()
    {
        var tag = search.Text.Trim();
        if (tag.Length > 0 && Ask(token => AccountClient.Card(token, tag, TakeFound))) Say(Loc.T("account.working"));
    }

    /// <summary>Shows what the service has answered.</summary>
    public void TakeFound(AccountClient.Reply? reply)
    {
        busy = false;
        if (!root.IsAlive()) return;
        if (reply is not { ok: true, account: { } account })
        {
            HideFound();
            Say(reply?.reason == "not_found" ? Loc.T("friends.not_found") : Problem(reply));
            return;
        }
        var player = AccountClient.LookOf(account.name, account.serial, reply.profile);
        foundTag = player.Tag;
        found.Paint(ProfileLook.For(player), noAccount: false);
        var self = foundTag == AccountStore.Current?.Tag;
        (found.Root.Active, addButton.Node.Active, addButton.Interactable) = (true, !self, true);
        Say(self ? Loc.T("friends.self") : "");
    }

    void SendRequest()
    {
        if (foundTag is not { } tag) return;
        Ask(token => AccountClient.FriendRequest(token, tag, reply =>
        {
            if (reply.ok) addButton.Interactable = false;
            Finish(Describe(reply, tag));
        }));
    }

    void Answer(string tag, bool accept) => Ask(token => AccountClient.FriendAnswer(token, tag, accept, reply =>
        Finish(reply.ok ? Loc.T(accept ? "friends.accepted" : "friends.rejected", tag) : Problem(reply))));

    void Finish(string said)
    {
        busy = false;
        Say(said);
        Refresh();
    }

    /// <summary>False when nobody is signed in, or while another question is on its way.</summary>
    bool Ask(Func<string?, IEnumerator> question)
    {
        if (busy || AccountStore.Current is not { } account) return false;
        busy = true;
        host.StartRoutine(question(account.Token));
        return busy;
    }

    void HideFound() => found.Root.Active = addButton.Node.Active = false;

    void Say(string text) => (status.Font, status.Text) = (Loc.CurrentFont(), text);
}
