using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

public sealed class HintTests
{
    readonly Picture owner = new PanelTable().Layer.Add<Picture>();

    [Fact]
    public void The_most_pressing_instruction_is_shown_for_a_second()
    {
        var (older, later) = (new object(), new object());
        PendingActionView.Show(older, "primero", 10);
        PendingActionView.Show(later, "después", 10);
        PendingActionView.Show(owner, "menos urgente", 5);
        Assert.Equal("después", PendingActionView.Shown);
        PendingActionView.Show(later, "  ", 10);
        Assert.Equal("", PendingActionView.Shown);
        Assert.True(PendingActionView.Flash());
        Assert.Equal("primero", PendingActionView.Shown);
        App.Step(1.1);
        Assert.Equal("", PendingActionView.Shown);
    }

    [Fact]
    public void An_owner_that_is_switched_off_says_nothing_any_more()
    {
        PendingActionView.Show(owner, "hola", 1);
        owner.Enabled = false;
        App.Step();
        owner.Enabled = true;
        Assert.False(PendingActionView.Flash());
    }
}
