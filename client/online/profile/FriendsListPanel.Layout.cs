using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

public sealed partial class FriendsListPanel
{
    const float Head = 52;
    const float ShortestList = 444;

    static readonly Color Gold = new(0.96f, 0.84f, 0.5f);
    static readonly Color RemoveColor = new(0.42f, 0.1f, 0.16f, 0.95f);

    Node anchor = null!;
    Node panel = null!;
    Node content = null!;
    Node preview = null!;
    Node actions = null!;
    Label empty = null!;
    Label previewText = null!;
    Label removeLabel = null!;
    ProfileBoxView previewBox = null!;

    void BuildPieces()
    {
        panel = new Node("Panel", Node).Place(Anchor.TopLeft, default, new(Width, ListH + 56));
        panel.Active = false;
        panel.Surface(Style.Panel.WithAlpha(0.98f));
        var title = new Node("Title", panel) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, OffsetMin = new(12, -46), OffsetMax = new(-12, -8) };
        title.Write(Style.Lead, color: Gold, bold: true).Node.Add<LocText>().SetKey("friends.list_title");
        BuildList();
        BuildPreview();
        BuildActions();
    }

    void BuildList()
    {
        var viewport = new Node("Viewport", panel).Stretch(8, 8, 8, Head);
        viewport.Add<Picture>(catcher => catcher.Color = Color.Clear);
        viewport.Add<Clip>();
        content = new Node("Content", viewport) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Size = new(0, ListH) };
        viewport.Add<ScrollView>(view => (view.Content, view.Sensitivity) = (content, 30)).VerticalBar = viewport.AddScrollBar();
        empty = new Node("Empty", viewport).Stretch(16, 0, 16).Write(Style.Body, color: Style.Muted);
        empty.Node.Add<LocText>().SetKey("friends.list_empty");
        empty.Node.Active = false;
    }

    void BuildPreview()
    {
        preview = new Node("Preview", panel) { AnchorMin = Anchor.TopRight, AnchorMax = Anchor.TopRight, Pivot = Anchor.TopLeft, Position = new(12, 0), Size = new(470, 380), Active = false };
        preview.Surface(Style.Panel.WithAlpha(0.98f));
        // What only shows must not take the pointer from the row that it belongs to.
        preview.Add<Group>().BlocksPointer = false;
        previewBox = ProfileBoxView.Build(preview, Anchor.Top, new(0, -12), 0.75f);
        previewBox.Button.Interactable = false;
        previewBox.Button.ShowsState = false;
        previewText = new Node("Summary", preview).Stretch(24, 12, 24, 186).Write(19, TextAlignment.UpperLeft, Style.Paper).Fit(13);
        (previewText.RichText, previewText.VerticalOverflow, previewText.LineSpacing) = (false, VerticalOverflow.Truncate, 1.15f);
    }

    void BuildActions()
    {
        actions = new Node("Actions", panel) { AnchorMin = Anchor.Top, AnchorMax = Anchor.Top, Pivot = Anchor.Right, Size = new(220, 112), Active = false };
        actions.Surface(Style.Panel.WithAlpha(1));
        AddAction("View", 26, "friends.list_view", null, out _).Click = ViewProfile;
        AddAction("Remove", -26, "friends.list_remove", RemoveColor, out removeLabel).Click = Remove;
    }

    Button AddAction(string name, float y, string key, Color? color, out Label caption)
    {
        var button = new Node(name, actions).Place(Anchor.Center, new(0, y), new(204, 44)).AddButton(out caption, Style.Body, color);
        caption.Node.Add<LocText>().SetKey(key);
        return button;
    }

    void ShowRows()
    {
        content.DestroyChildren();
        empty.Node.Active = friends.Count == 0;
        content.Height = MathF.Max(ShortestList, RowH * friends.Count);
        for (var i = 0; i < friends.Count; i++) AddRow(friends[i], i);
    }

    void AddRow(AccountClient.FriendInfo friend, int index)
    {
        var row = new Node($"Friend{index}", content) { AnchorMin = Anchor.TopLeft, AnchorMax = Anchor.TopRight, Pivot = Anchor.Top, Position = new(0, -RowH * index), Size = new(-8, RowH - 4) };
        row.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) =
            (SoftShape.Rectangle(Style.SmallCorner), PictureType.Sliced, Color.White.WithAlpha(index % 2 == 0 ? 0.09f : 0.05f)));
        row.Add<Button>(button => button.ShowsState = false).Click = () => ShowActions(friend, row);
        var name = new Node("Name", row).Stretch(14, 0, 10).Write(22, TextAlignment.MiddleLeft).Fit(14);
        var oshi = ProfileLook.For(AccountClient.LookOf(friend.name, friend.serial, friend.profile)).Oshi;
        name.Text = $"{ForeignText.Plain(friend.name)}<color=#9AA3C7>#{ForeignText.Plain(friend.serial)}</color>" + (oshi is null ? "" : $"   <size=16><color=#C9B37A>{CardText.Name(oshi)}</color></size>");
        row.Add<PointerRelay>(relay => (relay.Entered, relay.Exited) = (() => ShowPreview(friend), () => LeaveRow(friend)));
    }
}
