/*
 * Builds what lies still beneath the cards: the dark room, the board root with its fitter, the
 * background and the painted field with its captions. BuildSurface assigns Board, under which
 * AddLifeCounters hangs its nodes, so it has to run first.
 */
using System.Numerics;
using VeskaTCG.Board;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

// The table: what lies under the cards.
public sealed partial class BoardScene
{
    const string Backdrop = "ui/menu_bg.png";

    static readonly Color Caption = new(0.86f, 0.9f, 1, 0.42f);

    void BuildSurface()
    {
        // Beyond the board, on wide and high screens, the room goes on in the dark.
        new Node("Room", Node).Stretch().Add<Picture>(room => (room.Sprite, room.PointerTarget) = (TablePaint.Room, false));
        Board = new Node("BoardRoot", Node);
        Board.Add<BoardFitter>();
        // The name matters: BoardFitter picks out its background layers by it.
        var background = Layer("Background");
        background.Add<Picture>(picture => (picture.Color, picture.PointerTarget) = (Style.Night, false));
        background.Add<DiskImage>(image => image.RelativePath = Backdrop);
        var field = Layer("Field");
        field.Add<Picture>(picture => (picture.Sprite, picture.PointerTarget) = (TablePaint.Field, false));
        AddCaptions(field);
    }

    static void AddCaptions(Node field)
    {
        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
            foreach (var place in BoardLayout.PlayerSlots())
            {
                // PlayerSlots is written for one side and ForSide carries a place over to the
                // other. TablePaint cuts its sockets from the same rectangles, so captions and
                // sockets move together.
                var rect = BoardLayout.ForSide(place.Rect, side);
                new Node(place.Label, field).Place(Anchor.BottomLeft, rect.Min, rect.Size).Write(Style.Small, color: Caption, bold: true);
            }
    }

    void AddLifeCounters()
    {
        foreach (var side in new[] { PlayerSide.Player, PlayerSide.Opponent })
        {
            // Measured once, 44 units in from LeftX and 52 by 24 in size, then carried to either
            // side like the slots.
            var rect = BoardLayout.ForSide(new(BoardLayout.LeftX + 44, 574, 52, 24), side);
            var node = new Node($"{side}_LifeCount", Board).Place(Anchor.BottomLeft, rect.Min, rect.Size);
            var count = node.Write(26, bold: true);
            node.Add<LifeCounterView>(counter => (counter.Side, counter.CountText) = (side, count));
        }
    }
}
