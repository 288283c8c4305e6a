/*
 * Checks how an art is performed: who may use it on whom, how its damage adds up, which events it
 * yields and when it is repeated. The constructor readies a legal attack for each test, and Sing
 * builds a fresh action from it. TryExecute is used where legality matters. Execute is called
 * directly where just the outcome counts, which also lets one attacker perform twice in a test.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Core.CardColor;

namespace VeskaTcg.Tests.Engine.Rules;

public class PlayArtsTests : EngineTest
{
    readonly Duel duel = new();
    /// <summary>
    /// The same object is listed in the attacker's Arts and handed to each action, so action and
    /// card agree on the art.
    /// </summary>
    readonly CardArtText song = new() { Name = "Song", Damage = 50, CostSymbols = [Red] };

    public PlayArtsTests()
    {
        duel.State.CurrentPhase = Phase.Performance;
        Attacker.TopDefinition.Arts = [song];
        Attacker.Cheers(Red);
        // Enough HP to outlast the hits of these tests; a downed target would cut repeats short.
        Target.TopDefinition.Hp = 1000;
    }

    VeskamemStack Attacker => duel.Ana.Stage.Center!;
    VeskamemStack Target => duel.Ben.Stage.Center!;

    PlayArtsAction Sing(VeskamemStack? attacker = null, VeskamemStack? target = null) =>
        new() { Actor = duel.Ana, Attacker = attacker ?? Attacker, Target = target ?? Target, Art = song, Registry = duel.Registry };

    [Fact]
    public void Everything_that_makes_up_the_damage_is_counted_and_told()
    {
        var log = new List<(string?, int, string)>();
        AbilityContext.DamageObserved = (_, ability, _, amount, kind) => log.Add((ability, amount, kind));
        // The ability is registered under "SONG 50+" and still serves the art named "Song": letter
        // case and the printed damage don't count in the match.
        Attacker.TopCard.Art("SONG 50+", damage => damage + 30);
        Attacker.Attach(Duel.Support(SupportSubtype.Tool));
        duel.State.AddArtsBonusUntilEndOfTurn(Attacker, 10);
        // Ben's center counts as every color through turn 3, so the Blue critical applies to her.
        Target.HasAllColorsUntilTurn = 3;
        var arts = Sing();
        (arts.CriticalColor, arts.CriticalBonus) = (Blue, 20);

        Assert.True(duel.Plays.TryExecute(duel.State, arts));

        Assert.Equal(110, Target.DamageTaken);
        // The parts are logged in the order they are added, 50 + 30 + 10 + 20 = 110. The temporary
        // bonus belongs to no ability and is logged without a name.
        Assert.Equal([("Song", 50, "base"), ("Song", 30, "art"), (null, 10, "temporary"), ("Song", 20, "critical")], log);
    }

    [Fact]
    public void Arts_tell_of_their_damage_and_then_of_themselves()
    {
        var told = new List<(GameEventType, int?)>();
        var events = Sing().Execute(duel.State);
        foreach (var evt in events) told.Add((evt.Type, evt.Amount));
        // The damage event comes first. The amount of ArtsPerformed is not damage but the art's
        // ordinal this turn, here 1.
        Assert.Equal([(GameEventType.DamageDealt, 50), (GameEventType.ArtsPerformed, 1)], told);
        Assert.Equal((1, 1), (duel.Ana.ArtsUsedThisTurn, Attacker.LastPerformedArtsOrdinal));
    }

    [Fact]
    public void Center_and_collab_perform_once_each_against_the_opposing_front()
    {
        var (back, other) = (duel.Ana.Adds(Duel.Member()), duel.Ben.Adds(Duel.Member()));
        // Built on the attacker's own definition, so the collab member knows the same song and
        // needs just her own cheer.
        duel.Ana.Stage.Collab = new(duel.Ana.Owns(Attacker.TopDefinition));
        duel.Ana.Stage.Collab.Cheers(Red);
        // The back member gets the art and its cost too, so her position is the one thing that can
        // refuse her.
        back.TopDefinition.Arts = [song];
        back.Cheers(Red);

        Assert.False(duel.Plays.TryExecute(duel.State, Sing(back)));
        Assert.False(duel.Plays.TryExecute(duel.State, Sing(target: other)));
        Assert.True(duel.Plays.TryExecute(duel.State, Sing()));
        Assert.False(duel.Plays.TryExecute(duel.State, Sing()));
        Assert.True(duel.Plays.TryExecute(duel.State, Sing(duel.Ana.Stage.Collab)));
        duel.Ana.ResetPerformancePhaseFlags();
        // The flags were reset just before, so the missing Red cheer is now the reason for the
        // refusal.
        Attacker.Attached.Clear();
        Assert.False(duel.Plays.TryExecute(duel.State, Sing()));
    }

    /// <summary>
    /// With repeats = 1 the art is performed 1 + 1 times. At 50 HP the first hit downs the target
    /// and the pending repeat is dropped. With 99 requested it stops at 21, the first performance
    /// and 20 repeats.
    /// </summary>
    [Theory]
    [InlineData(1000, 1, 2)]
    [InlineData(50, 1, 1)]      // nobody sings for a downed member
    [InlineData(9999, 99, 21)]
    public void An_art_that_may_be_repeated_is_performed_again_at_once(int hp, int repeats, int performed)
    {
        Target.TopDefinition.Hp = hp;
        // The callback runs at each performance and must ask for the repeat anew; it stops asking
        // once the counter is used up.
        Attacker.TopCard.Art("Song", damage => damage, self => self.RepeatArtsPending = repeats-- > 0);
        Sing().Execute(duel.State);
        Assert.Equal(performed * 50, Target.DamageTaken);
    }

    [Fact]
    public void A_player_may_have_one_art_of_a_named_member_repeated()
    {
        (duel.Ana.RepeatArtsOnTurn, duel.Ana.RepeatArtsName) = (3, "Mia");
        Sing().Execute(duel.State);
        Assert.Equal(100, Target.DamageTaken);
        // The first song used up the permission, giving 2 * 50 = 100, so this one adds a single
        // 50.
        Sing().Execute(duel.State);
        Assert.Equal(150, Target.DamageTaken);
    }
}
