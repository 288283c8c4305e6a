/*
 * Strikes members who carry guarding cards and checks both the damage that lands and what was
 * given up to stop it. Each test sets up a Board, deals the blow through Suffer and compares
 * damage, attached cards or recorded questions. The rule behind them is that a guard acts only on
 * damage that is really coming, and that guards without a price go before those that cost
 * something.
 */
using VeskaTcg.Engine.Abilities;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Cards that take damage off a member, and what their player gives up for it.</summary>
public class GuardingTests : EngineTest
{
    const string SafeInTheBack = "qBP05-069", TenLess = "qSD03-013", PelVarns = "qBP03-105";

    [Theory]
    [InlineData("qBP05-065")]                  // a die, once a turn
    [InlineData("qSD13-012", null, true)]      // the card under her
    [InlineData("Ida", "qBP04-006")]           // veska Power
    [InlineData("Ida", "qSD13-001")]           // veska Power, and the center's HP
    public void Nobody_is_asked_to_guard_a_member_whom_nothing_hurts(string collab, string? oshi = null, bool special = false)
    {
        var board = Board.With(center: "qSD13-007", collab, back: [SafeInTheBack], oshi).WithAttached("qBP02-102", SafeInTheBack).Answering();
        // The card under the collab is there to be given up, so that a lack of means cannot be the
        // reason why nobody is asked.
        board.You.Stage.Collab!.Cards.Insert(0, board.You.Owns(Duel.Member()));

        board.Suffer(50, SafeInTheBack, special);

        Assert.Empty(board.Questions);
        // The attached card must still be there as well: not being asked is no proof that nothing
        // was spent.
        Assert.Single(board.You.Stage.Back[0].Attached);
    }

    [Theory]
    [InlineData("qSD06-005", "qSD06-011")]     // strikes back
    [InlineData("qBP01-009", "qBP01-116")]
    [InlineData("qBP07-015", "qBP07-108")]     // leaves her
    [InlineData("qBP07-029", "qBP01-114")]     // heals her
    [InlineData("qSD06-005", "qBP01-114", "qBP08-029")]     // fills the veska Power
    public void A_blow_that_does_nothing_is_not_answered(string center, string support, string? collab = null)
    {
        var board = Board.With(center, collab).WithAttached(support);
        // She is hurt beforehand so that healing would show as a number other than 20.
        board.Center.DamageTaken = 20;

        board.Suffer(0);

        Assert.Equal((20, 0, 5), (board.Center.DamageTaken, board.RivalCenter.DamageTaken, board.You.VeskaPower.Count));
        Assert.Single(board.Center.Attached);
    }

    /// <summary>
    /// The tool alone stops 10. At 40 one of the two fans has to go as well, and at 50 both.
    /// </summary>
    [Theory]
    [InlineData(10, 2)]     // the tool is enough
    [InlineData(40, 1)]
    [InlineData(50, 0)]
    public void Free_guards_work_first_and_no_more_fans_leave_than_are_needed(int damage, int fansLeft)
    {
        var board = Board.With(center: "qBP03-011").WithAttached(PelVarns).WithAttached(PelVarns).WithAttached(TenLess).Suffer(damage);

        Assert.Equal(0, board.Center.DamageTaken);
        // The added one is the tool, which stays attached in each case.
        Assert.Equal(fansLeft + 1, board.Center.Attached.Count);
    }

    [Fact]
    public void Her_own_die_is_not_wasted_on_a_blow_that_a_tool_stops()
    {
        var board = Board.With(collab: "qBP01-027").WithAttached(TenLess, "qBP01-027").Rolling(1).Answering();

        // Both blows fall on the same board, the small one first. If it had used up the die, the
        // blow of 50 below would leave damage.
        Assert.Empty(board.Suffer(10, "qBP01-027").Questions);
        Assert.Equal(0, board.Suffer(50, "qBP01-027").You.Stage.Collab!.DamageTaken);
    }

    [Fact]
    public void Whoever_steps_in_is_spared_what_she_herself_is_and_the_log_adds_up()
    {
        var board = Board.With(collab: "qSD13-007", back: ["Ida"], oshi: "qSD13-001").WithAttached("qBP02-100").WithAttached("qBP02-100", "qSD13-007").WithAttached("qBP02-100", "qSD13-007");
        // Starts at the full blow, and the observer adds each reported change. The changes must
        // sum to -20, so that the total ends at the 80 the collab really takes.
        var told = 100;
        AbilityContext.DamageObserved = (_, _, _, amount, _) => told += amount;

        board.Suffer(100);

        Assert.Equal((0, 80, 80), (board.Center.DamageTaken, board.You.Stage.Collab!.DamageTaken, told));
    }
}
