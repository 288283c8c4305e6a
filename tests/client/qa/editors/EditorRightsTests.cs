/*
 * Checks who gets at the match editors and that an edit reaches the board. Both tests drive a
 * seeded match with the editor switches on; PlayUntil brings it to the wanted moment before
 * access, tutorial or cards are changed.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Board;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;

namespace VeskaTcg.Tests.Client.Qa;

/// <summary>With every editor switched on: who may use them, and when.</summary>
public sealed class EditorRightsTests
{
    readonly TesterDesk desk = new("qa.fieldEdit", "qa.cheerEdit", "qa.archiveEdit", "qa.lifeEdit", "qa.deckSearch");
    readonly WholeMatch match = new(seed: 2, "qSD01", "qSD02");

    /// <summary>
    /// In the third row, a tester in the tutorial, the tools panel still opens while the three
    /// editors and the life button stay shut.
    /// </summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    [InlineData(true, true, false)]
    public void The_editors_open_for_a_tester_outside_the_tutorial(bool tester, bool tutorial, bool opens)
    {
        match.PlayUntil(() => match.State is { CurrentPhase: Phase.Main });
        TesterAccess.Set(tester);
        if (tutorial) TutorialRun.Begin();
        var (life, field, deck) = (QaLifePanel.Create(), QaFieldPanel.Create(), QaDeckPanel.Create());
        life.Show();
        field.Show();
        deck.Show();
        TestingTools.Open!();
        for (var i = 0; i < 10; i++) App.Step(0.2);

        Assert.Equal((opens, opens, opens), (life.IsShowing, field.IsShowing, deck.IsShowing));
        Assert.Equal(opens, QaOverlay.Instance!.Node.Find("Btn_LifeEdit")!.IsActive);
        Assert.Equal(tester, QaToolsPanel.Create().IsShowing);
    }

    [Fact]
    public void An_edit_before_the_first_turn_is_drawn()
    {
        match.PlayUntil(() => QaMatch.Mine?.Stage.Center is not null);
        for (var i = 0; i < 60; i++) App.Step();
        // There is no match state yet, though the players and their cards exist already.
        Assert.Null(match.State);
        var (me, card) = (QaMatch.Mine!, QaMatch.Mine!.Deck.TakeFromTop()!);
        me.Archive.PlaceOnTop(card);
        // The refresh has to draw the archived card even without a match state.
        QaMatch.Refresh();
        App.Step();

        Assert.Equal(card, match.Scene.Presenter.GetCardViewAt(PlayerSide.Player, ZoneId.Archive, 0)?.Instance);
    }
}
