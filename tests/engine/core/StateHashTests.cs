using System.Globalization;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Core;

public class StateHashTests
{
    const string Expected =
        "T3 P1 F0 X-1 3 R0 rng57 dice2\n" +
        "== Ana oshi 1 life-dmg 0 redraw 0 flags 1000 lim 0/1 sup 0 kelviran-down 0 arts-count 0\n" +
        "hand 2:qSD01-005,3:qSD01-011\ndeck \ncheer \nlife 4:C-1d\narch \npower \n" +
        "C 5:qSD01-003,6:qSD01-006 att 7:C-1 dmg 30 hp+ 20 rest lock 0 arts-ordinal 1\nK -\n" +
        "B0 8:qSD01-004d att  dmg 0 hp+ 0 lock 4 skip-reset arts-ordinal 0\n" +
        "== José oshi 0 life-dmg 0 redraw 0 flags 0000 lim 0/1 sup 0 kelviran-down 0 arts-count 0\n" +
        "hand \ndeck \ncheer \nlife \narch \npower \nC -\nK -\n" +
        "cost 5 0 1\ncost 8 0 0\nuse -2:a=2\nuse -1:z=1\nuse 5:B=1\nuse 5:b=0\nres \n";

    [Theory]
    [InlineData("")]
    [InlineData("sv-SE")]
    public void The_text_of_a_match_is_the_same_on_every_device(string culture)
    {
        CultureInfo.CurrentCulture = new CultureInfo(culture);
        var state = SomeMatch();
        Assert.Equal(Expected, StateHash.Describe(state));
        Assert.Equal("7b1aee872dcce553a019323c569f2e407b8b414eb54bb6121320faa71e924ac7", StateHash.Compute(state));
    }

    static GameState SomeMatch()
    {
        CardInstance.ResetInstanceIdCounter();
        Player ana = new() { Name = "Ana", OshiSkillUsedThisTurn = true }, jose = new() { Name = "José" };
        var state = new GameState
        {
            Player1 = ana,
            Player2 = jose,
            TurnNumber = 3,
            TurnPlayerIndex = 1,
            CurrentPhase = Phase.Main,
            Rng = new DiceRandom(1) { Calls = 57, Rolls = 2 },
        };
        ana.Oshi = ana.Card("qSD01-001");
        ana.Hand.PlaceOnTop(ana.Card("qSD01-005"));
        ana.Hand.PlaceOnTop(ana.Card("qSD01-011"));
        ana.Life.PlaceOnTop(ana.Card("C-1", CardType.Cheer, faceUp: false));
        var center = VeskamemStack.Create(ana.Card("qSD01-003"), faceUp: true);
        center.Cards.Add(ana.Card("qSD01-006"));
        center.Attached.Add(ana.Card("C-1", CardType.Cheer));
        (center.DamageTaken, center.HpBonus, center.Resting, center.LastPerformedArtsOrdinal) = (30, 20, true, 1);
        ana.Stage.Center = center;
        var back = VeskamemStack.Create(ana.Card("qSD01-004"), faceUp: false);
        (back.RestingLockedUntilTurn, back.SkipNextReset) = (4, true);
        ana.Stage.Back.Add(back);
        state.AddColorlessReductionUntilEndOfTurn(center, 1);
        var counted = center.Cards[0];
        state.IncrementUsage(counted, "b");
        state.AbilityUsageCounts[(counted.InstanceId, "b")] = 0;
        state.IncrementUsage(counted, "B");
        state.IncrementPlayerUsage(ana, "z");
        state.IncrementPlayerUsage(jose, "a");
        state.IncrementPlayerUsage(jose, "a");
        return state;
    }
}
