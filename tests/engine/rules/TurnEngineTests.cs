/*
 * Checks the course of a turn: its phases, the loss by an empty deck, the reset of members and the
 * passing of the turn. PlayTurn is run whole for the first two, while RunResetPhase and the static
 * helpers of TurnEngine are called alone for the details. Everything that lasts from one step to
 * the next lies in duel.State and its players, which the tests prepare first and compare
 * afterwards.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Rules;

public class TurnEngineTests : EngineTest
{
    readonly Duel duel = new();

    /// <summary>
    /// A new engine at each use; two resets in one test still belong together, because the flags
    /// lie on the members.
    /// </summary>
    TurnEngine Turns => new(duel.Registry);

    /// <summary>
    /// The first turn of the match has neither a reset nor a performance step.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { Phase.Draw, Phase.Cheer, Phase.Main, Phase.End })]
    [InlineData(2, new[] { Phase.Reset, Phase.Draw, Phase.Cheer, Phase.Main, Phase.Performance, Phase.End })]
    public void A_turn_runs_through_its_phases_and_passes(int turn, Phase[] phases)
    {
        var seen = new List<Phase>();
        // The trigger sits on Ben's oshi but hears the phases of Ana's turn, and notes each one as
        // it starts.
        duel.Ben.Oshi.When(GameEventType.PhaseStarted, state => seen.Add(state.CurrentPhase));
        duel.State.TurnNumber = turn;
        // The deck needs this one card, or the turn would end in the draw step with a loss.
        var drawn = duel.Ana.Deck.Put(duel.Ana.Owns(Duel.Member()));
        var cheer = duel.Ana.CheerDeck.Put(duel.Ana.Owns(Duel.Cheer(CardColor.Red)));

        Turns.PlayTurn(duel.State);

        Assert.Equal(phases, seen);
        Assert.Equal([drawn], duel.Ana.Hand.Cards);
        Assert.Equal([cheer], duel.Ana.Stage.Center!.Attached);
        // Turn 1 becomes 2, and the turn passes from index 0, Ana, to index 1, Ben.
        Assert.Equal((turn + 1, 1), (duel.State.TurnNumber, duel.State.TurnPlayerIndex));
    }

    /// <summary>
    /// The decks are empty from the start. The player whose turn it is loses, and the phase stays
    /// at Draw because the turn stops there.
    /// </summary>
    [Theory]
    [InlineData(0, GameResult.Player2Wins)]
    [InlineData(1, GameResult.Player1Wins)]
    public void Who_must_draw_from_an_empty_deck_loses(int player, GameResult result)
    {
        duel.State.TurnPlayerIndex = player;
        Turns.PlayTurn(duel.State);
        Assert.Equal((result, Phase.Draw), (duel.State.Result, duel.State.CurrentPhase));
    }

    [Fact]
    public void Members_stand_up_unless_something_holds_them()
    {
        VeskamemStack normal = duel.Ana.Adds(Duel.Member()), skips = duel.Ana.Adds(Duel.Member()), locked = duel.Ana.Adds(Duel.Member());
        var collab = duel.Ana.Stage.Collab = new(duel.Ana.Owns(Duel.Member()));
        // The collab member is left standing, so her resting below can come only from her return
        // to the back.
        foreach (var member in duel.Ana.Stage.Back) member.Resting = true;
        skips.SkipNextReset = true;
        locked.RestingLockedUntilTurn = 3;

        Turns.RunResetPhase(duel.State);
        Assert.Equal([normal, skips, locked, collab], duel.Ana.Stage.Back);
        // In order: normal stands up, skips misses this one reset, locked is held through turn 3,
        // and the former collab member rests on her return.
        Assert.Equal([false, true, true, true], duel.Ana.Stage.Back.Select(member => member.Resting));

        // Turn 5 is Ana's next when turns alternate. The skip was used up by the first reset and
        // the lock ended with turn 3, so all four stand.
        duel.State.TurnNumber = 5;
        Turns.RunResetPhase(duel.State);
        Assert.All(duel.Ana.Stage.Back, member => Assert.False(member.Resting));
    }

    /// <summary>
    /// Three things can keep her standing: her name on the player's list, the card qBP09-020
    /// itself, or qBP03-039 together with the right name. The row with qBP03-039 and Mia shows that
    /// this number alone is not enough.
    /// </summary>
    [Theory]
    [InlineData("test", "Mia", true)]
    [InlineData("test", "Zoe", false)]
    [InlineData("qBP09-020", "Mia", false)]
    [InlineData("qBP03-039", "Mia", true)]
    [InlineData("qBP03-039", "Relquara Ralbrino", false)]
    public void A_member_rests_after_her_collab_with_few_exceptions(string number, string name, bool rests)
    {
        duel.Ana.NoRestInResetNames.Add("Zoe");
        duel.Ana.Stage.Center!.TopDefinition.Name = name;
        var member = new VeskamemStack(duel.Ana.Owns(Duel.Member(name, number: number)));
        Assert.Equal(rests, TurnEngine.RestsAfterCollabReturn(duel.Ana, member));
    }

    [Fact]
    public void An_empty_center_is_filled_by_a_standing_member()
    {
        duel.Ana.Stage.Center = null;
        // The resting member comes first in Back, so taking simply the first one would fail here.
        var (resting, standing) = (duel.Ana.Adds(Duel.Member()), duel.Ana.Adds(Duel.Member()));
        resting.Resting = true;
        TurnEngine.RecenterIfEmpty(duel.Ana);
        Assert.Same(standing, duel.Ana.Stage.Center);
        Assert.Equal([resting], duel.Ana.Stage.Back);
    }

    /// <summary>
    /// An extra turn for index 0, whose turn is ending, keeps the turn there and is cleared. One
    /// for index 1 stays stored while the turn passes normally. The turn number rises from 3 to 4
    /// in each case, so an extra turn counts as a turn of its own.
    /// </summary>
    [Theory]
    [InlineData(null, 1, null)]
    [InlineData(0, 0, null)]
    [InlineData(1, 1, 1)]   // Ben's extra turn waits until his own turn ends
    public void An_extra_turn_keeps_the_turn_player(int? extra, int next, int? left)
    {
        duel.State.ExtraTurnPlayerIndex = extra;
        TurnEngine.AdvanceTurn(duel.State);
        Assert.Equal((next, left, 4), (duel.State.TurnPlayerIndex, duel.State.ExtraTurnPlayerIndex, duel.State.TurnNumber));
    }
}
