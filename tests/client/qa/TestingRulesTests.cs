/*
 * Checks when the testers' switches take effect. Rules reads the five flags anew at each use, so
 * the same comparison shows them after a change of access, a restart, the tutorial or a queue bot.
 */
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;

namespace VeskaTcg.Tests.Client.Qa;

public sealed class TestingRulesTests
{
    readonly TesterDesk desk = new("qa.disableAi", "qa.damageEdit", "qa.repeatBloom", "qa.unlimitedTime");

    static (bool Both, bool Cards, bool Damage, bool Bloom, bool Clock) Rules =>
        (TestingRules.ManualOpponent, TestingRules.CanEditCards, TestingRules.CanAssignDamage, TestingRules.CanRepeatBloom, TestingRules.ClockStopped);

    [Fact]
    public void The_switches_count_for_testers_alone_and_outlast_the_program()
    {
        Assert.Equal((true, true, true, true, true), Rules);
        Assert.NotNull(TestingRules.ChooseOpeningHand);
        TesterAccess.Set(false);
        Assert.Equal((false, false, false, false, false), Rules);
        Assert.Null(TestingRules.ChooseOpeningHand);

        TesterAccess.Set(true);
        // Turns the rules off for the running program only: the restart below reads the switches
        // from disk and finds them on.
        TestingTools.DisableForCapture!();
        Assert.Equal((false, false, false, false, false), Rules);
        TesterDesk.Restart();
        Assert.Equal((true, true, true, true, true), Rules);
        // The constructor switched this on, so a second flip switches it off.
        TesterDesk.Flip("qa.disableAi");
        Assert.Null(TestingRules.ChooseOpeningHand);
    }

    [Fact]
    public void Neither_the_tutorial_nor_a_match_that_looks_online_is_touched()
    {
        TutorialRun.Begin();
        Assert.Equal((false, false, false, false, true), Rules);
        // Ended first, so that the next result comes from the queue bot alone.
        TutorialRun.End();
        QueueBots.Begin(QueueBots.All[0], null, null);
        Assert.Equal((false, false, false, false, false), Rules);
    }
}
