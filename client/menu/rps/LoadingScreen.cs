using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>How the screen is laid out on which the players find out who goes first.</summary>
static class LoadingScreen
{
    const string Arena = "ui/menu_bg.png";
    const float ButtonsY = -338;

    static readonly Color Rival = new(1, 0.36f, 0.52f);

    public static RpsLoadingFlow Build(MenuScene scene)
    {
        var screen = scene.AddScreen(MenuScreenId.Loading);
        var flow = new Node("RpsLoadingFlow", scene.Node).Add<RpsLoadingFlow>();
        var arena = AddArena(screen);
        var chrome = new Node("Chrome", screen).Stretch().Add<Group>();
        var pickers = new Node("Loading_Pickers", screen).Place(Anchor.Center, new(0, ButtonsY - 21), new(800, 242)).Add<Group>();
        var chooser = new Node("Chooser", screen).Stretch().Add<Group>();
        var (player, playerIcon) = AddHand(chrome.Node, "Player", -1);
        var (opponent, opponentIcon) = AddHand(chrome.Node, "Opponent", 1);
        var signs = LoadingScreenView.BuiltInSigns();
        Action[] picks = [flow.PickRock, flow.PickPaper, flow.PickScissors];
        string[] names = ["rps.rock", "rps.paper", "rps.scissors"];
        var buttons = picks.Select((pick, i) => AddSign(pickers.Node, i, signs[i], names[i], pick)).ToArray();
        AddChoice(chooser.Node, "Btn_IStart", -1, "rps.i_start", flow.ChooseIStart);
        AddChoice(chooser.Node, "Btn_TheyStart", 1, "rps.opponent_starts", flow.ChooseOpponentStarts);

        screen.Add<LoadingScreenView>(view =>
        {
            (view.Background, view.ChromeGroup, view.PickersGroup, view.ChooserGroup) = (arena, chrome, pickers, chooser);
            (view.PlayerHand, view.PlayerIcon, view.OpponentHand, view.OpponentIcon) = (player, playerIcon, opponent, opponentIcon);
            (view.PlayerName, view.OpponentName) = (chrome.Node.Child("PlayerName"), chrome.Node.Child("OpponentName"));
            (view.SignSprites, view.HandButtons) = (signs, buttons);
            view.Title = Text(chrome.Node, "Title", 456, 76, 54, bold: true);
            view.Hint = Text(chrome.Node, "Hint", 396, 40, Style.Lead, Style.Muted);
            AddClock(chrome.Node, view);
            view.Result = Text(screen, "Result", -150, 84, 50, bold: true);
            view.Result.Node.Add<ResultSpotlight>(light => (light.Surroundings, light.Middle) = (chrome, new(0, 60)));
            view.Status = Text(screen, "Status", -500, 40, Style.Lead, Style.Muted);
            (flow.View, flow.Stack) = (view, scene.Stack);
        });
        return flow;
    }

    static Node AddArena(Node screen)
    {
        var arena = new Node("Arena", screen).Stretch(-120, -80, -120, -80);
        arena.Add<Picture>(picture => (picture.Sprite, picture.Color, picture.PointerTarget) = (CardArtLibrary.GetByRelativePath(Arena), Color.White, false));
        new Node("Shade", screen).StretchBeyond().Add<Picture>(shade => (shade.Color, shade.PointerTarget) = (Style.Night.WithAlpha(0.74f), false));
        AddLight(-1, Style.Act);
        AddLight(1, Rival);
        return arena;

        // Each side in its own light.
        void AddLight(int side, Color color) =>
            new Node("Light", screen).Place(Anchor.Center, new(side * 480, 110), new(1500)).Add<Picture>(light =>
                (light.Sprite, light.Color, light.PointerTarget) = (SoftShape.Rectangle(8, 120), color.WithAlpha(0.34f), false));
    }

    static (Node, Picture) AddHand(Node chrome, string name, int side)
    {
        var hand = new Node(name + "Hand", chrome).Place(Anchor.Center, new(side * 400, 110), new(320));
        hand.Scale = new(-side, 1, 1);
        var label = Text(chrome, name + "Name", -92, 44, 28, side < 0 ? new(0.62f, 0.84f, 1) : new(1, 0.72f, 0.8f), bold: true).Node;
        label.Size = new(400, 44);
        label.Add<LocText>().SetKey(side < 0 ? "rps.you" : "rps.opponent");
        return (hand, hand.Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false)));
    }

    static void AddClock(Node chrome, LoadingScreenView view)
    {
        var track = new Node("TimerTrack", chrome).Place(Anchor.Center, new(0, 344), new(520, 10));
        track.Add<Picture>(picture => (picture.Sprite, picture.Type, picture.Color) = (SoftShape.Rectangle(5), PictureType.Sliced, Style.Raised));
        view.TimerBar = new Node("TimerBar", track).Stretch().Add<Picture>(bar => (bar.Type, bar.Color) = (PictureType.Filled, new(0.93f, 0.8f, 0.45f)));
        view.Countdown = Text(chrome, "Countdown", 110, 130, 96, bold: true);
    }

    static Button AddSign(Node pickers, int index, Sprite? sign, string key, Action pick)
    {
        var node = new Node($"Pick{index}", pickers).Place(Anchor.Center, new(-270 + 270 * index, 21), new(200));
        node.Add<Picture>(picture => (picture.Sprite, picture.PreserveAspect) = (sign, true));
        var caption = new Node($"Name{index}", pickers).Place(Anchor.Center, new(node.Position.X, -103), new(250, 36)).Write(Style.Lead, bold: true);
        caption.Node.Add<LocText>().SetKey(key);
        return node.Add<Button>(button => button.Click = pick);
    }

    static void AddChoice(Node chooser, string name, int side, string key, Action choose)
    {
        var button = new Node(name, chooser).Place(Anchor.Center, new(side * 230, ButtonsY), new Vector2(420, 120)).AddButton(key, choose, 34);
        ButtonSelectionFeedback.SetAvailable(button, true);
    }

    static Label Text(Node parent, string name, float y, float height, float size, Color? color = null, bool bold = false)
    {
        var label = new Node(name, parent).Place(Anchor.Center, new(0, y), new(1400, height)).Write(size, color: color, bold: bold).Fit(16);
        label.Node.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (Color.Black.WithAlpha(0.8f), new(0, -3)));
        return label;
    }
}
