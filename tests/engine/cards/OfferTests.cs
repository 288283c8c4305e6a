using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Tests.Engine.Play;

namespace VeskaTcg.Tests.Engine.Cards;

/// <summary>Oshi skills and played supports cost something: a player is warned when they would do nothing, and only then.</summary>
public sealed partial class OfferTests : EngineTest
{
    const int Tables = 24, Futures = 60;

    // Three may find what they look for in the veska Power that pays for them, two leave nothing but the note of their use, and one has cards for few oshis.
    // What the next three give up would look like an effect. The last one makes each later copy stronger.
    static readonly string[] Exceptions =
    [
        "Zombie Tactics", "With the Extra Time, Round and Round", "Nothing Is Impossible!", "Shoot for the Moon", "Magic Dresser", "Casting Call",
        "Hoisa Hoisa", "Break the Mold", "Everything I've Got", "Frontier Spirit",
    ];

    static readonly CardDefinition[] Printed = [.. Catalogue.Cards.Values.Where(card => card.CardType is CardType.Veskamem or CardType.Support)];

    readonly CardEffectRegistry registry = Catalogue.Effects();

    [Fact]
    public void Nobody_is_warned_in_vain_and_nobody_pays_for_nothing_unwarned()
    {
        CardEffectRegistry.Last = registry;
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var card in Catalogue.Cards.Values.Where(card => registry.HasCustomEffect(card.CardNumber!) && IsUsed(card)))
        {
            var related = ChanceTable.RelatedTo(card);
            for (var seed = 0; seed < Tables; seed++)
            {
                var (table, abilities) = Deal(card, related, seed, future: 0);
                foreach (var (index, ability) in abilities.Index())
                {
                    var name = card.CardType == CardType.Support ? card.Name : AbilityNames.Of(ability);
                    if (Exceptions.Contains(name) || !ability.CanPay(table)) continue;
                    var advised = ability.CanHelp(table);
                    if (advised != Enumerable.Range(0, Futures).Any(future => Helps(card, related, seed, future, index)))
                        faults.Add($"{card}, {name}: {(advised ? "does nothing" : "does something")}");
                }
            }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Theory]
    [InlineData("qBP01-105", "qSD01-013")]     // she has two colors, and so no single one that a cheer could share
    [InlineData("qBP01-105", "qSD06-008")]     // no cheer is colorless, as she is
    [InlineData("qBP01-110", "Mia")]           // the opponent has no cheer to lose
    public void Whoever_plays_a_support_that_finds_nothing_is_asked_first(string support, string center)
    {
        var board = Board.With(center);
        var ability = registry.AbilitiesOf(board.You.Holds(Catalogue.Card(support)), board.State).OfType<IActivatedAbility>().Single();
        Assert.Equal((true, false), (ability.CanPay(board.State), ability.CanHelp(board.State)));
    }

    [Theory]
    [InlineData("qBP08-005", "Hoisa Hoisa")]
    [InlineData("qBP09-004", "Break the Mold")]
    [InlineData("qBP08-007", "Everything I've Got")]
    public void Whoever_gives_up_cards_to_hit_a_Debut_or_for_an_empty_cheer_deck_is_warned(string oshi, string skill)
    {
        var board = Board.With(back: ["Ida"], oshi: oshi, hand: ["1", "2"]).WithAttached("qBP09-106").WithAttached("qBP09-106", "Ida").Against("qSD01-003");
        var cheers = board.You.CheerDeck.Cards.ToList();
        board.You.CheerDeck.Cards.Clear();
        Assert.Equal((true, false), (board.CanUse(skill), board.CanHelp(skill)));

        board.Against("qBP09-014").You.CheerDeck.Cards.AddRange(cheers);
        Assert.True(board.CanHelp(skill));
    }

    [Theory]
    [InlineData(1, "¿Usar Diabolical Deeds? (veska Power -2)", null, 2)]
    [InlineData(0, "Ahora no haría nada. ¿Usar Diabolical Deeds? (veska Power -2)", null, 0)]     // so the computer leaves it
    [InlineData(0, "Ahora no haría nada. ¿Usar Diabolical Deeds? (veska Power -2)", true, 2)]
    public void An_answer_without_effect_is_offered_with_a_warning(int opposingCheers, string question, bool? answer, int paid)
    {
        var board = Board.With("Wivrenta Julquinel", back: ["Ida"], oshi: "qBP03-005").Answering(answer is { } given ? [given] : []);
        board.RivalCenter.Cheers([.. Enumerable.Repeat(CardColor.Blue, opposingCheers)]);
        board.Suffer(1000);

        Assert.Equal((question, 5 - paid), (board.Questions[0], board.You.VeskaPower.Count));
    }

    static bool IsUsed(CardDefinition card) => card.CardType == CardType.OshiVeskamem
        || (card.CardType == CardType.Support && card.SupportSubtype is not (SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan));

    /// <summary>The same table for each seed; what nobody can see there is another thing in each future.</summary>
    (GameState State, List<IActivatedAbility> Abilities) Deal(CardDefinition card, IReadOnlyList<CardDefinition> related, int seed, int future)
    {
        CardInstance.ResetInstanceIdCounter();
        // On some tables nobody is whom the card speaks of.
        IReadOnlyList<CardDefinition> present = seed % 3 == 0 ? [] : related;
        var star = present.Concat(Printed).First(other => other.CardType == CardType.Veskamem);
        var state = new ChanceTable(star, present, seed, archives: seed % 4 > 0).State;
        var (you, chance) = (state.Player1, new Random(future));
        (state.CurrentPhase, state.Rng, you.LimitedAllowanceThisTurn) = (Phase.Main, new(future), 1);
        while (seed % 5 == 0 && you.Stage.HasRoomFor(1)) you.Adds(star);
        if (seed % 6 == 1) you.CheerDeck.Cards.Clear();
        var source = you.Owns(card);
        if (card.CardType == CardType.OshiVeskamem) you.Oshi = source;
        else you.Hand.Put(source);

        CardDefinition[] hidden = [.. related.Where(Printed.Contains), .. chance.GetItems(Printed, 60)];
        while (you.VeskaPower.Count < 3) you.VeskaPower.Put(you.Owns(star));
        foreach (var power in you.VeskaPower.Cards) power.Definition = hidden[chance.Next(hidden.Length)];
        foreach (var cheer in you.CheerDeck.Cards) cheer.Definition = Duel.Cheer((CardColor)chance.Next(7));
        chance.Shuffle(hidden);
        foreach (var other in hidden) you.Deck.Put(you.Owns(other));
        return (state, [.. registry.AbilitiesOf(source, state).OfType<IActivatedAbility>()]);
    }

    bool Helps(CardDefinition card, IReadOnlyList<CardDefinition> related, int seed, int future, int index)
    {
        var (state, abilities) = Deal(card, related, seed, future);
        var (you, ability, looked) = (state.Player1, abilities[index], false);
        ChanceAnswers.Sit(new(future));
        CardChoice.LookObserver = (_, _) => looked = true;
        var previous = AbilityContext.Enter(ability.Source, state, AbilityNames.Of(ability));
        you.Hand.Remove(ability.Source);
        if (card.CardType == CardType.OshiVeskamem) PayPower(you, ability);
        ability.PayCost(state);
        var before = Describe(state);
        ability.Resolve(state);
        if (ability is OshiSkillEffect skill) state.AbilityUsageCounts.Remove((skill.Source.InstanceId, skill.KeyFor(state)));
        AbilityContext.Exit(previous);
        return looked || Describe(state) != before;
    }

    static void PayPower(Player you, IActivatedAbility ability)
    {
        var printed = you.Oshi.Definition.Skills.First(skill => Pairing.Meet(skill.Name!, ability));
        var paid = EffectOperations.LookTop(you.VeskaPower, printed.Cost == "X" ? you.VeskaPower.Count : OshiSkillAction.MinimumCost(you, printed));
        foreach (var power in paid) you.Archive.Put(power);
        if (ability is IVeskaPowerPaid counting) counting.VeskaPowerPaid = paid.Count;
        if (ability is IVeskaPowerCardsPaid looking) looking.VeskaPowerCardsPaid = paid;
    }

    /// <summary>Everything but the order of the piles: to shuffle helps nobody.</summary>
    static string Describe(GameState state) =>
        $"{Pile().Replace(IdleAbilityTests.Describe(state), "")} {state.Player1.Deck.Count} {state.ExtraTurnPlayerIndex}";

    [GeneratedRegex("^(deck|cheer) .*$", RegexOptions.Multiline)]
    private static partial Regex Pile();
}
