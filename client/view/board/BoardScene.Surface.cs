using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

// The table: what lies under the cards.
public sealed partial class BoardScene
{
    const string Backdrop = "ui/menu_bg.png";

    static readonly Color Caption = new(0.86f, 0.9f, 1, 0.42f);

    void BuildSurface()
    {
        Board = new Node("BoardRoot", Node);
        Board.Add<BoardFitter>();
        AddEdges();
        var background = Layer("Background");
        background.Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (Style.Night, false));
        background.Add<DiskImage>(image => image.RelativePath = Backdrop);
        var field = Layer("Field");
        field.Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (TablePaint.Field, false));
        if (MobileUi.On) AddSides(field);
        AddCaptions(field);
    }

    /// <summary>On phones the mats reach beyond the table, and have to be as calm there as below the cards.</summary>
    static void AddSides(Node field)
    {
        foreach (var side in new[] { Anchor.Left, Anchor.Right })
            new Node("FieldSide", field) { AnchorMin = side, AnchorMax = side, Pivot = side == Anchor.Left ? Anchor.Right : Anchor.Left, Position = default, Size = new(BoardLayout.CanvasW, BoardLayout.CanvasH) }
                .Add<Picture>(shade => (shade.Color, shade.PointerTarget) = (TablePaint.Outskirts, false));
    }

    /// <summary>The shadow of the table on the room around it.</summary>
    void AddEdges()
    {
        const float Reach = 150;

        var (width, height) = (BoardLayout.CanvasW, BoardLayout.CanvasH);
        AddEdge(new(width, height / 2), height, 0);
        AddEdge(new(width / 2, height), width, 90);
        AddEdge(new(0, height / 2), height, 180);
        AddEdge(new(width / 2, 0), width, 270);

        void AddEdge(Vector2 middle, float length, float turn)
        {
            var edge = new Node("Edge", Board) { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Anchor.Left, Position = middle, Size = new(Reach, length) };
            edge.Rotation = Rotation.Z(turn);
            edge.Add<Picture>(shadow => (shadow.Sprite, shadow.PointerTarget) = (TablePaint.Edge, false));
        }
    }

    static void AddCaptions(Node field)
    {
        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
            foreach (var place in BoardLayout.PlayerSlots())
            {
                var rect = BoardLayout.ForSide(place.Rect, side);
                new Node(place.Label, field).Place(Anchor.BottomLeft, rect.Min, rect.Size).Write(Style.Small, color: Caption, bold: true).Node.Add<LocText>().SetKey(PlaceNames.KeyOf(place.Zone));
            }
    }

    /// <summary>A player's life stands beside the life cards, towards the middle, where both are seen at one glance.</summary>
    void AddLifeCounters()
    {
        const float Size = 76;

        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
        {
            var rect = BoardLayout.ForSide(new(BoardLayout.LifeAreaRect.Max.X + 18, 492, Size, Size), side);
            var heart = new Node($"{side}_LifeCount", Board).Place(Anchor.BottomLeft, rect.Min, rect.Size);
            heart.Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (TablePaint.Heart, false));
            var count = new Node("Count", heart).Stretch(bottom: 8).Write(Style.Title, bold: true);
            // Until the life cards are dealt, a zero would say that the match is lost.
            heart.Active = false;
            heart.Add<LifeCounterView>(counter => (counter.Side, counter.CountText) = (side, count));
        }
    }
}
