using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class QBP10Tests : EngineTest
{
    [Theory]
    [InlineData("qBP10-004", 12, 10)]
    [InlineData("qBP10-004", 7, 7)]
    [InlineData("qBP10-003", 12, 0)]
    public void A_winter_larder_is_filled_once_when_the_game_starts(string oshi, int deck, int power)
    {
        var player = new Player();
        player.Oshi = player.Owns(Catalogue.Card(oshi));
        for (var i = 0; i < deck; i++) player.Deck.Put(player.Owns(Duel.Member()));
        var top = player.Deck.Cards[^1];
        RevealedPreReleaseEffect.InitializeOshi(player);
        RevealedPreReleaseEffect.InitializeOshi(player);

        Assert.Equal((power, deck - power), (player.VeskaPower.Count, player.Deck.Count));
        Assert.Equal(power > 0, player.VeskaPower.Cards.FirstOrDefault() == top && !top.FaceUp);
    }

    [Theory]
    [InlineData(3, 2, 3)]
    [InlineData(2, 2, 0)]     // only the third art before it
    public void The_last_bullet_is_the_fourth(int before, int lives, int drawn)
    {
        var board = Board.With("qBP03-016", oshi: "qBP10-001").Against(back: ["Ida"]).Weakened(10);
        while (board.You.Life.Count > lives) board.You.Life.TakeFromTop();
        board.You.ArtsUsedThisTurn = before;
        board.Perform("Safety Off");

        // The third art draws one by itself.
        Assert.Equal(drawn, board.You.Hand.Count - (before == 2 ? 1 : 0));
    }

    /// <summary>Two members perform two arts; a center who strikes again for every odd die leaves the fourth to the collab.</summary>
    [Fact]
    public void Her_partners_dice_bring_the_last_bullet()
    {
        var board = Board.With("qBP01-023", collab: "qBP03-016", oshi: "qBP10-001").Against(back: ["Ida"]).Weakened(3 * 80 + 50)
            .Rolling(1, 3, 2).Perform("Not gonna stop").Perform("Safety Off");

        board.ShouldAddDamage(30);
        Assert.Equal(3, board.You.Hand.Count);
    }

    [Fact]
    public void An_extinction_event_spares_dinosaurs_and_lives()
    {
        var board = Board.With("qBP10-037", collab: "Ida", oshi: "qBP10-003").Against("Eva", back: ["Uma"]).Weakened(100)
            .WithAttached(Catalogue.Cards.Values.First(card => Effects.HasTag(card, "Dinosaur")).CardNumber!).Use("Extinction Event");

        Assert.Equal((0, 100), (board.Center.DamageTaken, board.You.Stage.Collab!.DamageTaken));
        Assert.Equal((1, 5), (board.Rival.Stage.Count, board.Rival.Life.Count));
    }

    [Fact]
    public void Nothing_goes_to_waste_of_what_a_skill_cost()
    {
        var board = Board.With(collab: "qBP08-077", oshi: "qBP10-004");
        var paid = board.You.VeskaPower.Cards[^1];
        board.Use("Nothing Goes to Waste");

        Assert.Equal([paid], board.You.Hand.Cards);
    }

    [Theory]
    [InlineData(4, null, 3)]
    [InlineData(3, "qBP10-060", 3)]
    [InlineData(3, null, 2)]
    public void Midnight_hunger_eats_a_life_unless_she_is_there(int lives, string? collab, int left)
    {
        var board = Board.With(collab: collab, oshi: "qBP10-005");
        while (board.You.Life.Count > lives) board.You.Life.TakeFromTop();
        board.Happens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.End });

        Assert.Equal(left, board.You.Life.Count);
    }

    [Fact]
    public void A_reactor_fires_twice_a_turn_from_the_center()
    {
        var board = Board.With("qBP10-007").Perform("Snow Globe Reactor");

        board.ShouldAddDamage(40);
        Assert.Equal(2, board.You.ArtsUsedThisTurn);
    }

    [Theory]
    [InlineData("Ida", true)]
    [InlineData(null, false)]
    public void A_snowed_in_center_slips_away_behind_her_partner(string? collab, bool away)
    {
        var board = Board.With("Mia", collab, back: ["Uma"]);
        board.You.LastDownedOnOpponentTurn = 4;
        board.Play("qBP10-095");
        (board.State.TurnNumber, board.State.TurnPlayerIndex) = (6, 1);
        board.RivalHappens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.Performance });

        Assert.Equal((away, away), (board.You.Stage.Center is null, board.You.Stage.Back[^1].SkipNextReset));
        Assert.Empty(board.State.PersistentTriggers);
    }

    [Fact]
    public void Whoever_took_the_baton_slips_away_in_her_place()
    {
        var board = Board.With("Mia", "Ida", back: ["Uma"]);
        board.You.LastDownedOnOpponentTurn = 4;
        board.Play("qBP10-095").WithCheers(CardColor.Red, CardColor.Red).BatonPass();
        (board.State.TurnNumber, board.State.TurnPlayerIndex) = (6, 1);
        board.RivalHappens(new() { Type = GameEventType.PhaseStarted, Phase = Phase.Performance });

        Assert.Equal(["Mia", "Uma"], board.You.Stage.Back.Select(member => member.TopDefinition.Name));
        Assert.Equal([false, true], board.You.Stage.Back.Select(member => member.Resting));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]     // she hits harder with nothing under her
    public void An_icy_shortcut_sheds_a_card_and_stands_up(bool resting)
    {
        var board = Board.With("qBP10-080", back: ["qBP08-089"]);
        var racer = board.You.Stage.Back[0];
        racer.Cards.Insert(0, board.You.Owns(Catalogue.Card("qBP10-080")));
        racer.Resting = resting;
        board.Answering("qBP10-080").UseOnStage("qBP10-080");

        Assert.Equal((1, false, 1), (racer.Cards.Count, racer.Resting, board.You.Archive.Count));
        Assert.ThrowsAny<Exception>(() => board.UseOnStage("qBP10-080"));
    }
}
