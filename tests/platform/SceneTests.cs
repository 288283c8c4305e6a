using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class SceneTests : Fresh
{
    readonly List<string> calls = [];

    public SceneTests()
    {
        foreach (var name in new[] { "Menu", "Board" })
            Scenes.Add(name, () =>
            {
                new Node(name + " root").Add<Probe>(probe => (probe.Calls, probe.Name) = (calls, name + " "));
                calls.Add(name + " built");
            });
        Scenes.Loaded += name => calls.Add(name + " loaded");
    }

    [Fact]
    public void Everything_exists_before_anything_in_a_scene_wakes()
    {
        Scenes.Load("Menu");
        App.Step();
        App.Step();
        Assert.Equal(["Menu built", "Menu created", "Menu enabled", "Menu loaded", "Menu started", "Menu update", "Menu late"], calls);
        Assert.Equal("Menu", Scenes.Current);
    }

    [Fact]
    public void A_scene_that_is_held_back_waits_for_its_release()
    {
        Scenes.Load("Menu");
        App.Step();
        var load = Scenes.LoadHeldBack("Board");
        Assert.Equal(0, load.Progress);
        for (var i = 0; i < 5; i++)
            App.Step();
        Assert.Equal(("Menu", SceneLoad.Ready), (Scenes.Current, load.Progress));
        load.Release();
        App.Step();
        Assert.Equal(("Board", 1f), (Scenes.Current, load.Progress));
        Assert.Null(Scenes.Find("Menu root"));
        Assert.Contains("Menu destroyed", calls);
    }

    [Fact]
    public void What_is_kept_survives_the_change()
    {
        var kept = new Node("Music", Screen);
        Scenes.Keep(kept);
        var lost = new Node("Lost", Screen);
        Scenes.Load("Board");
        App.Step();
        Assert.True(kept.IsAlive() && kept.IsActive);
        Assert.False(lost.IsAlive() || Screen.IsAlive());
        Assert.Throws<ArgumentException>(() => Scenes.Load("Nowhere"));
    }

    [Fact]
    public void Start_hooks_run_around_the_first_scene_and_one_failure_stops_no_other()
    {
        App.Start(
            [
                new(StartPhase.AfterScene, () => calls.Add("after")),
                new(StartPhase.BeforeScene, () => throw new InvalidOperationException("broken")),
                new(StartPhase.BeforeScene, () => calls.Add("before")),
                new(StartPhase.First, () => calls.Add("first")),
            ],
            "Menu");
        Assert.Equal(["first", "before", "Menu built", "Menu created", "Menu enabled", "Menu loaded", "after"], calls);
        Assert.Single(Errors);
    }
}
