using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card that works while it is the top card of a member on the stage.</summary>
public abstract class MemberCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (Effects.HostOf(self, state) is not { } host || host.TopCard != self) yield break;
        foreach (var ability in Abilities(self, host)) yield return ability;
    }

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host);
}
