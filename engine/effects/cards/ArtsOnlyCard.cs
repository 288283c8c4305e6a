using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A member whose arts do something and who can do nothing else; only a performing member is asked for these.</summary>
public abstract class ArtsOnlyCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        foreach (var ability in Abilities(self)) yield return ability;
    }

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card);
}
