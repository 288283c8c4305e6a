using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Game;

namespace VeskaTcg.Tests.Client.Game;

public sealed class EffectRuntimeTests
{
    readonly MatchTable table = new();
    readonly EffectRuntime effects = new();

    [Fact]
    public async Task An_effect_that_fails_is_logged_and_leaves_nothing_open()
    {
        table.State.CurrentPhase = Phase.Main;
        Assert.False(await effects.ActivateStageAbilityAsync(table.State, table.Local, new Misprint(table.Local)));
        Assert.Contains(Log.Lines, line => line.Level == LogLevel.Error && line.Text.StartsWith("[EffectRuntime] Stage ability: System.InvalidOperationException: out of ink"));
        Assert.False(effects.Choices.Interactive || effects.Veskamems.Interactive || effects.Dice.Interactive);
        Assert.False(effects.IsWorking);
    }

    [Fact]
    public async Task A_testers_damage_fails_in_the_testers_face() =>
        await Assert.ThrowsAnyAsync<Exception>(() =>
            effects.ApplyTestingDamageAsync(table.State, table.Local.Stage.Center!, null!, 10, special: false, "test"));

    [Fact]
    public async Task The_match_may_be_read_while_an_effect_waits_and_never_while_it_computes()
    {
        using var begun = new ManualResetEventSlim();
        using var goOn = new ManualResetEventSlim();
        var question = new object();
        var effect = effects.RunBody(table.State, () =>
        {
            begun.Set();
            goOn.Wait();
            goOn.Reset();
            EffectWorker.Asks(question);
            goOn.Wait();
        });
        begun.Wait();
        Assert.False(EffectWorker.StateIsReadable);
        Assert.False(EffectWorker.WaitForNews(1));

        goOn.Set();
        Assert.True(EffectWorker.WaitForNews(10_000));
        Assert.True(EffectWorker.StateIsReadable);

        EffectWorker.GoesOn(question);
        Assert.False(EffectWorker.StateIsReadable);
        goOn.Set();
        Assert.True(EffectWorker.WaitForNews(10_000));
        await effect;
        Assert.False(effects.IsWorking);
    }

    [Theory]
    [InlineData("Canción de Año-Nuevo #2!", "canciondeanonuevo2")]
    [InlineData(null, "")]
    public void Skills_are_compared_by_letters_and_digits(string? name, string normalized) =>
        Assert.Equal(normalized, EffectRuntime.NormalizeSkillName(name));

    [Fact]
    public void Every_printed_oshi_skill_that_can_be_used_finds_an_ability_of_its_own()
    {
        var oshi = table.Local.Oshi.Definition;
        var abilities = oshi.Skills.Select(skill => effects.FindOshiAbility(table.State, table.Local, skill)).ToList();
        Assert.Equal(2, abilities.OfType<IActivatedAbility>().Select(ability => ability.GetType()).Distinct().Count());
    }

    [Fact]
    public async Task Without_a_cost_a_baton_pass_asks_for_nothing()
    {
        var (center, back) = (table.Local.Stage.Center!, MatchTable.NewMember(table.Local));
        table.Local.Stage.Back.Add(back);
        Assert.Equal(center.TopDefinition.BatonPassCost.Count == 0, await effects.BatonPassAsync(table.State, table.Local, back));
    }

    [Theory]
    [InlineData(399, LogLevel.Error)]
    [InlineData(400, LogLevel.Info)]
    public void A_program_that_lost_its_card_effects_says_so(int count, LogLevel level)
    {
        EffectsGuard.Report(count);
        Assert.Equal(level, Log.Lines[^1].Level);
    }

    sealed class Misprint(Player owner) : IActivatedAbility
    {
        public CardInstance Source => owner.Stage.Center!.TopCard;
        public Player Controller => owner;
        public string? Condition => null;

        public bool CanPay(GameState state) => true;

        public void PayCost(GameState state) { }

        public void Resolve(GameState state) => throw new InvalidOperationException("out of ink");
    }
}
