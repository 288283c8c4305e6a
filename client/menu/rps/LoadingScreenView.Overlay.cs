using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

public sealed partial class LoadingScreenView
{
    /// <summary>Builds the round that a card makes the players play, over the board.</summary>
    /// <param name="pick">Called with the sign that the player picks.</param>
    public static LoadingScreenView CreateEffectOverlay(Node parent, Action<HandSign>? pick)
    {
        var root = new Node("EffectRpsPresentation", parent) { Active = false, Size = new(1440, 820) };
        var chrome = Layer("Chrome");
        var pickers = Layer("Pickers");
        var signs = BuiltInSigns();
        var view = root.Add<LoadingScreenView>(view =>
        {
            (view.ChromeGroup, view.PickersGroup, view.SignSprites) = (chrome, pickers, signs);
            view.Title = Caption(chrome.Node, "Title", 0, 335, 38);
            view.Hint = Caption(chrome.Node, "Hint", 0, 270, 25);
            view.Countdown = Caption(chrome.Node, "Countdown", 0, -335, 30);
            // Not among the rest, so that it stays when that hides.
            view.Result = Caption(root, "Result", 0, 245, 40);
            (view.PlayerHand, view.PlayerIcon) = Hand("PlayerHand", -325);
            (view.OpponentHand, view.OpponentIcon) = Hand("OpponentHand", 325);
            view.OpponentHand.Scale = new(-1, 1, 1);
            view.PlayerName = Name("Player", -325, "rps.you");
            view.OpponentName = Name("Opponent", 325, "rps.opponent");
            view.HandButtons = [.. signs.Select((sign, i) => PickButton(view, sign, i))];
        });
        root.Active = true;
        return view;

        Group Layer(string name) => new Node(name, root) { Size = root.Size }.Add<Group>();

        static Label Caption(Node parent, string name, float x, float y, float size)
        {
            var label = new Node(name, parent).Place(Anchor.Center, new(x, y), new(1300, 70)).Write(size, color: Color.White);
            label.Node.Add<Shadow>(shadow => (shadow.Color, shadow.Offset) = (Color.Black.WithAlpha(0.95f), new(2, -2)));
            return label;
        }

        Node Name(string name, float x, string key)
        {
            var label = Caption(chrome.Node, name, x, -135, 26);
            label.Text = Loc.T(key);
            return label.Node;
        }

        (Node, Picture) Hand(string name, float x)
        {
            var hand = new Node(name, chrome.Node).Place(Anchor.Center, new(x, 40), new(320));
            return (hand, hand.Add<Picture>(picture => (picture.PreserveAspect, picture.PointerTarget) = (true, false)));
        }

        Button PickButton(LoadingScreenView view, Sprite? sign, int index)
        {
            var node = new Node($"Pick{index}", pickers.Node).Place(Anchor.Center, new(-245 + 245 * index, -230), new Vector2(155));
            node.Add<Picture>(picture => (picture.Sprite, picture.PreserveAspect) = (sign, true));
            return node.Add<Button>(button => button.Click = () =>
            {
                view.Picked((HandSign)index);
                pick?.Invoke((HandSign)index);
            });
        }
    }
}
