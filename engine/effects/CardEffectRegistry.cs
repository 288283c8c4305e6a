using System.Reflection;

namespace VeskaTcg.Engine.Cards;

/// <summary>Finds the abilities of a card by its printed number.</summary>
public sealed class CardEffectRegistry
{
    readonly Dictionary<string, ICardEffect> byCardNumber = new(StringComparer.Ordinal);

    /// <summary>The registry built last, for code that was not handed one.</summary>
    public static CardEffectRegistry? Last { get; set; }

    public int CustomEffectCount => byCardNumber.Count;

    public static CardEffectRegistry BuildFromAssemblies(params Assembly[] assemblies)
    {
        var registry = new CardEffectRegistry();
        foreach (var type in assemblies.SelectMany(assembly => assembly.GetTypes()))
        {
            if (type is not { IsClass: true, IsAbstract: false } || !typeof(ICardEffect).IsAssignableFrom(type) || type == typeof(DefaultVanillaEffect)) continue;
            var effect = (ICardEffect)Activator.CreateInstance(type)!;
            registry.byCardNumber[effect.CardNumber] = effect;
        }
        return Last = registry;
    }

    public ICardEffect Get(string? cardNumber) =>
        cardNumber is not null && byCardNumber.TryGetValue(cardNumber, out var effect) ? effect : new DefaultVanillaEffect { CardNumber = cardNumber! };

    public bool HasCustomEffect(string cardNumber) => byCardNumber.ContainsKey(cardNumber);
}
