using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>What a player is told that an art deals, beside what it then deals.</summary>
public sealed partial class KnownDamageTests : EngineTest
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

    static readonly Dictionary<CardType, List<CardDefinition>> ByType =
        Catalogue.Cards.Values.GroupBy(card => card.CardType).ToDictionary(type => type.Key, type => type.ToList());

    /// <summary>Every art of the game strikes on tables dealt at random, from cards that its own text speaks of.</summary>
    [Fact]
    public void Every_art_deals_what_was_shown_before()
    {
        var registry = Catalogue.Effects();
        var surprises = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var card in ByType[CardType.Veskamem])
        {
            var related = RelatedTo(card);
            var tables = DecidedInStriking.Contains(card.CardNumber!) ? TablesForASurprise : TablesPerArt;
            foreach (var art in card.Arts)
                for (var seed = 0; seed < tables && !surprises.ContainsKey(card.CardNumber!); seed++)
                    if (new Strike(registry, card, art, related, new Random(seed)).Surprise is { } surprise) surprises[card.CardNumber!] = surprise;
        }

        Assert.All(surprises, surprise => Assert.True(DecidedInStriking.Contains(surprise.Key), $"{surprise.Key} {surprise.Value}"));
        Assert.Empty(DecidedInStriking.Except(surprises.Keys));
    }

    /// <summary>The damage of the first strike alone: an art may be repeated, and special damage may follow it.</summary>
    internal static int Struck(Action perform)
    {
        var parts = new List<(int Amount, string Kind)>();
        AbilityContext.DamageObserved = (_, _, _, amount, kind) => parts.Add((amount, kind));
        perform();
        AbilityContext.DamageObserved = null;
        return Math.Max(0, parts[0].Amount + parts.Skip(1).TakeWhile(part => part.Kind is "art" or "temporary" or "continuous" or "critical").Sum(part => part.Amount));
    }

    /// <summary>Her own talent, and whatever her texts speak of by a name, a tag or a part of a name.</summary>
    static List<CardDefinition> RelatedTo(CardDefinition card)
    {
        var texts = string.Join('\n', Catalogue.Texts(card));
        var names = Name().Matches(texts).Select(match => match.Groups["name"].Value).Append(card.Name!).ToList();
        return [.. Catalogue.Cards.Values.Where(other =>
            names.Exists(name => CardNames.Is(other, name) || other.Name!.Contains(name, StringComparison.Ordinal))
            || other.Tags.Any(tag => texts.Contains(tag, StringComparison.Ordinal)))];
    }

    [GeneratedRegex("""〈(?<name>[^〉]+)〉|"(?<name>[^"]+)" in their name""")]
    private static partial Regex Name();

    /// <summary>One art, shown and then performed.</summary>
    sealed class Strike
    {
        readonly IReadOnlyList<CardDefinition> related;
        readonly Random chance;

        public Strike(CardEffectRegistry registry, CardDefinition card, CardArtText art, IReadOnlyList<CardDefinition> related, Random chance)
        {
            (this.related, this.chance) = (related, chance);
            CardEffectRegistry.Last = registry;
            var state = new GameState { Player1 = new(), Player2 = new(), TurnNumber = 5, CurrentPhase = Phase.Performance, Rng = new DiceRandom(chance.Next()) };
            Fill(state.Player1);
            Fill(state.Player2);
            var attacker = Equipped(state.Player1.Owns(card));
            if (chance.Next(2) == 0) state.Player1.Stage.Center = attacker;
            else state.Player1.Stage.Collab = attacker;
            var target = state.Player2.Stage.Center!;
            var action = new PlayArtsAction { Actor = state.Player1, Attacker = attacker, Art = art, Target = target, Registry = registry };

            var answers = new CardAnswers([]);
            var table = StateHash.Compute(state);
            var (shown, shownHit) = (action.KnownDamage(state, target), action.KnownHit(state));
            Assert.Equal((table, 0), (StateHash.Compute(state), answers.Questions.Count));

            int? hit = 0;
            var context = AbilityContext.Enter(attacker.TopCard, state, art.Name);
            var struck = Struck(() => hit = action.ExecuteOnce(state)[0].Amount);
            AbilityContext.Exit(context);
            // Her rival may have been asked whether to protect herself.
            if (shown != struck || (shownHit != hit && answers.Questions.Count == 0))
                Surprise = $"\"{art.Name}\": shown {shown}, struck {struck}; shown at the target {shownHit}, dealt {hit}";
        }

        public string? Surprise { get; }

        void Fill(Player player)
        {
            player.Oshi = player.Owns(Any(CardType.OshiVeskamem));
            player.Stage.Center = Equipped(player.Owns(Any(CardType.Veskamem)));
            if (chance.Next(3) > 0) player.Stage.Collab = Equipped(player.Owns(Any(CardType.Veskamem)));
            for (var i = chance.Next(5); i > 0; i--) player.Stage.Back.Add(Equipped(player.Owns(Any(CardType.Veskamem))));
            foreach (var (pile, most) in new[] { (player.Deck, 20), (player.Hand, 11), (player.Archive, 20), (player.VeskaPower, 8) })
                for (var i = chance.Next(most); i >= 0; i--) pile.Put(player.Owns(Any(chance.Next(3) > 0 ? CardType.Veskamem : CardType.Support)));
            foreach (var pile in new[] { player.CheerDeck, player.Life, player.Archive })
                for (var i = chance.Next(6); i >= 0; i--) pile.Put(player.Owns(Duel.Cheer((CardColor)chance.Next(7))));
            // Whatever a player can have done in this turn or match.
            foreach (var memory in typeof(Player).GetProperties().Where(memory => memory.CanWrite && memory.Name.Contains("This", StringComparison.Ordinal)))
                if (memory.PropertyType == typeof(bool)) memory.SetValue(player, chance.Next(2) == 0);
                else if (memory.PropertyType == typeof(int)) memory.SetValue(player, chance.Next(4));
        }

        VeskamemStack Equipped(CardInstance card)
        {
            var (member, favorite) = (new VeskamemStack(card), (CardColor)chance.Next(7));
            member.Cheers([.. Enumerable.Range(0, chance.Next(7)).Select(_ => chance.Next(4) > 0 ? favorite : (CardColor)chance.Next(7))]);
            for (var i = chance.Next(3); i > 0; i--) member.Attach(Any(CardType.Support));
            for (var i = chance.Next(4); i > 0; i--) member.Cards.Insert(0, card.Owner.Owns(Any(CardType.Veskamem)));
            member.Resting = chance.Next(4) == 0;
            if (chance.Next(3) == 0) member.DamageTaken = 10;
            return member;
        }

        CardDefinition Any(CardType type)
        {
            var fitting = chance.Next(4) > 0 ? related.Where(card => card.CardType == type).ToList() : [];
            if (fitting.Count == 0) fitting = ByType[type];
            return fitting[chance.Next(fitting.Count)];
        }
    }
}
