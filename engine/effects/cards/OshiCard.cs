using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card that works as its owner's oshi.</summary>
public abstract class OshiCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) =>
        self.Owner.Oshi == self ? Abilities(self) : [];

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card);
}
