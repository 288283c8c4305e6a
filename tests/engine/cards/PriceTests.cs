using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Cards;

public sealed class PriceTests : EngineTest
{
    [Fact]
    public void Nobody_is_asked_to_pay_for_nothing()
    {
        var registry = Catalogue.Effects();
        var wasted = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var card in Catalogue.Cards.Values.Where(card => card.CardType == CardType.Veskamem))
        {
            var related = ChanceTable.RelatedTo(card);
            for (var seed = 0; seed < 60; seed++)
                foreach (var type in new[] { GameEventType.VeskamemBloomed, GameEventType.VeskamemCollabed, GameEventType.ArtsPerformed, GameEventType.PhaseStarted })
                {
                    var table = new ChanceTable(card, related, seed, archives: seed % 2 == 0);
                    if (Wasted(table, type, registry) is { } question) wasted.Add($"{card.CardNumber} {type}: {question}");
                }
        }
        File.WriteAllLines("/tmp/team/numbers/wasted.txt", wasted);
        Assert.Empty(wasted);
    }

    static string? Wasted(ChanceTable table, GameEventType type, CardEffectRegistry registry)
    {
        var (state, star) = (table.State, table.Star);
        CardEffectRegistry.Last = registry;
        var answers = new CardAnswers([]);
        if (type == GameEventType.VeskamemCollabed) { }
        var evt = new GameEvent { Type = type, Veskamem = star, ActingPlayer = state.Player1, Phase = Phase.Performance };
        var before = Places(state);
        var marks = Marks(state);
        var rolls = ((DiceRandom)state.Rng!).Rolls;
        var abilities = registry.AbilitiesOf(star.TopCard, state).ToList();
        foreach (var ability in abilities)
        {
            var context = AbilityContext.Enter(star.TopCard, state, "x");
            if (ability is IAutomaticAbility automatic && automatic.IsTriggeredBy(evt, state)) automatic.Resolve(state);
            if (ability is IArtsEffect art && type == GameEventType.ArtsPerformed && abilities.OfType<IArtsEffect>().First() == art) art.ResolveSideEffects(state, star, state.Player2.Stage.Center!, false);
            AbilityContext.Exit(context);
        }
        if (answers.Questions.Count == 0) return null;
        var after = Places(state);
        var moved = before.Keys.Where(card => before[card] != after.GetValueOrDefault(card)).ToList();
        if (moved.Count == 0 || marks != Marks(state)) return null;
        return moved.TrueForAll(card => after.GetValueOrDefault(card) is "archive" or "deck" && before[card] is not "deck" and not "archive" && card.Owner == state.Player1) ? answers.Questions[0] : null;
    }

    static string Marks(GameState state) => string.Join(' ', state.AllMembers().Select(member =>
        $"{member.InstanceId},{member.DamageTaken},{member.Resting},{state.GetArtsBonusUntilEndOfTurn(member)},{member.RepeatArtsPending},{member.ExtraCriticalBonus},{state.GetColorlessReductionUntilEndOfTurn(member)},{member.ArtsCanTargetBackOnTurn},{member.HasAllColorsUntilTurn},{member.DamageReductionNextTurnFirstArts},{member.NoLifeLossOnDown}"))
        + $" {state.Player1.LifeDamage} {state.Player2.LifeDamage} {((DiceRandom)state.Rng!).Rolls}";

    static Dictionary<CardInstance, string> Places(GameState state)
    {
        var places = new Dictionary<CardInstance, string>();
        foreach (var player in new[] { state.Player1, state.Player2 })
        {
            foreach (var (zone, name) in new[] { (player.Deck, "deck"), (player.Hand, "hand"), (player.Archive, "archive"), (player.VeskaPower, "power"), (player.CheerDeck, "cheers"), (player.Life, "life") })
                foreach (var card in zone.Cards) places[card] = name;
            foreach (var member in player.Stage.All())
                foreach (var card in member.Cards.Concat(member.Attached)) places[card] = "stage " + member.InstanceId;
        }
        return places;
    }
}
