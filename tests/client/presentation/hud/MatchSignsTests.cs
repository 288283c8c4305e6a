using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.View;
using VeskaTCG.Board;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

/// <summary>The phase that is announced, and the bonus of a declared art.</summary>
public sealed class MatchSignsTests
{
    readonly BoardOnScreen board = new();

    [Fact]
    public void A_new_phase_cuts_the_last_announcement_short()
    {
        var banner = board.Scene.PhaseBanner;
        var (group, box) = (banner.Get<Group>()!, banner.Node.Find("Box")!);
        banner.Announce("Main", Phase.Main);
        App.Step(0.9);
        Assert.Equal((1, true), (group.Alpha, Math.Abs(box.Position.X) <= 45));
        banner.Announce("End", Phase.End);
        Assert.Equal((0, 1250), (group.Alpha, box.Position.X));
        Assert.Equal("End", banner.Node.GetInChildren<Label>()!.Text);
        for (var i = 0; i < 130; i++) App.Step();
        Assert.Equal(0, group.Alpha);
        Assert.False(group.BlocksPointer);
    }

    [Theory]
    [InlineData(20, "+20")]
    [InlineData(-10, "-10")]
    [InlineData(0, null)]
    public void The_bonus_of_an_art_stands_on_the_attacker(int bonus, string? text)
    {
        var member = board.At(PlayerSide.Player, ZoneId.Center)!;
        var badge = DeclaredArtBonusView.Show(member, bonus);
        Assert.Equal(text, badge?.Get<Label>()?.Text);
        if (badge is null) return;
        Assert.Equal((0, 1.35f), (badge.Get<Group>()!.Alpha, badge.Node.Scale.X));
        App.Step(0.2);
        App.Step();
        Assert.InRange(badge.Get<Group>()!.Alpha, 0.8f, 1);
        badge.Close();
        badge.Close();
        Assert.Null(member.Node.Find("DeclaredArtsBonus"));
    }
}
