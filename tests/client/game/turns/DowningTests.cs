using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>Bloomed members with cheers leave or change places by the rules' own path, and the board shows each of them as one.</summary>
public sealed class DowningTests
{
    const string Bloomed = "qSD01-005";  // 150 HP; Silver Refrain, 30 for one white

    readonly MatchTable table = new();
    readonly int shownBefore;

    public DowningTests()
    {
        Loc.Use(Lang.En, remember: false);
        foreach (var player in new[] { table.Local, table.Rival })
        {
            player.Stage.Center = Grown(player);
            player.Stage.Back.AddRange([Grown(player), Grown(player), Grown(player)]);
        }
        table.Scene.Presenter.RenderAll();
        table.Controller.BeginGame(table.State, table.Local);
        // There the match stands still, until the player has placed the cheer.
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer && !table.Controller.IsResolvingAction);
        shownBefore = table.Scene.Animator.Sequences.History.Length;
        GameLogView.Clear();
    }

    IEnumerable<PresentationOccurrence> Shown => table.Scene.Animator.Sequences.History.Skip(shownBefore);

    [Fact]
    public void An_art_hits_her_where_she_stands_then_she_leaves_then_life_is_paid()
    {
        var (attacker, target) = (table.Local.Stage.Center!, table.Rival.Stage.Center!);
        target.DamageTaken = 140;
        var attack = table.Controller.Actions.StartAction(table.Controller.ExecuteAttack(table.Local, attacker, ArtsData.For(attacker.TopDefinition)[0], target, false));
        MatchTable.Until(() => Shown.LastOrDefault()?.Action == "reveal");
        Assert.Equal(4, table.LifeSeen(PlayerSide.Opponent));
        MatchTable.Until(() => !attack.IsRunning);

        // The life card goes to its member from where it is shown.
        Assert.Equal(["arts", "battle", "damage", "archive", "reveal"], Shown.Select(it => it.Action));
        Assert.All(Shown.Skip(2).Take(2), it => Assert.Equal(target.TopCard.InstanceId, it.Instance));
        Assert.Equal(
        [
            "Celvanti Fastrova uses Silver Refrain on Celvanti Fastrova",
            "· base damage +30",
            "Celvanti Fastrova takes 30 damage",
            "Celvanti Fastrova is downed",
        ], GameLogView.Lines);
    }

    [Fact]
    public void An_ability_downs_two_in_the_back_and_the_third_moves_up()
    {
        var back = table.Rival.Stage.Back.ToList();
        table.State.PersistentTriggers.Add(new Strikes(table.Local, back[..2]));
        Run(table.Controller.Effects.RaiseAsync(table.State, new GameEvent { Type = GameEventType.OshiSkillUsed, ActingPlayer = table.Local }));

        Assert.Equal(
            [("damage", 0), ("damage", 1), ("archive", 0), ("move", 1), ("move", 2), ("archive", 1), ("move", 2)],
            Shown.Where(it => it.Action is "damage" or "archive" or "move" or "fly" or "detach").Select(it => (it.Action, back.FindIndex(member => member.TopCard.InstanceId == it.Instance))));
        Assert.Equal(3, table.Rival.Life.Count);
        Assert.Contains("Celvanti Fastrova is downed", GameLogView.Lines);
    }

    [Fact]
    public void A_life_card_flies_to_the_member_who_is_clicked()
    {
        table.State.PersistentTriggers.Add(new Strikes(table.Rival, [table.Local.Stage.Back[0]]));
        var run = table.Controller.Actions.StartAction(table.Controller.RunEffect(
            table.Controller.Effects.RaiseAsync(table.State, new GameEvent { Type = GameEventType.OshiSkillUsed, ActingPlayer = table.Rival })));
        MatchTable.Until(() => table.Scene.Presenter.Selectable is { Count: > 0 });
        Assert.Equal(4, table.LifeSeen(PlayerSide.Player));
        var hand = new BoardHand(table.Scene);
        hand.Click(hand.Slot(ZoneId.Center));
        MatchTable.Until(() => !run.IsRunning);
        Assert.Contains(Shown, it => it.Action == "attach" && it.Instance == table.Local.Stage.Center!.Attached[^1].InstanceId);
    }

    [Fact]
    public void A_member_who_returns_to_the_deck_is_seen_leaving_her_place()
    {
        var member = table.Local.Stage.Center!;
        member.Attached.Clear();
        Run(table.Controller.Effects.RunBody(table.State, () => Effects.ReturnToDeck(table.State, table.Local, member, [.. member.Cards])));

        Assert.Equal([("bottom", PresentationVisibility.Public), ("bottom", PresentationVisibility.Public)], Shown.Select(it => (it.Action, it.Visibility)));
    }

    [Fact]
    public void In_a_baton_pass_only_the_paid_cheer_flies_by_itself()
    {
        Run(table.Controller.Effects.BatonPassAsync(table.State, table.Rival, table.Rival.Stage.Back[^1]));

        Assert.True(table.Rival.BatonPassUsedThisTurn);
        Assert.Equal(["detach", "move", "move"], Shown.Select(it => it.Action));
    }

    [Fact]
    public void A_question_in_the_computers_turn_uses_up_none_of_it_and_says_when_it_was_too_late()
    {
        table.State.TurnPlayerIndex = 1;
        table.State.PersistentTriggers.Add(new Strikes(table.Rival, [table.Local.Stage.Center!]));
        var clock = table.Scene.Node.GetInChildren<PhaseHudView>()!.TimerText!;
        var before = clock.Text;
        Run(table.Controller.Effects.RaiseAsync(table.State, new GameEvent { Type = GameEventType.OshiSkillUsed, ActingPlayer = table.Rival }));

        Assert.Equal(4, table.Local.Life.Count);
        Assert.Equal(before[..3], clock.Text[..3]);
        Assert.Contains(Loc.T("board.choice_auto"), GameLogView.Lines);
    }

    void Run(Task effect)
    {
        var run = table.Controller.Actions.StartAction(table.Controller.RunEffect(effect));
        MatchTable.Until(() => !run.IsRunning);
    }

    static VeskamemStack Grown(Player owner)
    {
        var member = MatchTable.NewMember(owner);
        member.Cards.Add(MatchTable.Card(Bloomed, owner));
        for (var i = 0; i < 3; i++) member.Attached.Add(MatchTable.Card(MatchTable.Cheer, owner));
        return member;
    }

    sealed class Strikes(Player owner, List<VeskamemStack> targets) : IAutomaticAbility
    {
        public CardInstance Source => owner.Oshi;
        public Player Controller => owner;

        public bool IsTriggeredBy(GameEvent evt, GameState state) => evt.Type == GameEventType.OshiSkillUsed;

        public void Resolve(GameState state) => targets.ForEach(target => SpecialDamage.Deal(state, target, 150));
    }
}
