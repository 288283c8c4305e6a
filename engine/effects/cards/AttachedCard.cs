using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A tool, mascot or fan: it works while it is attached to a member, some only with the member they belong to.</summary>
public abstract class AttachedCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (Effects.HolderOf(self, state) is not { } host || !WorksWith(host)) yield break;
        foreach (var ability in Abilities(self, host)) yield return ability;
    }

    protected virtual bool WorksWith(VeskamemStack host) => true;

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host);
}
