/*
 * Checks a tester's changes to a running match: swapped members, cheers, damage, moved cards, the
 * panels and the reports. The constructor plays on to a main phase after turn 2 in which the field
 * may be edited, and each test starts there. Edits are made by direct calls or through buttons,
 * and the results are mostly read from the two players' zones. Damage resolves over time, so those
 * tests let PlayUntil run until the action is over.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Play;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Qa;

/// <summary>A tester in the main phase of a real match.</summary>
public sealed class MatchEditingTests
{
    readonly TesterDesk desk = new("qa.fieldEdit", "qa.cheerEdit", "qa.archiveEdit", "qa.cardEdit", "qa.damageEdit", "qa.lifeEdit", "qa.deckSearch", "qa.unlimitedTime");
    readonly WholeMatch match = new(seed: 2, "qSD01", "qSD02");

    public MatchEditingTests() => match.PlayUntil(() => match.State is { TurnNumber: > 2, CurrentPhase: Phase.Main } && Turns.CanEditTestingField);

    TurnController Turns => match.Turns;
    Player Me => QaMatch.Mine!;
    Player Rival => QaMatch.Theirs!;

    [Fact]
    public void Whoever_is_put_in_front_changes_places_or_sends_the_other_home()
    {
        var (center, back) = (Me.Stage.Center!, Me.Stage.Back[0]);
        // Null means done, anything else is a refusal. A card that already leads a stack in the
        // back row trades places with the center.
        Assert.Null(QaFieldEdit.ReplaceFront(Me, back.TopCard, QaFieldEdit.Spot.Center));
        Assert.Equal((back, center), (Me.Stage.Center, Me.Stage.Back[0]));

        var fresh = Me.Deck.Cards.First(card => card.Definition.CardType == CardType.Veskamem);
        // Counted before the change, while back stands in the center. Its stack returns to the
        // deck as one card leaves it, so a stack of 2 makes the deck grow by 1. Its cheers go to
        // the cheer deck.
        var (cheers, cards) = (back.Attached.Count(card => card.Definition.CardType == CardType.Cheer), Me.Deck.Count + back.Cards.Count - 1);
        var cheerDeck = Me.CheerDeck.Count;
        Assert.Null(QaFieldEdit.ReplaceFront(Me, fresh, QaFieldEdit.Spot.Center));
        Assert.Equal((fresh, cards, cheerDeck + cheers), (Me.Stage.Center!.TopCard, Me.Deck.Count, Me.CheerDeck.Count));
        // She is in the center already, so the same request is now refused.
        Assert.NotNull(QaFieldEdit.ReplaceFront(Me, fresh, QaFieldEdit.Spot.Center));
    }

    [Fact]
    public void A_cheer_that_had_to_be_made_leaves_the_match_again()
    {
        var (center, cheerDeck) = (Me.Stage.Center!, Me.CheerDeck.Count);
        var attached = center.Attached.Count;
        // No purple cheer is at hand, so the strict call is refused; with allowMissing one is
        // made. Detaching must not put it in the cheer deck, which would then hold one card too
        // many.
        Assert.NotNull(QaFieldEdit.AttachCheer(Me, center, CardColor.Purple, allowMissing: false));
        Assert.Null(QaFieldEdit.AttachCheer(Me, center, CardColor.Purple, allowMissing: true));
        Assert.Equal(attached + 1, center.Attached.Count);
        Assert.Null(QaFieldEdit.DetachCheer(Me, center));
        Assert.Equal((attached, cheerDeck), (center.Attached.Count, Me.CheerDeck.Count));
    }

    [Fact]
    public void Damage_is_set_without_downing_anybody_and_dealt_with_all_that_follows()
    {
        var target = Rival.Stage.Center!;
        // Damage equal to her HP would leave 0 and is refused; 10 less leaves 10. The blow of 10
        // below uses up just that, so it downs her and costs life.
        Assert.False(Turns.SetTestingDamage(target, target.EffectiveHp));
        Assert.True(Turns.SetTestingDamage(target, target.EffectiveHp - 10));
        Assert.Equal(10, target.RemainingHp);

        var life = Rival.Life.Count;
        Assert.False(Turns.ApplyTestingDamage(Me.Stage.Center, target, 0, special: false));
        Assert.True(Turns.ApplyTestingDamage(Me.Stage.Center, target, 10, special: false));
        // The blow is still being resolved, and until that ends the field is closed to edits.
        Assert.False(Turns.CanEditTestingField);
        match.PlayUntil(() => !Turns.IsResolvingAction);
        Assert.True(Rival.Life.Count < life);
        Assert.DoesNotContain(target, Rival.Stage.All());
    }

    [Fact]
    public void The_log_tells_who_softens_the_damage_and_who_falls_as_it_does_in_play()
    {
        var target = Rival.Stage.Center!;
        target.Attached.Add(new() { Definition = CardCatalog.ByNumber("qSD03-013")!, Owner = Rival });
        List<string> told = [];
        GameLogView.Written += told.Add;
        // The attached card takes off 10, so a blow of 10 more than her HP still downs her: with
        // 60 HP, 70 - 10 = 60.
        Turns.ApplyTestingDamage(Me.Stage.Center, target, target.EffectiveHp + 10, special: false);
        match.PlayUntil(() => !Turns.IsResolvingAction);
        // Written is static and would go on filling this list after the test. The removal works
        // because both delegates have the same target and method.
        GameLogView.Written -= told.Add;
        var details = told.FindAll(static line => line.StartsWith(EffectNarrator.Detail, StringComparison.Ordinal));
        Assert.Single(details, static line => line.Contains("-10"));
        // The rules send her to the archive, not the blow.
        Assert.DoesNotContain(details, static line => line.Contains(Loc.T("tester.damage_arts")));
    }

    [Fact]
    public void A_member_takes_everything_along_to_where_the_tester_sends_her()
    {
        var member = Me.Stage.Back[0];
        QaFieldEdit.AttachCheer(Me, member, CardColor.White, allowMissing: true);
        // Counted after the cheer is attached, so the archive must grow by the whole stack and
        // whatever is attached to it.
        var (card, archive, cards) = (member.TopCard, Me.Archive.Count, member.Cards.Count + member.Attached.Count);
        Assert.True(QaCardSandbox.Move(card, QaCardSandbox.Destination.Archive));
        Assert.Equal(archive + cards, Me.Archive.Count);
        Assert.DoesNotContain(member, Me.Stage.All());
        Assert.False(QaCardSandbox.Move(Me.Oshi, QaCardSandbox.Destination.Archive));
        Assert.False(QaCardSandbox.Move(Me.CheerDeck.Cards[0], QaCardSandbox.Destination.Hand));
    }

    [Fact]
    public void The_panels_do_what_their_buttons_say()
    {
        TestingTools.Open!();
        Input.Move(new(960, 540));
        Step();
        Input.Scroll(new(0, -100));
        Step();
        // The overlay has a button of the same name, hence the panel to search in.
        Click("Btn_LifeEdit", "QaToolsPanel");
        var (life, deck, hand) = (Me.Life.Count, Me.Deck.Count, Me.Hand.Count);
        Click("Btn_Plus_Mine");
        Assert.Equal(life + 1, Me.Life.Count);
        Click("Btn_Close", "QaLifePanel");

        QaDeckPanel.Create().Show();
        // The last card of the deck's list is the first row of the panel.
        var top = Me.Deck.Cards[^1];
        Click("Row0", "QaDeckPanel");
        Assert.Equal((deck - 1, hand + 1, top), (Me.Deck.Count, Me.Hand.Count, Me.Hand.Cards[^1]));
        Click("Btn_Close", "QaDeckPanel");

        QaFieldPanel.Create().Show();
        Click("Tab_Cheers");
        var cheers = Rival.Stage.Center!.Attached.Count;
        Click("Add0_1");
        Assert.Equal(cheers + 1, Rival.Stage.Center.Attached.Count);
        Click("Btn_Close", "QaFieldPanel");

        // A click on a pile lists it, with ways to everywhere else.
        Input.Click(match.Scene.Presenter.GetCardViewAt(PlayerSide.Player, ZoneId.Archive, 0)!.Node);
        Step();
        var (archive, inHand) = (Me.Archive.Count, Me.Hand.Count);
        Click("To_hand", "QaCardSandbox");
        Assert.Equal((archive - 1, inHand + 1), (Me.Archive.Count, Me.Hand.Count));
    }

    [Fact]
    public void A_verdict_is_asked_for_once_and_a_fault_needs_words()
    {
        var overlay = QaOverlay.Create();
        var effect = QaEffects.AllOf(Me.Oshi.Definition)[0];
        overlay.Report(effect);
        // The second call must not bring a second question: one answer leaves the panel closed.
        // This verdict goes through without any words, whereas the report below keeps the panel
        // open until the field is filled.
        overlay.Report(effect);
        Click("Btn_No");
        Click("Btn_Accept");
        Assert.Equal(QaVerdict.Problem, QaFeedback.StatusOf(effect.Key));
        Assert.True(File.Exists(Path.Combine(QaExport.Destination, "TCGVeska-pruebas-anonimo.json")));
        Assert.False(overlay.Node.Find("Panel")!.Get<Group>()!.BlocksPointer);

        Click("Btn_Report");
        Click("Btn_Accept");
        Assert.True(overlay.Node.Find("Panel")!.Get<Group>()!.BlocksPointer);
        overlay.Node.Find("Field")!.Get<TextField>()!.Text = "The timer stands still";
        Click("Btn_Report");
        Click("Btn_Accept");
        Assert.Equal("The timer stands still", QaOutbox.Newest()!.Note);
    }

    static void Click(string name, string? within = null)
    {
        // Without a panel name all scenes are searched, and a missing button fails here under its
        // name.
        Input.Click((within is null ? Scenes.Find(name) : Scenes.Find(within)!.Find(name)) ?? throw new InvalidOperationException("There is no " + name));
        Step();
    }

    static void Step()
    {
        for (var i = 0; i < 3; i++) App.Step();
    }
}
