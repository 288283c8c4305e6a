using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card that works as its owner's oshi.</summary>
public abstract class OshiCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (self.Owner.Oshi != self) yield break;
        foreach (var ability in Abilities(self)) yield return ability;
    }

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card);
}
