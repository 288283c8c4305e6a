using System.Collections;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class PresentationSequenceTests
{
    readonly PresentationSequence sequence = new();
    readonly List<string> told = [];

    public PresentationSequenceTests()
    {
        App.Begin();
        sequence.Started += shown => told.Add("+" + shown.Action);
        sequence.Completed += shown => told.Add("-" + shown.Action);
    }

    [Fact]
    public void What_concerns_the_same_card_comes_one_after_the_other()
    {
        Play("a", ["card:7"]);
        Play("b", ["card:7", "card:9"]);
        Play("c", ["card:9"]);
        Play("d", ["card:1"]);
        Assert.Equal(["+a", "+d"], told);
        App.Step(1);
        Assert.Equal(["+a", "+d", "-a", "+b", "-d"], told);
        for (var i = 0; i < 4; i++) App.Step(1);
        Assert.Equal(["-b", "+c", "-c"], told.Skip(5));
        Assert.Equal(0, sequence.PendingCount);
    }

    [Fact]
    public void What_has_nothing_to_show_is_over_in_the_same_frame()
    {
        Routines.Start(sequence.Run(Event("draw"), ["card:1"], () => null, () => told.Add("clean")));
        Assert.Equal(["+draw", "clean", "-draw"], told);
        Assert.Equal(0, sequence.PendingCount);
    }

    [Fact]
    public void A_presentation_that_fails_is_skipped_and_the_match_goes_on()
    {
        sequence.Started += _ => throw new InvalidOperationException("observer");
        Routines.Start(sequence.Run(Event("draw"), null, () => throw new InvalidOperationException("renderer"), null));
        Routines.Start(sequence.Run(Event("fly"), null, Failing, null));
        Assert.Equal(["+draw", "-draw", "+fly", "-fly"], told);
        Assert.Equal(
            ["[Presentation] Observer: observer", "[Presentation] Renderer failed: renderer", "[Presentation] Observer: observer", "[Presentation] Skipping failed effect: step"],
            Log.Lines.Select(line => line.Text));
    }

    [Fact]
    public void Cancelling_cleans_everything_up_once_and_at_once()
    {
        var clean = 0;
        Routines.Start(sequence.Run(Event("a"), ["x"], Shown, () => clean++));
        Routines.Start(sequence.Run(Event("b"), ["x"], Shown, () => clean++));
        sequence.CancelAll();
        Assert.Equal((0, 2), (sequence.PendingCount, clean));
        App.Step(2);
        Assert.Equal(2, clean);
        Assert.Equal(["+a"], told);
    }

    [Fact]
    public void Nobody_learns_a_hidden_card_and_only_the_last_are_remembered()
    {
        for (var i = 0; i < 300; i++)
            Routines.Start(sequence.Run(sequence.Capture("draw", "qSD01-001", 12, "deck", "hand", 1, default, default, PresentationVisibility.Hidden), null, null, null));
        Assert.Equal((256, 45L, 300L), (sequence.History.Length, sequence.History[0].Id, sequence.History[^1].Order));
        Assert.All(sequence.History, shown => Assert.Equal(("", 0), (shown.Source, shown.Instance)));
    }

    void Play(string action, string[] resources) => Routines.Start(sequence.Run(Event(action), resources, Shown, null));

    PresentationOccurrence Event(string action) =>
        sequence.Capture(action, action, 1, "deck", "hand", 1, default, default, PresentationVisibility.Public);

    static IEnumerator Shown()
    {
        yield return Wait.Seconds(1);
    }

    static IEnumerator Failing()
    {
        yield return Enumerable.Range(1, 1).Select(int (_) => throw new InvalidOperationException("step")).GetEnumerator();
    }
}
