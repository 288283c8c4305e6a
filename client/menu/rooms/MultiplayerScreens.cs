using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>Builds the screens on which players find each other.</summary>
static class MultiplayerScreens
{
    /// <summary>Adds the hub and the room to a scene that has the screens for playing.</summary>
    public static void AddTo(MenuScene scene, PlayFlow play)
    {
        var hub = scene.AddScreen(MenuScreenId.MultiplayerHub, "menu.multiplayer");
        var room = scene.AddScreen(MenuScreenId.Multiplayer, "mp.private_room");
        // Found by invitations too, which know no scene.
        var online = new Node("OnlineFlow", scene.Node).Add<OnlineFlow>(flow =>
        {
            (flow.Stack, flow.Play, flow.Loading) = (scene.Stack, play, play.Loading);
            BuildRoom(room, flow);
        });
        room.Child("BtnBack")!.Get<Button>()!.Click = online.Back;
        hub.Add<MultiplayerHub>(flow =>
        {
            (flow.Stack, flow.Play, flow.Menu, flow.Online) = (scene.Stack, play, scene.Menu, online);
            BuildHub(hub, flow);
            BuildRoomMenu(hub, flow);
            BuildSearch(hub, flow);
        });
    }

    /// <summary>The player's oshi on the left, those she may meet on the right, and between them the ways to a match.</summary>
    static void BuildHub(Node screen, MultiplayerHub flow)
    {
        const float Side = 560;
        var (mount, card) = (new Vector2(440, 580), new Vector2(384, 536));
        var rival = new Node("Oshi", new Node("Mount", screen).Place(Anchor.Center, new(Side, 0), mount).Surface()) { Size = card };
        flow.VsArt = new Node("OshiArt", rival).Add<Picture>(art => art.PointerTarget = false);
        new Node("Rival", screen).Place(Anchor.Center, new(Side, -326), new(card.X, 56)).Write(Style.Lead, color: Style.Muted, bold: true).Fit(16).Node.Add<LocText>().SetKey("mp.rival");

        var box = new Node("Btn_HubDeck", screen).Place(Anchor.Center, new(-Side, 0), mount);
        box.Add<Picture>(ground => (ground.Sprite, ground.Type, ground.Color) = (SoftShape.Rectangle(Style.Corner), PictureType.Sliced, Style.Night));
        var art = new Node("Art", box).Add<Picture>(picture => picture.PointerTarget = false);
        var none = new Node("None", box).Place(Anchor.Center, default, card);
        DeckBoxView.DrawEmptyMark(none);
        var label = new Node("Label", box).Write(Style.Lead, bold: true);
        box.Add<Button>(button => (button.Target, button.Click) = (art, flow.PickDeck));
        flow.DeckBox = box.Add<DeckBoxView>(view => (view.Art, view.Label, view.EmptyMark, view.FullArt) = (art, label, none, true));

        AddVersus(screen, 170);
        var search = new Node("Btn_SearchMatch", screen).Place(Anchor.Center, new(0, -40), new(480, 104)).AddButton("mp.search", flow.SearchMatch, 34, Style.Act);
        var rooms = AddButton(screen, "Btn_PrivateRoom", "mp.private_room", flow.OpenRoomMenu, 26);
        rooms.Node.Place(Anchor.Center, new(0, -166), new(400, 76));
        search.Interactable = rooms.Interactable = GateConfig.HasService;
        flow.SearchButton = search;
        if (GateConfig.HasService) return;
        new Node("NoService", screen).Place(Anchor.Center, new(0, -296), new(440, 130)).Write(Style.Lead, TextAlignment.UpperCenter, Style.Warn).Fit(16)
            .Node.Add<LocText>().SetKey(GateConfig.NoServiceKey);
    }

    static void BuildRoomMenu(Node screen, MultiplayerHub flow)
    {
        var panel = AddDialog(screen, "RoomMenu", new(720, 560), out var group);
        flow.RoomMenu = group;
        Heading(panel, "mp.private_room");
        new Node("Btn_Create", panel).Place(Anchor.Top, new(0, -124), new(600, 92)).AddButton("room.create", flow.CreateRoom, 28, Style.Act);
        flow.RoomCodeField = new Node("RoomCodeField", panel).AddField("invite.code_label");
        flow.RoomCodeField.Node.Place(Anchor.TopLeft, new(60, -252), new(290, 72));
        (flow.RoomCodeField.Limit, flow.RoomCodeField.Submitted) = (8, _ => flow.JoinRoom());
        AddButton(panel, "Btn_Join", "room.join", flow.JoinRoom, Style.Lead).Node.Place(Anchor.TopRight, new(-60, -252), new(290, 72));
        flow.RoomMenuNote = new Node("Note", panel).Place(Anchor.Top, new(0, -340), new(600, 60)).Write(Style.Body, color: Style.Warn).Fit(14);
        AddButton(panel, "Close", "common.close", flow.CloseRoomMenu, Style.Lead).Node.Place(Anchor.Bottom, new(0, 36), new(300, 64));
    }

    static void BuildSearch(Node screen, MultiplayerHub flow)
    {
        var panel = AddDialog(screen, "Search", new(640, 460), out var group);
        flow.SearchOverlay = group;
        flow.SearchSpinner = new Node("Spinner", panel).Place(Anchor.Top, new(0, -44), new(110));
        flow.SearchSpinner.Pivot = Anchor.Center;
        flow.SearchSpinner.Position = new(0, -100);
        const int Dots = 10;
        for (var i = 0; i < Dots; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Dots);
            new Node($"Dot{i}", flow.SearchSpinner).Place(Anchor.Center, 46 * new Vector2(cos, sin), new(16)).Add<Picture>(dot =>
                (dot.Sprite, dot.Color) = (SoftShape.Rectangle(8), Style.Act.WithAlpha((i + 1f) / Dots)));
        }
        flow.SearchText = new Node("Text", panel).Place(Anchor.Top, new(0, -184), new(560, 60)).Write(30, bold: true).Fit(16);
        flow.SearchTime = new Node("Time", panel).Place(Anchor.Top, new(0, -244), new(560, 50)).Write(30, color: Style.Muted);
        flow.SearchCancel = AddButton(panel, "Cancel", "common.cancel", flow.CancelSearch, Style.Lead);
        flow.SearchCancel.Node.Place(Anchor.Bottom, new(0, 40), new(300, 68));
    }

    static void BuildRoom(Node screen, OnlineFlow flow)
    {
        flow.Left = AddSeat("Left", -1);
        flow.Right = AddSeat("Right", 1);
        flow.RoomCode = Middle("RoomCode", 300, 110).Write(44, bold: true).Fit(20);
        AddVersus(screen, -40);
        flow.Status = Middle("Status", -250, 200).Write(Style.Lead, color: Style.Warn).Fit(15);
        flow.RoomButtons = new Node("RoomButtons", screen).Place(Anchor.Center, new(0, 214), new(280, 64));
        AddButton(flow.RoomButtons, "Btn_CopyCode", "room.copy_code", flow.CopyRoomCode, 22).Node.Stretch();
        AddButton(flow.RoomButtons, "Btn_Invite", "invite.send", flow.OpenInvite, 22).Node.Place(Anchor.Bottom, new(0, -76), new(280, 64));

        Node Middle(string name, float y, float height) => new Node(name, screen).Place(Anchor.Center, new(0, y), new(330, height));

        RoomSeatView AddSeat(string name, int side) => RoomSeatView.Create(
            new Node(name + "Seat", screen).Place(Anchor.Center, new(side * 480, -44), new(600, 880)), name, flow.ChooseDeck, flow.ToggleReady);
    }

    static void AddVersus(Node screen, float y) =>
        new Node("Versus", screen).Place(Anchor.Center, new(0, y), new(330)).Add<Picture>(sign =>
        {
            (sign.Sprite, sign.PointerTarget) = (Assets.Sprite("ui/versus.png"), false);
            sign.Enabled = sign.Sprite is not null;
        });

    /// <summary>A panel over a screen that nothing behind it can be reached through.</summary>
    static Node AddDialog(Node screen, string name, Vector2 size, out Group group)
    {
        var layer = new Node(name, screen).StretchBeyond();
        group = layer.Add<Group>();
        layer.Add<Picture>(veil => veil.Color = Style.Night.WithAlpha(0.78f));
        return new Node("Window", layer) { Size = size }.Surface(Style.Panel.WithAlpha(1), corner: 24);
    }

    static void Heading(Node panel, string key) =>
        new Node("Title", panel).Place(Anchor.Top, new(0, -36), new(600, 56)).Write(Style.Title, bold: true).Fit(18).Node.Add<LocText>().SetKey(key);

    static Button AddButton(Node parent, string name, string key, Action click, float size) =>
        new Node(name, parent).AddButton(key, click, size);
}
