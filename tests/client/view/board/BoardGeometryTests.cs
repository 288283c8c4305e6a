using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.View;

public sealed class BoardGeometryTests
{
    [Theory]
    [InlineData(880, 371, 160, 224, 880, 605)]    // center
    [InlineData(1150, 371, 160, 224, 610, 605)]   // oshi
    [InlineData(300, 320, 140, 250, 1480, 630)]   // life
    public void The_opponents_half_mirrors_the_players(float x, float y, float width, float height, float mirroredX, float mirroredY)
    {
        var rect = new Rect(x, y, width, height);
        Assert.Equal(new(mirroredX, mirroredY, width, height), BoardLayout.Mirror(rect));
        Assert.Equal(rect, BoardLayout.Mirror(BoardLayout.Mirror(rect)));
    }

    [Fact]
    public void Five_back_places_stand_around_the_middle() =>
        Assert.Equal([720, 840, 960, 1080, 1200], BoardLayout.PlayerSlots().Where(slot => slot.Zone == ZoneId.Back).Select(slot => slot.Rect.Center.X));

    [Theory]
    [InlineData(0, null, null)]
    [InlineData(1, 470f, 470f)]
    [InlineData(6, 470f, 320f)]
    [InlineData(11, 470f, 320f)]
    public void Life_cards_always_fit_their_area(int count, float? first, float? last)
    {
        var rects = BoardLayout.LifeCardRects(count);
        Assert.Equal(count, rects.Count);
        Assert.Equal(first, rects.Count == 0 ? null : rects[0].Y);
        Assert.Equal(last, rects.Count == 0 ? null : rects[^1].Y);
    }

    [Theory]
    [InlineData(1060, 4, 10, 1, -45, 13.877, 0.778)]
    [InlineData(1060, 0, 10, 1, -405, 4, 7)]
    [InlineData(1060, 0, 1, 1.2, 0, 18, 0)]
    [InlineData(120, 3, 5, 1, 0, 10, -3)]           // too narrow: all on one place
    public void The_hand_fans_out(float width, int index, int count, float scale, float x, float y, float tilt)
    {
        HandFanLayout.Pose(new(width, 140), index, count, out var position, out var rotation, scale);
        Assert.Equal(x, position.X, 0.01);
        Assert.Equal(y, position.Y, 0.01);
        Assert.Equal(tilt, rotation, 0.001);
    }

    [Fact]
    public void A_place_is_known_by_the_low_byte_of_its_index() =>
        Assert.Equal(BoardView.Key(PlayerSide.Opponent, ZoneId.Back, 0), BoardView.Key(PlayerSide.Opponent, ZoneId.Back, 256));

    [Theory]
    [InlineData(1440, 1080, 0.75, 0, -180, 1920, 1440)]
    [InlineData(2400, 1080, 1, -240, 0, 2400, 1080)]
    [InlineData(1366, 768, 0.7111, -0.44, 0, 1920.9, 1080)]
    public void The_whole_board_fits_any_screen(int width, int height, float scale, float x, float y, float seenWidth, float seenHeight)
    {
        var (board, fitter) = Fitted(width, height);
        Assert.Equal(scale, board.Scale.X, 0.001);
        Near(new(x, y, seenWidth, seenHeight), fitter.ViewportDesignRect);
        Near(new(0, 0, 1920, 1080), fitter.SafeAreaDesignRect);
    }

    [Fact]
    public void On_a_phone_the_backgrounds_cover_what_lies_beside_the_board()
    {
        MobileUi.Force = true;
        App.Begin(new() { Screen = new(2400, 1080) });
        App.Screen.Resize(2400, 1080, new(80, 0, 2320, 1080));
        var area = new Node("Area");
        area.Size = new(2400, 1080);
        var board = new Node("Board", area);
        var background = new Node("Background", board);
        background.Add<Picture>();
        var small = new Node("Dim", board) { Size = new(1800, 1080) };
        small.Add<Picture>();
        var dim = new Node("Dim", new Node("Dialog", board)) { Size = new(1920, 1080) };
        dim.Add<Picture>();
        var fitter = board.Add<BoardFitter>();

        Near(new(-160, 0, 2320, 1080), fitter.SafeAreaDesignRect);
        Assert.Equal(new Vector2(2400, 1350), background.Size);
        Assert.Equal(new Vector2(2400, 1080), dim.Size);
        Assert.Equal(new Vector2(1800, 1080), small.Size);
    }

    static (Node Board, BoardFitter Fitter) Fitted(int width, int height)
    {
        App.Begin(new() { Screen = new(width, height) });
        var area = new Node("Area") { Size = new(width, height) };
        var board = new Node("Board", area);
        return (board, board.Add<BoardFitter>());
    }

    static void Near(Rect expected, Rect actual)
    {
        Assert.Equal(expected.X, actual.X, 0.1);
        Assert.Equal(expected.Y, actual.Y, 0.1);
        Assert.Equal(expected.Width, actual.Width, 0.1);
        Assert.Equal(expected.Height, actual.Height, 0.1);
    }
}
