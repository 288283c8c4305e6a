using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.Online;

/// <summary>The player's friends, unfolded below a button: a glance at each while pointed at, and what can be done with a chosen one.</summary>
public sealed partial class FriendsListPanel : Component
{
    public const float Width = 420;
    public const float RowH = 46;
    public const float ListH = 460;

    readonly List<AccountClient.FriendInfo> friends = [];
    readonly Dictionary<string, string> summaries = [];
    readonly HashSet<string> asked = [];

    /// <summary>The friend whose row is pointed at.</summary>
    string? hovered;

    /// <summary>The friend whose actions are offered.</summary>
    string? actionsTag;
    bool removeArmed;
    bool busy;

    /// <summary>How many friends there are; -1 until somebody has said so.</summary>
    public int Count { get; private set; } = -1;

    public Action? Changed { get; set; }

    public bool IsOpen => panel.IsAlive() && panel.Active;

    /// <param name="below">The button that the list hangs from.</param>
    public static FriendsListPanel Build(Node root, Node below)
    {
        var list = new Node("FriendsList", root).Stretch().Add<FriendsListPanel>();
        list.anchor = below;
        list.BuildPieces();
        return list;
    }

    /// <summary>How somebody has played, in a few lines.</summary>
    public static string Summarize(IReadOnlyList<ProfileStats.Record?>? matches)
    {
        if (matches is not { Count: > 0 }) return Loc.T("friends.list_no_matches");
        var all = ProfileStats.Compute(matches);
        var lines = new List<string>
        {
            ProfileStats.Compute(matches.Where(static match => match is { online: true })).Tell("pcard.online_total"),
            ProfileStats.Compute(matches.Where(static match => match is { online: false })).Tell("pcard.ai_total"),
        };
        if (all.Favorite is { } favorite) lines.Add($"{Loc.T("profile.stats_favorite")}: {favorite.Deck}");
        if (all.Best is { } best) lines.Add($"{Loc.T("profile.stats_best")}: {best.Deck} ({best.Percent}%)");
        if (all.Last is { } last) lines.Add($"{Loc.T("profile.stats_last")}: {last.Deck}");
        return string.Join('\n', lines);
    }

    public void Toggle()
    {
        if (IsOpen) Close();
        else Open();
    }

    public void Open()
    {
        panel.WorldPosition = anchor.WorldCorners()[0];
        panel.Position -= new Vector2(0, 8);
        panel.Active = true;
        // By its name the back key knows what leads back.
        anchor.Get<Button>()?.Click = Close;
        Node.SetAsLastChild();
        HideActions();
        HidePreview();
        Refresh();
    }

    public void Close()
    {
        panel.Active = false;
        anchor.Get<Button>()?.Click = Toggle;
        HideActions();
        HidePreview();
    }

    /// <summary>Nothing of one account is left for the next.</summary>
    public void Forget()
    {
        friends.Clear();
        summaries.Clear();
        asked.Clear();
        Count = -1;
        ShowRows();
        Close();
    }

    /// <summary>Asks the service for the friends.</summary>
    public void Refresh()
    {
        if (AccountStore.Token is { Length: > 0 } token) StartRoutine(AccountClient.Friends(token, AccountStore.ForCurrent(Take)));
    }

    /// <summary>Shows what the service has answered.</summary>
    public void Take(AccountClient.Reply? reply)
    {
        if (reply is not { ok: true } || !this.IsAlive()) return;
        friends.Clear();
        friends.AddRange((reply.friends ?? []).OfType<AccountClient.FriendInfo>().OrderBy(static friend => friend.name, StringComparer.OrdinalIgnoreCase));
        Count = friends.Count;
        Changed?.Invoke();
        if (IsOpen) ShowRows();
    }

    protected override void OnUpdate()
    {
        if (IsOpen && !(anchor.IsAlive() && anchor.IsActive)) Close();
    }

    void ShowPreview(AccountClient.FriendInfo friend)
    {
        hovered = friend.Tag;
        previewBox.Paint(ProfileLook.For(AccountClient.LookOf(friend.name, friend.serial, friend.profile)), noAccount: false);
        var known = summaries.GetValueOrDefault(friend.Tag);
        (previewText.Font, previewText.Text) = (Loc.CurrentFont(), known ?? Loc.T("profile.stats_loading"));
        preview.Active = true;
        preview.SetAsLastChild();
        if (actions.Active) actions.SetAsLastChild();
        if (known is null && AccountStore.Token is { Length: > 0 } token && asked.Add(friend.Tag))
            StartRoutine(AccountClient.Card(token, friend.Tag, reply => TakeSummary(friend.Tag, reply)));
    }

    /// <summary>Shows what the service has answered.</summary>
    public void TakeSummary(string tag, AccountClient.Reply? reply)
    {
        if (!this.IsAlive()) return;
        if (reply is { ok: true }) summaries[tag] = Summarize(reply.matches);
        else asked.Remove(tag);
        if (hovered == tag) previewText.Text = summaries.GetValueOrDefault(tag) ?? Loc.T("pcard.no_data");
    }

    void LeaveRow(AccountClient.FriendInfo friend)
    {
        if (hovered == friend.Tag && actionsTag != friend.Tag) HidePreview();
    }

    void HidePreview()
    {
        hovered = null;
        preview.Active = false;
    }

    void ShowActions(AccountClient.FriendInfo friend, Node row)
    {
        if (actions.Active && actionsTag == friend.Tag)
        {
            HideActions();
            return;
        }
        HideActions();
        actionsTag = friend.Tag;
        actions.Active = true;
        actions.WorldPosition = row.ToWorld(new(row.Rect.Center, 0));
        actions.Position = actions.Position with { X = (Width / 2) - 4 };
        actions.SetAsLastChild();
        ShowPreview(friend);
    }

    void HideActions()
    {
        (actionsTag, removeArmed) = (null, false);
        removeLabel.Text = Loc.T("friends.list_remove");
        actions.Active = false;
    }

    void ViewProfile()
    {
        if (friends.Find(friend => friend.Tag == actionsTag) is not { } friend) return;
        HideActions();
        ProfileCardPanel.OpenFor(friend.Tag, AccountClient.LookOf(friend.name, friend.serial, friend.profile));
    }

    /// <summary>The first click only asks whether the player means it.</summary>
    void Remove()
    {
        if (busy || actionsTag is not { } tag || AccountStore.Current is not { } account) return;
        if (!removeArmed)
        {
            removeArmed = true;
            removeLabel.Text = Loc.T("friends.list_remove_confirm");
            return;
        }
        busy = true;
        StartRoutine(AccountClient.FriendRemove(account.Token, tag, _ =>
        {
            busy = false;
            if (!this.IsAlive()) return;
            HideActions();
            HidePreview();
            summaries.Remove(tag);
            asked.Remove(tag);
            Refresh();
        }));
    }
}
