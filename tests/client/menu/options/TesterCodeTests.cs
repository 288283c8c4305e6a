using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Menu;

public sealed class TesterCodeTests
{
    readonly MainMenuController menu;
    readonly TesterCodeRow row;

    public TesterCodeTests()
    {
        GameFiles.Begin(new());
        TesterAccess.Reload();
        TestingTools.Open = static () => { };
        var root = new Node("Options");
        root.Add<Canvas>();
        menu = root.Add<MainMenuController>(menu => menu.NoticeText = new Node("Notice", root).Add<Label>());
        row = TesterCodeRow.Create(new Node("Row", root), menu);
        App.Step();
    }

    public static TheoryData<GateResult, string, bool> Answers => new()
    {
        { GateResult.Allowed(tester: true), "tester_code.ok", true },
        { GateResult.Allowed(), "tester_code.invalid", false },
        { GateResult.Blocked("unknown"), "tester_code.invalid", false },
        { GateResult.Unreachable(), "gate.offline", false },
    };

    [Theory]
    [MemberData(nameof(Answers))]
    public void Only_a_testers_code_opens_the_tools(GateResult result, string said, bool granted)
    {
        row.Answer("ABC", result);
        Assert.Equal((Loc.T(said), granted), (menu.NoticeText!.Text, TesterAccess.Granted));
        Assert.Equal(granted ? "ABC" : "", GateConfig.TesterCode);
        Assert.Equal((granted, !granted), (row.TesterGroup!.Active, row.CodeGroup!.Active));
    }

    [Fact]
    public void Who_gives_the_code_back_may_enter_another()
    {
        row.Answer("ABC", GateResult.Allowed(tester: true));
        row.Forget();
        Assert.False(TesterAccess.Granted);
        Assert.Equal("", GateConfig.TesterCode);
        Assert.True(row.CodeGroup!.Active);
    }
}
