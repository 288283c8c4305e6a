/*
 * Checks the payment and limits of oshi skills, and when an ability of a card on the stage may be
 * used. Skill builds a new action for Ana's oshi, GivePower fills her power, and
 * duel.Plays.TryExecute decides and pays. The limits are kept on the player and not in the action,
 * so they hold across separate actions until they are reset.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Rules;

public class SkillActionTests : EngineTest
{
    readonly Duel duel = new();

    OshiSkillAction Skill(string kind, string? cost) => new()
    {
        Actor = duel.Ana,
        SkillText = new() { Kind = kind, Name = "Encore", Cost = cost },
        Ability = duel.Ana.Oshi.Uses(),
    };

    void GivePower(int cards)
    {
        // Laid face down, so the count of face-up cards in the archive shows both that they were
        // paid and that they were turned over.
        for (var i = 0; i < cards; i++) duel.Ana.VeskaPower.Put(duel.Ana.Owns(Duel.Member())).FaceUp = false;
    }

    /// <summary>
    /// A null or blank cost is free. "-2" with one card is refused outright, with nothing taken in
    /// part. "-X" takes all three cards when no number is chosen, and "X" with no power at all is
    /// refused.
    /// </summary>
    [Theory]
    [InlineData("-2", 2, 2)]
    [InlineData("-2", 1, null)]
    [InlineData(null, 0, 0)]
    [InlineData(" ", 0, 0)]
    [InlineData("-X", 3, 3)]    // nobody answers how many: all
    [InlineData("X", 0, null)]
    public void An_oshi_skill_is_paid_from_the_top_of_the_power(string? cost, int power, int? paid)
    {
        GivePower(power);
        var skill = Skill("oshi_skill", cost);

        Assert.Equal(paid is not null, duel.Plays.TryExecute(duel.State, skill));

        Assert.Equal(paid ?? 0, duel.Ana.Archive.Cards.Count(card => card.FaceUp));
        // The ability is told how much was paid, which an X cost needs to know its size.
        Assert.Equal(paid ?? 0, ((IVeskaPowerPaid)skill.Ability).VeskaPowerPaid);
        // Paying without asking first throws when the cost can't be met.
        if (paid is null) Assert.Throws<InvalidOperationException>(() => skill.PayPower(duel.State));
    }

    [Fact]
    public void A_skill_comes_once_a_turn_and_the_SP_skill_once_a_match()
    {
        // Three skills go through and cost 3 of the 9 cards, so no refusal here is due to lack of
        // power.
        GivePower(9);
        Assert.True(duel.Plays.TryExecute(duel.State, Skill("oshi_skill", "-1")));
        Assert.False(duel.Plays.TryExecute(duel.State, Skill("oshi_skill", "-1")));
        Assert.True(duel.Plays.TryExecute(duel.State, Skill("sp_oshi_skill", "-1")));
        duel.Ana.ResetPerTurnFlags();
        Assert.True(duel.Plays.TryExecute(duel.State, Skill("oshi_skill", "-1")));
        // The new turn frees the ordinary skill again but not the SP skill, whose use lasts for
        // the match.
        Assert.False(duel.Plays.TryExecute(duel.State, Skill("sp_oshi_skill", "-1")));
        Assert.False(Skill("gift", "-1").CanExecute(duel.State));
    }

    [Fact]
    public void A_stage_ability_works_in_its_players_main_step_while_its_card_is_on_the_stage()
    {
        var fan = duel.Ana.Stage.Center!.Attach(Duel.Support(SupportSubtype.Fan));
        var used = 0;
        // One action is used throughout, so phase, turn player and stage must be checked at each
        // try and not when it is built.
        var use = new ActivateStageAbilityAction { Actor = duel.Ana, Ability = fan.Uses(_ => used++) };

        Assert.True(duel.Plays.TryExecute(duel.State, use));
        duel.State.CurrentPhase = Phase.Performance;
        Assert.False(duel.Plays.TryExecute(duel.State, use));
        (duel.State.CurrentPhase, duel.State.TurnPlayerIndex) = (Phase.Main, 1);
        Assert.False(duel.Plays.TryExecute(duel.State, use));
        // It is Ana's main step again, which leaves the removed fan as the sole reason for the
        // refusal.
        duel.State.TurnPlayerIndex = 0;
        duel.Ana.Stage.Center!.Attached.Remove(fan);
        Assert.False(duel.Plays.TryExecute(duel.State, use));
        // The refused tries never reached the effect.
        Assert.Equal(1, used);
    }
}
