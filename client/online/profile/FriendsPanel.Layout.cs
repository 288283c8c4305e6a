using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

public sealed partial class FriendsPanel
{
    const int LongestTag = 40;
    const float RequestPitch = 58;

    static readonly Color Gold = new(0.96f, 0.84f, 0.5f);

    Node root = null!;
    Node rows = null!;
    Label myTag = null!;
    Label status = null!;
    Label summary = null!;
    TextField search = null!;
    ProfileBoxView found = null!;
    Button addButton = null!;

    void Build(Node canvasRoot)
    {
        root = new Node("FriendsPanel", canvasRoot).Stretch();
        root.Active = false;
        root.Add<Picture>(veil => veil.Color = Color.Black.WithAlpha(0.7f));
        var box = new Node("Box", root) { Size = new(900, 820) };
        box.Surface(Style.Panel.WithAlpha(1), corner: 24);

        Write(box, "Title", new(0, -16), new(600, 48), Style.Title, Gold, "friends.title").Bold = true;
        myTag = Write(box, "MyTag", new(-130, -78), new(560, 50), Style.Lead, Style.Paper, null, TextAlignment.MiddleLeft);
        myTag.RichText = false;
        AddButton(box, "Copy", Anchor.Top, new(290, -78), new(240, 50), "friends.copy").Click = CopyTag;
        AddSearch(box);
        AddButton(box, "Find", Anchor.Top, new(290, -142), new(240, 52), "friends.search").Click = Search;

        found = ProfileBoxView.Build(box, Anchor.Top, new(-110, -206), 0.85f);
        (found.Button.Interactable, found.Button.ShowsState, found.Root.Active) = (false, false, false);
        addButton = new Node("Add", box).Place(Anchor.Top, new(290, -270), new(240, 64)).AddButton(out var add, 22, Style.Act);
        addButton.Click = SendRequest;
        addButton.Node.Active = false;
        FollowLanguage(add, static () => "+ " + Loc.T("profile.add_friend"));

        status = Write(box, "Status", new(0, -400), new(820, 40), Style.Body, Gold).Fit(12);
        Write(box, "RequestsTitle", new(0, -446), new(820, 36), Style.Lead, Gold, "friends.requests", TextAlignment.MiddleLeft);
        rows = new Node("Rows", box).Place(Anchor.Top, new(0, -486), new(820, 290));
        var counts = new Node("Summary", box).Place(Anchor.Bottom, new(-130, 26), new(560, 40));
        summary = counts.Write(Style.Body, TextAlignment.MiddleLeft, Style.Muted).Fit(13);
        AddButton(box, "Close", Anchor.Bottom, new(310, 20), new(200, 52), "common.close").Click = Close;
    }

    void AddSearch(Node box)
    {
        search = new Node("Search", box).Place(Anchor.Top, new(-130, -142), new(560, 52)).AddField("friends.search_hint");
        search.Limit = LongestTag;
        search.Submitted = _ => Search();
    }

    void ShowRequests(AccountClient.Reply reply)
    {
        rows.DestroyChildren();
        var received = (reply.received ?? []).OfType<AccountClient.FriendInfo>().Take(MaxRows).ToList();
        for (var i = 0; i < received.Count; i++) AddRequest(received[i].Tag, i);
        (summary.Font, summary.Text) = (Loc.CurrentFont(), Loc.T("friends.summary", reply.friends?.Count ?? 0, reply.received?.Count ?? 0, reply.sent?.Count ?? 0));
    }

    void AddRequest(string tag, int index)
    {
        var row = new Node($"Request{index}", rows).Place(Anchor.Top, new(0, -RequestPitch * index), new(820, 52));
        row.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Color.White.WithAlpha(0.06f)));
        var name = new Node("Name", row).Place(Anchor.Left, new(18, 0), new(460, 50)).Write(22, TextAlignment.MiddleLeft).Fit(14);
        (name.RichText, name.Text) = (false, tag);
        AddButton(row, "Accept", Anchor.Right, new(-170, 0), new(150, 44), "friends.accept", Style.Act).Click = () => Answer(tag, accept: true);
        AddButton(row, "Reject", Anchor.Right, new(-8, 0), new(150, 44), "friends.reject").Click = () => Answer(tag, accept: false);
    }

    static Button AddButton(Node parent, string name, Vector2 anchor, Vector2 position, Vector2 size, string key, Color? color = null) =>
        new Node(name, parent).Place(anchor, position, size).AddButton(key, click: null, 22, color);

    static Label Write(Node box, string name, Vector2 position, Vector2 size, float type, Color color, string? key = null, TextAlignment alignment = TextAlignment.MiddleCenter)
    {
        var label = new Node(name, box).Place(Anchor.Top, position, size).Write(type, alignment, color);
        if (key is not null) label.Node.Add<LocText>().SetKey(key);
        return label;
    }

    /// <summary>A caption that is more than one text of the interface.</summary>
    static void FollowLanguage(Label label, Func<string> text)
    {
        Write();
        Loc.Changed += Write;

        void Write()
        {
            if (label.IsAlive()) (label.Font, label.Text) = (Loc.CurrentFont(), text());
            else Loc.Changed -= Write;
        }
    }
}
