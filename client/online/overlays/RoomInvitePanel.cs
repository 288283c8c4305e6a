using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;
using VeskaTCG.View;

namespace VeskaTCG.Online;

/// <summary>Asks friends into the player's room.</summary>
public sealed class RoomInvitePanel : Component
{
    public const float Width = 620;
    public const float Height = 700;
    public const float RowH = 52;

    readonly HashSet<string> invited = [];
    List<AccountClient.FriendInfo> friends = [];
    string? friendsOf;
    string room = "";
    Node content = null!;
    Label code = null!;
    Label empty = null!;
    Label note = null!;

    public bool IsOpen => Node.Active;

    public static RoomInvitePanel Build(Node parent)
    {
        // Also what the room screen leaves free at its sides is behind the veil.
        var panel = new Node(nameof(RoomInvitePanel), parent).StretchBeyond().Add<RoomInvitePanel>();
        panel.BuildPieces();
        panel.Close();
        return panel;
    }

    public void Open(string roomCode)
    {
        if (room != roomCode) invited.Clear();
        if (friendsOf != AccountStore.Token) (friends, friendsOf) = ([], AccountStore.Token);
        (room, code.Text, note.Text) = (roomCode, roomCode, "");
        Node.SetAsLastChild();
        Node.Active = true;
        ShowFriends();
        if (AccountStore.Token.Length > 0) StartRoutine(AccountClient.Friends(AccountStore.Token, Take));
    }

    public void Close() => Node.Active = false;

    public void Take(AccountClient.Reply reply)
    {
        if (!reply.ok) return;
        friends = [.. (reply.friends ?? []).OfType<AccountClient.FriendInfo>().OrderBy(friend => friend.name, StringComparer.OrdinalIgnoreCase)];
        if (IsOpen) ShowFriends();
    }

    void BuildPieces()
    {
        var veil = new Node("Veil", Node).Stretch();
        veil.Add<Picture>(picture => picture.Color = Color.Black.WithAlpha(0.6f));
        veil.Add<Button>(button => (button.ShowsState, button.Click) = (false, Close));
        var box = MenuPanel.Box(Node, new(Width, Height));
        MenuPanel.Line(box, "Title", 20, 44, 28, Style.Paper, bold: true).Node.Add<LocText>().SetKey("invite.title");
        MenuPanel.Line(box, "CodeLabel", 70, 28, Style.Body, Style.Muted).Node.Add<LocText>().SetKey("invite.code_label");
        code = new Node("Code", box).Place(Anchor.Top, new(-90, -100), new(360, 68)).Write(54, bold: true);
        new Node("Copy", box).Place(Anchor.TopRight, new(-32, -110), new(170, 48)).AddButton("invite.copy", CopyCode, Style.Body);
        MenuPanel.Line(box, "ListTitle", 182, 32, 22, Style.Muted).Node.Add<LocText>().SetKey("friends.list_title");

        var area = new Node("Scroll", box).Stretch(20, 132, 20, 222);
        area.Add<Picture>(catcher => catcher.Color = Color.Clear);
        area.Add<Clip>();
        content = new Node("Content", area) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top };
        area.Add<ScrollView>(view => (view.Content, view.Sensitivity) = (content, 30)).VerticalBar = area.AddScrollBar();
        empty = new Node("Empty", area).Stretch().Write(Style.Body, color: Style.Muted);
        empty.Node.Add<LocText>().SetKey("invite.no_friends");
        note = new Node("Note", box).Place(Anchor.Bottom, new(0, 82), new(Width - 40, 36)).Write(Style.Body, color: Style.Warn).Fit(13);
        note.RichText = false;
        MenuPanel.CloseButton(box, Close);
    }

    void CopyCode()
    {
        if (room.Length == 0) return;
        WebBrowserBridge.Copy(room);
        Say("net.code_copied", room);
    }

    void ShowFriends()
    {
        content.DestroyChildren();
        empty.Node.Active = friends.Count == 0;
        content.Size = new(0, friends.Count * RowH);
        for (var i = 0; i < friends.Count; i++) AddFriend(friends[i], i);
    }

    void AddFriend(AccountClient.FriendInfo friend, int index)
    {
        var row = new Node($"Friend{index}", content).Place(Anchor.Top, new(0, -RowH * index), new(Width - 64, RowH - 6));
        row.Add<Picture>(picture =>
            (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Color.White.WithAlpha(0.06f)));
        var name = new Node("Name", row).Stretch(16, 0, 190).Write(22, TextAlignment.MiddleLeft).Fit(14);
        (name.RichText, name.Text) = (false, friend.Tag);
        var button = new Node("Invite", row).Place(Anchor.Right, new(-4, 0), new(170, 40)).AddButton(out var caption, Style.Body, Style.Act);
        (caption.Text, button.Interactable) = (Loc.T(invited.Contains(friend.Tag) ? "invite.done" : "invite.send"), !invited.Contains(friend.Tag));
        button.Click = () => Invite(friend, button, caption);
    }

    void Invite(AccountClient.FriendInfo friend, Button button, Label caption)
    {
        if (AccountStore.Token.Length == 0 || !invited.Add(friend.Tag)) return;
        button.Interactable = false;
        var asked = room;
        StartRoutine(AccountClient.RoomInvite(AccountStore.Token, friend.Tag, asked, reply =>
        {
            if (reply.ok) Say("invite.sent", friend.name);
            else
            {
                if (asked == room) invited.Remove(friend.Tag);
                Say("invite.failed", OnlineProblem.Text(reply.reason));
            }
            if (!button.IsAlive()) return;
            (button.Interactable, caption.Text) = (!reply.ok, Loc.T(reply.ok ? "invite.done" : "invite.send"));
        }));
    }

    void Say(string key, params object?[] holes) => (note.Font, note.Text) = (Loc.CurrentFont(), Loc.T(key, holes));
}
