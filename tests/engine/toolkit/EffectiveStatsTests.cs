/*
 * Checks the values and rules that are worked out from abilities in play: arts bonuses, HP,
 * special damage and which targets an art may hit. Ana's center is the attacker or the source and
 * Ben's stage the other side. Tests write abilities onto a card through ScriptedCard or a numeric
 * key and then ask EffectiveStats, SpecialDamage or ArtsRules for the outcome. The nested classes
 * are the smallest abilities that exercise each rule.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class EffectiveStatsTests : EngineTest
{
    readonly Duel duel = new();

    VeskamemStack Center => duel.Ana.Stage.Center!;
    GameState State => duel.State;

    /// <summary>
    /// Case, punctuation and a trailing damage figure with a plus are ignored. Two missing names
    /// are not the same art.
    /// </summary>
    [Theory]
    [InlineData("Destiny Song", "Destiny Song\u3000100+", true)]
    [InlineData("Oh, Hi", "oh hi 10+", true)]
    [InlineData("Oh, Hi", "Oh, Ho", false)]
    [InlineData("Take 5", "Take", false)]      // a number without a plus belongs to the name
    [InlineData(null, null, false)]
    public void One_art_has_several_spellings(string? a, string? b, bool same) => Assert.Equal(same, EffectiveStats.SameArt(a, b));

    /// <summary>
    /// ForSong gives 10 times the turn number, which is 30 here. "Song" gets 20 + 30 = 50, "Dance"
    /// just the general 20, and a query that names no art counts both.
    /// </summary>
    [Theory]
    [InlineData("Song", 50)]
    [InlineData("Dance", 20)]
    [InlineData(null, 50)]
    public void A_bonus_for_one_art_counts_for_that_art(string? art, int expected)
    {
        ScriptedCard.Write(Center.TopCard, new Always(Center.TopCard, Center, 20));
        ScriptedCard.Write(Center.TopCard, new ForSong(Center.TopCard, Center));

        Assert.Equal(expected, EffectiveStats.GetArtsDamageBonus(Center, State, duel.Registry, artName: art));
        // The specific bonus leaves out the general 20. An empty art name matches no bonus, unlike
        // the null in the query above.
        Assert.Equal(art == "Song" ? 30 : 0, EffectiveStats.GetArtsSpecificBonus(Center, State, duel.Registry, art ?? ""));
        Assert.Equal(0, EffectiveStats.GetArtsDamageBonus(duel.Ben.Stage.Center!, State, duel.Registry, artName: art));
        // Both abilities were written on the top card, so excluding that one source removes both.
        Assert.Equal(0, EffectiveStats.GetArtsDamageBonus(Center, State, duel.Registry, excludeSource: Center.TopCard, artName: art));
    }

    [Fact]
    public void Stored_HP_follow_the_abilities_in_play_when_they_are_refreshed()
    {
        Center.TopCard.Always(EffectiveStats.HpBonusKey, 30);

        EffectiveStats.RefreshHpBonuses(State, duel.Registry);
        // The stored value and the freshly computed one agree after the refresh: 100 HP plus 30.
        Assert.Equal((130, 130), (Center.EffectiveHp, EffectiveStats.GetEffectiveHp(Center, State, duel.Registry)));

        // The bloom covers the card that carried the bonus, so after the next refresh the new
        // card's 80 HP stand alone.
        Center.Bloom(duel.Ana.Owns(Duel.Member(hp: 80)));
        EffectiveStats.RefreshHpBonuses(State, duel.Registry);
        Assert.Equal(80, Center.EffectiveHp);
    }

    [Theory]
    [InlineData("center", 30)]
    [InlineData("back", 20)]
    public void Some_members_effects_hit_the_opposing_center_harder(string where, int expected)
    {
        Center.TopCard.Always(SpecialDamage.CenterBonusKey, 10);
        var back = duel.Ben.Adds(Duel.Member());
        var target = where == "center" ? duel.Ben.Stage.Center! : back;

        SpecialDamage.Deal(State, target, 20, Center.TopCard);
        // A hit of 0 is dropped before the bonus of 10 is added: the center stays at 30, and just
        // one event is queued.
        SpecialDamage.Deal(State, target, 0, Center.TopCard);

        Assert.Equal(expected, target.DamageTaken);
        Assert.Same(Center.TopCard, target.LastDamageOriginCard);
        var evt = Assert.Single(State.QueuedEvents);
        Assert.Equal((true, expected, duel.Ana), (evt.IsSpecialDamage, evt.Amount, evt.ActingPlayer));
    }

    /// <summary>
    /// The event names the support's owner as the acting player but has no source member, so
    /// readers of the event must expect null there.
    /// </summary>
    [Fact]
    public void Damage_from_a_played_support_has_no_member_behind_it()
    {
        var support = duel.Ana.Owns(Duel.Support());

        SpecialDamage.Deal(State, duel.Ben.Stage.Center, 20, support);

        var evt = Assert.Single(State.QueuedEvents);
        Assert.Equal((null, duel.Ana), (evt.Source, evt.ActingPlayer));
    }

    /// <summary>
    /// Columns: number of the collab card, preparation of the attacker, then whether center, collab
    /// and back may be hit. The third-arts permission does nothing by itself; it needs two arts
    /// already used this turn.
    /// </summary>
    public static TheoryData<string, Action<VeskamemStack, GameState>, bool, bool, bool> Targets => new()
    {
        { "test-member", (_, _) => { }, true, true, false },
        { "test-member", (attacker, state) => attacker.ArtsCanTargetBackOnTurn = state.TurnNumber, true, true, true },
        { "test-member", (attacker, state) => attacker.ArtsCanTargetBackThirdArtsOnlyOnTurn = state.TurnNumber, true, true, false },
        { "test-member", (attacker, state) => ThirdArts(attacker, state), true, true, true },
        { "qBP01-050", (attacker, state) => attacker.ArtsCanTargetBackOnTurn = state.TurnNumber, false, true, false },      // draws every art to herself
        { "qBP05-043", (_, _) => { }, false, true, false },                                                                   // only beside a GAMERS center
        { "qBP08-049", (_, _) => { }, true, true, false },
    };

    [Theory]
    [MemberData(nameof(Targets))]
    public void An_art_hits_center_and_collab_unless_something_says_otherwise(
        string collabCard, Action<VeskamemStack, GameState> prepare, bool center, bool collab, bool back)
    {
        var stage = duel.Ben.Stage;
        // The tag is set for each row, because the qBP05-043 row depends on it and the others are
        // not affected.
        stage.Center!.TopDefinition.Tags = ["#GAMERS"];
        stage.Collab = new VeskamemStack(duel.Ben.Owns(Duel.Member(number: collabCard)));
        var behind = duel.Ben.Adds(Duel.Member(level: BloomLevel.First));
        prepare(Center, State);

        Assert.Equal((center, collab, back), (IsTarget(stage.Center), IsTarget(stage.Collab), IsTarget(behind)));
    }

    [Fact]
    public void An_arts_own_rule_has_the_last_word()
    {
        var behind = duel.Ben.Adds(Duel.Member());
        ScriptedCard.Write(Center.TopCard, new BackOnly(Center.TopCard));

        Assert.Equal((false, true), (IsTarget(duel.Ben.Stage.Center!), IsTarget(behind)));
        // The rule is written for "Song" and still applies to "Song 20+", since arts are compared
        // by spelling and not letter for letter. "Dance" is outside the rule and stays usable.
        Assert.False(ArtsRules.CanUse(State, duel.Registry, Center, "Song 20+"));
        Assert.True(ArtsRules.CanUse(State, duel.Registry, Center, "Dance"));
    }

    bool IsTarget(VeskamemStack target) => ArtsRules.IsValidTarget(State, duel.Registry, Center, "Song", duel.Ben, target);

    /// <summary>
    /// With two arts counted for the attacker's owner, the art now being checked is the third.
    /// </summary>
    static void ThirdArts(VeskamemStack attacker, GameState state)
    {
        attacker.ArtsCanTargetBackThirdArtsOnlyOnTurn = state.TurnNumber;
        attacker.TopCard.Owner.ArtsUsedThisTurn = 2;
    }

    sealed class Always(CardInstance source, VeskamemStack host, int amount) : HostBonus(source, host)
    {
        protected override int Damage => amount;
    }

    /// <summary>
    /// The "10+" is part of the art's spelling and not the amount, which comes from the turn
    /// number. The bonus holds in the main phase only.
    /// </summary>
    sealed class ForSong(CardInstance source, VeskamemStack host) : ArtBonus(source, host, "Song 10+")
    {
        protected override int Amount => 10 * State.TurnNumber;
        protected override bool Applies(GameState state) => state.CurrentPhase == Phase.Main;
    }

    sealed class BackOnly(CardInstance source) : CardAbility(source), IArtsRule
    {
        public string ArtName => "Song";
        public bool CanUse(GameState state, VeskamemStack attacker) => false;
        /// <summary>
        /// A true or false here overrides the usual targets, so the center is refused and the back
        /// allowed without any permission on the attacker.
        /// </summary>
        public bool? AllowsTarget(GameState state, VeskamemStack attacker, VeskamemStack target) => target.TopCard.Owner.Stage.Back.Contains(target);
    }
}
