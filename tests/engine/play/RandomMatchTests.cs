/*
 * Plays whole random matches to find faults that small tests miss. Two tests use the practice
 * cards, to see that no card is lost and that a match can be repeated; the other two use the real
 * catalogue, with decks by set or around one card. Those go through PlayInOrder, which hooks into
 * the abilities, checks all cards before each turn and names the match and the recent abilities
 * when something is wrong.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tests.Engine.Cards;

namespace VeskaTcg.Tests.Engine.Play;

public class RandomMatchTests : EngineTest
{
    /// <summary>
    /// Found by searching this test assembly, so the practice effects need no list of their own.
    /// </summary>
    readonly CardEffectRegistry registry = CardEffectRegistry.BuildFromAssemblies(typeof(PracticeSet).Assembly);

    [Fact]
    public void In_whole_matches_every_card_always_lies_in_exactly_one_place()
    {
        var results = new HashSet<GameResult>();
        for (var seed = 0; seed < 40; seed++)
        {
            var match = new RandomMatch(registry, seed);
            for (; !match.State.IsOver; match.PlayTurn())
            {
                // An oshi, 50 main cards and 20 cheers make 71. The distinct count is needed too:
                // if one card were lost and another doubled, the first number would still be 71
                // but the second 70.
                foreach (var player in new[] { match.State.Player1, match.State.Player2 })
                    Assert.Equal((71, 71), (player.AllCards().Count(), player.AllCards().Distinct().Count()));
            }
            results.Add(match.State.Result);
        }
        // Both players must win at least once in the 40 matches; draws may occur besides.
        Assert.Superset(new HashSet<GameResult> { GameResult.Player1Wins, GameResult.Player2Wins }, results);
    }

    [Fact]
    public void Two_devices_that_play_the_same_match_agree_after_every_turn()
    {
        Assert.Equal(Hashes(), Hashes());

        List<string> Hashes()
        {
            // The counter is shared by all matches. Without the reset, the second run would give
            // its cards other ids than the first.
            CardInstance.ResetInstanceIdCounter();
            var match = new RandomMatch(registry, seed: 5);
            var hashes = new List<string>();
            while (!match.State.IsOver)
            {
                match.PlayTurn();
                hashes.Add(StateHash.Compute(match.State));
            }
            return hashes;
        }
    }

    /// <summary>Every set meets itself and others. A fault names the match, and the cards that did something in the turn before.</summary>
    [Fact]
    public void No_card_of_the_game_loses_doubles_or_misplaces_another()
    {
        var effects = Catalogue.Effects();
        // The set is the part before the hyphen, so qBP08-006 belongs to qBP08. Only sets with an
        // oshi are taken, as MatchDeck.Of needs one.
        var sets = Catalogue.Cards.Values.Where(card => card.CardType == CardType.OshiVeskamem && effects.HasCustomEffect(card.CardNumber!))
            .Select(card => card.CardNumber!.Split('-')[0]).Distinct().ToList();
        Assert.All(sets, (set, index) =>
        {
            // Enough matches for every card of the set to have its turn.
            var matches = Catalogue.Cards.Keys.Count(number => number.StartsWith(set, StringComparison.Ordinal)) / 6;
            // The division drops the remainder: a set of 100 cards plays 16 matches.
            for (var seed = 0; seed < matches; seed++)
            {
                var chance = new Random(seed);
                ChanceAnswers.Sit(chance);
                // Seed 0 sets a set against itself, and each further seed moves on by one and
                // wraps around: of three sets, the last meets the first at seed 1.
                var rival = sets[(index + seed) % sets.Count];
                PlayInOrder(new(effects, seed, MatchDeck.Of(set, Catalogue.Cards, chance), MatchDeck.Of(rival, Catalogue.Cards, chance)), $"{set} against {rival}, seed {seed}");
            }
        });
    }

    /// <summary>Chance seldom brings such a card together with what it attaches, so each gets a deck of little else.</summary>
    [Fact]
    public void No_card_that_attaches_supports_breaks_the_rules_of_attaching()
    {
        var effects = Catalogue.Effects();
        var attachers = Catalogue.Cards.Values.Where(card => card.CardType is CardType.Veskamem or CardType.OshiVeskamem
            && Catalogue.Texts(card).Any(text => text.Contains("attach ", StringComparison.OrdinalIgnoreCase))).ToList();

        // Assert.All passes on an empty list, so a search that finds hardly anything has to fail
        // here.
        Assert.True(attachers.Count > 20);
        Assert.All(attachers, card =>
        {
            for (var seed = 0; seed < 4; seed++)
            {
                var chance = new Random(seed);
                ChanceAnswers.Sit(chance);
                var deck = MatchDeck.Around(card, Catalogue.Cards, chance);
                // Both players bring the same deck, so the card can turn up on either side.
                PlayInOrder(new(effects, seed, deck, deck), $"{card}, seed {seed}");
            }
        });
    }

    static void PlayInOrder(RandomMatch match, string name)
    {
        List<string> done = [];
        var watch = new AbilityWatch(match.State);
        // These hooks are static, and each match puts its own in place of the last. They are set
        // after the match is built, so the setup is not recorded.
        AbilityContext.Opened = (source, _) =>
        {
            done.Add($"{source}");
            EffectRecord.Note(source, AbilityContext.CurrentAbility);
            watch.Opened();
        };
        AbilityContext.Closed = (source, _) =>
        {
            if (watch.Closed(source) is { } unnoticed) Assert.Fail($"{name}, turn {match.State.TurnNumber}: {unnoticed}.");
        };
        for (; !match.State.IsOver; match.PlayTurn())
        {
            foreach (var player in new[] { match.State.Player1, match.State.Player2 })
            {
                // Null in the third place means that no card is misplaced; otherwise the message
                // shows the first one.
                var cards = (player.AllCards().Count(), player.AllCards().Distinct().Count(), Misplaced(player).FirstOrDefault());
                Assert.True(cards == (71, 71, null), $"{name}, before turn {match.State.TurnNumber}, {cards}: {string.Join(", ", done)}");
            }
            // Emptied only after the check, so that a failure lists what resolved in the turn just
            // played.
            done.Clear();
        }
    }

    /// <summary>Cheers among other cards, others among cheers, and whoever stands on the stage without being a member, and what a member may not hold.</summary>
    static IEnumerable<CardInstance> Misplaced(Player player) =>
    [
        .. new[] { player.Deck, player.Hand, player.VeskaPower }.SelectMany(pile => pile.Cards).Where(Effects.IsCheer),
        .. player.CheerDeck.Cards.Concat(player.Life.Cards).Where(card => !Effects.IsCheer(card)),
        .. player.Stage.All().SelectMany(member => member.Cards).Where(card => !Effects.IsMember(card) || !card.FaceUp),
        .. player.Stage.All().SelectMany(AttachmentRules.BrokenBy),
    ];
}
