using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>What members offer for a price when they bloom, collab or have performed an art.</summary>
public sealed class PriceTests : EngineTest
{
    const int TablesPerMember = 30;

    static readonly GameEventType[] Moments = [GameEventType.VeskamemBloomed, GameEventType.VeskamemCollabed, GameEventType.ArtsPerformed];

    // The first heals only in its second half. The veska Power that pays for the other may be what she counts.
    static readonly string?[] ArtsThatPayAnyway = ["qBP08-031", "qBP07-069"];

    /// <summary>Nobody knows what a deck, a die or the next cheer brings; everything else lies open. Unwarned, nobody pays for nothing.</summary>
    [Fact]
    public void Nobody_pays_unwarned_where_there_is_nothing_to_get()
    {
        var registry = Catalogue.Effects();
        var wasted = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var card in Catalogue.Cards.Values.Where(card => card.CardType == CardType.Veskamem && registry.HasCustomEffect(card.CardNumber!)))
        {
            var related = ChanceTable.RelatedTo(card);
            foreach (var moment in Moments.Where(moment => moment != GameEventType.ArtsPerformed || !ArtsThatPayAnyway.Contains(card.CardNumber)))
                for (var seed = 0; seed < TablesPerMember; seed++)
                {
                    var table = new ChanceTable(card, related, seed, archives: seed % 2 == 0);
                    if (seed % 3 == 0) table.State.Player1.CheerDeck.Cards.Clear();
                    if (PaidForNothing(table, moment, art: seed / 2 % 2, registry) is { } question) wasted[$"{card.CardNumber} {moment}"] = question;
                }
        }
        Assert.Empty(wasted);
    }

    /// <summary>Another card may answer the payment, as her oshi does here.</summary>
    [Theory]
    [InlineData(true, 60)]
    [InlineData(false, 0)]
    public void Whoever_is_warned_may_pay_all_the_same(bool pays, int damage)
    {
        var board = Board.With("qSD11-002", oshi: "qSD11-001").Against("Eva").WithCheers(CardColor.Yellow, CardColor.Yellow);
        board.Answering(null!, pays).Bloom("qSD11-004");

        Assert.Equal((Prompts.PayForNothing, damage), (board.Questions[1], board.RivalCenter.DamageTaken));
    }

    [Fact]
    public void Whoever_wants_to_be_alone_may_shed_a_card_though_nobody_is_there_to_be_hit()
    {
        var board = Board.With("qSD13-008").Answering(true, true).Bloom("qSD13-011");

        Assert.Equal((Prompts.PayForNothing, 20), (board.Questions[1], board.ArtsBonus(art: "In Search of What It All Means")));
    }

    [Fact]
    public void Magic_that_pays_returns_when_the_archive_has_no_other()
    {
        var board = Board.With("qBP02-042", hand: ["qBP02-079"]).Answering(true, true).Bloom("qBP02-046");

        Assert.Equal((Prompts.PayForNothing, "Explosion Magic"), (board.Questions[1], Assert.Single(board.You.Hand.Cards).Definition.Name));
    }

    [Theory]
    [InlineData("qBP08-062", "Ida")]
    [InlineData("qBP09-084", "qBP01-102")]
    public void Nobody_looks_for_a_friend_for_whom_the_stage_has_no_room(string card, string price)
    {
        var board = Board.With(back: [card, "A", "B", "C", "D"], hand: [price]).WithDeck("qBP09-084", "qBP09-084", "Top").Answering(price, true).Collab(card);

        Assert.Equal((2, 1), (board.Questions.Count, board.You.Archive.Count));
    }

    [Fact]
    public void Nobody_sends_a_Debut_home_unwarned_for_an_empty_cheer_deck()
    {
        var board = Board.With("qSD12-009", back: ["qSD12-014", "qSD12-008"]).Answering();
        board.You.CheerDeck.Cards.Clear();

        Assert.Equal(Prompts.PayForNothing, board.Collab("qSD12-014").Questions[1]);
    }

    [Fact]
    public void Nobody_is_asked_for_two_who_has_no_two_that_go_together()
    {
        var card = Board.With("qBP03-035", oshi: "qBP01-005", hand: ["Ida"]).Answering().Perform("challenger");
        var cheer = Board.With("qSD11-002").WithCheers(CardColor.Yellow).Answering().Bloom("qSD11-004");
        var strangers = Board.With("qBP02-054", hand: ["qBP02-053", "qBP02-055"]).Answering().Bloom("qBP02-057");

        Assert.Empty(card.Questions.Concat(cheer.Questions).Concat(strangers.Questions));
    }

    [Fact]
    public void Nobody_is_asked_for_a_die_or_a_cheer_from_which_nothing_could_come()
    {
        Board[] boards =
        [
            Board.With("qBP04-054").WithArchive("Ida").Answering().Bloom("qBP04-057"),
            Board.With("qBP03-037", back: ["Ida"]).WithAttached("qBP03-109").WithArchivedCheers(CardColor.Blue).Answering().Suffer(100),
            Board.With("qBP04-023", back: ["Ida"]).WithCheers(CardColor.Green).Answering().Suffer(200),
        ];
        var withoutKormalin = Board.With("qBP06-024").WithArchivedCheers(CardColor.Green, CardColor.Green).Answering().Bloom("qBP03-024");

        Assert.Empty(boards.SelectMany(board => board.Questions));
        Assert.Single(withoutKormalin.Questions);
    }

    /// <summary>What was asked before cards went to the archive or the deck, and nothing else came of it.</summary>
    static string? PaidForNothing(ChanceTable table, GameEventType moment, int art, CardEffectRegistry registry)
    {
        var (state, star) = (table.State, table.Star);
        CardEffectRegistry.Last = registry;
        var answers = new CardAnswers([]);
        // Nobody declines to choose a member.
        VeskamemChoice.Source = null;
        var (places, marks) = (Places(state), Marks(state));
        var evt = new GameEvent { Type = moment, Veskamem = star, ActingPlayer = state.Player1 };

        var context = AbilityContext.Enter(star.TopCard, state, null);
        var abilities = registry.AbilitiesOf(star.TopCard, state).ToList();
        var damage = 0;
        if (moment == GameEventType.ArtsPerformed && abilities.OfType<IArtsEffect>().ElementAtOrDefault(art) is { } performed)
        {
            damage = performed.ModifyDamage(state, state.Player2.Stage.Center!, 0);
            performed.ResolveSideEffects(state, star, state.Player2.Stage.Center!, false);
        }
        foreach (var ability in abilities.OfType<IAutomaticAbility>())
            if (ability.IsTriggeredBy(evt, state)) ability.Resolve(state);
        AbilityContext.Exit(context);

        if (answers.Questions.Count == 0 || damage != 0 || marks != Marks(state)) return null;
        var after = Places(state);
        var moved = places.Where(card => card.Value != after.GetValueOrDefault(card.Key)).ToList();
        return moved.Count > 0 && moved.TrueForAll(card => card.Key.Owner == state.Player1 && after.GetValueOrDefault(card.Key) == "pile") ? answers.Questions[0] : null;
    }

    /// <summary>Whatever a player can gain beside cards, and what tells that a die was rolled, or a deck looked at or searched.</summary>
    static string Marks(GameState state) => string.Join(' ', state.AllMembers()
        .Select(member => $"{member.DamageTaken} {member.Resting} {state.GetArtsBonusUntilEndOfTurn(member)} {member.HasAllColorsUntilTurn}")
        .Append($"{state.Player1.LimitedAllowanceThisTurn} {((DiceRandom)state.Rng!).Calls} {state.Player1.Deck.Cards.LastOrDefault()}"));

    static Dictionary<CardInstance, string> Places(GameState state) =>
        new[] { state.Player1, state.Player2 }.SelectMany(player => player.Deck.Cards.Concat(player.Archive.Cards).Select(card => (card, "pile"))
            .Concat(player.Hand.Cards.Select(card => (card, "hand")))
            .Concat(player.VeskaPower.Cards.Select(card => (card, "power")))
            .Concat(player.CheerDeck.Cards.Select(card => (card, "cheers")))
            .Concat(player.Stage.All().SelectMany(member => member.Cards.Concat(member.Attached).Select(card => (card, $"{member.InstanceId}")))))
        .ToDictionary();
}
