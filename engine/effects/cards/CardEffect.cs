using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the class of every printed card shares: its class name is its card number.</summary>
public abstract class CardEffect : ICardEffect
{
    const string PreRelease = "Revealed_";

    protected CardEffect()
    {
        var name = GetType().Name;
        CardNumber = (name.StartsWith(PreRelease, StringComparison.Ordinal) ? name[PreRelease.Length..] : name).Replace('_', '-');
    }

    public string CardNumber { get; }

    public abstract IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state);
}
