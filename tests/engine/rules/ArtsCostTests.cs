/*
 * Checks the two halves of paying for an art: ArtsCost.Effective turns the printed cost into the
 * one that applies now, and ArtsCost.IsPaid decides whether the attached cards cover a cost. The
 * tests change the definitions, stages and counters of a Duel directly, to bring about just the
 * situation that a rule looks at. xUnit builds the class anew for each case, so nothing carries
 * over.
 */
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Core.CardColor;

namespace VeskaTcg.Tests.Engine.Rules;

public class ArtsCostTests : EngineTest
{
    readonly Duel duel = new();

    /// <summary>
    /// Looked up at each use, so it is whoever stands in Ana's center at that moment.
    /// </summary>
    VeskamemStack Member => duel.Ana.Stage.Center!;

    List<CardColor> Effective(params CardColor[] printed) => ArtsCost.Effective(Member, printed, duel.State, duel.Registry, "Song");

    [Theory]
    [InlineData(new[] { Red, Colorless }, new[] { Red, Red }, true)]
    [InlineData(new[] { Red, Colorless }, new[] { White, White }, false)]
    [InlineData(new[] { Red, Colorless }, new[] { Red }, false)]
    [InlineData(new CardColor[0], new CardColor[0], true)]
    public void Each_pip_needs_a_cheer_of_its_own(CardColor[] cost, CardColor[] cheers, bool paid)
    {
        Member.Cheers(cheers);
        // The tool must not pay: in the third case one red cheer and the tool are two cards, yet
        // the second pip stays open. An empty cost is paid even without cheers.
        Member.Attach(Duel.Support(SupportSubtype.Tool));
        Assert.Equal(paid, ArtsCost.IsPaid(cost, Member.Attached, Member));
    }

    [Fact]
    public void A_cheer_of_two_colors_pays_where_it_is_needed()
    {
        Member.Cheers(Red, Red);
        Member.Attached[0].AdditionalCheerColors.Add(Green);
        // The order of choosing matters: if the first cheer were spent on red, only a plain red
        // one would be left for green. The two-colored one has to be kept for green.
        Assert.True(ArtsCost.IsPaid([Red, Green], Member.Attached, Member));
        // Two colors do not make two cheers; the second green pip finds nobody to pay it.
        Assert.False(ArtsCost.IsPaid([Green, Green], Member.Attached, Member));
    }

    [Fact]
    public void A_support_that_counts_as_a_cheer_pays_in_the_color_it_is_regarded_as()
    {
        var fan = Member.Attach(Duel.Support(SupportSubtype.Fan));
        (fan.CountsAsCheer, fan.RegardedCheerColor) = (true, Blue);
        // The fan pays as a blue cheer and as no other color.
        Assert.True(ArtsCost.IsPaid([Blue], Member.Attached, Member));
        Assert.False(ArtsCost.IsPaid([Red], Member.Attached, Member));
    }

    /// <summary>
    /// The printed cost is blue and colorless. A neutral reduction of 2 removes the single
    /// colorless pip and leaves blue alone; the blue reduction removes blue; the last key leaves
    /// two pips, but both colorless.
    /// </summary>
    [Theory]
    [InlineData("cost_reduction_neutral", 2, new[] { Blue })]
    [InlineData("cost_reduction_blue", 1, new[] { Colorless })]
    [InlineData("arts_cost_colorless", 1, new[] { Colorless, Colorless })]
    public void Always_on_abilities_change_the_cost(string key, int amount, CardColor[] left)
    {
        Member.TopCard.Always(key, amount);
        Assert.Equal(left, Effective(Blue, Colorless));
    }

    [Fact]
    public void Effects_of_this_turn_make_arts_cheaper_or_free()
    {
        duel.State.AddColorlessReductionUntilEndOfTurn(Member, 1);
        Assert.Equal([Red, Colorless], Effective(Red, Colorless, Colorless));
        Member.ArtsCostFreeOnTurn = duel.State.TurnNumber;
        Assert.Empty(Effective(Red, Colorless, Colorless));
        // No end phase is run, only the number rises. That all three pips return shows that both
        // effects are tied to the turn in which they were made.
        duel.State.TurnNumber++;
        Assert.Equal(3, Effective(Red, Colorless, Colorless).Count);
    }

    /// <summary>
    /// The printed cost is white, two red and two colorless. The first card drops white, the second
    /// one red, the next two both colorless pips, and the last two add one and two colorless.
    /// </summary>
    [Theory]
    [InlineData("qBP08-019", new[] { Red, Red, Colorless, Colorless })]
    [InlineData("qBP09-041", new[] { White, Red, Colorless, Colorless })]          // with its tool
    [InlineData("qBP09-049", new[] { White, Red, Red })]                            // under its oshi
    [InlineData("qBP09-070", new[] { White, Red, Red })]                            // against seven cards in hand
    [InlineData("qBP09-081", new[] { White, Red, Red, Colorless, Colorless, Colorless })]
    [InlineData("qBP09-083", new[] { White, Red, Red, Colorless, Colorless, Colorless, Colorless })]
    public void Some_cards_set_their_own_cost(string number, CardColor[] cost)
    {
        Member.TopDefinition.CardNumber = number;
        // The tool, the oshi's name and the seven cards in Ben's hand are prepared for every case,
        // so each card must react to its own condition only.
        Member.Attach(Duel.Support(SupportSubtype.Tool, number: "qBP09-106"));
        duel.Ana.Oshi.Definition.Name = "Carnolth Varvonel";
        for (var i = 0; i < 7; i++) duel.Ben.Holds(Duel.Member());
        Assert.Equal(cost, Effective(White, Red, Red, Colorless, Colorless));
    }

    [Theory]
    [InlineData(Blue, false)]   // Ben's oshi and his member are blue
    [InlineData(Green, true)]
    public void World_domination_needs_every_opposing_member_to_differ_from_her_oshi(CardColor member, bool free)
    {
        (duel.Ana.Oshi.Definition.CardNumber, Member.TopDefinition.Name) = ("qBP08-006", "Gelvanto");
        (duel.Ben.Oshi.Definition.Color, duel.Ben.Stage.Center!.TopDefinition.Color) = (Blue, member);
        // The printed cost is a single red pip, so an empty result means that the art is free.
        Assert.Equal(free, Effective(Red).Count == 0);
    }

    /// <summary>
    /// From white, two red and purple, the cases take away both reds, take away purple, turn all
    /// four pips colorless and, as a control, change nothing.
    /// </summary>
    [Theory]
    [InlineData("qBP08-043", "Mia", null, new[] { White, Purple })]         // with ten members in the archive
    [InlineData("test", "Borvintel Aldomeer", "qBP09-075", new[] { White, Red, Red })]
    [InlineData("test", "Mia", "qBP09-024", new[] { Colorless, Colorless, Colorless, Colorless })]
    [InlineData("test", "Mia", "test", new[] { White, Red, Red, Purple })]
    public void A_collab_member_pays_less_beside_certain_centers(string number, string name, string? center, CardColor[] cost)
    {
        var collab = duel.Ana.Stage.Collab = new(duel.Ana.Owns(Duel.Member(name, number: number)));
        collab.TopDefinition.Tags = ["#KELVIRAN"];
        Member.TopDefinition.CardNumber = center;
        // The used oshi skill and the ten archived members are there in every case, so the last
        // one shows that they alone make nothing cheaper.
        duel.Ana.OshiSkillUsedThisTurn = true;
        for (var i = 0; i < 10; i++) duel.Ana.Archive.Put(duel.Ana.Owns(Duel.Member()));
        // Called directly, because the helper above works out the cost for the center.
        Assert.Equal(cost, ArtsCost.Effective(collab, [White, Red, Red, Purple], duel.State, duel.Registry, "Song"));
    }

    [Fact]
    public void The_center_pays_less_after_one_collab_has_sung_and_more_before_one_opponent()
    {
        duel.Ana.Stage.Collab = new(duel.Ana.Owns(Duel.Member(number: "qBP09-020"))) { PerformedArtsThisTurn = true };
        Assert.Equal([Red], Effective(White, Red));
        duel.Ben.Stage.Center!.TopDefinition.CardNumber = "qBP08-053";
        Member.TopDefinition.BatonPassCost = [.. Enumerable.Repeat(Colorless, 5)];
        // Both changes hold at once: white is still gone, and two colorless pips have been added.
        Assert.Equal([Red, Colorless, Colorless], Effective(White, Red));
    }

    [Fact]
    public void With_her_fan_a_second_level_member_pays_purple_with_blue()
    {
        Member.Cheers(Blue);
        Member.TopDefinition.Name = "Pebrasko";
        Member.TopDefinition.BloomLevel = BloomLevel.Second;
        // Without the fan blue does not pay purple, so the later success is owed to her.
        Assert.False(ArtsCost.IsPaid([Purple], Member.Attached, Member));
        Member.Attach(Duel.Support(SupportSubtype.Fan, number: "qBP09-108"));
        Assert.True(ArtsCost.IsPaid([Purple], Member.Attached, Member));
        // The cheer gains a use and loses none: it still pays blue.
        Assert.True(ArtsCost.IsPaid([Blue], Member.Attached, Member));
    }
}
