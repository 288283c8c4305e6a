using System.Text.RegularExpressions;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Loading;

namespace VeskaTcg.Tests.Client;

/// <summary>A card's class and its row find each other by printed names; a slip in either makes an ability silently vanish.</summary>
public sealed partial class CardClassTests
{
    static readonly IReadOnlyList<CardDefinition> Cards =
        CardDatabase.LoadFromFile(Path.Combine(AppContext.BaseDirectory, "content", "cards.json")).DistinctBy(card => card.CardNumber).ToList();

    static readonly CardEffectRegistry Classes = CardEffectRegistry.BuildFromAssemblies(typeof(ICardEffect).Assembly);

    [Fact]
    public void Every_art_that_a_class_names_is_printed() => NothingWrong(card =>
        ArtsNamedBy(AbilitiesOf(card)).Where(name => !card.Arts.Any(art => EffectiveStats.SameArt(art.Name, name)))
            .Select(name => $"no art is called \"{name}\""));

    [Fact]
    public void Every_art_with_a_text_does_something() => NothingWrong(card =>
    {
        var named = ArtsNamedBy(AbilitiesOf(card)).ToList();
        return card.Arts.Where(art => !string.IsNullOrEmpty(art.Text) && !named.Any(name => EffectiveStats.SameArt(art.Name, name)))
            .Select(art => $"no ability carries out the art \"{art.Name}\"");
    });

    [Fact]
    public void Every_printed_oshi_skill_has_its_ability() => NothingWrong(card =>
    {
        if (card.CardType != CardType.OshiVeskamem) return [];
        var abilities = AbilitiesOf(card);
        var reactive = abilities.Select(ability => ability switch
        {
            ReactiveOshiSkill skill => skill.SkillName,
            ReactiveOshiReplacement skill => skill.SkillName,
            INamedAbility skill and not IActivatedAbility => skill.SkillName,
            _ => null,
        }).OfType<string>().ToHashSet();
        // Nobody uses a stage skill: it works by itself.
        var used = card.Skills.Where(skill => skill.Kind != "oshi_stage_skill").ToList();
        var unpaired = abilities.OfType<IActivatedAbility>().ToList();
        var leftOver = used.Where(skill => !reactive.Contains(skill.Name!) && unpaired.RemoveAll(ability => IsPrintedAs(ability, skill)) == 0).ToList();
        // The last skill left over belongs to the last ability left over, whatever it is called.
        if (leftOver.Count == 1 && unpaired.Count == 1) leftOver.Clear();
        return leftOver.Select(skill => $"no ability carries out \"{skill.Name}\"")
            .Concat(reactive.Where(name => card.Skills.All(skill => skill.Name != name)).Select(name => $"no skill is called \"{name}\""))
            .Concat(used.Where(skill => reactive.Contains(skill.Name!) != AnswersSomething().IsMatch(skill.Text!))
                .Select(skill => $"the text of \"{skill.Name}\" begins with \"Usable when\" exactly when the skill answers something"));
    });

    static void NothingWrong(Func<CardDefinition, IEnumerable<string>> faultsOf)
    {
        var faults = Cards.Where(card => Classes.HasCustomEffect(card.CardNumber!))
            .SelectMany(card => faultsOf(card).Distinct().Select(fault => $"{card.CardNumber}: {fault}")).ToList();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static bool IsPrintedAs(IAbility ability, CardSkillText skill)
    {
        var (name, printed) = (AbilityNames.Compact((ability as INamedAbility)?.SkillName ?? ability.GetType().Name), AbilityNames.Compact(skill.Name));
        return name.Contains(printed) || printed.Contains(name);
    }

    static IEnumerable<string> ArtsNamedBy(IEnumerable<IAbility> abilities) => abilities.SelectMany(ability => new[]
    {
        (ability as IArtsEffect)?.ArtName, (ability as IArtsBonusFor)?.ArtName, (ability as IArtsRule)?.ArtName,
    }).OfType<string>();

    /// <summary>All that a card can do, in whatever place it works.</summary>
    static List<IAbility> AbilitiesOf(CardDefinition definition)
    {
        var owner = NewPlayer();
        var state = new GameState { Player1 = owner, Player2 = NewPlayer() };
        var card = new CardInstance { Definition = definition, Owner = owner };
        switch (definition.CardType)
        {
            case CardType.OshiVeskamem:
                owner.Oshi = card;
                return Classes.AbilitiesOf(card, state).ToList();
            case CardType.Veskamem:
                var member = new VeskamemStack(card);
                owner.Stage.Center = member;
                var abilities = Classes.AbilitiesOf(card, state).ToList();
                (owner.Stage.Center, owner.Stage.Collab) = (null, member);
                abilities.AddRange(Classes.AbilitiesOf(card, state));
                owner.Stage.Collab = null;
                owner.Stage.Back.Add(member);
                abilities.AddRange(Classes.AbilitiesOf(card, state));
                return abilities;
            default:
                return [];
        }
    }

    static Player NewPlayer()
    {
        var player = new Player();
        player.Oshi = new CardInstance { Definition = new CardDefinition { CardNumber = "", Name = "" }, Owner = player };
        return player;
    }

    [GeneratedRegex(@"^(\[[^\]]+\] )?Usable when")]
    private static partial Regex AnswersSomething();
}
