using System.Collections;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Qa;

/// <summary>The testers' switches. All are off for everyone else.</summary>
public static class TestingRules
{
    public static bool CanRepeatBloom => false;
    public static bool ClockStopped => Tutorial.TutorialRun.Active;

    /// <summary>The tester says who goes first, without a round of rock, paper, scissors.</summary>
    public static bool SkipRockPaperScissors => false;

    /// <summary>The computer does not play; the tester moves both sides.</summary>
    public static bool DisableOpponentAi => false;

    /// <summary>The tester plays the opponent by hand.</summary>
    public static bool ManualOpponent => false;
    public static Func<Player, IEnumerator>? ChooseOpeningHand { get; set; }
    public static Func<Player, IEnumerator>? ManualOpeningHand { get; set; }
}
