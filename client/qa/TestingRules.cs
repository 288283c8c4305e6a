using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTCG.Online;
using VeskaTCG.Tutorial;

namespace VeskaTCG.Qa;

/// <summary>How a tester's switches change a match. They never touch one against somebody else, nor the tutorial.</summary>
public static class TestingRules
{
    /// <summary>Lets the tester pick an opening hand, after the first seven cards are drawn.</summary>
    public static Func<Player, IEnumerator>? ChooseOpeningHand { get; set; }

    /// <summary>The same, for both sides of a match that the tester plays alone.</summary>
    public static Func<Player, IEnumerator>? ManualOpeningHand { get; set; }

    public static bool UnlimitedTime { get; set; }

    /// <summary>The tester says who goes first, without a round of rock, paper, scissors.</summary>
    public static bool SkipRockPaperScissors { get; set; }

    /// <summary>The tester wants to play the opponent's side.</summary>
    public static bool DisableOpponentAi { get; set; }
    public static bool CardEditing { get; set; }
    public static bool DamageEditing { get; set; }
    public static bool RepeatBloom { get; set; }

    /// <summary>Somebody else plays, or is said to.</summary>
    public static bool LooksOnline => MatchSession.Active || QueueBots.Active;

    public static bool ClockStopped => TutorialRun.Active || UnlimitedTime && !LooksOnline;

    /// <summary>The tester plays both sides.</summary>
    public static bool ManualOpponent => DisableOpponentAi && CanChangeMatch;

    public static bool CanEditCards => (CardEditing || DisableOpponentAi) && CanChangeMatch;
    public static bool CanAssignDamage => DamageEditing && CanChangeMatch;
    public static bool CanRepeatBloom => RepeatBloom && CanChangeMatch;

    internal static bool CanChangeMatch => TestingTools.Available && !LooksOnline && !TutorialRun.Active;
}
