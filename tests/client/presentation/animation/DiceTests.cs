using System.Numerics;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.View;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class DiceTests
{
    const double Frame = 0.01;

    readonly PanelTable table = new();
    readonly DiceRollView dice;

    public DiceTests()
    {
        dice = new Node("Dice", table.Layer).Stretch().Add<DiceRollView>();
        App.Step(0);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(4, 4)]
    [InlineData(6, 6)]
    [InlineData(0, 1)]
    [InlineData(9, 6)]
    public void The_rolled_face_looks_at_the_player(int value, int pips)
    {
        var turn = DiceGeometry3D.OnScreen(DiceGeometry3D.Landing(value));
        var mesh = DiceGeometry3D.Shared;
        var side = mesh.Positions.Length / 6;
        // The middle of each side, as it lies on the screen: the nearest one is seen.
        var depths = Enumerable.Range(0, 6).Select(face => Vector3.Transform(mesh.Positions[face * side + side / 2], turn).Z).ToList();
        Assert.Equal(pips, depths.IndexOf(depths.Min()) + 1);
    }

    [Fact]
    public void All_sides_are_closed_and_look_outwards()
    {
        var mesh = DiceGeometry3D.Shared;
        Assert.Equal((25_350, 49_152), (mesh.Positions.Length, mesh.Triangles.Length / 3));
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var (a, b, c) = (mesh.Positions[mesh.Triangles[i]], mesh.Positions[mesh.Triangles[i + 1]], mesh.Positions[mesh.Triangles[i + 2]]);
            var way = Vector3.Cross(b - a, c - a);
            if (way.Length() > 1e-9f) Assert.True(Vector3.Dot(way, mesh.Normals[mesh.Triangles[i]]) > 0 && Vector3.Dot(way, a + b + c) > 0);
        }
    }

    [Fact]
    public void The_lean_die_looks_like_the_whole_one()
    {
        Assert.InRange(DiceGeometry3D.Lean.Triangles.Length, 1, DiceGeometry3D.Shared.Triangles.Length / 2);
        var die = new Node("Die", table.Layer) { Size = new(230) }.Add<DiceVolumeGraphic>();
        die.Pose(Rotation.Euler(35, 40, 10), Color.White);
        using var lean = Renderer.Capture();
        die.Mesh = DiceGeometry3D.Shared;
        using var whole = Renderer.Capture();
        Assert.True(whole.Pixel(960, 540).R > 0.02f);
        for (var y = 480; y < 600; y++)
            for (var x = 900; x < 1020; x++)
                Assert.Equal(whole.Pixel(x, y).R, lean.Pixel(x, y).R, 0.05f);
    }

    [Theory]
    [InlineData(5, 3, "log.die_was")]
    [InlineData(5, 0, "log.die")]
    [InlineData(5, 5, "log.die")]
    public void A_roll_takes_two_and_a_half_seconds_and_says_what_it_is(int value, int natural, string text)
    {
        Clock.Scale = 0;
        var (start, home) = (Clock.UnscaledTime, dice.Box!.Position);
        var roll = table.Run(dice.Show(value, natural));
        Until(() => dice.Caption!.Text != "");
        Assert.Equal(Loc.T(text, value, natural), dice.Caption!.Text);
        Until(() => !roll.IsRunning);
        Assert.InRange(Clock.UnscaledTime - start, 2.45, 2.65);
        Assert.Equal(0, dice.Group!.Alpha);
        Assert.Equal(0, Vector2.Distance(home, dice.Box.Position), 0.01);
    }

    [Fact]
    public void Rolls_wait_for_each_other_and_come_from_both_sides()
    {
        var (first, second) = (table.Run(dice.Show(1, 0)), table.Run(dice.Show(2, 0)));
        App.Step(Frame);
        var left = dice.Box!.Position.X;
        Until(() => !first.IsRunning);
        App.Step(Frame);
        App.Step(Frame);
        Assert.True(second.IsRunning);
        Assert.True(left < 0 && dice.Box.Position.X > 0);
    }

    [Fact]
    public void Switching_the_dice_off_ends_a_roll_at_once()
    {
        var roll = table.Run(dice.Show(3, 0));
        App.Step(0.2);
        dice.Node.Active = false;
        App.Step(Frame);
        Assert.False(roll.IsRunning);
        var next = table.Run(dice.Show(3, 0));
        App.Step(Frame);
        Assert.True(dice.Node.Active && dice.Group!.Alpha == 1 && next.IsRunning);
    }

    static void Until(Func<bool> reached)
    {
        for (var i = 0; !reached(); i++)
        {
            Assert.True(i < 1000);
            App.Step(Frame);
        }
    }
}
