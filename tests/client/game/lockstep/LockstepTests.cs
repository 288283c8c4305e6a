using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>The other player's device says something, in its own turn.</summary>
public sealed class LockstepTests
{
    static readonly Dictionary<string, Func<MatchTable, PlayerIntent>> Impossible = new()
    {
        ["a card of its deck"] = table => PlayerIntent.Of(IntentKind.Place, table.Rival.Deck.Cards[0].InstanceId),
        ["a card of the opponent's hand"] = table => PlayerIntent.Of(IntentKind.Support, table.Local.Hand.Cards[0].InstanceId),
        ["a skill that isn't printed"] = _ => new() { Kind = IntentKind.OshiSkill, Number = 99 },
        ["an ability of a card in the deck"] = table => PlayerIntent.Of(IntentKind.StageAbility, table.Rival.Deck.Cards[0].InstanceId),
        ["somebody else's member"] = table => PlayerIntent.Of(IntentKind.Collab, PlayerIntent.VeskamemId(table.Local.Stage.Center)),
        ["nobody"] = _ => PlayerIntent.Of(IntentKind.BatonPass),
        ["an attack in its main phase"] = table =>
            PlayerIntent.Of(IntentKind.Attack, PlayerIntent.VeskamemId(table.Rival.Stage.Center), PlayerIntent.VeskamemId(table.Local.Stage.Center)),
    };

    readonly MatchTable table = new();
    readonly LoopbackLink peer;

    public LockstepTests()
    {
        (MatchSession.Link, peer) = LoopbackLink.Pair();
        table.Local.Hand.PlaceOnTop(MatchTable.Card("qSD01-018", table.Local));
        table.State.TurnPlayerIndex = table.State.FirstPlayerIndex = 1;
        table.Controller.BeginGame(table.State, table.Local);
    }

    public static TheoryData<string> Moves => [.. Impossible.Keys];

    [Theory]
    [MemberData(nameof(Moves))]
    public void A_move_that_the_rules_forbid_ends_the_match_as_a_draw_and_shows_nothing(string what)
    {
        Agree();
        peer.Send(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(table.Rival.Stage.Center)));
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Main);
        peer.Send(Impossible[what](table));
        MatchTable.Until(() => table.State.IsOver);
        Assert.Equal(GameResult.Draw, table.State.Result);
        Assert.Contains(Log.Lines, line => line.Text.StartsWith("[Net] ", StringComparison.Ordinal));
        Assert.DoesNotContain(GameLogView.Lines, line => line.Contains(table.Local.Hand.Cards[0].Definition.Name!));
        // The other device is told as well.
        Assert.Equal(IntentKind.Hash, Next().Kind);
    }

    [Fact]
    public void An_ability_that_works_from_the_archive_is_followed()
    {
        var (member, gift) = (MatchTable.NewMember(table.Rival, "qBP08-042"), MatchTable.Card("qBP08-044", table.Rival));
        table.Rival.Stage.Center = member;
        for (var i = 0; i < 10; i++) table.Rival.Archive.PlaceOnTop(MatchTable.Card(MatchTable.Member, table.Rival));
        table.Rival.Archive.PlaceOnTop(gift);
        Agree();
        peer.Send(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(member)));
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Main);
        peer.Send(PlayerIntent.Of(IntentKind.StageAbility, gift.InstanceId));
        peer.Send(PlayerIntent.Of(IntentKind.AnswerVeskamem, PlayerIntent.VeskamemId(member)));
        MatchTable.Until(() => member.TopCard == gift || table.State.IsOver);
        Assert.Equal(gift, member.TopCard);
    }

    [Fact]
    public void An_inspired_center_is_followed_through_both_of_her_arts_but_not_through_one_of_them_twice()
    {
        var center = MatchTable.NewMember(table.Rival, "qBP09-057");
        for (var i = 0; i < 3; i++) center.Attached.Add(MatchTable.Card("qY05-001", table.Rival));
        (table.Rival.Stage.Center, table.Rival.Oshi) = (center, MatchTable.Card("qBP09-005", table.Rival));
        table.Local.Stage.Center = MatchTable.NewMember(table.Local, "qBP09-057");
        table.Controller.Flow.MarkTurnTaken(table.Rival);
        Agree();
        peer.Send(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(center)));
        peer.Send(PlayerIntent.Of(IntentKind.EndPhase));
        foreach (var art in new[] { 0, 1, 1 })
        {
            Assert.False(table.State.IsOver);
            peer.Send(new() { Kind = IntentKind.Attack, Ids = [PlayerIntent.VeskamemId(center), PlayerIntent.VeskamemId(table.Local.Stage.Center)], Number = art });
            Agree();
        }
        MatchTable.Until(() => table.State.IsOver);
        Assert.Equal((GameResult.Draw, 2, 160), (table.State.Result, table.Rival.ArtsUsedThisTurn, table.Local.Stage.Center.DamageTaken));
    }

    [Fact]
    public void A_cheer_for_nobody_is_refused_while_somebody_could_take_it()
    {
        Agree();
        peer.Send(PlayerIntent.Of(IntentKind.CheerTo, 0));
        MatchTable.Until(() => table.State.IsOver);
        Assert.Equal((GameResult.Draw, Loc.T("net.desync_card", 0)), (table.State.Result, table.Scene.Prompt.Text));
    }

    [Fact]
    public void A_cheer_lies_in_sight_until_its_player_has_chosen_who_gets_it()
    {
        Agree();
        MatchTable.Until(() => CheersInSight(table).Any());
        var place = PlaceOf(CheersInSight(table).Single(), table);
        peer.Send(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(table.Rival.Stage.Center)));
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Main);
        Assert.Empty(CheersInSight(table));
        AssertFliesFrom(place, table);
    }

    /// <param name="cheers">Without them the attack fails, and its printed damage is dealt all the same.</param>
    [Theory]
    [InlineData(3)]
    [InlineData(0)]
    public void So_does_a_lost_life_card(int cheers)
    {
        var table = new MatchTable();
        var asked = new Peer();
        MatchSession.Link = asked;
        var (attacker, target, heir) = (table.Local.Stage.Center!, table.Rival.Stage.Center!, MatchTable.NewMember(table.Rival));
        table.Rival.Stage.Back.AddRange([heir, MatchTable.NewMember(table.Rival)]);
        foreach (var life in table.Rival.Life.Cards) life.FaceUp = false;
        for (var i = 0; i < cheers; i++) attacker.Attached.Add(MatchTable.Card(MatchTable.Cheer, table.Local));
        target.DamageTaken = target.EffectiveHp - 10;
        table.Controller.BeginGame(table.State, table.Local);
        asked.Sent.Enqueue(asked.Received[0]);
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer && !table.Controller.IsResolvingAction);
        var attack = table.Controller.Actions.StartAction(table.Controller.ExecuteAttack(table.Local, attacker, ArtsData.For(attacker.TopDefinition)[0], target, false));
        MatchTable.Until(() => GameLogView.Lines.Any(line => line.Contains(Loc.T("net.waiting_choice"), StringComparison.Ordinal)));
        var shown = Assert.Single(CheersInSight(table));
        Assert.Equal(4, table.LifeSeen(PlayerSide.Opponent));
        var (lost, place) = (shown.Instance!, PlaceOf(shown, table));
        asked.Sent.Enqueue(PlayerIntent.Of(IntentKind.AnswerVeskamem, PlayerIntent.VeskamemId(heir)));
        MatchTable.Until(() => !attack.IsRunning);
        Assert.Empty(CheersInSight(table));
        Assert.Contains(lost, heir.Attached);
        AssertFliesFrom(place, table);
    }

    [Fact]
    public void Two_states_that_differ_are_not_played_on()
    {
        var hash = Next();
        peer.Send(new() { Kind = IntentKind.Hash, Number = hash.Number, Text = new('0', 64) });
        MatchTable.Until(() => table.State.IsOver);
        Assert.Equal((GameResult.Draw, Loc.T("net.desync_at", "inicio")), (table.State.Result, table.Scene.Prompt.Text));
    }

    [Fact]
    public void Whoever_gives_up_has_lost_even_while_a_fingerprint_is_awaited()
    {
        peer.Send(PlayerIntent.Of(IntentKind.Concede));
        MatchTable.Until(() => table.State.IsOver);
        Assert.Equal((GameResult.Player1Wins, Loc.T("net.peer_conceded")), (table.State.Result, table.Scene.Prompt.Text));
    }

    [Fact]
    public void What_was_said_before_leaving_still_counts()
    {
        var table = new MatchTable();
        var gone = new Peer();
        MatchSession.Link = gone;
        table.State.TurnPlayerIndex = table.State.FirstPlayerIndex = 1;
        table.Controller.BeginGame(table.State, table.Local);
        gone.Sent.Enqueue(gone.Received[0]);
        gone.Sent.Enqueue(PlayerIntent.Of(IntentKind.CheerTo, PlayerIntent.VeskamemId(table.Rival.Stage.Center)));
        gone.Sent.Enqueue(PlayerIntent.Of(IntentKind.EndPhase));
        gone.PeerLeft = true;
        MatchTable.Until(() => table.State.IsOver);
        Assert.Equal((GameResult.Player1Wins, 2, 0), (table.State.Result, table.State.TurnNumber, gone.Sent.Count));
    }

    [Fact]
    public void Whoever_waits_for_a_broken_line_is_told_so_once_and_why_it_ended_once()
    {
        var table = new MatchTable();
        var away = new Peer();
        MatchSession.Link = away;
        table.State.TurnPlayerIndex = table.State.FirstPlayerIndex = 1;
        table.Controller.BeginGame(table.State, table.Local);
        foreach (var (interruption, told) in new[] { ("net.peer_away", "net.peer_away"), (null, "net.mended"), ("net.mending", "net.mending") })
        {
            away.Interruption = interruption;
            for (var i = 0; i < 3; i++) MatchTable.Step();
            AssertToldOnce(told);
        }
        away.PeerLeft = true;
        MatchTable.Until(() => table.State.IsOver);
        AssertToldOnce("net.peer_left");

        static void AssertToldOnce(string key) => Assert.Single(GameLogView.Lines, line => line.Contains(Loc.T(key), StringComparison.Ordinal));
    }

    /// <summary>The other player's cheers that lie on the table and belong to nobody.</summary>
    static IEnumerable<CardView> CheersInSight(MatchTable table) => table.Scene.AnimationLayer.GetAllInChildren<CardView>()
        .Where(card => card.Instance is { Definition.CardType: CardType.Cheer } cheer && cheer.Owner == table.Rival);

    static Vector2 PlaceOf(CardView card, MatchTable table) => BoardPresenter.OnLayer(table.Scene.AnimationLayer, card.Node, card.Node.Rect.Center);

    /// <summary>The cheer doesn't jump when it goes to its member.</summary>
    static void AssertFliesFrom(Vector2 place, MatchTable table) =>
        Assert.InRange(Vector2.Distance(place, table.Scene.Animator.Sequences.History.Last(it => it.Action == "attach").From), 0, 1);

    void Agree() => peer.Send(Next());

    PlayerIntent Next()
    {
        PlayerIntent? next = null;
        MatchTable.Until(() => peer.TryReceive(out next!));
        return next!;
    }
}
