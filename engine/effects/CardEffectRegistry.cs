using System.Collections.Concurrent;
using System.Reflection;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Finds the abilities of a card by its printed number.</summary>
public sealed class CardEffectRegistry
{
    static readonly ConcurrentDictionary<Assembly, IReadOnlyList<Type>> CardClasses = [];

    readonly Dictionary<string, ICardEffect> byCardNumber = new(StringComparer.Ordinal);

    /// <summary>The registry built last, for code that was not handed one.</summary>
    public static CardEffectRegistry? Last { get; set; }

    /// <summary>The same, built on demand.</summary>
    public static CardEffectRegistry Current => Last ?? BuildFromAssemblies(typeof(CardEffectRegistry).Assembly);

    public int CustomEffectCount => byCardNumber.Count;

    /// <summary>Knows every card class of the given assemblies, and becomes <see cref="Last"/> once it is complete.</summary>
    public static CardEffectRegistry BuildFromAssemblies(params Assembly[] assemblies)
    {
        var registry = new CardEffectRegistry();
        foreach (var type in assemblies.SelectMany(assembly => CardClasses.GetOrAdd(assembly, FindCardClasses)))
        {
            var effect = (ICardEffect)Activator.CreateInstance(type)!;
            registry.byCardNumber[effect.CardNumber] = effect;
        }
        return Last = registry;
    }

    /// <summary>The effect of a card number; a card without one has no abilities.</summary>
    public ICardEffect Get(string? cardNumber) =>
        cardNumber is not null && byCardNumber.TryGetValue(cardNumber, out var effect) ? effect : new DefaultVanillaEffect { CardNumber = cardNumber! };

    public bool HasCustomEffect(string cardNumber) => byCardNumber.ContainsKey(cardNumber);

    /// <summary>What the card can do where it lies now. Walk it at once; never store it.</summary>
    public IEnumerable<IAbility> AbilitiesOf(CardInstance card, GameState state)
    {
        var definition = card.Definition;
        if (definition.CardNumber is not { } number) return [];
        // Asked for every card on the table all the time, so the printed card remembers its class.
        if (definition.Effect is not { } found || found.Registry != this || !ReferenceEquals(found.Number, number))
            definition.Effect = found = new(this, number, byCardNumber.GetValueOrDefault(number));
        return found.Effect?.GetAbilities(card, state) ?? [];
    }

    /// <summary>The class that a registry has for a card number.</summary>
    internal sealed record Found(CardEffectRegistry Registry, string Number, ICardEffect? Effect);

    static IReadOnlyList<Type> FindCardClasses(Assembly assembly) =>
        assembly.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false }
            && typeof(ICardEffect).IsAssignableFrom(type) && type != typeof(DefaultVanillaEffect)).ToList();
}
