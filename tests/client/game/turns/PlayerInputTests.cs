using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>What the local player does on the board, and what the match makes of it.</summary>
public sealed class PlayerInputTests
{
    const string Debut = "qSD01-003";
    const string First = "qSD01-005";
    const string DrawThree = "qSD01-016";
    const string WhiteCheer = "qY01-001";

    readonly MatchTable table = new();
    readonly BoardHand hand;

    public PlayerInputTests() => hand = new(table.Scene);

    Player Me => table.Local;
    StageZones Stage => table.Local.Stage;

    [Theory]
    [InlineData(Debut, ZoneId.Back, 3, true)]     // goes to the end of the back row all the same
    [InlineData(Debut, ZoneId.Collab, 0, false, "board.drop_member")]
    [InlineData(Debut, ZoneId.Hand, 0, false)]
    [InlineData(First, ZoneId.Back, 3, false, "rules.only_debut_spot")]
    [InlineData(First, ZoneId.Center, 0, true)]   // blooms
    [InlineData(Debut, ZoneId.Center, 0, false, "rules.no_bloom_to_debut")]
    public void A_member_from_the_hand_lands_where_the_rules_allow(string number, ZoneId zone, int index, bool taken, string? refusal = null)
    {
        var card = InHand(number);
        Stage.Back.Add(MatchTable.NewMember(Me));
        BeginMainPhase();
        Assert.Equal(taken, hand.Drop(card, hand.Slot(zone, index)));
        Assert.Equal(!taken, Me.Hand.Cards.Contains(card));
        if (taken) Assert.Same(card, zone == ZoneId.Back ? Stage.Back[1].TopCard : Stage.Center!.TopCard);
        if (refusal is not null) Assert.Contains(Loc.T(refusal), table.Scene.Prompt.Text);
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.True(table.Scene.Prompt.CanContinue);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_support_that_is_used_up_is_confirmed_first(bool yes)
    {
        var card = InHand(DrawThree);
        BeginMainPhase();
        Assert.False(hand.Drop(card, hand.Slot(ZoneId.Center)));
        MatchTable.Until(() => table.Scene.Chooser.YesButton is { IsActive: true });
        Assert.Contains(card, Me.Hand.Cards);
        if (yes) table.Scene.Chooser.AnswerYes();
        else table.Scene.Chooser.AnswerNo();
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Equal(yes, Me.Archive.Cards.Contains(card));
        Assert.Equal(yes ? 4 : 2, Me.Hand.Count);
    }

    [Fact]
    public void A_card_dropped_in_vain_brings_no_support_back_to_the_hand()
    {
        var card = InHand(DrawThree);
        BeginMainPhase();
        hand.Drop(card, hand.Slot(ZoneId.Center));
        MatchTable.Until(() => table.Scene.Chooser.YesButton is { IsActive: true });
        table.Scene.Chooser.AnswerYes();
        Meanwhile("archive");
        MatchTable.Until(() => table.Scene.Animator.Sequences.History[^1].Action == "draw");
        Assert.DoesNotContain(hand.Slot(ZoneId.Hand).Node.GetAllInChildren<CardView>(), view => view.Instance == card && view.Node.Get<VeskaTcg.Platform.Group>() is not { Alpha: 0 });
    }

    [Fact]
    public void A_card_dropped_in_vain_lets_nobody_jump_to_the_front()
    {
        var back = MatchTable.NewMember(Me);
        Stage.Back.Add(back);
        BeginMainPhase();
        hand.Choose(hand.SlotOf(back), Loc.T("card.collab"));
        Meanwhile("fly");
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Contains(table.Scene.Animator.Sequences.History, shown => shown.Action == "move" && shown.Instance == back.TopCard.InstanceId);
    }

    [Fact]
    public void An_answered_question_about_a_member_leaves_the_panel()
    {
        var card = InHand("qSD01-019");
        Stage.Back.Add(MatchTable.NewMember(Me));
        foreach (var member in Stage.All())
            member.Attached.AddRange([MatchTable.Card(WhiteCheer, Me), MatchTable.Card("qY02-001", Me)]);
        BeginMainPhase();
        hand.Drop(card, hand.Slot(ZoneId.Center));
        MatchTable.Until(() => table.Scene.Chooser.YesButton is { IsActive: true });
        table.Scene.Chooser.AnswerYes();
        MatchTable.Until(() => table.Scene.Prompt.Pending is not null);
        Assert.Equal(table.Scene.Prompt.Pending, table.Scene.Prompt.Text);
        hand.Click(hand.Slot(ZoneId.Center));
        MatchTable.Until(() => table.Scene.Chooser.CardsOpen);
        Assert.Equal("", table.Scene.Prompt.Text);
    }

    [Fact]
    public void A_card_that_comes_back_to_the_hand_says_why()
    {
        var (needsLowLife, bloom) = (InHand("qBP02-077"), InHand(First));
        BeginMainPhase();
        Assert.False(hand.Drop(needsLowLife, hand.Slot(ZoneId.Center)));
        Assert.Equal(Loc.T("board.cannot_play_now", CardText.Name(needsLowLife.Definition)), PendingActionView.Shown);
        Assert.False(table.Controller.IsResolvingAction);

        Assert.True(hand.Drop(bloom, hand.Slot(ZoneId.Center)));
        Assert.True(table.Controller.IsResolvingAction);
        Assert.False(hand.Drop(needsLowLife, hand.Slot(ZoneId.Center)));
        Assert.Equal(Loc.T("net.wait_action"), PendingActionView.Shown);
    }

    [Fact]
    public void The_player_chooses_who_takes_the_centers_place_or_calls_it_off()
    {
        var (center, resting, next) = (Stage.Center!, MatchTable.NewMember(Me), MatchTable.NewMember(Me));
        Stage.Back.AddRange([resting, MatchTable.NewMember(Me), next]);
        resting.Resting = true;
        center.Attached.Add(MatchTable.Card(WhiteCheer, Me));
        BeginMainPhase();

        Assert.True(hand.Choose(hand.Slot(ZoneId.Center), Loc.T("card.baton_pass")));
        hand.Click(hand.SlotOf(resting));
        MatchTable.Step();
        Assert.True(table.Controller.choosingBaton);
        table.Scene.Prompt.Press();
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Same(center, Stage.Center);

        Assert.True(hand.Choose(hand.Slot(ZoneId.Center), Loc.T("card.baton_pass")));
        hand.Click(hand.SlotOf(next));
        MatchTable.Until(() => table.Scene.Chooser.CardsOpen);
        foreach (var card in table.Scene.Chooser.TutorialTargets().ToList()) card.Get<Button>()!.Click!();
        table.Scene.Chooser.Confirm();
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Same(next, Stage.Center);
        Assert.Equal([center], Stage.Back.Where(member => member.Cards[0] == center.Cards[0]));
    }

    [Fact]
    public void A_member_dragged_forward_collabs_and_leaves_veska_power()
    {
        var back = MatchTable.NewMember(Me);
        Stage.Back.Add(back);
        BeginMainPhase();
        var view = hand.SlotOf(back).Node.GetInChildren<CardView>()!;
        Assert.True(table.Scene.Presenter.TryDropFromHand(view, hand.Slot(ZoneId.Collab)));
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Same(back, Stage.Collab);
        Assert.Single(Me.VeskaPower.Cards);
        Assert.False(hand.Choose(hand.Slot(ZoneId.Center), Loc.T("card.baton_pass")));
    }

    [Fact]
    public void A_member_who_was_dragged_forward_grows_as_large_as_her_place()
    {
        var back = MatchTable.NewMember(Me);
        Stage.Back.Add(back);
        BeginMainPhase();
        var view = hand.SlotOf(back).Node.GetInChildren<CardView>()!;
        view.Node.SetParent(table.Scene.Presenter.DragLayer);
        Assert.True(table.Scene.Presenter.TryDropFromHand(view, hand.Slot(ZoneId.Collab)));
        MatchTable.Until(() => view.Node.Size == BoardPlaces.FrontCardSize);
    }

    [Fact]
    public void Anyone_may_look_at_the_cards_of_a_member()
    {
        table.Rival.Stage.Center!.Attached.Add(MatchTable.Card(WhiteCheer, table.Rival));
        BeginMainPhase();
        hand.Click(hand.Slot(ZoneId.Center, side: PlayerSide.Opponent));
        MatchTable.Step();
        Assert.Equal([Loc.T("card.show_attached", 1)], table.Scene.Menu.Options.Select(option => option.Label));
    }

    [Fact]
    public void An_archive_is_not_opened_while_an_effect_may_be_changing_it()
    {
        using var end = new ManualResetEventSlim();
        Me.Archive.PlaceOnTop(MatchTable.Card(Debut, Me));
        BeginMainPhase();
        var (viewer, archive) = (Scenes.Find<PileViewerView>(includeInactive: true)!, hand.Slot(ZoneId.Archive));
        var effect = table.Controller.Effects.RunBody(table.State, end.Wait);
        hand.Click(archive);
        Assert.False(viewer.IsOpen);
        end.Set();
        MatchTable.Until(() => effect.IsCompleted && EffectWorker.StateIsReadable);
        hand.Click(archive);
        Assert.True(viewer.IsOpen);
    }

    [Fact]
    public void An_attack_can_be_called_off_until_its_target_is_chosen()
    {
        Stage.Center!.Attached.Add(MatchTable.Card(WhiteCheer, Me));
        BeginMainPhase();
        table.Scene.Prompt.Press();
        MatchTable.Until(() => table.Controller.CanChooseArts);

        Assert.True(hand.Choose(hand.Slot(ZoneId.Center), option: 0));
        MatchTable.Until(() => table.Controller.choosingTarget);
        table.Scene.Prompt.Press();
        MatchTable.Until(() => table.Controller.CanChooseArts);
        Assert.Equal(0, table.Rival.Stage.Center!.DamageTaken);

        Assert.True(hand.Choose(hand.Slot(ZoneId.Center), option: 0));
        MatchTable.Until(() => table.Controller.choosingTarget);
        hand.Click(hand.Slot(ZoneId.Center, side: PlayerSide.Opponent));
        MatchTable.Until(() => table.Controller.CanChooseArts);
        Assert.Equal(30, table.Rival.Stage.Center.DamageTaken);
        Assert.False(hand.Choose(hand.Slot(ZoneId.Center), option: 0));
    }

    /// <summary>The phase's first effect ends between two frames: nobody listens to her clicks yet.</summary>
    [Fact]
    public void The_scripted_player_loses_no_attack_to_a_slow_start_of_the_phase()
    {
        using var end = new ManualResetEventSlim();
        var person = new ScriptedPlayer(table.Scene, table.Controller, start: null!);
        Stage.Center!.Attached.Add(MatchTable.Card(WhiteCheer, Me));
        BeginMainPhase();
        table.State.PersistentTriggers.Add(new Lasts(Me, end));
        table.Scene.Prompt.Press();
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Performance);
        end.Set();
        while (!EffectWorker.WaitForNews()) { }
        MatchTable.Until(() =>
        {
            person.Act();
            return table.State.CurrentPhase == Phase.End;
        });
        Assert.Equal(30, table.Rival.Stage.Center!.DamageTaken);
    }

    [Fact]
    public void Whoever_decides_on_an_attack_reads_everywhere_what_it_will_deal()
    {
        const string Fireworks = "qSD20-007";  // 90, and 50 more with 6 cheers on the stage
        var (attacker, target) = (Stage.Center = MatchTable.NewMember(Me, Fireworks), table.Rival.Stage.Center = MatchTable.NewMember(table.Rival, Fireworks));
        for (var i = 0; i < 6; i++) attacker.Attached.Add(MatchTable.Card("qY03-001", Me));
        BeginMainPhase();
        table.Scene.Prompt.Press();
        MatchTable.Until(() => table.Controller.CanChooseArts);

        hand.Click(hand.Slot(ZoneId.Center));
        MatchTable.Step();
        Assert.Contains(" 140", table.Scene.Menu.Options[0].Label);
        Assert.Contains(Loc.T("stats.arts", "+50"), StackStatsView.Describe(attacker));
        Assert.Equal(140, OpponentAi.EstimatedDamage(attacker, ArtsData.For(attacker.TopDefinition)[0], target, table.State, table.Controller.Effects.Registry));
        table.Scene.Menu.Close();

        Assert.True(hand.Choose(hand.Slot(ZoneId.Center), option: 0));
        MatchTable.Until(() => table.Controller.choosingTarget);
        var badge = hand.Slot(ZoneId.Center).Node.GetInChildren<DeclaredArtBonusView>()!;
        Assert.Equal("+50", badge.Node.Get<Label>()!.Text);
        Assert.Equal("HP 190 ▶ 50", Health());

        hand.Click(hand.Slot(ZoneId.Center, side: PlayerSide.Opponent));
        MatchTable.Until(() => Health() == "HP 50");
        Assert.Equal(140, target.DamageTaken);
        MatchTable.Until(() => table.Controller.CanChooseArts);
        Assert.Equal("HP 50", Health());

        string Health() => Regex.Replace(hand.Slot(ZoneId.Center, side: PlayerSide.Opponent).Node.GetInChildren<CardView>()!.HealthText!.Text, "<[^>]+>", "");
    }

    [Fact]
    public void A_cheer_that_nobody_can_take_goes_back_on_its_deck()
    {
        table.State.TurnPlayerIndex = 1;
        table.Rival.Stage.Center = null;
        var top = table.Rival.CheerDeck.Cards[^1];
        table.Controller.BeginGame(table.State, Me);
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Main);
        Assert.Same(top, table.Rival.CheerDeck.Cards[^1]);
        Assert.False(top.FaceUp);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void What_another_card_offers_for_a_plain_members_collab_is_the_players_to_answer(bool yes, int cheers)
    {
        var back = MatchTable.NewMember(Me);
        Stage.Center = MatchTable.NewMember(Me, "qBP06-026");
        Stage.Back.Add(back);
        for (var i = 0; i < 5; i++) InHand(First);
        BeginMainPhase();
        Assert.True(table.Scene.Presenter.TryDropFromHand(hand.SlotOf(back).Node.GetInChildren<CardView>()!, hand.Slot(ZoneId.Collab)));
        MatchTable.Until(() => table.Scene.Chooser.YesButton is { IsActive: true });
        if (yes) table.Scene.Chooser.AnswerYes();
        else table.Scene.Chooser.AnswerNo();
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Equal(cheers, back.Attached.Count);
    }

    [Fact]
    public void The_cards_hear_of_an_oshi_skill_once()
    {
        Me.Oshi = MatchTable.Card("qBP01-005", Me);
        Stage.Center = MatchTable.NewMember(Me, "qBP07-045");
        for (var i = 0; i < 2; i++) Me.VeskaPower.PlaceOnTop(MatchTable.Card(Debut, Me));
        BeginMainPhase();
        Assert.True(hand.Choose(hand.Slot(ZoneId.Oshi), option: 1));
        MatchTable.Until(() => Me.SpOshiSkillUsedThisGame && !table.Controller.IsResolvingAction);
        Assert.Single(Me.VeskaPower.Cards);
    }

    /// <summary>The boat swaps the rival's center with a collab, and there is none.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void Whoever_would_pay_for_nothing_is_asked_first(bool yes, int power)
    {
        Me.Oshi = MatchTable.Card("qSD13-002", Me);
        Me.VeskaPower.PlaceOnTop(MatchTable.Card(Debut, Me));
        BeginMainPhase();
        Assert.True(hand.Choose(hand.Slot(ZoneId.Oshi), option: 0));
        MatchTable.Until(() => table.Scene.Chooser.YesButton is { IsActive: true });
        Assert.Single(Me.VeskaPower.Cards);
        if (yes) table.Scene.Chooser.AnswerYes();
        else table.Scene.Chooser.AnswerNo();
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Equal((yes, power), (Me.OshiSkillUsedThisTurn, Me.VeskaPower.Count));
    }

    /// <summary>It brings archived cheers back, and there are none.</summary>
    [Fact]
    public void A_support_that_would_do_nothing_can_be_played_and_says_so()
    {
        var encore = InHand("qBP01-107");
        BeginMainPhase();
        Assert.True(table.Scene.Presenter.IsHandCardPlayable!(encore));
        hand.Drop(encore, hand.Slot(ZoneId.Center));
        MatchTable.Until(() => table.Scene.Chooser.YesButton is { IsActive: true });
        Assert.Equal(Loc.T("board.idle_confirm", CardText.Name(encore.Definition)), table.Scene.Chooser.AskedFor);
        table.Scene.Chooser.AnswerYes();
        MatchTable.Until(() => !table.Controller.IsResolvingAction);
        Assert.Contains(encore, Me.Archive.Cards);
        Assert.Equal("archive", Assert.Single(table.Scene.Animator.Sequences.History, it => it.Instance == encore.InstanceId).Action);
    }

    CardInstance InHand(string number)
    {
        var card = MatchTable.Card(number, Me);
        Me.Hand.PlaceOnTop(card);
        return card;
    }

    /// <summary>A refused card goes back to the hand in the middle of this, and has the board drawn.</summary>
    void Meanwhile(string action)
    {
        MatchTable.Until(() => table.Scene.Animator.Sequences.History[^1].Action == action);
        table.Scene.Presenter.RenderAll();
    }

    /// <summary>The second turn of both players, when everything is allowed.</summary>
    void BeginMainPhase()
    {
        table.Controller.BeginGame(table.State, Me);
        table.Controller.Flow.MarkTurnTaken(Me);
        table.State.TurnNumber = 3;
        MatchTable.Until(() => hand.Floating() is not null);
        hand.Drop(hand.Floating()!, Stage.Center!);
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Main && table.Scene.Prompt.CanContinue && !table.Controller.IsResolvingAction);
    }

    /// <summary>An effect at the start of the performance phase.</summary>
    sealed class Lasts(Player owner, ManualResetEventSlim end) : IAutomaticAbility
    {
        public CardInstance Source => owner.Oshi;
        public Player Controller => owner;

        public bool IsTriggeredBy(GameEvent evt, GameState state) => evt is { Type: GameEventType.PhaseStarted, Phase: Phase.Performance };

        public void Resolve(GameState state) => end.Wait();
    }
}
