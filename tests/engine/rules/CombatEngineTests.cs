/*
 * Checks what damage, healing and dice come to once guards and replacement effects have been
 * applied. The damage tests go through Hit, in which Ana's center strikes Ben's center or another
 * given target, and compare the returned event with the damage stored on the stack. Effects are
 * hung on an oshi or written into card and player fields before the hit, because they are read
 * while it is resolved. The two nested classes answer for a player and record shown dice, and must
 * be in place before the call that consults them.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Tests.Engine.Rules;

public class CombatEngineTests : EngineTest
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so no row sees another's damage or spent
    /// guards. The duel starts on turn 3, which is why guards that last for a turn are given a 3.
    /// </summary>
    readonly Duel duel = new();

    /// <summary>
    /// Looked up at each use, so it follows whoever is center at that moment.
    /// </summary>
    VeskamemStack Attacker => duel.Ana.Stage.Center!;
    VeskamemStack Target => duel.Ben.Stage.Center!;

    GameEvent Hit(int amount, bool special = false, VeskamemStack? target = null) =>
        CombatEngine.DealDamage(duel.State, duel.Registry, target ?? Target, amount, Attacker, "Song", special);

    [Fact]
    public void The_defender_answers_for_her_own_oshi()
    {
        Player? asked = null;
        // ChooserNow is read inside the callback, while the question is still open.
        CardChoice.Source = new Answers(() => asked = CardChoice.ChooserNow);
        duel.Ben.Oshi.Replaces(GameEventType.DamageDealt, evt => CardChoice.Confirm(duel.Ben.Oshi, "Prevent it?") ? evt.WithAmount(0) : evt);

        // The attacker's card is made the acting one first. Ben must still be the one asked,
        // because the replacement belongs to his oshi. Exit takes back what Enter returned, so the
        // two calls go in pairs around the hit.
        var previous = AbilityContext.Enter(Attacker.TopCard, duel.State, "Song");
        Hit(50);
        AbilityContext.Exit(previous);

        Assert.Same(duel.Ben, asked);
        Assert.Equal(0, Target.DamageTaken);
        // A hit reduced to 0 still records the card it came from.
        Assert.Same(Attacker.TopCard, Target.LastDamageOriginCard);
    }

    [Fact]
    public void A_replacement_can_turn_damage_to_another_member_and_is_told_in_the_log()
    {
        var friend = duel.Ben.Adds(Duel.Member("Friend"));
        var log = new List<(VeskamemStack, int, string)>();
        AbilityContext.DamageObserved = (_, _, target, amount, kind) => log.Add((target, amount, kind));
        duel.Ben.Oshi.Replaces(GameEventType.DamageDealt, evt =>
        {
            // The target is changed on the event itself, while the new amount travels in the
            // returned event. Both must be honoured: 50 - 70 = -20 goes to the friend and counts
            // as 0.
            evt.Veskamem = friend;
            return evt.WithAmount(evt.Amount - 70);
        });

        var dealt = Hit(50);

        Assert.Equal((0, 0), (Target.DamageTaken, friend.DamageTaken));
        Assert.Same(Attacker, friend.LastDamageSource);
        Assert.Equal((0, "Song", Attacker), (dealt.Amount, dealt.SkillOrArtName, dealt.Source));
        // The log gets the whole change made by the replacement, -20 - 50 = -70, and not the -50
        // that is left after the floor at 0.
        Assert.Equal([(friend, -70, "replacement")], log);
    }

    [Fact]
    public void A_guard_against_the_first_arts_is_spent_on_the_center_only_once_and_never_on_special_damage()
    {
        var back = duel.Ben.Adds(Duel.Member());
        // Both members get the same guard of 30 for this turn, so a difference between them can
        // come only from their position.
        foreach (var member in new[] { Target, back }) (member.DamageReductionNextTurnFirstArts, member.DamageReductionTurn) = (30, 3);

        Hit(10, special: true);
        Hit(50);
        Hit(10);
        Hit(50, target: back);

        // Center: special 10 in full without spending the guard, then 50 - 30 = 20, then 10 in
        // full since the guard is gone. The back member takes all 50.
        Assert.Equal((10 + 20 + 10, 50), (Target.DamageTaken, back.DamageTaken));
    }

    /// <summary>
    /// The rows for qBP09-017 and qBP09-069 take off 30 and 50, never going below 0 (20 becomes 0).
    /// The qBP09-088 rows show a threshold instead: 190 passes whole and 200 is stopped entirely.
    /// The last two show that the player's guard of 40 depends on the target's name.
    /// </summary>
    [Theory]
    [InlineData("qBP09-017", "Mia", 50, 20)]
    [InlineData("qBP09-017", "Mia", 20, 0)]
    [InlineData("qBP09-069", "Mia", 80, 30)]    // the attacker holds seven cards
    [InlineData("qBP09-088", "Mia", 190, 190)]
    [InlineData("qBP09-088", "Mia", 200, 0)]
    [InlineData("test", "Pivolant", 50, 10)]    // hit by a first-level member
    [InlineData("test", "Mia", 50, 50)]
    public void Printed_guards_reduce_arts_but_not_special_damage(string number, string name, int amount, int taken)
    {
        (Target.TopDefinition.CardNumber, Target.TopDefinition.Name) = (number, name);
        Attacker.TopDefinition.BloomLevel = BloomLevel.First;
        duel.Ben.Oshi.Definition.Name = "Sendoril Gildrova";
        (duel.Ben.VarvonelDamageReductionTurn, duel.Ben.VarvonelDamageReductionAmount) = (3, 40);
        for (var i = 0; i < 7; i++) duel.Ana.Holds(Duel.Member());

        Assert.Equal(taken, Hit(amount).Amount);
        Assert.Equal(taken, Target.DamageTaken);
        // Special damage comes through in full in each row, with the same guards still set up.
        Assert.Equal(amount, Hit(amount, special: true).Amount);
    }

    [Theory]
    [InlineData(Phase.Main, true, 0)]
    [InlineData(Phase.Main, false, 40)]
    [InlineData(Phase.Performance, true, 40)]
    public void A_resting_Apsorin_is_guarded_outside_the_performance_step(Phase phase, bool resting, int taken)
    {
        duel.State.CurrentPhase = phase;
        // The guard comes from the card in collab and covers another member at the back. Unlike
        // the printed guards above, it stops special damage too. Each of the last two rows drops
        // one condition, and the 40 comes through.
        duel.Ben.Stage.Collab = new(duel.Ben.Owns(Duel.Member(number: "qBP08-024")));
        var guarded = duel.Ben.Adds(Duel.Member("Apsorin"));
        guarded.Resting = resting;

        Assert.Equal(taken, Hit(40, special: true, guarded).Amount);
    }

    [Fact]
    public void Healing_stops_at_no_damage_but_tells_what_was_asked_for()
    {
        Target.DamageTaken = 30;
        // The event reports the 50 requested although just 30 could be healed, so its amount can't
        // be used as the damage removed.
        Assert.Equal(50, CombatEngine.RestoreHp(Target, 50, null).Amount);
        Assert.Equal(0, Target.DamageTaken);
    }

    [Fact]
    public void A_die_is_shown_as_it_fell_and_again_when_something_changed_it()
    {
        var shown = new Dice();
        DiceRoll.Observer = shown;
        duel.Ana.Oshi.Replaces(GameEventType.DieRolled, evt => evt.WithAmount(evt.Amount + 2));

        var (result, _) = CombatEngine.RollDie(duel.State, duel.Registry, Attacker);
        duel.Ana.DoubleZelvantoDiceThisTurn = true;
        Attacker.TopDefinition.Name = "Lomerin";
        // The replacement works before the doubling: (1 + 2) * 2 = 6. The other order would give 1
        // * 2 + 2 = 4.
        var (doubled, _) = CombatEngine.RollDie(duel.State, duel.Registry, Attacker);

        // The match's first dice are 1 and 1.
        Assert.Equal((3, 6), (result, doubled));
        // Each roll is shown twice, first as it fell and then with its changed value beside the
        // natural 1.
        Assert.Equal([(1, 1), (3, 1), (1, 1), (6, 1)], shown.Seen);
        // Four showings but two rolls: a changed value must not use up another random number.
        Assert.Equal(2, ((DiceRandom)duel.State.Rng).Rolls);
    }

    sealed class Dice : IDiceObserver
    {
        public List<(int, int)> Seen { get; } = [];
        public void Rolled(int value, int natural) => Seen.Add((value, natural));
    }

    /// <summary>
    /// Says yes to each yes-or-no question after running the callback, and gives null, no answer,
    /// for card picks.
    /// </summary>
    sealed class Answers(Action asked) : IChoiceSource
    {
        public CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason) => null;

        public IReadOnlyList<CardInstance>? PickMany(
            IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
            Func<IReadOnlyList<CardInstance>, bool>? accept, string reason) => null;

        public bool? Confirm(CardInstance? source, string question)
        {
            asked();
            return true;
        }
    }
}
