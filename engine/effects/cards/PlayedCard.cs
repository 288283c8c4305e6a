using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An item, event or staff: it works from its owner's hand.</summary>
public abstract class PlayedCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (!self.Owner.Hand.Cards.Contains(self)) yield break;
        yield return Ability(self);
    }

    protected abstract IActivatedAbility Ability(CardInstance card);
}
