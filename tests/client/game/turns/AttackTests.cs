using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

public sealed class AttackTests
{
    const string WhiteMember = "qSD01-003";  // Curtain Rise, 30 for one white
    const string WhiteCheer = "qY01-001";

    readonly MatchTable table = new();

    [Fact]
    public void An_art_that_fails_after_its_damage_deals_it_only_once()
    {
        var (attacker, art) = Ready();
        table.State.PersistentTriggers.Add(new Breaks(table.Local));
        Attack(attacker, art);
        Assert.Equal(art.Damage, table.Rival.Stage.Center!.DamageTaken);
        Assert.True(attacker.PerformedArtsThisPerformancePhase);
        Assert.DoesNotContain(Loc.T("log.arts_no_text", art.Name), GameLogView.Lines);
    }

    [Theory]
    [InlineData(0, 5, 30)]
    [InlineData(60, 4, 0)]
    public void A_downed_member_leaves_and_costs_a_life_card(int damageBefore, int lifeAfter, int damageAfter)
    {
        var (attacker, art) = Ready();
        var (target, next) = (table.Rival.Stage.Center!, MatchTable.NewMember(table.Rival));
        table.Rival.Stage.Back.Add(next);
        target.DamageTaken = damageBefore;
        Attack(attacker, art);
        Assert.Equal(lifeAfter, table.Rival.Life.Count);
        Assert.Equal(damageAfter, table.Rival.Stage.Center?.DamageTaken ?? 0);
        Assert.Equal(5 - lifeAfter, next.Attached.Count);
        Assert.Equal(0, table.Rival.LifeDamage);
    }

    [Theory]
    [InlineData("qSD01-007", 90, true, 150, "({0} 90 + {1} 50 + {2} 10)")]
    [InlineData("qSD01-007", 90, false, 80, "({0} 90 - {2} 10)")]
    [InlineData("qSD01-003", 30, false, 30, "({0} 30)")]
    public void The_game_log_says_where_the_damage_comes_from(string number, int printed, bool critical, int dealt, string text)
    {
        var art = ArtsData.For(CardCatalog.ByNumber(number))[0];
        Assert.Equal(printed, art.Damage);
        Assert.Equal(string.Format(text, Loc.T("log.dmg_base"), Loc.T("log.dmg_critical"), Loc.T("log.dmg_text")),
            TurnController.DamageBreakdown(art, dealt, critical));
    }

    [Fact]
    public void An_art_without_a_text_does_its_printed_damage_and_more_against_its_color()
    {
        var art = ArtsData.For(CardCatalog.ByNumber("qSD01-007"))[0];  // 90, and 50 more against purple
        var attacker = MatchTable.NewMember(table.Local, "qSD01-007");
        var white = MatchTable.NewMember(table.Rival);
        var purple = MatchTable.NewMember(table.Rival);
        purple.HasAllColorsUntilTurn = table.State.TurnNumber;
        Assert.Equal((90, false, true), Result(white));
        Assert.Equal((140, true, true), Result(purple));

        (int, bool, bool) Result(VeskamemStack target)
        {
            var result = PerformanceActions.ResolveArts(attacker, art, target, table.State);
            Assert.Equal(target.DamageTaken, result.TotalDamage);
            return (result.TotalDamage, result.CriticalApplied, result.TargetDowned);
        }
    }

    [Fact]
    public void Only_the_front_row_attacks_and_once_a_turn()
    {
        var (attacker, _) = Ready();
        Assert.Equal(Loc.T("rules.first_turn_no_attack"), PerformanceActions.UseArtsError(table.Local, attacker, true));
        attacker.PerformedArtsThisPerformancePhase = true;
        Assert.Equal(Loc.T("rules.arts_used_this_phase"), PerformanceActions.UseArtsError(table.Local, attacker, false));
        attacker.Resting = true;
        Assert.Equal(Loc.T("rules.resting_no_arts"), PerformanceActions.UseArtsError(table.Local, attacker, false));
        table.Local.Stage.Center = null;
        table.Local.Stage.Back.Add(attacker);
        Assert.Equal(Loc.T("rules.only_center_collab_attack"), PerformanceActions.UseArtsError(table.Local, attacker, false));
    }

    (VeskamemStack, ParsedArt) Ready()
    {
        table.Controller.BeginGame(table.State, table.Local);
        table.State.CurrentPhase = Phase.Performance;
        var attacker = table.Local.Stage.Center!;
        attacker.Attached.Add(MatchTable.Card(WhiteCheer, table.Local));
        return (attacker, ArtsData.For(CardCatalog.ByNumber(WhiteMember))[0]);
    }

    void Attack(VeskamemStack attacker, ParsedArt art)
    {
        var attack = table.Controller.Actions.StartAction(table.Controller.ExecuteAttack(table.Local, attacker, art, table.Rival.Stage.Center!, false));
        MatchTable.Until(() => !attack.IsRunning);
    }

    sealed class Breaks(Player owner) : IAutomaticAbility
    {
        public CardInstance Source => owner.Oshi;
        public Player Controller => owner;

        public bool IsTriggeredBy(GameEvent evt, GameState state) => evt.Type == GameEventType.ArtsPerformed;

        public void Resolve(GameState state) => throw new InvalidOperationException("out of ink");
    }
}
