using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class OshiSkillTests : EngineTest
{
    readonly Duel duel = new();

    CardInstance Oshi => duel.Ana.Oshi;
    GameState State => duel.State;

    [Theory]
    [InlineData(false, "oshi_skill:Red Mic:turn:3", true)]
    [InlineData(true, "sp_oshi_skill:Red Mic", false)]
    public void A_skill_can_be_used_once_per_turn_or_game(bool perGame, string key, bool againNextTurn)
    {
        var skill = new OshiColorSkill(Oshi, perGame);

        skill.Resolve(State);

        Assert.Equal(1, State.GetUsageCount(Oshi, key));
        Assert.False(skill.CanPay(State));
        State.TurnNumber++;
        Assert.Equal(againNextTurn, skill.CanPay(State));
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData("", 0)]
    [InlineData("2", 2)]
    [InlineData("-2", 2)]
    [InlineData("X", 1)]
    public void A_printed_cost(string? printed, int cost)
    {
        Print("oshi_skill", printed);

        Assert.Equal(cost, OshiSkillUse.Cost(Oshi, "Shield"));
        Assert.Equal(0, OshiSkillUse.Cost(Oshi, "Unknown"));
    }

    [Theory]
    [InlineData("oshi_skill")]
    [InlineData("sp_oshi_skill")]
    public void A_reaction_is_paid_counted_and_announced(string kind)
    {
        Print(kind, "2");
        var answers = new Answers(true);
        Assert.False(OshiSkillUse.TryUse(Oshi, "Shield"));
        Power(3);

        Assert.True(InsideAbility(() => OshiSkillUse.TryUse(Oshi, "Shield", detail: "30 damage")));

        Assert.Equal(["30 damage. ¿Usar Shield? (veska Power -2)"], answers.Questions);
        Assert.Equal((1, 2), (duel.Ana.VeskaPower.Count, duel.Ana.Archive.Count));
        Assert.Equal((kind == "oshi_skill", kind == "sp_oshi_skill"), (duel.Ana.OshiSkillUsedThisTurn, duel.Ana.SpOshiSkillUsedThisGame));
        var evt = Assert.Single(State.QueuedEvents);
        Assert.Equal((GameEventType.OshiSkillUsed, "Shield", duel.Ana), (evt.Type, evt.SkillOrArtName, evt.ActingPlayer));
        Assert.False(OshiSkillUse.CanUse(Oshi, "Shield"));
    }

    [Theory]
    [InlineData(true, 20)]
    [InlineData(false, 50)]
    public void A_reaction_that_lowers_damage_keeps_the_rest_of_the_event(bool used, int expected)
    {
        Print("oshi_skill", "0");
        var center = duel.Ana.Stage.Center!;
        State.TurnPlayerIndex = 1;
        var skill = new Shield(Oshi);
        var hit = new GameEvent
        {
            Type = GameEventType.DamageDealt,
            ActingPlayer = duel.Ben,
            Veskamem = center,
            Amount = 50,
            Card = duel.Ben.Oshi,
            SkillOrArtName = "Song",
            IsSpecialDamage = true,
        };
        _ = new Answers(used);

        Assert.True(skill.AppliesTo(hit, State));
        var after = skill.Replace(hit, State);

        Assert.Equal((expected, duel.Ben.Oshi, "Song", true, center), (after.Amount, after.Card, after.SkillOrArtName, after.IsSpecialDamage, after.Veskamem));
        Assert.Equal(50, hit.Amount);
        Assert.Equal(!used, skill.AppliesTo(hit, State));
        hit.Veskamem = duel.Ben.Stage.Center;
        Assert.False(skill.AppliesTo(hit, State));
    }

    [Fact]
    public void A_reaction_remembers_what_it_reacts_to()
    {
        Print("oshi_skill", "0");
        var skill = new Revenge(Oshi);

        Assert.False(skill.IsTriggeredBy(new() { Type = GameEventType.CardDrawn }, State));
        Assert.True(skill.IsTriggeredBy(new() { Type = GameEventType.VeskamemDowned, Source = duel.Ben.Stage.Center }, State));
        skill.Resolve(State);

        Assert.Equal(30, duel.Ben.Stage.Center!.DamageTaken);
    }

    void Print(string kind, string? cost) => Oshi.Definition.Skills = [new() { Kind = kind, Name = "Shield", Cost = cost }];

    void Power(int count)
    {
        for (var i = 0; i < count; i++) duel.Ana.VeskaPower.Put(duel.Ana.Owns(Duel.Member()));
    }

    T InsideAbility<T>(Func<T> use)
    {
        var previous = AbilityContext.Enter(Oshi, State, "Test");
        try { return use(); }
        finally { AbilityContext.Exit(previous); }
    }

    sealed class OshiColorSkill(CardInstance source, bool perGame) : OshiSkillEffect(source, "Red Mic", perGame)
    {
        protected override void Apply(GameState state) { }
    }

    sealed class Shield(CardInstance source) : ReactiveOshiReplacement(source, "Shield")
    {
        protected override bool Wants(GameEvent evt, GameState state) => FromOpponentOnTheirTurn(evt, state);
        protected override GameEvent Apply(GameEvent evt, GameState state) => WithAmount(evt, evt.Amount!.Value - 30);
    }

    sealed class Revenge(CardInstance source) : ReactiveOshiSkill(source, "Shield")
    {
        protected override bool Triggers(GameEvent evt, GameState state) => evt.Type == GameEventType.VeskamemDowned;
        protected override void Use(GameState state, GameEvent trigger) => SpecialDamage.Deal(state, trigger.Source, 30, Source);
    }
}
