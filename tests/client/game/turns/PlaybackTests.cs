using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Game;

/// <summary>What an effect did becomes what the board shows, in order.</summary>
public sealed class PlaybackTests
{
    static readonly Dictionary<string, Action<Player, Player>> Deeds = new()
    {
        ["draws"] = (me, rival) =>
        {
            me.Hand.PlaceOnTop(me.Deck.TakeFromTop()!);
            rival.Hand.PlaceOnTop(rival.Deck.TakeFromTop()!);
        },
        ["archives a hand card"] = (me, _) => EffectOperations.Move(me.Hand.Cards[0], me.Hand, me.Archive),
        ["hits"] = (_, rival) => rival.Stage.Center!.DamageTaken += 30,
        ["heals"] = (me, _) => me.Stage.Center!.DamageTaken -= 20,
        ["downs"] = (_, rival) =>
        {
            var member = rival.Stage.Back[0];
            member.DamageTaken = 200;
            rival.Stage.Back.Remove(member);
            rival.Archive.PlaceOnTop(member.TopCard);
        },
        ["puts a hand card under the deck"] = (me, _) => EffectOperations.Bottom(me.Deck, [Taken(me.Hand)]),
        ["shuffles the rival's cheers"] = (_, rival) => Effects.Shuffle(rival.CheerDeck.Cards, new DiceRandom(1)),
        ["attaches a life card of each"] = (me, rival) =>
        {
            me.Stage.Center!.Attached.Add(me.Life.TakeFromTop()!);
            rival.Stage.Center!.Attached.Add(rival.Life.TakeFromTop()!);
        },
        ["blooms a member with a card from under another"] = (me, _) => Below(me.Stage.Center!, card => me.Stage.Back[0].Bloom(card)),
        ["changes places"] = (me, _) => (me.Stage.Center, me.Stage.Back[0]) = (me.Stage.Back[0], me.Stage.Center!),
        ["charges the veska Power"] = (me, _) => me.VeskaPower.Cards.Add(me.Deck.TakeFromTop()!),
        ["pays two veska Power at once"] = (me, _) =>
        {
            foreach (var card in EffectOperations.LookTop(me.VeskaPower, 2)) me.Archive.PlaceOnTop(card);
        },
        ["takes veska Power"] = (me, _) => me.Hand.PlaceOnTop(Taken(me.VeskaPower)),
        ["looks at the top card and takes it"] = (me, _) =>
        {
            var top = me.Deck.Cards[^1];
            CardChoice.Announce([top], [top]);
            EffectOperations.Move(top, me.Deck, me.Hand);
        },
    };

    readonly MatchTable table = new();
    readonly BoardScene scene = BoardScene.BuildTable();
    readonly TurnController turns;

    public PlaybackTests()
    {
        foreach (var player in new[] { table.Local, table.Rival })
        {
            player.Stage.Back.Add(MatchTable.NewMember(player));
            player.Hand.Cards.Add(MatchTable.Card(MatchTable.Member, player));
            for (var i = 0; i < 2; i++) player.VeskaPower.Cards.Add(MatchTable.Card(MatchTable.Member, player));
        }
        table.Local.Stage.Center!.DamageTaken = 40;
        table.Local.Stage.Center.Cards.Insert(0, MatchTable.Card(MatchTable.Member, table.Local));
        scene.Presenter.Bind(table.State, table.Local);
        turns = scene.Node.Add<TurnController>(scene.Connect);
        turns.BeginGame(table.State, table.Local);
        // There the match stands still, until the player has placed the cheer.
        MatchTable.Until(() => table.State.CurrentPhase == Phase.Cheer && !turns.IsResolvingAction);
    }

    [Fact]
    public void A_shown_card_rises_from_its_own_pile_also_when_it_was_taken_off_before()
    {
        Assert.Equal(ZoneId.CheerDeck, EffectPlayback.OriginOf(table.Local.CheerDeck.TakeFromTop()!));
        Assert.Equal(ZoneId.Deck, EffectPlayback.OriginOf(table.Local.Deck.TakeFromTop()!));
        Assert.Equal(ZoneId.Life, EffectPlayback.OriginOf(table.Local.Life.Cards[0]));
    }

    [Fact]
    public void A_cheer_that_was_looked_at_goes_back_to_its_own_pile_while_its_effect_still_asks()
    {
        Run(() => CardChoice.Announce([table.Local.CheerDeck.TakeFromTop()!], []));
        var look = scene.Animator.Sequences.History[^1];
        Assert.Equal(("reveal", look.From), (look.Action, look.To));
    }

    [Theory]
    [InlineData("draws", "draw deck>hand Owner", "draw deck>hand Hidden")]
    [InlineData("archives a hand card", "fly hand>archive Public")]
    [InlineData("hits", "damage field>field Public 30")]
    [InlineData("heals", "heal field>field Public 20")]
    [InlineData("downs", "damage field>field Public 200", "archive field>archive Public")]
    [InlineData("puts a hand card under the deck", "bottom zone>deck Public")]
    [InlineData("shuffles the rival's cheers", "shuffle deck>deck Hidden 5")]
    [InlineData("attaches a life card of each", "attach zone>attached Public")]
    [InlineData("blooms a member with a card from under another", "bloom hand>field Public")]
    [InlineData("changes places", "move field>field Public", "move field>field Public")]
    [InlineData("charges the veska Power", "fly deck>power Hidden")]
    [InlineData("pays two veska Power at once", "fly power>archive Public", "fly power>archive Public")]
    [InlineData("takes veska Power", "fly power>hand Hidden")]
    [InlineData("looks at the top card and takes it", "reveal Deck>resolved Public")]
    public void The_board_shows(string deed, params string[] shown)
    {
        var before = scene.Animator.Sequences.History.Length;
        Run(() => Deeds[deed](table.Local, table.Rival));
        Assert.Equal(shown, scene.Animator.Sequences.History.Skip(before)
            .Select(it => $"{it.Action} {it.Origin}>{it.Destination} {it.Visibility}{(it.Amount > 1 ? $" {it.Amount}" : "")}"));
        Assert.Empty(turns.Effects.Presentations);
        Assert.False(turns.IsResolvingAction);
    }

    [Fact]
    public void Members_who_change_places_pass_each_other()
    {
        var underway = new List<int>();
        scene.Animator.Sequences.Started += _ => underway.Add(scene.Animator.Sequences.PendingCount);
        Run(() => Deeds["changes places"](table.Local, table.Rival));
        Assert.Equal([1, 2], underway);
    }

    [Fact]
    public void The_others_close_up_once_a_member_has_left_with_all_her_cards()
    {
        var member = table.Local.Stage.Back[0];
        member.Attached.Add(table.Local.CheerDeck.TakeFromTop()!);
        table.Local.Stage.Back.Add(MatchTable.NewMember(table.Local));
        Run(() =>
        {
            table.Local.Stage.Back.Remove(member);
            table.Local.Hand.PlaceOnTop(member.TopCard);
            EffectOperations.Bottom(table.Local.CheerDeck, [.. member.Attached]);
        });
        Assert.Equal(["fly", "bottom", "move"], scene.Animator.Sequences.History.TakeLast(3).Select(it => it.Action));
    }

    [Fact]
    public void An_sp_skill_is_announced_before_its_effect_is_shown()
    {
        var announced = new List<bool>();
        scene.Animator.Sequences.Started += _ => announced.Add(Scenes.Find<SpSkillBannerView>() is not null);
        Run(() =>
        {
            table.Local.SpOshiSkillUsedThisGame = true;
            Deeds["draws"](table.Local, table.Rival);
        });
        Assert.Equal([true, true], announced);
    }

    [Fact]
    public void A_die_is_logged_for_its_player_and_lets_its_effect_go_on()
    {
        turns.Effects.Dice.Interactive = true;
        Run(() => DiceRoll.Report(6, 2));
        Assert.Single(GameLogView.Lines, Loc.T("log.die_was", 6, 2));
    }

    [Fact]
    public void A_whole_archive_is_back_in_the_deck_after_a_few_seconds()
    {
        for (var i = 0; i < 30; i++) table.Local.Archive.PlaceOnTop(MatchTable.Card(MatchTable.Member, table.Local));
        var start = Clock.Time;
        Run(() => EffectOperations.Bottom(table.Local.Deck, [.. table.Local.Archive.Cards]));
        Assert.InRange(Clock.Time - start, 2, 8);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_cards_that_the_rival_looks_at_only_the_chosen_one_is_seen_and_only_for_a_while(bool shows)
    {
        var looked = table.Rival.Deck.Cards.TakeLast(3).ToList();
        var chosen = looked[1];
        var seen = new HashSet<CardInstance?>();
        var most = 0;
        var effect = turns.Effects.RunBody(table.State, () =>
        {
            using (CardChoice.AskedOf(table.Rival)) CardChoice.Announce(looked, shows ? [chosen] : []);
        });
        var floating = scene.AnimationLayer.Children.Count;
        var presentation = turns.Actions.StartAction(turns.RunEffect(effect));
        MatchTable.Until(() =>
        {
            var row = scene.AnimationLayer.GetAllInChildren<CardView>().Skip(floating).ToList();
            most = Math.Max(most, row.Count);
            seen.UnionWith(row.Where(card => card.IsFaceUp).Select(card => card.Instance));
            return !presentation.IsRunning;
        }, frame: 0.05);
        Assert.Equal(3, most);
        Assert.Equal(shows ? [chosen] : [], seen);
        Assert.False(scene.Presenter.Information!.CanSee(chosen));
        Assert.Equal(floating, scene.AnimationLayer.Children.Count);
    }

    [Fact]
    public void A_card_that_the_rival_shows_and_that_stays_in_sight_is_turned_over_once()
    {
        var card = Taken(table.Rival.Deck);
        var effect = turns.Effects.RunBody(table.State, () =>
        {
            using (CardChoice.AskedOf(table.Rival)) CardChoice.Announce([card], [card]);
            table.Rival.Archive.PlaceOnTop(card);
        });
        var floating = scene.AnimationLayer.Children.Count;
        var faces = new List<bool>();
        var presentation = turns.Actions.StartAction(turns.RunEffect(effect));
        MatchTable.Until(() =>
        {
            if (scene.AnimationLayer.GetAllInChildren<CardView>().Skip(floating).FirstOrDefault() is { } shown && (faces.Count == 0 || faces[^1] != shown.IsFaceUp))
                faces.Add(shown.IsFaceUp);
            return !presentation.IsRunning;
        }, frame: 0.05);
        Assert.Equal([false, true], faces);
    }

    void Run(Action deed)
    {
        var effect = turns.Effects.RunBody(table.State, deed);
        turns.Actions.StartAction(turns.RunEffect(effect));
        MatchTable.Until(() => effect.IsCompleted && turns.Effects.Presentations.IsEmpty && !turns.IsResolvingAction);
    }

    static void Below(VeskamemStack member, Action<CardInstance> taken)
    {
        var card = member.Cards.First(card => card != member.TopCard);
        member.Cards.Remove(card);
        taken(card);
    }

    static CardInstance Taken(Zone<CardInstance> pile)
    {
        var card = pile.Cards[0];
        pile.Remove(card);
        return card;
    }
}
