using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>What a player is told that an art deals, beside what it then deals.</summary>
public sealed class KnownDamageTests : EngineTest
{
    const int TablesPerArt = 12, TablesForASurprise = 1000;

    /// <summary>Members with an art that reveals, rolls, asks or takes a price for a part of its damage. Any other deals exactly what was shown.</summary>
    internal static readonly IReadOnlySet<string> DecidedInStriking = new HashSet<string>
    {
        "qBP01-018", "qBP01-038", "qBP01-042", "qBP01-043", "qBP01-062", "qBP01-081", "qBP02-027", "qBP02-039", "qBP02-040", "qBP03-034", "qBP03-066",
        "qBP03-071", "qBP04-025", "qBP05-016", "qBP05-033", "qBP05-067", "qBP06-020", "qBP06-021", "qBP06-039", "qBP06-042", "qBP06-044", "qBP06-045",
        "qBP06-055", "qBP06-056", "qBP06-071", "qBP06-075", "qBP07-024", "qBP07-028", "qBP07-029", "qBP07-076", "qBP08-066", "qBP09-062", "qBP09-083",
        "qBP10-030", "qEB01-017", "qEB01-020", "qEB01-024", "qSD01-011", "qSD04-008", "qSD11-006", "qSD16-007", "qSD20-011",
    };

    /// <summary>Every art of the game strikes on tables dealt at random, from cards that its own text speaks of.</summary>
    [Fact]
    public void Every_art_deals_what_was_shown_before()
    {
        var registry = Catalogue.Effects();
        var surprises = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var card in Catalogue.Cards.Values.Where(card => card.CardType == CardType.Veskamem))
        {
            var related = ChanceTable.RelatedTo(card);
            var tables = DecidedInStriking.Contains(card.CardNumber!) ? TablesForASurprise : TablesPerArt;
            foreach (var art in card.Arts)
                for (var seed = 0; seed < tables && !surprises.ContainsKey(card.CardNumber!); seed++)
                    if (Surprise(new(card, related, seed), art, registry) is { } surprise) surprises[card.CardNumber!] = surprise;
        }

        Assert.All(surprises, surprise => Assert.True(DecidedInStriking.Contains(surprise.Key), $"{surprise.Key} {surprise.Value}"));
        Assert.Empty(DecidedInStriking.Except(surprises.Keys));
    }

    [Fact]
    public void A_question_in_the_middle_of_an_attack_says_whether_it_is_enough()
    {
        var board = Board.With(center: "qSD20-011").Weakened(90);  // Paper Armada: 70, and 20 more for each cheer given up
        var (player, target) = (new Toolkit.Answers(), board.RivalCenter.TopDefinition);
        board.Perform("Paper Armada");
        Assert.Equal(new Blow(target, 90, 70), Assert.Single(player.Descriptions).Blow);
        Assert.Null(ChoiceMetadata.Capture().Blow);
    }

    /// <summary>The damage of the first strike alone: an art may be repeated, and special damage may follow it.</summary>
    internal static int Struck(Action perform)
    {
        var parts = new List<(int Amount, string Kind)>();
        var others = AbilityContext.DamageObserved;
        AbilityContext.DamageObserved += (_, _, _, amount, kind) => parts.Add((amount, kind));
        perform();
        AbilityContext.DamageObserved = others;
        return Math.Max(0, parts[0].Amount + parts.Skip(1).TakeWhile(part => part.Kind is "art" or "temporary" or "continuous" or "critical").Sum(part => part.Amount));
    }

    /// <summary>What differs between what an art says and what it does.</summary>
    static string? Surprise(ChanceTable table, CardArtText art, CardEffectRegistry registry)
    {
        var (state, attacker, target) = (table.State, table.Star, table.State.Player2.Stage.Center!);
        var action = new PlayArtsAction { Actor = state.Player1, Attacker = attacker, Art = art, Target = target, Registry = registry };
        CardEffectRegistry.Last = registry;
        var answers = new CardAnswers([]);
        var before = StateHash.Compute(state);
        var (shown, shownHit) = (action.KnownDamage(state, target), action.KnownHit(state));
        Assert.Equal((before, 0), (StateHash.Compute(state), answers.Questions.Count));

        int? hit = 0;
        var context = AbilityContext.Enter(attacker.TopCard, state, art.Name);
        var struck = Struck(() => hit = action.ExecuteOnce(state)[0].Amount);
        AbilityContext.Exit(context);
        // Her rival may have been asked whether to protect herself.
        return shown == struck && (shownHit == hit || answers.Questions.Count > 0)
            ? null
            : $"\"{art.Name}\": shown {shown}, struck {struck}; shown at the target {shownHit}, dealt {hit}";
    }
}
